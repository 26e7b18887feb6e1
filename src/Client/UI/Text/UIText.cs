/// <summary>A text that can end in "..." where its rectangle ends.</summary>
[ScriptSlots]
public class UIText : Label
{
    /// <summary>How far, as a share of the font size, a character may reach over the edge and still fit.</summary>
    const float Tolerance = 0.1f;

    public bool ellipsis;

    TextGenerator textGenerator;
    TextSettings textSettings;
    readonly List<MeshVertex> vertexStream = new(), ellipsisStream = new();

    public override void OnEnable()
    {
        base.OnEnable();
        RefreshUnderLineSetting();
    }

    public override void OnDisable()
    {
        base.OnDisable();
        ellipsisStream.Clear();
    }

    public void RefreshUnderLineSetting()
    {
        textGenerator ??= new TextGenerator();
        textSettings = GetSettings(rectangle.rect.size) with { wrap = false };
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        base.OnPopulateMesh(mesh);
        if (!ellipsis) return;
        int fitting = layout.quads.FindLastIndex(Fits) + 1;
        if (fitting == layout.quads.Count) return;

        // The last character that fits gives its place to the dots.
        int kept = fitting > 0 ? fitting - 1 : 0;
        mesh.ToTriangles(vertexStream);
        vertexStream.RemoveRange(6 * kept, vertexStream.Count - 6 * kept);
        mesh.FromTriangles(vertexStream);

        RefreshUnderLineSetting();
        textGenerator.Populate("...", textSettings);
        ellipsisStream.Clear();
        ellipsisStream.AddRange(textGenerator.vertices);
        Vector2 offset = layout.CaretAt(layout.quads[kept].index).position - textGenerator.layout.CaretAt(0).position;
        PopulateMesh(ellipsisStream, mesh, offset);
    }

    bool Fits(TextQuad character)
    {
        Rect area = rectangle.rect, place = character.place;
        float over = fontSize * Tolerance;
        return place.xMin >= area.xMin - over && place.xMax <= area.xMax + over && place.yMin >= area.yMin - over && place.yMax <= area.yMax + over;
    }

    /// <summary>Adds the quads of a generator, all but the last, which is empty.</summary>
    public void PopulateMesh(List<MeshVertex> vertices, MeshBuffer mesh, Vector3 offset)
    {
        System.Span<MeshVertex> quad = stackalloc MeshVertex[4];
        for (int i = 0; i + 4 < vertices.Count; i++)
        {
            quad[i % 4] = vertices[i];
            quad[i % 4].position += offset;
            if (i % 4 == 3) mesh.AddQuad(quad);
        }
    }
}
