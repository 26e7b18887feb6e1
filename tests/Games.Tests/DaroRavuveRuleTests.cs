/*
 * Tests the parts below the farm game one at a time: message sending, object pools, trigger areas,
 * the sheets with the saved player data, and small helpers. Listen writes down who heard a message
 * and with how many arguments, which makes the order of calls visible. Row and Hand build sheets
 * from JSON and register them with BundleLoader under their paths, which has to happen before
 * ConfigDataManager.Init and DataManager.Load.
 */
using Engine.Testing;
using ploskDaroRavuve.Scripts.ConfigData;
using vuskDaroRavuve.Scripts;
using vuskDaroRavuve.Scripts.Framework.Tools;
using vuskDaroRavuve.Scripts.Framework.Tools.Message;
using vuskDaroRavuve.Scripts.Framework.Tools.Pool;
using vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea;

namespace Games.Tests;

/// <summary>What the farm race stands on: messages, pools, trigger areas, sheets and the barn.</summary>
public class DaroRavuveRuleTests : EngineTest
{
    readonly List<string> heard = new();

    /// <summary>
    /// The entry is the name and the number of arguments, so "a0" comes from the plain send and
    /// "a1" from the one with an argument.
    /// </summary>
    void Listen(string name, GameObject owner, Action then = null) => CsMessageManager.addMessage("corn", senders =>
    {
        heard.Add(name + senders.Length);
        then?.Invoke();
    }, owner);

    [Fact]
    public void Messages_reach_all_listeners_in_their_order()
    {
        var (a, b, c) = (new GameObject("a"), new GameObject("b"), new GameObject("c"));
        Listen("old", a);
        // The same owner registers again for the same message: a warning is given and "old" is
        // never heard. When called, this listener also removes b in the middle of the send.
        Listen("a", a, () => CsMessageManager.remove("corn", b));
        Assert.Contains("可能没有删!", Assert.Single(warnings));
        // Removed by a, b still hears the running send but not the inner one. Its exception is
        // logged and does not stop the listeners after it.
        Listen("b", b, () => throw new InvalidOperationException("no barn"));
        // A send within a send has listeners of its own, and the outer one goes on.
        Listen("c", c, () =>
        {
            CsMessageManager.remove("corn", c);
            CsMessageManager.sendMessage("corn", 1);
        });
        Listen("d", null);
        CsMessageManager.sendMessage("corn");
        Expect("CsMessageManager::::");
        // The inner send runs to its end, a1 and d1, before d hears the outer one.
        Assert.Equal(["a0", "b0", "c0", "a1", "d1", "d0"], heard);
        // The part from the # on is cut off.
        Assert.Equal("gold_refresh", CsMessageManager.getMessage("gold_refresh#-1520"));
    }

    [Fact]
    public void Pools_lend_copies_again_and_skip_lost_ones()
    {
        GoPoolManager pools = GoPoolManager.Instance;
        var template = new GameObject("coin");
        pools.CreatePool("coins", template);
        GameObject first = pools.Pop("coins"), second = pools.Pop("coins");
        pools.Push("coins", first);
        pools.Push("coins", second);
        Assert.False(second.activeSelf);
        // The copy pushed last is lent first, so the pool is a stack and the first copy stays in
        // it.
        Assert.Same(second, pools.Pop("coins"));
        // The destroyed copy is still in the pool. The next Pop must pass over it and give a
        // living object.
        DestroyNow(first);
        Assert.True(pools.Pop("coins") != null);
        Assert.Null(pools.Pop("gems"));
        Expect("无 key：gems 的池！");
        Assert.Same(pools, GoPoolManager.Instance);
    }

    [Fact]
    public void Only_cells_with_a_target_are_told_of()
    {
        var go = new GameObject("area");
        // Switched off while its fields are set, so that the area is built from these values once
        // it is switched on.
        go.SetActive(false);
        var area = go.AddComponent<UnlimitedTriggerArea>();
        (area.isCreateTrigger, area.size, area.layerMask) = (true, new Vector3(9, 2, 9), 1 << 13);
        var stalk = new GameObject("stalk", typeof(BoxCollider)) { layer = 13 };
        stalk.transform.position = new Vector3(3, 0, 0);
        var cutter = new GameObject("cutter").transform;
        cutter.position = new Vector3(-3, 0, 0);
        go.SetActive(true);
        // Takes stock of the stalk, which lies on layer 13 as the mask asks.
        area.CheckObjsInMyBox();
        var changes = new List<string>();
        area.externalAction = (colliders, isInside) => changes.Add(colliders.Count + (isInside ? " on" : " off"));
        area.targets = [cutter];
        area.StartCheck();
        area.MyFixedUpdate();
        // Area 9 by 9 has nine cells, and the first check reports them all: the one with the
        // cutter as on, with no stalk in it, and eight as off.
        Assert.Equal((8, 1), (changes.Count(c => c.EndsWith("off", StringComparison.Ordinal)), changes.Count(c => c == "0 on")));
        changes.Clear();
        area.MyFixedUpdate();
        Assert.Empty(changes);
        cutter.position = new Vector3(3, 0, 0);
        area.MyFixedUpdate();
        // The cell that was left is told of first, then the one entered, which holds the stalk.
        Assert.Equal(["0 off", "1 on"], changes);
    }

    [Theory]
    [InlineData(false, -3, 3.15f)]
    [InlineData(true, -2.85f, 3.3f)]
    public void Cells_overlap_and_may_stand_flush(bool isFlush, float x, float width)
    {
        var go = new GameObject("area");
        go.SetActive(false);
        var area = go.AddComponent<UnlimitedTriggerArea>();
        (area.isCreateTrigger, area.isEqualsEdge, area.size) = (true, isFlush, new Vector3(9, 1, 9));
        go.SetActive(true);
        // Three cells share a width of 9, so each is 3 and gets 5 percent more for overlap, 3.15
        // at x -3. Flush cells are 3.3 wide and moved inwards: -2.85 - 1.65 is -4.5, just the edge
        // of the area.
        Assert.Equal((x, width), (area.myCells[0, 0, 2].transform.localPosition.x, area.myCells[0, 0, 2].size.x));
    }

    static T Row<T>(string json) where T : SheetRow => RecordJson.Read<T>(json);

    static void Hand(Sheet sheet, params SheetRow[] rows)
    {
        foreach (SheetRow row in rows) sheet.AddData(row);
        // The path comes from the name of the sheet's class, so the names listed in SheetSettings
        // must match the classes.
        BundleLoader.AddLoadedObject(SheetSettings.PathOf(sheet.GetType().Name), sheet);
    }

    [Fact]
    public void A_field_pays_into_the_barn_and_unlocks_cars()
    {
        BundleLoader.AddLoadedObject(SheetSettings.Path, new SheetSettings { sheets = ["Farm_CropBarnSheet", "Farm_LevelStepSheet", "Farm_EffOffUpgradeSheet", "Farm_PlayerCarSheet"] });
        Hand(new Farm_CropBarnSheet(), [.. new[] { 100, 50, 70 }.Select((need, i) => Row<CropBarnData>($"{{\"_GranaryId\":{i + 1},\"_FoodNeeded\":{need}}}"))]);
        Hand(new Farm_LevelStepSheet(), Row<LevelStepData>("{\"_CheckpointId\":1,\"_Crop\":100}"), Row<LevelStepData>("{\"_CheckpointId\":2,\"_Crop\":100}"));
        Hand(new Farm_EffOffUpgradeSheet(), Row<EffOffUpgradeData>("{\"_Level\":1,\"_Efficient\":1.5}"));
        Hand(new Farm_PlayerCarSheet(), Row<PlayerCarData>("{\"_ID\":1,\"_ConditionType\":\"CropCount\"}"), Row<PlayerCarData>("{\"_ID\":4,\"_ConditionType\":\"CropCount\",\"_ConditionNum\":100}"),
            Row<PlayerCarData>("{\"_ID\":2,\"_ConditionType\":\"Luck\"}"), Row<PlayerCarData>("{\"_ID\":3,\"_ConditionType\":\"SunFlowerCount\",\"_ConditionNum\":2}"));
        ConfigDataManager.Instance.Init();
        DataManager.Instance.Load();
        PlayerData player = DataManager.Instance.playerData;
        Assert.Equal((200, 1, 1, true), (player.goldCount, player.cropBarnLv, player.selectedCarId, DataManager.Instance.settingData.isOpenSound));
        player.cropCollectedCount = 80;

        var level = new GameObject("level").AddComponent<LevelManager>();
        // Switched off before any frame runs, as AchievementUpdate is called by hand.
        level.gameObject.SetActive(false);
        var step = new GameObject("step").AddComponent<StepCtrl>();
        (step.playerCropCount, step.allCropCount, step.playerHarvestSunFlowerCount) = (30, 40, 2);
        level.AchievementUpdate(step);
        // The player cut 30 of 40, and 0.75 * 100 * 1.5 = 112.5 loses its fraction. With the 80
        // kept before, that makes 192: 20 fill the first barn, 50 the second, and the remaining 42
        // reach the third.
        Assert.Equal(112, level.allGetCropCount);
        // The highest barn keeps nothing.
        Assert.Equal([80, 100, 0, 50, 0, 0], player.cropCollectedChangeValues);
        Assert.Equal([1, 1, 2, 2, 3, 3], player.cropBarnLvChangeValues);
        Assert.Equal((3, 0, 2, 2), (player.cropBarnLv, player.cropCollectedCount, player.levelStep, player.sunFlowerCount));
        // In sheet order after the first car: car 4 needs 100 crops and car 3 two sunflowers, and
        // both are reached. The condition "Luck" unlocks nothing.
        Assert.Equal([1, 4, 3], player.unlockedCarIdList);

        player.leaveTime = 638000000000000000;
        DataManager.Instance.SaveAll();
        DataManager.Instance.Load();
        Assert.NotSame(player, DataManager.Instance.playerData);
        Assert.Equal(player.leaveTime, DataManager.Instance.playerData.leaveTime);
        // Car 1 was there from the start and is not among the new ones.
        Assert.Equal([4, 3], DataManager.Instance.playerData.newUnlockedCarIdList);
        Assert.Empty(DataManager.Instance.playerData.achieveReachCountDic);
    }

    [Fact]
    public void Small_tools_answer_as_they_should()
    {
        Assert.Equal(new Vector3(4, 0, 0), SceneUtil.GetFollowPoint(Vector3.zero, new Vector3(10, 0, 0), 4));
        Assert.Equal((Color.red, Color.white), (SceneUtil.ParseColor("FF0000", Color.blue), SceneUtil.ParseColor("zz", Color.white)));
        // All choices are excluded, so the search has to give up with an exception and not run for
        // ever.
        Assert.Equal("Choice Loop 次数太多！", Assert.Throws<InvalidOperationException>(() => RandomTools.Choice(["a", "b"], ["a", "b"])).Message);
        var table = new StrStrDic { ["x"] = "1", ["y"] = "2" };
        Assert.Equal(["x1", "y2"], JsonUtil.ToObject<StrStrDic>(JsonUtil.ToJson(table)).Select(pair => pair.Key + pair.Value));
        var points = new[] { 0, 4, 8 }.Select(x => new GameObject { transform = { position = new Vector3(x, 0, 0) } }.transform);
        var path = new Path(points);
        // The whole part picks the stretch and the fraction the place on it: 1.25 is a quarter of
        // the way from 4 to 8, so 5. Past the end the last point holds.
        Assert.Equal((5, 8), (path.GetPos2(1.25f).x, path.GetPos2(5).x));
        int calls = 0;
        CoroutineHelper.Instance.Delay(-1, () => calls++);
        // The cast picks the overload that takes an Action, and without one no coroutine is
        // started.
        Assert.Null(CoroutineHelper.Instance.Delay(1, (Action)null));
        host.Step(2);
        Assert.Equal(1, calls);
    }
}
