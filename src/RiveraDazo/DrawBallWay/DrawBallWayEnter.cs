using RiveraDazo.Kits;
using vusk;

namespace DrawBallWay;

/// <summary>A ball rolls to the right, and the player draws the road under it.</summary>
public class DrawBallWayEnter : GameEntry<DrawBallWayEnter>
{
    /// <summary>What the player is to do, with {0} for the metres to the finish.</summary>
    public string task = "";

    /// <summary>When the first road was begun.</summary>
    public float started;

    protected override float played => Clock.time - started;

    protected override string template => "riveradazo/drawballway/prefab/levelcomponents/lv1.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        LevelEnter.LevelID = levelId;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        if (levelId < 1) RefuseLevel();
        else state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (LevelEnter.Instance != null) LevelEnter.Instance.Refresh();
    }

    public void Success()
    {
        Log.Info("Success");
        End(true);
    }
}
