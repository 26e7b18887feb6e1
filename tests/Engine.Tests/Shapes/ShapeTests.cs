/*
 * Checks each built-in shape for size, normals and winding, then the meshes that MeshReader
 * assembles from several shapes. The first test is run once per ShapeKind and relies on geometry
 * rather than stored meshes. The second builds its input with Node, for named values, and List,
 * for unnamed ones, and ends with input that must be refused.
 */
namespace Engine.Tests.Shapes;

public class ShapeTests : Testing.EngineTest
{
    /// <summary>
    /// Taken from the enum, so a new kind is tested without a change here.
    /// </summary>
    public static TheoryData<ShapeKind> Kinds => new(Enum.GetValues<ShapeKind>());

    [Theory, MemberData(nameof(Kinds))]
    public void Every_shape_fills_its_box_and_shows_its_outside(ShapeKind kind)
    {
        Mesh mesh = Engine.Shapes.Get(kind);
        Vector3 size = Measures.Of(kind).size, found = mesh.bounds.size;
        // A rock may miss its box by 12 percent, other shapes by 0.2. The fixed 1e-4 below serves
        // axes whose size is zero, where a percentage allows nothing.
        float loose = kind == ShapeKind.Rock ? 0.12f : 0.002f;
        for (int axis = 0; axis < 3; axis++) Assert.InRange(found[axis], size[axis] * (1 - loose) - 1e-4f, size[axis] * (1 + loose) + 1e-4f);

        Vector3[] points = mesh.vertices, normals = mesh.normals;
        int[] triangles = mesh.triangles;
        Assert.All(normals, n => Assert.Equal(1, n.magnitude, 3));
        double volume = 0;
        for (int i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = points[triangles[i]], b = points[triangles[i + 1]], c = points[triangles[i + 2]];
            // Signed tetrahedra to the origin: triangles wound the wrong way count negative and
            // pull the sum down.
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            // The winding must agree with the stored normals. A triangle without area fails too,
            // as its cross product is zero.
            Assert.True(Vector3.Dot(Vector3.Cross(b - a, c - a), normals[triangles[i]] + normals[triangles[i + 1]] + normals[triangles[i + 2]]) > 0);
        }
        // A closed body with its fronts outside encloses something; the two flat ones enclose nothing.
        if (kind is ShapeKind.Plane or ShapeKind.Quad) Assert.Equal(0, volume, 5);
        else Assert.InRange(volume, size.x * size.y * size.z * 0.15, size.x * size.y * size.z * 1.001);
    }

    [Fact]
    public void A_mesh_file_puts_shapes_and_their_colours_together()
    {
        ContentNode shape = Node(("shape", "Cube"), ("color", "orange"), ("part", "1"));
        shape.Add("at", List("0", "3", "0"));
        shape.Add("size", List("1", "2", "1"));
        var file = new ContentNode();
        file.Add(null, Node(("shape", "Cube")));
        file.Add(null, shape);
        var mesh = (Mesh)new MeshReader().Read(new AssetSource { path = "art/two.mesh", node = file });
        // The name comes from the path without folder and extension; two cubes of 24 vertices make
        // 48.
        Assert.Equal(("two", 2, 48), (mesh.name, mesh.partCount, mesh.vertexCount));
        // The second cube is 2 high around y = 3, so it reaches from 2 to 4.
        Assert.Equal(Bounds.MinMax(new(-0.5f, -0.5f, -0.5f), new(0.5f, 4, 0.5f)), mesh.bounds);
        // Distinct keeps the order of first appearance: the first cube names no colour and is
        // white.
        Assert.Equal([Color.white, Palette.Get("orange")], mesh.colors.Distinct().Select(c => (Color)c));

        var wrong = new ContentNode();
        wrong.Add(null, Node(("shape", "Cubus")));
        var fault = Assert.Throws<FormatException>(() => new MeshReader().Read(new AssetSource { node = wrong }));
        Assert.Contains("'Cubus' is not a shape; there are: Cube, Sphere", fault.Message);

        var huge = new ContentNode();
        // An absurd part number must end in a FormatException like other bad input.
        huge.Add(null, Node(("shape", "Cube"), ("part", "1000000000")));
        Assert.Throws<FormatException>(() => new MeshReader().Read(new AssetSource { node = huge }));
    }

    static ContentNode Node(params (string, string)[] values)
    {
        var node = new ContentNode();
        foreach ((string key, string text) in values) node.Add(key, new ContentNode { text = text });
        return node;
    }

    /// <summary>
    /// The cast gives the tuple its string type, which a bare null can't. Without keys the values
    /// form a list.
    /// </summary>
    static ContentNode List(params string[] values) => Node(values.Select(v => ((string)null, v)).ToArray());
}
