using RiveraDazo.Kits;
using vusk;

namespace DrawBreak;

/// <summary>Draw the frame of a cart from a few strokes, and race it before it falls apart.</summary>
public class DrawBreakEnter : GameEntry<DrawBreakEnter>
{
    const string Folder = "riveradazo/drawbreak/";

    /// <summary>Of all sound effects.</summary>
    public static float effectVolume = 1;

    /// <summary>What the first level says while one draws, and before one drives. The client gives them.</summary>
    public string drawHint = "", raceHint = "";

    public int levelNum => levelId;

    protected override string template => Folder + "prefab/levelcomponents/level_" + (levelId - 1) + ".prefab";

    protected override object[] Result(bool won) => [won, won ? 100 : 50];

    protected override void Load()
    {
        PartLayers.Part();
        FingerGuide.lineP.Clear();
        // The level reads its row as soon as it wakes.
        loader(Folder + "data/drawbreakleveldatatable.csv", table =>
        {
            if (table != null) CSVDataLoader.Instance.LoadCSVData((TextAsset)table);
        });
        base.Load();
    }

    protected override void Begin() => state = GAME_STATE.PLAYING;
    protected override void Missing() => RefuseLevel();

    /// <summary>A race that was won is not run again.</summary>
    public override void Reset()
    {
        GameManager race = GameManager.instance;
        if (race != null)
        {
            if (race.isVictory && race.isVictory1) return;
            race.isVictory = true;
        }
        base.Reset();
    }

    /// <summary>A race that ended during the pause is told of now; one that was over before stays so.</summary>
    public override void Resume()
    {
        GAME_STATE before = state;
        base.Resume();
        if (state == GAME_STATE.PLAYING && GameManager.instance != null && GameManager.instance.isVictory) state = before;
    }

    /// <summary>The race itself calls it; the client opens the next level.</summary>
    public void NextLevel() => Enter(GAME_STATE.PLAYING, "NextLevel");

    public override void Fail()
    {
        if (GameManager.instance != null) GameManager.instance.GameFailed();
        base.Fail();
        // The screen of the race.
        if (gameObj != null) gameObj.transform.GetChild(0).GetChild(0).gameObject.SetActive(false);
    }
}
