/*
 * Logs the player in and out, binds platforms and asks for session and user data by calling the
 * SDK's methods by name. Login and binding answers arrive through callback objects; OnLogin and
 * OnBind turn them into the caller's form and queue them with KorvathHelper for the game thread.
 * Login leaves the user id in userIDStr, which a later successful binding reads. Calls that this
 * edition cannot carry out are refused or logged, and their callbacks stay unused.
 */
using System.Globalization;
using Ostrel.Common;
using Ostrel.Script;

namespace Korvath;

public partial class KorvathSDK_Android
{
    /// <param name="ways">The SDK's own name of the way in: "guestLogin", "awLogin", "thridLogin" (spelt so) and others.</param>
    public void Login(LoginAction callback, string ways)
    {
        // One callback object serves every login, so its target is set before the call that can
        // answer it. Starting another login replaces the target.
        korvathcallback.callback = (success, code, message, user) => OnLogin(callback, ways, success, code, message, user);
        Log.Warning("Android_overseas Call KorvathSDKWrapper login by " + ways);
        PluginInstCallStatic(ways, korvathcallback);
    }

    public void AWLogin(LoginAction callback) => Login(callback, "awLogin");
    public void ThirdLogin(LoginAction callback) => Login(callback, "thridLogin");

    // On the SDK's thread.
    void OnLogin(LoginAction callback, string ways, bool success, int code, string message, PhoneObject user)
    {
        Log.Info("Korvath Login: " + success + " - " + code);
        if (!success)
        {
            // Only KORVATH_LOGIN_CANCEL counts as a cancel; any other code becomes Error, and the
            // SDK's own number is left only in the log.
            LoginErrorCode error = code == KORVATH_LOGIN_CANCEL ? LoginErrorCode.Cancel : LoginErrorCode.Error;
            KorvathHelper.RunOnGameThread(() => callback((int)error, message, null, null, null));
            return;
        }
        // Read before queueing, so the queued task holds plain text and does not touch the phone
        // object on the game thread.
        string token = user.Call<string>("getSession"), openInfo = user.Call<string>("getOpenInfo");
        string id = user.Call<int>("getUserId").ToString(CultureInfo.InvariantCulture);
        // Other ways in leave the earlier id in place. It is set before the callback is queued, so
        // the callback can already start a binding.
        if (ways is "guestLogin" or "awLogin" or "thridLogin") userIDStr = id;
        KorvathHelper.RunOnGameThread(() =>
        {
            // A login that the SDK calls successful but that has no session still reaches the
            // caller as an error.
            if (token is null) callback((int)LoginErrorCode.Error, "Failed to get token", null, null, null);
            else callback(0, null, token, id, openInfo);
        });
    }

    public void Logout() => Tell(Common(), "logout");
    public void LogoutAccountAction() => Tell("logoutAccountAction error: {0}", "logoutAccountAction");
    public void AccountDelete() => Tell("accountDelete error: {0}", "accountDelete");
    public void OpenAccountManage() => Tell(Common(), "openAccountManage");
    public void ChannelSwitchAccount() => Tell("ChannelSwitchAccount: {0}", "channelSwitchAccount");
    public bool Visitor() => Ask(Common(), false, "visitor");

    public void getLatestSession(Action<bool, int, string> callback)
    {
        // Set before the call, since the answer comes through this shared object. If the call
        // itself throws, the failure is tracked and the callback is not told.
        sessionCallback.callback = callback;
        try { GetPluginInstance().CallStatic("getLatestSession", sessionCallback); }
        catch (Exception e) { TrackEvent("getLatestSession", Message(e)); }
    }

    public string GetCurrentUser()
    {
        // A failure of either phone call and a null open info both end as empty text, so callers
        // need no null test.
        try { return GetPluginOpenApiInstance().CallStatic<PhoneObject>("currentUser").Call<string>("getOpenInfo") ?? ""; }
        catch (Exception e)
        {
            Log.Warning("currentUser:" + e.Message);
            return "";
        }
    }

    public string GetThirdUserInfo() => Ask("GetThirdUserInfo: {0}", "", "getThirdUserInfo");

    /// <param name="platform">Counted from 1; the SDK counts from 0.</param>
    public void UserBind(int platform, BindAction callback) =>
        Tell(Common(), "userBind", platform - 1, new KorvathBindingCallback { callback = (success, code, message, info) => OnBind(platform, callback, success, code) });

    /// <summary>
    /// A failure with code 0 comes from hasBound and becomes 1; onError sends -1, which becomes 2.
    /// The SDK's message is not passed on.
    /// </summary>
    void OnBind(int platform, BindAction callback, bool success, int code)
    {
        Log.Info("Korvath UserBind: " + success + " - " + code);
        KorvathHelper.RunOnGameThread(() =>
        {
            // The caller's own number is reported: platform 3 goes to the SDK as 2 but comes back
            // as partner_id 3. userIDStr must hold a whole number, as OnLogin leaves it; otherwise
            // int.Parse throws inside the queued task, KorvathHelper logs it and the callback is
            // not run.
            if (success) callback(true, 0, "", Json.Write(new Dictionary<string, object> { ["user"] = int.Parse(userIDStr, CultureInfo.InvariantCulture), ["partner_id"] = platform }));
            else callback(false, code == 0 ? 1 : 2, null, null);
        });
    }

    /// <summary>The SDK does not tell when it is done, so the callback is never called.</summary>
    public void UserUnBind(int platform, BindAction callback) => Tell(Common("unBinding"), "unBinding", platform - 1);

    /// <summary>
    /// The fixed 0 is no answer from the SDK, which is not asked.
    /// </summary>
    public int GetIdAuth()
    {
        Log.Warning("nothing to do");
        return 0;
    }

    /// <summary>
    /// Logs, in Chinese, that the overseas edition does not support this, and answers false without
    /// asking the SDK.
    /// </summary>
    public bool SessionValid()
    {
        Log.Error("overseas 不支持 SessionValid");
        return false;
    }

    // What only the edition of the SDK for another market can do. None of these calls back.
    public void IdAuth(string name, string idNumber, Action<bool, string> callback) => Refuse(nameof(IdAuth));
    /// <summary>
    /// Logs a warning instead of going through Refuse, unlike the overload above.
    /// </summary>
    public void IdAuth(bool closeable, Action<bool> callback) => Log.Warning("nothing to do");
    public void OneKeyLogin(string username, string pwd, LoginAction callback) => Refuse(nameof(OneKeyLogin));
    public void CheckRetrieveAccount(string account, Action<int> callback) => Refuse(nameof(CheckRetrieveAccount));
    public void CheckRetrieveCaptcha(string account, string captcha, Action<bool, string> callback) => Refuse(nameof(CheckRetrieveCaptcha));
    public void RetrievePwd(string account, string captcha, string newPwd, Action<bool, string> callback) => Refuse(nameof(RetrievePwd));
    public void RequestRegisterCaptcha(string phone, Action<bool, string> callback) => Refuse(nameof(RequestRegisterCaptcha));
    public void CheckRegisterCaptcha(string phone, string captcha, int isBind, Action<bool, string> callback) => Refuse(nameof(CheckRegisterCaptcha));
    public void RegisterByPhone(string phone, string captcha, string pwd, int isBind, Action<bool, string> callback) => Refuse(nameof(RegisterByPhone));
    public void CheckUsernameExists(string account, Action<bool, string> callback) => Refuse(nameof(CheckUsernameExists));
    public void RegisterByUsername(string account, string pwd, int isBind, Action<bool, string> callback) => Refuse(nameof(RegisterByUsername));
    public void SessionLogin(LoginAction callback) => Refuse(nameof(SessionLogin));
    public void BindPhone(string phone, Action<bool, string> callback) => Refuse(nameof(BindPhone));
    public void BindPhoneConfirm(string phone, string captcha, Action<bool, string> callback) => Refuse(nameof(BindPhoneConfirm));
    public void LoginWithBind(string account, string pwd, int isBind, LoginAction callback) => Refuse(nameof(LoginWithBind));
    /// <summary>
    /// This and the two calls below are not in IKorvathSDK, so they can be reached only through the
    /// class itself.
    /// </summary>
    public void PrepareBind(string account, Action<bool, int, int, string> callback) => Refuse(nameof(PrepareBind));
    public void BindCheck(string account, string captcha, Action<bool, string> callback) => Refuse(nameof(BindCheck));
    public void BindConfirm(string account, string captcha, string pw, Action<bool, string> callback) => Refuse(nameof(BindConfirm));
}
