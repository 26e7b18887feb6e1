using Ostrel.Battle;

/// <summary>Plays an effect on cards. The battle tells its clips on which.</summary>
public class FlashTrack : SkillTrack<FlashClip, BattleActorNode>
{
    /// <summary><see cref="TrackBindingStamp.Binding_Src"/> and its area mean the caster, all else the targets.</summary>
    public TrackBindingStamp bindingStamp;

    /// <summary>The hit that this belongs to. It plays when the skill has that many hits.</summary>
    public int segment;
}
