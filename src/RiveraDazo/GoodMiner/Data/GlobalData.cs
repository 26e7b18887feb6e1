namespace GoodMiner;

/// <summary>Like <see cref="SettingData"/>, for values that nobody changes; there are none.</summary>
public static class GlobalData
{
    static readonly TextTable dic = new(new());

    public static bool ContainsKey(string key) => dic.ContainsKey(key);
    public static string Get(string key) => dic.Get(key);
    public static T Get<T>(string key) => dic.Get<T>(key);
}
