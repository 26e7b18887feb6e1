namespace Chores;

/// <summary>Before the first touch, while there is dirt, and once it is decided.</summary>
public enum GameState { Idle, Playing, End }
