namespace StackLadderEnter;

/// <summary>Drop: the top sinks to its new height.</summary>
public enum StickMoveState { Dead, Move, Drop }
