/*
 * Passes the bound actor to a clip, whose CreatePlayable hands it to the behaviour.
 */
using Ostrel.Battle;

/// <summary>Dissolves the acting card.</summary>
public class CardDissolveTrack : SkillTrack<CardDissolveClip, BattleActorNode>
{
    protected override void Fill(CardDissolveClip clip, BattleActorNode bound) => clip.node = bound;
}
