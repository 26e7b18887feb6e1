/*
 * Builds a level and saves progress when it ends. Begin refuses a levelId without a board, reads
 * the tables, copies the drawing area and the map, hands both to LevelEnter, and then sets the
 * state to PLAYING. Success and Fail do nothing once the state is FINISH, and otherwise save after
 * the base has run; Reset and Close first take the progress from GameManager through KeepProgress.
 */
using vusk;

namespace DedoDaDazu;

/// <summary>Draw-to-life: one stroke over a board of numbers; the hero who ends no smaller than the giant wins.</summary>
public partial class DedoDaDazuEnter : GandryEntry<DedoDaDazuEnter>
{
    /// <summary>Boards of so many rows lie in the middle of their map, smaller ones beside it.</summary>
    const int LargeBoard = 6;

    static readonly Vector3 smallPlace = new(-1.896f, 0.235f, 0), largePlace = new(0, -1.86f, 0);

    public static string AllTheWeaponsInOneStroke = "一笔画连上所有的武器", TutorialMultiplication = "乘法出现！", TutorialDivision = "小心除法！";
    public static string HintPanelTitle = "提示", RestartGame = "重来一次", Level = "关卡";

    /// <summary>Of the level's own sound source.</summary>
    public static float bgmVolume;

    // For the client, which sets them in the player's language.
    public string strokeText { set => AllTheWeaponsInOneStroke = value; }
    public string timesText { set => TutorialMultiplication = value; }
    public string divisionText { set => TutorialDivision = value; }
    public string hintText { set => HintPanelTitle = value; }
    public string againText { set => RestartGame = value; }
    public string levelText { set => Level = value; }

    public DedoDaDazuEnter() => gameType = "279";

    protected override string[] bundles { get; } =
    [
        "riveradazo/dedodadazu/prefab/ab/ab_mainscene1.prefab", "riveradazo/dedodadazu/prefab/ab/ab_mainscene2.prefab",
        "riveradazo/dedodadazu/prefab/ab/ab_prop1.prefab", "riveradazo/dedodadazu/prefab/ab/ab_prop2.prefab",
    ];

    /// <summary>The root that managers hang on.</summary>
    public GameObject root => gameObj;

    protected override void Begin()
    {
        Persist(gameObj);
        CSVManager tables = CSVManager.Instance;
        // Levels count from 1: with 80 boards, 1 to 80 pass. ReadConfig indexes its lists with
        // levelId - 1, so this check has to come first.
        if (levelId < 1 || levelId > tables.levelDrawAreaCSV.Count)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        // Must run before MapOf is asked, as it fills drawArea, whose row count picks the map.
        tables.ReadConfig();
        GameObject drawArea = Copy(allPrefabs.GetPrefab("DragManager"), smallPlace, Rotation.identity, gameObj.transform);
        int map = MapOf(levelId, tables.drawArea.Count);
        // Map 0 leaves the drawing area where Copy put it.
        if (map > 0) drawArea.transform.localPosition = map == 1 ? smallPlace : largePlace;
        var place = Copy(allPrefabs.GetPrefab("Map" + map), gameObj.transform).GetComponent<MapController>();
        gameObj.GetComponent<LevelEnter>().Init(levelId, place, drawArea.transform);
        state = GAME_STATE.PLAYING;
    }

    /// <summary>
    /// Fewer than 6 rows give map 1 at whatever level; with 6 or more, level 16 gives 2, 17 gives
    /// 3, 33 gives 4 and 65 gives 0.
    /// </summary>
    public static int MapOf(int level, int rows) => rows < LargeBoard ? 1 : level <= 16 ? 2 : level <= 32 ? 3 : level <= 64 ? 4 : 0;

    protected override void TellManager(bool won) => GameManager.Instance.OnGameOver?.Invoke(won);

    public override void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Success();
        SaveData();
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Fail();
        SaveData();
    }

    public override void Reset()
    {
        // KeepProgress saves nothing once gameObj is null, so it runs ahead of the base.
        KeepProgress();
        base.Reset();
    }

    public override void Close()
    {
        KeepProgress();
        base.Close();
    }
}
