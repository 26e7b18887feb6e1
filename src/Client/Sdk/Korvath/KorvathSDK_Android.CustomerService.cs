/*
 * Passes the support chat's operations to static methods of the wrapper class. AIHelpInit hands
 * over two callback proxies and returns whether the call got through. The other operations go
 * through Help, which drops them while the chat is disabled and otherwise leaves it to Tell to log
 * a failure.
 */
namespace Korvath;

// The chat with the maker's support staff.
public partial class KorvathSDK_Android
{
    readonly bool isEnableAIHelp = true;
    KorvathSdkAIHelpInitCallBack aihelpInitCallback;
    KorvathSdkAIHelpUnReadMsgCallBack aihelpUnReadMsgCallback;

    public bool AIHelpInit(string _appKey, string _domain, string _appId, Action callback, Action<int> msgCallback)
    {
        if (!isEnableAIHelp) return false;
        // The proxies are made once and kept. A later init only swaps the delegates on the same
        // objects.
        aihelpInitCallback ??= new(this);
        aihelpUnReadMsgCallback ??= new(this);
        (aihelpInitCallback.callback, aihelpUnReadMsgCallback.callback) = (callback, msgCallback);
        return Guarded("AIHelp Init: {0}", false, () =>
        {
            // C# evaluates GetPluginInstance() before it reads the arguments, so on first use Open
            // has already filled activity when it is passed here. Reading activity earlier could
            // pass null.
            GetPluginInstance().CallStatic("aiHelpInit", activity, _appKey, _domain, _appId, aihelpInitCallback, aihelpUnReadMsgCallback);
            // True means only that the call returned without an exception.
            return true;
        });
    }

    /// <summary>
    /// The arguments are matched by position on the phone, so their order and types in the methods
    /// below must stay as they are.
    /// </summary>
    void Help(string failure, string method, params object[] arguments)
    {
        if (isEnableAIHelp) Tell(failure, method, arguments);
    }

    public void AIHelpUnReadMsgListen(string userId) => Help(Common(), "aiHelpInitializedCallback", userId);

    public void AIHelpShowConversation(int type, string storyNodeUserSay, string welcomeHelp, bool alwaysShowHumanSupportButtonInBotPage) =>
        Help("AIHelp ShowConversation: {0}", "aiHelpShowConversation", type, storyNodeUserSay, welcomeHelp, alwaysShowHumanSupportButtonInBotPage);

    /// <summary>
    /// Calls the same phone method as AIHelpShowConversation but with the type alone, so the
    /// argument list picks the overload.
    /// </summary>
    public void AIHelpConversation(int type) => Help("AIHelp aiHelpShowConversation: {0}", "aiHelpShowConversation", type);
    public void AIHelpUpdateUserInfo(string userId) => Help("AIHelp aiHelpUpdateUserInfo: {0}", "aiHelpUpdateUserInfo", userId);

    public void AIHelpUserInfo(string gameUserId, int roleId, string roleName, int vipLevel, int serverId, string ip, string device, string totalRecharge, string tag) =>
        Help("AIHelp aiHelpUserInfo: {0}", "aiHelpUserInfo", gameUserId, roleId, roleName, vipLevel, serverId, ip, device, totalRecharge, tag);

    /// <summary>
    /// Unlike AIHelpLogin it sends no VIP level, and the creation time travels as text just before
    /// the tag.
    /// </summary>
    public void AIHelpCreateRole(string gameUserId, int roleId, string roleName, int serverId, string ip, string device, string createRoleTime, string tag) =>
        Help("AIHelp aiHelpCreateRole: {0}", "aiHelpCreateRole", gameUserId, roleId, roleName, serverId, ip, device, createRoleTime, tag);

    public void AIHelpLogin(string gameUserId, int roleId, string roleName, int vipLevel, int serverId, string ip, string device, string tag) =>
        Help("AIHelp aiHelpLogin: {0}", "aiHelpLogin", gameUserId, roleId, roleName, vipLevel, serverId, ip, device, tag);

    public void AIHelpHelpEnableDebug(bool isDebug) => Help("AIHelp aiHelpEnableDebug: {0}", "aiHelpEnableDebug", isDebug);
    public void AIHelpUpdateLanguage(string lan) => Help("AIHelp aiHelpUpdateLanguage: {0}", "aiHelpUpdateLanguage", lan);
    public void AIHelpSetUploadLogPath(string logPath) => Help("AIHelp AIHelpSetUploadLogPath: {0}", "aiHelpSetUploadLogPath", logPath);
}
