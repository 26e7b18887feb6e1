using Ostrel.Battle;

/// <summary>Sets off movements of the acting card.</summary>
public class AnimationTriggerTrack : TimelineTrack
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dests;
}
