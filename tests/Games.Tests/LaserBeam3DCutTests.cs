/*
 * Checks StoneCut.Subtract on a slab of 4 by 1. It returns the parts that are left, each an array
 * of outlines, or null where the cut misses the stone.
 */
using LaserBeam3D;

namespace Games.Tests;

/// <summary>The stone that the laser cuts.</summary>
public class LaserBeam3DCutTests
{
    static readonly Vector2[][] slab = [[new(-2, -0.5f), new(2, -0.5f), new(2, 0.5f), new(-2, 0.5f)]];

    static List<Vector2[][]> Cut(float x1, float y1, float x2, float y2) => StoneCut.Subtract(slab, new Vector2(x1, y1), new Vector2(x2, y2), 0.1f);

    [Fact]
    public void A_cut_parts_notches_or_pierces()
    {
        Assert.Null(Cut(-3, 1, 3, 1));

        List<Vector2[][]> parts = Cut(1, 1, 1, -1);
        Assert.Equal(2, parts.Count);
        // The cut is 0.1 wide, 0.05 to each side of x = 1, so this part runs from -2 to 0.95.
        Assert.Equal(2.95f, StoneCut.Area(parts[0]), 0.01f);
        Assert.Equal(0.95f, StoneCut.Area(parts[1]), 0.01f);

        Assert.Single(Assert.Single(Cut(0, 1, 0, 0)));
        // Not even a point of it reaches the edge.
        Vector2[][] pierced = Assert.Single(Cut(0, 0, 0, 0));
        // The outer edge and the hole; the hole takes about 0.008 of the area of 4.
        Assert.Equal(2, pierced.Length);
        Assert.InRange(StoneCut.Area(pierced), 3.98f, 3.995f);
    }

    /// <summary>
    /// Right of 1.947 + 0.05 only 0.003 of the slab is left, and that is dropped.
    /// </summary>
    [Fact]
    public void Dust_is_no_part() => Assert.Single(Cut(1.947f, 1, 1.947f, -1));
}
