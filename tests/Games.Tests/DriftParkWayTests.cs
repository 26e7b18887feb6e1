using DriftPark;

namespace Games.Tests;

/// <summary>The bent way of the car that drifts into its place.</summary>
public class DriftParkWayTests
{
    /// <summary>Far aims come back over the middle, twice as fast.</summary>
    [Theory]
    [InlineData(2, 5)]
    [InlineData(4, -1.25f)]
    [InlineData(-4, 1.25f)]
    [InlineData(9, -8.75f)]
    public void A_way_swings_out_and_comes_back(float aim, float end)
    {
        var path = new Vector3[DriftWay.Steps];
        DriftWay.Fill(path, Vector3.zero, aim, DriftWay.SwingDepth, DriftWay.Depth, 0.1f, isFirst: false);
        Assert.Equal(end, path[^1].x, 0.001f);
        Assert.True(path[path.Length / 2].x * aim > 15, "the swing goes to the side of the aim");
    }
}
