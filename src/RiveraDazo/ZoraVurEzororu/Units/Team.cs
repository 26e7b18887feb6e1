namespace ZoraVurEzororu;

/// <summary>The player is blue.</summary>
public enum Team { Null, Blue, Red }
