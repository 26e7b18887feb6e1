namespace BasketBallMachine;

/// <summary>Before the first shot, while the clock runs, and once it is decided.</summary>
public enum E_GameState { prepare, game, end }
