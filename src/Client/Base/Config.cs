/*
 * Keeps global switches and a table of settings by name. AddConfigs and SetConfig fill userData
 * and IsTrue reads it; all three run through Guarded, which logs an exception instead of passing
 * it on. SetConfig overwrites and AddConfigs does not, so a value set earlier outlasts a table
 * added later.
 */
using System.Globalization;

namespace Ostrel.Base;

/// <summary>Switches of the framework, and the table of user settings that the packaged version file fills.</summary>
[ScriptSlots]
public static class Config
{
    public static bool EnableMoveAttackBehaviour = true;
    public static bool EnableDimEffect;
    public static bool EnableCrazingBehaviour;
    public static bool EnableHttpDownloadLog;
    public static bool EnableJumpOut;
    public static string HookChResKey = "";
    public static bool EnableResPreload = true;
    public static Dictionary<string, object> userData = new();
    /// <summary>
    /// The longest name that counts as a language mark: with 4, "abcd" is one and "abcde" is a game
    /// mark. An empty name is neither.
    /// </summary>
    public static int CH_RES_NAME_LIMIT = 4;

    const string Tag = "Config";

    static void Guarded(string what, Action work)
    {
        // The name in what becomes part of the format string, so it must not contain braces.
        try { work(); }
        catch (Exception e) { LogDebug.LogError(string.Format(what + " Error:{0}", e), Tag); }
    }

    public static bool IsTrue(string key, bool otherwise)
    {
        bool result = otherwise;
        Guarded("Config.IsTrue", () =>
        {
            // Accepts true and false in any case, as text or bool. A number such as 1, a null
            // value or a missing key leaves the caller's default.
            if (userData.TryGetValue(key, out object value) && bool.TryParse(Convert.ToString(value, CultureInfo.InvariantCulture), out bool read)) result = read;
        });
        return result;
    }

    /// <summary>Keys that are there keep their values.</summary>
    public static void AddConfigs(Dictionary<string, object> configs) => Guarded("Config.AddConfigs", () =>
    {
        if (configs is null) return;
        foreach ((string key, object value) in configs)
        {
            if (userData.ContainsKey(key)) continue;
            LogDebug.LogWarning(string.Format("AddConfig key:{0}, value:{1}", key, value), Tag);
            userData[key] = value;
        }
    });

    public static void SetConfig(string key, object value) => Guarded("Config.SetConfig", () =>
    {
        if (string.IsNullOrEmpty(key)) return;
        userData[key] = value;
        LogDebug.LogWarning(string.Format("SetConfig key:{0}, value:{1}", key, value), Tag);
    });

    /// <summary>Language marks are short, game marks long.</summary>
    public static bool IsChResName(string name) => !string.IsNullOrEmpty(name) && name.Length <= CH_RES_NAME_LIMIT;
    public static bool IsMGameName(string name) => !string.IsNullOrEmpty(name) && name.Length > CH_RES_NAME_LIMIT;
}
