/*
 * Keeps a table of texts in memory and mirrors it to a JSON file. The static constructor loads it
 * before the first access, so callers need no set-up. Set changes memory only; a change reaches
 * the file with Save or one of the SetAndSave methods.
 */
using System.IO;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>The player's settings, kept as texts in one file.</summary>
public static class SettingData
{
    static TextTable dic;

    static string path => Folders.persistent + "/SettingData.json";

    static SettingData() => Load();

    public static bool ContainsKey(string key) => dic.ContainsKey(key);
    public static string Get(string key) => dic.Get(key);
    public static T Get<T>(string key) => dic.Get<T>(key);
    public static void Set(string key, string value) => dic.Set(key, value);
    public static void Set<T>(string key, T value) => dic.Set(key, value);

    public static void SetAndSave(string key, string value)
    {
        Set(key, value);
        Save();
    }

    public static void SetAndSave<T>(string key, T value)
    {
        Set(key, value);
        Save();
    }

    /// <summary>A full disk must not end what the game is doing.</summary>
    public static void Save() => Guard.Run(() => Utility.File.WriteFileAllText(path, Utility.Serialization.Serialize_Json(dic.dic)));

    /// <summary>
    /// Replaces the table, so changes that were not saved are lost.
    /// </summary>
    public static void Load()
    {
        // Comes first, so that a missing or unreadable file leaves an empty table and not null.
        dic = new TextTable(new());
        try
        {
            // Content that is no dictionary of texts is passed over without an error.
            if (File.Exists(path) && Utility.Serialization.Deserialize_Json(Utility.File.ReadFileAllText(path)) is Dictionary<string, string> read) dic = new TextTable(read);
        }
        catch (Exception e) { Engine.Log.Error(e.Message + e.StackTrace); }
    }
}
