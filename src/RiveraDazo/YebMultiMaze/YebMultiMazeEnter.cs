using RiveraDazo.Kits;
using vusk;

namespace YebMultiMaze;

/// <summary>Multiply maze: turn it with the finger, lead the balls through doors that multiply them, fill the bucket.</summary>
public class YebMultiMazeEnter : GameEntry<YebMultiMazeEnter>
{
    public const string Folder = "riveradazo/yebmultimaze/prefab/";

    /// <summary>Seconds in which the bucket shows how the level ended.</summary>
    const float Ending = 2;

    protected override string template => Folder + "gamemgr.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        PhysicsSetting.Init();
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        SaveData.Instance.Level = levelId;
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (GameMgr.Instance != null) GameMgr.Instance.SetInitStatus();
        else base.Restart();
    }

    /// <summary>The level is decided; the client hears of it once its ending was seen.</summary>
    public void Decide(bool won) => End(won, Ending);

    public void Success() => End(true);

    public void NoLevel() => RefuseLevel();

    public override void Close()
    {
        // The balls serve the next opening.
        if (BallFac.Instance != null) BallFac.Instance.ClearAllBall();
        base.Close();
    }
}
