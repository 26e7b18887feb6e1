using System.Globalization;
using System.IO;
using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>A level's numbers and grid, and the templates that a grid may name.</summary>
public class XueRenData : LevelPart<XueRenData>
{
    [NotStored] public List<List<string>> m_levelData = [], m_curLevelData = [];

    /// <summary>The level's row of "cfg_blood": 1 the snowman's life, 2 his damage; for enemies of kind N 3N their life, 3N + 1 damage, 3N + 2 speed.</summary>
    [NotStored] public List<float> m_curCfgData = [];
    [NotStored] public List<int> m_allWaveList = [];
    [NotStored] public int m_bossWave;

    public TextAsset m_cfgBloodAsset;

    /// <summary>From level 1.</summary>
    public TextAsset[] m_levelAsset;

    /// <summary>All that a grid or the game may name. Of two with one name the later counts.</summary>
    public GameObject[] m_enemyArray;

    readonly Dictionary<string, GameObject> m_enemyDic = [];

    public override void Awake()
    {
        base.Awake();
        foreach (GameObject one in m_enemyArray) m_enemyDic[one.name] = one;
    }

    public bool HasLevel(int levelId) => levelId >= 1 && levelId <= m_levelAsset.Length;

    public GameObject GetEnemyObj(string name) => m_enemyDic.GetValueOrDefault(name);

    public float GetCfgData(int column)
    {
        if (column >= 0 && column < m_curCfgData.Count) return m_curCfgData[column];
        Log.Error(string.Format(CultureInfo.InvariantCulture, "cfg_blood {0}列数据错误", column));
        return 1;
    }

    public void InitLevelData(int levelId, Action callback)
    {
        m_curCfgData = GetDataArray<float>(ParseCSVOneRow(m_cfgBloodAsset.text, levelId), ',');
        m_levelData = ParseCSV(m_levelAsset[levelId - 1].text, 0);
        callback?.Invoke();
    }

    /// <summary>The same from loose files beside the program, for who tries levels out.</summary>
    public void ReadCsv(int levelId, Action callback)
    {
        m_curCfgData = GetDataArray<float>(ParseCSVOneRow(File.ReadAllText(Path.Combine(Folders.package, "cfg_blood.csv")), levelId), ',');
        m_levelData = ParseCSV(File.ReadAllText(Path.Combine(Folders.package, "level" + levelId.ToString(CultureInfo.InvariantCulture) + ".csv")), 0);
        callback?.Invoke();
    }

    /// <param name="row">From 0, the heading.</param>
    public static string ParseCSVOneRow(string text, int row) => text.Split('\n')[row].Replace("\r", "");

    /// <summary>Lines without any character are left out; a line of commas stays, as a row of empty cells.</summary>
    public static List<List<string>> ParseCSV(string text, int beginParseRow) =>
        [.. text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(beginParseRow).Select(line => line.Replace("\r", "").Split(',').ToList())];

    /// <summary>Empty parts are left out, and so are those that cannot be read: what follows them moves up.</summary>
    public static List<T> GetDataArray<T>(string text, char separator) where T : IParsable<T>
    {
        var read = new List<T>();
        foreach (string part in text.Replace("\r", "").Split(separator, StringSplitOptions.RemoveEmptyEntries))
            if (T.TryParse(part, CultureInfo.InvariantCulture, out T value)) read.Add(value);
            else Log.Error(string.Format(CultureInfo.InvariantCulture, "string类型转{0}失败：{1}", typeof(T), part));
        return read;
    }
}
