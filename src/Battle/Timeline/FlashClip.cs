using Ostrel.Battle;

/// <summary>An effect in the outline of cards.</summary>
public class FlashClip : ClipAsset
{
    [NotStored] public List<BattleActorNode> nodes = new();

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;
}
