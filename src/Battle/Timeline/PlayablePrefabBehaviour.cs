using Ostrel.Base;

/// <summary>Takes an object from the pool, and gives it back when the playback stops.</summary>
[Serializable]
public class PlayablePrefabBehaviour : TimelineBehaviour
{
    public GameObject prefab;
    [NotStored] public GameObject source;
    GameObject instance;

    public override void OnPlay(Playable playable)
    {
        // The clip may begin again, in a loop.
        Release();
        if (prefab != null) instance = GameObjectPool.GetPrefabPoolGameObject(prefab, PoolType.ParticleSystemDriver, source == null ? null : source.transform, false);
    }

    public override void OnGraphStop(Playable playable) => Release();

    void Release()
    {
        if (instance != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.ParticleSystemDriver, instance);
        instance = null;
    }
}
