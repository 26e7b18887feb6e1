using RiveraDazo.Kits;
using vusk;

namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Bridge race: collect bars of your colour, build stairs with them, and be the first at the top.</summary>
public class RovoviZuzeGameEnter : GameEntry<RovoviZuzeGameEnter>
{
    /// <summary>Heroes 12, bars 13, ground and stairs 14, and on 15 what only the player's own steps feel.</summary>
    static readonly (int a, int b, bool touch)[] layers =
        [(12, 15, false), (13, 15, false), (14, 15, false), (15, 15, false), (12, 12, true), (12, 13, false), (13, 13, false), (14, 14, false)];

    LevelConfig levelConfig;

    public LevelConfig CurrentLevelConfig => levelConfig;

    /// <summary>What the player's hero is called. The client gives the word in its language.</summary>
    public string you = "You";

    protected override string template => "riveradazo/rovovizuze/game/prefab/" + levelConfig.MapName + ".prefab";
    protected override bool pauseStopsTime => true;
    protected override object[] Result(bool won) => won ? [true, 100] : [false, 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        foreach ((int a, int b, bool touch) in layers) Physics.SetLayersTouch(a, b, touch);
        base.Open(levelId, loader, messager);
    }

    protected override void Load()
    {
        LevelConfigManager.Init();
        levelConfig = LevelConfigManager.GetByLevel(levelId);
        if (levelConfig is null) RefuseLevel();
        else base.Load();
    }

    protected override void Begin()
    {
        GameObject hero = GameObject.FindWithTag("MainPlayer");
        if (hero != null) hero.name = you;
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        if (UIManager.Instance != null) UIManager.Instance.GameExit();
        base.Restart();
    }

    public void Finish()
    {
        reached = goal;
        End(true);
    }

    public override void Close()
    {
        if (state == GAME_STATE.NONE) return;
        foreach ((int a, int b, _) in layers) Physics.SetLayersTouch(a, b, true);
        // Before the client hears of it: what lies in the scene then is its own.
        if (UIManager.Instance != null) UIManager.Instance.GameExit();
        base.Close();
    }
}
