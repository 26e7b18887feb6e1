using Ostrel.Battle;

/// <summary>Moves the attacker to its target, or back.</summary>
public class MoveAttackTrack : SkillTrack<MoveAttackClip, Transform>
{
    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest;
    [NotStored] public List<int> targetPosSet;
    [NotStored] public BattleCameraGroupController cineControl;
    [NotStored] public Animator animator;

    protected override void Fill(MoveAttackClip clip, Transform bound)
    {
        if (bound == null) return;
        clip.parent = bound;
        (clip.source, clip.dest, clip.targetPosSet) = (source, dest, targetPosSet);
        (clip.cineControl, clip.animator) = (cineControl, animator);
    }
}
