namespace ZAZIzeves.Scripts.Items;

/// <summary>What a cell of a level holds. None is a hole in the board.</summary>
public enum BlocksTypes { None, Square, Item, Overlap }
