/*
 * Turns comma-separated text into a list of objects by reflection. ParseCsv makes one object for
 * each row and hands its cells to SetPropertyValue, which picks the conversion by the property's
 * type. Read converts a single value and gives null on failure; ReadArray and ReadList send their
 * elements to it through ReadElement. No state is kept between calls.
 */
using System.Globalization;
using System.Reflection;

namespace RiveraDazo.Kits.Gandry;

/// <summary>
/// Tables whose third line names the properties of a row, and whose rows follow. Commas part the cells, ";" the elements of a list.
/// The first column is the author's own.
/// </summary>
public static class GandryTable<TCopy> where TCopy : IGandryCopy
{
    const int NameLine = 2;

    public static List<T> ParseCsv<T>(string text) where T : new()
    {
        string[] lines = text.Split('\n');
        // Counted before blank lines are dropped, so a blank line above the names shifts them. A
        // text of fewer than three lines throws.
        string[] names = lines[NameLine].Split(',');
        var rows = new List<T>();
        foreach (string line in lines.Skip(NameLine + 1).Select(line => line.Trim()).Where(line => line.Length > 0))
        {
            string[] cells = line.Split(',');
            var row = new T();
            // Names and cells are matched by position: with the names "id,hp,speed", the row
            // "7,30,1.5" sets hp to 30 and speed to 1.5. A row with fewer cells than names throws;
            // surplus cells are ignored.
            for (int i = 1; i < names.Length; i++) SetPropertyValue(row, names[i], cells[i]);
            rows.Add(row);
        }
        return rows;
    }

    /// <summary>What does not convert is told, and leaves the property as it was.</summary>
    public static void SetPropertyValue<T>(T row, string propertyName, string propertyValue)
    {
        PropertyInfo property = typeof(T).GetProperty(propertyName.Trim());
        if (property is null)
        {
            Log.Warning("Property " + propertyName + " not found in " + typeof(T).Name);
            return;
        }
        Type type = property.PropertyType;
        // Arrays and lists come before the single values, since WordFor knows neither. From
        // "1;x;3" an int array becomes 1, 0, 3 and a list 1, 3.
        if (type.IsArray) property.SetValue(row, ReadArray(type.GetElementType(), propertyValue.Split(';')));
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) property.SetValue(row, ReadList(type, propertyValue.Split(';')));
        else if (WordFor(type) is not { } word && !(type == typeof(bool) && TCopy.readsTruthValues)) Log.Warning("Unsupported property type for " + propertyName + ": " + type);
        else if (Read(type, propertyValue) is { } value) property.SetValue(row, value);
        else if (!type.IsEnum || TCopy.tellsWrongNames) Log.Warning("Invalid " + (WordFor(type) ?? "bool") + " value for property " + propertyName + ": " + propertyValue);
    }

    /// <summary>
    /// Doubles as the test for types that can be read. bool has no word, so it depends on the copy
    /// in SetPropertyValue and is refused as an element.
    /// </summary>
    static string WordFor(Type type) => type == typeof(int) ? "int" : type == typeof(float) ? "float" : type == typeof(string) ? "string" : type.IsEnum ? "enum" : null;

    static object Read(Type type, string cell)
    {
        if (type == typeof(string)) return cell;
        if (type == typeof(int)) return int.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out int whole) ? whole : null;
        // The invariant culture makes "1.5" read the same whatever the device's language.
        if (type == typeof(float)) return float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float real) ? real : null;
        if (type == typeof(bool)) return bool.TryParse(cell, out bool truth) ? truth : null;
        // Digits are taken too, even when no member has that value.
        return Enum.TryParse(type, cell, ignoreCase: true, out object named) ? named : null;
    }

    /// <summary>A wrong element keeps its place.</summary>
    static Array ReadArray(Type element, string[] cells)
    {
        var values = Array.CreateInstance(element, cells.Length);
        for (int i = 0; i < cells.Length; i++)
            if (ReadElement(element, cells[i], "array") is { } value) values.SetValue(value, i);
        return values;
    }

    /// <summary>A wrong element is left out.</summary>
    static object ReadList(Type type, string[] cells)
    {
        var values = (System.Collections.IList)Activator.CreateInstance(type);
        foreach (string cell in cells)
            if (ReadElement(type.GetGenericArguments()[0], cell, "list") is { } value) values.Add(value);
        return values;
    }

    static object ReadElement(Type type, string cell, string holder)
    {
        cell = cell.Trim();
        if (WordFor(type) is null)
        {
            Log.Warning("Unsupported element type for " + holder + ": " + type);
            return null;
        }
        object value = Read(type, cell);
        // A number that does not convert is passed over without a log entry.
        if (value is null && type.IsEnum) Log.Warning("Invalid enum value for " + holder + " element: " + cell);
        return value;
    }
}
