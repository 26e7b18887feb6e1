namespace Ostrel.Battle;

/// <summary>The half of the screen a HUD belongs to.</summary>
public enum AreaType { Area_Up, Area_Down }
