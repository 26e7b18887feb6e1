using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>The board of the defence game: buying, dragging, merging, selling, and its waves.</summary>
public class DefenceBoardTests : ClientTest
{
    const string Game = "zoravurezororu";

    static BuyBarracksManager board => BuyBarracksManager.Instance;
    static GameManager game => GameManager.Instance;

    static Vector2 OnScreen(Component there) => game.mainCamera.WorldToScreenPoint(there.transform.position);
    static BoxArea Area(int row, int column) => board.BoxAreaList[row * 4 + column];

    void Drag(BoxArea from, BoxArea to) => Drag(OnScreen(from), OnScreen(to), after: 20);

    static string Standing(BoxArea area) => area.canDragGameObject == null ? "" : area.canDragGameObject.barracks.profession + " " + area.canDragGameObject.barracks.level;

    [Fact]
    public void Barracks_are_merged_with_their_like_and_swapped_with_others()
    {
        Open(Game, 3);
        host.Step(10);
        for (int column = 0; column < 3; column++) board.Place(Area(1, column), Profession.Archer, 2);
        board.Place(Area(1, 3), Profession.Infantry, 2);
        host.Step(20);

        Drag(Area(1, 0), Area(1, 1));
        Assert.Equal(["", "Archer 3", "Archer 2", "Infantry 2"], Enumerable.Range(0, 4).Select(column => Standing(Area(1, column))));
        Drag(Area(1, 2), Area(1, 3));
        Assert.Equal(["Infantry 2", "Archer 2"], [Standing(Area(1, 2)), Standing(Area(1, 3))]);
        game.barracksMaxLevel = 2;
        board.Place(Area(2, 0), Profession.Archer, 2);
        host.Step(20);
        Drag(Area(2, 0), Area(1, 3));
        Assert.Equal(["Archer 2", "Archer 2"], [Standing(Area(2, 0)), Standing(Area(1, 3))]);

        // Neither a locked area nor the table takes it.
        Drag(Area(1, 1), Area(0, 1));
        Drag(Area(1, 1), GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.tableBoxAreaParent.GetComponentInChildren<BoxArea>());
        Assert.Equal("Archer 3", Standing(Area(1, 1)));
        Assert.Equal(1, Clock.timeScale);
    }
}
