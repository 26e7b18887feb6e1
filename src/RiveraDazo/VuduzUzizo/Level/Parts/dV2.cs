namespace vuskVuduzUzizo.Scripts;

/// <summary>What a brush has just rubbed: a circle in the middle of a box of pixels, whose ends belong to it.</summary>
public struct dV2
{
    /// <summary>Of the brush.</summary>
    public int index;
    public int minX, maxX, minY, maxY;
    public float radius;

    readonly int x => (minX + maxX) / 2;
    readonly int y => (minY + maxY) / 2;

    internal readonly bool Covers(int atX, int atY) => (atX - x) * (atX - x) + (atY - y) * (atY - y) <= radius * radius;
}
