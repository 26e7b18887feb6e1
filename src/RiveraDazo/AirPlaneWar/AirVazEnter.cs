using RiveraDazo.Kits;
using vusk;

namespace AirPlaneVaz;

/// <summary>Drag a plane through slow bullets; it shoots by itself, up to the boss.</summary>
public class AirVazEnter : GameEntry<AirVazEnter>, IFTinyNet
{
    /// <summary>From 0 to 1: of the enemies' sounds.</summary>
    public static float bgmVolume = 0.8f;

    protected override string template => LevelEnter.prefabPath + "airplanewargameenter.prefab";

    /// <summary>Everything that flies asks for this in each frame.</summary>
    internal static bool isPlaying => Instance.state == GAME_STATE.PLAYING;

    internal static bool isOver => Instance.state == GAME_STATE.FINISH;

    LevelEnter level => gameObj.GetComponent<LevelEnter>();

    protected override void Begin()
    {
        Persist(gameObj);
        level.SetLoadHandle(loader);
        level.Init(levelId, Commands(), () => state = GAME_STATE.PLAYING);
    }

    protected override void Restart()
    {
        if (gameObj != null) level.ResetLevel();
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    internal void RefuseMissingLevel() => RefuseLevel();

    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(true, 51);
    }
}
