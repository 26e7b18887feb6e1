/*
 * Declares the calls for accounts, payment, sharing, device data and analytics that
 * KorvathSDK.Instance offers. That property makes a KorvathSDK_Android, calls Init and, if it
 * succeeds, goes on to SetDebug and UserSetOnce. Results that take time come back through an
 * action parameter, but several account calls are refused by KorvathSDK_Android and never use
 * theirs, so a caller must not wait for them.
 */
using Ostrel.Script;

namespace Korvath;

/// <summary>What native code asks of the maker's SDK. Scripts call the class behind it, which can do more.</summary>
public interface IKorvathSDK
{
    /// <summary>
    /// Called once right after the object is made. On false the set-up stops: SetDebug is not
    /// called, the helper that runs queued answers is not created there, and the first user
    /// properties are not sent.
    /// </summary>
    bool Init();

    /// <summary>
    /// KorvathSDK_Android refuses this and the calls that follow, down to the IdAuth that takes a
    /// name, without calling back.
    /// </summary>
    void OneKeyLogin(string username, string pwd, LoginAction callback);
    void CheckRetrieveAccount(string account, Action<int> callback);
    void CheckRetrieveCaptcha(string account, string captcha, Action<bool, string> callback);
    void RetrievePwd(string account, string captcha, string newPwd, Action<bool, string> callback);
    void RequestRegisterCaptcha(string phone, Action<bool, string> callback);
    void CheckRegisterCaptcha(string phone, string captcha, int isBind, Action<bool, string> callback);
    void RegisterByPhone(string phone, string captcha, string pwd, int isBind, Action<bool, string> callback);
    void CheckUsernameExists(string account, Action<bool, string> callback);
    void RegisterByUsername(string account, string pwd, int isBind, Action<bool, string> callback);
    void IdAuth(string name, string idNumber, Action<bool, string> callback);
    /// <summary>
    /// False in KorvathSDK_Android whatever happened before. The latest session is asked for there
    /// with getLatestSession, which is not part of this interface.
    /// </summary>
    bool SessionValid();
    /// <summary>
    /// Refused without a callback in KorvathSDK_Android, as are the three binding calls after it.
    /// </summary>
    void SessionLogin(LoginAction callback);
    void BindPhone(string phone, Action<bool, string> callback);
    void BindPhoneConfirm(string phone, string captcha, Action<bool, string> callback);
    void LoginWithBind(string account, string pwd, int isBind, LoginAction callback);
    /// <summary>
    /// On success the callback gets 0, null, the token, the user id and the open info. Otherwise it
    /// gets a LoginErrorCode, a message and three nulls. Both come on the game thread.
    /// </summary>
    void Login(LoginAction callback, string ways);
    void Logout();
    void ClearPlatformAccountCache();
    int GetIdAuth();
    /// <summary>
    /// KorvathSDK_Android only logs this call and leaves the callback unused.
    /// </summary>
    void IdAuth(bool closeable, Action<bool> callback);
    /// <summary>
    /// Platforms count from 1. A failure brings code 1 if the account was already bound and 2 for
    /// an error; success brings code 0 and a JSON text with the user and the platform.
    /// </summary>
    void UserBind(int platform, BindAction callback);
    bool Visitor();

    string GetUUID();
    string GetImeiMD5();
    /// <summary>
    /// Sent with GetRsid among the first user properties, so both must be answerable as soon as
    /// Init has succeeded.
    /// </summary>
    string GetRadid();
    string GetRsid();
    bool GetIsAgreePri();
    bool CheckDevicePermission(string permissionStr);
    /// <summary>
    /// Set during set-up from ENABLE_KORVATH_DEBUG_MODE in "game_config", after Init and before the
    /// first user properties are sent.
    /// </summary>
    void SetDebug(bool on);

    void Pay(int serverID, string userIdStr, int payNum, string orderItem, string orderNO, string orderSign, bool noLoginPay, Action<bool, int, string> callback);
    void ReportPayment(int serverID, string userIdStr, int payNum, string orderItem, string orderNO, string orderSign);

    void OpenUrl(string url);
    void GetExtParams(Action<string> callback);
    void CallSDKonPauseonResume(string onPauseonResume);
    void CallSDKInit();

    void StartEvent(string action, string msg);
    /// <summary>
    /// The role id is an int here and in RoleCreate, RoleLogin and LevelUp, but a double in
    /// TrackCreateRole and StartTrack, which keeps whole numbers exact only up to 2^53.
    /// </summary>
    void UserEvent(int serverId, int roleId, string roleName, int roleLevel, string user, string action, string msg);
    void RoleCreate(int serverId, int roleId, string roleName, int level, string user);
    void RoleLogin(int serverId, int roleId, string roleName, int level, string user);
    void SetRegion(int regionCode);
    void InitThinkingDate(string thinkingAppId, string serverUrl);
    void TrackCreateRole(int serverId, string serverName, double roleId, string roleName, int level, int vipLevel, int num, int gameUserId, string user);
    void StartTrack(int gameUserId, double roleId, string roleName, int level, int vipLevel, int serverID);
    void EndTrack();
    void EndTrackWithoutEvent();
    void TrackUpdateTotalRevenue(int num);
    void TrackUpdateName(string newName);
    void TrackLevelUp(int level);
    void LevelUp(int serverId, int roleId, string roleName, int roleLevel, string user);
    void TrackVipLevelUp(int vipLevel);
    void TrackEvent(string eventName, string properties);
    /// <summary>
    /// The set-up passes the text of one JSON object, with names such as "first_pid" as its keys.
    /// </summary>
    void UserSetOnce(string properties);
    void UserSetOnceSingle(string propertyName, string propertyValue);
    void SetSuperProperties(string properties);
    void UserSet(string properties);
    void UserSetSingle(string propertyName, string propertyValue);
    void UserAdd(string properties);
    void UserAddSingle(string propertyName, long propertyValue);
    void SetContext(string key, string value);

    void ShareFacebook(string url, Action<bool, int, string> callback);
    void FacebookShareImage(string url, Action<bool, int, string> callback);
    void QueryGoogleProductInfoById(string id, Action<bool, int, string> callback);

    void TrackUserLoginSession(string userId);
    void TrackUserLoginSessionError(string userId, string error);
    void TrackUpdateBegin();
    void TrackUpdateEnd();
    void TrackUpdateError(string error);
    void TrackSelectServer(int serverId, string userId);

    void logAchieveLevelEvent(string level);
    void logAdClickEvent(string adType);
    void logAdImpressionEvent(string adType);
    void logAddPaymentInfoEvent(bool success, double sumCents);
    void logAddToCartEvent(string contentData, string contentId, string contentType, string currency, double price);
    void logAddToCartEvent(string contentData, string contentId, string contentType, double price);
    /// <summary>
    /// Mind the third text: here it is the currency, but in the four-argument logAddToCartEvent it
    /// is the content type. The compiler cannot catch a mix-up, since both are strings.
    /// </summary>
    void logAddToWishlistEvent(string contentData, string contentId, string currency, double price);
    void logAddToWishlistEvent(string contentData, string contentId, string contentType, string currency, double price);
    void logCompleteRegistrationEvent(string registrationMethod);
    void logCompleteTutorialEvent(string contentData, string contentId, bool success);
    void logContactEvent();
    void logCustomizeProductEvent();
    void logDonateEvent();
    void logFindLocationEvent();
    void logInitiateCheckoutEvent(string contentData, string contentId, string contentType, int numItems, bool paymentInfoAvailable, string currency, double totalPrice);
    /// <summary>
    /// Starts with the content type, as do logSearchEvent and logViewContentEvent, whereas the cart
    /// and checkout events start with the content data.
    /// </summary>
    void logRateEvent(string contentType, string contentData, string contentId, int maxRatingValue, double ratingGiven);
    void logScheduleEvent();
    void logSearchEvent(string contentType, string contentData, string contentId, string searchstring, bool success);
    void logSpendCreditsEvent(string contentData, string contentId, string contentType, double totalValue);
    void logStartTrialEvent(string orderId, string currency, double price);
    void logSubmitApplicationEvent();
    void logSubscribeEvent(string orderId, string currency, double price);
    void logUnlockAchievementEvent(string description);
    void logViewContentEvent(string contentType, string contentData, string contentId, string currency, double price);
    void logPurchase(double amount, string currency, string id);
    /// <summary>
    /// Takes no currency, as its name fixes it; logPurchase takes the currency as text.
    /// </summary>
    void logPurchaseWithRMB(double amount, string id);
    void logPurchaseWithUSD(double amount, string id);
    void logCustomEvent(string eventName, string data);
    void ChannelSDKReport(string eventName);
}
