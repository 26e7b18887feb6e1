namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

public static partial class ParseUtil
{
    /// <summary>Where a point of the world stands on the screen.</summary>
    public static Vector2 World2ViewPoint(Camera camera, Vector3 worldPoint) => camera.WorldToScreenPoint(worldPoint);

    /// <summary>Whether a point lies beside a line, not before its beginning or behind its end, and no further away than the range.</summary>
    public static bool CheckPointIsInLine(Vector2 pf, Vector2 p1, Vector2 p2, float range)
    {
        Vector2 line = p2 - p1;
        float along = Vector2.Dot(pf - p1, line), length = line.sqrMagnitude;
        return along > 0 && along < length && (p1 + line * (along / length) - pf).sqrMagnitude <= range * range;
    }

    /// <summary>Where two lines cross. Lines that only touch do not.</summary>
    public static bool IntersectionPoint(Vector2 a, Vector2 b, Vector2 c, Vector2 d, out Vector2 point)
    {
        point = default;
        // Twice the areas of triangles: their signs tell on which side of a line a point lies.
        static float Area(Vector2 p, Vector2 q, Vector2 r) => (p.x - r.x) * (q.y - r.y) - (p.y - r.y) * (q.x - r.x);
        float s1 = Area(a, b, c), s2 = Area(a, b, d);
        if (s1 * s2 >= 0) return false;
        float s3 = Area(c, d, a), s4 = s3 + s1 - s2;
        if (s3 * s4 >= 0) return false;
        point = a + (b - a) * (s3 / (s2 - s1));
        return true;
    }

    /// <summary>Points on lower and left edges lie inside, those on the others outside.</summary>
    public static bool IsInPolygon(Vector2 checkPoint, List<Vector2> polygonPoints)
    {
        bool inside = false;
        for (int i = 0, j = polygonPoints.Count - 1; i < polygonPoints.Count; j = i++)
        {
            Vector2 a = polygonPoints[i], b = polygonPoints[j];
            if (a.y <= checkPoint.y != b.y <= checkPoint.y && checkPoint.x < (b.x - a.x) * (checkPoint.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    }

    /// <summary>Edges included.</summary>
    public static bool IsInRect(Vector2 checkPoint, Rect rect) =>
        checkPoint.x >= rect.xMin && checkPoint.x <= rect.xMax && checkPoint.y >= rect.yMin && checkPoint.y <= rect.yMax;

    public static Vector3 GetPosByMatrix(Matrix matrix) => matrix.position;
    public static Rotation GetQuaByMatrix(Matrix matrix) => Rotation.LookRotation(matrix.GetColumn(2), matrix.GetColumn(1));
    public static Vector3 GetScaleByMatrix(Matrix matrix) => new(matrix.GetColumn(0).magnitude, matrix.GetColumn(1).magnitude, matrix.GetColumn(2).magnitude);

    /// <summary>A quarter turn. The first index is the row.</summary>
    public static int[,] RotateArray(int[,] array, bool isClockwise)
    {
        int rows = array.GetLength(0), columns = array.GetLength(1);
        var turned = new int[columns, rows];
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < columns; j++)
                if (isClockwise) turned[j, rows - 1 - i] = array[i, j];
                else turned[columns - 1 - j, i] = array[i, j];
        return turned;
    }

    public static int[,] FlipArray(int[,] array, bool isHorizontal)
    {
        int rows = array.GetLength(0), columns = array.GetLength(1);
        var flipped = new int[rows, columns];
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < columns; j++)
                if (isHorizontal) flipped[i, columns - 1 - j] = array[i, j];
                else flipped[rows - 1 - i, j] = array[i, j];
        return flipped;
    }
}
