/*
 * Turns what happens in the game into AnalysisType events for the services that were added. The On
 * methods put their arguments into pairs of key and text, with small helpers for the common ones,
 * and hand them to Tell. Tell passes the pairs to SetOtherInfo and then sends the event through
 * OnCustomEvent. Being the default service makes no difference here, unlike in ADCenter. Other
 * centers call in as well: ADCenter for advert events and AccountCenter for a new installation.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>Counts what players do. All services get every event.</summary>
public class AnalysisCenter : BaseCenter<AnalysisCenter>
{
    // Kept: nothing is stored, so services that ask for an event's description get empty texts.
    public override void SetOtherInfo(string key, string value) { }

    public void OnCustomEvent(AnalysisType analysisType)
    {
        // Services of another class are passed over, and with none added the event is dropped
        // without an error.
        foreach (AnalysisSDK sdk in mSDKList.OfType<AnalysisSDK>()) sdk.OnCustomEvent(analysisType);
    }

    void Tell(AnalysisType analysisType, params ReadOnlySpan<(string key, string value)> description)
    {
        // The description goes first because OnCustomEvent carries only the event type. Setting it
        // afterwards would attach it to the wrong event.
        foreach ((string key, string value) in description) SetOtherInfo(key, value);
        OnCustomEvent(analysisType);
    }

    static (string, string) Player(string guid) => (AnalysisConst.ParamGUID, guid);
    static (string, string) Account(string openid) => (AnalysisConst.ParamOpenID, openid);
    static (string, string) Level(int level) => (AnalysisConst.ParamLevel, level.ToString());

    /// <param name="time">As the app measures it; usually whole seconds.</param>
    static (string, string) Time(int time) => (AnalysisConst.ParamLevelTime, time.ToString());
    /// <summary>
    /// Flags travel as the texts "1" and "0", since descriptions hold only strings.
    /// </summary>
    static string Flag(bool value) => value ? AnalysisConst.YES : AnalysisConst.NO;

    public void OnFirstEnterLoading() => Tell(AnalysisType.OpenLoading);
    public void OnFirstEnterMain() => Tell(AnalysisType.OpenMain);

    /// <summary>
    /// AccountCenter calls this when it makes a new installation id, with that id as both guid and
    /// openid and "auto" as the method.
    /// </summary>
    public void OnRegisterSuccess(string guid, string openid, string method) =>
        Tell(AnalysisType.CompletedRegistration, Player(guid), Account(openid), (AnalysisConst.ParamRegisterMethod, method));

    public void OnLoginSuccess(string guid, string openid, int level, int gold) =>
        Tell(AnalysisType.LoginSuccess, Player(guid), Account(openid), Level(level), (AnalysisConst.ParamGold, gold.ToString()));

    public void OnLevelStart(string level) => Tell(AnalysisType.LevelStart, (AnalysisConst.ParamLevel, level));
    /// <summary>
    /// Numbered levels go through the text overload, so level 3 and level "3" give the same event.
    /// </summary>
    public void OnLevelStart(int level) => OnLevelStart(level.ToString());
    public void OnLevelRestart(int level, int time) => Tell(AnalysisType.LevelRestart, Level(level), Time(time));
    /// <summary>
    /// A win on level 3 after 42 gives ParamLevel "3", ParamLevelTime "42" and ParamRes "1",
    /// followed by LevelEnd.
    /// </summary>
    public void OnLevelEnd(int level, bool isWin, int time) => Tell(AnalysisType.LevelEnd, Level(level), Time(time), (AnalysisConst.ParamRes, Flag(isWin)));
    public void OnLevelTip(int level, int time) => Tell(AnalysisType.LevelTip, Level(level), Time(time));
    public void OnLevelSkip(int level, int time) => Tell(AnalysisType.LevelSkip, Level(level), Time(time));
    /// <summary>
    /// The flag is passed under ParamIsMultiple: "1" for a reward taken with an advert, "0" for one
    /// without.
    /// </summary>
    public void OnLevelGetReward(int level, bool isADReward) => Tell(AnalysisType.LevelGetReward, Level(level), (AnalysisConst.ParamIsMultiple, Flag(isADReward)));

    public void OnCompletedTutorial(string tutorialID, bool isSuccess) =>
        Tell(AnalysisType.CompletedTutorial, (AnalysisConst.ParamTutorialID, tutorialID), (AnalysisConst.ParamTutorialRes, Flag(isSuccess)));

    /// <summary>
    /// The advert methods from here on take no arguments, so that ADCenter can hand them to its
    /// Count method as plain actions.
    /// </summary>
    public void OnRewardADLoaded() => Tell(AnalysisType.RewardADLoaded);
    public void OnRewardADPlayStart() => Tell(AnalysisType.RewardADPlayStart);
    public void OnRewardADClick() => Tell(AnalysisType.RewardADClick);
    public void OnRewardADPlayEnd() => Tell(AnalysisType.RewardADPlayEnd);

    public void OnInterstitialADLoaded() => Tell(AnalysisType.InterstitialLoaded);
    public void OnInterstitialADPlayStart() => Tell(AnalysisType.InterstitialPlayStart);
    public void OnInterstitialADClick() => Tell(AnalysisType.InterstitialClick);
    public void OnInterstitialADPlayEnd() => Tell(AnalysisType.InterstitialPlayEnd);

    public void OnBannerLoaded() => Tell(AnalysisType.BannerLoaded);
    public void OnBannerPlayStart() => Tell(AnalysisType.BannerPlayStart);
    public void OnBannerClick() => Tell(AnalysisType.BannerClick);

    /// <summary>An event by the app's own number.</summary>
    public void OnActionEvent(int action, int param1, int param2, int param3) => OnActionEvent(action, param1.ToString(), param2.ToString(), param3.ToString());

    /// <summary>
    /// The event type is ActionEvent whatever the number, which goes along as text under ActionId.
    /// Null parameters become empty texts.
    /// </summary>
    public void OnActionEvent(int action, string param1, string param2, string param3) => Tell(AnalysisType.ActionEvent,
        (AnalysisConst.ActionId, action.ToString()), (AnalysisConst.Param1, param1 ?? ""), (AnalysisConst.Param2, param2 ?? ""), (AnalysisConst.Param3, param3 ?? ""));

    public override void OnApplicationQuit()
    {
        // The services hear of the quit before the Exit event reaches them, so a service must
        // still accept an event after its own OnApplicationQuit.
        base.OnApplicationQuit();
        Tell(AnalysisType.Exit);
    }
}
