namespace DrawPunchEnter;

/// <summary>What may help the player through the next fight.</summary>
public enum BonusType { None, Invulnerability, IncreasingGloves, RandomWeapon }
