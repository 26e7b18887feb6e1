/*
 * Checks the crossing of segments and the position of points against convex polygons, with shapes
 * simple enough to work out by hand.
 */
using Common;

namespace Client.Tests.Common;

public class GeometryTests
{
    /// <summary>
    /// The second pair only touches at the end point (10, 10), the fourth is parallel, and in the
    /// fifth the lines meet at (5, 0), below the second segment, which starts at y 2. None of these
    /// counts as a crossing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 10, 10, 0, 10, 10, 0, true)]
    [InlineData(0, 0, 10, 10, 10, 10, 20, 0, false)]
    [InlineData(0, 0, 0.5f, 0.5f, 0, 0.5f, 0.5f, 0, true)]
    [InlineData(0, 0, 10, 0, 0, 5, 10, 5, false)]
    [InlineData(0, 0, 10, 0, 5, 2, 5, 12, false)]
    public void Segments_cross(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, bool crosses)
    {
        Assert.Equal(crosses, new Vector2(ax, ay).Intersects(new(bx, by), new(cx, cy), new(dx, dy), out Vector2 point));
        // The first segment starts at the origin and is crossed in its middle, so half its end is
        // the expected point.
        if (crosses) Assert.True(point == new Vector2(bx / 2, by / 2));
    }

    [Fact]
    public void Points_lie_in_convex_polygons_of_either_winding()
    {
        List<Vector2> square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)], reversed = new(square);
        reversed.Reverse();
        foreach (List<Vector2> polygon in new[] { square, reversed })
        {
            Assert.True(MathUtil.IsInConvex(new(0.5f, 0.4f), polygon));
            Assert.False(MathUtil.IsInConvex(new(2, 2), polygon) || MathUtil.IsInConvex(new(-0.1f, 0.5f), polygon) || MathUtil.IsInConvex(new(0.5f, 1.1f), polygon));
        }
        // Three points on one line do not count as a counterclockwise polygon.
        Assert.True(MathUtil.IsConvexCCW(square) && !MathUtil.IsConvexCCW(reversed) && !MathUtil.IsConvexCCW([new(0, 0), new(1, 1), new(2, 2)]));
    }
}
