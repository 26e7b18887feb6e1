namespace RiveraDazo.TinyFish;

/// <summary>Where a view is shown.</summary>
public enum UIRootLayer { Content, Game, HUD, Root, Load }
