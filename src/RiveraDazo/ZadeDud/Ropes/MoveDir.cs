namespace RiveraDazo.ZadeDud;

/// <summary>Ways along the grid.</summary>
public enum MoveDir { UP, LEFT, DOWN, RIGHT, NONE }
