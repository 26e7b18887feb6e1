using RiveraDazo.Kits;
using vusk;

namespace ZorarEve;

/// <summary>Paint battle: spray ground and rivals, dive in your own colour, flood the other teams' bases.</summary>
public class ZorarEveEnter : GandryEntry<ZorarEveEnter>
{
    public static string RespawnInString = "重生中...";
    public static string DragToMoveString = "拖拽以移动", PaintEnemyToKillString = "使用染料\n杀死敌人", SwimUnderPipeString = "从障碍物下游过去", FillTheTurretString = "填满炮塔", FillTheTowerString = "填满基地";
    public static string LevelTitle = "level", TowerBeAttack = "基地受到攻击";

    /// <summary>Beside the arrow to the dive button.</summary>
    public static string DiveHint = "潜入自己的颜色！";

    /// <summary>Layers of the templates.</summary>
    const int Ground = 13, Fences = 15, Balls = 16, Shards = 17;

    /// <summary>Of every effect.</summary>
    public static float soundEffectVolume = 1;

    /// <summary>Kept only: the game has no music of its own.</summary>
    public static float bgmVolume;

    // For the client, which sets them in the player's language.
    public string respawnText { set => RespawnInString = value; }
    public string moveText { set => DragToMoveString = value; }
    public string fightText { set => PaintEnemyToKillString = Lines(value); }
    public string swimText { set => SwimUnderPipeString = Lines(value); }
    public string turretText { set => FillTheTurretString = Lines(value); }
    public string towerText { set => FillTheTowerString = Lines(value); }
    public string levelText { set => LevelTitle = value; }
    public string alarmText { set => TowerBeAttack = value; }
    public string diveText { set => DiveHint = value; }

    /// <summary>Nothing fills it.</summary>
    public GameData originData;

    protected override string[] bundles { get; } =
    [
        .. new[]
        {
            "audiomanager", "character", "characterdieeffect_killnotification", "tower_turret_watersplashedinalldirectionseffect_splasheffect_audiosource", "towerexplode",
            "map/zorarevemainscene", "turretbullet", "map/tutorialmap", "map/twoteammap123_threeteammap12_fourteammap12", "canvas",
        }.Select(name => "riveradazo/zorareve/prefab/ab/" + name + ".prefab"),
    ];

    protected override string template => "ZorarEveMainScene";

    /// <summary>The level that managers hang on.</summary>
    public GameObject root => gameObj;

    /// <summary>A text of one line in "game.txt" says with "\n" where another one begins.</summary>
    static string Lines(string text) => text.Replace("\\n", "\n");

    protected override void Begin()
    {
        // Balls fly over the water that stops fighters, and shards touch the ground alone.
        Physics.SetLayersTouch(Fences, Balls, false);
        for (int layer = 0; layer < 32; layer++) Physics.SetLayersTouch(Shards, layer, layer == Ground);
        var level = gameObj.GetComponent<LevelEnter>();
        if (!level.ReadConfig(levelId))
        {
            RefuseLevel();
            return;
        }
        string map = LevelEnter.MapOf(level.levelConfig2Data.MAPID);
        Copy(allPrefabs.GetPrefab(map), level.transform).name = map;
        level.Init(levelId);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    protected override void Restart()
    {
        base.Restart();
        // The files may still be on their way.
        if (WaitLoaderNumber > 0) state = GAME_STATE.LOADING;
    }

    protected override void TellManager(bool won) => GameManager.Instance.OnGameOver?.Invoke(won);
}
