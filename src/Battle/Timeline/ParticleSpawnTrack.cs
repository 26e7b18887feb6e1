using Ostrel.Battle;

/// <summary>Lets effects arise on actors.</summary>
public class ParticleSpawnTrack : TimelineTrack
{
    public TrackBindingStamp bindingStamp;
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public List<Transform> parents = new();
}
