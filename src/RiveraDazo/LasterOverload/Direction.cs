namespace RiveraDazo.LasterOverload;

/// <summary>The opposite of a direction is its negative.</summary>
public enum Direction { None = 0, Left = -1, Right = 1, Down = -2, Up = 2 }
