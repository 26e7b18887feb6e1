using RiveraDazo.Kits.Launch;

namespace LastPiecesEnter;

/// <summary>Tower knockdown: aim the ship's gun, and shoot a loose tower off its rock before the balls run out.</summary>
public class LastPiecesEnter : LaunchEntry<LastPiecesEnter, Launch>
{
    const string Level = "riveradazo/lastpieces/prefab/level/level_{0}.prefab";
    const int FirstTemplate = 1000;
    const float Brightness = 1.5f;

    // The client gives those of its language.
    public string start = "Tap to start", missed = "Missed!";

    /// <summary>The tower, switched off. Each run plays with a copy.</summary>
    public GameObject levelGO;

    float originIntensity;

    public LastPiecesEnter() => levelId = 1;

    protected override string template => "riveradazo/lastpieces/prefab/levelcomponents/minigame.prefab";

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // Opened once more without a closing it would keep its own light for the scene's.
        if (state == vusk.GAME_STATE.NONE) originIntensity = Surroundings.ambientIntensity;
        Surroundings.ambientIntensity = Brightness;
        base.Open(levelId, loader, messager);
    }

    protected override void Load() => loader(string.Format(Level, FirstTemplate + levelId), asset =>
    {
        if (levelGO != null) DestroyNow(levelGO);
        levelGO = null;
        if (asset == null)
        {
            RefuseLevel();
            return;
        }
        levelGO = Copy((GameObject)asset);
        levelGO.SetActive(false);
        base.Load();
    });

    protected override void Restart()
    {
        // What just starts builds the level anyway, and would never come to its end.
        if (gameObj == null || !Launch.Instance.isInit) return;
        WindowMgr.Instance.EndClosings();
        Tweens.StopAll();
        CoDelegator.StopAllCoroutine();
        Send.SendMsg(SendType.RestartGame);
    }

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public override void Close()
    {
        if (state == vusk.GAME_STATE.NONE) return;
        Surroundings.ambientIntensity = originIntensity;
        base.Close();
        if (levelGO != null) DestroyNow(levelGO);
        levelGO = null;
    }
}
