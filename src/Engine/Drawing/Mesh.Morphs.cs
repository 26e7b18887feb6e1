namespace Engine;

public sealed partial class Mesh
{
    /// <summary>How far each point and each normal goes at 100 percent.</summary>
    readonly record struct Morph(Vector3[] moves, Vector3[] turns);

    Morph[] _morphs = [];

    /// <summary>Other forms that a <see cref="SkinnedMeshRenderer"/> can give this mesh, each in part or in full.</summary>
    public int morphCount => _morphs.Length;

    /// <summary>Adds a form, numbered from 0.</summary>
    /// <param name="full">This mesh as it looks at 100 percent: the same points in the same order, elsewhere.</param>
    public void AddMorph(Mesh full)
    {
        if (full.vertexCount != vertexCount || full._normals.Length != _normals.Length)
            throw new ArgumentException("The morph has " + full.vertexCount + " points and " + full._normals.Length + " normals, the mesh '" + name + "' " + vertexCount + " and " + _normals.Length + "; build both alike");
        _morphs = [.. _morphs, new Morph(Between(_vertices, full._vertices), Between(_normals, full._normals))];
        for (int part = 0; part < parts.Length && part < full.parts.Length; part++) parts[part] = [.. parts[part], .. Missing(parts[part], full.parts[part])];
        version++;
    }

    /// <summary>Triangles without area are left out when a mesh is built, and they may have some in the other form.</summary>
    static IEnumerable<int> Missing(int[] from, int[] full)
    {
        var known = new HashSet<(int, int, int)>();
        for (int i = 0; i + 2 < from.Length; i += 3) known.Add(Sorted(from, i));
        for (int i = 0; i + 2 < full.Length; i += 3)
            if (known.Add(Sorted(full, i)))
                for (int k = 0; k < 3; k++) yield return full[i + k];

        static (int, int, int) Sorted(int[] corners, int i)
        {
            (int a, int b, int c) = (corners[i], corners[i + 1], corners[i + 2]);
            int low = Math.Min(a, Math.Min(b, c)), high = Math.Max(a, Math.Max(b, c));
            return (low, a + b + c - low - high, high);
        }
    }

    static Vector3[] Between(Vector3[] from, Vector3[] to)
    {
        var ways = new Vector3[from.Length];
        for (int i = 0; i < ways.Length; i++) ways[i] = to[i] - from[i];
        return ways;
    }

    /// <summary>Becomes another mesh in the form that its morphs give it.</summary>
    internal void TakeForm(Mesh of, ReadOnlySpan<float> percents)
    {
        Vector3[] points = of.vertices, normals = of.normals;
        for (int i = 0; i < percents.Length && i < of._morphs.Length; i++)
        {
            if (percents[i] == 0) continue;
            Add(points, of._morphs[i].moves, percents[i] / 100);
            Add(normals, of._morphs[i].turns, percents[i] / 100);
        }
        for (int i = 0; i < normals.Length; i++) normals[i] = normals[i].normalized;
        TakePose(of, points, normals);
    }

    static void Add(Vector3[] to, Vector3[] ways, float share)
    {
        // The mesh may have got other points since.
        for (int i = 0; i < to.Length && i < ways.Length; i++) to[i] += ways[i] * share;
    }
}
