/*
 * Tests path finding on a grid of 3 by 3 cells, and the pulse and blink effects of an item. The
 * constructor sets up the grid's array, creates one named object per cell and gives the player a
 * callback that stores its results as text. The path tests close or mark cells, call GetPathRoute
 * and compare route, the full way, with walk, the part to be walked. The item test does not use
 * the grid and moves time on through the host.
 */
using Engine.Testing;
using Ostrel.Game;

namespace Client.Tests.Game;

public class MazeTests : EngineTest
{
    readonly GameManager grid;
    readonly PathFindingPlayer player;
    string route, walk;

    public MazeTests()
    {
        grid = new GameObject("grid").AddComponent<GameManager>();
        grid.gridWidth = grid.gridHeight = 3;
        grid.InitMazeArray();
        // Cells are found by name later, so "0_1" must mean x = 0, y = 1; the grid's y lies along
        // the world's z axis.
        for (int x = 0; x < 3; x++)
            for (int y = 0; y < 3; y++)
                new GameObject(x + "_" + y, typeof(MapGrid)).transform.position = new Vector3(x, 0, y);
        player = new GameObject("player").AddComponent<PathFindingPlayer>();
        player.Game = grid;
        player.iType = 7;
        player.pathHandle = (type, places, cells) =>
        {
            Assert.Equal(7, type);
            route = string.Join(" ", places.Select(p => p.x + "," + p.z));
            walk = string.Join(" ", cells.Select(c => c.x + "," + c.y));
        };
    }

    static MapGrid Cell(string name) => GameObject.Find(name).GetComponent<MapGrid>();

    /// <summary>
    /// Each row gives the closed cells, start, end and expected way. The way is empty when none
    /// exists, when the target is closed or when start and target are the same cell. The last row
    /// shows fractions going to the nearest cell, with halves to the even one: 0.5 becomes 0 and
    /// 1.5 becomes 2.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0, 2, 2, "0,0 0,1 0,2 1,2 2,2")]
    [InlineData("0_1", 0, 0, 0, 2, "0,0 1,0 1,1 1,2 0,2")]
    [InlineData("0_1 1_1 2_1", 0, 0, 0, 2, "")]
    [InlineData("2_2", 0, 0, 2, 2, "")]
    [InlineData("", 1, 1, 1, 1, "")]
    [InlineData("", 0.5f, 0.4f, 1.5f, 0, "0,0 1,0 2,0")]
    public void A_way_goes_round_what_is_closed(string closed, float fromX, float fromY, float toX, float toY, string expected)
    {
        foreach (string name in closed.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Passing true closes the cell, as the IsWall check confirms. The characters at 0 and
            // 2 are the digits around the underscore, so coordinates must have one digit.
            grid.SetReachable(name[0] - '0', name[2] - '0', true);
            Assert.True(Cell(name).IsWall);
        }
        player.GetPathRoute(new Vector2(fromX, fromY), new Vector2(toX, toY));
        Assert.Equal((expected, expected), (route, walk));
    }

    [Fact]
    public void Events_stop_a_walk_before_or_on_their_cell()
    {
        Cell("0_2").eventSid = 5;
        player.GetPathRoute(Vector2.zero, new Vector2(2, 2));
        // An eventSid ends the walk on the cell before it, while the route still runs to the
        // target.
        Assert.Equal(("0,0 0,1 0,2 1,2 2,2", "0,0 0,1"), (route, walk));
        Cell("0_0").AutoSid[9] = 1;
        player.GetPathRoute(Vector2.zero, new Vector2(2, 2));
        // An AutoSid entry ends the walk on its own cell, here the start.
        Assert.Equal("0,0", walk);
    }

    [Fact]
    public void A_missing_cell_is_named()
    {
        DestroyNow(GameObject.Find("1_1"));
        Assert.Contains("1_1", Assert.Throws<InvalidOperationException>(() => grid.SetReachable(1, 1, true)).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void An_item_pulses_once_and_blinks_until_told()
    {
        var holder = new GameObject("item", typeof(SpriteRenderer));
        // Kept inactive until the transform is assigned, so that the component wakes up with it in
        // place.
        holder.SetActive(false);
        holder.transform.localScale = Vector3.one * 2;
        var item = holder.AddComponent<GameItem>();
        item.m_ScaleTransform = holder.transform;
        holder.SetActive(true);
        item.StartScaleEffect(0.5f, 1.2f, 0.1f);
        // The factor applies to the object's own scale, 2 * 1.2, and at once; when the 0.1 seconds
        // are over the scale is exactly 2 again.
        Assert.Equal(2.4f, holder.transform.localScale.x, 4);
        host.StepSeconds(0.15f);
        Assert.Equal(2, holder.transform.localScale.x);

        var levels = new List<int>();
        item.SetSelected(true, 0.25f, 0.5f, 0);
        for (int i = 0; i < 6; i++)
        {
            levels.Add(((Color32)holder.GetComponent<SpriteRenderer>().color).a);
            host.Step();
        }
        // Alpha moves by 0.25 a step between 1 and 0.5 and stays one step longer at either end:
        // 0.75, 0.5, 0.5, 0.75, 1, 1. The first value is read before any step, so selecting
        // already changes it.
        Assert.Equal([0xBF, 0x7F, 0x7F, 0xBF, 0xFF, 0xFF], levels);
        item.SetSelected(false, 0, 0, 0);
        host.Step();
        Assert.Equal(Color.white, holder.GetComponent<SpriteRenderer>().color);
    }
}
