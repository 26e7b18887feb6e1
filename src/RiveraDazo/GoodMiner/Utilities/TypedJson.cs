/*
 * Turns objects into JSON text and back. Write recurses through Node, which puts the class name
 * from NameOf beside the entries, items or members. Read recurses through Value, which takes the
 * class from ClassOf, or else the type its place asks for, and fills a new object. Members picks
 * the members for both, so wholeState should be the same on both sides: members the text lacks are
 * skipped.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quenmoor;

/// <summary>
/// JSON in which every object names its class. A file may name only plain values, lists and dictionaries of them, and classes of
/// this game: whoever changes it must not make the client build anything else.
/// </summary>
static class TypedJson
{
    /// <summary>
    /// A JSON array has no room for a class name, so a list becomes an object with its items under
    /// "$values".
    /// </summary>
    const string Class = "$type", Values = "$values";

    /// <summary>No page of a browser shows these texts, so only what JSON itself needs is escaped.</summary>
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>
    /// Classes outside this assembly that a text may name. List and Dictionary stand here open,
    /// because their arguments are looked up one by one.
    /// </summary>
    static readonly Dictionary<string, Type> known = new[]
    {
        typeof(object), typeof(string), typeof(bool), typeof(char), typeof(byte), typeof(sbyte), typeof(short), typeof(ushort), typeof(int), typeof(uint),
        typeof(long), typeof(ulong), typeof(float), typeof(double), typeof(decimal), typeof(DateTime), typeof(List<>), typeof(Dictionary<,>),
    }.ToDictionary(type => type.FullName);

    /// <param name="wholeState">All fields, private ones too, instead of what is public.</param>
    public static string Write(object value, bool wholeState) => Node(value, wholeState)?.ToJsonString(readable) ?? "null";

    /// <summary>
    /// The outermost place asks for object, so the text's own "$type" decides what is built.
    /// </summary>
    public static object Read(string text, bool wholeState) => Value(JsonNode.Parse(text), typeof(object), wholeState);

    /// <summary>
    /// These are written as bare JSON values without a class name. A List or Dictionary is known
    /// too, but has to be taken apart by Node.
    /// </summary>
    static bool IsPlain(Type type) => type.IsEnum || (!type.IsGenericType && type != typeof(object) && known.ContainsKey(type.FullName));

    static JsonNode Node(object value, bool wholeState)
    {
        if (value is null) return null;
        // An object that holds itself ends in an exception, not in the end of the client.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        Type type = value.GetType();
        if (IsPlain(type)) return JsonSerializer.SerializeToNode(value, type);
        var written = new JsonObject { [Class] = NameOf(type) };
        if (value is IDictionary entries)
            foreach (DictionaryEntry entry in entries) written.Add(Convert.ToString(entry.Key, CultureInfo.InvariantCulture), Node(entry.Value, wholeState));
        else if (value is IList list) written.Add(Values, new JsonArray([.. list.Cast<object>().Select(one => Node(one, wholeState))]));
        else
            foreach (MemberInfo member in Members(type, wholeState))
                written.Add(member.Name, Node(member is FieldInfo field ? field.GetValue(value) : ((PropertyInfo)member).GetValue(value), wholeState));
        return written;
    }

    static string NameOf(Type type)
    {
        string name = type.FullName;
        // The arguments go through NameOf as well, since the FullName of a closed generic type
        // would bring in the versions and key tokens of their assemblies.
        if (type.IsGenericType) name = type.GetGenericTypeDefinition().FullName + "[" + string.Join(",", type.GetGenericArguments().Select(part => "[" + NameOf(part) + "]")) + "]";
        return name + ", " + type.Assembly.GetName().Name;
    }

    /// <summary>
    /// Whatever assembly a name gives, the first lambda answers with this one. The second looks in
    /// the known types, then in this assembly, and generic arguments pass through both in the same
    /// way. A class found in neither place gives null and so the exception.
    /// </summary>
    static Type ClassOf(string name) =>
        Type.GetType(name, _ => typeof(TypedJson).Assembly, (own, part, _) => known.GetValueOrDefault(part) ?? own?.GetType(part))
        ?? throw new QuenmoorFrameworkException("'" + name + "' is neither a plain value nor a class of this game");

    static object Value(JsonNode node, Type wanted, bool wholeState)
    {
        if (node is null) return null;
        // A bare value takes the type of its place: 5 becomes 5f for a float field, but a long
        // where only object is asked for.
        if (node is not JsonObject written) return wanted == typeof(object) ? Plain(node) : node.Deserialize(wanted);
        Type type = written[Class] is { } name ? ClassOf((string)name) : wanted;
        // Lists branch off before CreateInstance, which could not make an array for want of a
        // parameterless constructor.
        if (written[Values] is JsonArray values) return List(values, type, wholeState);
        // The constructor runs, so members missing from the text keep what it set. A struct stays
        // boxed in this variable, so SetValue fills this one box and not a copy.
        object made = Activator.CreateInstance(type);
        if (made is IDictionary entries)
        {
            Type[] parts = type.GetGenericArguments();
            // JSON keys are text, so "7" is turned back into the number 7 for a dictionary with
            // int keys.
            foreach ((string key, JsonNode value) in written)
                if (key != Class) entries.Add(Convert.ChangeType(key, parts[0], CultureInfo.InvariantCulture), Value(value, parts[1], wholeState));
            return made;
        }
        // Goes by the members of the class, so names in the text that it lacks are ignored.
        foreach (MemberInfo member in Members(type, wholeState))
        {
            if (!written.TryGetPropertyValue(member.Name, out JsonNode value)) continue;
            if (member is FieldInfo field) field.SetValue(made, Value(value, field.FieldType, wholeState));
            else if (member is PropertyInfo property) property.SetValue(made, Value(value, property.PropertyType, wholeState));
        }
        return made;
    }

    /// <summary>
    /// A whole number that fits long becomes one, any other a double. An int kept in an object
    /// field therefore comes back as a long.
    /// </summary>
    static object Plain(JsonNode node) => node.GetValueKind() switch
    {
        JsonValueKind.String => (string)node,
        JsonValueKind.Number => node.AsValue().TryGetValue(out long whole) ? whole : (double)node,
        _ => (bool)node,
    };

    static IList List(JsonArray values, Type type, bool wholeState)
    {
        Type part = type.GetElementType() ?? type.GetGenericArguments()[0];
        // An array has a fixed length and would throw on Add, so it is made at full size and
        // filled by index.
        IList list = type.IsArray ? Array.CreateInstance(part, values.Count) : (IList)Activator.CreateInstance(type);
        for (int i = 0; i < values.Count; i++)
        {
            object value = Value(values[i], part, wholeState);
            if (type.IsArray) list[i] = value;
            else list.Add(value);
        }
        return list;
    }

    static IEnumerable<MemberInfo> Members(Type type, bool wholeState)
    {
        const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;
        // Indexers are left out because they cannot be read without an index. CanWrite also holds
        // for a private setter.
        if (!wholeState) return [.. type.GetFields(Public), .. type.GetProperties(Public).Where(one => one.CanRead && one.CanWrite && one.GetIndexParameters().Length == 0)];
        var fields = new List<MemberInfo>();
        // GetFields on a derived class does not return private fields of its bases, so each level
        // is asked in turn; DeclaredOnly keeps inherited fields from coming twice.
        for (; type != typeof(object); type = type.BaseType)
            fields.AddRange(type.GetFields(Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return fields;
    }
}
