/*
 * Plays the child particle systems while the state is Playing and a drag is on, and stops them
 * otherwise; isPlaying keeps Play from being repeated in each frame of a drag.
 */
namespace Chores;

/// <summary>The jet of a nozzle, for as long as the finger drags it.</summary>
public class GunComponent : Component
{
    ParticleSystem[] _particleSystems;
    bool isPlaying;

    public override void Awake()
    {
        _particleSystems = GetComponentsInChildren<ParticleSystem>();
        Stop();
    }

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        if (game.State == GameState.Playing && game.IsInDrag)
        {
            if (isPlaying) return;
            foreach (ParticleSystem jet in _particleSystems) jet.Play();
            isPlaying = true;
            return;
        }
        Stop();
        if (game.State == GameState.Playing) isPlaying = false;
    }

    void Stop()
    {
        foreach (ParticleSystem jet in _particleSystems) jet.Stop();
    }
}
