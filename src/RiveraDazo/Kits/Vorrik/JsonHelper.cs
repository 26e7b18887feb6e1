/*
 * Writes and reads JSON with System.Text.Json, public fields included, and lets an object that was
 * read finish its own set-up.
 */
using System.ComponentModel;
using System.Text.Json;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Objects as JSON and back.</summary>
public abstract class JsonHelper
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    public static string ToJson(object obj) => JsonSerializer.Serialize(obj, options);

    public static T FromJson<T>(string str)
    {
        T read = JsonSerializer.Deserialize<T>(str, options);
        // Called for the outermost object only. The text "null" read as a class gives null, which
        // skips this call.
        if (read is ISupportInitialize begun) begun.EndInit();
        return read;
    }

    /// <summary>Several JSON texts with any of these characters between them.</summary>
    public static T[] FromJsonArr<T>(string value, params char[] toSplit) =>
        value.Split(toSplit, StringSplitOptions.RemoveEmptyEntries).Select(FromJson<T>).Where(read => read is not null).ToArray();
}
