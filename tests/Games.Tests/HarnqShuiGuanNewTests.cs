/*
 * Tests a garden of pipes that turn when tapped and carry water from springs to trees. The levels
 * come from a text map; PipeGarden works out from a level's rows how many taps a tile needs, and
 * Tile finds the object in the scene that stands at a row and column. Some tests play a garden
 * with those taps, others lay tiles of their own beside level 1 with Put and turn them directly.
 * After a change the host has to step some frames before the water has spread and can be checked.
 */
using HarnqShuiGuanNew;
using Packer;
using Art;
using vusk;

namespace Games.Tests;

/// <summary>Garden pipes, turned until the water runs.</summary>
public class HarnqShuiGuanNewTests : ClientTest
{
    const string Folder = "riveradazo/harnqshuiguannew/";

    /// <summary>
    /// Levels are parted by an empty line, and level n stands at index n - 1. Line endings are made
    /// equal first, or the split would miss the empty lines of a file with other ones. The trim
    /// keeps a last line break from adding an empty row, which would shift the places that Tile
    /// reckons.
    /// </summary>
    static readonly string[][] levels = [.. System.IO.File.ReadAllText(System.IO.Path.Combine(ProjectContent.Folder, Folder + "levels.map"))
        .ReplaceLineEndings("\n").Trim('\n').Split("\n\n").Select(level => level.Split('\n'))];

    static HarnqShuiGuanNewEnter game => HarnqShuiGuanNewEnter.Instance;
    static checker counter => HarnqShuiGuanNewLevel.Instance.Checker;

    void Open(int level)
    {
        Open("harnqshuiguannew", level);
        host.Step(30);
    }

    void Tap(Vector3 place) => Tap((Vector2)Camera.main.WorldToScreenPoint(place), held: 2, after: 2);

    /// <summary>
    /// The garden is centred on the origin, one unit for a tile, with z falling as rows go down.
    /// With 3 columns and 4 rows, row 0 and column 0 lie at x = 0 - 1 = -1 and z = 1.5 - 0 = 1.5.
    /// The widest row counts as the width, and a place without a tile throws.
    /// </summary>
    static Transform Tile(int row, int column)
    {
        string[] rows = levels[HarnqShuiGuanNewEnter.levelNum - 1];
        var place = new Vector3(column - (rows.Max(r => r.Length) - 1) / 2f, 0, (rows.Length - 1) / 2f - row);
        return counter.transform.parent.Cast<Transform>().First(tile => Vector3.Distance(tile.position, place) < 0.01f);
    }

    /// <summary>One for each thing that gardens are made of.</summary>
    [Theory]
    [InlineData(1), InlineData(4), InlineData(5), InlineData(6), InlineData(8), InlineData(13), InlineData(17), InlineData(20), InlineData(24)]
    public void A_hand_that_misses_a_little_wakes_the_garden(int level)
    {
        Open(level);
        Assert.Equal(0, counter.connectingtrees);
        // Seeded with the level, so that a failure comes again with the same shakes.
        var random = new Random(level);
        // Less than half a tile to either side, so the tap still falls within the tile that is
        // meant.
        float Shake() => random.NextSingle() * 0.5f - 0.25f;
        foreach (PipeTile tile in new PipeGarden(levels[level - 1]).Tiles)
            for (int i = 0; i < tile.Taps; i++) Tap(Tile(tile.Row, tile.Column).position + new Vector3(Shake(), 0, Shake()));
        Until("the end", () => game.State() == GAME_STATE.FINISH, 60 * 5);
        Assert.Equal(counter.nooftrees, counter.connectingtrees);
    }

    [Fact]
    public void A_pipe_that_turns_away_takes_the_water_of_all_behind_it()
    {
        Open(3);
        Transform left = Tile(1, 0);
        float first = left.eulerAngles.y;
        // Only the two columns on the left are turned, which is enough to wake one tree.
        foreach (PipeTile tile in new PipeGarden(levels[2]).Tiles.Where(tile => tile.Column < 2))
            for (int i = 0; i < tile.Taps; i++) Tap(Tile(tile.Row, tile.Column).position);
        host.Step(40);
        Assert.Equal(1, counter.connectingtrees);

        // A corner cannot carry the water off with it while it turns.
        Tap(left.position);
        host.Step(20);
        Assert.False(left.GetComponentInChildren<headofrays>().waterinthis);
        Assert.Equal(0, counter.connectingtrees);
        // With the tap before, these make four, which bring the corner round to where it carried
        // the water.
        for (int i = 0; i < 3; i++) Tap(left.position);
        host.Step(40);
        Assert.Equal(1, counter.connectingtrees);

        game.Reset();
        host.Step(30);
        Assert.Equal(0, counter.connectingtrees);
        // Looked up anew, so the check does not depend on the old object outliving the reset.
        Assert.Equal(first, Tile(1, 0).eulerAngles.y, 0.1f);
    }

    [Fact]
    public void Water_of_another_colour_wakes_nobody()
    {
        Open(1);
        var tree = FindObjects<headofrays>().First(pipe => pipe.tree != null);
        // Changed before the water comes. It then reaches the tree, as the checks below show, but
        // the tree is not counted.
        tree.watercolorthisneeds = Color.blue;
        Tap(Tile(1, 0).position);
        host.Step(60);
        Assert.True(tree.waterinthis && tree.sender);
        Assert.Equal(0, counter.connectingtrees);
    }

    /// <summary>One more tile beside the garden.</summary>
    static GameObject Put(string template, int x, int z, float turn)
    {
        GameObject tile = null;
        // The tile is returned right after this call, so the loader must hand over the asset
        // before it returns. The 20 units keep the new tiles clear of the garden around the
        // origin.
        game.loader(Folder + template + ".prefab", asset => tile = Copy((GameObject)asset, new Vector3(20 + x, 0, z), Rotation.Euler(0, turn, 0), counter.transform.parent));
        return tile;
    }

    [Fact]
    public void A_ring_of_pipes_runs_dry_without_its_spring()
    {
        Open(1);
        GameObject spring = Put("source", 0, 2, 180), beside = Put("corner", 1, 1, 180);
        // The four make a square, and the tee at its upper left takes in the spring above it.
        headofrays[] ring = [.. new[] { beside, Put("corner", 1, 0, 270), Put("corner", 0, 0, 0), Put("tee", 0, 1, 0) }.Select(tile => tile.GetComponentInChildren<headofrays>())];
        host.Step(30);
        Assert.All(ring, pipe => Assert.True(pipe.waterinthis));

        // Turned away and back it takes its water from behind, so that all of them hand it round.
        beside.transform.eulerAngles = new Vector3(0, 135, 0);
        host.Step(10);
        beside.transform.eulerAngles = new Vector3(0, 180, 0);
        host.Step(30);
        Assert.Equal(ring[1].gameObject, ring[0].watercameinbecause);

        // The spring now faces away. Each pipe still has a wet neighbour, so the ring dries only
        // if water that merely goes round does not count.
        spring.transform.eulerAngles = Vector3.zero;
        host.Step(30);
        Assert.All(ring, pipe => Assert.False(pipe.waterinthis));
    }

    [Fact]
    public void A_tree_falls_asleep_when_other_water_takes_the_place_of_its_own()
    {
        Open(1);
        // The lower pipe lies across at first and keeps the blue water out, so the tree wakes with
        // that of its own spring.
        GameObject spring = Put("source", 0, 2, 180), above = Put("straight", 0, 1, 0), below = Put("straight", 0, -1, 90);
        Put("source", 0, -2, 0).GetComponentInChildren<waterstart>().startcolor = Color.blue;
        Put("tee", 0, 0, 0);
        headofrays tree = Put("tree", 1, 0, 270).GetComponentInChildren<headofrays>();
        tree.sourceofwaterforcolor = spring.GetComponentInChildren<waterstart>();
        host.Step(40);
        Assert.Equal(1, counter.connectingtrees);

        // The blue water is let in before the tree's own is cut off, so that the one takes over
        // from the other.
        below.transform.eulerAngles = Vector3.zero;
        host.Step(30);
        above.transform.eulerAngles = new Vector3(0, 90, 0);
        host.Step(30);
        Assert.Equal(Color.blue, tree.watercolor);
        Assert.Equal(0, counter.connectingtrees);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void A_spring_at_either_end_of_a_bridge_feeds_what_is_behind(float turn)
    {
        Open(1);
        Put("source", 0, 1, 180);
        Put("bridge", 0, 0, turn);
        headofrays behind = Put("straight", 0, -1, 0).GetComponentInChildren<headofrays>();
        host.Step(30);
        Assert.True(behind.waterinthis);
    }

    [Fact]
    public void A_closed_screen_opens_again()
    {
        Open(1);
        // Fetched before closing, to show below that the same object comes back and not a new one.
        GameObject screen = UIManager.Instance.GetUI(UIType.UIMain);
        UIManager.Instance.CloseUI(UIType.UIMain);
        Assert.False(screen.activeSelf);
        UIManager.Instance.OpenUI(UIType.UIMain);
        Assert.True(screen.activeSelf && screen == UIManager.Instance.GetUI(UIType.UIMain));
    }
}
