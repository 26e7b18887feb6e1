using System;

namespace Engine;

public abstract partial class Graphic
{
    // One for all: meshes are built one after another.
    static readonly MeshBuffer buffer = new();
    static readonly System.Collections.Generic.List<MeshEffect> effects = new();

    Mesh mesh, ownMesh;
    bool meshStale = true;

    /// <summary>How many meshes graphics have built since the start; a screen that does not change builds none.</summary>
    public static int meshesBuilt { get; private set; }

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
        if (r.width != 0 && r.height != 0) OnPopulateMesh(buffer);
        GetComponents(effects);
        foreach (MeshEffect effect in effects)
            if (effect.isActiveAndEnabled) effect.ModifyMesh(buffer);
        effects.Clear();
        ownMesh ??= new Mesh { name = "interface" };
        Fill(ownMesh, buffer, _canvas is null ? ShaderChannels.None : _canvas.additionalShaderChannels);
        mesh = ownMesh;
    }

    static void Fill(Mesh mesh, MeshBuffer from, ShaderChannels channels)
    {
        ReadOnlySpan<MeshVertex> points = from.points;
        var vertices = new Vector3[points.Length];
        var colors = new Color32[points.Length];
        var uv = new Vector4[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            vertices[i] = points[i].position;
            colors[i] = points[i].color;
            uv[i] = points[i].uv0;
        }
        mesh.Clear();
        mesh.vertices = vertices;
        mesh.colors = colors;
        mesh.SetUVs(0, uv);
        if ((channels & ShaderChannels.Uv1) != 0) mesh.SetUVs(1, Pick(points, static (in MeshVertex v) => v.uv1));
        if ((channels & ShaderChannels.Uv2) != 0) mesh.SetUVs(2, Pick(points, static (in MeshVertex v) => v.uv2));
        if ((channels & ShaderChannels.Uv3) != 0) mesh.SetUVs(3, Pick(points, static (in MeshVertex v) => v.uv3));
        if ((channels & ShaderChannels.Normal) != 0) mesh.normals = Pick(points, static (in MeshVertex v) => v.normal);
        if ((channels & ShaderChannels.Tangent) != 0) mesh.tangents = Pick(points, static (in MeshVertex v) => v.tangent);
        mesh.triangles = from.indices.ToArray();
    }

    delegate T Part<T>(in MeshVertex vertex);

    static T[] Pick<T>(ReadOnlySpan<MeshVertex> points, Part<T> part)
    {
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
            placement = transform.localToWorld, tint = tint, clip = clip is null ? default : clip.screen,
        });
    }
}
