using System.Text.Json.Nodes;

namespace HarnqShuiGuanNew.Manager;

/// <summary>Tables by name.</summary>
public static class ConfigManager
{
    static readonly Dictionary<string, JsonNode> configs = new();

    /// <param name="callback">Not called while the table is not there.</param>
    public static void GetConfigById(string name, int id, Action<JsonNode> callback)
    {
        if (configs.TryGetValue(name, out JsonNode config)) callback(config[id.ToString()]);
        else GetAllConfig();
    }

    public static void GetAllConfig() { }
}
