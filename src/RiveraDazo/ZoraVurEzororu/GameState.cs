namespace ZoraVurEzororu;

/// <summary>Buying, a wave that is about to come, one that is fought, and one that is beaten.</summary>
public enum GameState { Buy, Battle, Battleing, WaveComplete }
