using Ostrel.Battle;

/// <summary>Moves the acting card's place.</summary>
public class TransformAnimationTrack : SkillTrack<TransformAnimationClip, BattleActorNode>
{
    /// <summary>
    /// A null is written too, so no node from an earlier playback stays in the clip.
    /// </summary>
    protected override void Fill(TransformAnimationClip clip, BattleActorNode bound) => clip.node = bound;
}
