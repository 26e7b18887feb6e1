using BallSmash;

namespace Games.Tests;

/// <summary>Plays the turning tower as a hand does: it looks a few layers ahead, and lets go a moment after it has seen a wall.</summary>
sealed class SmashPlayer
{
    /// <summary>Seconds from one layer to the next.</summary>
    public const float Falling = 0.28f / 6;

    const float Reaction = 0.13f;

    readonly System.Random hand = new(7);
    bool holds;
    float letsGo = -1;

    static float speed => Game.Instance.spin.m_speed;

    /// <returns>Whether one of the layer's walls is in the ball's way after so many seconds.</returns>
    public static bool IsWall(Figure layer, float later = 0, float beside = 0.1f) => layer.m_parts.Any(part =>
    {
        if (!part.m_wall) return false;
        Vector3 way = part.transform.position - layer.transform.position;
        float angle = MathF.Atan2(-way.x, -way.z) + speed * later;
        return MathF.Abs(MathF.IEEERemainder(angle, 2 * MathF.PI)) < 0.35f + beside;
    });

    public static Figure[] Next(int count) => [.. Game.Instance.m_roadBuilder.m_objCore.GetComponentsInChildren<Figure>().Where(layer => !layer.IsKilled).Take(count)];

    /// <summary>Asked once a frame: whether it holds the finger down.</summary>
    public bool Look()
    {
        // In a lesson it touches anew.
        if (Clock.timeScale == 0) Press(!holds);
        else if (Game.Instance.m_ball.IsFireMode) { }
        else if (!holds)
        {
            if (!Next(3).Index().Any(next => IsWall(next.Item, 0.12f + next.Index * Falling, 0.18f)) && hand.Next(8) == 0) Press(true);
        }
        else
        {
            if (letsGo < 0 && Next(5).Any(layer => IsWall(layer))) letsGo = Clock.time + Reaction * (0.7f + 0.6f * (float)hand.NextDouble());
            if (letsGo >= 0 && Clock.time >= letsGo) Press(false);
        }
        return holds;
    }

    void Press(bool on) => (holds, letsGo) = (on, -1);
}
