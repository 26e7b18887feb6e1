/*
 * Cuts closed shapes with a plane and checks both halves by geometry alone. VolumeOf shows that
 * nothing was lost or turned inside out, and OpeningOf shows that no hole was left. The cut face
 * is expected as an extra part behind those of the whole mesh.
 */
using Engine.Testing;

namespace Engine.Tests;

public class MeshCutTests : EngineTest
{
    static double VolumeOf(Mesh mesh)
    {
        // Adds up the signed tetrahedra between the origin and each triangle. For a closed mesh
        // the sum doesn't depend on where the origin lies, and it is positive when the fronts face
        // outwards.
        Vector3[] points = mesh.vertices;
        int[] all = mesh.triangles;
        double sum = 0;
        for (int i = 0; i < all.Length; i += 3) sum += Vector3.Dot(points[all[i]], Vector3.Cross(points[all[i + 1]], points[all[i + 2]])) / 6.0;
        return sum;
    }

    /// <summary>The surface of a closed body has no direction in which there is more of it.</summary>
    static Vector3 OpeningOf(Mesh mesh)
    {
        Vector3[] points = mesh.vertices;
        int[] all = mesh.triangles;
        // Sums area times normal. Half a unit cube without its cut face would give a vector of
        // length 1 instead of zero.
        Vector3 sum = default;
        for (int i = 0; i < all.Length; i += 3) sum += Vector3.Cross(points[all[i + 1]] - points[all[i]], points[all[i + 2]] - points[all[i]]) / 2;
        return sum;
    }

    public static TheoryData<ShapeKind, Vector3, float> Cuts => new()
    {
        { ShapeKind.Cube, Vector3.right, 0 }, { ShapeKind.Cube, new Vector3(1, 1, 1), 0 }, { ShapeKind.Sphere, Vector3.up, 0 }, { ShapeKind.Sphere, new Vector3(1, 2, 3), 0.2f },
        { ShapeKind.Tube, Vector3.up, 0.1f }, { ShapeKind.Tube, new Vector3(0.3f, 1, 0), 0 }, { ShapeKind.Ring, Vector3.right, 0 }, { ShapeKind.Ring, Vector3.up, 0.01f },
        { ShapeKind.Star, Vector3.up, -0.2f }, { ShapeKind.Gear, new Vector3(0, 0.1f, 1), 0 }, { ShapeKind.RoundedBox, Vector3.forward, 0.3f },
    };

    [Theory]
    [MemberData(nameof(Cuts))]
    public void Both_halves_are_closed_and_together_as_big_as_the_whole(ShapeKind kind, Vector3 normal, float height)
    {
        Mesh whole = Engine.Shapes.Get(kind);
        // The distance is the negated height, so the plane lies at that height along its normal.
        var plane = new Plane { normal = normal.normalized, distance = -height };
        Assert.True(whole.Cut(plane, out Mesh above, out Mesh below));
        double volume = VolumeOf(whole);
        Assert.Equal(volume, VolumeOf(above) + VolumeOf(below), volume * 0.001);
        foreach ((Mesh half, int side) in new[] { (above, 1), (below, -1) })
        {
            Assert.True(VolumeOf(half) > 0 && OpeningOf(half).magnitude < 0.001f, "open towards " + OpeningOf(half));
            Assert.All(half.vertices, v => Assert.True(plane.GetDistanceToPoint(v) * side > -0.0001f));
            // The new face is the last part, so whole.partCount is its index below.
            Assert.Equal(whole.partCount + 1, half.partCount);
            Assert.Equal(half.vertexCount, half.normals.Length);
            Assert.Equal(half.vertexCount, half.uv.Length);
            // The upper half's cut face looks against the plane's normal and the lower half's
            // along it; side gives both the same sign.
            Assert.All(half.GetTriangles(whole.partCount), i => Assert.True(Vector3.Dot(half.normals[i], plane.normal) * side < -0.99f));
            // Assert.All passes on an empty list, so this makes sure that there is a cut face.
            Assert.NotEmpty(half.GetTriangles(whole.partCount));
        }
    }

    [Fact]
    public void A_plane_that_passes_by_or_only_touches_cuts_nothing()
    {
        // The cube's top is at 0.5, which the first plane touches; the second passes far above.
        foreach (float height in new[] { 0.5f, 3 })
            Assert.False(Engine.Shapes.Get(ShapeKind.Cube).Cut(new Plane { normal = Vector3.up, distance = -height }, out _, out _));
    }
}
