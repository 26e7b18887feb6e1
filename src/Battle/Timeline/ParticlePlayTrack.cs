/// <summary>Shows particles that the scene has already, by the time of the clip.</summary>
public class ParticlePlayTrack : TimelineTrack<ParticlePlayClip, ParticleSystem>
{
    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        if (BoundOn(go).Exists(out ParticleSystem particles))
            foreach (ParticlePlayClip clip in assets) clip.parent = particles;
        return graph.Create(new DefaultMixerBehaviour());
    }

    /// <summary>Also what plays already goes on with these.</summary>
    public void UpdateParticleDynamics(ParticleSystem particle)
    {
        if (particle == null) return;
        foreach (ParticlePlayClip clip in assets)
        {
            clip.parent = clip.template.parent = particle;
            if (clip.clone is { } playing) playing.parent = particle;
        }
    }
}
