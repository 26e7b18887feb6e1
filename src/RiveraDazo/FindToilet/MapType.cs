namespace FindToilet;

/// <summary>The ground on which a house stands.</summary>
public enum MapType { Tile, Sand, Wood }
