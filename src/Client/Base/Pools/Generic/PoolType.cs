/// <summary>What a pooled copy is used for; each use is switched and limited by itself.</summary>
public enum PoolType { ParticleSystemDriver, BuffFx, BuffIcon, MpEffect, HudEffect, IntroductionBubble, WinningStreak, OutsideSkill, Stay, SimpleShadow }
