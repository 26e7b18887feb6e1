/*
 * Takes Facebook event calls and hands their arguments, in the order they came, to Tracking.Write.
 * Each method stands alone: no state is kept between calls, no callback is answered, and the
 * values go on unchecked. The method's own name is not in the list, and an event without arguments
 * passes an empty one.
 */
namespace Ostrel.Sdk;

[PhoneClass("com.korvath.Facebook.FacebookLogger")]
public static class FacebookLogger
{
    /// <summary>
    /// Empty because the event methods need nothing set up before them.
    /// </summary>
    public static void Start() { }
    public static void SetUserId(string userId) => Tracking.Write([userId]);
    public static void logAchieveLevelEvent(string level) => Tracking.Write([level]);
    public static void logAdClickEvent(string adType) => Tracking.Write([adType]);
    public static void logAdImpressionEvent(string adType) => Tracking.Write([adType]);
    /// <summary>
    /// The amount goes on as given, with no division by 100: 499 cents stay 499.
    /// </summary>
    public static void logAddPaymentInfoEvent(bool success, double cents) => Tracking.Write([success, cents]);
    public static void logAddToCartEvent(string data, string id, string type, string currency, double price) => Tracking.Write([data, id, type, currency, price]);
    /// <summary>
    /// Without a currency the list has four values, and the price stands fourth, where the overload
    /// above has the currency.
    /// </summary>
    public static void logAddToCartEvent(string data, string id, string type, double price) => Tracking.Write([data, id, type, price]);
    /// <summary>
    /// The third string is the currency here but the type in the overload below, so the length of
    /// the list decides how it reads.
    /// </summary>
    public static void logAddToWishlistEvent(string data, string id, string currency, double price) => Tracking.Write([data, id, currency, price]);
    public static void logAddToWishlistEvent(string data, string id, string type, string currency, double price) => Tracking.Write([data, id, type, currency, price]);
    public static void logCompleteRegistrationEvent(string method) => Tracking.Write([method]);
    public static void logCompleteTutorialEvent(string data, string id, bool success) => Tracking.Write([data, id, success]);
    public static void logContactEvent() => Tracking.Write([]);
    public static void logCustomizeProductEvent() => Tracking.Write([]);
    public static void logDonateEvent() => Tracking.Write([]);
    public static void logFindLocationEvent() => Tracking.Write([]);

    public static void logInitiateCheckoutEvent(string data, string id, string type, int items, bool canPay, string currency, double price) =>
        Tracking.Write([data, id, type, items, canPay, currency, price]);

    /// <summary>
    /// Type comes before data and id here, while the cart events begin with data and id. Swapped
    /// strings would still compile and only mix up the values.
    /// </summary>
    public static void logRateEvent(string type, string data, string id, int highest, double given) => Tracking.Write([type, data, id, highest, given]);
    public static void logScheduleEvent() => Tracking.Write([]);
    public static void logSearchEvent(string type, string data, string id, string text, bool success) => Tracking.Write([type, data, id, text, success]);
    public static void logSpendCreditsEvent(string data, string id, string type, double value) => Tracking.Write([data, id, type, value]);
    public static void logStartTrialEvent(string order, string currency, double price) => Tracking.Write([order, currency, price]);
    public static void logSubmitApplicationEvent() => Tracking.Write([]);
    public static void logSubscribeEvent(string order, string currency, double price) => Tracking.Write([order, currency, price]);
    public static void logUnlockAchievementEvent(string description) => Tracking.Write([description]);
    public static void logViewContentEvent(string type, string data, string id, string currency, double price) => Tracking.Write([type, data, id, currency, price]);
    public static void logPurchase(double amount, string currency, string id) => Tracking.Write([amount, currency, id]);
    /// <summary>
    /// The currency is told by the method's name alone and is not in the list: 6.5 and "a" give
    /// just those two values. The same holds for logPurchaseWithUSD.
    /// </summary>
    public static void logPurchaseWithRMB(double amount, string id) => Tracking.Write([amount, id]);
    public static void logPurchaseWithUSD(double amount, string id) => Tracking.Write([amount, id]);
    /// <summary>
    /// Whatever the name says, the currency is the caller's string, passed on as the third value.
    /// </summary>
    public static void LogPurchaseWithUSDAndTitle(double amount, string id, string currency, string title, string order) => Tracking.Write([amount, id, currency, title, order]);
    public static void LogAddPaymentInfoEventWithValueAndCode(bool success, double value, string currency) => Tracking.Write([success, value, currency]);
    public static void logCustomEvent(string name, string data) => Tracking.Write([name, data]);
}
