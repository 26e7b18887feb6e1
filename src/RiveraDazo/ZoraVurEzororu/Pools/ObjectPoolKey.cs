namespace ZoraVurEzororu;

/// <summary>Pools by name. Kept: "Character" is none; each profession has one of its own.</summary>
public enum ObjectPoolKey { Barracks, Character, CharacterTeam, MergeEffect, GenerateSoldierEffect, AudioSource }
