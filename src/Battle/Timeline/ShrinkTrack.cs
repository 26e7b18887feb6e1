using Ostrel.Battle;

/// <summary>Squeezes the acting card.</summary>
public class ShrinkTrack : SkillTrack<ShrinkClip, BattleActorNode>;
