using vusk;

namespace RiveraDazo.Kits.Launch;

/// <summary>The entry of a game on this kit. The root of its main template has the game's <typeparamref name="TLaunch"/>, and a child "Pool".</summary>
public abstract class LaunchEntry<TSelf, TLaunch> : GameEntry<TSelf> where TSelf : class, new() where TLaunch : Component, ILaunch
{
    /// <summary>Below it lie the templates of everything that the game makes.</summary>
    public GameObject poolGO;

    public int levelID => levelId;

    protected override void Loaded(EngineObject asset)
    {
        // Opened once more: the managers let go of the old level before it is destroyed.
        ClearManagers();
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        poolGO = gameObj.transform.Find("Pool").gameObject;
        state = GAME_STATE.PLAYING;
    }

    void ClearManagers()
    {
        if (gameObj != null) gameObj.GetComponent<TLaunch>().Clear();
    }

    public void ClearData()
    {
        loader = null;
        ClearManagers();
        Bundles.FreeUnused();
    }

    public override void Close()
    {
        if (state == GAME_STATE.NONE) return;
        ClearData();
        base.Close();
        poolGO = null;
    }
}
