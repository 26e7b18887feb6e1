using Ostrel.Battle;

/// <summary>Lets a card glow.</summary>
public class SpriteSelfLightTrack : SkillTrack<SpriteSelfLightClip, BattleActorNode>
{
    /// <summary>With <see cref="TrackBindingStamp.Binding_Dest"/> the first target's card, else the caster's.</summary>
    public TrackBindingStamp bindingStamp;

    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;

    protected override void Fill(SpriteSelfLightClip clip, BattleActorNode bound) => clip.node = bound;
}
