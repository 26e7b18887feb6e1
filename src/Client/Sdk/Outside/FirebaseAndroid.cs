/*
 * Forwards events and the token request by method name to the phone's Firebase class, through one
 * PhoneService that Init starts.
 */
using Ostrel.Sdk;

namespace com.firebase.sdk;

public static class FirebaseAndroid
{
    static readonly PhoneService j_FirebaseProxy = new("com.korvath.Firebase.FirebaseProxy");

    public static void Init() => j_FirebaseProxy.Start("InitSdk");
    public static void LogEvent(string key, string value) => j_FirebaseProxy.Tell("LogEvent", key, value);
    public static void LogPayEvent(string key, string value, string payCurrency, double payRevenue) => j_FirebaseProxy.Tell("LogPayEvent", key, value, payCurrency, payRevenue);
    /// <summary>
    /// Gives "" before Init and when the call fails, so an empty token means none is known.
    /// </summary>
    public static string GetToken() => j_FirebaseProxy.Ask("", "GetToken");
}
