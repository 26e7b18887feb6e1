/*
 * Tests how SpriteRenderer turns a sprite into a mesh, a material and a tint, and how an outlined
 * sprite gets its form from the picture's visible pixels. Show places a sprite in the scene and
 * Drawn returns the single item it draws. The outline test goes through a written and reopened
 * bundle, so the sprite's description is read as well. Expected sizes are pixels divided by pixels
 * per unit.
 */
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
        // 50 by 20 pixels at 10 per unit are 5 by 2 units. The pivot at the left middle gives x
        // from 0 to 5 and y from -1 to 1.
        var sprite = new Sprite(atlas, new Rect(50, 0, 50, 20), new Vector2(0, 0.5f), 10);
        SpriteRenderer one = Show(sprite), two = Show(sprite), own = Show(sprite);
        two.color = Color.red;
        two.flipX = true;
        DrawItem a = Drawn(one), b = Drawn(two);
        Assert.Same(a.mesh, b.mesh);
        Assert.Same(a.material, b.material);
        // The colour travels with the draw item, so a red sprite can still share the material.
        Assert.Equal((null, Color.red), (b.block, b.tint));
        Assert.Equal(Bounds.MinMax(new(0, -1), new(5, 1)), one.bounds);
        // Flipping mirrors the sprite about its pivot, not about its own middle.
        Assert.Equal(Bounds.MinMax(new(-5, -1), new(0, 1)), two.bounds);

        own.sharedMaterial = new Material("Sprite");
        // This material was given no picture, so the renderer must hand it over in the block.
        Assert.Same(atlas, Drawn(own).block.GetTexture("_MainTex"));
    }

    [Fact]
    public void Sliced_borders_keep_their_size_and_tiles_repeat()
    {
        // Borders of 10 pixels are 1 unit each and leave a middle of 10 pixels.
        var sprite = new Sprite(atlas, new Rect(0, 0, 30, 30), new Vector2(0.5f, 0.5f), 10, new Vector4(10, 10, 10, 10));
        SpriteRenderer panel = Show(sprite);
        panel.drawing = SpriteDrawing.Sliced;
        panel.size = new Vector2(10, 4);
        // Only vertices up to the highest index in use count, as the array may be longer than what
        // is drawn.
        float[] Columns() => Drawn(panel).mesh.vertices.Take(Drawn(panel).mesh.triangles.Max() + 1).Select(p => p.x).Distinct().Order().ToArray();
        Assert.Equal([-5f, -4f, 4f, 5f], Columns());
        Assert.Equal(new Vector3(10, 4, 0), panel.bounds.size);

        panel.drawing = SpriteDrawing.Tiled;
        // The 8 units between the borders hold 8 tiles with 9 edges; the two outer edges make 11.
        Assert.Equal(11, Columns().Length);

        // Narrower than its borders: they shrink.
        panel.size = new Vector2(1, 4);
        // Two borders of 1 unit share a width of 1, so each gets 0.5 and they meet at 0.
        Assert.Equal([-0.5f, 0f, 0.5f], Columns());
    }

    [Fact]
    public void An_outlined_sprite_has_the_form_of_what_is_to_be_seen()
    {
        // A disc with a hole and something in it, a bar beside it, a speck, and a faint shadow under all of them.
        var drawn = new Picture(260, 140);
        for (int y = 0; y < 120; y++)
            for (int x = 0; x < 240; x++)
            {
                float far = new Vector2(x - 59.5f, y - 59.5f).magnitude;
                // && binds tighter than ||: a ring from 20 to 50, or a dot within 10, or the bar,
                // or the lone pixel.
                bool shown = far is < 50 and > 20 or < 10 || x is >= 150 and < 230 && y is >= 40 and < 60 || (x, y) == (200, 100);
                drawn.SetPixel(x + 10, y + 10, shown ? Color.white : new Color(0, 0, 0, 0.05f));
            }
        var about = new ContentNode();
        about.Add("pixelsPerUnit", new ContentNode { text = "10" });
        var cut = new ContentNode();
        cut.Add("name", new ContentNode { text = "cut" });
        cut.Add("outlined", new ContentNode { text = "true" });
        var rect = new ContentNode();
        foreach (string number in new[] { "10", "10", "240", "120" }) rect.Add(null, new ContentNode { text = number });
        cut.Add("rect", rect);
        var sprites = new ContentNode();
        sprites.Add(null, cut);
        about.Add("sprites", sprites);
        Bundle bundle = Bundle.Open(BundleFormat.Write([new PackedAsset { path = "game/things.png", name = "things", bytes = drawn.ToPng(), node = about }]));
        Mesh mesh = Assert.Single(bundle.LoadAll<Sprite>()).mesh;

        Vector3[] points = mesh.vertices;
        int[] corners = mesh.triangles;
        float area = 0;
        for (int i = 0; i < corners.Length; i += 3)
        {
            // Front faces run clockwise here, which makes z negative; hence the subtraction below.
            float twice = Vector3.Cross(points[corners[i + 1]] - points[corners[i]], points[corners[i + 2]] - points[corners[i]]).z;
            Assert.True(twice <= 0, "A triangle shows its back");
            area -= twice / 2;
        }
        // The full disc of radius 5 and the bar of 8 by 2, about 94.5. The hole counts as covered;
        // the speck and the shadow must fit into the 8 percent to spare.
        float seen = MathF.PI * 25 + 8 * 2;
        Assert.InRange(area, seen, seen * 1.08f);
        Assert.InRange(points.Length, 12, 60);
        // The disc starts at pixel 20 and the rect's middle is at 130, so (20 - 130) / 10 = -11.
        // The bar ends at pixel 240, which gives 11.
        Assert.Equal(-11, mesh.bounds.min.x, 0.15f);
        Assert.Equal(11, mesh.bounds.max.x, 0.15f);
        // The picture lies on it as on a plain sprite.
        for (int i = 0; i < points.Length; i++)
            Assert.True((mesh.uv[i] * new Vector2(26, 14) - new Vector2(13, 7) - (Vector2)points[i]).magnitude < 1e-4f);

        // A picture that nothing was drawn on gives the four corners of a plain sprite.
        Assert.Equal(4, new Sprite(new Picture(8, 8), new Rect(0, 0, 8, 8), Vector2.zero) { outlined = true }.mesh.vertexCount);
    }
}
