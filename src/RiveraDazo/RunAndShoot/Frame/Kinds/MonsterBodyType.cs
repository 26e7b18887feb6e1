namespace RunAndShootEnter;

/// <summary>What a kill, or a coin, is paid as.</summary>
public enum MonsterBodyType { Normal = 1, GoldEgg = 5, Boss = 10, Gold = 20 }
