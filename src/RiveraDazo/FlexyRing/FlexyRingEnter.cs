using RiveraDazo.Kits;
using vusk;

namespace FlexyRing;

/// <summary>Touch a pin and its elastic ring snaps away, if no other lies across it: clear the pile from the top.</summary>
public class FlexyRingEnter : GameEntry<FlexyRingEnter>, IFTinyNet
{
    /// <summary>Before the level's number, in the player's language.</summary>
    public string levelWord = "Level:";

    public FlexyRingGameData originData = new();

    /// <summary>While it is set, a reset does nothing.</summary>
    public bool isFinish;

    public int currentLevelId => levelId;
    public Action<string, Action<EngineObject>> myLoader => loader;

    protected override string template => "riveradazo/flexyring/prefab/levelcomponents/alllevelroot.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Exchange();
        base.Open(levelId, loader, messager);
        isFinish = false;
    }

    /// <summary>Kept: whatever the client has stored, each opening writes the same record. The game needs neither.</summary>
    void Exchange()
    {
        Attempt("获取失败，msg=", () => NetGetter?.Invoke(gameType, text => Attempt("获取失败，msg=", () => Received(text))));
        (originData.score, originData.gold) = (999, 888);
        Attempt("设置失败，msg=", () => NetSetter?.Invoke(gameType, RecordJson.Write(originData), Stored));
    }

    static void Attempt(string failed, Action exchange)
    {
        try { exchange(); }
        catch (Exception e) { Log.Info(failed + e); }
    }

    void Received(string text)
    {
        originData = string.IsNullOrEmpty(text) ? new FlexyRingGameData { gold = 100 } : RecordJson.Read<FlexyRingGameData>(text);
        Log.Info($"score={originData.score},gold={originData.gold}");
    }

    static void Stored(string reply) => Log.Info(reply == "0" ? "设置成功" : "设置失败");

    protected override void Begin()
    {
        Persist(gameObj);
        LevelController levels = LevelController.Instance;
        if (!levels.Has(levelId))
        {
            RefuseLevel();
            return;
        }
        FlexyRingLevelEnter enter = gameObj.GetComponent<FlexyRingLevelEnter>();
        enter.autoAddRing = levels.JumpTargetLevelUnUseRes(levelId).GetComponentInChildren<AddRingC>();
        enter.autoAddRing.StartInitRing();
        Dictionary<string, Action> events = Commands();
        events["Success"] = Success;
        enter.Init(levelId, events);
        state = GAME_STATE.PLAYING;
    }

    public override void Reset() { if (!isFinish) base.Reset(); }

    protected override void Restart()
    {
        base.Restart();
        // Also while the level is still on its way.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    public void Success()
    {
        Log.Info("Success");
        End(true);
    }
}
