using System.IO;
using System.Text.Json;

namespace Engine;

/// <summary>
/// The settings of this build: addresses, keys, names. They stand in one file, <c>settings.json</c> in the client's folder, as
/// a flat list of names and values. Nobody writes it at run time, and nothing logs its values.
/// </summary>
public static class Settings
{
    const string FileName = "settings.json";

    static Dictionary<string, string> values;

    /// <summary>The value as text, or null when the file does not have it.</summary>
    public static string Get(string name) => (values ??= Read(Folders.install + "/" + FileName)).GetValueOrDefault(name);

    /// <summary>A value without which the caller cannot work.</summary>
    public static string Need(string name) =>
        Get(name) ?? throw new InvalidOperationException(Folders.install + "/" + FileName + " lacks '" + name + "'");

    /// <summary>Gives a value for this run alone: for tools and tests.</summary>
    public static void Use(string name, string value) => (values ??= Read(Folders.install + "/" + FileName))[name] = value;

    static Dictionary<string, string> Read(string path)
    {
        var found = new Dictionary<string, string>();
        if (!File.Exists(path)) return found;
        try
        {
            using JsonDocument document = JsonDocument.Parse(File.ReadAllText(path));
            foreach (JsonProperty one in document.RootElement.EnumerateObject()) found[one.Name] = one.Value.ToString();
        }
        catch (Exception e) when (e is JsonException or IOException or InvalidOperationException)
        {
            Log.Error(path + " cannot be read, so the built-in values hold: " + e.Message);
        }
        return found;
    }

    internal static void Reset() => values = null;
}
