namespace vuskPimzoZadiEnter;

/// <summary>Measures along a line of waypoints.</summary>
public static class PathWalk
{
    /// <summary>The point at a distance from another one, and the segment it lies on.</summary>
    /// <param name="marker">On the segment that begins at waypoint <paramref name="m"/>.</param>
    /// <param name="side">1 looks ahead, -1 behind.</param>
    /// <returns>None beyond the ends.</returns>
    public static Vector3? Point(List<Vector3> line, Vector3 marker, int m, int side, float distance, out int pathIndex)
    {
        pathIndex = m;
        Vector3 last = marker;
        float sum = 0;
        for (int j = side < 0 ? Math.Min(m, line.Count - 1) : m + 1; j >= 0 && j < line.Count; j += side)
        {
            sum += (line[j] - last).magnitude;
            if (sum >= distance)
            {
                pathIndex = side < 0 ? j : j - 1;
                // Back towards where it came from; on the first stretch that is the marker's own segment.
                int other = Math.Clamp(j - side, 0, line.Count - 1);
                return line[j] + (line[other] - line[j]).normalized * (sum - distance);
            }
            last = line[j];
        }
        return null;
    }

    /// <summary>Along the line from a point to one further on; 0 when it is not.</summary>
    public static float Distance(List<Vector3> line, Vector3 a, int fromIndex, Vector3 b, int toIndex)
    {
        if (fromIndex > toIndex) return 0;
        float sum = (b - line[toIndex]).magnitude - (a - line[fromIndex]).magnitude;
        for (int i = fromIndex; i < toIndex; i++) sum += (line[i + 1] - line[i]).magnitude;
        return sum;
    }

    public static float ToEnd(List<Vector3> line, int from)
    {
        float sum = 0;
        for (int i = Math.Max(0, from); i < line.Count - 1; i++) sum += (line[i + 1] - line[i]).magnitude;
        return sum;
    }
}
