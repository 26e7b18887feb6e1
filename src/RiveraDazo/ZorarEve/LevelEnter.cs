namespace ZorarEve;

/// <summary>The level on its root: its rows of the tables, and what is placed for it.</summary>
public class LevelEnter : Component
{
    /// <summary>Lines of the tables before that of level 1.</summary>
    const int HeadLines = 2;

    static readonly string[] maps = ["TutorialMap", "TwoTeamMap1", "TwoTeamMap2", "TwoTeamMap3", "ThreeTeamMap1", "ThreeTeamMap2", "FourTeamMap1", "FourTeamMap2"];

    public TextAsset levelConfigTextAsset, levelConfig2TextAsset;
    public LevelConfigData levelConfigData;
    public LevelConfig2Data levelConfig2Data;

    public static string MapOf(int id) => maps[id - 1];

    /// <returns>False where the tables have no such level.</returns>
    public bool ReadConfig(int levelId)
    {
        if (Row(levelConfigTextAsset, levelId) is not [int id, int npcHp, int playerHp, int time, ..] || Row(levelConfig2TextAsset, levelId) is not [_, int map, int characters, int turrets, int teams, ..]) return false;
        levelConfigData = new() { ID = id, NPCHP = npcHp, PlayerHP = playerHp, Time = time };
        levelConfig2Data = new() { ID = id, MAPID = map, TeamCharacterNumber = characters, TurretNumber = turrets, TeamNumber = teams };
        return true;
    }

    static int[] Row(TextAsset table, int levelId)
    {
        string[] lines = table.text.Split('\n');
        int at = levelId + HeadLines - 1;
        return levelId < 1 || at >= lines.Length || lines[at].Length == 0 ? [] : Array.ConvertAll(lines[at].Split(','), int.Parse);
    }

    public void Init(int levelId)
    {
        Copy(ZorarEveEnter.allPrefabs.GetPrefab("AudioManager"), transform);
        GameObject screen = Copy(ZorarEveEnter.allPrefabs.GetPrefab("Canvas"), transform);
        GameManager manager = GameManager.Instance;
        manager.uiCamera = screen.GetComponentInChildren<Camera>();
        manager.levelTime = levelConfigData.Time;
        manager.IsTutorialLevel = levelId == 1;
        GamePanel panel = UIManager.Instance.gamePanel;
        panel.levelTitleText.text = ZorarEveEnter.LevelTitle;
        panel.levelNumberText.text = levelId.ToString();
    }

    /// <summary>Bots find their way over what stands now, bases and turrets too.</summary>
    public void SetStarCace() => GetComponentInChildren<NavigationSurface>().Build();
}
