/*
 * Hands tokens, messages and the start signal to script handlers. The Register methods add
 * handlers to static fields, and OnTokenReceived, OnMessageReceived and Start run them through
 * Guard.Each. Nothing is stored for later: a handler registered after a token came does not hear
 * of that token.
 */
namespace Ostrel.Script;

/// <summary>Where scripts hear of messages from the server. The phone's part, or a script, raises them.</summary>
[ScriptSlots]
public static class FirebaseLuaBridge
{
    public delegate void OnTokenReceivedHandler(string token);
    public delegate void OnMessageReceivedHandler(string title, string body, string from, string link, string data);
    public delegate void StartHandler();

    /// <summary>
    /// A plain delegate field and not an event, so other code can also assign it; an assignment
    /// with = drops the handlers added before.
    /// </summary>
    public static OnTokenReceivedHandler HandleTokenReceived;
    public static OnMessageReceivedHandler HandleMessageReceived;
    public static StartHandler HandleStart;

    /// <summary>
    /// The same handler registered twice is in the list twice.
    /// </summary>
    public static void RegisterTokenHandler(OnTokenReceivedHandler handler) => HandleTokenReceived += handler;
    public static void RegisterMessageHandler(OnMessageReceivedHandler handler) => HandleMessageReceived += handler;

    public static void OnTokenReceived(string token) => Guard.Each(HandleTokenReceived, tell => tell(token));
    public static void OnMessageReceived(string title, string body, string from, string link, string data) => Guard.Each(HandleMessageReceived, tell => tell(title, body, from, link, data));
    public static void Start() => Guard.Each(HandleStart, tell => tell());

    /// <summary>The scripts behind the handlers end with the host.</summary>
    internal static void Forget() => (HandleTokenReceived, HandleMessageReceived, HandleStart) = (null, null, null);
}
