/*
 * Reads the JSON object "game_config" and answers look-ups in it as truth values or text. Instance
 * makes one object on first use and drops it when the host ends. If the resource is missing or is
 * no JSON object, the table stays empty, so look-ups then give the caller's defaults.
 */
using System.Globalization;
using System.Text.Json;
using Ostrel.Common;

/// <summary>The start-up configuration that came with the client.</summary>
public class GameConfig
{
    static GameConfig instance;

    public Dictionary<string, object> gameConfig;

    GameConfig()
    {
        try { gameConfig = ReadResource("game_config"); }
        catch (Exception e) when (e is InvalidOperationException or JsonException)
        {
            Log.Warning(e.Message);
            gameConfig = new();
        }
    }

    public static GameConfig Instance()
    {
        if (instance is not null) return instance;
        Host.ended += static () => instance = null;
        return instance = new GameConfig();
    }

    /// <summary>
    /// The default stands in only for a missing key. A present null gives false, the number 1 gives
    /// true, and text other than true or false makes bool.Parse throw.
    /// </summary>
    public bool TryGetBool(string key, bool defaultValue) => !gameConfig.TryGetValue(key, out object value) ? defaultValue : value switch
    {
        string text => bool.Parse(text),
        null => false,
        _ => Convert.ToBoolean(value, CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// A present null gives empty text, not the default. Numbers ignore the user's culture, so 1.5
    /// stays "1.5"; nested objects and lists become JSON again.
    /// </summary>
    public string TryGetString(string key, string defaultValue) => !gameConfig.TryGetValue(key, out object value) ? defaultValue : value switch
    {
        string text => text,
        null => "",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        bool => value.ToString(),
        _ => Json.Write(value),
    };

    /// <summary>A text of the package that holds one JSON object.</summary>
    /// <exception cref="InvalidOperationException">It is missing, or holds something else.</exception>
    internal static Dictionary<string, object> ReadResource(string name) =>
        Json.Read(TextOf(name)) as Dictionary<string, object> ?? throw new InvalidOperationException("content/resources/" + name + " is no JSON object");

    internal static string TextOf(string name)
    {
        var asset = Resources.Load<TextAsset>(name);
        return asset != null ? asset.text : throw new InvalidOperationException("content/resources has no " + name);
    }
}
