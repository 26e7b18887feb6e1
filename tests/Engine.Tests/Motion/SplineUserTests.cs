/*
 * Checks that a mesh and a 2D edge built along a spline are rebuilt when its points change. The
 * edge is probed with rays, which hit or miss depending on where the line runs.
 */
using Engine.Testing;

namespace Engine.Tests;

public class SplineUserTests : EngineTest
{
    [Fact]
    public void Mesh_and_edge_follow_a_spline_as_long_as_they_are_enabled()
    {
        var rail = new GameObject("rail", typeof(Spline), typeof(SplineMesh), typeof(SplineEdge));
        rail.transform.position = new Vector3(10, 0, 0);
        Spline spline = rail.GetComponent<Spline>();
        spline.points.AddRange([Vector3.zero, new(4, 0, 0)]);
        spline.Rebuild();
        Assert.Equal(new Vector3(4.5f, 0.5f, 0.5f), rail.GetComponent<MeshRenderer>().sharedMesh.bounds.size, (a, b) => (a - b).magnitude < 0.01f);
        // The points are local to the rail at x = 10, so the edge spans 10 to 14 in the world and
        // lies under x = 13.
        RayHit2D hit = Physics2D.Raycast(new Vector2(13, 5), Vector2.down);
        Assert.Equal(0, hit.point.y, 0.01f);

        // SetPoint takes a world position: the line now stands upright at x = 10.
        spline.SetPoint(1, new Vector3(10, 4, 0));
        Assert.False(Physics2D.Raycast(new Vector2(13, 5), Vector2.down));
        Assert.True(Physics2D.Raycast(new Vector2(5, 3), Vector2.right));

        rail.GetComponent<SplineEdge>().enabled = false;
        spline.SetPoint(1, new Vector3(14, 0, 0));
        // Had the disabled edge followed, it would lie under this ray again.
        Assert.False(Physics2D.Raycast(new Vector2(13, 5), Vector2.down));
    }

    [Fact]
    public void Nothing_is_built_along_a_line_without_end()
    {
        var rail = new GameObject("rail", typeof(Spline), typeof(SplineMesh));
        rail.GetComponent<Spline>().points.AddRange([Vector3.zero, new(20000, 0, 0)]);
        rail.GetComponent<Spline>().Rebuild();
        // A line of 20000 units is refused with a report naming the object.
        Expect("Nothing is built along 'rail'");
    }
}
