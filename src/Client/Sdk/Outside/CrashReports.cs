namespace Ostrel.Sdk;

/// <summary>Stands in for the service that collects crash reports. Nothing leaves a desktop; what it was told goes to the log.</summary>
static class CrashReports
{
    public static string appId { get; private set; }
    public static string deviceId, deviceModel;
    public static int scene;

    public static void Start(string id, bool debug)
    {
        appId = id;
        Print("started for app " + id + (debug ? ", debug" : ""));
    }

    public static void Print(string text) => Log.Info("Crash reports: " + text);
    public static void Warn(string text) => Log.Warning("Crash reports: " + text);
}
