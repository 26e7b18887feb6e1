/*
 * Share and reviewStart answer once ServiceAnswer.Decide gives an outcome, while the consent and
 * help calls answer with fixed values and ask nobody. Pages open through Application.OpenAddress,
 * with the address from the caller or, in OpenPage, from Settings. Review answers go to the one
 * stored reviewListener, so setReviewListener has to come before reviewInit.
 */
namespace Ostrel.Sdk;

// Sharing, reviews, consent, web pages and customer service.
public static partial class KorvathWrapper
{
    public static void facebookShareUrL(string url, PhoneCallback callback) => Share(url, callback);
    public static void facebookShareImage(string url, PhoneCallback callback) => Share(url, callback);

    static void Share(string what, PhoneCallback callback) => ServiceAnswer.Decide("share", what, outcome =>
    {
        // Null stands for no arguments: success and cancel pass none, while onFailed gets one
        // text.
        if (outcome == Outcome.Success) Phone.Answer(callback, "onSuccess", null, Delay);
        else if (outcome == Outcome.Cancel) Phone.Answer(callback, "onCancel", null, Delay);
        else Phone.Answer(callback, "onFailed", ["Nothing can be shared from this device"], Delay);
    });

    /// <summary>
    /// A new listener takes the place of the last. reviewStart reads the field only when the
    /// outcome is in, so the listener set by then gets the answer.
    /// </summary>
    public static void setReviewListener(PhoneCallback listener) => reviewListener = listener;
    public static void reviewInit() => Phone.Answer(reviewListener, "InitSuccess", null, Delay);
    public static void requestRateView() => reviewStart();

    /// <summary>A store does not tell whether the player wrote a review or closed the page. When it has failed it tells nothing.</summary>
    public static void reviewStart() => ServiceAnswer.Decide("review", "In the store", outcome =>
    {
        if (outcome == Outcome.Error) Log.Warning("The store could not be asked for a review");
        else Phone.Answer(reviewListener, "Complete", null, Delay);
    });

    // On the main thread, unlike the other answers: scripts take these as they come.
    public static void UMPregisterCallback(PhoneCallback callback)
    {
        // Sent in this order and without Delay: the agreement, then the consent data, then the
        // call to start the ads. The three zeros are strings, not numbers.
        Phone.Answer(callback, "onAgreePolicy", [1], onMain: true);
        Phone.Answer(callback, "sendDmaData", ["0", "0", "0"], onMain: true);
        Phone.Answer(callback, "initializeMobileAdsSdk", null, onMain: true);
    }

    public static void openUrl(string url) => Application.OpenAddress(url);
    public static void openH5Url(string url) => Application.OpenAddress(url);
    /// <summary>
    /// fullScreen is not read, nor are closable and loadable below, so these calls end the same as
    /// openUrl.
    /// </summary>
    public static void openH5Url(string url, bool fullScreen) => Application.OpenAddress(url);
    public static void openUrlAddLoading(string url, bool closable, bool loadable) => Application.OpenAddress(url);
    /// <summary>
    /// Both values of type lead to the same setting and the same page.
    /// </summary>
    public static void showPrivacyPolicy(bool type) => OpenPage("privacy_address", "The privacy policy has no page yet");

    public static void aiHelpInit(object activity, string appKey, string domain, string appId, PhoneCallback initialised, PhoneCallback unread)
    {
        // Nothing is started, yet both callbacks are answered, so a script that waits for the help
        // service to be ready goes on and sees 0 unread messages.
        Phone.Answer(initialised, "onInitialized", null, Delay);
        Phone.Answer(unread, "onMessageCountArrived", [0], Delay);
    }

    public static void aiHelpShowConversation(int type) => OpenPage("support_address", "Customer service has no page yet");
    public static void aiHelpShowConversation(int type, string story, string welcome, bool alwaysHuman) => aiHelpShowConversation(type);

    static void OpenPage(string setting, string otherwise)
    {
        // Only a null setting leads to the message; any other value is opened as it stands.
        if (Settings.Get(setting) is { } address) Application.OpenAddress(address);
        else Toast.Show(otherwise);
    }

    /// <summary>
    /// From here on the bodies are empty: the methods exist so that calls by the phone's names and
    /// arguments find their match, and what they are given is dropped.
    /// </summary>
    public static void aiHelpInitializedCallback(string userId) { }
    public static void aiHelpUpdateUserInfo(string userId) { }
    public static void aiHelpUserInfo(string userId, int roleId, string roleName, int vipLevel, int serverId, string ip, string device, string recharged, string tag) { }
    public static void aiHelpCreateRole(string userId, int roleId, string roleName, int serverId, string ip, string device, string time, string tag) { }
    public static void aiHelpLogin(string userId, int roleId, string roleName, int vipLevel, int serverId, string ip, string device, string tag) { }
    public static void aiHelpEnableDebug(bool on) { }
    public static void aiHelpUpdateLanguage(string language) { }
    public static void aiHelpSetUploadLogPath(string path) { }
}
