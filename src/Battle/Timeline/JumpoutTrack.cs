using Ostrel.Battle;

/// <summary>Lets a copy of the acting card jump out of its place.</summary>
public class JumpoutTrack : SkillTrack<JumpoutClip, BattleActorNode>
{
    protected override void Fill(JumpoutClip clip, BattleActorNode bound) => clip.node = bound;
}
