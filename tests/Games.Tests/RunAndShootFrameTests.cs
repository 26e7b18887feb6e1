/*
 * Checks the runner's classes that mostly hold data, without starting a run. Table rows are
 * written as one string, cut into cells and given to StageInfo or StageConfig, whose answers are
 * then compared. Owned skins, short numbers, level progress and the object pool are driven
 * directly through their own methods. The progress test also reads Preferences, so it sees what is
 * stored and not only what is in memory.
 */
using Engine.Testing;
using RunAndShootEnter;

namespace Games.Tests;

/// <summary>What the runner keeps, and how it reads its tables.</summary>
public class RunAndShootFrameTests : EngineTest
{
    /// <summary>
    /// Empty cells are kept, because the columns are found by their position: "a||b" gives three
    /// cells.
    /// </summary>
    static List<string> Cells(string row) => [.. row.Split('|')];

    [Fact]
    public void A_stage_reads_its_lists_and_may_lack_the_last_columns()
    {
        StageInfo whole = StageInfo.Parse(Cells("7|10|clip|far|60|12|240|1|||300|3, 4,5|6,,7 8|90|0,1,0|15|Tower"));
        Assert.Equal((7, RoadType.Boss, 0, 300, 15, "Tower"), (whole.stageId, whole.roadType, whole.killBossGold, whole.bossHp, whole.heightRank, whole.towerName));
        // Commas and spaces both divide a list and empty parts are skipped, so "6,,7 8" gives 6, 7
        // and 8.
        Assert.Equal([3, 4, 5], whole.bossAttactIds);
        Assert.Equal([6, 7, 8], whole.bossAwardData);
        // This row has 14 cells. The list cell holding -1 reads as null and the missing heightRank
        // as 0, while the 8 cells below are too few and throw.
        StageInfo brief = StageInfo.Parse(Cells("8|1|||0|0|0|0||||-1||"));
        Assert.Equal((null, null, 0), (brief.bossAttactIds, brief.levelItemId, brief.heightRank));
        Assert.Throws<ArgumentOutOfRangeException>(() => StageInfo.Parse(Cells("8|1|||0|0|0|0")));
    }

    [Fact]
    public void The_later_of_two_rows_counts_and_new_rows_wait_for_their_index()
    {
        var stages = new StageConfig();
        string Row(int id, RoadType type, string name) => id + "|" + (int)type + "|" + name + "||0|0|0|0||||-1||";
        stages.resetData([], [Cells(Row(3, RoadType.normal, "old")), Cells(Row(3, RoadType.Bonus, "new")), Cells(Row(4, RoadType.Bonus, "second"))]);
        // Three rows with two ids: GetCount gives 2 and GetStageCount 3.
        Assert.Equal(("new", 2, 3), (stages.GetInfo(3).roadName, stages.GetCount(), stages.GetStageCount()));
        Assert.Equal("second", stages.GetSpecialRoadInfo(RoadType.Bonus, 2).roadName);
        Assert.Null(stages.GetSpecialRoadInfo(RoadType.normal, 1));
        Assert.Null(stages.GetInfo(5));

        // Unlike resetData, reset leaves the row unfound until initDict is called.
        stages.reset([], [Cells(Row(5, RoadType.normal, "late"))]);
        Assert.Null(stages.GetInfo(5));
        stages.initDict();
        Assert.NotNull(stages.GetInfo(5));
    }

    [Theory]
    [InlineData("3:1, 2;3, 1;", 3, "1=2 3=1")]
    [InlineData("1:1,1", 1, "1=1")]
    [InlineData("2:", 9, "")]
    [InlineData("1, 1;2, 1;", 9, "1=1 2=1")]
    [InlineData("", 9, "")]
    public void What_is_owned_is_read_from_its_text(string kept, int worn, string owned)
    {
        (int index, var map) = (9, new Dictionary<int, int>());
        // The number before the colon is what is worn, and key and value pairs follow, parted by
        // semicolons. The index starts at 9, so a 9 afterwards shows that the text left it alone,
        // as "2:" does for want of pairs.
        SkinMgr.ParseSkinByString(kept, map, ref index, true);
        Assert.Equal((worn, owned), (index, string.Join(' ', map.Select(pair => pair.Key + "=" + pair.Value))));
    }

    /// <summary>
    /// The decimals are chosen before rounding: 9.999 still gets two and becomes 10.00k, whereas
    /// 12.345 gets one.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(9999, "10.00k")]
    [InlineData(12345, "12.3k")]
    [InlineData(-2500, "-2.50k")]
    [InlineData(int.MaxValue, "2.15b")]
    public void Numbers_are_short(int number, string shown) => Assert.Equal(shown, RunAndShootEnter.Common.ConvertIntToString(number));

    [Fact]
    public void Levels_go_on_from_the_highest_one_unless_the_client_says_which()
    {
        var progress = new GameMgr();
        progress.LoadingDta(7, true);
        Assert.Equal((7, 7), (progress.CurLevel, progress.ReturnInfoId()));
        Assert.False(Preferences.Has("Key_RunAndShooting_HeightestLevel"));
        progress.AddCurLevel();
        Assert.Equal((8, 8, 8), (progress.CurLevel, progress.HeightestLevel, Preferences.GetInt("Key_RunAndShooting_HeightestLevel")));

        // An old level that is won again changes nothing.
        progress.SetCurLevel(3);
        // Level 3 lies below the highest, 8, so a win there moves neither.
        progress.AddCurLevel();
        Assert.Equal((3, false), (progress.CurLevel, progress.JudgePassCurLevel()));
        progress.SetCurRank(6);
        progress.SetCurRank(2);
        progress.LoadingDta(1, false);
        // Without the flag the given 1 is ignored and the highest level is taken. The lower rank 2
        // has not replaced 6.
        Assert.Equal((8, 6), (progress.CurLevel, progress.CurRank));
        progress.LoadingDta(5, true);
        Assert.Equal((5, 8, false), (progress.CurLevel, progress.HeightestLevel, progress.JudgePassCurLevel()));
    }

    [Fact]
    public void Idle_copies_come_back_in_the_order_in_which_they_were_returned()
    {
        var pool = new GameObjectPool();
        var shell = new GameObject("Shell", typeof(PoolObject));
        shell.transform.localScale = Vector3.one * 2;
        pool.InitPrefabs(shell, 1, new GameObject("Root").transform);
        GameObject first = pool.FetchObject(shell), second = pool.FetchObject(shell);
        Assert.True(first != second && first.activeSelf);
        first.transform.localScale = Vector3.one;
        foreach (GameObject one in new[] { second, first, second }) Assert.True(pool.ReturnObject(one.GetComponent<PoolObject>()));
        // Returning the second copy twice is accepted, but does not move it behind the first.
        Assert.Equal([second, first], [pool.FetchObject(shell), pool.FetchObject(shell)]);
        Assert.Equal(2, first.transform.localScale.x);

        pool.RemoveAllQueues();
        Assert.False(pool.ReturnObject(first.GetComponent<PoolObject>()));
        host.Step();
        Assert.True(first == null);
    }
}
