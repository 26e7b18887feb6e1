/*
 * Gives scripts a fixed set of event methods and passes the working ones on to FacebookAndroid,
 * which calls the phone's logger through a PhoneService. Errors of that logger are written to the
 * log there and do not reach the script. The three methods at the end have empty bodies.
 */
namespace com.korvath.sdk;

/// <summary>The event log of a social network. Nothing is sent before <see cref="Init"/>.</summary>
public static class Facebook
{
    /// <summary>
    /// If the first start fails, the error is logged and later calls go on being dropped, so a
    /// caller sees no difference.
    /// </summary>
    public static void Init() => FacebookAndroid.Init();
    public static void LogCustomEvent(string key, string value) => FacebookAndroid.LogCustomEvent(key, value);
    /// <summary>
    /// Currency and value do not travel as arguments of their own: FacebookAndroid joins them into
    /// the value of a custom event.
    /// </summary>
    public static void logCustomEventWithRechargeValue(string eventName, string currency, double rechargeValue) => FacebookAndroid.logCustomEventWithRechargeValue(eventName, currency, rechargeValue);
    public static void LogAchieveLevelEvent(string level) => FacebookAndroid.LogAchieveLevelEvent(level);
    public static void LogCompleteRegistrationEvent(string registrationMethod) => FacebookAndroid.LogCompleteRegistrationEvent(registrationMethod);
    public static void LogCompleteTutorialEvent(string contentData, string contentId, bool success) => FacebookAndroid.LogCompleteTutorialEvent(contentData, contentId, success);
    public static void LogUnlockAchievementEvent(string description) => FacebookAndroid.LogUnlockAchievementEvent(description);

    /// <summary>
    /// Four of the five arguments are strings, so goodsId and currency in the wrong order would
    /// still compile.
    /// </summary>
    public static void LogPurchaseWithUSDAndTitle(double amount, string goodsId, string currency, string contentTitle, string transactionId) =>
        FacebookAndroid.LogPurchaseWithUSDAndTitle(amount, goodsId, currency, contentTitle, transactionId);

    public static void LogAddPaymentInfoEventWithValueAndCode(bool success, double addValue, string currency) =>
        FacebookAndroid.LogAddPaymentInfoEventWithValueAndCode(success, addValue, currency);

    public static void SetUserId(string userId) => FacebookAndroid.SetUserId(userId);

    // Kept for scripts that still call them.
    public static void LogRechargeEvent(string goodsId, string price) { }
    /// <summary>
    /// Has no effect; LogPurchaseWithUSDAndTitle is the method that logs a purchase, with the
    /// amount as a number.
    /// </summary>
    public static void LogPurchaseWithUSD(string amount, string goodsId, string currency) { }
    public static void LogAddPaymentInfoEventWithValue(string success, string addValue) { }
}
