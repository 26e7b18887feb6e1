namespace StackLadderEnter;

/// <summary>Complete is on the stairs, RewardTime on the last flat way behind them.</summary>
public enum PlayerState { Idle, Move, Dead, Complete, RewardTime }
