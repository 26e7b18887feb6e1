namespace RiveraDazo.Kits.Launch;

/// <summary>Reads tables with tabs between their cells into records. Faults in a table are told in the log, and the rest is read.</summary>
public class D2TableMgr
{
    /// <summary>Of the first record, as the log counts them. It is the line in the file unless blank lines stand between.</summary>
    const int FirstRow = 3;

    /// <summary>Rows by their first cell, in the order of the file; a row is text by column.</summary>
    /// <param name="fieldLine">The line with the names of the columns, from 1.</param>
    /// <param name="startLine">The first line with data.</param>
    public static Dictionary<string, Dictionary<string, string>> LoadTable(TextAsset asset, int fieldLine, int startLine) =>
        asset == null ? new() : LoadTableByText(asset.name, asset.text, fieldLine, startLine);

    public static Dictionary<string, Dictionary<string, string>> LoadTableByText(string name, string text, int fieldLine, int startLine)
    {
        var table = new Dictionary<string, Dictionary<string, string>>();
        string[] columns = null;
        // Kept: an empty line has no number, but one with a carriage return has.
        foreach ((int i, string line) in text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Index())
        {
            int number = i + 1;
            if (string.IsNullOrWhiteSpace(line)) continue;
            string[] cells = line.Split('\t');
            if (number == fieldLine) columns = Array.ConvertAll(cells, c => c.Trim());
            else if (number >= startLine)
            {
                if (columns is null)
                {
                    Log.Error($"ParseTable fieldCnt null(fieldLine: {fieldLine}), name: {name}");
                    break;
                }
                if (cells.Length == 1 && columns.Length > 1)
                {
                    Log.Error($"这是一个空行,表:{name} , 行:{number}");
                    continue;
                }
                var row = new Dictionary<string, string>();
                foreach ((int column, string title) in columns.Index()) row[title] = column < cells.Length ? cells[column].Trim() : "";
                if (!table.TryAdd(cells[0], row)) Log.Error($"The key stands twice, the first row stays {name} : 键:{cells[0]} , 行:{number}");
            }
        }
        return table;
    }

    /// <summary>"RefSkin" holds the table "skin". The kit's own records are generic, which is no part of their names.</summary>
    public static string NameOf<TRecord>() where TRecord : RefBase => typeof(TRecord).Name.Split('`')[0][3..].ToLowerInvariant();

    /// <returns>Always true: rows that can't be read are left out.</returns>
    public static bool LoadByTable<TKey, TRecord>(Dictionary<TKey, TRecord> records, Dictionary<string, Dictionary<string, string>> table) where TRecord : RefBase, new()
    {
        string name = NameOf<TRecord>();
        int number = FirstRow;
        foreach (Dictionary<string, string> row in table.Values)
        {
            try { LoadGenericLineBySelf(records, row, number); }
            catch (Exception e)
            {
                Log.Exception(e);
                Log.Error($"{name}表第{number}行解析错误 字段填写错误或是枚举不存在或是存在空行");
            }
            number++;
        }
        Log.Info($"LoadTable:<{name}> end !!! cnt:{records.Count}");
        return true;
    }

    /// <summary>Makes a record of a row. It takes the place of an older one with its key.</summary>
    public static void LoadGenericLineBySelf<TKey, TRecord>(Dictionary<TKey, TRecord> records, Dictionary<string, string> row, int line) where TRecord : RefBase, new()
    {
        var record = new TRecord();
        TKey key = KeyOf<TKey>(row.GetValueOrDefault(record.GetFirstKeyName(), ""));
        record.LoadByLine(row, line);
        record.ClearData();
        records[key] = record;
    }

    static TKey KeyOf<TKey>(string text)
    {
        if (typeof(TKey).IsEnum) return (TKey)(RefBase.Member(typeof(TKey), text) ?? throw new FormatException("There is no " + typeof(TKey).Name + " '" + text + "'"));
        if (typeof(TKey) == typeof(int)) return (TKey)(object)(int.TryParse(text, out int number) ? number : 0);
        return typeof(TKey) == typeof(string) ? (TKey)(object)text : default;
    }
}
