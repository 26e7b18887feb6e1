/*
 * Controls the tool's spray: Awake collects the particle systems on this object and its children
 * and stops them, so that they wait for PlayParticle, which leaves those already playing
 * undisturbed.
 */
namespace Chores;

/// <summary>What sprays from the tool while it cleans.</summary>
public class CleanToolEffectComponent : Component
{
    ParticleSystem[] _particleSystems;

    public override void Awake()
    {
        _particleSystems = GetComponentsInChildren<ParticleSystem>();
        StopParticle();
    }

    public void PlayParticle()
    {
        foreach (ParticleSystem particles in _particleSystems)
            if (!particles.isPlaying) particles.Play();
    }

    public void StopParticle()
    {
        foreach (ParticleSystem particles in _particleSystems) particles.Stop();
    }
}
