// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace BrickTower;

public class Singleton<T> : LazySingleton<T> where T : class, new();

public class LevelEnter : TestPanel;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(System.Collections.Generic.Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int LevelNum, CharacterCount, EnemyBrickGetInterval, EnemyMaxHealth;
    }
}
