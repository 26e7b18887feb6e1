using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Shows an effect at its object when a state begins that bears the effect's name (<see cref="Animator.StateSMB"/>).</summary>
public class AnimatorEffectByEvent : Component
{
    /// <param name="resPath">The effect's template.</param>
    /// <param name="delayDestroy">Seconds that it lasts.</param>
    /// <param name="offsetPos">Its place, as its object sees it.</param>
    /// <param name="offsetAngle">Degrees.</param>
    public record struct EffectItem(string eventName, string resPath, float delayDestroy, Vector3 offsetPos, Vector3 offsetAngle);

    readonly Dictionary<string, EffectItem> _effectDic = new();

    /// <inheritdoc cref="EffectItem(string, string, float, Vector3, Vector3)"/>
    public void AddEventEffect(string eventName, string resPath, float delayDestroy, Vector3 offsetPos, Vector3 offsetAngle) =>
        _effectDic[eventName] = new EffectItem(eventName, resPath, delayDestroy, offsetPos, offsetAngle);

    public void OnEffectEventCall(ClipEvent animationEvent)
    {
        if (!_effectDic.TryGetValue(animationEvent.text, out EffectItem effect) || !ResourceLoad.LoadPrefab(effect.resPath).Exists(out GameObject shown)) return;
        shown.transform.position = transform.TransformPoint(effect.offsetPos);
        shown.transform.rotation = transform.rotation * Rotation.Euler(effect.offsetAngle);
        shown.AddCompIfNull<DelayedDestroy>().DelayDestroy(effect.delayDestroy);
    }
}
