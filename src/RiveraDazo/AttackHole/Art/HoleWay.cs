using Engine;

namespace Art;

/// <summary>The way through a level, from where the hole begins.</summary>
sealed class HoleWay
{
    /// <summary>Corners of the forms: steps, a square, a star, an eight, teeth, petals, a snail, a cross.</summary>
    static readonly Vector2[][] forms =
    [
        [new(0, 0), new(0, 1), new(1, 1), new(1, 2), new(0, 2), new(0, 3)],
        [new(0, 0), new(0, 1), new(1.5f, 1), new(1.5f, -1), new(-0.5f, -1)],
        [new(0, 0), new(0, 0.6f), new(1, 1.4f), new(0.6f, 0.2f), new(1.6f, -0.5f), new(0.3f, -0.6f), new(0, -1.6f), new(-0.4f, -0.6f)],
        [new(0, 0), new(0.7f, 0.7f), new(0, 1.4f), new(-0.7f, 0.7f), new(0, 0), new(0.7f, -0.7f), new(0, -1.4f), new(-0.7f, -0.7f)],
        [new(0, 0), new(0.6f, 0.8f), new(1.2f, 0), new(1.8f, 0.8f), new(2.4f, 0), new(3, 0.8f)],
        [new(0, 0), new(0.4f, 1), new(-0.4f, 1), new(0, 0), new(1, -0.1f), new(0.7f, -0.8f), new(0, 0), new(-0.7f, -0.8f), new(-1, -0.1f)],
        [new(0, 0), new(0, 0.6f), new(0.6f, 0.6f), new(0.6f, -0.6f), new(-0.7f, -0.6f), new(-0.7f, 1.3f), new(0.9f, 1.3f)],
        [new(0, 0), new(0, 1), new(0, 0.3f), new(1, 0.3f), new(0.3f, 0), new(0, -1), new(-0.3f, 0), new(-1, 0.3f)],
    ];

    /// <summary>Degrees to the right, by how often a form has come back.</summary>
    static readonly float[] leans = [0, 0, 25, -25, -15, 15, 35, -35];

    readonly SplineLine line;

    /// <param name="number">Of the level: neighbours have different forms, and each form comes back turned and mirrored.</param>
    public HoleWay(int number, float length)
    {
        int round = (number - 1) / forms.Length;
        Vector2[] corners = forms[(number - 1) % forms.Length];
        float all = 0;
        for (int i = 1; i < corners.Length; i++) all += (corners[i] - corners[i - 1]).magnitude;
        line = new SplineLine([.. corners.Select(corner => Turned(corner, round) * (length / all))]);
    }

    /// <summary>Mirrored, leaned and drawn out; it always begins ahead, where the player sees it.</summary>
    static Vector3 Turned(Vector2 at, int round)
    {
        if (round % 2 == 1) at.x = -at.x;
        float lean = leans[round % leans.Length] * Maths.ToRadians, wide = round / 2 % 2 == 0 ? 1 : 1.35f;
        return new Vector3((at.x * MathF.Cos(lean) + at.y * MathF.Sin(lean)) * wide, (at.y * MathF.Cos(lean) - at.x * MathF.Sin(lean)) / wide);
    }

    public float length => line.length;

    /// <param name="share">Of the way, from 0 to 1.</param>
    public Vector2 At(float share) => line.PointAt(share);
}
