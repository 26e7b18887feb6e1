namespace DedoDaDazu;

/// <summary>Blue is the player's side.</summary>
public enum Team { Null, Blue, Red }
