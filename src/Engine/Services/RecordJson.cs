/*
 * Turns records into JSON text and fills them from it, going by the field list that StoredType
 * gives for a record's type. Writing and reading mirror each other: WriteRecord and ReadRecord
 * walk through the fields and hand each value to WriteValue or ReadValue, which call back into
 * them for records within records and for lists. Records that have IStoredHooks are told before
 * their fields are written and after they are filled. No state is kept between calls.
 */
using System.Collections;
using System.IO;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Records as JSON text: their stored fields by name, in declared order. Scene objects and assets are left out.
/// </summary>
public static class RecordJson
{
    /// <summary>How deep absent records are written out; one that holds its own kind would never end.</summary>
    const int Depth = 6;

    public static string Write(object record)
    {
        ArgumentNullException.ThrowIfNull(record);
        using var stream = new MemoryStream();
        // The writer holds text back until it is disposed, so its block must end before the stream
        // is read.
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            WriteRecord(json, record, 0);
        return Encoding.UTF8.GetString(stream.ToArray());
    }

    /// <summary>A new record; fields that the text does not name keep the class's own values.</summary>
    public static T Read<T>(string text) => (T)Read(text, typeof(T));

    public static object Read(string text, Type type)
    {
        object record = StoredType.Make(type);
        Fill(text, record);
        return record;
    }

    /// <summary>Writes the named fields into a record that exists; unknown names are passed over.</summary>
    public static void Fill(string text, object record)
    {
        ArgumentNullException.ThrowIfNull(record);
        using JsonDocument document = Parse(text);
        // Checked before a field is touched, so a list or a bare number leaves the record as it
        // was.
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new FormatException("A " + record.GetType().Name + " is written as {...}, not as " + Short(document.RootElement));
        ReadRecord(document.RootElement, record);
    }

    static JsonDocument Parse(string text)
    {
        // Null text becomes zero bytes, which the parser refuses, so it ends as a FormatException
        // too.
        try { return JsonDocument.Parse(Whole(text)); }
        catch (JsonException e) { throw new FormatException("This is not JSON: " + e.Message, e); }
    }

    /// <summary>As UTF-8. Half a surrogate pair, as a cut name may end with, becomes a replacement character.</summary>
    static byte[] Whole(string text) => Encoding.UTF8.GetBytes(text ?? "");

    /// <summary>
    /// An absent record arrives here as an object whose constructor never ran, so BeforeStore must
    /// cope with fields that are still zero or null.
    /// </summary>
    static void WriteRecord(Utf8JsonWriter json, object record, int depth)
    {
        if (record is IStoredHooks hooks) hooks.BeforeStore();
        json.WriteStartObject();
        foreach (StoredField field in StoredType.Of(record.GetType()).fields)
        {
            object value = field.Get(record);
            if (field.kind == StoredKind.Reference || (StoredType.ElementOf(field.type) is { } element && StoredType.KindOf(element) == StoredKind.Reference)) continue;
            // The outermost record has depth 0 and each record inside adds one, so null records
            // are spelled out down to depth 6, and one at depth 6 leaves its own null records out.
            // Records that exist are written at any depth.
            if (value is null && field.kind == StoredKind.Record && depth >= Depth) continue;
            json.WritePropertyName(field.name);
            WriteValue(json, value, field.type, depth + 1);
        }
        json.WriteEndObject();
    }

    static void WriteValue(Utf8JsonWriter json, object value, Type type, int depth)
    {
        // A null string is written as "" and so comes back empty, not null.
        if (type == typeof(string)) json.WriteStringValue(Whole((string)value));
        else if (type == typeof(bool)) json.WriteBooleanValue((bool)value);
        else if (type.IsEnum) json.WriteNumberValue(Convert.ToInt64(value));
        else if (type == typeof(char)) json.WriteNumberValue((char)value);
        // JSON has no word for infinity; null leaves the reader's own value.
        else if (type == typeof(float)) { if (float.IsFinite((float)value)) json.WriteNumberValue((float)value); else json.WriteNullValue(); }
        else if (type == typeof(double)) { if (double.IsFinite((double)value)) json.WriteNumberValue((double)value); else json.WriteNullValue(); }
        else if (type == typeof(ulong)) json.WriteNumberValue((ulong)value);
        else if (type.IsPrimitive) json.WriteNumberValue(Convert.ToInt64(value));
        else if (StoredType.ElementOf(type) is { } element)
        {
            // A null list becomes [], which is read back as an empty one.
            json.WriteStartArray();
            if (value is not null)
                foreach (object item in (IEnumerable)value) WriteValue(json, item, element, depth);
            json.WriteEndArray();
        }
        else WriteRecord(json, value ?? RuntimeHelpers.GetUninitializedObject(type), depth);
    }

    /// <summary>
    /// Fields are set as they come: when one fails, those before it keep their new values and
    /// AfterFill is not called. A name given twice is read twice, and the later value wins.
    /// </summary>
    static void ReadRecord(JsonElement json, object record)
    {
        StoredType stored = StoredType.Of(record.GetType());
        foreach (JsonProperty member in json.EnumerateObject())
        {
            string name = NameOf(member);
            if (stored.Find(name) is not { } field || field.kind == StoredKind.Reference || member.Value.ValueKind == JsonValueKind.Null) continue;
            // The present value goes along so that a nested record is filled in place and keeps
            // what the text does not name. Lists are built anew instead.
            try { field.Set(record, ReadValue(member.Value, field.type, field.Get(record))); }
            catch (Exception e) when (e is InvalidOperationException or FormatException or OverflowException)
            {
                // Each level puts its name in front: a text "x" for the whole number hp within
                // stats gives: stats: hp: "x" is no Int32.
                throw new FormatException(name + ": " + (e is FormatException ? e.Message : Short(member.Value) + " is no " + field.type.Name), e);
            }
        }
        if (record is IStoredHooks hooks) hooks.AfterFill();
    }

    static string NameOf(JsonProperty member)
    {
        try { return member.Name; }
        // Half a surrogate pair comes through the parser and fails only when the text is taken.
        catch (InvalidOperationException e) { throw new FormatException("A name in this JSON is damaged: " + e.Message, e); }
    }

    static object ReadValue(JsonElement json, Type type, object present)
    {
        // A number, list or object given for a string is kept as its JSON text, so 12 becomes
        // "12".
        if (type == typeof(string)) return json.ValueKind == JsonValueKind.String ? json.GetString() : json.GetRawText();
        if (type == typeof(bool)) return json.GetBoolean();
        // A number that has no name in the enum is taken as well.
        if (type.IsEnum) return Enum.ToObject(type, json.GetInt64());
        if (type == typeof(float)) return json.GetSingle();
        if (type == typeof(double)) return json.GetDouble();
        if (type == typeof(char)) return (char)json.GetUInt16();
        if (type == typeof(ulong)) return json.GetUInt64();
        // Whole numbers may come as "3.0" from writers that know reals only.
        if (type.IsPrimitive) return json.TryGetInt64(out long whole) ? Convert.ChangeType(whole, type) : Convert.ChangeType(json.GetDouble(), type);
        if (StoredType.ElementOf(type) is { } element) return ReadList(json, type, element);
        // Needs no message, because ReadRecord catches it and names the field, the value and the
        // type.
        if (json.ValueKind != JsonValueKind.Object) throw new InvalidOperationException();
        present ??= StoredType.Make(type);
        ReadRecord(json, present);
        return present;
    }

    static object ReadList(JsonElement json, Type type, Type element)
    {
        // Throws InvalidOperationException when the value is no array, which ReadRecord reports
        // likewise.
        int count = json.GetArrayLength();
        var list = type.IsArray ? Array.CreateInstance(element, count) : (IList)Activator.CreateInstance(type);
        int i = 0;
        foreach (JsonElement item in json.EnumerateArray())
        {
            // Made afresh for each item, so that no two share a record. A null item becomes this
            // value: a new record or struct, otherwise null.
            object empty = StoredType.KindOf(element) == StoredKind.Record || element.IsValueType ? StoredType.Make(element) : null;
            object value = item.ValueKind == JsonValueKind.Null ? empty : ReadValue(item, element, empty);
            if (type.IsArray) list[i++] = value;
            else list.Add(value);
        }
        return list;
    }

    static string Short(JsonElement json) => json.GetRawText() is { Length: > 40 } text ? text[..40] + "..." : json.GetRawText();
}
