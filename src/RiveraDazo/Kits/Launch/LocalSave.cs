namespace RiveraDazo.Kits.Launch;

/// <summary>What a game keeps until it is played again.</summary>
public class LocalSave<TCopy> where TCopy : ILaunchCopy
{
    static string Full(string key) => TCopy.keyPrefix + key;

    public static int GetInt(string key, int defaultValue) => Preferences.GetInt(Full(key), defaultValue);
    public static float GetFloat(string key, float defaultValue) => Preferences.GetFloat(Full(key), defaultValue);
    public static string GetString(string key, string defaultValue) => Preferences.GetText(Full(key), defaultValue);
    public static bool GetBool(string key, bool defaultValue) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetInt(string key, int value) => Preferences.SetInt(Full(key), value);
    public static void SetFloat(string key, float value) => Preferences.SetFloat(Full(key), value);
    public static void SetString(string key, string value) => Preferences.SetText(Full(key), value);
    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    // For members of an enumeration: their names are the keys, so a renamed one loses its value.
    public static int GetInt(object obj, int defaultValue) => GetInt(obj.ToString(), defaultValue);
    public static void SetInt(object obj, int value) => SetInt(obj.ToString(), value);

    public static bool HasKey(string key) => Preferences.Has(Full(key));

    /// <summary>All that this game has written, with and without its prefix.</summary>
    public static void DeleteAll() => Preferences.DeleteAll();
}
