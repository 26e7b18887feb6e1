/*
 * Reads the two tables of the game and sets the level up from them. Init asks the loader for the
 * level table; when that arrives, it picks the row of its level and asks for the character table,
 * whose arrival fills both waves, creates the plane and chooses the boss. The loader must be set
 * before Init, since both tables come through it. The waves and the level's row stay in fields
 * from which the level's update later draws enemies.
 */
namespace AirPlaneVaz;

partial class LevelEnter
{
    const string WaveEnemy = "1";

    /// <summary>By their numbers.</summary>
    readonly Dictionary<int, LevelData> allLevelConfig = new();
    readonly Dictionary<int, CharacterData> allCharacterConfig = new();

    /// <summary>Templates of the enemies that come first, and of those that come later.</summary>
    Dictionary<int, GameObject> preEnemyPrefabDict = new(), enemyPrefabDict = new();

    LevelData _levelData;
    int _levelID;

    /// <summary>
    /// Parsed at each call, so the table must hold a number here; an empty text throws.
    /// </summary>
    bool hasBoss => int.Parse(_levelData.Boss) != 0;

    public void SetLoadHandle(Action<string, Action<EngineObject>> loader) => loadHandle = loader;

    /// <param name="buttons">Not used: the level has no controls of its own.</param>
    /// <param name="callback">The table is read, and the level begins.</param>
    public void Init(int levelID, Dictionary<string, Action> buttons, Action callback)
    {
        gameProgress.value = 0;
        _levelID = levelID;
        // Add throws on a number it already has, so a second Init needs an empty dictionary, and
        // two rows may not share a level number.
        allLevelConfig.Clear();
        LoadTable<LevelDataRoot>(levelConfigPath, "Load Level Config Failed", table =>
        {
            foreach (LevelData level in table.LevelConfig) allLevelConfig.Add(int.Parse(level.Level), level);
            if (!allLevelConfig.TryGetValue(levelID, out _levelData))
            {
                game.RefuseMissingLevel();
                return;
            }
            hint.SetActive(levelID == 1);
            LoadCharacterConfig();
            InitCurLevel();
            ChooseBackground();
            callback();
        });
    }

    void LoadTable<T>(string path, string complaint, Action<T> arrived) where T : class, new() => loadHandle(path, asset =>
    {
        // Anything but a text, null included, is only logged: the next step does not run, so
        // without the level table the level never begins.
        if (asset is TextAsset textAsset) arrived(RecordJson.Read<T>(textAsset.text));
        else Log.Error(complaint);
    });

    void InitCurLevel()
    {
        _maxEnemyNum = int.Parse(_levelData.EnemyNum);
        _levelTime = int.Parse(_levelData.Time);
        // Time fills 1 and the boss's lost health another 1: half the time gives 25 percent with a
        // boss, 50 without.
        gameProgress.maxValue = hasBoss ? 2 : 1;
    }

    void ChooseBackground() => background.ChangeBackground(int.Parse(_levelData.BackgroundId));

    void LoadCharacterConfig()
    {
        allCharacterConfig.Clear();
        LoadTable<CharacterDataRoot>(characterConfigPath, "Load Character Config Failed", table =>
        {
            foreach (CharacterData character in table.characterConfig) allCharacterConfig.Add(int.Parse(character.ID), character);
            LoadLevelResource(_levelID);
        });
    }

    void LoadLevelResource(int level)
    {
        _levelData = allLevelConfig[level];
        preEnemyPrefabDict = FindTemplates(_levelData.PreEnemy);
        enemyPrefabDict = FindTemplates(_levelData.Enemy);
        // Takes the plane's health from the row chosen above, so it must come after it.
        GenerateCharacter();
        if (!hasBoss || !allCharacterConfig.TryGetValue(int.Parse(_levelData.Boss), out CharacterData boss)) return;
        GameObject template = ResBossList.ElementAtOrDefault(int.Parse(boss.enemyResIndex));
        if (template != null && bossPrefab == null) bossPrefab = template;
        else Log.Error("Can't transform object to GameObject");
    }

    /// <summary>
    /// An unknown number throws, while a character of another type or without a template is logged
    /// and left out. Repeats count once: "3,3,5" gives two entries, equally likely to be drawn. An
    /// empty wave brings no enemies.
    /// </summary>
    Dictionary<int, GameObject> FindTemplates(string wave)
    {
        var found = new Dictionary<int, GameObject>();
        foreach (int id in wave.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse))
        {
            CharacterData character = allCharacterConfig[id];
            if (character.enemyType != WaveEnemy)
            {
                Log.Error(" invalid enemy id ");
                continue;
            }
            // An index outside the list gives null instead of throwing.
            GameObject template = ResEnemyList.ElementAtOrDefault(int.Parse(character.enemyResIndex));
            if (template == null) Log.Error("Can't transform object to GameObject");
            else found[id] = template;
        }
        return found;
    }

    /// <summary>"1_20,2_10" says that item 1 falls with a chance of 20 percent, and item 2 with 10. The level adds to each.</summary>
    Dictionary<int, float> GetDropItem(string list)
    {
        var chances = new Dictionary<int, float>();
        foreach (string entry in list.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = entry.Split('_');
            // With a DropAdd of 5, "1_20" stores 25 for item 1; a later entry for the same item
            // replaces it.
            if (parts.Length == 2) chances[int.Parse(parts[0])] = float.Parse(_levelData.DropAdd) + float.Parse(parts[1]);
            else Log.Error("Error, invalid dorp item tabel");
        }
        return chances;
    }
}
