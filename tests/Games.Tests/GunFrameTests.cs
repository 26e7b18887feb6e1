/*
 * Checks the parts of the gun game that work without its screens: number formatting, saved
 * progress, events, table parsing, road rewards, the curve of a leap and the advert bridge. A test
 * makes the object it needs or takes the shared AppData.Instance, and compares results without
 * stepping frames. The test of saved progress must drop that shared instance between writing and
 * reading, or it would see the object it has just changed.
 */
using Engine.Testing;
using RuduvOdururoEnter;
using RuduvOdururoEnter.Constants;
using static RuduvOdururoEnter.Enums;

namespace Games.Tests;

/// <summary>The rules of the gun game that need none of its screens.</summary>
public class GunFrameTests : EngineTest
{
    /// <summary>
    /// Digits are cut, not rounded: 1999 gives 1.9K, and -12.9 goes toward zero to -12. An exact
    /// 1000 is 1K, yet 1050 is 1.0K. 1e30 and NaN give an empty text.
    /// </summary>
    [Theory]
    [InlineData(-12.9, "-12"), InlineData(999.99, "999"), InlineData(1000, "1K"), InlineData(1050, "1.0K"), InlineData(1999, "1.9K"), InlineData(2.5e9, "2.5B")]
    [InlineData(999999999999, "999.9B"), InlineData(1e12, "1.0T"), InlineData(1e30, ""), InlineData(double.NaN, "")]
    public void Large_numbers_are_short(double number, string text) => Assert.Equal(text, RiveraDazo.Kits.ShortNumber.Write(number));

    [Fact]
    public void The_record_is_kept_and_read_again()
    {
        AppData data = AppData.Instance;
        Assert.Equal((1, 1, 600ul, 50, 0ul), (data.airIds[0], data.curTank, data.maxOutSpanTime, data.coinRatesDic.Count, data.outSpanTime));
        (data.diamonds, data.coinRatesDic[2], data._index) = (12, 3, 2);
        data.SceneList.Add(new SceneBuildInfo { sceneInfos = [4, 5] });
        data.completeGuids.Add(GuideId.StartBtn);
        data.Keep();
        Again();
        data = AppData.Instance;
        // The added guide is found at index 1, so new data already holds one at index 0.
        Assert.Equal((12d, 3, 2, 5, GuideId.StartBtn), (data.diamonds, data.coinRatesDic[2], data._index, data.SceneList[0].sceneInfos[1], data.completeGuids[1]));

        // An absence of 600 seconds is added to outSpanTime and taken from the day: 86400 - 600 =
        // 85800.
        data.outTime = Utils.now - 600;
        Assert.Equal(600ul, data.TimInterval());
        Assert.Equal((600ul, 85800f, 600f), (data.outSpanTime, data.totalTime, data.curEveryDayCoinTime));

        // One text can be broken without the other.
        Preferences.SetText("RuduvOdururo.CoinRatesData", "{\"1\": ");
        // The rates' text ends in mid-object and can't be parsed, so they fall back to 0 while the
        // 12 diamonds survive.
        Again();
        Assert.Equal((12d, 0), (AppData.Instance.diamonds, AppData.Instance.coinRatesDic[2]));

        Preferences.SetText("RuduvOdururo.AppData", "{\"diamonds\": ");
        Again();
        Assert.Equal(0, AppData.Instance.diamonds);

        // Forget is not public and is found by its name in a string, so renaming it fails here at
        // run time and not in the compiler.
        void Again()
        {
            // As another run of the client does.
            typeof(AppData).GetMethod("Forget", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Static).Invoke(null, null);
        }
    }

    [Fact]
    public void Events_reach_listeners_of_their_kind()
    {
        var events = new GameObject("events").AddComponent<EventManager>();
        int heard = 0;
        // Kept in a variable because removal needs the same delegate; a second lambda with the
        // same body would not be equal to it.
        CallBack once = () => heard++;
        CallBack<int> more = n => heard += n;
        events.TriggerEvent(EventKey.GuideStartBtn);
        events.AddEvent(EventKey.GuideStartBtn, once);
        events.AddEvent(EventKey.GuideStartBtn, once);
        events.TriggerEvent(EventKey.GuideStartBtn);
        Assert.Equal(2, heard);

        events.AddEvent(EventKey.GuideStartBtn, more);
        // It was added twice, so one removal leaves one: heard goes from 2 to 3.
        events.DelEvent(EventKey.GuideStartBtn, once);
        events.TriggerEvent(EventKey.GuideStartBtn);
        Assert.Equal(3, heard);
        events.DelEvent(EventKey.GuideStartBtn, once);
        events.TriggerEvent(EventKey.GuideStartBtn);
        Assert.Equal(["callBack type is error: type mustCallBack", "this event list is null:GuideStartBtn"], errors);
        errors.Clear();
    }

    [Fact]
    public void Tables_are_read_from_sheets()
    {
        var roads = new PointBulletConfig();
        roads.ReSetData([], [["1", "3;5;4", "2", "0"], ["2", "7", "1", "1"]]);
        Assert.Equal([3, 5, 4], roads.infos[0].bulletNum);
        Assert.Equal((2, 1), (roads.infos[0].gunLv, roads.infos[1].isBoss));
        var rooms = new BuildConfig();
        rooms.ReSetData([], [["3", "0;1;2", "5;5;8", "10;20;30"]]);
        Assert.Equal([10, 20, 30], rooms.GetBuildInfo(3).prices);
        Assert.Null(rooms.GetBuildInfo(4));
        // A row with too few cells throws instead of leaving a half-filled entry.
        Assert.ThrowsAny<Exception>(() => rooms.ReSetData([], [["3", "0"]]));
    }

    /// <summary>
    /// Four heads of ten hits make a rate of 40. Zero hits must give a rate of 0 rather than a
    /// division by zero.
    /// </summary>
    [Theory]
    [InlineData(10, false, 7, 10, 4, 78, 45, 40), InlineData(10, true, 0, 0, 0, 128, 0, 0), InlineData(1, false, 0, 0, 0, 5, 0, 0)]
    public void A_road_pays_for_kills_and_heads(int level, bool isBoss, int kills, int hits, int heads, int coins, int more, int rate) =>
        Assert.Equal((coins, more, rate), ResultLayer.Reward(level, isBoss, kills, hits, heads));

    [Fact]
    public void A_leap_ends_where_its_marker_says()
    {
        Vector3[] path = BezierUtils.GetBeizerList(Vector3.zero, new Vector3(4, 6, 0), new Vector3(8, 0, 0), 4);
        // The start is left out and the end is included. At a quarter of the way the height is 2 *
        // 0.75 * 0.25 * 6 = 2.25, and the top is 3, half the height of the middle point.
        Assert.Equal([new(2, 2.25f, 0), new(4, 3, 0), new(6, 2.25f, 0), new(8, 0, 0)], path);
        Assert.Equal([new Vector3(8, 0, 0)], BezierUtils.GetBeizerList(Vector3.zero, Vector3.up, new Vector3(8, 0, 0), 1));
    }

    [Fact]
    public void Without_a_platform_no_advert_is_seen()
    {
        var bridge = new GameObject("sdk").AddComponent<SDKControl>();
        var seen = new List<bool>();
        bridge.ShowAd(AdType.VIDEO, "video_2", seen.Add);
        bridge.OnAdCallBack("true");
        Assert.Equal([false], seen);
        Assert.Equal(1, AppData.Instance.adNum);
        bridge.adCallBack = seen.Add;
        bridge.OnAdCallBack("True");
        Assert.Equal([false, true], seen);
    }
}
