namespace Engine;

public static partial class Shapes
{
    /// <summary>Rings between two given points, and in each rounded end.</summary>
    const int SweepSteps = 3, SweepEnd = 2;

    /// <summary>A round body along a smooth line, as limbs, horns, tails and locks of hair are.</summary>
    /// <param name="path">Places, with the radius there in w.</param>
    /// <param name="sides">Corners of a cut through it.</param>
    /// <param name="flat">How deep it is for its width.</param>
    /// <param name="at">Told before each ring how far along it lies, 0 to 1, to change colour or bones.</param>
    public static void Sweep(MeshBuilder into, IReadOnlyList<Vector4> path, int sides = 12, float flat = 1, Action<float> at = null)
    {
        var rings = new List<(Vector3 middle, float radius)>();
        for (int i = 0; i < path.Count; i++)
        {
            rings.Add(Ring(path[i]));
            for (int s = 1; i + 1 < path.Count && s < SweepSteps; s++)
                rings.Add(Ring(Smooth(path[Math.Max(0, i - 1)], path[i], path[i + 1], path[Math.Min(path.Count - 1, i + 2)], s / (float)SweepSteps)));
        }
        int last = rings.Count - 1;
        Vector3 side = default;
        int before = -1;
        for (int i = 0; i <= last; i++)
        {
            (Vector3 middle, float radius) = rings[i];
            Vector3 way = rings[Math.Min(i + 1, last)].middle - rings[Math.Max(i - 1, 0)].middle;
            float slope = MathF.Atan2(rings[Math.Max(i - 1, 0)].radius - rings[Math.Min(i + 1, last)].radius, way.magnitude);
            way = way.normalized;
            if (i == 0) side = Vector3.Cross(way, MathF.Abs(way.z) < 0.9f ? Vector3.forward : Vector3.up);
            side = (side - way * Vector3.Dot(side, way)).normalized;
            Vector3 depth = Vector3.Cross(side, way) * flat;
            at?.Invoke(i / (float)last);
            if (i == 0)
                for (int k = 0; k < SweepEnd; k++) Add(middle, radius, k / (float)SweepEnd * 90 - 90);
            Add(middle, radius, slope * Maths.ToDegrees, straight: true);
            if (i == last)
                for (int k = 1; k <= SweepEnd; k++) Add(middle, radius, k / (float)SweepEnd * 90);

            void Add(Vector3 center, float r, float lean, bool straight = false)
            {
                (float sin, float cos) = MathF.SinCos(lean * Maths.ToRadians);
                // A rounded end is half a ball.
                if (!straight) (center, r) = (center + way * (r * sin * MathF.Min(1, flat)), r * cos);
                int first = into.count;
                for (int k = 0; k <= sides; k++)
                {
                    (float s, float c) = MathF.SinCos(k * MathF.Tau / sides);
                    Vector3 out_ = side * c + depth * (s / MathF.Max(flat * flat, 1e-4f));
                    into.Point(center + (side * c + depth * s) * r, out_.normalized * cos + way * sin, new Vector2(k / (float)sides, i / (float)last));
                    if (before >= 0 && k > 0) into.Quad(first + k, first + k - 1, before + k - 1, before + k);
                }
                before = first;
            }
        }

        static (Vector3, float) Ring(Vector4 p) => (new Vector3(p.x, p.y, p.z), MathF.Max(0, p.w));
    }

    static Vector4 Smooth(Vector4 a, Vector4 b, Vector4 c, Vector4 d, float t) =>
        (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * 0.5f;
}
