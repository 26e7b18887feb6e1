namespace Ostrel.Sdk;

/// <summary>Messages from a server do not reach a desktop, so there is no token for them.</summary>
[PhoneClass("com.korvath.Firebase.FirebaseProxy")]
public static class FirebaseProxy
{
    public static void InitSdk() { }
    public static void LogEvent(string name, string value) => Tracking.Write([name, value]);
    public static void LogPayEvent(string name, string value, string currency, double revenue) => Tracking.Write([name, value, currency, revenue]);
    public static string GetToken() => "";
}
