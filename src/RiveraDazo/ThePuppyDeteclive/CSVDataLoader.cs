/*
 * Declares four whole numbers for a level row and leaves the loading to CsvLevels.
 */
using RiveraDazo.Kits;

namespace ThePuppyDeteclive;

public class CSVDataLoader : CsvLevels<CSVDataLoader, CSVDataLoader.CSVABData>
{
    public class CSVABData(Dictionary<string, string> paramters) : CsvRow(paramters)
    {
        public int LevelNum, CharacterCount, EnemyBrickGetInterval, EnemyMaxHealth;
    }
}
