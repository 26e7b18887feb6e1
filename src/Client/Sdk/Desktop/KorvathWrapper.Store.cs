/*
 * Answers purchases and product queries. The two public pay methods only bring their different
 * argument orders into the one shape of Pay, which asks for an outcome and answers with a
 * KorvathCallBackCode. The list products is shared state: SetProductIds replaces it, getProductIds
 * hands out the list itself, and queryGoogleProductInfoById succeeds only for ids in it.
 */
using System.Text.RegularExpressions;
using Ostrel.Common;

namespace Ostrel.Sdk;

// No money moves: what is bought counts once the game server says so.
public static partial class KorvathWrapper
{
    public static List<string> products = ["gems.small", "gems.large"];

    public static void pay(int serverId, string userId, string amount, string item, string order, string sign, string roleId, string currency, string extra, string description, PhoneCallback callback) =>
        Pay(amount, currency, item, order, description, callback);

    /// <summary>
    /// The callback stands ninth here but last in pay, so the two argument lists cannot be
    /// exchanged.
    /// </summary>
    public static void awPay(int serverId, string userId, string amount, string item, string order, string sign, string roleId, string currency, PhoneCallback callback, string notifyUrl, string extra, string description) =>
        Pay(amount, currency, item, order, description, callback);

    /// <summary>
    /// The question names the item when the description is null or empty: "0.99", "USD",
    /// "gems.small" and "" give "0.99 USD for gems.small".
    /// </summary>
    static void Pay(string amount, string currency, string item, string order, string description, PhoneCallback callback) =>
        ServiceAnswer.Decide("pay", amount + " " + currency + " for " + (string.IsNullOrEmpty(description) ? item : description), outcome =>
        {
            // Success sends the caller's own order back, so the answer can be matched to its
            // purchase.
            if (outcome == Outcome.Success) Phone.Answer(callback, "onResponse", [KorvathCallBackCode.KORVATH_PAY_SUCCESS, order], Delay);
            else if (outcome == Outcome.Cancel) Phone.Answer(callback, "onErrorResponse", [KorvathCallBackCode.KORVATH_PAY_CANCEL, "The player cancelled"], Delay);
            else Phone.Answer(callback, "onErrorResponse", [KorvathCallBackCode.KORVATH_PAY_ERROR, "Nothing can be paid on this device"], Delay);
        });

    public static List<string> getProductIds() => products;

    /// <param name="ids">Product ids, however they are separated.</param>
    public static void SetProductIds(string ids, PhoneCallback callback)
    {
        // Each run of letters, digits, underscores, dots and hyphens is one id: "gems.small,
        // gems.large" gives two. Null gives an empty list, and duplicates stay.
        products = Regex.Matches(ids ?? "", @"[\w.-]+").Select(static m => m.Value).ToList();
        Phone.Answer(callback, "onSuccess", [Json.Write(products.ConvertAll(Describe))], Delay);
    }

    // On the main thread, unlike the other answers: scripts take this one as it comes.
    public static void queryGoogleProductInfoById(string id, PhoneCallback callback)
    {
        if (products.Contains(id)) Phone.Answer(callback, "success", [Json.Write(Describe(id))], Delay, onMain: true);
        else Phone.Answer(callback, "failed", [1], Delay, onMain: true);
    }

    static Dictionary<string, object> Describe(string id) => new() { ["productId"] = id, ["title"] = id, ["price"] = "0.99", ["currency"] = "USD" };

    /// <summary>
    /// Answers through the activity's common callback, as no callback is passed in.
    /// </summary>
    public static void requestGooglePoints(string actorId, int serverId) => Phone.Answer(Player.currentActivity.commonCallback, "OnGooglePointData", null, Delay);
    /// <summary>
    /// Five of the six arguments are written; sign is left out.
    /// </summary>
    public static void reportPayment(int serverId, string userId, int amount, string item, string order, string sign) => Tracking.Write([serverId, userId, amount, item, order]);
}
