/// <summary>One effect on each actor that the track is bound to.</summary>
public class ParticleSpawnClip : ClipAsset
{
    public ParticleSpawnBehaviour template = new();
    [NotStored] public Transform parent;
    [NotStored] public List<Transform> parents;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<ParticleSpawnBehaviour> made = graph.Create(template);
        (made.behaviour.parent, made.behaviour.parents) = (parent, parents);
        made.behaviour.drivers = new();
        return made;
    }
}
