using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>Plays an effect, and gives it back to the pool when its last particle has gone.</summary>
public class RecycleParticle<TPool, TCopy> : Component where TPool : ObjectPool<TPool, TCopy>, new() where TCopy : ILaunchCopy
{
    RunningTask waiting;

    public void Play()
    {
        var particles = GetComponentInChildren<ParticleSystem>();
        particles.Play();
        waiting?.Stop();
        waiting = StartTask(GiveBack(particles.duration + particles.lifetime.y));
    }

    IEnumerator GiveBack(float seconds)
    {
        yield return Wait.Seconds(seconds);
        LazySingleton<TPool>.Instance.Recycle(gameObject, true);
    }
}
