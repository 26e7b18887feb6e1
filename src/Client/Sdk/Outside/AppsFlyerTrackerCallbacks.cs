/// <summary>Hears the attribution service, which calls these methods by name, and tells the scripts.</summary>
[ScriptSlots]
public class AppsFlyerTrackerCallbacks : Component
{
    /// <summary>
    /// One shape serves all the events, so that a single Tell can raise any of them.
    /// </summary>
    public delegate void Af_callback(string text);

    public event Af_callback event_didReceiveConversionData, event_didReceiveConversionDataWithError, event_didFinishValidateReceipt,
        event_didFinishValidateReceiptWithError, event_onAppOpenAttribution, event_onAppOpenAttributionFailure, event_onInAppBillingSuccess,
        event_onInAppBillingFailure, event_onInviteLinkGenerated;

    public override void Start()
    {
        printCallback("AppsFlyerTrackerCallbacks on Start");
        Persist(gameObject);
    }

    /// <summary>
    /// The method names are part of the contract with the service: a renamed method would no longer
    /// be reached. Each one hands its own event's handlers to Tell, and that value is null while
    /// nothing has subscribed.
    /// </summary>
    public void didReceiveConversionData(string text) => Tell("got conversion data = ", text, event_didReceiveConversionData);
    public void didReceiveConversionDataWithError(string text) => Tell("got conversion data error = ", text, event_didReceiveConversionDataWithError);
    public void didFinishValidateReceipt(string text) => Tell("got didFinishValidateReceipt  = ", text, event_didFinishValidateReceipt);
    public void didFinishValidateReceiptWithError(string text) => Tell("got idFinishValidateReceiptWithError error = ", text, event_didFinishValidateReceiptWithError);
    public void onAppOpenAttribution(string text) => Tell("got onAppOpenAttribution  = ", text, event_onAppOpenAttribution);
    public void onAppOpenAttributionFailure(string text) => Tell("got onAppOpenAttributionFailure error = ", text, event_onAppOpenAttributionFailure);
    /// <summary>
    /// This call brings no text, so the handlers, which expect one, receive "".
    /// </summary>
    public void onInAppBillingSuccess() => Tell("got onInAppBillingSuccess succcess", "", event_onInAppBillingSuccess);
    public void onInAppBillingFailure(string text) => Tell("got onInAppBillingFailure error = ", text, event_onInAppBillingFailure);
    public void onInviteLinkGenerated(string text) => Tell("generated userInviteLink ", text, event_onInviteLinkGenerated);

    /// <summary>
    /// Logs before the handlers run, so the arrival is on record whatever they do. For the
    /// conversion data "a=1" the log reads "AppsFlyerTrackerCallbacks:: got conversion data = a=1",
    /// while the handlers get just "a=1".
    /// </summary>
    void Tell(string what, string text, Af_callback handlers)
    {
        printCallback("AppsFlyerTrackerCallbacks:: " + what + text);
        Guard.Each(handlers, tell => tell(text), this);
    }

    public void printCallback(string text) => Log.Info(text);
}
