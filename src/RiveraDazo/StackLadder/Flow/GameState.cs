namespace StackLadderEnter;

/// <summary>What the game shows.</summary>
public enum GameState { None, Loading, Select, Main, Battle, GameOver }
