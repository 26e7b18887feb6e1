using System.Data;
using System.Globalization;
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Tables as text: a free line, the names, the types, then the rows. Lines with too few or too many cells are left out.</summary>
public class ConfigMgr : VorqMonoSingleton<ConfigMgr>
{
    /// <summary>All cells are texts; the first row holds the types.</summary>
    public DataTable ConvertCSVtoDataTable(string text)
    {
        string[][] rows = text.Split('\n').Skip(1).Select(line => line.Replace("\r", "").Split(',')).ToArray();
        var table = new DataTable { Locale = CultureInfo.InvariantCulture };
        if (rows.Length == 0) return table;
        foreach (string name in rows[0]) table.Columns.Add(name);
        foreach (string[] row in rows.Skip(1).Where(r => r.Length == rows[0].Length)) table.Rows.Add(row);
        return table;
    }

    /// <summary>Gives a row to a script's table, by the names of the columns.</summary>
    public void SetLuaValue(DataTable dataTable, int index, ScriptTable lua)
    {
        if (index == 0)
        {
            Log.Info("index cannot be 0");
            return;
        }
        foreach (DataColumn column in dataTable.Columns)
        {
            string type = (string)dataTable.Rows[0][column], text = (string)dataTable.Rows[index][column];
            object value = type switch
            {
                "int" => int.Parse(text, CultureInfo.InvariantCulture),
                "float" => float.Parse(text, CultureInfo.InvariantCulture),
                "bool" => bool.Parse(text),
                // Lists reach the scripts as they are written.
                "string" or "string[]" or "int[]" or "float[]" or "bool[]" => text,
                _ => null,
            };
            if (value is null) Log.Error(string.Format("not supported type : {0}", type));
            else lua?.Set(column.ColumnName, value);
        }
    }
}
