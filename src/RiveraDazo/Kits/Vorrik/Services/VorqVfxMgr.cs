using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Plays particle effects from the pools for a while.</summary>
public abstract class VorqVfxMgr<C> : VorqMonoSingleton<C, VorqVfxMgr<C>> where C : ICopy
{
    /// <returns>Null where the effect has no particles of its own, or its pool has none left.</returns>
    public ParticleSystem PlayVfxForAWhile(string vfxName, float duration, Vector3 pos, Rotation? qua = null, Vector3? scaler = null)
    {
        GameObject taken = VorqGame<C>.PoolObject(vfxName, pos, qua ?? Rotation.identity, transform);
        if (taken == null) return null;
        if (taken.TryGetComponent(out ParticleSystem particles)) particles.Play();
        if (scaler is { } size) taken.transform.localScale = size;
        StartTask(BackAfter(taken, duration));
        return particles;
    }

    /// <summary>Gives an effect back to its pool.</summary>
    protected static IEnumerator BackAfter(GameObject taken, float seconds)
    {
        yield return Wait.Seconds(seconds);
        VorqGame<C>.ReturnObject(taken);
    }
}
