/// <summary>
/// Creates the playable and keeps its behaviour in clone, through which
/// ParticlePlayTrack.UpdateParticleDynamics can change the particle system during playback.
/// </summary>
public class ParticlePlayClip : ClipAsset
{
    public ParticlePlayBehaviour template = new();

    /// <summary>The behaviour of the last playback.</summary>
    [NotStored] public ParticlePlayBehaviour clone;
    [NotStored] public ParticleSystem parent;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<ParticlePlayBehaviour> made = graph.Create(template);
        clone = made.behaviour;
        clone.parent = parent;
        return made;
    }
}
