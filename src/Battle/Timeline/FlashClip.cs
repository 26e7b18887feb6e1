using Ostrel.Battle;

/// <summary>An effect on cards.</summary>
public class FlashClip : ClipAsset
{
    public FlashBehaviour template = new();

    /// <summary>Carries the effect when there are no <see cref="nodes"/>.</summary>
    [NotStored] public Transform parent;
    [NotStored] public List<BattleActorNode> nodes = new();

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<FlashBehaviour> made = graph.Create(template);
        (made.behaviour.parent, made.behaviour.nodes, made.behaviour.drivers) = (parent, nodes, new());
        return made;
    }
}
