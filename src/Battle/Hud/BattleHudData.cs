namespace Ostrel.Battle;

/// <summary>What an actor's bars show.</summary>
[ScriptSlots]
public class BattleHudData
{
    public uint id;

    /// <summary>In the units that are displayed.</summary>
    public double hp, hp_max;
    public float mp, mp_max;
    public float sp, sp_max;
    public int layerCount;
    public int level;
    public string faction;

    /// <summary>Changes arrive in thousandths of the displayed units.</summary>
    public bool isLargeHp;
    public BattleHudBossHpData bossHpData = new();

    /// <summary>What a replay begins with, once the battle has set hit points anew.</summary>
    internal (double hp, double hp_max)? first;
}
