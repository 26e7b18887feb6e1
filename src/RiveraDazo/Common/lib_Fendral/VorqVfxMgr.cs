using System.Collections;
using RiveraDazo.lib_Fendral.Vorrik;

namespace RiveraDazo.lib_Fendral;

/// <summary>Plays effects from the pools for a while.</summary>
public class VorqVfxMgr : VorqMonoSingleton<VorqVfxMgr>
{
    public ParticleSystem PlayVfxForAWhile(string vfxName, float duration, Vector3 pos, Rotation? qua = null, Vector3? scaler = null)
    {
        GameObject taken = VorqGame.PoolObject(vfxName, pos, qua ?? Rotation.identity, transform);
        if (taken == null) return null;
        ParticleSystem effect = taken.GetComponent<ParticleSystem>();
        effect.Play();
        if (scaler is { } size) taken.transform.localScale = size;
        StartTask(Back(taken, duration));
        return effect;
    }

    static IEnumerator Back(GameObject taken, float seconds)
    {
        yield return Wait.Seconds(seconds);
        VorqGame.ReturnObject(taken);
    }
}
