namespace Ostrel.Sdk;

/// <summary>Values of the settings file by key, or the given default.</summary>
[PhoneClass("com.korvath.common.util.MetaUtils")]
public static class MetaUtils
{
    public static int getInt(string key, int otherwise) => Get(key, otherwise);
    public static long getLong(string key, long otherwise) => Get(key, otherwise);
    public static bool getBoolean(string key, bool otherwise) => Get(key, otherwise);
    public static string getString(string key, string otherwise) => Get(key, otherwise);

    internal static T Get<T>(string key, T otherwise)
    {
        if (Settings.Get(key) is not { } text) return otherwise;
        try { return (T)Convert.ChangeType(text, typeof(T)); }
        // As the phone does: a value of another kind counts as missing.
        catch (Exception e) when (e is FormatException or OverflowException) { return otherwise; }
    }
}
