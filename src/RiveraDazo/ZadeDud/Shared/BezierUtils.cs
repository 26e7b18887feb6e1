namespace RiveraDazo.ZadeDud;

/// <summary>Points on Bézier curves.</summary>
public static class BezierUtils
{
    const float Step = 0.1f;

    public static Vector3 CalculateLineBezierPoint(float t, Vector3 p0, Vector3 p1) => (1 - t) * p0 + t * p1;

    /// <summary>With one control point, whatever the name says.</summary>
    public static Vector3 CalculateCubicBezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2) => (1 - t) * (1 - t) * p0 + 2 * (1 - t) * t * p1 + t * t * p2;

    public static Vector3 CalculateThreePowerBezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
    {
        float u = 1 - t;
        return u * u * u * p0 + 3 * u * u * t * p1 + 3 * u * t * t * p2 + t * t * t * p3;
    }

    // The lists begin behind the start point and end with the end point.
    public static Vector3[] GetLineBeizerList(Vector3 startPoint, Vector3 endPoint, int segmentNum) => Told(Walk(segmentNum, t => CalculateLineBezierPoint(t, startPoint, endPoint)));
    public static Vector3[] GetCubicBeizerList(Vector3 startPoint, Vector3 controlPoint, Vector3 endPoint, int segmentNum) =>
        Walk(segmentNum, t => CalculateCubicBezierPoint(t, startPoint, controlPoint, endPoint));
    public static Vector3[] GetThreePowerBeizerList(Vector3 startPoint, Vector3 controlPoint1, Vector3 controlPoint2, Vector3 endPoint, int segmentNum) =>
        Told(Walk(segmentNum, t => CalculateThreePowerBezierPoint(t, startPoint, controlPoint1, controlPoint2, endPoint)));

    static Vector3[] Walk(int count, Func<float, Vector3> at) => [.. Enumerable.Range(1, count).Select(i => at(i / (float)count))];

    static Vector3[] Told(Vector3[] points)
    {
        foreach (Vector3 point in points) Log.Info(point);
        return points;
    }

    public static Vector3 DeCasteljausAlgorithm(Vector3 A, Vector3 B, Vector3 C, Vector3 D, float t) => CalculateThreePowerBezierPoint(t, A, B, C, D);

    /// <summary>Eleven points of a rope that hangs from A to D, for its line.</summary>
    public static void GetBezierCurve(List<Vector3> allRopeSections, Vector3 A, Vector3 B, Vector3 C, Vector3 D)
    {
        allRopeSections.Clear();
        // Sums of tenths end a little above 1, so that the last of these ten lies before D.
        for (float t = 0; t <= 1; t += Step) allRopeSections.Add(DeCasteljausAlgorithm(A, B, C, D, t));
        allRopeSections.Add(D);
    }
}
