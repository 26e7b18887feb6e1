namespace RirizidOriduv;

/// <summary>A guard walks his round, searches, is on alert, shoots, turns to shoot, reels from a blow, or flees.</summary>
public enum EnemyState { Patrol, Question, Waring, Atk, TurnToAtking, BeAtk, Retreat }
