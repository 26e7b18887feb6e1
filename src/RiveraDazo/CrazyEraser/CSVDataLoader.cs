using RiveraDazo.Kits;

namespace CrazyEraser;

/// <summary>The game brings no table for it.</summary>
public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int LevelID, MinSpeed, MaxSpeed;
    }
}
