namespace vuskPimzoZadiEnter;

/// <summary>What the game keeps. Other games use some of the same keys, so all have a prefix.</summary>
public static class GamePrefs
{
    const string Prefix = "pimzozuma_";

    public static int GetInt(string key, int otherwise = 0) => Preferences.GetInt(Prefix + key, otherwise);
    public static void SetInt(string key, int value) => Preferences.SetInt(Prefix + key, value);
    public static bool GetBool(string key, bool otherwise = false) => GetInt(key, otherwise ? 1 : 0) != 0;
    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);
    public static void Save() => Preferences.Save();
}
