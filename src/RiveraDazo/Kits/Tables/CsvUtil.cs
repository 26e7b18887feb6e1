/*
 * Turns CSV text into objects by reflection. LoadObjects maps member names to column numbers from
 * one header line, then makes an object from each later line; LoadObject fills a given object from
 * lines of name and value. Both split lines with the same regex and end in SetField, which finds
 * the member and has ParseString convert the text to its type. The byte and filename overloads
 * only open a reader.
 */
using System.ComponentModel;
using System.IO;
using System.Reflection;
using System.Text.RegularExpressions;

namespace RiveraDazo.Kits;

/// <summary>Reads tables into objects. The column "ai_fire" fills the member "m_aiFire"; upper and lower case are the same.</summary>
public partial class CsvUtil<TFields> where TFields : ICsvFields
{
    /// <summary>
    /// Non-public members are filled too, but reflection leaves out private ones declared in a base
    /// class.
    /// </summary>
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    // Kept: doubled quotes stay doubled, and a line that ends with a comma has no field after it.
    static readonly Regex field = new("(?:(?<v>)(?=[,\r\n])|\"(?<v>(?:[^\"]|\"\")+)\"|(?<v>[^,\r\n]+)),?", RegexOptions.Compiled | RegexOptions.CultureInvariant);

    public static CsvConfig CreateConfig(bool strict, int fieldLineNum, int startLineNum, int startColumnNum) =>
        new() { strict = strict, fieldLineNum = fieldLineNum, dataStartLineNum = startLineNum, dataStartColumnNum = startColumnNum };

    public static List<T> LoadObjects<T>(byte[] datas, CsvConfig csvConfig) where T : new()
    {
        using var reader = new StreamReader(new MemoryStream(datas));
        return LoadObjects<T>(reader, csvConfig);
    }

    public static List<T> LoadObjects<T>(TextReader rdr, CsvConfig config) where T : new()
    {
        var rows = new List<T>();
        Dictionary<string, int> header = null;
        for (int i = 0; i < config.dataStartLineNum; i++)
        {
            string line = rdr.ReadLine();
            if (i == config.fieldLineNum) header = ParseHeader(line ?? throw new InvalidDataException("The table ends before its names on line " + (i + 1)), config);
        }
        if (header is null) return rows;

        FieldInfo[] fi = typeof(T).GetFields(Instance);
        PropertyInfo[] pi = typeof(T).GetProperties(Instance);
        while (rdr.ReadLine() is { } line)
        {
            // Held as object so that a struct is boxed once and keeps what reflection sets; it is
            // unboxed only when added.
            object row = new T();
            // A line that sets no member, such as an empty one, makes no row.
            if (ParseLineToObject(line, header, fi, pi, row, config)) rows.Add((T)row);
        }
        return rows;
    }

    public static List<T> LoadObjects<T>(string filename, CsvConfig csvConfig) where T : new()
    {
        using var reader = new StreamReader(filename);
        return LoadObjects<T>(reader, csvConfig);
    }

    /// <summary>Fills one object from lines of a name and a value.</summary>
    public static void LoadObject<T>(TextReader rdr, ref T destObject)
    {
        FieldInfo[] fi = typeof(T).GetFields(Instance);
        PropertyInfo[] pi = typeof(T).GetProperties(Instance);
        // A struct is filled in its box and copied back at the end; a class instance is changed in
        // place.
        object filled = destObject;
        while (rdr.ReadLine() is { } line)
        {
            if (line.StartsWith('#')) continue;
            string[] cells = EnumerateCsvLine(line).ToArray();
            // The name loses its white space but is not converted as a header is: the line must
            // name the member itself, as "m_aiFire" and not "ai_fire".
            if (cells.Length >= 2) SetField(RemoveSpaces(cells[0]), cells[1], fi, pi, filled);
            else Log.Warning("CsvUtil: ignoring line '" + line + "': not enough fields");
        }
        destObject = (T)filled;
    }

    public static void LoadObject<T>(string filename, ref T destObject)
    {
        using var reader = new StreamReader(filename);
        LoadObject(reader, ref destObject);
    }

    static Dictionary<string, int> ParseHeader(string header, CsvConfig config)
    {
        var columns = new Dictionary<string, int>();
        int column = -1;
        foreach (string cell in EnumerateCsvLine(header))
        {
            column++;
            // Skipped cells are counted as well, so the number still fits the data lines. When a
            // name stands twice, the later column wins.
            if (column >= config.dataStartColumnNum && !cell.Trim().StartsWith('#')) columns[ConvertFieldName(RemoveSpaces(cell))] = column;
        }
        return columns;
    }

    static string ConvertFieldName(string source)
    {
        string[] parts = source.Split('_');
        // "drop_item_id" becomes "m_dropItemId", and "drop_array" becomes "m_dropText". Each part
        // after the first needs at least one character, since p[0] is read.
        return "m_" + parts[0] + string.Concat(parts.Skip(1).Select(p => p == "array" ? "Text" : char.ToUpperInvariant(p[0]) + p[1..]));
    }

    static string RemoveSpaces(string strValue) => string.Concat(strValue.Where(c => !char.IsWhiteSpace(c)));

    /// <summary>
    /// The group leaves out the enclosing quotes and the comma: 1,"a,b",,2 gives four cells, the
    /// second a,b and the third empty.
    /// </summary>
    static IEnumerable<string> EnumerateCsvLine(string line) => field.Matches(line).Select(m => m.Groups["v"].Value);

    static bool ParseLineToObject(string line, Dictionary<string, int> fieldDefs, FieldInfo[] fi, PropertyInfo[] pi, object destObject, CsvConfig config)
    {
        string[] cells = EnumerateCsvLine(line).ToArray();
        bool any = false;
        foreach ((string name, int column) in fieldDefs)
        {
            // The |= operator still calls SetField once any is true, so every cell is stored. A
            // missing cell leaves its member as the constructor set it.
            if (column < cells.Length) any |= SetField(name, cells[column], fi, pi, destObject);
            else if (config.strict) Log.Warning("CsvUtil: error parsing line '" + line + "': not enough fields");
        }
        return any;
    }

    static bool SetField(string fieldName, string val, FieldInfo[] fi, PropertyInfo[] pi, object destObject)
    {
        // A property and a field of the same name are both set, each converted to its own type. A
        // matching property needs a setter, or SetValue throws.
        PropertyInfo property = Array.Find(pi, p => p.Name.Equals(fieldName, StringComparison.OrdinalIgnoreCase));
        property?.SetValue(destObject, ParseString(val, property.PropertyType));
        FieldInfo own = Array.Find(fi, f => f.Name.Equals(fieldName, StringComparison.OrdinalIgnoreCase));
        own?.SetValue(destObject, ParseString(val, own.FieldType));
        return property is not null || own is not null;
    }

    /// <summary>
    /// The invariant culture reads "1.5" alike on every system. Text that the converter refuses
    /// throws, which ends the whole load.
    /// </summary>
    static object ParseString(string strValue, Type t) => t == typeof(string) ? strValue : TypeDescriptor.GetConverter(t).ConvertFromInvariantString(strValue);
}
