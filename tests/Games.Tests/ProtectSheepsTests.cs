/*
 * Taps stakes onto the meadow's cells and checks whether they keep the wolves from the sheep. A
 * test opens a level, finds cells through All or has SheepFence work out a closing fence, and taps
 * them through the camera. Once the last stake is out the wolves run, and the board settles
 * whether the sheep are safe. The board and the level are reached through singletons and read
 * afresh on each use, because a refresh or a new opening may replace them.
 */
using ProtectSheeps;
using vusk;

namespace Games.Tests;

public class ProtectSheepsTests : ClientTest
{
    const int LastLevel = 20;

    static ProtectSheepsEnter game => ProtectSheepsEnter.Instance;
    static GameMgr board => GameMgr.Instance;
    static Meadow meadow => game.mLvGameObj.GetComponent<Meadow>();
    /// <summary>
    /// What the level grants less what the board has already used; the panel shows the same number
    /// after "X".
    /// </summary>
    static int left => LevelMgr.Instance.levelItem.m_obstacle - board.mObstacle;

    void Open(int level)
    {
        Open("protectsheeps", level);
        host.Step(5);
    }

    void Tap(Vector3 place) => Tap((Vector2)Camera.main.WorldToScreenPoint(place), held: 2, after: 2);

    /// <summary>
    /// Cell indices of one kind of thing on the meadow. Those without a node stand on no cell and
    /// are left out.
    /// </summary>
    static int[] All(ObstaclesType kind) => [.. game.mLvGameObj.GetComponentsInChildren<ObstacleInit>().Where(one => one.mObType == kind && one.node is not null).Select(one => one.node.index)];
    static SheepFence Fence() => new(meadow, board.mIndexList, All(ObstaclesType.Wolf), All(ObstaclesType.Sheep));

    void UntilTheEnd() => Until("the end", () => game.State() == GAME_STATE.FINISH, 60 * 15);

    [Fact]
    public void Every_level_gives_just_as_many_stakes_as_it_needs()
    {
        for (int level = 1; level <= LastLevel; level++)
        {
            Open(level);
            // The level is part of the compared pair, so that a failure tells which one it was.
            Assert.Equal((level, left), (level, Fence().Cells.Count));
            Leave();
        }
    }

    /// <summary>Fences, corners, water and stones.</summary>
    [Theory]
    [InlineData(3), InlineData(8), InlineData(14), InlineData(20)]
    public void A_hand_that_misses_a_little_keeps_the_wolves_out(int level)
    {
        Open(level);
        List<int> fence = Fence().Cells;
        var random = new Random(level);
        // Between -0.15 and 0.15 world units on each axis.
        float Shake() => (random.NextSingle() - 0.5f) * 0.3f;
        foreach (int cell in fence) Tap(meadow[cell].position + new Vector3(Shake(), Shake(), 0));
        Assert.Equal(0, left);
        // The wolves are still on their way to the stakes, and who leaves now has won all the same.
        Assert.Equal((false, true), (board.isOver, game.isWon));
        UntilTheEnd();
        Assert.True(board.isSafe);
    }

    [Fact]
    public void Stakes_stand_on_free_cells_only_and_come_back_until_the_last_one_is_out()
    {
        Open(1);
        int sheep = All(ObstaclesType.Sheep)[0], wolf = All(ObstaclesType.Wolf)[0], post = All(ObstaclesType.Wood)[0];
        // None of these taps may cost a stake. Adding RowGridNum to an index goes one row on, so
        // an animal blocks its own cell and the one a row further.
        foreach (int cell in new[] { sheep, sheep + Const.RowGridNum, wolf, wolf + Const.RowGridNum, post }) Tap(meadow[cell].position);
        Assert.Equal((2, "X 2"), (left, board.mUIPanel.mTxtNum.text));

        // Two rows to the other side of the sheep, clear of the cells that it blocks.
        int free = sheep - 2 * Const.RowGridNum;
        Tap(meadow[free].position);
        Assert.False(meadow[free].walkable);
        Tap(meadow[free].position);
        Assert.True(meadow[free].walkable);
        Assert.Equal(2, left);

        // The second of these taps spends the last stake, so the third, on a cell that has one, no
        // longer takes it back and the count stays at 0.
        Tap(meadow[free].position);
        Tap(meadow[free + 1].position);
        Tap(meadow[free].position);
        Assert.Equal((0, "X 0"), (left, board.mUIPanel.mTxtNum.text));

        board.mUIPanel.mBtnRefresh.onClick.Invoke();
        host.Step(5);
        Assert.Equal((2, "X 2"), (left, board.mUIPanel.mTxtNum.text));
    }

    [Fact]
    public void One_wolf_that_finds_a_way_is_enough()
    {
        Open(2);
        // The left gap stays open; the other wolf runs there too.
        List<int> fence = Fence().Cells;
        foreach (int cell in fence.Skip(1)) Tap(meadow[cell].position);
        // The stake spared at the gap has to be spent too, or the wolves would not set out. Here
        // it closes nothing.
        Tap(meadow[All(ObstaclesType.Sheep)[0] - 3 * Const.RowGridNum].position);
        host.Step(30);
        // The loss is settled in the board only when the wolves have run, but the game does not
        // count as won meanwhile.
        Assert.Equal((false, false), (board.isOver, game.isWon));
        UntilTheEnd();
        Assert.False(board.isSafe);

        // The result stands: no button begins anything now.
        GameObject level = game.mLvGameObj;
        board.mUIPanel.mBtnRefresh.onClick.Invoke();
        Assert.Same(level, game.mLvGameObj);
    }

    [Fact]
    public void A_wolf_that_has_no_way_at_all_does_not_hide_one_that_has()
    {
        Open(1);
        board.CalPos();
        // The same seeker stands in the list twice, so that the board has two answers to wait for.
        board.mSeekers = [board.mSeekers[0], board.mSeekers[0]];
        board.OnPathComplete(new WolfPath { hasManyTargets = true });
        // The failed path comes last and must not end the round, since the first wolf's path had
        // no error.
        board.OnPathComplete(new WolfPath { error = true });
        Assert.False(board.isOver);
    }

    [Fact]
    public void Each_opening_asks_for_its_files_in_order_and_closing_is_told_before_they_go()
    {
        Open(1);
        var asked = new List<string>();
        Action<string, Action<EngineObject>> loader = game.loader;
        var told = new List<bool>();
        for (int opening = 0; opening < 2; opening++)
        {
            // The loader is wrapped to note each path before passing it on. The last callback
            // notes whether the root object still exists at the moment it is told.
            game.Open(3, (path, answer) => { asked.Add(path); loader(path, answer); }, (_, _) => told.Add(game.mGameRootObj != null));
            game.Close();
        }
        const string Folder = "riveradazo/protectsheeps/prefab/";
        string[] files = [Folder + "gameroot.prefab", Folder + "ui.prefab", Folder + "toolswood.prefab", Folder + "levelcomponents/level3.prefab"];
        Assert.Equal([.. files, .. files], asked);
        // One report for each opening, both made while the root was still there; only afterwards
        // may it be gone.
        Assert.Equal([true, true], told);
        Assert.True(game.mGameRootObj == null);
    }
}
