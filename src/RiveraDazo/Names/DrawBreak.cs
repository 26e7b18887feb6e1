// What this game does in its own way.
using RiveraDazo.Kits;

namespace DrawBreak;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(System.Collections.Generic.Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int Level, PlayerSpeed, EnemySpeed, BreakForce, CarCount;
    }
}
