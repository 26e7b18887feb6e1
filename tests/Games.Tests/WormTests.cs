/*
 * Plays the real game through its buttons and compares it with what the solver and the level maps
 * promise. Open builds the scene from its prefab, hooks the win and fail callbacks to the results
 * list and waits until the level runs; Go then presses one button per letter. Manager, state and
 * worm are looked up anew at each use, so they stay right when a level is built again.
 */
using System.Collections.Generic;
using System.Linq;
using Ostrel.Base;
using Packer.Kit;
using RiveraDazo.UlvikVadoDira;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace Games.Tests;

/// <summary>The long dog crawls by its rules, and every level has a way out.</summary>
public class WormTests : ClientTest
{
    readonly List<bool> results = new();
    GameObject root;

    void Open(int level)
    {
        results.Clear();
        GameObject template = null;
        AssetLoader.LoadAssetAsync("riveradazo/ulvikvadodira/root.prefab", "", asset => template = (GameObject)asset);
        Until("the template", () => template != null);
        root = Copy(template);
        var game = root.GetComponent<VorqGame>();
        game.levelIndex = level;
        // Both callbacks are set before the level runs, so results holds each outcome in order,
        // true for a win and false for a loss.
        game.onWin = () => results.Add(true);
        game.onFail = () => results.Add(false);
        Until("the level", () => state == "running");
        host.Step(30);
    }

    static ProgressMgr progress => VorqGame.GetMgr<ProgressMgr>();
    static GridMgr grid => VorqGame.GetMgr<GridMgr>();
    /// <summary>
    /// Null as long as there is no progress manager, which lets a wait on the state begin before
    /// the scene is up.
    /// </summary>
    static string state => progress == null ? null : progress.state;
    static Worm worm => VorqGame.GetMgr<VorqLevelMgr>().curLevel.GetComponentInChildren<Worm>();

    void Go(string way)
    {
        UIMgr ui = VorqGame.GetMgr<UIMgr>();
        foreach (char letter in way)
        {
            // Waits at most 120 steps for the worm to take input. The wait also ends when the
            // level no longer runs, so that a back press gets through after a fatal move.
            for (int i = 0; i < 120 && !worm.canInput && state == "running"; i++) host.Step(1);
            Button button = letter switch { 'U' => ui.up, 'D' => ui.down, 'L' => ui.left, 'R' => ui.right, _ => ui.back };
            button.onClick.Invoke();
            host.Step(ui.curBtnHighlighted == null ? 2 : 30);
        }
    }

    /// <summary>
    /// Levels count from 1, so level n plays maps[n - 1].
    /// </summary>
    public static IEnumerable<object[]> Levels() => Enumerable.Range(1, UlvikVadoDiraLevels.maps.Length).Select(n => new object[] { n });

    [Theory]
    [MemberData(nameof(Levels))]
    public void Every_level_is_won_on_its_shortest_way(int level)
    {
        string way = new WormSolver(UlvikVadoDiraLevels.maps[level - 1]).Solve();
        Assert.NotNull(way);
        Open(level);
        Go(way);
        Until("the win by " + way, () => results.Count > 0);
        Assert.Equal([true], results);
    }

    [Fact]
    public void Moves_can_be_taken_back_even_fatal_ones()
    {
        Open(4);
        Vector2Int[] Cells() => [.. worm.partList.Select(p => p.gridIndex)];
        Vector2Int[] first = Cells();
        Go("URR");
        Assert.Equal(3, grid.snapshotIndex);
        // Over the edge, and back from there.
        Go("RR");
        Until("the fall", () => state == "fail");
        Assert.True(worm.isDead);
        host.Step(60);
        Go("B");
        // Three moves and two more make 5 snapshots, and one step back leaves 4; the four presses
        // below then lead to the start.
        Assert.Equal(("running", false, 4), (state, worm.isDead, grid.snapshotIndex));
        host.Step(60);
        Go("BBBB");
        Assert.Equal(first, Cells());
        Go("URRRR");
        Until("the loss", () => results.Count > 0);
        // A single entry although the worm fell twice: the fall that was taken back was not
        // reported as a loss.
        Assert.Equal([false], results);
    }

    [Fact]
    public void Food_makes_longer_and_a_reset_takes_it_away()
    {
        Open(4);
        Assert.Equal(2, worm.partList.Count);
        Go("URRDD");
        host.Step(30);
        Assert.Equal(3, worm.partList.Count);
        progress.ResetLua();
        // The state alone could still be "running" from before the reset, so the wait also asks
        // for an empty history.
        Until("the level again", () => state == "running" && grid.snapshotIndex == 0);
        Assert.Equal(2, worm.partList.Count);
        Assert.Equal(new Vector2Int(6, 3), worm.head.gridIndex);
        Assert.Contains(grid.allList, mono => mono is Food && mono.gameObject.activeSelf);
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        // Open is not used here because it waits for a running level.
        GameObject template = null;
        AssetLoader.LoadAssetAsync("riveradazo/ulvikvadodira/root.prefab", "", asset => template = (GameObject)asset);
        Until("the template", () => template != null);
        root = Copy(template);
        root.GetComponent<VorqGame>().levelIndex = 99;
        root.GetComponent<VorqGame>().onFail = () => results.Add(false);
        Until("the loss", () => results.Count > 0);
        Expect("not such level : 99");
    }
}
