using System.Text;
using Engine;

namespace Art;

/// <summary>The islands: sand around grass, foam around the sand, and below it all the ground that is walked, in few triangles.</summary>
sealed class IslandWarIslands : Generator
{
    const string Ground = IslandWarSoldiers.Art + "ground/";

    /// <summary>Corners of an outline.</summary>
    const int Corners = 72;

    /// <summary>Sand lies at 0; soldiers do not notice how much higher the grass is.</summary>
    const float Grass = 0.16f, Bottom = -5, Sea = -1.75f;

    /// <summary>The outline of each island: its radius in a direction, in radians from x towards z. From everywhere at sea one sees the middle.</summary>
    public static readonly (string name, Func<float, float> radius)[] All =
    [
        ("round", a => 34 + 1.6f * MathF.Sin(3 * a + 0.5f) + 0.8f * MathF.Sin(7 * a)),
        ("long", a => 36 - 4.5f * MathF.Cos(2 * a) + 1.1f * MathF.Sin(5 * a + 1)),
        ("bay", a => 36 + 1.2f * MathF.Sin(4 * a) - 11 * MathF.Exp(-2.6f * Away(a, -MathF.PI / 2) * Away(a, -MathF.PI / 2))),
        ("star", a => 34 + 4 * MathF.Cos(3 * (a - MathF.PI / 2)) + 0.8f * MathF.Sin(8 * a)),
    ];

    static float Away(float a, float b) => MathF.Atan2(MathF.Sin(a - b), MathF.Cos(a - b));

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, Func<float, float> radius) in All)
        {
            yield return File(name + ".mesh", Island(radius));
            yield return File(name + "_walk.mesh", Walk(radius));
            yield return File(name + ".prefab", $$"""
                name: {{name}}
                components: [{type: MeshRenderer, mesh: {{Ground}}{{name}}.mesh, materials: [{{Ground}}sand.mat, {{Ground}}cliff.mat, {{Ground}}grass.mat, {{Ground}}foam.mat]}]
                children:
                  - {name: walk, layer: L13, components: [{type: MeshRenderer, enabled: false, mesh: {{Ground}}{{name}}_walk.mesh}, {type: NavigationSource}]}
                  - {name: shore, layer: L13, components: [{type: MeshCollider, mesh: {{Ground}}{{name}}.mesh}]}

                """);
        }
    }

    static GeneratedFile File(string name, string text) => new(Ground + name, text);

    static Vector3 At(Func<float, float> radius, float angle, float inward, float y)
    {
        float r = radius(angle) - inward;
        return new Vector3(MathF.Cos(angle) * r, y, MathF.Sin(angle) * r);
    }

    static string Island(Func<float, float> radius)
    {
        var points = new List<Vector3>();
        var parts = new List<int>[4];
        for (int i = 0; i < parts.Length; i++) parts[i] = new List<int>();

        // Two rings of points with a band between them; seen from above it turns its face up.
        void Band(int part, Func<float, Vector3> outer, Func<float, Vector3> inner)
        {
            int first = points.Count;
            for (int i = 0; i <= Corners; i++)
            {
                float angle = i * 2 * MathF.PI / Corners;
                points.Add(outer(angle));
                points.Add(inner(angle));
            }
            for (int i = 0; i < Corners; i++)
            {
                int a = first + i * 2;
                parts[part].AddRange([a, a + 1, a + 2, a + 2, a + 1, a + 3]);
            }
        }

        float Border(float a) => 4.6f + 1.1f * MathF.Sin(5 * a + 2) + 0.7f * MathF.Sin(11 * a);
        Band(0, a => At(radius, a, 0, 0), a => At(radius, a, 9, 0));
        Band(1, a => At(radius, a, -0.4f, Bottom), a => At(radius, a, 0, 0));
        Band(2, a => At(radius, a, Border(a), -0.05f), a => At(radius, a, Border(a) + 0.35f, Grass));
        Band(2, a => At(radius, a, Border(a) + 0.35f, Grass), _ => new Vector3(0, Grass, 0));
        Band(3, a => At(radius, a, -1.5f - 0.7f * MathF.Sin(9 * a), Sea), a => At(radius, a, 0.2f, Sea));

        var text = new StringBuilder("positions: [").AppendJoin(", ", points.Select(Figure.Text)).Append("]\nparts:\n");
        foreach (List<int> part in parts) text.Append("  - [").AppendJoin(", ", part).Append("]\n");
        return text.ToString();
    }

    /// <summary>Rows of long boxes: the ground is measured cell by cell, and thin slanting triangles would take long.</summary>
    static string Walk(Func<float, float> radius)
    {
        const float row = 1, reach = 46;
        var points = new List<Vector3>();
        var corners = new List<int>();
        bool Inside(float x, float z) => MathF.Sqrt(x * x + z * z) < radius(MathF.Atan2(z, x)) - 0.4f;
        for (float z = -reach; z < reach; z += row)
            for (float x = -reach; x < reach; x += row)
            {
                bool Free(float at) => at < reach && Inside(at, z) && Inside(at, z + row) && Inside(at + row, z) && Inside(at + row, z + row);
                if (!Free(x)) continue;
                float from = x;
                while (Free(x)) x += row;
                int a = points.Count;
                points.AddRange([new Vector3(from, 0, z), new Vector3(from, 0, z + row), new Vector3(x, 0, z + row), new Vector3(x, 0, z)]);
                corners.AddRange([a, a + 1, a + 2, a, a + 2, a + 3]);
            }
        return "positions: [" + string.Join(", ", points.Select(Figure.Text)) + "]\ntriangles: [" + string.Join(", ", corners) + "]\n";
    }
}
