namespace LastPiecesEnter;

/// <summary>What the game shows.</summary>
public enum GameState { None, Loading, Main, Battle, GameOver }
