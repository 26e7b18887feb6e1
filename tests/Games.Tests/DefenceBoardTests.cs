/*
 * Checks the board on which barracks are dragged, and how a wave is spread over its rows. Tests
 * set up a known board with Place, or a known wave by editing its teams, then drag by touch or
 * start the wave and compare what stands where. Standing writes an area as text, so a whole row
 * can be compared at once. Rows count from 0 to 4; on the levels opened here 1 to 3 are open at
 * first, and 0 and 4 are locked.
 */
using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>The board of the defence game and its waves.</summary>
public class DefenceBoardTests : ClientTest
{
    const string Game = "zoravurezororu";

    static BuyBarracksManager board => BuyBarracksManager.Instance;
    static GameManager game => GameManager.Instance;
    static EnemyManager enemy => EnemyManager.Instance;

    static Vector2 OnScreen(Component there) => game.mainCamera.WorldToScreenPoint(there.transform.position);
    static BoxArea Area(int row, int column) => DefencePlayer.Area(row, column);

    /// <summary>
    /// Waits 20 frames after the drop, so the board has settled before it is read.
    /// </summary>
    void Drag(Component from, Component to) => Drag(OnScreen(from), OnScreen(to), after: 20);

    /// <summary>
    /// Gives "Archer 2" for an archer barracks of level 2 and an empty text for a free area.
    /// </summary>
    static string Standing(BoxArea area) => area.canDragGameObject == null ? "" : area.canDragGameObject.barracks.profession + " " + area.canDragGameObject.barracks.level;

    [Fact]
    public void Barracks_are_merged_with_their_like_swapped_with_others_and_sold()
    {
        Open(Game, 3);
        host.Step(10);
        for (int column = 0; column < 3; column++) board.Place(Area(1, column), Profession.Archer, 2);
        board.Place(Area(1, 3), Profession.Infantry, 2);
        host.Step(20);

        // Equal profession and level: the target rises to 3 and the area it came from is free.
        Drag(Area(1, 0), Area(1, 1));
        Assert.Equal(["", "Archer 3", "Archer 2", "Infantry 2"], Enumerable.Range(0, 4).Select(column => Standing(Area(1, column))));
        // Different professions do not merge, they change places.
        Drag(Area(1, 2), Area(1, 3));
        Assert.Equal(["Infantry 2", "Archer 2"], [Standing(Area(1, 2)), Standing(Area(1, 3))]);
        // With the highest level lowered to 2, two archers of level 2 must not become one of level
        // 3, so both areas stay taken.
        game.barracksMaxLevel = 2;
        board.Place(Area(2, 0), Profession.Archer, 2);
        host.Step(20);
        Drag(Area(2, 0), Area(1, 3));
        Assert.Equal(["Archer 2", "Archer 2"], [Standing(Area(2, 0)), Standing(Area(1, 3))]);

        // Neither a locked area nor a place for cards takes it, and nothing is lost beside the board.
        Drag(Area(1, 1), Area(0, 1));
        Drag(Area(1, 1), GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.tableBoxAreaParent.GetComponentInChildren<BoxArea>());
        // A point on the screen with no area below it.
        Drag(OnScreen(Area(1, 1)), new Vector2(900, 1800), after: 20);
        Assert.Equal("Archer 3", Standing(Area(1, 1)));
        // Holding a barracks slows time, as the sale below shows, and dropping it has to give the
        // full pace back.
        Assert.Equal(1, Clock.timeScale);

        // Three bought barracks make it dearer: 4 x (190 x 0.6).
        (board.hadBuyAnimalNumber, int money) = (3, game.moneyNumber);
        hand.Press(OnScreen(Area(1, 1)));
        // The frames between press, move and lift let the drag begin, and then reach the trash
        // can, before the hand lets go.
        host.Step(2);
        Assert.Equal(0.3f, Clock.timeScale);
        hand.Move(OnScreen(DragManager.Instance.trashCan));
        host.Step(2);
        hand.Lift();
        host.Step(5);
        // The price of one is 190 × 0.6 = 114, and a barracks of level 3 counts as four of them:
        // 456.
        Assert.Equal(("", money + 456), (Standing(Area(1, 1)), game.moneyNumber));
        // What is sold has to leave the list too, or later walks over it would meet a dead
        // barracks.
        Assert.DoesNotContain(board.allBarracks, holder => !holder.gameObject.activeInHierarchy);
    }

    [Fact]
    public void A_wave_uses_the_open_rows_and_spreads_when_it_is_long()
    {
        Open(Game, 3);
        host.Step(10);
        // Squads, open rows, spawn point: metres before the edge.
        Assert.Equal([4.6f, 10.6f, 16.6f, 25.6f], [enemy.PointX(4, 7, 3), enemy.PointX(5, 7, 3), enemy.PointX(14, 13, 3), enemy.PointX(15, 13, 3)], (a, b) => Math.Abs(a - b) < 0.001f);
        // The wave of the level is replaced by four known squads, one more than there are open
        // rows.
        enemy.waves[0].teams.Clear();
        // A summoner comes alone.
        foreach ((Profession profession, int number) in new[] { (Profession.Mage2Summoner, 5), (Profession.Archer, 1), (Profession.Archer, 1), (Profession.Archer, 1) })
            enemy.waves[0].teams.Add(new EnemyManager.CharacterTeamStruct { profession = profession, number = number });
        // The summoner's 5 has become 1. The first three squads take rows 1 to 3, and the fourth
        // goes to row 0, although that is locked.
        Assert.Equal([1, 1, 1, 1, 0], enemy.NextByRow().Select(row => row.number));
        enemy.CreatWave();
        // Kept: the second column of a locked row is used.
        Assert.Equal([Row(1), Row(2), Row(3), Row(0)], enemy.currentEnemys.Select(squad => squad.transform.position.y));
        // The counter already points at the next wave while this one is fought.
        Assert.Equal((2, GameState.Battleing), (enemy.currentWave, game.gameState));
    }

    [Fact]
    public void While_a_power_is_chosen_one_sees_what_comes_and_carries_barracks_there()
    {
        Open(Game, 10);
        host.Step(10);
        // One sign for each row, from the upper to the lower; only the open rows show theirs.
        List<GameObject> signs = enemy.GetComponent<Scouts>().signs;
        Assert.Equal([false, true, true, true, false], signs.Select(sign => sign.activeSelf));
        board.Place(Area(3, 1), Profession.Archer, 1);
        // The first wave has opened the upper row, which unlocks once a power is taken.
        enemy.currentWave = 2;
        game.ChangeState(GameState.WaveComplete);
        UIManager.Instance.ShowPanel<SelectivePowerPanel>();
        host.Step(20);
        Assert.Equal([true, true, true, true, false], signs.Select(sign => sign.activeSelf));
        // Barracks can be carried although the panel with the offers is open.
        hand.Press(OnScreen(Area(3, 1)), after: 2);
        Assert.False(DragManager.Instance.trashCan.gameObject.activeSelf, "The trash can lies below the offers");
        hand.Move(OnScreen(Area(1, 2)), after: 2);
        hand.Lift(after: 20);
        Assert.Equal("Archer 1", Standing(Area(1, 2)));

        // Once the battle goes on there is nothing left to foretell, so the signs go out.
        game.ChangeState(GameState.Battle);
        host.Step(2);
        Assert.DoesNotContain(signs, sign => sign.activeSelf);
    }

    /// <summary>
    /// The height of a row, to tell by its y in which row a squad stands.
    /// </summary>
    static float Row(int row) => enemy.Barrackses[row].transform.position.y;
}
