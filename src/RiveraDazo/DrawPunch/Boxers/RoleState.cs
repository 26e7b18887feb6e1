namespace DrawPunchEnter;

/// <summary>Free for reuse, waiting for the fight, walking, flying behind a fist or in a special blow, with an opponent in reach, dead.</summary>
public enum RoleState { None, Idle, Move, DrawMove, ATK, Die }
