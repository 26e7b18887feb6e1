namespace RiveraDazo.ZadeDud;

/// <summary>All lists of messages share one range of numbers.</summary>
public enum GameMessageType
{
    MoneyChange = 1000, CellChange, SellUnit, BuyUnit, BossHit, ForceUnitChanged,

    /// <summary>Nobody sends it; the referee would start.</summary>
    StartBattle,

    /// <summary>The player or the boss was eaten; the body is its FishType.</summary>
    UnitDie, MoneyGet, ForceDie, EnemyDie, TutFinish, FPSLow,
}
