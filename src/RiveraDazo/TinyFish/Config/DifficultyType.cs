namespace RiveraDazo.TinyFish;

/// <summary>Nothing uses it.</summary>
public enum DifficultyType;
