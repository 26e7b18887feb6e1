using RiveraDazo.Kits;
using vusk;

namespace YebMultiMaze;

/// <summary>Multiply maze: turn it with the finger, lead the balls through doors that multiply them, fill the bucket.</summary>
public class YebMultiMazeEnter : GameEntry<YebMultiMazeEnter>
{
    public const string Folder = "riveradazo/yebmultimaze/prefab/";

    /// <summary>Seconds in which the bucket shows how the level ended.</summary>
    const float Ending = 2;

    /// <summary>Told at once how the level ends.</summary>
    public event Action<bool> decided;

    protected override string template => Folder + "gamemgr.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        PhysicsSetting.Init();
        base.Open(levelId, loader, messager);
    }

    protected override void Begin() => EnterGame();

    public void EnterGame()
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
    public void Decide(bool won)
    {
        Log.Info(won ? "Success" : "Fail");
        End(won, Ending);
        decided?.Invoke(won);
    }

    public void Success()
    {
        Log.Info("Success");
        End(true);
    }

    public void NoLevel() => RefuseLevel();

    /// <summary>Takes the game away; the client hears nothing of it.</summary>
    public void ExitGame()
    {
        // The balls serve the next opening.
        if (BallFac.Instance != null) BallFac.Instance.ClearAllBall();
        if (gameObj != null) DestroyNow(gameObj);
    }

    public override void Close()
    {
        ExitGame();
        base.Close();
    }
}
