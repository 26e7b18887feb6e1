using RiveraDazo.Kits;

namespace DrawBreak;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        /// <summary>Top speeds of the two carts, the pull that drawn joints bear, and the ink.</summary>
        public int Level, PlayerSpeed, EnemySpeed, BreakForce, CarCount;
    }
}
