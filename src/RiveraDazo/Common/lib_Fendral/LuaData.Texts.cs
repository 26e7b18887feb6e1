/*
 * Turns stored texts into field values for the script object, and values back into texts.
 * JsonToValue tries the short form from direct first, then reads JSON into a wrapper of the wanted
 * type; ValueToJson chooses between the same two forms. The vector and colour readers share Read
 * and Numbers, which report a bad text without throwing, so that a text in JSON can still go the
 * second way. Both tables are static, and wrapTypeDict grows while values are read.
 */
using System.Globalization;

namespace RiveraDazo.lib_Fendral;

public partial class LuaData
{
    /// <summary>Kinds of values, and what holds one in JSON. Others come in when they are first read.</summary>
    static readonly Dictionary<Type, Type> wrapTypeDict = new[]
    {
        typeof(int), typeof(long), typeof(float), typeof(double), typeof(bool), typeof(string), typeof(Vector2), typeof(Vector3), typeof(Vector2Int), typeof(Vector3Int),
        typeof(Color), typeof(Color32), typeof(Vector4), typeof(Rect), typeof(Bounds), typeof(Gradient), typeof(List<int>), typeof(List<string>), typeof(List<Vector3>), typeof(List<Color>),
    }.ToDictionary(t => t, WrapOf);

    /// <summary>
    /// Func has no out parameter, so this gives the readers below a type that Use can take.
    /// </summary>
    delegate bool Reader<T>(string text, out T value);

    /// <summary>Kinds with a short form of their own.</summary>
    static readonly Dictionary<Type, Func<string, object>> direct = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.TryParse(text, out bool v) ? v : null,
        [typeof(int)] = text => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int v) ? v : null,
        [typeof(long)] = text => long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long v) ? v : null,
        [typeof(float)] = text => float.TryParse(text, CultureInfo.InvariantCulture, out float v) ? v : null,
        [typeof(double)] = text => double.TryParse(text, CultureInfo.InvariantCulture, out double v) ? v : null,
        [typeof(Vector2)] = Use<Vector2>(V2ConvertFromString),
        [typeof(Vector3)] = Use<Vector3>(V3ConvertFromString),
        [typeof(Vector4)] = Use<Vector4>(V4ConvertFromString),
        [typeof(Vector2Int)] = Use<Vector2Int>(V2IntConvertFromString),
        [typeof(Vector3Int)] = Use<Vector3Int>(V3IntConvertFromString),
        [typeof(Color)] = Use<Color>(ColorConvertFromString),
        [typeof(Color32)] = Use<Color32>(Color32ConvertFromString),
    };

    /// <summary>
    /// Makes a failed read null, the sign by which JsonToValue goes on to JSON.
    /// </summary>
    static Func<string, object> Use<T>(Reader<T> read) => text => read(text, out T value) ? value : null;
    static Type WrapOf(Type kind) => typeof(ObjWrap<>).MakeGenericType(kind);

    /// <summary>The numbers of a text like "(1, 2)"; null when it isn't one with so many.</summary>
    static T[] Numbers<T>(string text, int count, int opening = 1) where T : struct, IParsable<T>
    {
        // The slice below would throw on a text that ends before or with the opening.
        if (text.Length <= opening) return null;
        // The opening and the last character are cut off unchecked: "(1, 2)" leaves "1, 2", and
        // with an opening of 5 "RGBA(1, 0, 0, 1)" leaves "1, 0, 0, 1".
        string[] parts = text[opening..^1].Split(',', StringSplitOptions.TrimEntries);
        if (parts.Length != count) return null;
        var numbers = new T[count];
        for (int i = 0; i < count; i++)
            if (!T.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }

    static bool Read<T, TNumber>(string text, int count, Func<TNumber[], T> make, out T value, int opening = 1) where TNumber : struct, IParsable<TNumber>
    {
        TNumber[] numbers = Numbers<TNumber>(text, count, opening);
        // Runs make only with exactly count numbers, so the indexes in the callers' lambdas hold.
        value = numbers is null ? default : make(numbers);
        return numbers is not null;
    }

    public static bool V2ConvertFromString(string text, out Vector2 value) => Read<Vector2, float>(text, 2, n => new(n[0], n[1]), out value);
    public static bool V3ConvertFromString(string text, out Vector3 value) => Read<Vector3, float>(text, 3, n => new(n[0], n[1], n[2]), out value);
    public static bool V4ConvertFromString(string text, out Vector4 value) => Read<Vector4, float>(text, 4, n => new(n[0], n[1], n[2], n[3]), out value);
    /// <summary>
    /// Takes whole numbers only: "(1.5, 2)" fails.
    /// </summary>
    public static bool V2IntConvertFromString(string text, out Vector2Int value) => Read<Vector2Int, int>(text, 2, n => new(n[0], n[1]), out value);
    public static bool V3IntConvertFromString(string text, out Vector3Int value) => Read<Vector3Int, int>(text, 3, n => new(n[0], n[1], n[2]), out value);

    /// <summary>As colours are written: "RGBA(1, 0.5, 0, 1)".</summary>
    public static bool ColorConvertFromString(string text, out Color value) => Read<Color, float>(text, 4, n => new(n[0], n[1], n[2], n[3]), out value, opening: 5);
    /// <summary>
    /// Each part must fit a byte: 255 is read, 256 fails.
    /// </summary>
    public static bool Color32ConvertFromString(string text, out Color32 value) => Read<Color32, byte>(text, 4, n => new(n[0], n[1], n[2], n[3]), out value, opening: 5);

    /// <summary>The value of a stored text: its short form, or JSON with the member "obj".</summary>
    public static object JsonToValue(string json, Type type)
    {
        bool isKnown = wrapTypeDict.TryGetValue(type, out Type wrap);
        if (!isKnown)
        {
            // An unknown class gets its wrapper here and is remembered; an unknown value type
            // gives null, so a new struct has to be listed in wrapTypeDict first.
            if (type.IsValueType)
            {
                Log.Error("msut register " + type.FullName + " in wrapTypeDict, because it is value type!");
                return null;
            }
            wrapTypeDict[type] = wrap = WrapOf(type);
        }
        // Null is no error yet: a Vector2 stored as JSON fails here and goes on to the wrapper.
        // For string, a text that is itself JSON comes back as it stands.
        if (direct.TryGetValue(type, out Func<string, object> read) && read(json) is { } value) return value;
        try { return ((IObjWrap)RecordJson.Read(json, wrap)).GetObj(); }
        catch (Exception e) when (isKnown)
        {
            // isKnown was taken before the type was registered, so a failure on a new class's
            // first read passes by without this entry; later ones are logged.
            Log.Error(string.Format("{0} : {1} : {2}", e.Message, type, json));
            throw;
        }
    }

    public static string ValueToJson(object value)
    {
        // Goes by the run-time type, so null throws. The invariant culture writes 0.5 with a
        // point, as the number readers expect.
        if (direct.ContainsKey(value.GetType())) return Convert.ToString(value, CultureInfo.InvariantCulture);
        var wrap = (IObjWrap)Activator.CreateInstance(WrapOf(value.GetType()));
        wrap.SetObj(value);
        return RecordJson.Write(wrap);
    }
}
