/*
 * Stands between the game and a platform's services, as one object that is made at its first use
 * and lives until End. A payment's callback is stored, then answered by OnPayCallBack, which the
 * platform calls with a text; without a platform the refusal follows at once. Answers to adverts
 * and payments both go through Answer, which empties the stored callback before it calls it.
 */
using System.Collections;
using RunAndShootEnter.SDKs;

namespace RunAndShootEnter;

/// <summary>Adverts, payments and counters. No platform is attached: adverts never answer, payments are refused.</summary>
public class SDKControl : Component
{
    static SDKControl _instance;

    IBaseSDK baseSDK;
    Action<bool> adCallBack, payCallBack;

    public static SDKControl Instance => _instance == null ? _instance = new GameObject("SDKControl").AddComponent<SDKControl>() : _instance;

    public override void Awake()
    {
        baseSDK = null;
        Persist(gameObject);
    }

    public static void End()
    {
        // Asks the field and not Instance, which would make a new object only to destroy it.
        if (_instance != null) DestroyNow(_instance.gameObject);
        _instance = null;
    }

    public void ShowAd(AdType type, string adId, Action<bool> callBack = null) { }

    /// <summary>A service answers.</summary>
    public void OnAdCallBack(string isSuccess)
    {
        Log.Info("OnAdCallBack..." + isSuccess);
        Clock.timeScale = 1;
        Answer(ref adCallBack, isSuccess);
    }

    public void DoPay(string payId, Action<bool> callBack)
    {
        // Must be stored first: with no platform the answer comes within this same call.
        payCallBack = callBack;
        if (baseSDK is null) OnPayCallBack("false");
        else baseSDK.DoPay(payId);
    }

    public void OnPayCallBack(string isSuccess)
    {
        Log.Info("isSuccess..." + isSuccess);
        Log.Info(payCallBack is null ? "回调为空..." : "回调不为空...");
        Answer(ref payCallBack, isSuccess);
    }

    static void Answer(ref Action<bool> waiting, string isSuccess)
    {
        // Taken out before it is called, so that it is answered once, and a payment asked for
        // inside the callback keeps its own.
        Action<bool> asked = waiting;
        waiting = null;
        // "true" and "True" both count as success, and other texts as refusal.
        asked?.Invoke(isSuccess.ToUpperInvariant() == "TRUE");
    }

    /// <summary>
    /// The number is the place in AdType, from 0: 1 hides a VIDEO.
    /// </summary>
    public void HideAd(int adType) => baseSDK?.HideAd((AdType)adType);
    public void DoVibration(int time) => baseSDK?.DoVibration(time);
    public void DoShare(string msgs) => baseSDK?.DoShare(msgs);

    public void LoadExpressFullScreenVideoAd() => StartTask(WaitForAd());

    static IEnumerator WaitForAd()
    {
        yield return Wait.Seconds(5);
    }

    // Nothing is counted, and nobody is asked for a comment.
    public void DoStatistics(string id, string eventName, string key = "default") { }
    public void DoStartLevel(string level) { }
    public void DoFinishLevel(string level) { }
    public void DoFailLevel(string level) { }
    public void Comment() { }
    public void showexpressrewardad() { }
    public void StartUpdateLoadExpressFullScreenVideoAd() { }
}
