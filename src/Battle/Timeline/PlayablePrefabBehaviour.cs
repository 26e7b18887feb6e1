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
        if (prefab == null) return;
        instance = GameObjectPool.GetPrefabPoolGameObject(prefab, PoolType.ParticleSystemDriver, source == null ? null : source.transform, false);
        if (instance == null) return;
        // The pool keeps places in the world; here the template's own count, seen from the source.
        (Transform shown, Transform own) = (instance.transform, prefab.transform);
        (shown.localPosition, shown.localRotation, shown.localScale) = (own.localPosition, own.localRotation, own.localScale);
    }

    public override void OnGraphStop(Playable playable) => Release();

    void Release()
    {
        if (instance != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.ParticleSystemDriver, instance);
        instance = null;
    }
}
