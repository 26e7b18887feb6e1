/*
 * Turns points into a chain of short straight steps with the running length at each, so that a
 * share of the length can be looked up as a place. The constructor fills steps and lengths through
 * Add and does not smooth again later; PointAt and DirectionAt search them through Find, and
 * NearestShare goes the other way, from place to share.
 */
namespace Engine;

/// <summary>A line through points, smooth or straight, measured so that shares are shares of its length.</summary>
public sealed class SplineLine
{
    /// <summary>Steps between two neighbouring points of a smooth line.</summary>
    const int Samples = 10;

    readonly List<Vector3> steps = new();
    readonly List<float> lengths = new();
    /// <summary>
    /// The length at which each given point lies, for ShareOfPoint.
    /// </summary>
    readonly float[] marks;

    public SplineLine(IReadOnlyList<Vector3> points, bool closed = false, bool smooth = true)
    {
        // A closed line has one more piece, from the last point back to the first. With no points
        // this is -1 and the loop does not run.
        int pieces = closed && points.Count > 1 ? points.Count : points.Count - 1;
        marks = new float[points.Count];
        if (points.Count > 0) Add(points[0]);
        // Closed lines wrap, so -1 is the last point; open ones repeat their end points as the
        // missing neighbours.
        Vector3 Point(int i) => closed ? points[(i % points.Count + points.Count) % points.Count] : points[Math.Clamp(i, 0, points.Count - 1)];
        for (int i = 0; i < pieces; i++)
        {
            if (smooth)
                for (int s = 1; s < Samples; s++) Add(Between(Point(i - 1), Point(i), Point(i + 1), Point(i + 2), s / (float)Samples));
            Add(Point(i + 1));
            // The closing piece ends at the first point, whose mark must stay 0.
            if (i + 1 < marks.Length) marks[i + 1] = length;
        }
    }

    void Add(Vector3 point)
    {
        // The length goes in first, while steps[^1] is still the previous point.
        lengths.Add(steps.Count == 0 ? 0 : length + Vector3.Distance(steps[^1], point));
        steps.Add(point);
    }

    /// <summary>
    /// A Catmull-Rom curve: it is at b for t = 0 and at c for t = 1, while a and d only shape the
    /// bend.
    /// </summary>
    static Vector3 Between(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));

    public float length => lengths.Count == 0 ? 0 : lengths[^1];

    /// <summary>How far along a given point lies, 0 to 1.</summary>
    public float ShareOfPoint(int index) => length == 0 ? 1 : marks[index] / length;

    (int step, float share) Find(float distance)
    {
        int i = lengths.BinarySearch(distance);
        // A miss returns the complement of the next larger entry, so one less is the step's start:
        // in 0, 2, 5 a distance of 3 gives step 1 and share 1/3.
        if (i < 0) i = ~i - 1;
        i = Math.Clamp(i, 0, Math.Max(0, steps.Count - 2));
        float span = steps.Count < 2 ? 0 : lengths[i + 1] - lengths[i];
        return (i, span <= 0 ? 0 : Maths.Clamp01((distance - lengths[i]) / span));
    }

    public Vector3 PointAt(float share)
    {
        if (steps.Count < 2) return steps.Count == 0 ? Vector3.zero : steps[0];
        (int i, float t) = Find(share * length);
        return Vector3.LerpUnclamped(steps[i], steps[i + 1], t);
    }

    /// <summary>The way the line runs there, of length 1.</summary>
    public Vector3 DirectionAt(float share)
    {
        if (steps.Count < 2) return Vector3.forward;
        (int i, float t) = Find(share * length);
        // Turned towards the neighbour's direction, so that riders do not jerk at each step.
        Vector3 here = (steps[i + 1] - steps[i]).normalized;
        // In the middle of a step its own direction holds; at either end the neighbour counts
        // half, so both steps agree where they meet.
        int other = t < 0.5f ? i - 1 : i + 1;
        if (other < 0 || other + 1 >= steps.Count) return here;
        return Vector3.LerpUnclamped(here, (steps[other + 1] - steps[other]).normalized, MathF.Abs(t - 0.5f)).normalized;
    }

    public float NearestShare(Vector3 point)
    {
        float best = float.MaxValue, at = 0;
        for (int i = 0; i + 1 < steps.Count; i++)
        {
            Vector3 way = steps[i + 1] - steps[i];
            // Projects the point onto the step and keeps it between the ends; a step without
            // length counts as its start.
            float t = way.sqrMagnitude == 0 ? 0 : Maths.Clamp01(Vector3.Dot(point - steps[i], way) / way.sqrMagnitude);
            float far = (steps[i] + way * t - point).sqrMagnitude;
            if (far < best) (best, at) = (far, lengths[i] + way.magnitude * t);
        }
        return length == 0 ? 0 : at / length;
    }
}
