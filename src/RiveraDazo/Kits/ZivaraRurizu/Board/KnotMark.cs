namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>
/// Rings lie where ropes hold each other: in the first levels and after a loss at every crossing, otherwise only where a move has
/// wound two around each other.
/// </summary>
public class KnotMark : Component
{
    const int LastLesson = 4;

    /// <summary>From one point of a rope that is looked at to the next, in particles.</summary>
    const int Stride = 3;

    /// <summary>Knots so near to each other share a ring, in metres.</summary>
    const float Near = 0.35f;

    /// <summary>The others are copies of it.</summary>
    public Rectangle mark;
    public Canvas canvas;

    readonly List<Rectangle> marks = new();

    public override void LateUpdate()
    {
        List<Vector3> knots = ZivaraRurizuGame.curGameStaus == ZivaraRurizuGame.GameStaus.EditorGame ? [] : Apart(FindKnots());
        while (marks.Count < knots.Count) marks.Add((Rectangle)Copy(mark.gameObject, transform).transform);
        foreach ((int i, Rectangle ring) in marks.Index())
            if (i < knots.Count) ring.PointAt(knots[i], GameController.instance.main, canvas);
            else ring.gameObject.SetActive(false);
    }

    static List<Vector3> Apart(IEnumerable<Vector3> knots)
    {
        var apart = new List<Vector3>();
        foreach (Vector3 knot in knots)
            if (apart.TrueForAll(other => Vector3.Distance(knot, other) > Near)) apart.Add(knot);
        return apart;
    }

    static IEnumerable<Vector3> FindKnots()
    {
        bool showsAll = RellqGameUtilities.LevelCurrent <= LastLesson || ZivaraRurizuGame.curGameStaus == ZivaraRurizuGame.GameStaus.GameOver;
        Vector3[][] ropes = [.. RopeManager.instance.ropes.Values.Where(rope => !rope.isFree && rope.ropeActor.particleCount > 1).Select(LineOf)];
        for (int i = 0; i < ropes.Length; i++)
            for (int j = i + 1; j < ropes.Length; j++)
            {
                Vector3[] crossings = [.. Crossings(ropes[i], ropes[j])];
                if (crossings.Length > (showsAll ? 0 : 1)) yield return Vector3.Lerp(crossings[0], crossings[^1], 0.5f);
            }
    }

    static Vector3[] LineOf(Rope rope)
    {
        int last = rope.ropeActor.particleCount - 1;
        return [.. Enumerable.Range(0, last / Stride + 1).Select(i => rope.ropeActor.PlaceOf(Math.Min(i * Stride, last)))];
    }

    static IEnumerable<Vector3> Crossings(Vector3[] rope, Vector3[] other)
    {
        for (int i = 1; i < rope.Length; i++)
            for (int j = 1; j < other.Length; j++)
                if (Crossing(rope[i - 1], rope[i], other[j - 1], other[j]) is { } share) yield return Vector3.Lerp(rope[i - 1], rope[i], share);
    }

    /// <summary>Seen from the front.</summary>
    /// <returns>How far along the first line the second one crosses it.</returns>
    static float? Crossing(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        static float Cross(Vector3 one, Vector3 other) => one.x * other.y - one.y * other.x;
        float turn = Cross(b - a, d - c);
        if (MathF.Abs(turn) < 1e-7f) return null;
        float first = Cross(c - a, d - c) / turn, second = Cross(c - a, b - a) / turn;
        return first is >= 0 and < 1 && second is >= 0 and < 1 ? first : null;
    }
}
