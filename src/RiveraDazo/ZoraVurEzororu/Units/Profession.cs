namespace ZoraVurEzororu;

/// <summary>Five kinds of soldiers, each with two that it can become, and the bosses. Templates and tables use the names.</summary>
public enum Profession
{
    Infantry, Infantry2Warrior, Infantry2Juggernaut,
    Archer, Archer2Artillery, Archer2SiegeCrossbow,
    ShieldSoldier, ShieldSoldier2HealingShield, ShieldSoldier2CounterShield,
    Mage, Mage2HammerMage, Mage2Summoner,
    Cavalry, Cavalry2BigSnowDragoon, Cavalry2Paladin,
    Boss1, Boss2,
}
