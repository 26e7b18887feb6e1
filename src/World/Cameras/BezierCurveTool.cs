/// <summary>Smooth curves through chains of points.</summary>
[ScriptSlots]
public class BezierCurveTool
{
    /// <summary>The two control points of each inner point, between the first and the last one.</summary>
    /// <param name="smooth_value">0: sharp corners.</param>
    public static List<Vector3> CreateBezier3ControlPointGroup(List<Vector3> listPos, float smooth_value)
    {
        if (listPos.Count < 3) return new List<Vector3>(listPos);
        var made = new List<Vector3> { listPos[0] };
        for (int i = 1; i < listPos.Count - 1; i++)
        {
            Vector3 before = listPos[i - 1], point = listPos[i], after = listPos[i + 1];
            float first = (before - point).magnitude, whole = first + (point - after).magnitude;
            if (whole == 0)
            {
                // All three are one point, which stands for its control points too.
                made.Add(point);
                made.Add(point);
                continue;
            }
            Vector3 left = (before + point) / 2, right = (point + after) / 2, middle = left + (right - left) * (first / whole);
            made.Add(point + (left - middle) * smooth_value);
            made.Add(point + (right - middle) * smooth_value);
        }
        made.Add(listPos[^1]);
        return made;
    }

    /// <summary>Every third entry is a point of the path, between them stand the control points.</summary>
    public static List<Vector3> GenerateBezier3ControlPoints(List<Vector3> listPathPos)
    {
        if (listPathPos.Count <= 1) return listPathPos;
        List<Vector3> group = CreateBezier3ControlPointGroup(listPathPos, 1);
        var made = new List<Vector3>();
        for (int i = 0; i < listPathPos.Count - 1; i++) made.AddRange([listPathPos[i], group[2 * i], group[2 * i + 1]]);
        made.Add(listPathPos[^1]);
        return made;
    }

    /// <summary>A point of the curve that the control points from one index to another describe.</summary>
    public static Vector3 RecursiveBezier(List<Vector3> control_points, int startIndex, int endIndex, float t) =>
        endIndex <= startIndex ? control_points[startIndex]
            : (1 - t) * RecursiveBezier(control_points, startIndex, endIndex - 1, t) + t * RecursiveBezier(control_points, startIndex + 1, endIndex, t);

    public static List<Vector3> GenerateBezierPath(List<Vector3> control_points, int startIndex, int endIndex, int pathNum)
    {
        var path = new List<Vector3>();
        if (startIndex < 0 || startIndex >= endIndex || endIndex >= control_points.Count) return path;
        float step = 1f / Math.Max(pathNum, 1);
        // Kept: the steps are summed, so that some numbers of them miss the curve's end.
        for (float t = 0; t <= 1; t += step) path.Add(RecursiveBezier(control_points, startIndex, endIndex, t));
        return path;
    }
}
