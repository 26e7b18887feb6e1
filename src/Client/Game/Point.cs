namespace Ostrel.Game;

/// <summary>A cell that a path search has come to.</summary>
[ScriptSlots]
public class Point
{
    /// <summary>Where it was reached from; null at the start.</summary>
    public Point ParentPoint { get; set; }

    /// <summary>The way so far, <see cref="G"/>, and the guessed rest, <see cref="H"/>.</summary>
    public int F { get; set; }
    public int G { get; set; }
    public int H { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public Point(int x, int y)
    {
        X = x;
        Y = y;
    }

    public void CalcF() => F = G + H;
}
