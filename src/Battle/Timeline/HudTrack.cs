using Ostrel.Battle;

/// <summary>Fades the acting card's bars.</summary>
public class HudTrack : SkillTrack<HudClip, BattleActorNode>
{
    protected override void Fill(HudClip clip, BattleActorNode bound) => clip.node = bound;
}
