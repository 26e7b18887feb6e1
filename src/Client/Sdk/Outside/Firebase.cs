namespace com.firebase.sdk;

/// <summary>Events and the address for messages to this device. Nothing happens before <see cref="Init"/>.</summary>
public static class Firebase
{
    public static void Init() => FirebaseAndroid.Init();
    public static void LogEvent(string key, string value) => FirebaseAndroid.LogEvent(key, value);
    public static void LogPayEvent(string key, string value, string payCurrency, double payRevenue) => FirebaseAndroid.LogPayEvent(key, value, payCurrency, payRevenue);
    public static string GetToken() => FirebaseAndroid.GetToken();
}
