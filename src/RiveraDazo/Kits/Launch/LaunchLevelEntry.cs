using vusk;

namespace RiveraDazo.Kits.Launch;

/// <summary>The entry of a game on this kit whose levels are templates. Each try gets a copy of the open one.</summary>
public abstract class LaunchLevelEntry<TSelf, TLaunch, TCopy> : LaunchEntry<TSelf, TLaunch> where TSelf : class, new() where TLaunch : Launch<TLaunch, TCopy> where TCopy : ILaunchCopy
{
    /// <summary>A switched-off copy of the level's template.</summary>
    public GameObject levelGO;

    /// <summary>With {0} for the level's number.</summary>
    protected abstract string levelPath { get; }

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

    /// <summary>Tells the managers to build the level anew, and shows the main screen.</summary>
    protected abstract void Replay();

    protected override void Restart()
    {
        // In the frame of its opening there is nothing to begin anew.
        if (!gameObj.GetComponent<TLaunch>().isStart) return;
        // What the old run had still to do must not reach the new one.
        WindowMgr<TCopy>.Instance.EndClosings();
        Tweens.StopAll();
        CoDelegator<TCopy>.StopAll();
        Replay();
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
