/*
 * Splits comma-separated text into rows of cells, and formats cells back into such text. ReadAB
 * and Read differ only in where the text comes from; both pass it to Lines, which cuts it at CR
 * LF, drops empty lines and gives each rest to ParseLine. The cut comes before quotes are looked
 * at, so a quoted cell cannot run over several lines. Start reads "test.csv" and logs its first
 * two rows and the row count.
 */
using System.IO;
using System.Text;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo;

/// <summary>Tables with commas. Their lines end in CR LF.</summary>
public class MyReadCSV : Component
{
    static readonly char separator = ',';
    static readonly bool trimColumns = false;

    public static List<List<string>> ReadAB(TextAsset asset) => Lines(asset.text);
    public static List<List<string>> Read(string filePath, Encoding encoding) => Lines(File.ReadAllText(filePath, encoding));

    static List<List<string>> Lines(string text) => text.Split("\r\n", StringSplitOptions.RemoveEmptyEntries).Select(ParseLine).ToList();

    /// <exception cref="FormatException">A quote within a quoted cell stands alone.</exception>
    public static List<string> ParseLine(string line)
    {
        // Lines drops empty lines, so this answers direct callers only. The line "," gives the
        // same two empty cells.
        if (line.Length == 0) return ["", ""];
        var cells = new List<string>();
        var cell = new StringBuilder();
        bool isQuoted = false, hasBegun = false, isOpen = false;
        void End()
        {
            cells.Add(trimColumns ? cell.ToString().Trim() : cell.ToString());
            cell.Clear();
            (isQuoted, hasBegun) = (false, false);
        }
        for (int i = 0; i < line.Length; i++)
        {
            char c = line[i];
            if (isQuoted)
            {
                if (i == line.Length - 1)
                {
                    if (c == '"') isQuoted = false;
                    else
                    {
                        cell.Append(c);
                        // The line ended inside quotes, so the last cell gets a CR LF at its end:
                        // a,"b gives "a" and "b" plus CR LF.
                        isOpen = true;
                    }
                }
                else if (c != '"') cell.Append(c);
                else if (line[i + 1] == separator)
                {
                    End();
                    // Steps over the comma, which End has already accounted for; otherwise it
                    // would add an extra empty cell.
                    i++;
                }
                else if (line[i + 1] == '"')
                {
                    // Two quotes stand for one: "a""b" is read as a"b.
                    cell.Append('"');
                    i++;
                }
                else throw new FormatException("格式错误，错误的双引号转义");
            }
            else if (c == '"' && !hasBegun) isQuoted = hasBegun = true;
            else if (c == separator) End();
            else
            {
                cell.Append(c);
                hasBegun = true;
            }
        }
        // No comma follows the last cell, so it is added here; after a trailing comma it is empty.
        cells.Add(hasBegun ? cell + (isOpen ? "\r\n" : "") : "");
        return cells;
    }

    public static string GetCSVFormat(string s) => s.Contains(separator) ? '"' + s.Replace("\"", "\"\"") + '"' : s;
    public static string GetCSVFormatLine(List<string> cells) => string.Join(separator, cells.Select(GetCSVFormat)) + "\r\n";

    public override void Start()
    {
        List<List<string>> rows = Read(PathUtil.DataPath + "test.csv", Encoding.Default);
        foreach (List<string> row in rows.Take(2)) Log.Info(string.Join(separator, row));
        Log.Info(rows.Count);
    }
}
