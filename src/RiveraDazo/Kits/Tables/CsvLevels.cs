namespace RiveraDazo.Kits;

/// <summary>Reads the plain level tables of some games: lines end with CR LF, nothing is quoted.</summary>
public abstract class CsvLevels<TSelf, TRow> : LazySingleton<TSelf> where TSelf : class, new() where TRow : CsvRow
{
    /// <summary>All rows read so far. Reading a table again adds its rows again.</summary>
    public List<TRow> CSVDataList = new();

    /// <remarks>Kept: what follows the last line end is no row.</remarks>
    public void LoadCSVData(TextAsset cvsObject)
    {
        string[] lines = cvsObject.text.Split('\r');
        string[] names = lines[0].Split(',');
        for (int i = 1; i < lines.Length - 1; i++)
        {
            string[] values = lines[i].Split(',');
            var row = new Dictionary<string, string>();
            for (int column = 0; column < names.Length; column++) row.Add(names[column], values[column]);
            CSVDataList.Add((TRow)Activator.CreateInstance(typeof(TRow), row));
        }
    }
}
