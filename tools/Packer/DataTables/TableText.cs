/*
 * Reads a CSV table into typed columns and rows, checking its form but not yet the values in its
 * cells. The constructor does all the work and throws the first fault with file and line.
 * DataTables and Databases both start from it, and use Wrong again for faults they find later.
 */
using System.IO;
using System.Security.Cryptography;

namespace Packer;

/// <summary>A data table as it is written: the columns' names, their types, then a line for each record.</summary>
sealed class TableText
{
    public readonly string written, md5;
    public readonly TableColumn[] columns;
    /// <summary>
    /// The line counts from 1 in the file, for faults. Cells has the length of columns, with null
    /// where the line was shorter.
    /// </summary>
    public readonly List<(int line, string[] cells)> rows = new();

    /// <param name="path">On disk.</param>
    /// <param name="written">The path as faults name it.</param>
    /// <exception cref="FormatException">With file and line.</exception>
    public TableText(string path, string written)
    {
        // Wrong puts this into its text, so it is set before anything can throw.
        this.written = written;
        md5 = Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(path)));
        string[] lines;
        // The second true makes invalid bytes throw instead of turning into replacement
        // characters.
        try { lines = File.ReadAllLines(path, new System.Text.UTF8Encoding(false, true)); }
        catch (System.Text.DecoderFallbackException) { throw Wrong(1, "save the table as UTF-8"); }
        // A doubled quote inside a cell adds two, so the count stays even.
        if (Array.FindIndex(lines, l => l.Count(c => c == '"') % 2 != 0) is >= 0 and var open) throw Wrong(open + 1, "a quote is not closed on its line; cells have no line breaks");
        string[] names = Tables.Cells(lines.ElementAtOrDefault(0) ?? "", ","), types = Tables.Cells(lines.ElementAtOrDefault(1) ?? "", ",");
        if (names.Length != types.Length || names[0].Length == 0) throw Wrong(2, "the first line names the columns, the second gives each a type");
        try { columns = names.Zip(types, (name, type) => new TableColumn(name, type)).ToArray(); }
        catch (FormatException e) { throw Wrong(2, e.Message); }
        if (names.GroupBy(n => n).FirstOrDefault(g => g.Count() > 1) is { } twice) throw Wrong(1, "there are two columns '" + twice.Key + "'");
        for (int i = 2; i < lines.Length; i++)
        {
            string[] cells = Tables.Cells(lines[i], ",");
            if (cells.All(c => c.Length == 0)) continue;
            if (cells.Length > columns.Length) throw Wrong(i + 1, "there are " + cells.Length + " cells for " + columns.Length + " columns; put a text with a comma in quotes");
            Array.Resize(ref cells, columns.Length);
            rows.Add((i + 1, cells));
        }
    }

    public FormatException Wrong(int line, string what) => new(written + ":" + line + ": " + what);
}
