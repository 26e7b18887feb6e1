namespace IslandVaz;

/// <summary>Marks the ground on which cards lie.</summary>
public class CardBGUI : Component;
