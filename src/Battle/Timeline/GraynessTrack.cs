using Ostrel.Battle;

/// <summary>Greys the acting card.</summary>
public class GraynessTrack : SkillTrack<GraynessClip, BattleActorNode>;
