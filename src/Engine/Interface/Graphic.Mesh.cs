namespace Engine;

public abstract partial class Graphic
{
    // One for all: meshes are built one after another.
    static readonly MeshBuffer buffer = new();
    static readonly System.Collections.Generic.List<MeshEffect> effects = new();

    Mesh mesh, ownMesh;
    bool meshStale = true;
    ShaderChannels givenChannels;

    /// <summary>How many meshes graphics have built since the start; a screen that does not change builds none.</summary>
    public static int meshesBuilt { get; private set; }

    /// <summary>Whether it has something to show in a rectangle without width or height.</summary>
    private protected virtual bool showsWithoutSize => false;

    /// <summary>Fills the mesh. The base shows a plain rectangle in the graphic's colour.</summary>
    public virtual void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        mesh.AddQuad(rectangle.rect, color, new Rect(0, 0, 1, 1));
    }

    void BuildMesh()
    {
        meshStale = false;
        meshesBuilt++;
        buffer.Clear();
        Rect r = rectangle.rect;
        if (showsWithoutSize || (r.width != 0 && r.height != 0)) OnPopulateMesh(buffer);
        GetComponents(effects);
        foreach (MeshEffect effect in effects)
            if (effect.isActiveAndEnabled) effect.ModifyMesh(buffer);
        effects.Clear();
        ownMesh ??= new Mesh { name = "interface" };
        FillMesh(_canvas is null ? ShaderChannels.None : _canvas.additionalShaderChannels);
        mesh = ownMesh;
    }

    // Lent to the mesh, and written again as long as the sizes stay: a running clock makes no garbage.
    Vector3[] points = [];
    Vector4[] coordinates = [];
    Color32[] tints = [];
    int[] corners = [];

    void FillMesh(ShaderChannels channels)
    {
        ReadOnlySpan<MeshVertex> from = buffer.points;
        if (points.Length != from.Length)
        {
            points = new Vector3[from.Length];
            coordinates = new Vector4[from.Length];
            tints = new Color32[from.Length];
        }
        for (int i = 0; i < from.Length; i++)
        {
            points[i] = from[i].position;
            coordinates[i] = from[i].uv0;
            tints[i] = from[i].color;
        }
        if (corners.Length != buffer.indexCount) corners = new int[buffer.indexCount];
        buffer.indices.CopyTo(corners);
        ownMesh.Lend(points, coordinates, tints, corners, default);
        ownMesh.RecalculateBounds();
        if (channels == givenChannels && channels == ShaderChannels.None) return;
        givenChannels = channels;
        ownMesh.SetUVs(1, Pick(from, (channels & ShaderChannels.Uv1) != 0, static (in MeshVertex v) => v.uv1));
        ownMesh.SetUVs(2, Pick(from, (channels & ShaderChannels.Uv2) != 0, static (in MeshVertex v) => v.uv2));
        ownMesh.SetUVs(3, Pick(from, (channels & ShaderChannels.Uv3) != 0, static (in MeshVertex v) => v.uv3));
        ownMesh.normals = Pick(from, (channels & ShaderChannels.Normal) != 0, static (in MeshVertex v) => v.normal);
        ownMesh.tangents = Pick(from, (channels & ShaderChannels.Tangent) != 0, static (in MeshVertex v) => v.tangent);
    }

    delegate T Part<T>(in MeshVertex vertex);

    static T[] Pick<T>(ReadOnlySpan<MeshVertex> points, bool wanted, Part<T> part)
    {
        if (!wanted) return [];
        var all = new T[points.Length];
        for (int i = 0; i < all.Length; i++) all[i] = part(points[i]);
        return all;
    }

    /// <summary>Shows a finished mesh, until this graphic builds its own again.</summary>
    public void SetMesh(Mesh finished) => mesh = finished;

    /// <summary>What is drawn now; null before the first update.</summary>
    public Mesh drawnMesh => mesh;

    /// <summary>Its rectangle together with its mesh, which may reach further.</summary>
    internal Rect drawnArea
    {
        get
        {
            Rect r = rectangle.rect;
            if (mesh == null || mesh.vertexCount == 0) return r;
            Bounds b = mesh.bounds;
            Vector2 min = Vector2.Min(r.min, b.min), max = Vector2.Max(r.max, b.max);
            return Rect.MinMax(min.x, min.y, max.x, max.y);
        }
    }

    internal void Draw(DrawCollector into, Canvas canvas, CanvasGroup group, RectangleMask clip, bool endsMask)
    {
        if (culled || mesh == null || mesh.vertexCount == 0) return;
        Material shown = endsMask ? closingMaterial : _drawnMaterial;
        if (shown is null) return;
        Color tint = renderedColor;
        if (group is not null) tint.a *= group.totalAlpha;
        // A mask marks the stencil however faint it is.
        if (tint.a <= 0 && closingMaterial is null) return;
        into.Add(new DrawItem
        {
            renderer = canvas, mesh = mesh, material = shown, block = block,
            placement = transform.localToWorld, tint = tint, clip = clip is null ? default : clip.screen, sides = clip?.sides,
        });
    }
}
