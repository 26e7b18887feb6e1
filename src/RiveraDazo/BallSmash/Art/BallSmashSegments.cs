using System.Text;
using Engine;

namespace Art;

/// <summary>One of the nine segments of a layer, in several forms. It lies around its own middle and its z axis leads down.</summary>
sealed class BallSmashSegments : Generator
{
    internal const string Folder = "riveradazo/ballsmash/";

    /// <summary>Metres: from the tower's axis to the segment's middle and to its inner side, half its height, and its worn edge.</summary>
    const float Middle = 1.25f, Inner = 0.5f, Half = 0.1f, Edge = 0.045f;

    /// <summary>Half of what it spans, in radians, with a little gap to the next one.</summary>
    const float Span = 19 * MathF.PI / 180;

    const int Steps = 8;

    /// <summary>Each form plain, and with the spikes of a wall, which are the second part.</summary>
    public override IEnumerable<GeneratedFile> Make() => new (string name, Func<float, float> outer)[]
    {
        ("disc", _ => 1.8f),
        ("flower", share => 1.45f + 0.45f * MathF.Cos(share * MathF.PI / 2)),
        ("star", share => 2 - 0.5f * MathF.Abs(share)),
        ("gear", share => MathF.Abs(share) < 0.55f ? 1.95f : 1.6f),
    }.SelectMany(form => new[] { Segment(form.name, form.outer, false), Segment(form.name + "-wall", form.outer, true) });

    /// <param name="name">Of the form.</param>
    /// <param name="outer">How far it reaches, from one side (-1) to the other (1).</param>
    static GeneratedFile Segment(string name, Func<float, float> outer, bool isWall)
    {
        var places = new List<Vector3>();
        var triangles = new List<int>();
        Vector3 At(int step, float reach, float height)
        {
            float share = step * 2f / Steps - 1, angle = share * Span;
            return new Vector3(MathF.Sin(angle) * reach, Middle - MathF.Cos(angle) * reach, -height);
        }
        float Out(int step) => outer(step * 2f / Steps - 1);

        // Each face has points of its own, so that its edges stay sharp.
        void Face(Func<int, Vector3> one, Func<int, Vector3> other, Vector3 facing)
        {
            int first = places.Count;
            for (int i = 0; i <= Steps; i++) places.AddRange([one(i), other(i)]);
            for (int i = 0; i < Steps; i++) Square(first + 2 * i, first + 2 * i + 1, first + 2 * i + 3, first + 2 * i + 2, facing);
        }
        void Square(int a, int b, int c, int d, Vector3 facing)
        {
            bool turned = Vector3.Dot(Vector3.Cross(places[b] - places[a], places[c] - places[a]), facing) < 0;
            triangles.AddRange(turned ? [a, c, b, a, d, c] : [a, b, c, a, c, d]);
        }

        Face(i => At(i, Inner, Half), i => At(i, Out(i) - Edge, Half), Vector3.back);
        Face(i => At(i, Out(i) - Edge, Half), i => At(i, Out(i), Half - Edge), new Vector3(0, -1, -1));
        Face(i => At(i, Out(i), Half - Edge), i => At(i, Out(i), -Half), Vector3.down);
        Face(i => At(i, Out(i), -Half), i => At(i, Inner, -Half), Vector3.forward);
        Face(i => At(i, Inner, Half), i => At(i, Inner, -Half), Vector3.up);
        foreach (int step in new[] { 0, Steps })
        {
            int first = places.Count;
            places.AddRange([At(step, Inner, Half), At(step, Out(step), Half), At(step, Out(step), -Half), At(step, Inner, -Half)]);
            Square(first, first + 1, first + 2, first + 3, step == 0 ? Vector3.left : Vector3.right);
        }

        int plain = triangles.Count;
        void Spike(Vector3 foot, Vector3 way, float length)
        {
            const float Wide = 0.075f;
            Vector3 side = Vector3.Cross(way, MathF.Abs(way.z) > 0.5f ? Vector3.up : Vector3.forward).normalized * Wide, other = Vector3.Cross(way, side);
            Vector3[] feet = [foot + side, foot + other, foot - side, foot - other];
            for (int i = 0; i < 4; i++)
            {
                Vector3 a = feet[i], b = feet[(i + 1) % 4], tip = foot + way * length;
                bool turned = Vector3.Dot(Vector3.Cross(b - a, tip - a), a + b - 2 * foot) < 0;
                triangles.AddRange([places.Count, places.Count + (turned ? 2 : 1), places.Count + (turned ? 1 : 2)]);
                places.AddRange([a, b, tip]);
            }
        }
        if (isWall)
            foreach (int step in new[] { 1, 4, 7 })
            {
                // Those on top hide in the layer above until it is gone; those around can be seen from the start.
                Spike(At(step, 0.85f, Half - 0.01f), Vector3.back, 0.15f);
                Spike(At(step, 1.3f, Half - 0.01f), Vector3.back, 0.15f);
                Vector3 rim = At(step, Out(step) - 0.02f, 0), axis = new(0, Middle, 0);
                Spike(rim, (rim - axis).normalized, 0.17f);
            }

        var text = new StringBuilder("positions:\n");
        foreach (Vector3 p in places) text.Append("- ").Append(Figure.Text(p)).Append('\n');
        text.Append("parts:\n- [").AppendJoin(", ", triangles.Take(plain)).Append("]\n");
        if (isWall) text.Append("- [").AppendJoin(", ", triangles.Skip(plain)).Append("]\n");
        return new GeneratedFile(Folder + name + ".mesh", text.ToString());
    }
}
