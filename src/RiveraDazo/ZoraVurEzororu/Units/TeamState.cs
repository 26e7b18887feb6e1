namespace ZoraVurEzororu;

/// <summary>Of a squad.</summary>
public enum TeamState { Move, Battle, Dead }
