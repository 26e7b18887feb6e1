/*
 * Gathers the particle systems and trails below a copy once, in Awake, into lists borrowed from
 * ListPoolStatic, and gives them back in OnDestroy. In between, PrefabPool calls the two pool
 * methods, and PrefabPoolManager finds the pool by prefabName.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>Names the template of a copy, and lets its particles and trails begin anew each time it is lent.</summary>
public class PrefabInfo : Component, IPoolItem
{
    public string prefabName;

    /// <summary>Of all below it; null without any.</summary>
    List<ParticleSystem> _particleSystemList;
    List<TrailRenderer> _trailRendererList;

    public override void Awake()
    {
        _trailRendererList = Below<TrailRenderer>();
        _particleSystemList = Below<ParticleSystem>();
    }

    List<T> Below<T>() where T : Component
    {
        // A list with finds stays borrowed until OnDestroy; an empty one goes back at once and
        // null stands for it.
        List<T> found = ListPoolStatic<T>.Get();
        GetComponentsInChildren(true, found);
        if (found.Count > 0) return found;
        ListPoolStatic<T>.Recycle(found);
        return null;
    }

    public void OnSpawnFromPool()
    {
        if (_particleSystemList is null) return;
        // Children destroyed since Awake are still listed, hence the null test.
        foreach (ParticleSystem particles in _particleSystemList)
            if (particles != null) particles.Play();
    }

    public void OnRecoverToPool()
    {
        foreach (ParticleSystem particles in _particleSystemList ?? [])
            if (particles != null) particles.Stop();
        foreach (TrailRenderer trail in _trailRendererList ?? [])
            if (trail != null) trail.Clear();
    }

    public override void OnDestroy()
    {
        if (_particleSystemList is not null) ListPoolStatic<ParticleSystem>.Recycle(_particleSystemList);
        if (_trailRendererList is not null) ListPoolStatic<TrailRenderer>.Recycle(_trailRendererList);
        // After this a late call finds null, not a list that somebody else may have borrowed.
        _particleSystemList = null;
        _trailRendererList = null;
    }
}
