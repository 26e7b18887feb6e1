/*
 * Stands between the game and the platform in baseSDK. ShowAd stores the caller's callback and
 * hands the request on; OnAdCallBack later takes that callback out and tells it whether the advert
 * succeeded. While baseSDK is null, ShowAd answers with failure by itself, and calls that are
 * merely passed on reach nobody. Awake sets Instance, so callers must come after it.
 */
using RuduvOdururoEnter.SDKs;

namespace RuduvOdururoEnter;

/// <summary>Passes adverts and statistics on to a platform, if one is bound. Without one no advert is ever seen.</summary>
public class SDKControl : Component
{
    public static SDKControl sInstance, Instance;

    public IBaseSDK baseSDK;
    public Action<bool> adCallBack;

    public override void Awake() => Instance = this;

    public void ShowAd(AdType type, string adId, Action<bool> callBack)
    {
        // One callback is kept at a time: a new request replaces one that still waits.
        adCallBack = callBack;
        AppData.Instance.adNum++;
        Log.Info("---------showAd，adtype：" + type + ",adid:" + adId);
        // Without a platform the answer comes within this call, so callBack has run before ShowAd
        // returns.
        if (baseSDK is not null) baseSDK.ShowAd(type, adId);
        else OnAdCallBack("false");
    }

    /// <summary>The platform calls it by its name.</summary>
    public void OnAdCallBack(string isSuccess)
    {
        // Its answer may ask for the next advert.
        Action<bool> waiting = adCallBack;
        // Emptied before the call, since emptying it afterwards would wipe the callback that a
        // nested ShowAd has just stored.
        adCallBack = null;
        waiting?.Invoke(isSuccess.ToUpperInvariant() == "TRUE");
    }

    public void HideAd(AdType type) => baseSDK?.HideAd(type);

    public void DoStatistics(string eventName, string args)
    {
        if (baseSDK is null) return;
        Log.Info(eventName + "----" + args);
        baseSDK.DoStatistics(eventName, args);
    }

    public void DoStartLevel(string level)
    {
        Log.Info("---开始关卡:" + level);
        baseSDK?.DoStartLevel(level);
    }

    public void DoFinishLevel(string level)
    {
        Log.Info("---成功关卡:" + level);
        baseSDK?.DoFinishLevel(level);
    }

    public void DoFailLevel(string level)
    {
        Log.Info("---失败关卡:" + level);
        baseSDK?.DoFailLevel(level);
    }

    public void DoVibration(int time) => baseSDK?.DoVibration(time);
    public void DoShare(string msgs) => baseSDK?.DoShare(msgs);
    public bool OnExit() => baseSDK is not null && baseSDK.OnExit();

    public void ExitGame()
    {
        // OnExit is false without a platform too, so the game then shows its own dialog.
        if (!OnExit()) UIManager.Instance.ShowDlg<ExitDlg>(null);
    }

    public void IsOpenMusic(bool _state)
    {
        Log.Info("IsOpenMusic:" + _state);
        // This halts steps and effects as well as music, and leaves the player's saved switches
        // alone.
        if (_state) SoundManager.Instance.UnPause();
        else SoundManager.Instance.PauseMusicAudio();
    }

    public void HideAdToBanner(string adID) { }
}
