/*
 * Reads comma-separated text into a RecordFile, from disk with Load or from memory with
 * LoadFileData, and writes it back with Save. Both readers hand each line to AddLine, which takes
 * column names from a marked line and then stores the cells under those names. Header lines are
 * kept as records too, so a saved table still has them; bias tells GetRecord how many leading
 * records to skip.
 */
using System.IO;
using System.Text;
using System.Text.RegularExpressions;

/// <summary>Simple comma-separated tables whose header line carries a mark in braces. Cells have no quoting.</summary>
public static class CSVParser
{
    /// <summary>
    /// Runs from the first opening brace to the last closing one, then up to the next comma:
    /// "{name}id,title" matches as "{name}id".
    /// </summary>
    public const string semanticFlagPattern = @"\{.+\}[^,]*";
    const string NameMark = "{name}";

    // A line of many braces takes the other kind minutes.
    static readonly Regex semanticFlag = new(semanticFlagPattern, RegexOptions.NonBacktracking);

    /// <summary>One line: its number, counted from 1, and its cells by column.</summary>
    public class RecordData
    {
        public int idx;
        public Dictionary<string, string> data = new();

        public string this[string colName] => data.GetValueOrDefault(colName);

        public bool AddColValue(int colIdx, string value, List<string> colName)
        {
            // Until a header line has been read there are no columns, so every cell is refused and
            // the record stays empty.
            if (colIdx >= colName.Count)
            {
                Log.Error(string.Format("添加第{0}列失败，超出最大列:{1}", colIdx, colName.Count));
                return false;
            }
            data[colName[colIdx]] = value;
            return true;
        }

        /// <summary>
        /// Follows the given column order; a cell the record lacks is written as empty text.
        /// </summary>
        public string ToString(List<string> colNameSet) => string.Join(",", colNameSet.Select(name => this[name]));
    }

    /// <summary>All lines of a table, the header included.</summary>
    public class RecordFile
    {
        /// <summary>The number of the last header line; data begins after it.</summary>
        public int bias;
        public List<string> colName = new();
        public List<RecordData> parsedData = new();

        public RecordData GetRecord(int rowIdx)
        {
            if (rowIdx < 0) return null;
            if (rowIdx + bias < parsedData.Count) return parsedData[rowIdx + bias];
            Log.Error(string.Format("最大行数:{0},行数越界:{1}", MaxRecord(), rowIdx + 1));
            return null;
        }

        /// <summary>
        /// Searches header records as well, and gives an empty list when nothing matches.
        /// </summary>
        public List<RecordData> GetRecord(string colName, string colValue) => parsedData.FindAll(r => r[colName] == colValue);
        public int MaxRecord() => parsedData.Count - bias;

        public void ClearRecord(bool bClearHeader)
        {
            int from = bClearHeader ? 0 : Math.Min(bias, parsedData.Count);
            parsedData.RemoveRange(from, parsedData.Count - from);
        }

        public bool ParseColName(string recoredLine, Match matches)
        {
            if (matches.Groups.Count == 0)
            {
                Log.Error("格式错误，列名匹配失败");
                return false;
            }
            // A marked line without the name mark adds no columns, though AddLine has already
            // counted it as a header.
            if (!matches.Value.Contains(NameMark)) return false;
            colName.Add(matches.Value.Replace(NameMark, ""));
            // The first cell is skipped because it was just added without its mark:
            // "{name}id,title" gives "id" and "title".
            colName.AddRange(recoredLine.Split(',').Skip(1));
            return true;
        }

        internal void AddLine(string line, int number)
        {
            string[] cells = line.Split(',');
            Match match = semanticFlag.Match(line);
            if (match.Success)
            {
                // Must come before the cells are stored, since a header line's own cells are filed
                // under the columns it defines. Line numbers match positions in parsedData plus 1,
                // which lets bias serve as an index.
                bias = Math.Max(bias, number);
                ParseColName(line, match);
            }
            var record = new RecordData { idx = number };
            for (int i = 0; i < cells.Length; i++) record.AddColValue(i, cells[i], colName);
            parsedData.Add(record);
        }
    }

    public static RecordFile Load(string filePath, string encodingName = "UTF-8")
    {
        filePath = Path.GetFullPath(filePath);
        if (!File.Exists(filePath))
        {
            Log.Error("文件不存在:" + filePath);
            return null;
        }
        // Sharing for reading and writing lets the table load while another program has it open.
        using var stream = new FileStream(filePath, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var reader = new StreamReader(stream, Encoding.GetEncoding(encodingName));
        var table = new RecordFile();
        // Blank lines count here and become records; LoadFileData drops them without a number. For
        // "a", an empty line and "b", the last is number 3 here and 2 there.
        for (int i = 1; reader.ReadLine() is { } line; i++) table.AddLine(line, i);
        return table;
    }

    public static RecordFile LoadFileData(string strFileData)
    {
        if (string.IsNullOrEmpty(strFileData))
        {
            Log.Error("文件内容为空");
            return null;
        }
        var table = new RecordFile();
        int number = 0;
        foreach (string piece in strFileData.Split('\n'))
            if (piece.Replace("\r", "") is { Length: > 0 } line) table.AddLine(line, ++number);
        return table;
    }

    public static bool Save(string filePath, RecordFile recordFile, string encodingName = "UTF-8")
    {
        try
        {
            // Before the old table is emptied: an unknown name must not cost it.
            Encoding encoding = Encoding.GetEncoding(encodingName);
            using var stream = new FileStream(filePath, FileMode.Create, FileAccess.Write, FileShare.Read);
            using var writer = new StreamWriter(stream, encoding);
            // Cells are written as they are, so a comma inside one becomes a column break on the
            // next load.
            writer.Write(string.Join("\r\n", recordFile.parsedData.Select(r => r.ToString(recordFile.colName))));
            // Pushes the text out before success is logged, so a failed write ends in the catch
            // block.
            writer.Flush();
            Log.Warning("保存:" + filePath + ", 成功。");
            return true;
        }
        catch (Exception e)
        {
            Log.Error(string.Format("保存:{0}, 失败。{1}", filePath, e));
            return false;
        }
    }
}
