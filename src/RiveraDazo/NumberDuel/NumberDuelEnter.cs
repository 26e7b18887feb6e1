using RiveraDazo.Kits;
using vusk;

namespace NumberDuelEnter;

/// <summary>Number duel: swipe from point to point, beat smaller numbers, and stand on their tiles.</summary>
public class NumberDuelEnter : GameEntry<NumberDuelEnter>
{
    const string levelPath = "riveradazo/numberduel/prefab/prefab/level/level{0}.prefab";

    /// <summary>A switched-off copy of the level's template. Each try gets a copy of that.</summary>
    public GameObject levelGO;

    /// <summary>Below it lie the templates of everything that the game makes.</summary>
    public GameObject poolGO;

    /// <summary>The client gives that of its language.</summary>
    public string start = "Tap to start";

    public int levelID => levelId;

    protected override string template => "riveradazo/numberduel/prefab/levelcomponents/minigame.prefab";

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 0];

    protected override void Load() => loader(string.Format(levelPath, levelId), level =>
    {
        if (levelGO != null) DestroyNow(levelGO);
        levelGO = null;
        if (level is GameObject found)
        {
            levelGO = Copy(found);
            levelGO.SetActive(false);
        }
        base.Load();
    });

    protected override void Loaded(EngineObject asset)
    {
        // Opened once more: the managers let go of the old board before it is destroyed.
        if (gameObj != null) gameObj.GetComponent<Launch>().Clear();
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        poolGO = gameObj.transform.Find("Pool").gameObject;
        (LaunchCopy.pool, LaunchCopy.loader) = (poolGO, loader);
        state = GAME_STATE.PLAYING;
        if (levelGO == null) RefuseLevel();
    }

    protected override void Restart()
    {
        // In the frame of its opening there is nothing to begin anew.
        if (!gameObj.GetComponent<Launch>().isRunning) return;
        WindowMgr.Instance.EndClosings();
        Tweens.StopAll();
        CoDelegator.StopAll();
        Send.SendMsg(SendType.Replay);
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    public void Finish() => End(true);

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
        if (levelGO != null) DestroyNow(levelGO);
        LaunchCopy.pool = poolGO = levelGO = null;
    }
}
