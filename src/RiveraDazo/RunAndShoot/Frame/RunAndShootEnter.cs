using Ostrel.Script;
using vusk;

namespace RunAndShootEnter;

/// <summary>Run a road of monsters and traps: tap to strike, swipe down to step back from a blow.</summary>
public partial class RunAndShootEnter : RunAndShootSingleton<RunAndShootEnter>, IGoesBack
{
    protected override string template => "riveradazo/runandshoot/scenes/game.prefab";

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 0];

    protected override void Begin()
    {
        // Its launch component has woken with the copy; it starts in the next frame.
        gameObj.GetComponent<RunAndShootLevelEnter>().Init(levelId, Commands());
        Surroundings.fog = true;
        Surroundings.fogKind = FogKind.Linear;
        if (Launch.Instance.HasLevel(levelId)) state = GAME_STATE.PLAYING;
        else RefuseLevel();
    }

    protected new Dictionary<string, Action> Commands()
    {
        Dictionary<string, Action> commands = base.Commands();
        (commands["Resume"], commands["Finish"]) = (Resume, Finish);
        return commands;
    }

    /// <summary>Closes an open panel, then the pause: the run goes on.</summary>
    public bool GoBack() => gameObj != null && BackKey.Press();

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public override void Reset()
    {
        Settle();
        base.Reset();
    }

    void Settle()
    {
        if (gameObj != null && gameObj.GetComponentInChildren<RunEnd>().Exists(out RunEnd end)) end.Settle();
    }

    public override void Close()
    {
        Settle();
        Surroundings.fog = false;
        // Else the next opening would register its timers beside those of this one.
        UpdataMgr.End();
        SDKControl.End();
        base.Close();
    }
}
