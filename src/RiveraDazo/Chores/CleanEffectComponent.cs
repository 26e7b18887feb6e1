/*
 * Starts and stops the particle systems on this object and its children; Awake collects them once,
 * so it must run first, and systems already in the wanted state are left alone.
 */
namespace Chores;

/// <summary>The gleam of a clean thing.</summary>
public class CleanEffectComponent : Component
{
    ParticleSystem[] _particleSystems;

    public override void Awake() => _particleSystems = GetComponentsInChildren<ParticleSystem>();

    public void PlayEffect()
    {
        foreach (ParticleSystem particles in _particleSystems)
            if (!particles.isPlaying) particles.Play();
    }

    public void StopEffect()
    {
        foreach (ParticleSystem particles in _particleSystems)
            if (particles.isPlaying) particles.Stop();
    }
}
