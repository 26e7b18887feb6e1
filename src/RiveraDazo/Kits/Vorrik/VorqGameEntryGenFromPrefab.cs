using System.Collections;
using RiveraDazo.Kits.Vorrik.Refer;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Makes the parts of a game below its root, then starts it.</summary>
[ClassOrder(-51)]
public abstract class VorqGameEntryGenFromPrefab<C> : VorqMono<C> where C : ICopy
{
    public bool fromLua = true;
    [NotStored] public VorqGameEntry<C> gameEntry;

    /// <summary>In the order in which they are made; each copy gets its reference's name.</summary>
    public List<VorqReferObject> list = new();
    VorqLoadingHelper _vorqLoadingHelper;

    public List<VorqLoadingRefer> loadingList => _vorqLoadingHelper?.loadingList;

    public override void Start() => StartFromLua();
    public void StartFromScene() => StartFromLua();

    public virtual void StartFromLua()
    {
        gameEntry = GetComponent<VorqGameEntry<C>>();
        _vorqLoadingHelper = new VorqLoadingHelper();
        foreach (VorqReferObject refer in list.ToArray())
            refer.InitRefer(_vorqLoadingHelper.NewLoadingRefer(), template =>
            {
                // The game may have been closed while this was on its way.
                if (this == null) return;
                GameObject copy = Copy((GameObject)template);
                copy.transform.SetParent(transform);
                copy.name = refer.name;
                Log.Info("Load :" + refer.name);
            });
        StartTask(WaitAllLoaded());
    }

    IEnumerator WaitAllLoaded()
    {
        yield return _vorqLoadingHelper.WaitAllLoaded(GetType().Name);
        _vorqLoadingHelper = null;
        Placed();
        gameEntry.StartInit();
    }

    /// <summary>All parts stand, and nothing has begun.</summary>
    protected virtual void Placed() { }
}
