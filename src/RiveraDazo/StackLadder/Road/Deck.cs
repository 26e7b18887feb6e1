namespace StackLadderEnter;

/// <summary>A flat way along a spline, for wheels: the road, and its rails. It is what one sees, and what carries.</summary>
[Requires(typeof(MeshRenderer)), Requires(typeof(MeshCollider))]
public class Deck : SplineUser
{
    public float width = 7.6f, thickness = 0.8f;

    /// <summary>At places evenly along the way, from its beginning to its end. None: it is as wide everywhere.</summary>
    public List<float> widths = new();

    /// <summary>From where to where there is ground, as distances along the spline: an even number of them. None is all of it.</summary>
    public List<float> parts = new();

    public Color top = Color.white, edge = Color.white, side = Color.gray;

    /// <summary>Of the coloured edges.</summary>
    public float border = 0.35f;

    const float Spacing = 2;

    public override void Rebuild()
    {
        var builder = new MeshBuilder();
        if (spline.points.Count > 1 && spline.length > 0.01f)
        {
            if (parts.Count == 0) Lay(builder, 0, spline.length);
            for (int i = 0; i + 1 < parts.Count; i += 2) Lay(builder, parts[i], Math.Min(parts[i + 1], spline.length));
        }
        Mesh mesh = builder.ToMesh(name);
        GetComponent<MeshRenderer>().sharedMesh = mesh;
        GetComponent<MeshCollider>().mesh = mesh;
    }

    void Lay(MeshBuilder builder, float from, float to)
    {
        int steps = Math.Max(1, (int)MathF.Ceiling((to - from) / Spacing));
        Vector3[] last = null;
        for (int i = 0; i <= steps; i++)
        {
            Vector3[] row = Row(from + (to - from) * i / steps);
            if (last is null) Close(builder, row, row[0] - row[5] + (Row(from + 0.1f)[0] - row[0]));
            else Join(builder, last, row);
            last = row;
        }
        Close(builder, last, last[0] - last[5] + (Row(to - 0.1f)[0] - last[0]));
    }

    float WidthAt(float share)
    {
        if (widths.Count == 0) return width;
        float place = Maths.Clamp01(share) * (widths.Count - 1);
        int before = (int)place;
        return Maths.Lerp(widths[before], widths[Math.Min(before + 1, widths.Count - 1)], place - before);
    }

    /// <summary>Across the way: the upper edge from left to right, then the lower one back.</summary>
    Vector3[] Row(float distance)
    {
        float share = spline.ShareAt(distance), half = WidthAt(share) / 2, inner = half - border;
        Vector3 at = transform.InverseTransformPoint(spline.PositionAt(share));
        Vector3 right = transform.InverseTransformDirection(Vector3.Cross(Vector3.up, spline.DirectionAt(share)).normalized);
        Vector3 down = transform.InverseTransformDirection(Vector3.down) * thickness;
        return [at - right * half, at - right * inner, at + right * inner, at + right * half, at + right * (half * 0.8f) + down, at - right * (half * 0.8f) + down];
    }

    void Join(MeshBuilder builder, Vector3[] a, Vector3[] b)
    {
        Vector3 inside = (a[0] + a[3] + a[4] + a[5] + b[0] + b[3] + b[4] + b[5]) / 8;
        for (int i = 0; i < 6; i++)
        {
            int next = (i + 1) % 6;
            builder.color = i == 1 ? top : i is 0 or 2 ? edge : side;
            builder.Facet(inside, a[i], a[next], b[next], b[i]);
        }
    }

    void Close(MeshBuilder builder, Vector3[] row, Vector3 inwards)
    {
        builder.color = side;
        builder.Facet(row[0] + inwards, row[0], row[3], row[4], row[5]);
    }
}
