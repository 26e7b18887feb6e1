namespace ThePuppyDeteclive;

/// <summary>The columns of the level table.</summary>
public enum LevelDataIndex { LevelIndex, PropCDFreeze, PropCDResetTimer, PropCDErase, Difficulty, Counter, RoundNum, NewType, NewDeformation, RoundDatasStart }
