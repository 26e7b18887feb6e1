using System.IO;
using System.Text.Json;

namespace Packer;

/// <summary>The settings that packed files share with the client: keys and pass phrases.</summary>
sealed class ContentSettings(string file)
{
    /// <exception cref="FormatException">When the settings file lacks it.</exception>
    public string Need(string name)
    {
        Dictionary<string, JsonElement> values = File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(file)) : new();
        return values.TryGetValue(name, out JsonElement value) ? value.ToString() : throw new FormatException(SourceFolder.Settings + ":1: '" + name + "' is missing, and some of the content is stored with it");
    }
}
