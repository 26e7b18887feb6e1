using System.Collections;
using System.Globalization;
using System.IO;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Ostrel.Common;

/// <summary>
/// JSON as plain values: maps with text keys in written order, lists, texts, 64-bit whole numbers, doubles, truth values
/// and null. Texts that look like dates stay texts.
/// </summary>
public static class Json
{
    /// <exception cref="JsonException">The text is no JSON.</exception>
    public static object Read(string text)
    {
        // Some editors put a mark in front of what people write.
        using JsonDocument document = JsonDocument.Parse(text.TrimStart('\ufeff'));
        try { return Value(document.RootElement); }
        // Half a surrogate pair comes through the parser and fails only when the text is taken.
        catch (InvalidOperationException e) { throw new JsonException(e.Message, e); }
    }

    /// <summary>The map that the text holds, or null for anything else.</summary>
    public static Dictionary<string, object> ReadMap(string text)
    {
        try { return string.IsNullOrEmpty(text) ? null : Read(text) as Dictionary<string, object>; }
        catch (JsonException) { return null; }
    }

    static object Value(JsonElement e)
    {
        switch (e.ValueKind)
        {
            case JsonValueKind.Object:
                var map = new Dictionary<string, object>();
                foreach (JsonProperty member in e.EnumerateObject()) map[member.Name] = Value(member.Value);
                return map;
            case JsonValueKind.Array:
                var list = new List<object>(e.GetArrayLength());
                foreach (JsonElement item in e.EnumerateArray()) list.Add(Value(item));
                return list;
            case JsonValueKind.String: return e.GetString();
            case JsonValueKind.Number: return e.TryGetInt64(out long whole) ? whole : (object)e.GetDouble();
            case JsonValueKind.True: return true;
            case JsonValueKind.False: return false;
            default: return null;
        }
    }

    /// <summary>Maps, lists and plain values; anything else by its public fields and properties.</summary>
    public static string Write(object value, bool indented = false)
    {
        using var stream = new MemoryStream();
        // Texts in any script are written as they are, which players' support staff can read.
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = indented, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping })) Put(writer, value);
        return Encoding.UTF8.GetString(stream.ToArray());
    }

    static void Put(Utf8JsonWriter writer, object value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string s: writer.WriteStringValue(s); break;
            case bool b: writer.WriteBooleanValue(b); break;
            case float f: PutReal(writer, f, f.ToString("R", CultureInfo.InvariantCulture)); break;
            case double d: PutReal(writer, d, d.ToString("R", CultureInfo.InvariantCulture)); break;
            case Enum e: writer.WriteNumberValue(Convert.ToInt64(e)); break;
            case ulong u: writer.WriteNumberValue(u); break;
            case sbyte or byte or short or ushort or int or uint or long: writer.WriteNumberValue(Convert.ToInt64(value)); break;
            case IDictionary map:
                writer.WriteStartObject();
                foreach (DictionaryEntry member in map)
                {
                    writer.WritePropertyName(member.Key.ToString());
                    Put(writer, member.Value);
                }
                writer.WriteEndObject();
                break;
            case IEnumerable list:
                writer.WriteStartArray();
                foreach (object item in list) Put(writer, item);
                writer.WriteEndArray();
                break;
            default:
                JsonSerializer.Serialize(writer, value, value.GetType(), options);
                break;
        }
    }

    static readonly JsonSerializerOptions options = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static void PutReal(Utf8JsonWriter writer, double value, string text)
    {
        // JSON has no word for these.
        if (!double.IsFinite(value)) writer.WriteStringValue(text);
        else writer.WriteRawValue(text.Contains('.') || text.Contains('E') ? text : text + ".0");
    }
}
