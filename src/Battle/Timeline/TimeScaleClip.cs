using Ostrel.Battle;

/// <summary>A moment of slow or fast time. Its length counts in that time.</summary>
public class TimeScaleClip : ClipAsset
{
    public TimeScaleBehaviour template = new();

    // Kept: nothing reads it.
    [NotStored] public BattleActorNode node;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(template);
}
