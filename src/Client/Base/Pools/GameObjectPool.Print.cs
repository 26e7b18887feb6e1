namespace Ostrel.Base;

public partial class GameObjectPool
{
    /// <summary>Gives the script's call stack; the script host installs it.</summary>
    public static Func<string> PrintTraceBack;

    // Other threads log too, about files in use, and scripts run on the main thread alone. Who logs a failure goes on after it,
    // also when the getter fails.
    static string WithTrace(string str) => str + "||" + (MainThread.isCurrent && PrintTraceBack is { } trace ? Guard.Ask(trace, "") : "");

    /// <summary>Logs with the script's call stack.</summary>
    public static string PrintError(string str)
    {
        string text = WithTrace(str);
        Log.Error(text);
        return text;
    }

    public static void PrintWarning(string str) => Log.Warning(WithTrace(str));
    public static void PrintLog(string str) => Log.Info(WithTrace(str));
}
