/*
 * Checks the list of items that a view draws: their meshes, their materials and values, and above
 * all their order. Show places a renderer with the shared triangle, a step of the host fills
 * Drawing.views, and the tests read the first view. The camera looks along z from -10, so a
 * greater z means farther away.
 */
using Engine.Testing;

namespace Engine.Tests;

public class DrawListTests : EngineTest
{
    readonly Camera camera;
    readonly Mesh box = new() { name = "box", vertices = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0)], triangles = [0, 1, 2] };

    public DrawListTests()
    {
        camera = new GameObject("camera").AddComponent<Camera>();
        camera.orthographic = true;
        camera.transform.position = new Vector3(0, 0, -10);
    }

    MeshRenderer Show(string name, Material material, float z = 0)
    {
        var renderer = new GameObject(name).AddComponent<MeshRenderer>();
        renderer.sharedMesh = box;
        renderer.sharedMaterial = material;
        renderer.transform.position = new Vector3(0, 0, z);
        return renderer;
    }

    /// <summary>
    /// Runs one frame first, because the list reflects the scene only as of the last step.
    /// </summary>
    string Order()
    {
        host.Step();
        return string.Join(" ", Drawing.views[0].items.Select(i => i.renderer.name));
    }

    /// <summary>What the shader reads: the block's value, then the material's, its default, and the global one for names it does not declare.</summary>
    static Color Seen(DrawItem item) => item.block is { } block && block.values.Has(PropertyName.Id("_Color")) ? block.GetColor("_Color") : item.material.GetColor("_Color");

    [Theory]
    [InlineData(ParticleLook.Billboard, 2, 0)]
    [InlineData(ParticleLook.Flat, 0, 2)]
    public void Particles_face_the_camera_or_lie_on_the_ground(ParticleLook look, float high, float deep)
    {
        var particles = new GameObject("light").AddComponent<ParticleSystem>();
        particles.transform.eulerAngles = new Vector3(90, 0, 0);
        (particles.look, particles.radius, particles.speed, particles.size) = (look, 0, Vector2.zero, new Vector2(2, 2));
        // Radius and speed are zero, so the one particle stays put and the extent of its corners
        // is its size of 2: upright for a billboard, along z for a flat one.
        particles.Emit(1);
        host.Step();
        Vector3[] corners = Drawing.views[0].items.Single().mesh.vertices;
        Assert.Equal(high, corners.Max(c => c.y) - corners.Min(c => c.y), 0.001f);
        Assert.Equal(deep, corners.Max(c => c.z) - corners.Min(c => c.z), 0.001f);
    }

    [Fact]
    public void Own_copies_blocks_and_global_values()
    {
        var shared = new Material("Lit") { name = "paint", color = Color.yellow };
        MeshRenderer[] boxes = [Show("1", shared), Show("2", shared), Show("3", shared)];
        // Asking for material gives this renderer a copy of its own, so the red does not reach the
        // other two.
        boxes[0].material.color = Color.red;
        var block = new MaterialBlock();
        block.SetColor("_Color", Color.blue);
        boxes[1].SetBlock(block);
        // The renderer holds the values as they were at SetBlock: the box must stay blue, not turn
        // black.
        block.SetColor("_Color", Color.black);
        // The material has a _Color of its own, so the global green must not show anywhere.
        Shader.global.SetColor("_Color", Color.green);

        host.Step();
        Assert.Equal([Color.red, Color.blue, Color.yellow], Drawing.views[0].items.Select(Seen));
        Assert.Equal("paint", boxes[0].sharedMaterial.name);
        // Once the own copy exists, sharedMaterial returns it too.
        Assert.Same(boxes[0].material, boxes[0].sharedMaterial);
        Assert.Same(shared, boxes[1].sharedMaterial);
        Material own = boxes[0].material;
        boxes[0].sharedMaterial = shared;
        // Handing the own copy back must be recognised: asking for material again may not make a
        // copy of the copy.
        boxes[0].sharedMaterials = [own];
        Assert.Same(own, boxes[0].material);

        // Null takes the block away, and the material's yellow returns.
        boxes[1].SetBlock(null);
        host.Step();
        Assert.Equal([Color.red, Color.yellow, Color.yellow], Drawing.views[0].items.Select(Seen));

        shared.SetFloat("_Kept", 3);
        Shader.global.SetFloat("_Wind", 5);
        // A value the shader does not declare is kept and can be read, yet HasProperty denies it.
        // _Wind is not set on the material and comes from the global values.
        Assert.Equal((3, 5, false), (shared.GetFloat("_Kept"), shared.GetFloat("_Wind"), shared.HasProperty("_Kept")));
    }

    [Fact]
    public void A_material_without_its_shader_is_drawn_clean_and_keeps_its_values()
    {
        var node = new ContentNode();
        node.Add("shader", new ContentNode { text = "Fur" });
        var values = new ContentNode();
        values.Add("_Color", new ContentNode { text = "red" });
        node.Add("values", values);
        var made = (Material)new MaterialReader().Read(new AssetSource { path = "a/cat.mat", node = node });
        // The missing shader is told with the path of the asset that asks for it.
        Expect("a/cat.mat: there is no shader 'Fur'");
        Show("cat", made);
        host.Step();
        Assert.Same(made, Drawing.views[0].items.Single().material);
        // The material takes the queue of the Lit shader and keeps the colour it read.
        Assert.Equal((Palette.Get("red"), Shader.lit.renderQueue), (made.color, made.renderQueue));
    }

    [Fact]
    public void Layer_then_order_then_queue_then_distance()
    {
        Material sprite = new("Sprite"), late = new("Sprite") { renderQueue = 3100 }, solid = new("Lit");
        Show("hud", sprite, 5).sortingLayerName = "Hud";
        Show("top", sprite, 5).sortingOrder = 99;
        Show("near", sprite, -1);
        Show("far", sprite, 1);
        // Same distance as "far", so the tie must keep the order in which they were made.
        Show("farToo", sprite, 1);
        Show("late", late, 3);
        Show("solidFar", solid, 2);
        Show("solidNear", solid, 1);
        // Even with the lowest order "hud" must come last, because the layer outranks it.
        GameObject.Find("hud").GetComponent<Renderer>().sortingOrder = -5;
        // Within one layer and order the queue decides: solids first, near to far, then sprites,
        // far to near, then queue 3100. Order 99 puts "top" behind all of these.
        Assert.Equal("solidNear solidFar far farToo near late top hud", Order());
        Assert.Equal(2, Drawing.views[0].opaqueCount);
    }

    [Fact]
    public void A_sorting_group_is_one_unit()
    {
        var sprite = new Material("Sprite");
        var group = new GameObject("group").AddComponent<SortingGroup>();
        group.sortingOrder = 1;
        MeshRenderer low = Show("low", sprite), high = Show("high", sprite);
        // These orders count only inside the group. Towards the outside both boxes stand at the
        // group's 1, between 0 and 2.
        low.sortingOrder = -100;
        high.sortingOrder = 100;
        low.transform.parent = high.transform.parent = group.transform;
        Show("behind", sprite);
        Show("before", sprite).sortingOrder = 2;
        Assert.Equal("behind low high before", Order());
    }
}
