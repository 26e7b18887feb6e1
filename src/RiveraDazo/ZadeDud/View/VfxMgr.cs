/*
 * Takes particle effects from the pool, puts them below a parent, plays them and gives the timed
 * ones back. Where the caller names no parent, Holder supplies one from parentDic, which fills on
 * demand. The plain timed calls go through CreateVfx and Return, the coloured ones through Tinted.
 * What CreateVfx and PlayVfxWithFollow hand out has no timer, so the caller has to give it back.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Particle effects from the pools, by their names. Most stand below a holder of the same name.</summary>
public class VfxMgr : Kits.Vorrik.VorqVfxMgr<Copy>
{
    [NotStored] public UDictionary<string, Transform> parentDic;

    /// <summary>Makes the holder of an effect, unless there is one.</summary>
    public void CheckDic(string parName)
    {
        parentDic ??= new();
        if (parentDic.ContainsKey(parName)) return;
        var holder = new GameObject(parName);
        holder.transform.SetParent(transform);
        parentDic[parName] = holder.transform;
    }

    /// <summary>
    /// Makes the holder first, so that the lookup cannot miss.
    /// </summary>
    Transform Holder(string vfxName)
    {
        CheckDic(vfxName);
        return parentDic[vfxName];
    }

    public void PlayVfxForAWhile(string vfxName, float duration, Vector3 pos, Rotation qua) => PlayVfxForAWhile(vfxName, Holder(vfxName), duration, pos, qua);
    public void PlayVfxForAWhile(string vfxName, Transform parent, float duration, Vector3 pos, Rotation qua) => Return(CreateVfx(vfxName, parent, pos, qua), duration);

    /// <summary>It stays on the target until it is given back.</summary>
    public GameObject PlayVfxWithFollow(string vfxName, Transform target, Vector3 pos, Rotation qua)
    {
        GameObject effect = CreateVfx(vfxName, Holder(vfxName), pos, qua);
        if (effect == null) return null;
        // A pooled effect may still carry the follower of an earlier use; that one is taken again,
        // so that two never pull at it.
        if (!effect.TryGetComponent(out EffectFollow follow)) follow = effect.AddComponent<EffectFollow>();
        // No offset is passed, so the follower's next Update sets the effect right on the target;
        // pos counts only until then.
        follow.SetTarget(target);
        return effect;
    }

    /// <summary>Until it is given back.</summary>
    public GameObject CreateVfx(string vfxName, Transform par, Vector3 pos, Rotation qua)
    {
        GameObject effect = VorqGame.PoolObject(vfxName, pos, qua, par);
        if (effect != null && effect.TryGetComponent(out ParticleSystem particles)) particles.Play();
        return effect;
    }

    /// <param name="gradientMode">1 lets the particles fade out; any other value gives them a plain colour.</param>
    public void PlayVfxForAWhileWithColor(int gradientMode, ParticleSystemColorType colorType, string vfxName, float duration, Vector3 pos, Rotation qua, Color color) =>
        Tinted(vfxName, Holder(vfxName), duration, pos, qua, effect => Tint(effect.GetComponent<ParticleSystem>(), colorType, gradientMode, color, 0, 0.95f));

    /// <summary>The same for the effect's first child.</summary>
    public void PlayVfxForAWhileWithColorToChildren(int gradientMode, ParticleSystemColorType colorType, string vfxName, Transform parent, float duration, Vector3 pos, Rotation qua, Color color) =>
        Tinted(vfxName, parent, duration, pos, qua, effect => Tint(effect.transform.GetChild(0).GetComponent<ParticleSystem>(), colorType, gradientMode, color, 0.5f, 0.9f));

    /// <summary>
    /// Tints before it plays, so that the first particles already have the colour.
    /// </summary>
    void Tinted(string vfxName, Transform parent, float duration, Vector3 pos, Rotation qua, Action<GameObject> tint)
    {
        GameObject effect = VorqGame.PoolObject(vfxName, pos, qua, parent);
        if (effect == null) return;
        tint(effect);
        if (effect.TryGetComponent(out ParticleSystem particles)) particles.Play();
        Return(effect, duration);
    }

    /// <summary>
    /// Null, when the pool gave nothing, starts no task.
    /// </summary>
    void Return(GameObject effect, float seconds) { if (effect != null) StartTask(BackAfter(effect, seconds)); }

    /// <summary>
    /// In mode 1 the colour stays and the alpha falls from 1 at birth to 0 at half the life: a
    /// particle that lives 2 seconds is out of sight after 1.
    /// </summary>
    static void Tint(ParticleSystem particles, ParticleSystemColorType colorType, int gradientMode, Color color, float first, float last)
    {
        // The caller's alpha is dropped; only the gradient fades.
        color.a = 1;
        Gradient gradient = gradientMode == 1
            ? new() { colorKeys = [new(color, first), new(color, last)], alphaKeys = [new(1, 0), new(0, 0.5f)] }
            : new(color, color);
        // StartColor takes the plain colour, so gradientMode has no effect on it.
        if (colorType == ParticleSystemColorType.ColorWithOverTime) particles.colorOverLife = gradient;
        else particles.startColor = color;
    }
}
