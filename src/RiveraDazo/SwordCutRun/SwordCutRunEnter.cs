using RiveraDazo.Kits;
using vusk;

namespace SwordCutRun;

/// <summary>Sword-cut run: lean a sword that grows with each cut, so that it goes through the fruit and between the spikes.</summary>
public class SwordCutRunEnter : GameEntry<SwordCutRunEnter>, IFTinyNet
{
    /// <summary>A label of the level; the client gives it in its language.</summary>
    public string perfect = "";

    /// <summary>The client's, while the game is open.</summary>
    public Color rendercolor;

    public int curLevelId => levelId;

    protected override string template => "riveradazo/swordcutrun/prefab/scene/gamemgr.prefab";

    /// <summary>From the first press to the end of the road.</summary>
    protected override float played => GameMgr.Instance != null ? GameMgr.Instance.ranSeconds : 0;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // One that opens over itself keeps what the client had.
        if (state == GAME_STATE.NONE) rendercolor = Surroundings.ambientLight;
        Surroundings.ambientLight = new Color(0.5f, 0.5f, 0.5f, 1);
        PhysicsSetting.Init();
        base.Open(levelId, loader, messager);
    }

    protected override void Begin() => GameMgr.Instance.SetInitStatus(Play, false);

    void Play()
    {
        // Who gives up while the level loads has lost already.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    /// <summary>For the game's manager: there is no such level.</summary>
    public void Refuse() => RefuseLevel();

    public override void Reset()
    {
        // There is nothing to begin anew yet.
        if (state == GAME_STATE.LOADING) Log.Info("Reset");
        else base.Reset();
    }

    protected override void Restart()
    {
        GameMgr.Instance.StopSuccess();
        SoundMgr.Instance.Reset();
        GameMgr.Instance.SetInitStatus(Play, true);
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        End(true);
        GameMgr.Instance.StopSuccess();
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Fail();
        if (GameMgr.Instance == null) return;
        GameMgr.Instance.StopSuccess();
        GameMgr.Instance.StopGame();
    }

    public override void Close()
    {
        if (state != GAME_STATE.NONE) Surroundings.ambientLight = rendercolor;
        base.Close();
        ExitGame();
    }

    void ExitGame() => PhysicsSetting.Reset();
}
