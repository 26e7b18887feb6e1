/*
 * Answers the account calls of the SDK from the shared field user and from outcomes that
 * ServiceAnswer.Decide gives. The three login methods go through LogIn, which fills user on
 * success; the logout methods and accountDelete set it back to null, and the others read it.
 * Callbacks are answered after Delay.
 */
namespace Ostrel.Sdk;

public static partial class KorvathWrapper
{
    public static void guestLogin(PhoneCallback callback) => LogIn("guestLogin", "As a guest", callback);
    public static void awLogin(PhoneCallback callback) => LogIn("awLogin", "With the game's own account", callback);
    public static void thridLogin(PhoneCallback callback) => LogIn("thridLogin", "With an account of another platform", callback);

    static void LogIn(string way, string question, PhoneCallback callback) => ServiceAnswer.Decide("login", question, outcome =>
    {
        // The assignment inside the arguments runs before the answer is sent, so currentUser()
        // already gives the new account when the callback hears of it.
        if (outcome == Outcome.Success) Phone.Answer(callback, "onLogin", [user = new UserAccount(way)], Delay);
        else if (outcome == Outcome.Cancel) Phone.Answer(callback, "onError", [KorvathCallBackCode.KORVATH_LOGIN_CANCEL, "The player cancelled"], Delay);
        else Phone.Answer(callback, "onError", [KorvathCallBackCode.KORVATH_LOGIN_ERROR, "The login failed"], Delay);
    });

    public static void userBind(int platform, PhoneCallback callback) => ServiceAnswer.Decide("login", "Tie this account to platform " + platform, outcome =>
    {
        // With nobody logged in, a guest account is made for this answer alone and user stays
        // null. The error below carries only a text, while LogIn sends a code before it.
        if (outcome == Outcome.Success) Phone.Answer(callback, "onSuccess", [user ?? new UserAccount("guestLogin")], Delay);
        else Phone.Answer(callback, "onError", [outcome == Outcome.Cancel ? "The player cancelled" : "The account could not be tied"], Delay);
    });

    public static void unBinding(int platform) { }

    public static void getLatestSession(PhoneCallback callback)
    {
        if (user is not null) Phone.Answer(callback, "success", [user.getSession()], Delay);
        else Phone.Answer(callback, "failure", [1, "Nobody is logged in"], Delay);
    }

    public static void logout() => user = null;
    public static void logoutAccountAction() => user = null;
    public static void accountDelete() => user = null;
    /// <summary>
    /// False means either a login that is no guest or nobody logged in.
    /// </summary>
    public static bool visitor() => user?.isGuest ?? false;
    public static string getThirdUserInfo() => user is null || user.isGuest ? "" : user.getOpenInfo();
    public static void openAccountManage() => Toast.Show("This device has no account page");
    /// <summary>
    /// Goes to the callback that initSDKCallback stored, not to one passed in.
    /// </summary>
    public static void channelSwitchAccount() => Phone.Answer(channelCallback, "onSwitch", ["switched"], Delay);
}
