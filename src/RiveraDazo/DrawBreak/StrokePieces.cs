namespace DrawBreak;

/// <summary>Turns the points of a stroke into straight pieces.</summary>
public static class StrokePieces
{
    /// <summary>Two parts of a stroke make a corner where the cosine of their angle is below this.</summary>
    const float Turning = 0.2f;

    /// <returns>Where each piece begins, its direction and its length.</returns>
    public static IEnumerable<(Vector3 from, Vector3 way, float length)> Of(IReadOnlyList<Vector3> points)
    {
        if (points.Count < 2) yield break;
        Vector3 start = points[0];
        for (int i = 1; i < points.Count; i++)
        {
            Vector3 way = points[i] - start;
            bool turns = i == points.Count - 1 || Vector3.Dot((points[i] - points[i - 1]).normalized, (points[i + 1] - points[i]).normalized) < Turning;
            if (!turns && way.magnitude <= DrawLine.CAR_ITEM_LENGTH) continue;
            yield return (start, way.normalized, way.magnitude);
            start = points[i];
        }
    }
}
