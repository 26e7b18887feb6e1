/*
 * Reports events of players, roles, advertising and the channel to the phone without waiting for
 * an answer. Many methods first write their values to the log, then Tell calls the wrapper class
 * or TellActivity the activity, and an exception there is logged and does not reach the game. The
 * phone takes arguments by position, so their order here is part of the agreement with it.
 * Operations meant for another market do not call the phone.
 */
namespace Korvath;

// Sent and forgotten. Properties are JSON texts made by the caller.
public partial class KorvathSDK_Android
{
    /// <summary>
    /// Stands in for a missing message in the log only; the phone is still given the null itself.
    /// </summary>
    const string NoMessage = "msg is null";

    /// <summary>Also the bridge's own way to report failures, so that its own failure is only logged.</summary>
    public void TrackEvent(string eventName, string properties) => Tell(Common(), "trackEvent", eventName, properties);

    /// <summary>
    /// The log line is written before the call, so the attempt can be seen even when the call
    /// fails.
    /// </summary>
    public void StartEvent(string action, string msg)
    {
        Log.Warning($"startEvent: {action} {msg ?? NoMessage}");
        Tell(Common(), "startEvent", action, msg);
    }

    /// <summary>
    /// Carries the full identity of the role with each event, so it does not rely on an earlier
    /// RoleLogin.
    /// </summary>
    public void UserEvent(int serverId, int roleId, string roleName, int roleLevel, string user, string action, string msg)
    {
        Log.Warning($"userEvent: {serverId} {roleId} {roleName} {roleLevel} {user} {action} {msg ?? NoMessage}");
        Tell(Common(), "userEvent", serverId, roleId, roleName, roleLevel, user, action, msg);
    }

    /// <summary>
    /// Creation and login send the same five values in the same order; only the phone's method
    /// differs.
    /// </summary>
    public void RoleCreate(int serverId, int roleId, string roleName, int level, string user) => Tell(Common(), "roleCreate", serverId, roleId, roleName, level, user);
    public void RoleLogin(int serverId, int roleId, string roleName, int level, string user) => Tell(Common(), "roleLogin", serverId, roleId, roleName, level, user);

    public void InitThinkingDate(string thinkingAppId, string serverUrl)
    {
        Log.Warning($"initThinkingDate: {thinkingAppId} {serverUrl}");
        Tell(Common(), "initThinkingDate", thinkingAppId, serverUrl);
    }

    /// <summary>
    /// The role's id is a double here and an int in UserEvent. A double holds whole numbers exactly
    /// up to 9007199254740992, far beyond the 2147483647 of an int.
    /// </summary>
    public void TrackCreateRole(int serverId, string serverName, double roleId, string roleName, int level, int vipLevel, int num, int gameUserId, string user)
    {
        Log.Warning($"trackCreateRole: {serverId} {serverName} {roleId} {roleName} {level} {vipLevel} {num} {gameUserId} {user}");
        // The empty text fills the place of the unique id, so this and TrackCreateRoleWithUniqueId
        // call the same phone method with ten arguments.
        Tell(Common(), "trackCreateRole", serverId, serverName, roleId, roleName, level, vipLevel, num, gameUserId, user, "");
    }

    public void TrackCreateRoleWithUniqueId(int serverId, string serverName, double roleId, string roleName, int level, int vipLevel, int num, int gameUserId, string user, string uniqueId)
    {
        Log.Warning($"TrackCreateRoleWithUniqueId: {serverId} {serverName} {roleId} {roleName} {level} {vipLevel} {num} {gameUserId} {user} {uniqueId}");
        Tell(Common(), "trackCreateRole", serverId, serverName, roleId, roleName, level, vipLevel, num, gameUserId, user, uniqueId);
    }

    /// <summary>
    /// The phone gets gameUserId first, while the log line shows it after the server. Compare the
    /// two by value, not by position.
    /// </summary>
    public void StartTrack(int gameUserId, double roleId, string roleName, int level, int vipLevel, int serverID)
    {
        Log.Warning($"startTrack: {roleId} {roleName} {level} {vipLevel} {serverID} {gameUserId}");
        // The last argument is the unique id, empty here and filled by StartTrackWithUniqueId.
        Tell(Common(), "startTrack", gameUserId, roleId, roleName, level, vipLevel, serverID, "");
    }

    /// <summary>
    /// Same phone method as StartTrack. Its log line begins with the name of this method, which is
    /// how the two can be told apart in the log.
    /// </summary>
    public void StartTrackWithUniqueId(int gameUserId, double roleId, string roleName, int level, int vipLevel, int serverID, string uniqueId)
    {
        Log.Warning($"StartTrackWithUniqueId: {roleId} {roleName} {level} {vipLevel} {serverID} {gameUserId} {uniqueId}");
        Tell(Common(), "startTrack", gameUserId, roleId, roleName, level, vipLevel, serverID, uniqueId);
    }

    public void EndTrack()
    {
        Log.Warning("endTrack");
        Tell(Common(), "endTrack");
    }

    /// <summary>
    /// Has its own method on the phone, so the choice between the two endings is made by the caller
    /// and not by a flag.
    /// </summary>
    public void EndTrackWithoutEvent()
    {
        Log.Warning("endTrackWithoutEvent");
        Tell(Common(), "endTrackWithoutEvent");
    }

    public void TrackUpdateTotalRevenue(int num)
    {
        Log.Warning("trackUpdateTotalRevenue: " + num);
        Tell(Common(), "trackUpdateTotalRevenue", num);
    }

    public void TrackUpdateName(string newName)
    {
        Log.Warning("trackUpdateName: " + newName);
        Tell(Common(), "trackUpdateName", newName);
    }

    public void TrackLevelUp(int level)
    {
        Log.Warning("trackLevelUp: " + level);
        Tell(Common(), "trackLevelUp", level);
    }

    /// <summary>
    /// Names the server, the role and the user along with the level, whereas TrackLevelUp sends the
    /// level alone and calls another phone method.
    /// </summary>
    public void LevelUp(int serverId, int roleId, string roleName, int roleLevel, string user)
    {
        Log.Warning($"LevelUp: {serverId}  {roleId}  {roleName}  {roleLevel}  {user}");
        Tell(Common(), "levelUp", serverId, roleId, roleName, roleLevel, user);
    }

    public void TrackVipLevelUp(int vipLevel)
    {
        Log.Warning("trackVipLevelUp: " + vipLevel);
        Tell(Common(), "trackVipLevelUp", vipLevel);
    }

    public void UserSetOnce(string properties)
    {
        Log.Warning("UserSetOnce: " + properties);
        Tell(Common(), "userSetOnce", properties);
    }

    /// <summary>
    /// Shares the phone's "userSetOnce" with UserSetOnce. One text is taken as a set of properties,
    /// two as a name and its value, so the number of arguments decides.
    /// </summary>
    public void UserSetOnceSingle(string propertyName, string propertyValue)
    {
        Log.Warning($"UserSetOnceSingle: {propertyName} {propertyValue}");
        Tell(Common(), "userSetOnce", propertyName, propertyValue);
    }

    public void SetSuperProperties(string properties)
    {
        Log.Warning("setSuperProperties: " + properties);
        Tell(Common(), "setSuperProperties", properties);
    }

    public void UserSet(string properties)
    {
        Log.Warning("userSet: " + properties);
        Tell(Common(), "userSet", properties);
    }

    /// <summary>
    /// Calls "userSet" with a name and a value instead of one JSON text. The log prefix is the same
    /// as in UserSet, so only the content shows which one ran.
    /// </summary>
    public void UserSetSingle(string propertyName, string propertyValue)
    {
        Log.Warning($"userSet: {propertyName} {propertyValue}");
        Tell(Common(), "userSet", propertyName, propertyValue);
    }

    public void UserAdd(string properties)
    {
        Log.Warning("userAdd: " + properties);
        Tell(Common(), "userAdd", properties);
    }

    /// <summary>
    /// The value is passed as a 64-bit number, so the phone's method must take a long. An amount
    /// such as 3000000000 fits, though it exceeds the range of an int.
    /// </summary>
    public void UserAddSingle(string propertyName, long propertyValue)
    {
        Log.Warning($"userAdd: {propertyName} {propertyValue}");
        Tell(Common(), "userAdd", propertyName, propertyValue);
    }

    /// <summary>Kept for this run; nothing is sent.</summary>
    public void SetContext(string key, string value) => userContextData[key] = value;

    /// <summary>
    /// Eight values matched by position, several of them texts side by side. Swapping two of these
    /// would compile and send wrong data without an error.
    /// </summary>
    public void ThirdAdReport(string adid, int status, string adType, string adPlatform, string adPlace, int adTime, string actionType, string adsData) =>
        Tell("ThirdAdReport: {0}", "thirdAdReport", adid, status, adType, adPlatform, adPlace, adTime, actionType, adsData);

    /// <summary>
    /// Both times are 64-bit numbers, while the server and the role are texts here, unlike in the
    /// role events above.
    /// </summary>
    public void ThirdGameReport(string reportType, int level, long time, long regTime, string serverID, string roleId, string ext) =>
        Tell("ThirdGameReport: {0}", "thirdGameReport", reportType, level, time, regTime, serverID, roleId, ext);

    public void PlatformEventReport(string eventName, string extra) => Tell("PlatformEventReport: {0}", "platformEventReport", eventName, extra);
    /// <summary>
    /// The phone's method begins with a capital letter, unlike its neighbours. Java names are
    /// case-sensitive, so the spelling must stay.
    /// </summary>
    public void PlayerFeedbackReporting(string eventName, string extra) => Tell("PlayerFeedbackReporting: {0}", "PlayerFeedbackReporting", eventName, extra);
    /// <summary>
    /// This and the two reports below go to the activity and not to the wrapper class. AskActivity
    /// fetches the activity if it is not yet known, so they do not need the wrapper to be open.
    /// </summary>
    public void ChannelSDKReport(string eventName) => TellActivity("ChannelSDKReport error: {0}", "channelSDKReport", eventName);
    public void ChannelFirebaseReport(string eventName, string properties) => TellActivity("ChannelFirebaseReport error: {0}", "channelFirebaseReport", eventName, properties);
    public void ChannelAppsflyerReport(string eventName, string properties) => TellActivity("ChannelAppsflyerReport error: {0}", "channelAppsflyerReport", eventName, properties);
    public void UpdateName(string roleName) => Tell("updateName exception:{0}", "updateName", roleName);

    // What only the edition of the SDK for another market can do.
    const string Unsupported = "overseas 不支持";

    /// <summary>
    /// The arguments are ignored and only a notice is logged. Nothing is thrown, so code shared
    /// between the editions can make these calls without asking which edition it runs on.
    /// </summary>
    public void TrackUserLoginSession(string userId) => Log.Warning(Unsupported);
    public void TrackUserLoginSessionError(string userId, string error) => Log.Warning(Unsupported);
    public void TrackUpdateBegin() => Log.Warning(Unsupported);
    public void TrackUpdateEnd() => Log.Warning(Unsupported);
    public void TrackUpdateError(string error) => Log.Warning(Unsupported);
    public void TrackSelectServer(int serverId, string userId) => Log.Warning(Unsupported);
    /// <summary>
    /// Unlike the operations above, it does not even log a notice.
    /// </summary>
    public void TiktokTrack() { }
}
