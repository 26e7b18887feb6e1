/*
 * Checks a text table against the row class that its description names. File splits the text into
 * lines, matches the header's cells to stored fields, then lets a ValueReader try the cells of the
 * rows below. Cells splits header and rows alike, so columns, fields and cells share one index.
 */
using System.Text;

namespace Packer;

/// <summary>
/// A described table: each column has a field in the row class, and each cell converts. The description names the class
/// (<c>row</c>), and where the table is unusual its <c>separator</c> and the lines with the <c>names</c> and the <c>first</c> row.
/// </summary>
sealed class Tables : Rule
{
    public override void File(CheckedFile file, CheckedContent content, Action<string> fault)
    {
        ContentNode about = file.packed.node, row = about["row"];
        if (!row.exists || file.loaded.main is not TextAsset table) return;
        if (ContentTypes.Find(row.Text(), file.packed.path) is not { } type) { fault(row.where + ": there is no class '" + row.text + "'"); return; }

        string separator = about["separator"].Text(",");
        string[] lines = table.text.Split('\n');
        int names = about["names"].Int(1), first = about["first"].Int(names + 1);
        string where = file.source.written + ":";
        // A header line outside the text counts as empty, which gives one empty column and no
        // fault.
        string[] columns = Cells(lines.ElementAtOrDefault(names - 1) ?? "", separator);
        StoredField[] fields = columns.Select(StoredType.Of(type).Find).ToArray();
        for (int i = 0; i < columns.Length; i++)
            if (fields[i] is null && columns[i].Length > 0) fault(where + names + ": " + type.FullName + " has no field '" + columns[i] + "'" + Nearest.Hint(columns[i], StoredType.Of(type).fields.Select(f => f.name)));

        var values = new ValueReader(file.reading);
        for (int line = first; line <= lines.Length; line++)
        {
            string[] cells = Cells(lines[line - 1], separator);
            if (cells.All(c => c.Length == 0)) continue;
            // A row may be shorter or longer than the header; cells without a column are passed
            // over, and so are empty ones.
            for (int i = 0; i < Math.Min(cells.Length, fields.Length); i++)
                if (fields[i] is { kind: StoredKind.Plain } field && cells[i].Length > 0)
                {
                    // The value read is dropped: only the exception matters, caught per cell so
                    // that the rest of the row is still checked.
                    try { values.Read(new ContentNode { text = cells[i], where = where + line }, field.type); }
                    catch (FormatException e) { fault(e.Message + " (" + columns[i] + ")"); }
                }
        }
    }

    /// <summary>Quotes hold separators together; two of them stand for one.</summary>
    internal static string[] Cells(string line, string separator)
    {
        // Splitting at '\n' leaves the '\r' of Windows line ends.
        line = line.TrimEnd('\r');
        if (!line.Contains('"')) return line.Split(separator).Select(c => c.Trim()).ToArray();
        var cells = new System.Collections.Generic.List<string>();
        var cell = new StringBuilder();
        bool quoted = false;
        for (int i = 0; i < line.Length; i++)
        {
            // For example, "a,""b""",c gives the cells a,"b" and c: the doubled quotes become one
            // each, and the comma between quotes is text.
            if (line[i] == '"') { if (quoted && i + 1 < line.Length && line[i + 1] == '"') { cell.Append('"'); i++; } else quoted = !quoted; }
            else if (!quoted && string.CompareOrdinal(line, i, separator, 0, separator.Length) == 0) { cells.Add(cell.ToString().Trim()); cell.Clear(); i += separator.Length - 1; }
            else cell.Append(line[i]);
        }
        cells.Add(cell.ToString().Trim());
        return cells.ToArray();
    }
}
