/*
 * Checks what graphics draw and when they do the work: mesh rebuilds, drawing order, fading, mesh
 * effects, animated fields, and the cutting of pictures into quads. Changes are collected and take
 * effect at the next step, so each test changes something, steps the host and then reads
 * drawnMesh, Drawn or the counter Graphic.meshesBuilt. That counter is shared by all graphics, so
 * only its difference between two readings means anything.
 */
namespace Engine.Tests;

public class GraphicTests : InterfaceTest
{
    [Fact]
    public void AStillScreenOfFiveHundredGraphicsBuildsNoMeshAndNoGarbage()
    {
        var images = new List<Image>();
        for (int i = 0; i < 500; i++) images.Add(Add<Image>("image " + i, canvas, i));
        // The first steps build the meshes and settle the lists, and must be over before the
        // counters are read.
        host.Step(3);
        Assert.Equal(500, Drawn().Count);
        int built = Graphic.meshesBuilt;
        long before = System.GC.GetAllocatedBytesForCurrentThread();
        host.Step(60);
        Assert.Equal(built, Graphic.meshesBuilt);
        // Allows 2000 bytes for all 60 steps, about 33 a step, so even one small object made in
        // each of the 500 images would fail.
        Assert.True(System.GC.GetAllocatedBytesForCurrentThread() - before < 2000, "garbage in a still frame");

        images[7].rectangle.anchoredPosition = new Vector2(3, 3);
        host.Step();
        // Moving an image needs no new mesh, whereas a change of colour does, because colours are
        // stored in the vertices.
        Assert.Equal(built, Graphic.meshesBuilt);
        images[7].color = Color.red;
        images[7].color = Color.green;
        host.Step();
        // Two changes before one step cost a single rebuild, and the later colour wins.
        Assert.Equal(built + 1, Graphic.meshesBuilt);
        Assert.Equal((Color32)Color.green, images[7].drawnMesh.colors[0]);

        canvas.additionalShaderChannels = ShaderChannels.Normal | ShaderChannels.Uv1;
        host.Step();
        Mesh mesh = images[7].drawnMesh;
        // Channels that were not asked for, here the tangents, stay empty.
        Assert.Equal((4, 4, 0, Vector3.back), (mesh.normals.Length, mesh.GetUVs(1).Length, mesh.tangents.Length, mesh.normals[0]));
    }

    [Fact]
    public void TheTreeGivesTheDrawingOrder()
    {
        Image a = Add<Image>("a", canvas), a1 = Add<Image>("a1", a), b = Add<Image>("b", canvas), c = Add<Image>("c", canvas);
        var nested = Add<Canvas>("nested", b);
        Image n = Add<Image>("n", nested);
        // A depth of -1 marks a graphic that has not been put in order yet.
        Assert.Equal(-1, a.depth);
        host.Step();
        Image[] Order() => new[] { a, a1, b, n, c }.OrderBy(g => g.depth).ToArray();
        Assert.Equal([a, a1, b, n, c], Order());

        c.transform.SetAsFirstSibling();
        a1.transform.SetParent(b.transform);
        host.Step();
        // A parent is drawn before its children, and siblings in their order. Moved under b, a1
        // comes after the nested canvas that was there first.
        Assert.Equal([c, a, b, n, a1], Order());
        Assert.Equal(5, Drawn().Count);

        // Sorting on its own, the nested canvas leaves the outer one's order.
        nested.overrideSorting = true;
        nested.sortingLayerName = "Popups";
        host.Step();
        Assert.Equal(4, Drawn().Count);
        Assert.True(canvas.ShownBy(null) && nested.ShownBy(null));
    }

    [Fact]
    public void GroupsFadeDownTheTreeAndFadesRunInRealTime()
    {
        var outer = Add<CanvasGroup>("outer", canvas);
        var inner = Add<CanvasGroup>("inner", outer);
        Image image = Add<Image>("image", inner);
        outer.alpha = inner.alpha = 0.5f;
        Clock.timeScale = 0;
        image.CrossFadeAlpha(0, 0.1f);
        host.Step(3);
        // Three steps are half of the 0.1 seconds, although game time stands still.
        Assert.Equal(0.5f, image.renderedColor.a, 2);
        // Both groups and the fade multiply: 0.5 * 0.5 * 0.5 = 0.125.
        Assert.Equal(0.125f, Drawn().Single().tint.a, 2);
        host.Step(3);
        Assert.Equal(0, image.renderedColor.a);
        // The fade leaves the colour that was set alone; only the rendered one reaches 0, and then
        // nothing is drawn.
        Assert.Equal(1, image.color.a);
        Assert.Empty(Drawn());
    }

    [Fact]
    public void MeshEffectsRunInComponentOrderOnWholeQuads()
    {
        Image image = Add<Image>("image", canvas);
        image.gameObject.AddComponent<Shift>().by = new Vector3(10, 0);
        image.gameObject.AddComponent<Double>();
        host.Step();
        Assert.Equal(8, image.drawnMesh.vertexCount);
        // The doubled triangles are joined again into two quads of 4 vertices, not left as 12
        // loose ones.
        Assert.Equal([0, 1, 2, 2, 3, 0, 4, 5, 6, 6, 7, 4], image.drawnMesh.triangles);
        // The corner at -50 has moved by 10. Switching the effect off below must bring a rebuild
        // that puts it back.
        Assert.Equal(new Vector3(-40, -50), image.drawnMesh.vertices[0]);
        image.GetComponent<Shift>().enabled = false;
        host.Step();
        Assert.Equal(new Vector3(-50, -50), image.drawnMesh.vertices[0]);
    }

    public class Shift : MeshEffect
    {
        public Vector3 by;
        public override void ModifyMesh(MeshBuffer mesh)
        {
            for (int i = 0; i < mesh.vertexCount; i++)
            {
                MeshVertex vertex = mesh.GetVertex(i);
                vertex.position += by;
                mesh.SetVertex(i, vertex);
            }
        }
    }

    public class Double : MeshEffect
    {
        public override void ModifyMesh(MeshBuffer mesh)
        {
            var triangles = new List<MeshVertex>();
            mesh.ToTriangles(triangles);
            // Copies the list first, so that it is not read while it grows.
            triangles.AddRange(triangles.ToArray());
            mesh.FromTriangles(triangles);
        }
    }

    [Fact]
    public void ClipsWriteAnchoredPositionsAndStoredFields()
    {
        Image image = Add<Image>("image", canvas);
        image.rectangle.anchorMin = image.rectangle.anchorMax = Vector2.zero;
        var clip = new Clip { length = 1 };
        // Each curve runs straight from 0 at time 0 to its goal at time 1, so half the time gives
        // half the value.
        void Track(string component, string field, float to) => clip.tracks.Add(new ClipTrack { component = component, field = field, curve = Curve.Linear(0, 0, 1, to) });
        Track("Transform", "at.x", 80);
        Track("Rectangle", "size.x", 60);
        Track("Image", "_fillAmount", 0.5f);
        clip.Sample(image.gameObject, 1);
        Assert.Equal(new Vector2(80, 0), image.rectangle.anchoredPosition);
        Assert.Equal(60, image.rectangle.rect.width);
        host.Step();
        int built = Graphic.meshesBuilt;
        clip.Sample(image.gameObject, 0.5f);
        host.Step();
        Assert.Equal(0.25f, image.fillAmount);
        // The clip writes the field by its name, yet the mesh must follow, with one rebuild for
        // all tracks together.
        Assert.Equal(built + 1, Graphic.meshesBuilt);
    }

    /// <summary>
    /// A picture of 30 by 30 with borders of 10 leaves a middle of 10 by 10.
    /// </summary>
    static readonly Sprite framed = new(new Picture(30, 30), new Rect(0, 0, 30, 30), new Vector2(0.5f, 0.5f), 100, new Vector4(10, 10, 10, 10));

    /// <summary>
    /// Sliced gives 3 by 3 quads, or 8 without the middle. Tiled gives 64 in the middle, 8 along
    /// each of 4 edges and 4 corners, 100 in all.
    /// </summary>
    [Theory]
    [InlineData(Image.Type.Simple, true, 1)]
    [InlineData(Image.Type.Sliced, true, 9)]
    [InlineData(Image.Type.Sliced, false, 8)]
    // 80 units between the borders hold 8 tiles of 10.
    [InlineData(Image.Type.Tiled, true, 100)]
    public void PicturesAreCutIntoQuads(Image.Type type, bool center, int quads)
    {
        Image image = Add<Image>("image", canvas);
        image.sprite = framed;
        image.type = type;
        image.fillCenter = center;
        host.Step();
        Assert.Equal(quads * 4, image.drawnMesh.vertexCount);
        Assert.Equal(new Vector3(100, 100), image.drawnMesh.bounds.size);
    }

    /// <summary>
    /// Share is the part of the area that must be covered, and the last four numbers are the
    /// bounds. An amount of 1.5 covers just the whole.
    /// </summary>
    [Theory]
    [InlineData(Image.FillMethod.Horizontal, 1, true, 0.25f, 0.25f, 25, -50, 50, 50)]
    [InlineData(Image.FillMethod.Radial360, 2, true, 0.25f, 0.25f, 0, 0, 50, 50)]
    [InlineData(Image.FillMethod.Radial360, 2, false, 0.5f, 0.5f, -50, -50, 0, 50)]
    [InlineData(Image.FillMethod.Radial180, 0, true, 0.5f, 0.5f, -50, -50, 0, 50)]
    [InlineData(Image.FillMethod.Radial90, 0, true, 0.5f, 0.5f, -50, -50, 50, 50)]
    [InlineData(Image.FillMethod.Vertical, 0, true, 1.5f, 1, -50, -50, 50, 50)]
    public void FillsShowTheirShare(Image.FillMethod method, int origin, bool clockwise, float amount, float share, float xMin, float yMin, float xMax, float yMax)
    {
        Image image = Add<Image>("image", canvas);
        (image.type, image.fillMethod, image.fillOrigin, image.fillClockwise, image.fillAmount) = (Image.Type.Filled, method, origin, clockwise, amount);
        host.Step();
        Mesh mesh = image.drawnMesh;
        Vector3[] v = mesh.vertices;
        int[] t = mesh.triangles;
        float area = 0;
        // Half the length of the cross product is a triangle's area. Overlapping triangles would
        // count twice and push the sum over the share.
        for (int i = 0; i < t.Length; i += 3) area += Vector3.Cross(v[t[i + 1]] - v[t[i]], v[t[i + 2]] - v[t[i]]).magnitude / 2;
        Assert.Equal(share, area / 10000, 3);
        Assert.True((mesh.bounds.min - new Vector3(xMin, yMin)).magnitude + (mesh.bounds.max - new Vector3(xMax, yMax)).magnitude < 0.001f, mesh.bounds.ToString());
        // The amount is kept as it was set, even above 1; only the drawing is limited.
        Assert.Equal(amount, image.fillAmount);
    }
}
