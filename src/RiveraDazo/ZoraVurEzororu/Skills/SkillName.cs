/*
 * Names the powers in an order that other code reckons with: SelectivePowerPanel adds 1 to reach a
 * second branch, and SkillManager flips the lowest bit.
 */
namespace ZoraVurEzororu;

/// <summary>The powers. Templates and tables use the names.</summary>
public enum SkillName
{
    /// <summary>
    /// Each pair must begin at an even value: 0 ^ 1 is 1, and 3 ^ 1 is 2.
    /// </summary>
    Infantry2Warrior, Infantry2Juggernaut, Archer2Artillery, Archer2SiegeCrossbow, ShieldSoldier2HealingShield, ShieldSoldier2CounterShield,
    Mage2HammerMage, Mage2Summoner, Cavalry2BigSnowDragoon, Cavalry2Paladin,
    Thunder, Flame, Aerolite, SwordArray,
    Inspire, Cure, Stunt, SpeedUp,
    MeleeAttackUp_Level1, LongAttackUp_Level1, DefenseUp_Level1, MaxHpUp_Level1, MoveSpeedUp_Level1, AttackSpeedUp_Level1, GenerateSoldierSpeedUp_Level1,
    MeleeAttackUp_Level2, LongAttackUp_Level2, DefenseUp_Level2, MaxHpUp_Level2, MoveSpeedUp_Level2, AttackSpeedUp_Level2, GenerateSoldierSpeedUp_Level2,
    MeleeAttackUp_Level3, LongAttackUp_Level3, DefenseUp_Level3, MaxHpUp_Level3, MoveSpeedUp_Level3, AttackSpeedUp_Level3, GenerateSoldierSpeedUp_Level3,
}
