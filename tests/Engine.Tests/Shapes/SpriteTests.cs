namespace Engine.Tests.Shapes;

public class SpriteTests : Testing.EngineTest
{
    readonly Picture atlas = new(100, 100);

    SpriteRenderer Show(Sprite sprite)
    {
        var shown = new GameObject("Sprite").AddComponent<SpriteRenderer>();
        shown.sprite = sprite;
        return shown;
    }

    static DrawItem Drawn(Renderer renderer)
    {
        var into = new DrawCollector();
        renderer.Draw(into);
        Assert.Equal(1, into.count);
        return into.items[0];
    }

    [Fact]
    public void Sprites_of_one_picture_share_mesh_and_material_and_own_materials_still_show_the_picture()
    {
        var sprite = new Sprite(atlas, new Rect(50, 0, 50, 20), new Vector2(0, 0.5f), 10);
        SpriteRenderer one = Show(sprite), two = Show(sprite), own = Show(sprite);
        two.color = Color.red;
        two.flipX = true;
        DrawItem a = Drawn(one), b = Drawn(two);
        Assert.Same(a.mesh, b.mesh);
        Assert.Same(a.material, b.material);
        Assert.Equal((null, Color.red), (b.block, b.tint));
        Assert.Equal(Bounds.MinMax(new(0, -1), new(5, 1)), one.bounds);
        Assert.Equal(Bounds.MinMax(new(-5, -1), new(0, 1)), two.bounds);

        own.sharedMaterial = new Material("Sprite");
        Assert.Same(atlas, Drawn(own).block.GetTexture("_MainTex"));
    }

    [Fact]
    public void Sliced_borders_keep_their_size_and_tiles_repeat()
    {
        var sprite = new Sprite(atlas, new Rect(0, 0, 30, 30), new Vector2(0.5f, 0.5f), 10, new Vector4(10, 10, 10, 10));
        SpriteRenderer panel = Show(sprite);
        panel.drawing = SpriteDrawing.Sliced;
        panel.size = new Vector2(10, 4);
        float[] Columns() => Drawn(panel).mesh.vertices.Take(Drawn(panel).mesh.triangles.Max() + 1).Select(p => p.x).Distinct().Order().ToArray();
        Assert.Equal([-5f, -4f, 4f, 5f], Columns());
        Assert.Equal(new Vector3(10, 4, 0), panel.bounds.size);

        panel.drawing = SpriteDrawing.Tiled;
        Assert.Equal(11, Columns().Length);

        // Narrower than its borders: they shrink.
        panel.size = new Vector2(1, 4);
        Assert.Equal([-0.5f, 0f, 0.5f], Columns());
    }
}
