namespace vuskVuduzUzizo.SampleFrame02.Scripts.Utilities.Utilities;

/// <summary>Bars between two points, and rectangles that are cut. A rectangle here has its middle in x and y.</summary>
public static class Utilities2D
{
    /// <summary>Lays a bar from one point to the other.</summary>
    /// <param name="stdLength">Of the bar, upright and not stretched.</param>
    public static void VectorStretch(Vector3 start, Vector3 end, Transform transform, float stdLength)
    {
        if (stdLength == 0)
        {
            Log.Error("length is zero");
            return;
        }
        transform.localScale = new Vector3(1, (end - start).magnitude / stdLength, 1);
        transform.eulerAngles = VectorRotate(end - start);
        transform.position = (start + end) / 2;
    }

    /// <summary>The turn that leads from "up" to this direction.</summary>
    public static Vector3 VectorRotate(Vector3 dir)
    {
        float angle = MathF.Acos(Math.Clamp(dir.normalized.y, -1, 1)) * 57.29578f;
        return new Vector3(0, 0, dir.x > 0 ? -angle : angle);
    }

    public static bool RectContains(Rect rect, Vector3 point) =>
        MathF.Abs(point.x - rect.x) <= rect.width / 2 && MathF.Abs(point.y - rect.y) <= rect.height / 2;

    /// <summary>The area that a straight cut takes off; 0 when it does not run across.</summary>
    /// <param name="intersectPos">The two points where it crosses the edges.</param>
    public static float DividedRectArea(out Vector3[] intersectPos, Rect rect, Vector3 start, Vector3 end)
    {
        intersectPos = new Vector3[2];
        if (RectContains(rect, start) || RectContains(rect, end)) return 0;
        float right = rect.width / 2, up = rect.height / 2;
        var middle = new Vector3(rect.x, rect.y);
        Vector3[] corners = [middle + new Vector3(-right, -up), middle + new Vector3(-right, up), middle + new Vector3(right, up), middle + new Vector3(right, -up)];
        // Left, top, right and bottom: whether they are crossed, and how far from the corner where each begins.
        var crossed = new bool[4];
        var far = new float[4];
        int free = 0;
        for (int edge = 0; edge < 4; edge++)
        {
            crossed[edge] = Utilities.LineIntersect(out Vector3 at, start, end, corners[edge], corners[(edge + 1) % 4]);
            if (!crossed[edge]) continue;
            far[edge] = (at - corners[edge]).magnitude;
            // A cut through a corner meets two edges there, and rounding can make three points of it.
            if (free < 2 && at != intersectPos[0] && at != intersectPos[1]) intersectPos[free++] = at;
        }
        if (!crossed.Contains(true)) return 0;
        float l = rect.height, t = rect.width;
        return (crossed[1], crossed[3], crossed[0]) switch
        {
            (true, true, _) => l * (far[1] + t - far[3]) / 2,
            (true, false, true) => far[1] * (l - far[0]) / 2,
            (true, false, false) => far[2] * (t - far[1]) / 2,
            (false, false, _) => t * (far[2] + l - far[0]) / 2,
            (false, true, false) => l * t - far[3] * (l - far[2]) / 2,
            (false, true, true) => l * t - far[0] * (t - far[3]) / 2,
        };
    }
}
