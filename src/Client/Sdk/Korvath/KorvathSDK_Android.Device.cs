namespace Korvath;

// The device, the package, the region and the channel.
public partial class KorvathSDK_Android
{
    public string GetUUID() => Ask<string>(Common(), null, "uuid");
    public string GetImeiMD5() => Ask<string>(Common(), null, "imeiMD5");
    public string GetRadid() => Ask<string>(Common(), null, "radid");
    public string GetRsid() => Ask<string>(Common(), null, "rsid");

    /// <summary>This edition of the SDK asks for consent by itself before the client starts.</summary>
    public bool GetIsAgreePri() => true;

    public string GetPackageName() => AskActivity("GetPackageName error: {0}", "", "getPackageName");
    public string GetAppName() => AskActivity("GetAppName error: {0}", "", "getAppName");

    public bool CheckDevicePermission(string permissionStr) => activity is not null && AskActivity(Common(), false, "checkDevicePermission", permissionStr);

    /// <summary>Calls back before it returns. The text is "not support" or a JSON object.</summary>
    public void GetExtParams(Action<string> callback) => callback(GetPluginInstance().CallStatic<string>("extParams"));

    public void CallSDKInit() => Guarded(Common(), false, () => GetPluginInstance().CallStatic<bool>("init", activity));

    /// <param name="onPauseonResume">The SDK's method: "onPause", "onResume".</param>
    public void CallSDKonPauseonResume(string onPauseonResume) => Tell(Common(), onPauseonResume);

    public void EnterGameMain() => Tell(Common(), "enterGameMain");
    public void ClearPlatformAccountCache() => Tell(Common(), "clearCache");

    public void SetRegion(int regionCode)
    {
        if (isMajia) return;
        Log.Warning("setRegion: " + regionCode);
        Tell(Common(), "setRegion", regionCode);
        CurrrentActivity.Call("saveLocalRegionID", regionCode);
    }

    public int GetLocalRegionID() => AskActivity("GetLocalRegionID: {0}", 0, "getSaveRegionID");
    public void SaveLocalRegionID(int regionCode) => TellActivity("saveLocalRegionID: {0}", "saveLocalRegionID", regionCode);
    public void SetIsChannel(bool value) => Tell("isChannel: {0}", "isChannel", value);

    /// <summary>Tells when the channel's own SDK switched to another account.</summary>
    public void ChannelInitCallback(Action<string> _switchCallback)
    {
        korvathcallback.switchCallback = message => KorvathHelper.RunOnGameThread(() => _switchCallback(message));
        Tell("ChannelInitCallback error: {0}", "initSDKCallback", korvathcallback);
    }
}
