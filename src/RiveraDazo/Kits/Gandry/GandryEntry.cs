using vusk;

namespace RiveraDazo.Kits.Gandry;

/// <summary>
/// A game whose templates come in several files, each a <see cref="PrefabsToolMono"/> with a list. The level begins once all are
/// there: the main scene is one of the templates.
/// </summary>
/// <typeparam name="TPrefabs">The game's own registry of templates.</typeparam>
public abstract class GandryEntry<T, TPrefabs, TCopy> : GameEntry<T>, IFTinyNet
    where T : class, new() where TPrefabs : PrefabsTool<TCopy>, new() where TCopy : IGandryCopy
{
    /// <summary>Of this opening, by name.</summary>
    public static TPrefabs allPrefabs;

    /// <summary>Files that have not come yet.</summary>
    int waitLoaderNumber;

    public int WaitLoaderNumber
    {
        get => waitLoaderNumber;
        set
        {
            waitLoaderNumber = value;
            if (value == 0) StartInstateGame();
        }
    }

    /// <summary>The paths of the files, in the order in which they are asked for.</summary>
    protected abstract string[] bundles { get; }

    /// <summary>The name of the main scene among the templates.</summary>
    protected override string template => "MainScene";

    /// <summary>The level's manager hears how the run ended.</summary>
    protected abstract void TellManager(bool won);

    /// <summary>The manager hears it before the client does.</summary>
    protected virtual bool tellsManagerFirst => false;

    protected override void Load() => LoadAllPrefab();

    public void LoadAllPrefab()
    {
        var prefabs = allPrefabs = new TPrefabs();
        WaitLoaderNumber = bundles.Length;
        foreach (string path in bundles)
            loader(path, asset =>
            {
                // Begun anew, the game has asked for all of them again.
                if (prefabs == allPrefabs) AddTemplates(asset);
            });
    }

    void AddTemplates(EngineObject asset)
    {
        PrefabsToolMono bundle = asset is GameObject loaded && loaded != null ? loaded.GetComponent<PrefabsToolMono>() : null;
        if (bundle == null) Log.Error("没有找到PrefabsToolMono脚本");
        else foreach (GameObject one in bundle.prefabs) allPrefabs.AddPrefab(one);
        WaitLoaderNumber--;
    }

    public void StartInstateGame() => Loaded(allPrefabs.GetPrefab(template));

    protected override void Restart()
    {
        base.Restart();
        // Until the files have come again.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    public virtual void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        Decide(true, () => End(true));
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        Decide(false, base.Fail);
    }

    void Decide(bool won, Action tellClient)
    {
        if (!tellsManagerFirst) tellClient();
        if (gameObj != null) TellManager(won);
        if (tellsManagerFirst) tellClient();
    }

    /// <summary>Kept: the client hears of a win.</summary>
    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(Result(true));
    }
}
