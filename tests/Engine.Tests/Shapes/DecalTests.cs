/*
 * Lays a decal on the top of a stretched cube and compares the built mesh with numbers worked out
 * by hand. The cube is also the decal's parent, so its scale enlarges the decal's box.
 */
namespace Engine.Tests.Shapes;

public class DecalTests : Testing.EngineTest
{
    static Transform Cube(Vector3 at)
    {
        var cube = new GameObject("cube").AddComponent<MeshRenderer>();
        cube.sharedMesh = Engine.Shapes.Get(ShapeKind.Cube);
        cube.transform.position = at;
        return cube.transform;
    }

    [Fact]
    public void A_decal_covers_what_faces_it_in_its_box_and_ends_at_the_edge()
    {
        Transform cube = Cube(Vector3.zero);
        Cube(new Vector3(0, -3, 0)); // too deep
        Cube(new Vector3(0, 1.6f, 0)).gameObject.SetActive(false);
        cube.localScale = new Vector3(4, 1, 4);

        // Looks down, half of it beyond the right edge.
        Mesh Lay()
        {
            var decal = new GameObject("blot").AddComponent<Decal>();
            decal.transform.SetParent(cube);
            (decal.transform.position, decal.transform.eulerAngles) = (new Vector3(2, 0.7f, 0), new Vector3(90, 0, 0));
            decal.transform.localScale = Vector3.one;
            // The cube's scale (4, 1, 4) makes this 2 wide along x, 1 along world z and 2 deep
            // along y. Around x = 2 the box spans 1 to 3, but the cube's top ends at 2.
            decal.size = new Vector3(0.5f, 0.25f, 2);
            decal.Build();
            return decal.GetComponent<MeshRenderer>().sharedMesh;
        }
        Mesh mesh = Lay();
        Transform place = cube.GetChild(0);
        Bounds world = mesh.bounds.Transformed(place.localToWorld);
        Assert.True((world.min - new Vector3(1, 0.5f, -0.5f)).magnitude < 1e-4f && (world.max - new Vector3(2, 0.5f, 0.5f)).magnitude < 1e-4f, world.ToString());
        // Half the width lies on the cube, so u stops at 0.5 while v runs its full length.
        Assert.Equal((0, 0.5f, 0, 1), (mesh.uv.Min(p => p.x), mesh.uv.Max(p => p.x), mesh.uv.Min(p => p.y), mesh.uv.Max(p => p.y)));
        Assert.All(mesh.normals, n => Assert.Equal(-1, n.z, 3));

        // The next one lies on the cube too, not on the first.
        Assert.Equal(mesh.triangles.Length, Lay().triangles.Length);
    }
}
