/*
 * Hands the SDK's tracking calls to Tracking.Write with their arguments in the order they came. No
 * callback is answered, and the wrapper's user and products are neither read nor changed. The
 * methods do not depend on each other, so they work in any order of calls.
 */
namespace Ostrel.Sdk;

public static partial class KorvathWrapper
{
    /// <summary>
    /// The properties go on as one string and are not parsed, so malformed text causes no error
    /// here.
    /// </summary>
    public static void trackEvent(string name, string properties) => Tracking.Write([name, properties]);
    public static void startEvent(string action, string message) => Tracking.Write([action, message]);
    /// <summary>
    /// The first five values match those of roleCreate, roleLogin and levelUp; action and message
    /// follow them.
    /// </summary>
    public static void userEvent(int serverId, int roleId, string roleName, int level, string user, string action, string message) => Tracking.Write([serverId, roleId, roleName, level, user, action, message]);
    public static void roleCreate(int serverId, int roleId, string roleName, int level, string user) => Tracking.Write([serverId, roleId, roleName, level, user]);
    public static void roleLogin(int serverId, int roleId, string roleName, int level, string user) => Tracking.Write([serverId, roleId, roleName, level, user]);
    public static void initThinkingDate(string appId, string server) => Tracking.Write([appId, server]);

    /// <summary>
    /// roleId is a double here but an int in roleCreate. A double holds whole numbers exactly up to
    /// 9007199254740992, far beyond the 2147483647 of an int.
    /// </summary>
    public static void trackCreateRole(int serverId, string serverName, double roleId, string roleName, int level, int vipLevel, int number, int gameUserId, string user, string uniqueId) =>
        Tracking.Write([serverId, serverName, roleId, roleName, level, vipLevel, number, gameUserId, user, uniqueId]);

    /// <summary>
    /// Begins with gameUserId and has serverId sixth, while trackCreateRole begins with serverId;
    /// both are ints, so a swap would compile unnoticed.
    /// </summary>
    public static void startTrack(int gameUserId, double roleId, string roleName, int level, int vipLevel, int serverId, string uniqueId) =>
        Tracking.Write([gameUserId, roleId, roleName, level, vipLevel, serverId, uniqueId]);

    /// <summary>
    /// Passes the same empty list as endTrackWithoutEvent. startTrack keeps nothing, so there is
    /// nothing to close and no start is needed first.
    /// </summary>
    public static void endTrack() => Tracking.Write([]);
    public static void endTrackWithoutEvent() => Tracking.Write([]);
    public static void trackUpdateTotalRevenue(int number) => Tracking.Write([number]);
    public static void trackUpdateName(string name) => Tracking.Write([name]);
    public static void trackLevelUp(int level) => Tracking.Write([level]);
    /// <summary>
    /// Passes the whole role, where trackLevelUp passes the level alone.
    /// </summary>
    public static void levelUp(int serverId, int roleId, string roleName, int level, string user) => Tracking.Write([serverId, roleId, roleName, level, user]);
    public static void trackVipLevelUp(int vipLevel) => Tracking.Write([vipLevel]);
    public static void userSetOnce(string properties) => Tracking.Write([properties]);
    /// <summary>
    /// Gives a list of two, name and value, where the overload above gives one string that holds
    /// all properties. userSet has the same pair.
    /// </summary>
    public static void userSetOnce(string name, string value) => Tracking.Write([name, value]);
    public static void setSuperProperties(string properties) => Tracking.Write([properties]);
    public static void userSet(string properties) => Tracking.Write([properties]);
    public static void userSet(string name, string value) => Tracking.Write([name, value]);
    public static void userAdd(string properties) => Tracking.Write([properties]);
    /// <summary>
    /// The value is a long, unlike the string in userSet, so an amount to add stays a number in the
    /// list.
    /// </summary>
    public static void userAdd(string name, long value) => Tracking.Write([name, value]);
    public static void updateName(string roleName) => Tracking.Write([roleName]);

    public static void thirdAdReport(string id, int status, string type, string platform, string place, int time, string action, string data) =>
        Tracking.Write([id, status, type, platform, place, time, action, data]);

    /// <summary>
    /// level, time and registered are numbers, but serverId and roleId are strings here, unlike the
    /// ints in roleLogin.
    /// </summary>
    public static void thirdGameReport(string type, int level, long time, long registered, string serverId, string roleId, string extra) =>
        Tracking.Write([type, level, time, registered, serverId, roleId, extra]);

    public static void platformEventReport(string name, string extra) => Tracking.Write([name, extra]);
    public static void PlayerFeedbackReporting(string name, string extra) => Tracking.Write([name, extra]);
}
