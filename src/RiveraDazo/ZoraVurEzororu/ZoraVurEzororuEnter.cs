using TinyStaticData;
using vusk;

namespace ZoraVurEzororu;

/// <summary>Defence: buy barracks, drag equal ones together, and keep the waves off your wall.</summary>
public class ZoraVurEzororuEnter : GandryEntry<ZoraVurEzororuEnter>
{
    const string Folder = "riveradazo/zoravurezororu/prefab/ab/";

    /// <summary>Of every effect, and of the level's own sound source. Kept: that one is mute, and a music controller plays instead.</summary>
    public static float soundEffectVolume = 1, bgmVolume = 0;

    // Numbers in the table of texts.
    public const string ClickTheBuyButtonToBuyTheBarracks = "26600001", DragMergeBarracks = "26600002", HintDrag = "26600003", SoldiersOnlyAttackOunLine = "26600004";
    public const string WatchTheEnemyLineOfAttack = "26600005", DoubleClickToUseItem = "26600006", PauseText = "26600007", NextWaveTime = "26600008";
    public const string WaveHits = "26600009", BossHits = "26600010", HintStartGame = "26600011", Buy = "26600012", Level = "26600013", Wave = "26600014";
    public const string ChoosePower = "26600015", ChooseANewPower = "26600016", HintEnemyAttack = "26600017";
    public const string ArmsIntroduction = "26600108", Sale = "26600109", Start = "26600110", Senior = "26600111";

    /// <summary>Kept: the game remembers nothing of its player.</summary>
    public GameData originData;

    public ZoraVurEzororuEnter() => gameType = "266";

    protected override string[] bundles { get; } =
    [
        Folder + "ab_character1.prefab", Folder + "ab_character2.prefab", Folder + "ab_mainscene.prefab",
        Folder + "ab_map1.prefab", Folder + "ab_map2.prefab", Folder + "ab_map3.prefab",
        Folder + "ab_barracks1.prefab", Folder + "ab_barracks2.prefab", Folder + "ab_barracks3.prefab",
        Folder + "ab_objectpool.prefab", Folder + "ab_skill.prefab", Folder + "ab_skill2.prefab",
    ];

    /// <summary>The root that managers hang on.</summary>
    public GameObject root => gameObj;

    protected override bool tellsManagerFirst => true;

    protected override void Load()
    {
        TinyLang.Init();
        base.Load();
    }

    protected override void Begin()
    {
        if (levelId < 1 || levelId > CSVManager.Instance.levelEnemyConfig.Count)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        Dictionary<string, Action> buttons = Commands();
        buttons["Success"] = Success;
        gameObj.GetComponent<LevelEnter>().Init(levelId, buttons);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    protected override void TellManager(bool won) => GameManager.Instance.OnGameOver?.Invoke(won);
}
