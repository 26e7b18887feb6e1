/*
 * Copies effect templates into the scene under a given parent and remembers the copies, so that
 * ClearEffects can destroy them in one sweep. Both Create methods end in Place; when there is no
 * template they log and return null, which the caller has to check. SetEndCallBack is for an
 * effect that already exists and works through a ParticleCtrl on it.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>Places effects, and clears them away together.</summary>
public class EffectManager : LazySingleton<EffectManager>, IEffectMannager
{
    /// <summary>Templates by name.</summary>
    readonly Dictionary<string, GameObject> m_effectDic = new();
    readonly List<GameObject> m_effects = new();

    public void Init() { }

    public GameObject Create(string effectName, Vector3 position, Transform parent)
    {
        if (m_effectDic.TryGetValue(effectName, out GameObject template)) return Place(template, position, parent);
        Log.Error("不存在该特效");
        return null;
    }

    public GameObject Create(GameObject effectObj, Vector3 position, Transform parent)
    {
        if (effectObj != null) return Place(effectObj, position, parent);
        Log.Info("gameobject is null:");
        return null;
    }

    GameObject Place(GameObject template, Vector3 position, Transform parent)
    {
        GameObject effect = Copy(template, position, Rotation.identity, parent);
        m_effects.Add(effect);
        return effect;
    }

    public void Remove(string effectName)
    {
        if (!m_effectDic.Remove(effectName)) Log.Warning("Not exist this effect : " + effectName);
    }

    public void ClearEffects()
    {
        foreach (GameObject effect in m_effects)
            if (effect != null) Destroy(effect);
        // Without this, the next sweep would meet the objects destroyed by this one again.
        m_effects.Clear();
    }

    /// <param name="stopCallBack">Called with <paramref name="param"/> when the last particle is gone.</param>
    public void SetEndCallBack(GameObject effect, Action<object> stopCallBack, object param)
    {
        if (stopCallBack is null || effect.GetComponent<ParticleSystem>() == null) return;
        // One ParticleCtrl serves all calls for the same effect. Its Start switches looping off,
        // so an effect with a callback plays once even if its template loops.
        ParticleCtrl ctrl = effect.TryGetComponent(out ParticleCtrl found) ? found : effect.AddComponent<ParticleCtrl>();
        // Callbacks add up, but param is a single field: after calls with A and then B, both
        // callbacks receive B.
        ctrl.stopCallBack += stopCallBack;
        ctrl.param = param;
    }
}
