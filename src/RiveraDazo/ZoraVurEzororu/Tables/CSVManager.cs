using System.Globalization;
using System.Text.RegularExpressions;
using RiveraDazo.Kits.Gandry;
using TinyStaticData;

namespace ZoraVurEzororu;

/// <summary>The tables of the game, and the rows of the level that is played.</summary>
// Others ask for its rows while they wake.
[ClassOrder(-50)]
public class CSVManager : GandryMonoSingleton<CSVManager>
{
    public TextAsset characterAttributesCSV;
    [NotStored] public List<characterAttributesCSVType> characterAttributesCSVType = new();

    /// <summary>The waves of each level.</summary>
    public List<TextAsset> levelEnemyConfig = new();
    [NotStored] public List<LevelEnemyConfigCSVType> LevelEnemyConfigCsvTypes = new();
    public TextAsset SkillEnemyConfig;
    [NotStored] public List<Skill> SkillConfigList = new();
    public TextAsset barracksConfig;
    [NotStored] public List<BarracksConfigCSVType> barrackseConfigList = new();
    public TextAsset levelConfigCSV;

    /// <summary>Of the level that is played.</summary>
    [NotStored] public LevelConfigCSVType levelConfig = new();
    public TextAsset langCSV;

    static int level => ZoraVurEzororuEnter.Instance.levelId - 1;

    public override void Awake()
    {
        base.Awake();
        TinyLang.ParserLangText(langCSV.text);
        ReadCharacterAttributesConfig(characterAttributesCSV);
        // The game refuses a level that is not there, once it has a root.
        if (level >= 0 && level < levelEnemyConfig.Count) ReadLevelWaveConfig(levelEnemyConfig[level]);
        ReadSkillConfig(SkillEnemyConfig);
        ReadBarrackConfig(barracksConfig);
        ReadLevelConfig(levelConfigCSV);
    }

    public void ReadCharacterAttributesConfig(TextAsset table) => characterAttributesCSVType = ParseCsv<characterAttributesCSVType>(table.text);
    public void ReadLevelWaveConfig(TextAsset table) => LevelEnemyConfigCsvTypes = ParseCsv<LevelEnemyConfigCSVType>(table.text);

    public void ReadSkillConfig(TextAsset table)
    {
        SkillConfigList = ParseCsv<Skill>(table.text);
        foreach (Skill row in SkillConfigList) (row.powerShowName, row.powerDescription) = (GetLang(row.powerShowName), GetLang(row.powerDescription));
    }

    public void ReadBarrackConfig(TextAsset table)
    {
        barrackseConfigList = ParseCsv<BarracksConfigCSVType>(table.text);
        foreach (BarracksConfigCSVType row in barrackseConfigList) (row.ShowName, row.IntroductionContent) = (GetLang(row.ShowName), GetLang(row.IntroductionContent));
    }

    /// <summary>Rows count by their place; nothing reads their number.</summary>
    public void ReadLevelConfig(TextAsset table) => levelConfig = ParseCsv<LevelConfigCSVType>(table.text).ElementAtOrDefault(level) ?? levelConfig;

    /// <summary>A text by its number, in the player's language. "\n" in the table begins a line.</summary>
    public string GetLang(string id) => Regex.Unescape(TinyLang.Get(int.Parse(id, CultureInfo.InvariantCulture)));

    public List<T> ParseCsv<T>(string text) where T : new() => GandryTable<GandryCopy>.ParseCsv<T>(text);
    public void SetPropertyValue<T>(T row, string propertyName, string propertyValue) => GandryTable<GandryCopy>.SetPropertyValue(row, propertyName, propertyValue);
}
