using System.Globalization;
using RiveraDazo.Kits.Gandry;
using TinyStaticData;

namespace DedoDaDazu;

/// <summary>The tables of the game, and the rows of the level that is played.</summary>
public class CSVManager : GandryMonoSingleton<CSVManager>
{
    // Both tables of a level have a heading, and a label in each row.
    const int FirstRow = 1, Rows = 9, FirstCell = 1, Cells = 9;

    /// <summary>In the first row of a board: the enemy's number.</summary>
    const int EnemyCell = 11;

    public TextAsset levelConfigCSV;
    [NotStored] public LevelConfigCSVType levelConfigs;

    /// <summary>A board for each level.</summary>
    public List<TextAsset> levelDrawAreaCSV = new();
    [NotStored] public List<List<PropName>> drawArea = new();

    /// <summary>The solution of each level.</summary>
    public List<TextAsset> levelHintCSV = new();

    /// <summary>Which step of the solution a box is; -1 for those off the stroke.</summary>
    [NotStored] public List<List<int>> levelHint = new();
    public TextAsset NumericalItemsComparisonCSV;
    [NotStored] public List<NumericalItemsComparisonCSVType> numericalItemsComparisonCsvType = new();
    public TextAsset CharacterNameModelComparisonCSV;
    [NotStored] public List<CharacterNameModelComparisonCSVType> characterNameModelComparisonCsvTypes = new();
    public TextAsset GameConfigCSV;
    [NotStored] public GameConfigCSVType gameConfig;
    public TextAsset langCSV;

    static int level => DedoDaDazuEnter.Instance.levelId - 1;

    public void ReadConfig()
    {
        TinyLang.Init();
        TinyLang.ParserLangText(langCSV.text);
        ReadLevelConfig(levelConfigCSV);
        ReadNumericalItemsComparisonCSV(NumericalItemsComparisonCSV);
        ReadCharacterNameModelComparisonCSV(CharacterNameModelComparisonCSV);
        ReadLevelDrawAreaConfig(levelDrawAreaCSV[level]);
        ReadLevelHintConfig(levelHintCSV[level]);
        ReadGameConfig(GameConfigCSV);
    }

    /// <summary>Rows count by their place; nothing reads their number.</summary>
    public void ReadLevelConfig(TextAsset table) => levelConfigs = ParseCsv<LevelConfigCSVType>(table.text)[level];

    public void ReadNumericalItemsComparisonCSV(TextAsset table) => numericalItemsComparisonCsvType = ParseCsv<NumericalItemsComparisonCSVType>(table.text);
    public void ReadCharacterNameModelComparisonCSV(TextAsset table) => characterNameModelComparisonCsvTypes = ParseCsv<CharacterNameModelComparisonCSVType>(table.text);
    public void ReadGameConfig(TextAsset table) => gameConfig = ParseCsv<GameConfigCSVType>(table.text)[0];

    public void ReadLevelDrawAreaConfig(TextAsset table)
    {
        levelConfigs.EnemyATK = int.Parse(table.text.Split('\n')[FirstRow].Split(',')[EnemyCell], CultureInfo.InvariantCulture);
        drawArea = ReadBoard(table.text, Props);
    }

    public void ReadLevelHintConfig(TextAsset table) => levelHint = ReadBoard<int>(table.text, cell => [int.TryParse(cell, CultureInfo.InvariantCulture, out int step) ? step : -1]);

    /// <summary>Empty cells take no place, and rows without a value are left out.</summary>
    static List<List<T>> ReadBoard<T>(string text, Func<string, IEnumerable<T>> read) =>
        [.. text.Split('\n').Skip(FirstRow).Take(Rows).Where(line => line.Length > 0)
            .Select(line => line.Split(',')[FirstCell..(FirstCell + Cells)].Where(cell => cell.Length > 0).SelectMany(read).ToList()).Where(row => row.Count > 0)];

    /// <summary>A code that several rows share stands for all of them, side by side.</summary>
    IEnumerable<PropName> Props(string code) => int.TryParse(code, CultureInfo.InvariantCulture, out int number) && number == 0
        ? [levelConfigs.PlayerName]
        : numericalItemsComparisonCsvType.Where(row => row.Number == code).Select(row => row.PropName);

    /// <summary>Texts come in the player's language already.</summary>
    public string GetLang(string text) => text;

    public List<T> ParseCsv<T>(string text) where T : new() => GandryTable<GandryCopy>.ParseCsv<T>(text);
    public void SetPropertyValue<T>(T row, string propertyName, string propertyValue) => GandryTable<GandryCopy>.SetPropertyValue(row, propertyName, propertyValue);
}
