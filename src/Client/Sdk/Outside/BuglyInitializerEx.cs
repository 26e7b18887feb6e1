/*
 * Waits frame by frame for the player's consent, then chooses the channel's app id and starts the
 * crash reports with it. Init depends on its order: InitBuglyCfg reads CHANNEL_TAG and sets the
 * app id, and StartSdk then hands that id over. When no row fits the channel and platform, the id
 * field keeps the value it had, and the start goes on with that.
 */
using System.Collections;
using com.bugly.sdk;
using Korvath;
using Ostrel.Sdk;

/// <summary>Starts the crash reports once the player has accepted the terms.</summary>
public class BuglyInitializerEx : Component
{
    const int StartScene = 3450;

    // The service is booked for neither phone yet.
    public string BuglyAppIDForiOS = "0000000000";
    public string BuglyAppIDForAndroid = "0000000000";
    public BuglyChannelAsset buglyChannelAsset;
    public string currentChannelTag = "com.ostrel.client";
    public string defaultAndroidChannelTag = "com.ostrel.client";
    public string defaultiOSChannelTag = "com.ostrel.client.ios";
    [NotStored] public BuglyCfg.BuglyChannelCfg currentBuglyCfg;

    public override void Start() => StartTask(InitWhenAgreed());

    /// <summary>
    /// Only a plain false keeps this waiting. Without an SDK instance the comparison is null ==
    /// false, which does not hold, so Init runs at once.
    /// </summary>
    IEnumerator InitWhenAgreed()
    {
        while (KorvathSDK.Instance?.GetIsAgreePri() == false) yield return null;
        Init();
    }

    public void Init()
    {
        CrashReports.Print("BuglyInitializer Start()");
        InitBuglyCfg();
        StartSdk();
        CrashReports.Warn("Init bugly sdk done");
        CrashReports.scene = StartScene;
    }

    public void InitBuglyCfg()
    {
        string tag = GameConfig.Instance().TryGetString("CHANNEL_TAG", null);
        if (tag is null)
        {
            tag = defaultAndroidChannelTag;
            Log.Error("未配置 CHANNEL_TAG，使用:" + tag);
        }
        Log.Info("channel tag:" + tag);
        currentChannelTag = tag;
        // A tag without a row gives null, and the method ends below. Without an asset,
        // currentBuglyCfg keeps what it held before.
        if (buglyChannelAsset != null) currentBuglyCfg = buglyChannelAsset.GetBuglyChannelCfg(tag);
        if (currentBuglyCfg is null) return;
        // A desktop stands in for this phone, so its rows are the ones that count.
        if (currentBuglyCfg.platform != Platform.Android)
        {
            Log.Error("选择的渠道:" + tag + "与当前平台不一致:" + Platform.Android);
            return;
        }
        // StartSdk reads the same switch, so the debug id and the debug flag go together.
        SetAppID(GameConfig.Instance().TryGetBool("ENABLE_KORVATH_DEBUG_MODE", false) ? currentBuglyCfg.debugAppID : currentBuglyCfg.appID);
        Log.Info("bugly, android id:" + BuglyAppIDForAndroid + ", ios id;" + BuglyAppIDForiOS);
    }

    public void SetAppID(string appID)
    {
        // The platform of the current row picks the field, so without a row the call changes
        // nothing.
        if (currentBuglyCfg?.platform == Platform.IOS) BuglyAppIDForiOS = appID;
        else if (currentBuglyCfg?.platform == Platform.Android) BuglyAppIDForAndroid = appID;
    }

    void StartSdk()
    {
        IKorvathSDK sdk = KorvathSDK.Instance;
        // The reports start even without an SDK instance; just the device id and the opening event
        // need one.
        CrashReports.Start(BuglyAppIDForAndroid, GameConfig.Instance().TryGetBool("ENABLE_KORVATH_DEBUG_MODE", false));
        if (sdk is not null)
        {
            CrashReports.deviceId = sdk.GetUUID();
            Log.Info("Bugly device id:" + CrashReports.deviceId + ", model:" + Device.model);
        }
        CrashReports.deviceModel = Device.model;
        CrashReports.Print("Init the bugly sdk");
        sdk?.StartEvent("openSDK", "ver=Bugly");
    }
}
