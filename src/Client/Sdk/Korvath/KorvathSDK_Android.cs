/*
 * Connects scripts to the Korvath SDK of the phone. The constructor reads two result codes from
 * the phone's class and makes the callback proxies, some of which get this object to report back
 * to. Init looks up the channel and then registers the deep link and common proxies with the
 * phone. The RegisterOn methods store script handlers, and the matching On methods raise them when
 * news arrives.
 */
using System.Globalization;
using Ostrel.Common;

namespace Korvath;

/// <summary>The phone's SDK behind plain methods. Scripts call all of them by name, misspelt ones too.</summary>
public partial class KorvathSDK_Android : IKorvathSDK
{
    const string CodeClass = "com.korvath.sdk.callback.KorvathCallBackCode";

    public readonly int KORVATH_PAY_SUCCESS;
    public bool isSupportTwitter = true;

    readonly int KORVATH_LOGIN_CANCEL;
    readonly Dictionary<string, string> userContextData = new();

    // Kept: one proxy of a kind, so a second request takes over the first one's answer.
    readonly KorvathSDKLoginCallback korvathcallback;
    readonly KorvathSdkPayCallback paycallback;
    readonly KorvathSdkLastSessionCallback sessionCallback;
    readonly KorvathSDKShareCallback shareCallback;
    readonly QueryDetailCallback detailCallback;
    readonly DeepLinkCallback deepLinkCallback;
    readonly KorvathSdkProductsInfoCallback getProductsInfoCallback;
    readonly CommonCallback commonCallback;
    readonly IKorvathSdkUMPCallback umpcallback;

    string userIDStr = "0";
    bool isMajia;
    Action onUserActivity, onConfigurationChanged, onGooglePointData;

    public KorvathSDK_Android()
    {
        // Read from the phone's class at run time, so both codes follow the SDK that is present;
        // hence readonly fields and not constants.
        KORVATH_LOGIN_CANCEL = new PhoneClass(CodeClass).GetStatic<int>("KORVATH_LOGIN_CANCEL");
        KORVATH_PAY_SUCCESS = new PhoneClass(CodeClass).GetStatic<int>("KORVATH_PAY_SUCCESS");
        korvathcallback = new();
        paycallback = new(this);
        sessionCallback = new(this);
        shareCallback = new();
        detailCallback = new();
        deepLinkCallback = new(this);
        getProductsInfoCallback = new(this);
        commonCallback = new();
        umpcallback = new();
    }

    public bool Init()
    {
        Dictionary<string, object> config = GameConfig.ReadResource("game_config"), channels = GameConfig.ReadResource("distrib_channels");
        // True if the configured CHANNEL_ID is a key in distrib_channels. The id may be a number
        // in the settings, and the invariant culture turns it into the same text in any locale, as
        // 1001 into "1001".
        isMajia = channels.ContainsKey(Convert.ToString(config["CHANNEL_ID"], CultureInfo.InvariantCulture));
        RegisterAndroidDeepLink();
        RegisterAndroidCommonCallback();
        return true;
    }

    public void SetDebug(bool on)
    {
        Tell(Common(), "setLogcat", on);
        Log.Warning("Korvath SDK set Logcat: " + on);
    }

    public void RegisterAndroidDeepLink() => TellActivity(Common(), "RegisterDeepLink", deepLinkCallback);
    public void RegisterAndroidCommonCallback() => CurrrentActivity.Call("RegisterCommonCallback", commonCallback);

    /// <summary>
    /// Assigns and does not add: a later registration replaces the earlier one, and null removes
    /// it.
    /// </summary>
    public void RegisterOnUserActivity(Action callback) => onUserActivity = callback;
    public void RegisterOnConfigurationChanged(Action callback) => onConfigurationChanged = callback;
    public void RegisterOnGooglePointData(Action callback) => onGooglePointData = callback;

    public void OnUserActivity(string msg)
    {
        // The message goes to DeepLink before the handler runs, because the handler gets no
        // argument and could not learn of it otherwise.
        DeepLink.AddDeepLink(msg);
        onUserActivity?.Invoke();
    }

    public void OnConfigurationChanged() => onConfigurationChanged?.Invoke();
    public void OnGooglePointData() => onGooglePointData?.Invoke();

    /// <summary>A failure as the properties of a tracking event.</summary>
    static string Message(Exception e) => Json.Write(new Dictionary<string, object> { ["message"] = e.Message });

    static void Refuse(string operation) => Log.Warning("overseas 不支持 " + operation);
}
