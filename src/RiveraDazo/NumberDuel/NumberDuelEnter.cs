using RiveraDazo.Kits.Launch;
using vusk;

namespace NumberDuelEnter;

/// <summary>Number duel: swipe from point to point, beat smaller numbers, and stand on their tiles.</summary>
public class NumberDuelEnter : LaunchEntry<NumberDuelEnter, Launch>
{
    const string levelPath = "riveradazo/numberduel/prefab/prefab/level/level{0}.prefab";

    /// <summary>A switched-off copy of the level's template. Each try gets a copy of that.</summary>
    public GameObject levelGO;

    /// <summary>The client gives that of its language.</summary>
    public string start = "Tap to start";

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

    protected override void Begin()
    {
        base.Begin();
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

    public override void Close()
    {
        if (state == GAME_STATE.NONE) return;
        base.Close();
        if (levelGO != null) DestroyNow(levelGO);
        levelGO = null;
    }
}
