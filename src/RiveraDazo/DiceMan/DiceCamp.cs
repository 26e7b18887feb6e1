namespace DiceMan;

/// <summary>Whose die or man it is.</summary>
public enum DiceCamp { Null, Player, AI }
