using DrawBallWay;
using Obstacle = DrawBallWay.Obstacle;

namespace Games.Tests;

/// <summary>
/// Draws the road like a person: it knows only what the screen shows, and some metres more by the warning signs, and its finger
/// has a top speed. The finger stays a little ahead of the ball, at a height from which a gentle way leads past everything known.
/// </summary>
/// <param name="warned">How many metres beyond the view it heeds the signs.</param>
sealed class RoadBot(float warned)
{
    const int Rows = 48;
    const float Ahead = 7, Row = 0.5f, Column = 1.5f, Lowest = 2, Usual = 9, BallRadius = 1, ObstacleRadius = 1.8f;

    /// <summary>The room that it likes to have around the ball, and how far away an obstacle counts for that.</summary>
    const float Shy = 2, Reach = Shy + ObstacleRadius + BallRadius;

    /// <summary>Metres a frame.</summary>
    const float FingerSpeed = 0.3f;

    readonly Transform ball = LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>(true).transform;
    readonly Vector2[] obstacles = [.. LevelEnter.Instance.GetComponentsInChildren<Obstacle>(true).Select(one => (Vector2)one.transform.position)];

    float height = Usual - 1;

    /// <summary>Where on the screen the finger is in the next frame.</summary>
    public Vector2 Next()
    {
        Camera camera = Camera.main;
        float x = ball.position.x + Ahead, known = camera.transform.position.x + camera.orthographicSize * camera.aspect + warned;
        height = Math.Clamp(Plan(x, known), height - FingerSpeed, height + FingerSpeed);
        return camera.WorldToScreenPoint(new Vector3(x, height, 0));
    }

    /// <summary>The height to go to now, on the best way through what is known: at most a row up or down each column.</summary>
    float Plan(float x, float known)
    {
        var cost = new float[Rows];
        for (float column = known; column >= x; column -= Column)
        {
            float[] beyond = cost;
            cost = new float[Rows];
            Vector2[] near = [.. obstacles.Where(one => Math.Abs(one.x - column) < Reach)];
            for (int row = 0; row < Rows; row++)
            {
                float least = beyond[row];
                if (row > 0) least = Math.Min(least, beyond[row - 1] + 0.2f);
                if (row < Rows - 1) least = Math.Min(least, beyond[row + 1] + 0.2f);
                float y = Lowest + row * Row;
                cost[row] = least + Danger(near, new Vector2(column, y + BallRadius)) + Math.Abs(y - Usual) * 0.01f;
            }
        }
        return Lowest + Row * Enumerable.Range(0, Rows).MinBy(row => cost[row] + Math.Abs(Lowest + row * Row - height));
    }

    static float Danger(Vector2[] near, Vector2 at)
    {
        float danger = 0;
        foreach (Vector2 one in near)
        {
            float room = Vector2.Distance(one, at) - ObstacleRadius - BallRadius;
            if (room < Shy) danger += room < 0.8f ? 50 : Shy - room;
        }
        return danger;
    }
}
