using Ostrel.Battle;

/// <summary>Sets off movements of the acting card.</summary>
public class AnimationTriggerTrack : SkillTrack<AnimationTriggerClip, Animator>
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dests;

    protected override void Fill(AnimationTriggerClip clip, Animator bound)
    {
        if (bound == null) return;
        clip.animator = bound;
        (clip.source, clip.dests) = (source, dests);
    }
}
