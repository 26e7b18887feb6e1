using Engine;

namespace Art;

/// <summary>A piece of the ladder's road, with or without rails over a gap.</summary>
/// <param name="turn">Degrees to the right, from its beginning to its end.</param>
/// <param name="rise">How high the road is at a part of the piece, from 0 to 1.</param>
/// <param name="gaps">What is missing of the road, in units; there the rails lie.</param>
/// <param name="rail">How far the rails are from the middle, at a part of the piece.</param>
sealed record LadderPiece(string name, float length, float turn = 0, Func<float, float> rise = null, (float from, float to)[] gaps = null, Func<float, float> rail = null)
{
    /// <summary>
    /// Where rails lie. Legs as wide as they go fit the wide ones, closed legs the narrow ones, and no width fits both: every road asks
    /// for changes. A single block still reaches the wide ones.
    /// </summary>
    const float Wide = 2.475f, Middle = 1.75f, Narrow = 1.05f;

    const float Length = 60;

    /// <summary>The road's ends are straight, so that pieces join without a bend.</summary>
    const float Straight = 3;

    static readonly (float, float)[] gap = [(8, Length - 8)];

    public static readonly LadderPiece[] All =
    [
        new("Road_0_start", 40), new("Road_1_line", 30),
        new("Road_2_left", 40, -30), new("Road_3_right", 40, 30), new("Road_4_left", 46, -45), new("Road_5_right", 46, 45), new("Road_6_left", 60, -60), new("Road_7_Right", 60, 60),
        new("Road_8_track", Length, 0, null, gap, _ => Wide),
        new("Road_9_trackLeft", Length, -30, null, gap, _ => Wide), new("Road_10_trackRight", Length, 30, null, gap, _ => Wide),
        new("Road_11_track_updown", Length, 0, t => 3 * Hill(t), gap, _ => Middle), new("Road_12_track_updown", Length, 0, t => -3 * Hill(t), gap, t => Between(Narrow, Wide, t)),
        new("Road_13_track", Length, 0, null, gap, _ => Narrow),
        new("Road_14_track", Length, 0, null, gap, t => Between(Narrow, Wide, t)), new("Road_15_track", Length, 0, null, gap, t => Between(Wide, Narrow, t)),
        new("Road_16_trackLeft", Length, 30, null, gap, _ => Narrow), new("Road_17_trackRight", Length, -30, null, gap, _ => Narrow),
        new("Road_18_track", Length, 0, null, gap, t => Between(Narrow, Wide, Hill(t))),
        new("Road_19_trackLeft", Length, -30, null, gap, t => Between(Narrow, Wide, t)), new("Road_20_trackRight", Length, 30, null, gap, t => Between(Wide, Narrow, t)),
        new("Road_21_track", Length, 0, null, gap, t => Between(Wide, Narrow, Hill((t - 0.1f) / 0.8f))),
        new("Road_22_track", Length, 0, null, [(6, 26), (36, 56)], t => t < 0.5f ? Wide : Narrow),
        new("Road_23_trackUp", Length, 0, t => 7 * Soft(t), gap, t => Between(Narrow, Wide, t)), new("Road_24_trackDown", Length, 0, t => -7 * Soft(t), gap, t => Between(Wide, Narrow, t)),
    ];

    static float Soft(float t) => t <= 0 ? 0 : t >= 1 ? 1 : t * t * (3 - 2 * t);
    static float Hill(float t) => Soft(t < 0.5f ? 2 * t : 2 - 2 * t);
    static float Between(float a, float b, float t) => a + (b - a) * Soft((t - 0.2f) / 0.6f);

    /// <summary>From the piece's own origin along z.</summary>
    public List<Vector3> Points()
    {
        var points = new List<Vector3>();
        const float step = 0.25f;
        Vector3 at = Vector3.zero;
        int steps = (int)(length / step);
        for (int i = 0; i <= steps; i++)
        {
            float run = i * step, t = Soft((run - Straight) / (length - 2 * Straight));
            // Both ends need a neighbour close by, which says where the road is heading.
            if (i % 16 == 0 && length - run > 2 * Straight / 1.9f || i == 8 || i == steps - 8 || i == steps) points.Add(at with { y = Height(run) });
            float heading = turn * t * MathF.PI / 180;
            at += new Vector3(MathF.Sin(heading), 0, MathF.Cos(heading)) * step;
        }
        return points;
    }

    float Height(float run) => rise is null ? 0 : rise((run - Straight) / (length - 2 * Straight));

    /// <summary>As the wheels run.</summary>
    public float Measure() => new SplineLine(Points()).length;

    /// <summary>How broad the rail is there: wide ones reach further inwards, for short legs.</summary>
    public float Breadth(float z) => 1.1f + 0.35f * Math.Clamp((rail(z / length) - Middle) / (Wide - Middle), 0, 1);

    /// <summary>A rail over a gap, as if the road were straight and level.</summary>
    /// <param name="side">-1 is left.</param>
    public List<Vector3> Rail((float from, float to) over, int side)
    {
        var points = new List<Vector3>();
        int steps = (int)MathF.Ceiling((over.to - over.from) / 2.5f);
        for (int i = 0; i <= steps; i++)
        {
            float z = over.from + (over.to - over.from) * i / steps;
            points.Add(new Vector3(side * rail(z / length), 0, z));
        }
        return points;
    }
}
