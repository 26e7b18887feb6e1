using RiveraDazo.Kits;
using vusk;

namespace DrawPunchEnter;

/// <summary>The brawler: a swipe throws the boxer across the ring, fist first; circles and triangles are his special blows.</summary>
public class DrawPunchEnter : GameEntry<DrawPunchEnter>
{
    /// <summary>Below it lie the templates of everything that the game makes.</summary>
    public GameObject poolGO;

    public int maxLevel = 30;

    public int levelID => levelId;

    // The client gives those of its language.
    public string level = "Level {0}", fight = "FIGHT!", iron = "Iron skin", gloves = "Big gloves", weapon = "A weapon";
    public string win = "YOU WIN!", loss = "YOU FAILED!", next = "Next", again = "Restart";

    public string Text(Words words) => words switch
    {
        Words.Level => string.Format(level, LevelMgr.Instance.LogLevel), Words.Fight => fight, Words.Iron => iron, Words.Gloves => gloves, _ => weapon,
    };

    protected override string template => "riveradazo/drawpunch/prefab/levelcomponents/minigame.prefab";

    protected override object[] Result(bool won) => won ? [true, true, 0] : [false, false, 51];

    protected override void Loaded(EngineObject asset)
    {
        // Opened once more: the managers let go of the old ring before it is destroyed.
        if (gameObj != null) gameObj.GetComponent<Launch>().Clear();
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        poolGO = gameObj.transform.Find("Pool").gameObject;
        (LaunchCopy.pool, LaunchCopy.loader) = (poolGO, loader);
        state = GAME_STATE.PLAYING;
        // 0 is the last ring, and past that the later ones come again.
        if (levelID < 0) RefuseLevel();
    }

    protected override void Restart() => Send.SendMsg(SendType.RestartGame);

    public void Finish()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Finish");
        End(true);
    }

    public override void Suspend() => state = GAME_STATE.SUSPEND;

    public override void Fail()
    {
        if (state != GAME_STATE.FINISH) base.Fail();
    }

    public void ClearData()
    {
        loader = LaunchCopy.loader = null;
        if (gameObj != null) gameObj.GetComponent<Launch>().Clear();
        Bundles.FreeUnused();
    }

    public override void Close()
    {
        if (state == GAME_STATE.NONE) return;
        ClearData();
        base.Close();
        LaunchCopy.pool = poolGO = null;
    }
}
