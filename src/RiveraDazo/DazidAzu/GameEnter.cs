using RiveraDazo.Kits;
using vusk;

namespace DazidAzu;

/// <summary>Size-switch runner: a slider makes him tiny and fast, or huge and strong, just as the road asks for it.</summary>
public class GameEnter : GameEntry<GameEnter>, IFTinyNet
{
    /// <summary>A factor for all sounds.</summary>
    public static float effectVolume = 1;

    /// <summary>Why a run was lost; the client gives them in its language.</summary>
    public string tooLate = "", fallen = "", stuck = "", beaten = "";

    /// <summary>As the clock at the top counts it: from the first move, and not while a guide explains.</summary>
    protected override float played => LevelMgr.Instance != null ? LevelMgr.Instance.raceTime : 0;

    protected override string template => "riveradazo/dazidazu/prefab/levelcomponents/" + levelId + ".prefab";

    protected override void Load()
    {
        LoadTexts("dazidazu");
        base.Load();
    }

    protected override void Missing() => RefuseLevel();

    protected override void Begin()
    {
        gameObj.GetComponent<LevelMgr>().Init(levelId);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    protected override void Restart()
    {
        if (gameObj != null) gameObj.GetComponent<LevelMgr>().Restart();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(true, 51);
    }
}
