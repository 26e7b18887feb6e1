using System.Diagnostics;

namespace Engine;

/// <summary>The one log of the client. Every method may be called on any thread.</summary>
public static class Log
{
    public delegate void Handler(string message, string stack, LogType type);

    [ThreadStatic] static bool handling;

    /// <summary>Called at once, on the thread that logs. What a handler logs itself reaches the console only.</summary>
    public static event Handler received;

    /// <summary>Called on the main thread, in the next frame.</summary>
    public static event Handler receivedOnMain;

    static bool _enabled = true;
    static LogType _filter = LogType.Log;

    public static bool enabled
    {
        get => _enabled;
        set { if (PlayScope.MayWrite) _enabled = value; }
    }

    /// <summary>A level admits itself and all before it in the order Error, Assert, Warning, Log. Exceptions always pass.</summary>
    public static LogType filter
    {
        get => _filter;
        set { if (PlayScope.MayWrite) _filter = value; }
    }

    /// <summary>Where entries are printed; tests and tools may turn it off.</summary>
    public static bool toConsole { get; set; } = true;

    /// <summary>What is printed, as with <see cref="filter"/>. Listeners and files get the rest all the same.</summary>
    public static LogType printed { get; set; } = LogType.Log;

    public static void Info(object message, EngineObject about = null) => Write(LogType.Log, message, about);
    public static void Warning(object message, EngineObject about = null) => Write(LogType.Warning, message, about);
    public static void Error(object message, EngineObject about = null) => Write(LogType.Error, message, about);

    /// <summary>Listeners and files get an error, as their readers are used to; but nothing is wrong, so the console prints it with mere notes only.</summary>
    public static void Notice(object message)
    {
        if (_filter != LogType.Exception) Send(message?.ToString() ?? "null", "", LogType.Error, LogType.Log);
    }

    public static void Assert(bool holds, object message, EngineObject about = null)
    {
        if (!holds) Write(LogType.Assert, message, about);
    }

    /// <summary>An exception that was caught; the entry names the object whose callback failed.</summary>
    public static void Exception(Exception e, EngineObject about = null)
    {
        string text = e.GetType().Name + ": " + e.Message;
        if (about is not null) text += "\nin " + Describe(about);
        Send(text, e.StackTrace ?? "", LogType.Exception);
    }

    static string Describe(EngineObject o) => "'" + o.name + "' (" + o.GetType().Name + ")";

    static void Write(LogType type, object message, EngineObject about)
    {
        if (_filter == LogType.Exception || type > _filter) return;
        string stack = type is LogType.Error or LogType.Assert ? new StackTrace(2, true).ToString() : "";
        Send(message?.ToString() ?? "null", stack, type);
    }

    /// <param name="console">What the console takes it for, where that differs.</param>
    static void Send(string message, string stack, LogType type, LogType? console = null)
    {
        if (!_enabled) return;
        if (toConsole && ((console ?? type) <= printed || type == LogType.Exception)) Console.Error.WriteLine(type == LogType.Log ? message : type + ": " + message + (type == LogType.Exception ? "\n" + stack : ""));
        if (handling) return;
        Tell(received, message, stack, type);
        if (receivedOnMain is not null) Dispatcher.PostAsHost(() => Tell(receivedOnMain, message, stack, type));
    }

    static void Tell(Handler handlers, string message, string stack, LogType type)
    {
        if (handlers is null) return;
        handling = true;
        try
        {
            foreach (Delegate one in handlers.GetInvocationList())
            {
                try { ((Handler)one)(message, stack, type); }
                catch (Exception e) { Console.Error.WriteLine("A log handler failed: " + e); }
            }
        }
        finally { handling = false; }
    }

    internal static void Reset()
    {
        received = null;
        receivedOnMain = null;
        _enabled = true;
        _filter = LogType.Log;
    }
}
