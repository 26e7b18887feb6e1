/*
 * Starts payments and product queries through the wrapper class. The PayOrder methods fill in what
 * their callers lack and lead to CommonPay, which like AWPay ends in the private Pay. An answer
 * comes through a proxy object whose callback is set before the phone is called. Each proxy holds
 * one callback at a time, so a new request replaces the one before it.
 */
namespace Korvath;

// Orders are prepared by the game server and handed on as they are.
public partial class KorvathSDK_Android
{
    Action<string> _GetProductsInfoCallback;

    /// <summary>
    /// The phone matches arguments by position, and "pay" takes the callback proxy last.
    /// </summary>
    public void CommonPay(int serverID, string userIdStr, string payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, int level,
        Action<bool, int, string> callback, string roleId, string currencyType, string extParams, string description) =>
        Pay(callback, "pay", serverID, userIdStr, payNum, orderItem, orderNO, orderSign, roleId, currencyType, extParams, description, paycallback);

    public void PayOrderWithExtParam(int serverID, string userIdStr, string payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, int level,
        Action<bool, int, string> callback, string roleId, string currencyType, string extParams, string description) =>
        CommonPay(serverID, userIdStr, payNum, orderItem, orderNO, orderSign, noLoginPay, level, callback, roleId, currencyType, extParams, description);

    /// <summary>
    /// For callers without extra parameters: an empty text takes their place, so the argument list
    /// of "pay" keeps its length.
    /// </summary>
    public void PayOrderNew(int serverID, string userIdStr, string payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, int level,
        Action<bool, int, string> callback, string roleId, string currencyType, string description) =>
        CommonPay(serverID, userIdStr, payNum, orderItem, orderNO, orderSign, noLoginPay, level, callback, roleId, currencyType, "", description);

    /// <summary>
    /// For callers that name no currency: the order goes out in "USD" with empty extra parameters.
    /// </summary>
    public void PayOrder(int serverID, string userIdStr, string payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, int level,
        Action<bool, int, string> callback, string roleId, string description) =>
        CommonPay(serverID, userIdStr, payNum, orderItem, orderNO, orderSign, noLoginPay, level, callback, roleId, "USD", "", description);

    /// <summary>
    /// Here the proxy stands before notifyUrl, not at the end as in CommonPay.
    /// </summary>
    public void AWPay(int serverID, string userIdStr, string payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, int level,
        Action<bool, int, string> callback, string roleId, string currencyType, string notifyUrl, string extParams, string description) =>
        Pay(callback, "awPay", serverID, userIdStr, payNum, orderItem, orderNO, orderSign, roleId, currencyType, paycallback, notifyUrl, extParams, description);

    /// <summary>
    /// This overload begins with the callback and the public one with a number, so the two cannot
    /// be confused.
    /// </summary>
    void Pay(Action<bool, int, string> callback, string method, params object[] arguments)
    {
        // Set before the call, because the answer may come as soon as the phone has the proxy.
        paycallback.callback = callback;
        try { GetPluginInstance().CallStatic(method, arguments); }
        catch (Exception e) { TrackEvent("pay_str_call_catch_e", Message(e)); }
    }

    public void Pay(int serverID, string userIdStr, int payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, Action<bool, int, string> callback) =>
        Refuse(nameof(Pay));

    public void ReportPayment(int serverID, string userIdStr, int payNum, string orderItem, string orderNO, string orderSign) =>
        Tell(Common(), "reportPayment", serverID, userIdStr, payNum, orderItem, orderNO, orderSign);

    public void QueryGoogleProductInfoById(string id, Action<bool, int, string> callback)
    {
        // The delegate has to be in place before the proxy is handed over with the id.
        detailCallback.callback = callback;
        Tell(Common(), "queryGoogleProductInfoById", id, detailCallback);
    }

    /// <summary>
    /// Returns null when the call fails, so callers must tell that from an empty list.
    /// </summary>
    public List<string> GetProductIds() => Ask<List<string>>("GetProductIds error: {0}", null, "getProductIds");

    public void SetProductIds(string productIdsListParm, Action<string> callback)
    {
        Log.Info("Korvath SetProductIds");
        // The proxy always answers to OnProductsInfo, which logs the result and passes it on; the
        // caller's own callback waits in _GetProductsInfoCallback.
        getProductsInfoCallback.callback = OnProductsInfo;
        try
        {
            GetPluginInstance().CallStatic("SetProductIds", productIdsListParm, getProductsInfoCallback);
            _GetProductsInfoCallback = callback;
        }
        catch (Exception e) { Log.Error("SetProductIds error: " + e.Message); }
    }

    void OnProductsInfo(bool success, int code, string text)
    {
        Log.Info("Korvath GetCachedProductsWithProductIds: " + success + " - " + code);
        if (!success) Log.Info("Korvath has no products: " + text);
        // The text is passed on after a failure too, while success and code reach only the log, so
        // the receiver must judge by the text. The field is read when the lambda runs on the game
        // thread, not when it is queued.
        KorvathHelper.RunOnGameThread(() => _GetProductsInfoCallback(text));
    }

    public void RequestGooglePoints(string actorId, int serverId) => Tell("RequestGooglePoints error: {0}", "requestGooglePoints", actorId, serverId);

    /// <summary>Kept for scripts that still call it; it does nothing.</summary>
    public void QuerySkuDetailsAsync(string sku) { }
}
