using Pellmark.Comp;
using RiveraDazo.Kits;
using vusk;

namespace BrickRunnerEnter;

/// <summary>Swipe: a small man slides until something stops him, picks up boards and lays them over the water.</summary>
public class BrickRunnerEnter : GameEntry<BrickRunnerEnter>
{
    /// <summary>Said when no board can be taken. "game.txt" has it in the client's language.</summary>
    public string emptyText = "";

    /// <summary>Said at a bridge that is longer than his boards last; {0} is how many are missing.</summary>
    public string needText = "";

    protected override string template => "riveradazo/brickrunner/prefab/br1.prefab";
    protected override object[] Result(bool won) => won ? [true, true, 100] : [false, false, 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // One step a frame, or he passes a gap between two.
        Clock.fixedDeltaTime = 1 / 60f;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        if (levelId < 1)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<BrickRunnerLevelEnter>().Init(levelId, Commands());
        state = GAME_STATE.PLAYING;
    }

    public override void Fail()
    {
        Singletons.Clear();
        base.Fail();
    }

    public void Finish()
    {
        Log.Info("Finish3");
        End(true);
    }

    /// <summary>What was won, bought and used up since the last save would go with the level.</summary>
    void Save()
    {
        if (gameObj == null) return;
        if (gameObj.GetComponentInChildren<Ending>(true).Exists(out Ending ending)) ending.Settle();
        EfPool.instance.PayOut();
        AppData.instance.SaveData();
        TimeMergeManager.Ins.SaveData();
    }

    protected override void Restart()
    {
        Save();
        base.Restart();
    }

    public override void Close()
    {
        Save();
        base.Close();
        Singletons.Clear();
    }

    /// <summary>Forgets the loader; what nothing refers to is released with the game.</summary>
    public void ClearData() => loader = null;
}
