/*
 * Checks that CircleImage takes hits just where it draws, by comparing its triangle count and four
 * test points for whole, quarter and empty fills.
 */
using Engine.Testing;
using Revarovo;

namespace Client.Tests.ScriptGames;

public class CircleImageTests : ScreenTest
{
    [Theory]
    // Whole, in a wide rectangle: the circle reaches above it.
    [InlineData(CircleImage.RenderType.Simple, 0, 100, "right above")]
    // From 12 to 3 o'clock.
    [InlineData(CircleImage.RenderType.Filled, 0.25f, 25, "corner")]
    [InlineData(CircleImage.RenderType.Filled, 0, 0, "")]
    [InlineData(CircleImage.RenderType.Filled, 1, 100, "right above")]
    public void Only_what_is_drawn_can_be_hit(CircleImage.RenderType kind, float share, int triangles, string hits)
    {
        var pie = Add<CircleImage>("pie", canvas, width: 200, height: 100);
        (pie.m_RenderType, pie.m_FillAmount, pie.m_Origin360, pie.m_Clockwise) = (kind, share, CircleImage.Origin360.Top, true);
        pie.SetVerticesDirty();
        host.Step(2);
        Assert.Equal(triangles * 3, pie.drawnMesh.triangles.Length);
        string found = "";
        // The circle has a radius of 100 although the rectangle is only 100 high. The left corner,
        // at (-99, 49), is about 110 from the centre and misses; (-20, 81) lies above the
        // rectangle but hits. The point named corner is recorded only for the quarter.
        foreach ((string name, float x, float y) in new[] { ("left corner", -99f, 49f), ("right", 55, -61), ("above", -20, 81), ("corner", 60, 61) })
            if (pie.IsRaycastLocationValid(new Vector2(540 + x, 960 + y), null) && (name != "corner" || share == 0.25f)) found += " " + name;
        Assert.Equal(hits, found.Trim());
    }
}
