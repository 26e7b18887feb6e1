namespace RiveraDazo.TableFootball;

/// <summary>Physics layers of the table.</summary>
public static class LayerDefine
{
    public const int Ground = 12, Player = 13, Goal = 14, FootBall = 15;

    /// <summary>The heads, and what a finger must hit to take hold of one. It touches nothing on the table.</summary>
    public const int Head = 16;
}
