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

    static Vector3 Turned(Vector2 at, int round)
    {
        if (round % 2 == 1) at = new Vector2(-at.x, at.y);
        return (round / 2 % 4) switch { 0 => new(at.x, at.y), 1 => new(at.y, at.x), 2 => new(at.x, -at.y), _ => new(-at.y, at.x) };
    }

    public float length => line.length;

    /// <param name="share">Of the way, from 0 to 1.</param>
    public Vector2 At(float share) => line.PointAt(share);
}
