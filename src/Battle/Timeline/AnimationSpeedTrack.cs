using Ostrel.Battle;

/// <summary>Changes how fast the acting card's animator runs.</summary>
public class AnimationSpeedTrack : SkillTrack<AnimationSpeedClip, BattleActorNode>;
