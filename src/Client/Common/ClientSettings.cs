using System;
using System.Collections.Generic;
using System.IO;
using System.Text.Json;

namespace Ostrel;

/// <summary>
/// Keys, pass phrases and addresses, kept in one file that the client, the packer and the local server share. Values are
/// never logged.
/// </summary>
public static class ClientSettings
{
    static Dictionary<string, string> values = new();

    /// <summary>Reads "settings.json": a flat object of texts.</summary>
    public static void Load(string file)
    {
        using JsonDocument document = JsonDocument.Parse(File.ReadAllBytes(file));
        var read = new Dictionary<string, string>();
        foreach (JsonProperty property in document.RootElement.EnumerateObject()) read[property.Name] = property.Value.ToString();
        values = read;
    }

    /// <summary>Sets one value for this run, as tests do.</summary>
    public static void Set(string name, string value) => values[name] = value;

    public static string Get(string name, string otherwise = "") => values.GetValueOrDefault(name, otherwise);

    /// <summary>A value without which the caller cannot work.</summary>
    public static string Need(string name) => values.TryGetValue(name, out string value)
        ? value
        : throw new InvalidOperationException("The settings file lacks '" + name + "'; see docs/settings.md");
}
