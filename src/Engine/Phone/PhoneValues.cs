using System.Text.Json;

namespace Engine;

/// <summary>How values cross between callers and the classes that answer.</summary>
static class PhoneValues
{
    static readonly Type[] numbers = [typeof(byte), typeof(short), typeof(int), typeof(long), typeof(float), typeof(double)];

    /// <summary>What a handle stands for; everything else as it is.</summary>
    public static object Unwrap(object value) => value is PhoneObject handle ? handle.target : value;

    /// <summary>Whether an argument fits: 2 as it is, 1 as a wider number or another kind of list, 0 not at all.</summary>
    public static int Fit(object value, Type wanted)
    {
        if (value is null) return wanted.IsValueType ? 0 : 2;
        if (value.GetType() == wanted) return 2;
        if (wanted.IsInstanceOfType(value)) return 1;
        // A callback takes the phone's objects as handles.
        if (wanted == typeof(PhoneObject)) return value.GetType().IsDefined(typeof(PhoneClassAttribute), false) ? 1 : 0;
        if (wanted.IsAssignableFrom(typeof(string[])) && value is IEnumerable<string>) return 1;
        int have = Array.IndexOf(numbers, value.GetType());
        return have >= 0 && have < Array.IndexOf(numbers, wanted) ? 1 : 0;
    }

    /// <summary>Converts a result, or an argument that <see cref="Fit"/> admits.</summary>
    public static object To(object value, Type wanted, string from)
    {
        if (wanted == typeof(PhoneObject)) return value is null or PhoneObject ? value : new PhoneObject(value);
        if (value is null) return wanted.IsValueType ? throw new PhoneException(from + " gave nothing where " + wanted.Name + " was wanted") : null;
        if (wanted.IsInstanceOfType(value)) return value;
        if (value is IEnumerable<string> texts && wanted.IsAssignableFrom(typeof(string[]))) return texts.ToArray();
        if (value is IEnumerable<string> more && wanted == typeof(List<string>)) return more.ToList();
        try { return Convert.ChangeType(value, wanted); }
        catch (Exception e) when (e is InvalidCastException or FormatException or OverflowException)
        {
            throw new PhoneException(from + " gave " + value + " (" + value.GetType().Name + "), which is no " + wanted.Name);
        }
    }

    public static object Read(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.String => json.GetString(),
        JsonValueKind.True or JsonValueKind.False => json.GetBoolean(),
        JsonValueKind.Number => json.TryGetInt32(out int small) ? small : json.TryGetInt64(out long large) ? large : json.GetDouble(),
        JsonValueKind.Array => json.EnumerateArray().Select(static item => item.GetString()).ToArray(),
        _ => null,
    };

    public static object[] List(JsonElement json) => json.EnumerateArray().Select(Read).ToArray();
}
