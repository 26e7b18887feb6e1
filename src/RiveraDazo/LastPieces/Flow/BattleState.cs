namespace LastPiecesEnter;

/// <summary>This game waits, plays, and is over.</summary>
public enum BattleState { Wait, Game, Pause, WaitRevive, GameOver, WaitGameOver }
