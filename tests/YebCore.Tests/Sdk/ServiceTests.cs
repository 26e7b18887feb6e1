/*
 * Tests the centres for adverts, analysis, accounts, push and sharing with small services that
 * write what they hear into one list. A test adds services to a centre, calls the centre, and
 * compares the list, so both the calls and their order count. The centres are shared objects;
 * Dispose destroys those used here so that no service or callback reaches the next test.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;
using static vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center.ADCenter;

namespace YebCore.Tests.Sdk;

public class ServiceTests : EngineTest
{
    readonly List<string> heard = new();

    /// <summary>
    /// The name put before each entry tells two counters in the same centre apart.
    /// </summary>
    class Counter(List<string> heard, string name = "") : AnalysisSDK
    {
        public override void OnCustomEvent(AnalysisType analysisType) => heard.Add(name + analysisType);
        public override void OnApplicationQuit() => heard.Add(name + "quit");
    }

    class Adverts : ADSDK;

    class Pushes(List<string> heard, string name) : PushSDK
    {
        public override void LocalPush(string key, string content, string time, int pushType, int repeatUnit) => heard.Add(name + key + content + time + pushType + repeatUnit);
        public override void CancelPush(string key) => heard.Add(name + key);
    }

    public override void Dispose()
    {
        AccountCenter.Instance.Destroy();
        ADCenter.Instance.Destroy();
        AnalysisCenter.Instance.Destroy();
        PushCenter.Instance.Destroy();
        ShareCenter.Instance.Destroy();
        base.Dispose();
    }

    [Fact]
    public void Without_a_service_every_advert_is_there_and_seen_at_once()
    {
        ADCenter adverts = ADCenter.Instance;
        Assert.True(adverts.IsRewardADLoaded("reward") && adverts.IsInterstitialADLoaded("pause") && adverts.IsBannerADLoaded("top"));
        // A null error adds nothing to the text, so the plain "seen" also proves that no error was
        // passed.
        void Seen(Error error) => heard.Add("seen" + error);
        adverts.PlayRewardAD("reward", false, "", Seen);
        adverts.PlayInterstitialAD("pause", Seen);
        // A missing callback must be accepted; the list keeps its two entries.
        adverts.PlayRewardAD("reward", false, "", null);
        Assert.Equal(["seen", "seen"], heard);
    }

    /// <summary>
    /// Its own class, so that each callback belongs to a screen object which ClearByTarget can
    /// recognise.
    /// </summary>
    class Screen(List<string> heard)
    {
        public void Seen(Error error) => heard.Add("seen " + error?.Code);
    }

    [Fact]
    public void Call_backs_wait_for_the_end_of_the_advert_unless_their_screen_has_gone()
    {
        ADCenter adverts = ADCenter.Instance;
        adverts.AddSDK(new Adverts());
        // Once a service is present its answer counts, and this one has no advert ready.
        Assert.False(adverts.IsRewardADLoaded("reward"));
        Screen gone = new(heard), stays = new(heard);
        adverts.PlayRewardAD("reward", false, "", gone.Seen);
        adverts.PlayRewardAD("reward", false, "", stays.Seen);
        // The same callback given twice must be called once.
        adverts.PlayRewardAD("reward", false, "", stays.Seen);
        adverts.ClearByTarget(gone);
        // The end of another kind of advert leaves the waiting reward callbacks alone.
        adverts.CallDidGameInterstitialADEvent(ADEvent.CallFinish, null, true);
        Assert.Empty(heard);
        adverts.CallDidGameRewardADEvent(ADEvent.CallFinish, new Error { Code = 7 }, false);
        // The callbacks were used up by the first finish, so a second one adds nothing.
        adverts.CallDidGameRewardADEvent(ADEvent.CallFinish, null, false);
        Assert.Equal(["seen 7"], heard);
    }

    [Fact]
    public void Adverts_are_counted_when_the_service_wants_it()
    {
        AnalysisCenter.Instance.AddSDK(new Counter(heard));
        // Runs through every event with and without the report flag. An event heard in both cases
        // would appear twice below, so the list proves that only true is counted.
        foreach (ADEvent what in Enum.GetValues<ADEvent>())
            foreach (bool isReport in new[] { true, false })
            {
                ADCenter.Instance.CallDidGameRewardADEvent(what, null, isReport);
                ADCenter.Instance.CallDidGameInterstitialADEvent(what, null, isReport);
                ADCenter.Instance.CallDidGameBannerADEvent(what, null, isReport);
            }
        // The order follows the numeric values of ADEvent, as GetValues sorts by them. A banner
        // has no entry for the end of playing.
        Assert.Equal(["RewardADLoaded", "InterstitialLoaded", "BannerLoaded", "RewardADPlayStart", "InterstitialPlayStart", "BannerPlayStart",
            "RewardADPlayEnd", "InterstitialPlayEnd", "RewardADClick", "InterstitialClick", "BannerClick"], heard);
    }

    [Fact]
    public void Every_service_hears_each_event_and_the_exit_last()
    {
        AnalysisCenter center = AnalysisCenter.Instance;
        center.AddSDK(new Counter(heard, "a "));
        // An advert service in the analysis centre is passed over without an error.
        center.AddSDK(new Adverts());
        center.AddSDK(new Counter(heard, "b "));
        center.OnLevelEnd(7, true, 42);
        center.OnApplicationQuit();
        // All services are told to quit before any of them gets the Exit event.
        Assert.Equal(["a LevelEnd", "b LevelEnd", "a quit", "b quit", "a Exit", "b Exit"], heard);
        // The level given to OnLevelEnd does not remain in the centre afterwards.
        Assert.Equal("", center.GetOtherInfo(AnalysisConst.ParamLevel));
    }

    [Fact]
    public void An_installation_registers_once()
    {
        // Clears an id kept from earlier, so that the first request has to make one.
        Preferences.SetText("account_udid", "");
        AnalysisCenter.Instance.AddSDK(new Counter(heard));
        string id = AccountCenter.Instance.GetAccountUDID();
        // A GUID written with hyphens has 36 characters.
        Assert.Equal(36, id.Length);
        Assert.Equal((id, id), (AccountCenter.Instance.GetAccountUDID(), Preferences.GetText("account_udid")));
        // The id was asked for twice, but only its creation is counted as a registration.
        Assert.Equal(["CompletedRegistration"], heard);
    }

    [Fact]
    public void Call_backs_of_the_account_are_bound_once_and_one_by_one()
    {
        AccountCenter accounts = AccountCenter.Instance;
        void In(Error error) => heard.Add("in");
        void Cancel() => heard.Add("cancel");
        accounts.BindCallBack(In, Cancel, from => heard.Add("out " + from), null);
        // In is bound already, so one login still gives one "in". The nulls leave the other
        // callbacks untouched.
        accounts.BindCallBack(In, null, null, null);
        accounts.UnBindCallBack(null, Cancel, null, null);
        accounts.CallDidLoginFinished(null);
        accounts.CallDidLoginCancel();
        accounts.CallDidLogoutFinished(3);
        // No callback was bound for this event, and it must pass quietly.
        accounts.CallDidOtherFinished(AccountCenter.ECustomEvent.Other);
        Assert.Equal(["in", "out 3"], heard);

        Assert.False(accounts.HasExitWindow());
        accounts.MergeDiffInfo(new() { ["NativeParamHasExitWindow"] = "1" });
        Assert.True(accounts.HasExitWindow());
    }

    [Fact]
    public void Notifications_go_to_all_services_for_them()
    {
        PushCenter.Instance.AddSDK(new Pushes(heard, "a "));
        PushCenter.Instance.AddSDK(new ShareSDK());
        PushCenter.Instance.AddSDK(new Pushes(heard, "b "));
        PushCenter.Instance.LocalPush("key", "text", "9:00", 1, 2);
        PushCenter.Instance.CancelPush("key");
        // The prefix is followed by key, content, time, type and repeat unit without gaps: "key",
        // "text", "9:00", 1 and 2. The sharing service between the two is skipped.
        Assert.Equal(["a keytext9:0012", "b keytext9:0012", "a key", "b key"], heard);

        // Only sharing keeps what it is told.
        PushCenter.Instance.SetOtherInfo("a", "b");
        ShareCenter.Instance.SetOtherInfo("a", "b");
        Assert.Equal(("", "b"), (PushCenter.Instance.GetOtherInfo("a"), ShareCenter.Instance.GetOtherInfo("a")));
    }
}
