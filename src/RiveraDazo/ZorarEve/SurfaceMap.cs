namespace ZorarEve;

/// <summary>
/// Where in the world each texel of a surface's paint lies. The mesh says by its second coordinates which texel belongs to which
/// point. Texels are grouped in blocks, so that a splat looks only at those around it.
/// </summary>
sealed class SurfaceMap
{
    const int Block = 16;

    /// <summary>Beyond the edge of a triangle, in its own shares, so that no seam stays bare.</summary>
    const float Overlap = 0.02f;

    readonly int size, across;
    readonly bool[] used;
    readonly Bounds[] blocks;
    readonly bool[] isFilled;

    /// <summary>By row and column; the world's.</summary>
    public readonly Vector3[] places;

    public SurfaceMap(Mesh mesh, Matrix toWorld, int size)
    {
        this.size = size;
        across = (size + Block - 1) / Block;
        (places, used) = (new Vector3[size * size], new bool[size * size]);
        (blocks, isFilled) = (new Bounds[across * across], new bool[across * across]);
        Vector3[] corners = Array.ConvertAll(mesh.vertices, toWorld.MultiplyPoint3x4);
        Vector4[] on = mesh.GetUVs(1);
        if (on.Length < corners.Length) return;
        for (int part = 0; part < mesh.partCount; part++)
        {
            int[] triangles = mesh.GetTriangles(part);
            for (int i = 0; i < triangles.Length; i += 3)
                Fill((on[triangles[i]], on[triangles[i + 1]], on[triangles[i + 2]]), (corners[triangles[i]], corners[triangles[i + 1]], corners[triangles[i + 2]]));
        }
    }

    void Fill((Vector4 a, Vector4 b, Vector4 c) on, (Vector3 a, Vector3 b, Vector3 c) corners)
    {
        (float ax, float ay, float bx, float by, float cx, float cy) = (on.a.x * size, on.a.y * size, on.b.x * size, on.b.y * size, on.c.x * size, on.c.y * size);
        float area = (bx - ax) * (cy - ay) - (cx - ax) * (by - ay);
        if (area == 0) return;
        int left = Math.Max(0, (int)Math.Min(ax, Math.Min(bx, cx)) - 1), right = Math.Min(size - 1, (int)Math.Max(ax, Math.Max(bx, cx)) + 1);
        int low = Math.Max(0, (int)Math.Min(ay, Math.Min(by, cy)) - 1), high = Math.Min(size - 1, (int)Math.Max(ay, Math.Max(by, cy)) + 1);
        for (int y = low; y <= high; y++)
            for (int x = left; x <= right; x++)
            {
                float px = x + 0.5f - ax, py = y + 0.5f - ay;
                float b = (px * (cy - ay) - (cx - ax) * py) / area, c = ((bx - ax) * py - px * (by - ay)) / area;
                if (b < -Overlap || c < -Overlap || b + c > 1 + Overlap) continue;
                Set(x, y, corners.a * (1 - b - c) + corners.b * b + corners.c * c);
            }
    }

    void Set(int x, int y, Vector3 place)
    {
        int texel = y * size + x, block = y / Block * across + x / Block;
        (places[texel], used[texel]) = (place, true);
        if (isFilled[block]) blocks[block].Encapsulate(place);
        else blocks[block] = new Bounds(place, Vector3.zero);
        isFilled[block] = true;
    }

    /// <summary>Calls with each texel inside a splat, and where it lies there: x and z from -0.5 to 0.5.</summary>
    public void Visit(Matrix toSplat, Action<int, Vector3> found)
    {
        Matrix toWorld = toSplat.inverse;
        var around = new Bounds(toWorld.position, Reach(toWorld));
        for (int block = 0; block < blocks.Length; block++)
        {
            if (!isFilled[block] || !blocks[block].Intersects(around)) continue;
            int left = block % across * Block, low = block / across * Block;
            for (int y = low; y < Math.Min(low + Block, size); y++)
                for (int x = left; x < Math.Min(left + Block, size); x++)
                {
                    int texel = y * size + x;
                    if (!used[texel]) continue;
                    Vector3 inside = toSplat.MultiplyPoint3x4(places[texel]);
                    if (MathF.Abs(inside.x) < 0.5f && MathF.Abs(inside.y) < 0.5f && MathF.Abs(inside.z) < 0.5f) found(texel, inside);
                }
        }
    }

    /// <summary>The places as colours, a metre a round.</summary>
    public Picture Show()
    {
        var shown = new Picture(size, size);
        shown.SetPixels(Array.ConvertAll(places, p => (Color32)new Color(Maths.Repeat(p.x, 1), Maths.Repeat(p.y, 1), Maths.Repeat(p.z, 1))));
        shown.Apply();
        return shown;
    }

    /// <summary>The size of the upright box around a turned one.</summary>
    static Vector3 Reach(Matrix box) => new(
        MathF.Abs(box.m00) + MathF.Abs(box.m01) + MathF.Abs(box.m02), MathF.Abs(box.m10) + MathF.Abs(box.m11) + MathF.Abs(box.m12), MathF.Abs(box.m20) + MathF.Abs(box.m21) + MathF.Abs(box.m22));
}
