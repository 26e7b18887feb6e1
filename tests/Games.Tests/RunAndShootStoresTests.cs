/*
 * Checks the runner's stores of power, currency and taught steps, and the route its map computes,
 * by calling their classes directly without a game running. The stores keep their values in
 * Preferences and KeptTime, which outlast a single manager object. So a test either writes there
 * first and lets a new manager read it, or changes a manager and reads back what was kept. The map
 * test needs only markers placed by hand.
 */
using Engine.Testing;
using RunAndShootEnter;

namespace Games.Tests;

/// <summary>What the runner's shops keep, without the game around them.</summary>
public class RunAndShootStoresTests : EngineTest
{
    /// <summary>
    /// The rows bracket the pace: 250 seconds bring two points and 100 bring none, so one point
    /// takes more than 100 and at most 125 seconds. At 30 the countdown stops, and 33 is neither
    /// raised nor cut down.
    /// </summary>
    [Theory]
    [InlineData(10, 250, 12, true)]
    [InlineData(10, 100, 10, true)]
    [InlineData(29, 400, 30, false)]
    [InlineData(33, 400, 33, false)]
    public void Power_comes_back_up_to_its_limit(int kept, int secondsAgo, int now, bool isComing)
    {
        // Both kept values must be written before Init, or the new manager would not start from
        // them.
        Preferences.SetInt(PowMgr.keyPow, kept);
        KeptTime.Write(PowMgr.keyPowLastTime, KeptTime.now.AddSeconds(-secondsAgo));
        var power = new PowMgr();
        power.Init();
        power.Update();
        Assert.Equal((now, isComing), (power.curPow, power.IsCountDown));
    }

    [Fact]
    public void Power_is_spent_and_gifts_go_past_the_limit()
    {
        var power = new PowMgr();
        power.Init();
        Assert.False(power.expendPow(31));
        power.AddPow(5, true);
        power.AddPow(5, false);
        // Both spends together take 35 down to 29. After the first, 31 is still over the limit of
        // 30, so nothing counts down; after the second, 29 is below it. The spend stands left of
        // && because IsCountDown must be read after it.
        Assert.True(power.expendPow(4) && !power.IsCountDown);
        Assert.True(power.expendPow(2) && power.IsCountDown);
        Assert.Equal((29, 29), (power.curPow, Preferences.GetInt(PowMgr.keyPow)));
    }

    [Fact]
    public void Nothing_falls_below_zero_and_three_keys_are_all()
    {
        var purse = new CurrencyMgr();
        purse.AddCurrency(CurrencyType.Key, 5);
        purse.AddCurrency(CurrencyType.Gold, 100);
        Assert.Equal((3, 100), (purse.GetKey, purse.GetGold));
        // A refused spend takes nothing, otherwise the 100 on the next line could not be paid.
        Assert.False(purse.SpendCurrency(CurrencyType.Gold, 101));
        Assert.True(purse.SpendCurrency(CurrencyType.Gold, 100));
        // The purse is empty here, so this fills it to the brim; ten more must stay there instead
        // of overflowing into a negative number.
        purse.AddCurrency(CurrencyType.Gold, int.MaxValue);
        purse.AddCurrency(CurrencyType.Gold, 10);
        var later = new CurrencyMgr();
        later.LoadingData();
        Assert.Equal((3, int.MaxValue), (later.GetKey, later.GetGold));
    }

    [Fact]
    public void What_was_taught_is_kept()
    {
        var guide = new GuideMgr();
        guide.LoadData();
        guide.AddGuideStep(4);
        guide.FinishCurGuide(4);
        // Step 9 was never added, so finishing it leaves no trace in the kept text.
        guide.FinishCurGuide(9);
        Assert.Equal("4:0, 0;4, 1;", Preferences.GetText(GuideMgr.Key_RunAnndShooting_GuideData));
    }

    [Fact]
    public void The_maps_way_leads_past_its_markers()
    {
        var map = new GameObject("Map").AddComponent<MapBehaviour>();
        map.enabled = false;
        // Twenty markers lie ten apart, from 0 to 190.
        map.pointTrans = [.. Enumerable.Range(0, 20).Select(i => new GameObject("Marker") { transform = { position = new Vector3(0, 0, 10 * i) } })];
        List<Vector3> way = map.GetRoutePosition();
        Assert.Equal((180, 110), (way.Count, map.GetCurRouteId(15)));
        // The last marker is reached at index 169, and ten more points follow it.
        Assert.Equal(190, way[169].z, 0.01f);
        Assert.Equal(new Vector3(0, 0, 5), map.RecuesionBezier([Vector3.zero, new Vector3(0, 0, 10)], 0.5f));
    }
}
