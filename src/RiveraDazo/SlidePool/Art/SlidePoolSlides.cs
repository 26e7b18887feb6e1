/*
 * Turns each row of points into a mesh and a prefab, numbered from 1 like the slides' signs in the
 * level maps. Mesh lays a box along each stretch and a rail down both sides; Template puts the
 * path's nodes on the same points, so a moved point changes looks and ride together.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>Three water slides along points, with the way down for whoever rides them. They begin at the deck's edge and lead along x.</summary>
sealed class SlidePoolSlides : Generator
{
    const float Half = 0.36f;

    static readonly Vector3[][] lines =
    [
        [new(-0.5f, 0, 0), new(0.25f, 0, 0), new(0.8f, -0.35f, 0), new(1.4f, -0.8f, 0), new(2.1f, -1.05f, 0)],
        [new(-0.5f, 0, 0), new(0.25f, -0.02f, 0), new(0.75f, -0.25f, 0.12f), new(1.15f, -0.55f, 0.5f), new(1.3f, -0.85f, 1.05f), new(1.3f, -1.05f, 1.7f)],
        [new(-0.5f, 0, 0), new(0.2f, 0, 0), new(0.65f, -0.45f, 0), new(1.05f, -0.5f, 0), new(1.35f, -0.42f, 0), new(1.8f, -0.9f, 0), new(2.3f, -1.05f, 0)],
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, Vector3[] line) in lines.Index())
        {
            string name = SlidePoolLevels.Folder + "slide" + (i + 1);
            yield return new GeneratedFile(name + ".mesh", Mesh(line));
            yield return new GeneratedFile(name + ".prefab", Template(name, line));
        }
    }

    static string Mesh(Vector3[] line)
    {
        var text = new StringBuilder();
        foreach ((Vector3 from, Vector3 to) in line.Zip(line.Skip(1)))
        {
            Vector3 way = to - from;
            double flat = Math.Sqrt(way.x * way.x + way.z * way.z);
            // Turned about y to the heading, then tilted by the slope. A way of (0.55, -0.35, 0)
            // gives a tilt of about -32.5 degrees. The 0.08 added to the length lets neighbours
            // overlap at the bends.
            double[] turn = [0, -Math.Atan2(way.z, way.x) * 180 / Math.PI, Math.Atan2(way.y, flat) * 180 / Math.PI];
            text.Append($"- {{shape: RoundedBox, size: {Figure.Text([way.magnitude + 0.08, 0.1, Half * 2])}, round: 0.04, at: {Figure.Text((from + to) / 2)}, turn: {Figure.Text(turn)}, part: 1, color: \"#e8fbff\"}}\n");
        }
        foreach (int side in new[] { -1, 1 })
            text.Append("- {path: [").AppendJoin(", ", line.Select((p, i) =>
            {
                // Direction from the point before to the point after, held at both ends, so the
                // rail takes a bend at its middle angle.
                Vector3 way = line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)];
                Vector3 across = new Vector3(-way.z, 0, way.x).normalized * (Half * side);
                return Figure.Text([p.x + across.x, p.y + 0.08, p.z + across.z, 0.11]);
            })).Append("], count: 10, color: white}\n");
        return text.ToString();
    }

    /// <summary>
    /// The first point is left out, so p0 is the second. Nodes are raised by 0.06, just above the
    /// box's half height of 0.05.
    /// </summary>
    static string Template(string name, Vector3[] line) => $$"""
        name: Slide
        components:
          - {type: MeshRenderer, mesh: {{name}}.mesh, materials: [art/pink.mat, art/white.mat]}
          - {type: SlidePoolEnter.PathBehaviour, paths: [{{string.Join(", ", line.Skip(1).Select((_, i) => "$p" + i))}}]}
          - {type: SlidePoolEnter.ChangeColorBehaviour, renderers: [$root.MeshRenderer], mats: [art/pink.mat, art/violet.mat, art/lime.mat]}
        children: [{{string.Join(", ", line.Skip(1).Select((p, i) => $"{{id: p{i}, name: p{i}, at: {Figure.Text(p + Vector3.up * 0.06f)}}}"))}}]

        """;
}
