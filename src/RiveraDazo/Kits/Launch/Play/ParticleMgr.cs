namespace RiveraDazo.Kits.Launch;

/// <summary>Plays effects that the pool lends. They are called like the members of the game's list.</summary>
public class ParticleMgr<TSelf, TPool, TCopy> : LazySingleton<TSelf>
    where TSelf : class, new() where TPool : ObjectPool<TPool, TCopy>, new() where TCopy : ILaunchCopy
{
    const string Folder = "Particles";

    public void Init() { }
    public void PreLoadPrefab() { }

    /// <returns>Null for "None".</returns>
    public GameObject CreateParticle(Enum type, Vector3 position) =>
        type.ToString() == "None" ? null : Play(LazySingleton<TPool>.Instance.Get(Folder, type, false), effect => effect.position = position);

    /// <param name="position">From the parent.</param>
    public GameObject CreateParticle(Enum type, Vector3 position, Transform parent) =>
        Play(LazySingleton<TPool>.Instance.Get(Folder, type, parent, false), effect => effect.localPosition = position);

    /// <param name="position">From the effect's anchor.</param>
    public GameObject CreateParticle(Enum type, Vector2 position, Rectangle parent) =>
        Play(LazySingleton<TPool>.Instance.Get(Folder, type, parent, false), effect => ((Rectangle)effect).anchoredPosition = position);

    static GameObject Play(GameObject effect, Action<Transform> place)
    {
        place(effect.transform);
        effect.AddCompIfNull<RecycleParticle<TPool, TCopy>>().Play();
        return effect;
    }
}
