using System.Globalization;
using System.Xml;

namespace SlidePoolEnter;

/// <summary>Reads levels from a workbook: one sheet each, a number in every cell.</summary>
public static class LevelSheet
{
    const string Space = "urn:schemas-microsoft-com:office:spreadsheet";

    public static int Count(string workbook) => Sheets(workbook).Count;

    /// <summary>The rows from the top, each from the left. Kept: what is no number is a wall, and cells that the format skips are not there.</summary>
    /// <param name="workbook">An XML document.</param>
    /// <param name="level">From 0.</param>
    public static List<List<int>> Read(string workbook, int level) =>
    [
        .. Children(Children(Sheets(workbook)[level], "Table")[0], "Row").Select(row => Children(row, "Cell").Select(cell =>
            int.TryParse(cell.InnerText, NumberStyles.Integer, CultureInfo.InvariantCulture, out int code) ? code : (int)Cell.Wall).ToList()),
    ];

    static List<XmlElement> Sheets(string workbook)
    {
        // A document type could name files of the player's machine.
        using var reader = XmlReader.Create(new System.IO.StringReader(workbook), new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit });
        var document = new XmlDocument { XmlResolver = null };
        document.Load(reader);
        return Children(document.DocumentElement, "Worksheet");
    }

    static List<XmlElement> Children(XmlElement of, string name) => [.. of.ChildNodes.OfType<XmlElement>().Where(e => e.LocalName == name && e.NamespaceURI == Space)];
}
