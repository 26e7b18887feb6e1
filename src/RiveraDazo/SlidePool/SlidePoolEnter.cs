using RiveraDazo.Kits;
using vusk;

namespace SlidePoolEnter;

/// <summary>Swipe to slide over a wet deck: knock everybody else into the pool, and don't fall in yourself.</summary>
public class SlidePoolEnter : GameEntry<SlidePoolEnter>, IFTinyNet
{
    public readonly string[] loadABPAth = ["riveradazo/slidepool/prefab/scene/load1.prefab"];

    /// <summary>The templates that have come, by name.</summary>
    public readonly Dictionary<string, GameObject> loadDict = new();

    /// <summary>The light from all around, in the game and before it.</summary>
    public Color colorins = new(0.3899519f, 0.4878237f, 0.6509434f, 0), mincolors;

    /// <summary>Before the level's number, in the player's language.</summary>
    public string levelWord = "Level";

    /// <summary>The board has decided the run. Called once, then empty.</summary>
    public readonly BoundEvent closeEvent = new();

    protected override string template => loadABPAth[0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Physics.gravity = new Vector3(0, -22, 0);
        Surroundings.ambientKind = AmbientKind.Color;
        // A level that begins anew finds the game's own light.
        if (state == GAME_STATE.NONE) mincolors = Surroundings.ambientLight;
        Surroundings.ambientLight = colorins;
        loadDict.Clear();
        closeEvent.RemoveAllListeners();
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject asset)
    {
        if (asset == null)
        {
            Missing();
            return;
        }
        foreach ((string name, GameObject one) in ((GameObject)asset).GetComponent<LoadBehaviour>().dic) loadDict.Add(name, one);
        LoadComplete();
    }

    void LoadComplete() => base.Loaded(loadDict["level1"]);

    protected override void Begin()
    {
        Persist(gameObj);
        state = GAME_STATE.PLAYING;
        if (MapManager.instance.HasLevel(levelId - 1))
        {
            gameObj.GetComponentInChildren<LevelEnter>().Init(levelId, Commands());
            return;
        }
        DestroyNow(gameObj);
        RefuseLevel();
    }

    /// <summary>What the board has decided.</summary>
    public void GameOver(bool isWin)
    {
        if (state == GAME_STATE.FINISH) return;
        closeEvent.Invoke();
        closeEvent.RemoveAllListeners();
        if (isWin) Win();
        else Decide(false, "Fail");
    }

    public void Win() => Decide(true, "Win");

    void Decide(bool won, string logged)
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info(logged);
        StopCount();
        End(won);
    }

    /// <summary>Given up.</summary>
    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        StopCount();
        base.Fail();
    }

    public override void Close()
    {
        Surroundings.ambientLight = mincolors;
        base.Close();
    }

    static void StopCount()
    {
        if (UIManager._uiManager != null) UIManager._uiManager.StopCount();
    }
}
