using RiveraDazo.Kits;

namespace DrawLinesToEscape;

/// <summary>The pace of each level, as its author wanted it. No rule reads it yet.</summary>
public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(System.Collections.Generic.Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int LevelID, MinSpeed, MaxSpeed;
    }
}
