/*
 * Tests meshes read from content nodes: ones with morphs, shown by a SkinnedMeshRenderer, and one
 * given as plain points and triangles. Small helpers build the node trees that MeshReader takes.
 * The morph test then compares three results that must agree: the renderer's bounds, what it
 * draws, and the mesh it bakes. Its steps build on each other, since the same body keeps its
 * weights and later gets a bone.
 */
namespace Engine.Tests.Shapes;

public class MorphTests : Testing.EngineTest
{
    static ContentNode List(params ContentNode[] items)
    {
        var list = new ContentNode();
        // Entries of a list are added with null as their key.
        foreach (ContentNode item in items) list.Add(null, item);
        return list;
    }

    static ContentNode Numbers(params float[] numbers) => List([.. numbers.Select(n => new ContentNode { text = n.ToString() })]);

    static ContentNode Cube(Vector3 size, float high, string shape = "Cube")
    {
        var cube = new ContentNode();
        cube.Add("shape", new ContentNode { text = shape });
        cube.Add("size", Numbers(size.x, size.y, size.z));
        cube.Add("at", Numbers(0, high, 0));
        return List(cube);
    }

    /// <summary>A cube that gets wider and moves up.</summary>
    static Mesh Read(string last = "Cube")
    {
        var file = new ContentNode();
        file.Add("shapes", Cube(Vector3.one, 0));
        // Morph 0 is the cube at three times its width, morph 1 the cube 2 higher. The last shape
        // can be swapped to provoke a mismatch.
        file.Add("morphs", List(Cube(new Vector3(3, 1, 1), 0), Cube(Vector3.one, 2, last)));
        return (Mesh)new MeshReader().Read(new AssetSource { path = "art/jelly.mesh", node = file });
    }

    static Bounds Drawn(SkinnedMeshRenderer body)
    {
        var into = new DrawCollector();
        body.Draw(into);
        return into.items[0].mesh.bounds.Transformed(into.items[0].placement);
    }

    [Fact]
    public void Morphs_add_up_in_picture_bounds_and_baked_mesh()
    {
        Mesh mesh = Read(), baked = new();
        var body = new GameObject("body").AddComponent<SkinnedMeshRenderer>();
        (body.sharedMesh, body.sharedMaterial) = (mesh, new Material("Lit"));
        body.SetMorph(0, 50);
        body.SetMorph(1, -100);
        // Weights are percentages of the way from the base. 50 of morph 0 widens x from 1 to 2,
        // and -100 of morph 1 moves the cube 2 down instead of up.
        Bounds wanted = new(new Vector3(0, -2, 0), new Vector3(2, 1, 1));
        // From here on the copy is tested, so the weights must have been copied too.
        body = Copy(body.gameObject).GetComponent<SkinnedMeshRenderer>();
        body.BakeMesh(baked);
        Assert.Equal((wanted, wanted, wanted), (body.bounds, Drawn(body), baked.bounds));

        // On a bone that stands elsewhere.
        mesh.boneWeights = [.. Enumerable.Repeat(new BoneWeight(0), mesh.vertexCount)];
        // With an identity bind pose and all vertices on bone 0, the bone's position is simply
        // added: the centre goes from y = -2 to 3.
        mesh.bindPoses = [Matrix.identity];
        var bone = new GameObject("bone").transform;
        bone.position = new Vector3(0, 5, 0);
        body.bones = [bone];
        wanted.center += bone.position;
        body.BakeMesh(baked);
        Assert.Equal((wanted, wanted), (Drawn(body), baked.bounds));
        // With bones the bounds may be larger than the body, but must not cut it off.
        Assert.True(body.bounds.Contains(wanted.min) && body.bounds.Contains(wanted.max));
        body.SetMorph(1, 0);
        Assert.Equal(new Bounds(bone.position, new Vector3(2, 1, 1)), Drawn(body));

        // What is a sheet without sides at first has them later.
        Mesh sheet = Engine.Shapes.Make(ShapeKind.Cube, new Measures(new Vector3(1, 1e-9f, 1)));
        sheet.AddMorph(Engine.Shapes.Get(ShapeKind.Cube));
        // All 12 triangles must stay, also the sides that have next to no area before the morph
        // opens them.
        Assert.Equal(36, sheet.triangles.Length);

        Assert.Contains("has 2", Assert.Throws<ArgumentOutOfRangeException>(() => body.SetMorph(2, 1)).Message);
        // A sphere's vertices don't match the cube's, so there is nothing to blend one by one.
        Assert.Contains("build both alike", Assert.Throws<FormatException>(() => Read("Sphere")).Message);
    }

    [Fact]
    public void A_plain_mesh_has_a_part_for_each_material()
    {
        var file = new ContentNode();
        file.Add("positions", List(Numbers(0, 0, 0), Numbers(0, 1, 0), Numbers(1, 0, 0), Numbers(1, 1, 0)));
        file.Add("parts", List(Numbers(0, 1, 2), Numbers(2, 1, 3)));
        var mesh = (Mesh)new MeshReader().Read(new AssetSource { path = "sheet.mesh", node = file });
        Assert.Equal((2, 3), (mesh.partCount, mesh.GetTriangles(1)[2]));
        // The file gives no normals. They follow from the winding: up crossed with right points to
        // back.
        Assert.Equal(Vector3.back, mesh.normals[3]);
    }
}
