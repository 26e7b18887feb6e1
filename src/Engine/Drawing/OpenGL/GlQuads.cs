using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Puts small flat meshes, such as sprites, into one: with a few points each, a call or an instance a mesh costs more than
/// placing the points here. They may differ in shape, as the sprites of one atlas do.
/// </summary>
sealed class GlQuads
{
    /// <summary>Meshes up to this size are worth it: a text of some sixty characters.</summary>
    const int MostPoints = 256;

    /// <summary>From this size on, many pictures of one mesh are cheaper as instances.</summary>
    const int ManyPoints = 16;

    [StructLayout(LayoutKind.Sequential)]
    struct Point
    {
        public Vector3 position;
        public float u, v;
        public Color32 color;
    }

    readonly GL gl;
    readonly uint array, points, corners;
    Point[] all = new Point[1024];
    uint[] triangles = new uint[1536];
    int pointCount, cornerCount;

    public unsafe GlQuads(GL gl)
    {
        this.gl = gl;
        array = gl.GenVertexArray();
        points = gl.GenBuffer();
        corners = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, points);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, corners);
        Place(0, 3, VertexAttribPointerType.Float, 0);
        Place(4, 2, VertexAttribPointerType.Float, 12);
        Place(3, 4, VertexAttribPointerType.UnsignedByte, 20);
    }

    unsafe void Place(uint place, int size, VertexAttribPointerType type, int at)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, size, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(Point), (void*)at);
    }

    /// <summary>Only what sprites have: a place, a colour and one set of coordinates.</summary>
    public static bool Takes(Mesh mesh) => mesh.vertexCount <= MostPoints && mesh.isFlat;

    public static bool IsBetterCopied(in DrawItem a, in DrawItem b) => a.mesh.vertexCount > ManyPoints && ReferenceEquals(a.mesh, b.mesh) && a.part == b.part;

    public void Begin() => pointCount = cornerCount = 0;

    /// <summary>How many corners stand here so far: where the next mesh begins.</summary>
    public int corner => cornerCount;

    public void Add(in DrawItem item)
    {
        Mesh mesh = item.mesh;
        ReadOnlySpan<Vector3> places = mesh.rawVertices;
        ReadOnlySpan<Vector4> coordinates = mesh.RawUVs(0);
        ReadOnlySpan<Color32> colors = mesh.rawColors;
        ReadOnlySpan<int> from = mesh.RawTriangles(item.part);
        if (pointCount + places.Length > all.Length) Array.Resize(ref all, Math.Max(all.Length * 2, pointCount + places.Length));
        if (cornerCount + from.Length > triangles.Length) Array.Resize(ref triangles, Math.Max(triangles.Length * 2, cornerCount + from.Length));
        ref readonly Matrix m = ref item.placement;
        Color32 tint = item.tint;
        Span<Point> to = all.AsSpan(pointCount, places.Length);
        for (int i = 0; i < to.Length; i++)
        {
            ref Point point = ref to[i];
            Vector3 p = places[i];
            point.position.x = m.m00 * p.x + m.m01 * p.y + m.m02 * p.z + m.m03;
            point.position.y = m.m10 * p.x + m.m11 * p.y + m.m12 * p.z + m.m13;
            point.position.z = m.m20 * p.x + m.m21 * p.y + m.m22 * p.z + m.m23;
            if (i < coordinates.Length) (point.u, point.v) = (coordinates[i].x, coordinates[i].y);
            point.color = i < colors.Length ? (Color32)((Color)colors[i] * item.tint) : tint;
        }
        Span<uint> ends = triangles.AsSpan(cornerCount, from.Length);
        for (int i = 0; i < ends.Length; i++) ends[i] = (uint)(from[i] + pointCount);
        pointCount += places.Length;
        cornerCount += from.Length;
    }

    public void Upload()
    {
        if (cornerCount == 0) return;
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, points);
        gl.BufferData<Point>(BufferTargetARB.ArrayBuffer, all.AsSpan(0, pointCount), BufferUsageARB.StreamDraw);
        gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, triangles.AsSpan(0, cornerCount), BufferUsageARB.StreamDraw);
    }

    /// <summary>The points stand in the world already.</summary>
    public void Bind()
    {
        gl.BindVertexArray(array);
        GlDevice.StandStill(gl);
    }
}
