namespace GoodMiner;

/// <summary>Whether taps throw the claw.</summary>
public enum CurState { Play = 0, End = 1 }
