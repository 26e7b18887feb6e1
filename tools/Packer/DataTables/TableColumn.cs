using System.Xml.Linq;

namespace Packer;

/// <summary>A column of a data table. Its type is a number type or "string", also "int16[3]" for three and "int32[]" for any number of them.</summary>
sealed class TableColumn
{
    /// <summary>Bytes in a record. A text takes four: where it lies.</summary>
    static readonly Dictionary<string, int> widths = new()
    {
        ["int8"] = 1, ["int16"] = 2, ["int32"] = 4, ["int64"] = 8, ["uint8"] = 1, ["uint16"] = 2, ["uint32"] = 4, ["uint64"] = 8,
        ["float"] = 4, ["double"] = 8, ["string"] = 4,
    };

    public readonly string name, type;

    /// <summary>How many values of a fixed number stand in a record.</summary>
    public readonly int count = 1;
    public readonly bool isList;

    public int elementWidth => widths[type];
    public int width => isList ? 4 : count * elementWidth;

    /// <exception cref="FormatException">Says what the type can be.</exception>
    public TableColumn(string name, string written)
    {
        this.name = name;
        int bracket = written.IndexOf('[');
        type = bracket < 0 ? written : written[..bracket];
        isList = written.EndsWith("[]", StringComparison.Ordinal);
        bool isKnown = widths.ContainsKey(type) && (bracket < 0 || isList || (written[^1] == ']' && int.TryParse(written.AsSpan(bracket + 1, written.Length - bracket - 2), out count) && count > 1));
        if (!isKnown) throw new FormatException("'" + written + "' is no type; write one of " + string.Join(", ", widths.Keys.Order(StringComparer.Ordinal)) + ", or several like int16[3] or int32[]");
        if (isList && type is "string" or "int8") throw new FormatException(name + " cannot be a list of any length of " + type + "; write a number, like " + type + "[3]");
    }

    public XElement Declare()
    {
        // Lists are types of their own: "int32" becomes "TInt32Array".
        string declared = isList ? "T" + char.ToUpperInvariant(type[0]) + type[1..] + "Array" : type;
        var field = new XElement("Field", new XAttribute("NAME", name), new XAttribute("FIELD_TYPE", declared));
        if (count > 1) field.Add(new XAttribute("FIELD_COUNT", count));
        return field;
    }
}
