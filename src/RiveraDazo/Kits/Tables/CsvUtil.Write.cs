/*
 * Writes objects as comma-separated text, taking the values by reflection from the fields that
 * TFields selects. SaveObjects writes one header line and then a line per object, while SaveObject
 * writes a line per field under its plain name. The filename overloads open a UTF-8 file,
 * replacing what it held, and pass the writer on.
 */
using System.Globalization;
using System.IO;
using System.Reflection;
using System.Text;

namespace RiveraDazo.Kits;

public partial class CsvUtil<TFields>
{
    static readonly char[] quotedChars = [',', ';', '\n'];

    /// <summary>Writes one object as lines of a name and a value.</summary>
    public static void SaveObject<T>(T obj, TextWriter w) =>
        w.Write(string.Join('\n', Written<T>().Select(f => f.Name + "," + Cell(f, obj))));

    public static void SaveObject<T>(T obj, string filename)
    {
        using var writer = new StreamWriter(filename, false, Encoding.UTF8);
        SaveObject(obj, writer);
    }

    public static void SaveObjects<T>(IEnumerable<T> objs, TextWriter w)
    {
        FieldInfo[] fi = Written<T>();
        WriteHeader(fi, w);
        bool isFirst = true;
        foreach (T obj in objs)
        {
            // The line break goes before each row but the first, so none follows the last.
            if (!isFirst) w.Write('\n');
            isFirst = false;
            WriteObjectToLine(obj, fi, w);
        }
    }

    public static void SaveObjects<T>(IEnumerable<T> objs, string filename)
    {
        using var writer = new StreamWriter(filename, false, Encoding.UTF8);
        SaveObjects(objs, writer);
    }

    /// <summary>
    /// Reflection promises no order of fields; sorting by token keeps the columns steady and the
    /// header in step with the rows.
    /// </summary>
    static FieldInfo[] Written<T>() => typeof(T).GetFields(TFields.written).OrderBy(f => f.MetadataToken).ToArray();
    static void WriteHeader(FieldInfo[] fi, TextWriter w) => w.Write(string.Join(',', fi.Select(f => TFields.Head(f.Name))) + "\n");
    static void WriteObjectToLine<T>(T obj, FieldInfo[] fi, TextWriter w) => w.Write(string.Join(',', fi.Select(f => Cell(f, obj))));

    // Kept: quotes inside are left as they are.
    static string Cell(FieldInfo field, object obj)
    {
        // The invariant culture writes 1.5 with a point, where a local comma would split the cell;
        // null becomes empty text.
        string text = Convert.ToString(field.GetValue(obj), CultureInfo.InvariantCulture);
        return text.IndexOfAny(quotedChars) < 0 ? text : "\"" + text + "\"";
    }
}
