namespace Engine;

/// <summary>Rounds a drawn line.</summary>
public static class LineSmoother
{
    /// <summary>
    /// The first points of a list with further ones between them, about one segment size apart. Pieces shorter than two
    /// segment sizes get none.
    /// </summary>
    public static Vector3[] SmoothLine(int count, IReadOnlyList<Vector3> points, float segmentSize)
    {
        var axes = new Curve[3];
        for (int axis = 0; axis < 3; axis++)
        {
            axes[axis] = new Curve();
            for (int i = 0; i < count; i++) axes[axis].keys.Add(new Curve.Key(i, points[i][axis]));
            for (int i = 0; i < count; i++) axes[axis].SmoothSlopes(i);
        }
        var result = new List<Vector3>();
        for (int i = 0; i < count; i++)
        {
            result.Add(points[i]);
            if (i + 1 >= count) break;
            int segments = (int)(Vector3.Distance(points[i], points[i + 1]) / segmentSize);
            for (int s = 1; s < segments; s++)
            {
                float t = i + s / (float)segments;
                result.Add(new Vector3(axes[0].Evaluate(t), axes[1].Evaluate(t), axes[2].Evaluate(t)));
            }
        }
        return result.ToArray();
    }
}
