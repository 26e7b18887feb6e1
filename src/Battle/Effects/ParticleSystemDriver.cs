using Ostrel.Battle;

/// <summary>One pooled effect that a timeline's clip places and plays.</summary>
public class ParticleSystemDriver
{
    /// <summary>Drives the effect when it has one.</summary>
    public TimelineDirector playable;
    public ParticleSystem particleSystem;
    public GameObject instance;
    public AnimatorHub animatorHub;
    public SkillEffectConfig config_new;
    public ParticleConfig config;

    public ParticleSystemDriver(GameObject prefab) { }

    public void PrepareParticleSystem(float duration) { }
    public void Attach(Transform transform, Vector3 offset) { }
    public void Attach(BattleActorNode source, BattleActorNode dest, int index) { }
    public void Attach(BattleActorNode node) { }
    public void Play() { }
    public void Simulate(float time, float duration) { }
    public void ResetSimulation(float time) { }
    public virtual void Destroy() { }
    public virtual void Clear() { }
    public double GetMaxTime() => 0;
    public double GetCurrentTime() => 0;
}
