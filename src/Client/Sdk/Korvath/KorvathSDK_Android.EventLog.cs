/*
 * Sends app events to static methods of the logger class. Each public method packs its arguments
 * into an array, and LogEvent adds the name of its caller as the phone method to call.
 * PluginLogInstCallStatic then makes the call and tracks a failure. Renaming a method here
 * therefore changes which phone method is called, and reordering an array changes what the phone
 * receives.
 */
using System.Runtime.CompilerServices;

namespace Korvath;

// The event log of a social platform. Its methods have the names of these.
public partial class KorvathSDK_Android
{
    /// <summary>
    /// The compiler fills in name, so a call inside logRateEvent asks the phone for "logRateEvent".
    /// Callers must leave it out. The array fills the params parameter directly, so its elements
    /// become the separate arguments of the phone's method.
    /// </summary>
    void LogEvent(object[] arguments, [CallerMemberName] string name = null) => PluginLogInstCallStatic(name, arguments);

    public void logAchieveLevelEvent(string level) => LogEvent([level]);
    public void logAdClickEvent(string adType) => LogEvent([adType]);
    public void logAdImpressionEvent(string adType) => LogEvent([adType]);
    /// <summary>
    /// The elements are boxed with their own types, here a bool and a double, and these types help
    /// to choose the phone's method.
    /// </summary>
    public void logAddPaymentInfoEvent(bool success, double sumCents) => LogEvent([success, sumCents]);

    /// <summary>
    /// Both overloads carry the same name to the phone, which tells them apart by their arguments:
    /// five here, four in the one without a currency.
    /// </summary>
    public void logAddToCartEvent(string contentData, string contentId, string contentType, string currency, double price) =>
        LogEvent([contentData, contentId, contentType, currency, price]);

    public void logAddToCartEvent(string contentData, string contentId, string contentType, double price) =>
        LogEvent([contentData, contentId, contentType, price]);

    /// <summary>
    /// The short form leaves out the content type and keeps the currency, the reverse of the short
    /// logAddToCartEvent. Both take three strings and a double, so a mix-up would still compile.
    /// </summary>
    public void logAddToWishlistEvent(string contentData, string contentId, string currency, double price) =>
        LogEvent([contentData, contentId, currency, price]);

    public void logAddToWishlistEvent(string contentData, string contentId, string contentType, string currency, double price) =>
        LogEvent([contentData, contentId, contentType, currency, price]);

    public void logCompleteRegistrationEvent(string registrationMethod) => LogEvent([registrationMethod]);
    public void logCompleteTutorialEvent(string contentData, string contentId, bool success) => LogEvent([contentData, contentId, success]);
    /// <summary>
    /// An empty array becomes a call without arguments.
    /// </summary>
    public void logContactEvent() => LogEvent([]);
    public void logCustomizeProductEvent() => LogEvent([]);
    public void logDonateEvent() => LogEvent([]);
    public void logFindLocationEvent() => LogEvent([]);

    public void logInitiateCheckoutEvent(string contentData, string contentId, string contentType, int numItems, bool paymentInfoAvailable, string currency, double totalPrice) =>
        LogEvent([contentData, contentId, contentType, numItems, paymentInfoAvailable, currency, totalPrice]);

    /// <summary>
    /// The content type comes first here and in the search and view events, while the cart,
    /// checkout and credit events begin with the content data.
    /// </summary>
    public void logRateEvent(string contentType, string contentData, string contentId, int maxRatingValue, double ratingGiven) =>
        LogEvent([contentType, contentData, contentId, maxRatingValue, ratingGiven]);

    public void logScheduleEvent() => LogEvent([]);

    public void logSearchEvent(string contentType, string contentData, string contentId, string searchstring, bool success) =>
        LogEvent([contentType, contentData, contentId, searchstring, success]);

    public void logSpendCreditsEvent(string contentData, string contentId, string contentType, double totalValue) =>
        LogEvent([contentData, contentId, contentType, totalValue]);

    public void logStartTrialEvent(string orderId, string currency, double price) => LogEvent([orderId, currency, price]);
    public void logSubmitApplicationEvent() => LogEvent([]);
    public void logSubscribeEvent(string orderId, string currency, double price) => LogEvent([orderId, currency, price]);
    public void logUnlockAchievementEvent(string description) => LogEvent([description]);

    public void logViewContentEvent(string contentType, string contentData, string contentId, string currency, double price) =>
        LogEvent([contentType, contentData, contentId, currency, price]);

    /// <summary>
    /// The amount comes first here, whereas the trial and subscription events put the price last.
    /// </summary>
    public void logPurchase(double amount, string currency, string id) => LogEvent([amount, currency, id]);
    /// <summary>
    /// No currency is passed; only the method's name carries it to the phone, as in
    /// logPurchaseWithUSD.
    /// </summary>
    public void logPurchaseWithRMB(double amount, string id) => LogEvent([amount, id]);
    public void logPurchaseWithUSD(double amount, string id) => LogEvent([amount, id]);
    public void logCustomEvent(string eventName, string data) => LogEvent([eventName, data]);
}
