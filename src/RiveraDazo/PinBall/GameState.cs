namespace PinBall;

/// <summary>Before the first touch, while the balls fly, and once it is decided.</summary>
public enum GameState { Idle, Playing, End }
