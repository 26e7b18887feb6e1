/*
 * Calls the phone's Facebook logger by method name through one shared PhoneService. Init runs the
 * logger's Start method, and the service keeps the phone's class if that succeeds. Until then Tell
 * returns without calling anything.
 */
using Ostrel.Sdk;

namespace com.korvath.sdk;

public static class FacebookAndroid
{
    /// <summary>
    /// The phone's class is looked up in Init, not here. PhoneService lets go of it when the host
    /// ends, so Init is needed again after that.
    /// </summary>
    static readonly PhoneService j_FbEventsLogger = new("com.korvath.Facebook.FacebookLogger");

    public static void Init() => j_FbEventsLogger.Start("Start");
    /// <summary>
    /// The recharge event ends here too: EUR and 4.99 arrive as the value
    /// "fb_currency:EUR,_valueToSum:4.99". The method name is matched as text, so the mixed
    /// spelling of these names has to stay.
    /// </summary>
    public static void LogCustomEvent(string key, string value) => j_FbEventsLogger.Tell("logCustomEvent", key, value);

    /// <summary>The value is part of a list with commas, so it always has a decimal point.</summary>
    public static void logCustomEventWithRechargeValue(string eventName, string currency, double rechargeValue) =>
        LogCustomEvent(eventName, FormattableString.Invariant($"fb_currency:{currency},_valueToSum:{rechargeValue}"));

    public static void LogAchieveLevelEvent(string level) => j_FbEventsLogger.Tell("logAchieveLevelEvent", level);
    public static void LogCompleteRegistrationEvent(string registrationMethod) => j_FbEventsLogger.Tell("logCompleteRegistrationEvent", registrationMethod);
    public static void LogCompleteTutorialEvent(string contentData, string contentId, bool success) => j_FbEventsLogger.Tell("logCompleteTutorialEvent", contentData, contentId, success);
    public static void LogUnlockAchievementEvent(string description) => j_FbEventsLogger.Tell("logUnlockAchievementEvent", description);

    /// <summary>
    /// The amount is handed over as a double and not as text, so no culture's decimal mark can get
    /// into it here.
    /// </summary>
    public static void LogPurchaseWithUSDAndTitle(double amount, string goodsId, string currency, string contentTitle, string transactionId) =>
        j_FbEventsLogger.Tell("LogPurchaseWithUSDAndTitle", amount, goodsId, currency, contentTitle, transactionId);

    public static void LogAddPaymentInfoEventWithValueAndCode(bool success, double addValue, string currency) =>
        j_FbEventsLogger.Tell("LogAddPaymentInfoEventWithValueAndCode", success, addValue, currency);

    public static void SetUserId(string userId) => j_FbEventsLogger.Tell("SetUserId", userId);
}
