namespace RiveraDazo.TinyFish;

/// <summary>Nothing uses it.</summary>
public enum DifficultyType;

/// <summary>Where a view is shown.</summary>
public enum UIRootLayer { Content, Game, HUD, Root, Load }
