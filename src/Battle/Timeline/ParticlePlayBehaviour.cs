/// <summary>
/// Ties a particle system of the scene to the clip's time: shown and simulated while the clip runs,
/// hidden on pause and stop. Without a parent, nothing happens.
/// </summary>
public class ParticlePlayBehaviour : TimelineBehaviour
{
    [NotStored] public ParticleSystem parent;

    public override void OnPlay(Playable playable)
    {
        if (parent == null) return;
        parent.gameObject.SetActive(true);
        parent.Play();
    }

    public override void OnFrame(Playable playable)
    {
        if (parent == null) return;
        // Repeated here because UpdateParticleDynamics can swap in a system that never went
        // through OnPlay.
        parent.gameObject.SetActive(true);
        if (!parent.isPlaying) parent.Play();
        // From its start each time, so that a jump backwards shows what was there.
        parent.Simulate((float)playable.time);
    }

    public override void OnPause(Playable playable)
    {
        if (parent == null) return;
        parent.Pause();
        parent.gameObject.SetActive(false);
    }

    public override void OnGraphStop(Playable playable)
    {
        if (parent == null) return;
        parent.gameObject.SetActive(false);
        parent.Stop();
    }
}
