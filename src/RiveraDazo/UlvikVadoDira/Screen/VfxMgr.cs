using System.Collections;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Particle effects from pools.</summary>
public class VfxMgr : VorqMonoSingleton<VfxMgr>
{
    public ParticleSystem PlayVfxForAWhile(string vfxName, float duration, Vector3 pos, Rotation qua, Vector3? scaler = null)
    {
        GameObject shown = VorqGame.PoolObject(vfxName, pos, qua, transform);
        if (shown == null) return null;
        ParticleSystem particles = shown.GetComponent<ParticleSystem>();
        if (particles != null) particles.Play();
        if (scaler is { } size) shown.transform.localScale = size;
        StartTask(BackAfter(shown, duration));
        return particles;
    }

    static IEnumerator BackAfter(GameObject shown, float seconds)
    {
        yield return Wait.Seconds(seconds);
        VorqGame.ReturnObject(shown);
    }
}
