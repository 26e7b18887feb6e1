/*
 * Labels what is played; Role accepts it, but neither value changes the outcome.
 */
namespace Ostrel.Battle;

public enum SkillType { Unknown, OnHit }
