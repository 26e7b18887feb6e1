namespace IslandVaz;

/// <summary>Moves its object along a curve, equally fast everywhere, and tells when it is there.</summary>
public class CurveWalker : Component
{
    /// <param name="before">Where the curve comes from, seen from the point.</param>
    /// <param name="after">Where it goes to.</param>
    public struct Point(Vector3 position, Vector3 before, Vector3 after)
    {
        public Vector3 position = position, before = before, after = after;

        /// <summary>The curve runs straight through it.</summary>
        public Point(Vector3 position, Vector3 after) : this(position, -after, after) { }
    }

    const int Steps = 16;

    /// <summary>Units a second.</summary>
    public float speed = 60;

    /// <summary>The end is reached.</summary>
    public event Action completed;

    public readonly List<Point> points = new();

    SplineLine mLine;
    float mWalked;

    /// <summary>Begins at the start, with the points as they are now.</summary>
    public void Play()
    {
        var line = new List<Vector3> { points[0].position };
        for (int i = 0; i + 1 < points.Count; i++)
            for (int step = 1; step <= Steps; step++) line.Add(Between(points[i], points[i + 1], step / (float)Steps));
        mLine = new SplineLine(line, smooth: false);
        mWalked = 0;
        Place();
    }

    public void Stop() => mLine = null;

    static Vector3 Between(in Point from, in Point to, float t)
    {
        float rest = 1 - t;
        return from.position * (rest * rest * rest) + (from.position + from.after) * (3 * rest * rest * t) + (to.position + to.before) * (3 * rest * t * t) + to.position * (t * t * t);
    }

    void Place()
    {
        float share = mLine.length > 0 ? Math.Min(1, mWalked / mLine.length) : 1;
        transform.SetPose(mLine.PointAt(share), Rotation.LookRotation(mLine.DirectionAt(share)));
    }

    public override void Update()
    {
        if (mLine is null) return;
        mWalked += speed * Clock.deltaTime;
        Place();
        if (mWalked < mLine.length) return;
        Stop();
        completed?.Invoke();
    }
}
