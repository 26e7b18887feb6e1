using Ostrel.Battle;

/// <summary>Lets effects arise on actors.</summary>
public class ParticleSpawnTrack : TimelineTrack<ParticleSpawnClip, Transform>
{
    public TrackBindingStamp bindingStamp;
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;

    /// <summary>Filled instead of the binding when there are several targets; each playback uses it up.</summary>
    [NotStored] public List<Transform> parents = new();

    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        Transform bound = BoundOn(go);
        foreach (ParticleSpawnClip clip in assets) (clip.parent, clip.parents) = (bound, parents);
        // Otherwise the next skill, with one target or none, would play on these.
        parents = new();
        return graph.Create(new DefaultMixerBehaviour());
    }
}
