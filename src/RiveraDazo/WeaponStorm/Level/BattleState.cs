namespace WeaponStormEnter;

/// <summary>The last three are never set.</summary>
public enum BattleState { Wait, Game, Pause, WaitRevive, GameOver }
