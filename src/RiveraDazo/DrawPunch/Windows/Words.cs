namespace DrawPunchEnter;

/// <summary>Texts that stand on labels; the client writes them in its language.</summary>
public enum Words { Level, Fight, Iron, Gloves, Weapon }
