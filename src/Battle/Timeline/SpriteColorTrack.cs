using Ostrel.Battle;

/// <summary>Colours a card.</summary>
public class SpriteColorTrack : SkillTrack<SpriteColorClip, BattleActorNode>
{
    /// <summary>With <see cref="TrackBindingStamp.Binding_Dest"/> the first target's card, else the caster's.</summary>
    public TrackBindingStamp bindingStamp;

    /// <summary>The layers that are coloured.</summary>
    public LayerMask mask = -1;

    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;

    protected override void Fill(SpriteColorClip clip, BattleActorNode bound) => (clip.node, clip.mask) = (bound, mask);
}
