/*
 * Sends requests for sharing, reviews, consent and web pages to the wrapper class. All of them go
 * through Tell, so a failed call is logged and the caller is not told. Requests that expect an
 * answer prepare their callback object first: sharing sets one delegate, a review listener is made
 * anew for each call, and consent uses delegates that read fields of this class.
 */
namespace Korvath;

// Sharing, reviews, consent and web pages.
public partial class KorvathSDK_Android
{
    Action<int> _agreePolicycallback;
    Action<int, int, string, string, string> _umpDmacallback;
    Action _initializeMobileAdsSdkCallback;

    public void ShareFacebook(string url, Action<bool, int, string> callback)
    {
        Log.Warning("ShareFacebook: " + url);
        // Both ways of sharing use this one object, so the latest request decides who gets the
        // answer.
        shareCallback.callback = callback;
        Tell(Common(), "facebookShareUrL", url, shareCallback);
    }

    public void FacebookShareImage(string url, Action<bool, int, string> callback)
    {
        Log.Warning("facebookShareImage: " + url);
        shareCallback.callback = callback;
        // The name is given by hand, so the log shows the phone's spelling with a small first
        // letter and not the name of this method.
        Tell(Common("facebookShareImage"), "facebookShareImage", url, shareCallback);
    }

    public void ReviewInit() => Tell(Common(), "reviewInit");
    public void ReviewStart() => Tell(Common(), "reviewStart");

    /// <summary>
    /// Each call makes its own listener, so registering again does not alter the delegates of an
    /// earlier one.
    /// </summary>
    public void SetReviewListener(Action _initSuccessCallback, Action _completeCallback) => Tell(Common(), "setReviewListener",
        new IKorvathReviewListenerCallback { InitSuccessCallback = () => _initSuccessCallback(), CompleteCallback = () => _completeCallback() });

    public void requestRateView() => Tell("requestRateView exception:{0}", "requestRateView");

    /// <summary>The callbacks come on the thread that the SDK chooses.</summary>
    /// <param name="umpDmacallback">Its two numbers are always 0.</param>
    public void UMPRegisterCallback(Action<int> agreePolicycallback, Action<int, int, string, string, string> umpDmacallback, Action initializeMobileAdsSdkCallback)
    {
        // All three are required. If one is missing nothing changes, and an earlier registration
        // stays in force.
        if (agreePolicycallback is null || umpDmacallback is null || initializeMobileAdsSdkCallback is null)
        {
            Log.Error("UMPRegisterCallback 回调参数为空!!!");
            return;
        }
        // These delegates read the fields when they are called, not now. The fields must therefore
        // be filled before the Tell below, and a later registration also redirects answers to an
        // earlier one.
        umpcallback.AgreePolicycallback = status => _agreePolicycallback(status);
        umpcallback.UmpDmacallback = (eea, personalization, userData) => _umpDmacallback(0, 0, eea, personalization, userData);
        umpcallback.InitializeMobileAdsSdkCallback = () => _initializeMobileAdsSdkCallback();
        (_agreePolicycallback, _umpDmacallback, _initializeMobileAdsSdkCallback) = (agreePolicycallback, umpDmacallback, initializeMobileAdsSdkCallback);
        // The SDK spells it so.
        Tell("UMPRegisterCallback error: {0}", "UMPregisterCallback", umpcallback);
    }

    public void ShowPrivacyPolicy(bool _type) => Tell("showPrivacyPolicy exception:{0}", "showPrivacyPolicy", _type);

    public void OpenUrl(string url) => Tell(Common(), "openUrl", url);
    public void OpenWeb(string url) => Tell(Common(), "openUrl", url);
    /// <summary>
    /// {1} puts the whole exception with its stack trace into the log, where most operations use
    /// {0} for the message alone.
    /// </summary>
    public void OpenH5Url(string url) => Tell("openH5Url exception:{1}", "openH5Url", url);

    /// <summary>A page without a title fills the screen.</summary>
    public void OpenH5Url_IsFullScreen(string url, bool showTitle) => Tell("OpenH5Url_IsFullScreen exception:{1}", "openH5Url", url, !showTitle);

    /// <summary>
    /// OpenWebLoading below makes the same phone call; the two differ only in the name that a
    /// failure is logged under.
    /// </summary>
    public void OpenUrlLoading(string url, bool closable, bool loadable) => Tell(Common(), "openUrlAddLoading", url, closable, loadable);
    public void OpenWebLoading(string url, bool closable, bool loadable) => Tell(Common(), "openUrlAddLoading", url, closable, loadable);
}
