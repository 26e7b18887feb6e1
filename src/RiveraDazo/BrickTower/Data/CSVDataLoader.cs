// What this game does in its own way.
using RiveraDazo.Kits;

namespace BrickTower;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(System.Collections.Generic.Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int LevelNum, CharacterCount, EnemyBrickGetInterval, EnemyMaxHealth;
    }
}
