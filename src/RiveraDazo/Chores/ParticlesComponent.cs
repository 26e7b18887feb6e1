/*
 * Particles that enter the system's trigger are made fully transparent rather than removed.
 */
namespace Chores;

/// <summary>Drops vanish where they hit.</summary>
public class ParticlesComponent : Component
{
    ParticleSystem ps;
    readonly List<Particle> enter = new();

    public override void Awake() => ps = GetComponent<ParticleSystem>();

    public override void OnParticleTrigger()
    {
        ps.GetEntered(enter);
        for (int i = 0; i < enter.Count; i++) enter[i] = enter[i] with { color = enter[i].color with { a = 0 } };
        // The loop changes colours in the list alone; this hands them back to the system.
        ps.SetEntered(enter);
    }
}
