using RiveraDazo.Kits;
using vusk;

namespace PimzoParkInc;

/// <summary>Parking jam: swipe the cars out of a full yard, each only when nothing is in its way.</summary>
public class PimzoParkIncEnter : GameEntry<PimzoParkIncEnter>
{
    /// <summary>What the game told last.</summary>
    public object[] finishArgs;

    /// <summary>Before the level's number, in the player's language.</summary>
    public string levelWord = "LEVEL";

    protected override string template => "riveradazo/pimzoparkinc/prefab/parkinc.prefab";
    protected override bool pauseStopsTime => true;

    protected override object[] Result(bool won) => won ? [true, true, 100] : [false, false, 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        finishArgs = null;
        // The town and the cars do not lie below the main template, and would stay beside the new ones.
        EndGame();
        GameController.ActualLevelId = levelId - 1;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        Persist(gameObj);
        var game = gameObj.GetComponentInChildren<GameController>();
        if (game.levelDatabase.GetLevel(GameController.ActualLevelId) == null)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        GameController.messager = OnMessage;
        state = GAME_STATE.PLAYING;
    }

    void OnMessage(object[] args)
    {
        finishArgs = args;
        bool won = (bool)args[0];
        Log.Info(won ? "Win" : "Fail");
        End(won);
    }

    protected override void Restart()
    {
        finishArgs = null;
        if (gameObj == null)
        {
            base.Restart();
            return;
        }
        gameObj.SetActive(true);
        GameController.ReplayLevel();
    }

    public override void Resume()
    {
        if (gameObj != null) gameObj.SetActive(true);
        base.Resume();
    }

    public override void Suspend()
    {
        if (gameObj != null) gameObj.SetActive(false);
        base.Suspend();
    }

    public override void Close()
    {
        EndGame();
        base.Close();
    }

    void EndGame()
    {
        if (gameObj == null) return;
        GameAudioController.ReleaseStreams();
        LevelPoolHandler.DeleteMovablePools();
        LevelPoolHandler.DeleteObstaclePools();
        foreach (string name in new[] { "[PooledObjects]", "Environment1(Clone)" })
            if (GameObject.Find(name).Exists(out GameObject left)) DestroyNow(left);
        GameAudioController.Reset();
        DestroyNow(gameObj);
    }
}
