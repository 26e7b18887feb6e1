namespace vuskDaroRavuve.Scripts.Framework.Tools;

public class ParticlesCtrl : Component
{
    ParticleSystem[] particles;

    public override void Awake() => particles = GetComponentsInChildren<ParticleSystem>(true);

    /// <summary>Kept: the particles stay as their template wants them.</summary>
    public void SetEmission(bool isEmit) { }
}
