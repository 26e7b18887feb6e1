/*
 * Judges winding and containment by the sign of cross products. The points must go around a convex
 * polygon in order; nothing here checks that.
 */
namespace Common;

[ScriptSlots]
public static class MathUtil
{
    static float Cross(Vector2 a, Vector2 b) => a.x * b.y - a.y * b.x;

    /// <summary>For a convex polygon: whether its points run counter-clockwise.</summary>
    public static bool IsConvexCCW(List<Vector2> convex)
    {
        int n = convex.Count;
        if (n < 3) return false;
        // A flat corner gives zero and decides nothing, so the loop goes on to a corner that
        // turns.
        for (int i = 0; i < n; i++)
            if (Cross(convex[(i + 1) % n] - convex[i], convex[(i + n - 1) % n] - convex[i]) > 0) return true;
        return false;
    }

    /// <summary>Whether a point lies in a convex polygon of either winding, in logarithmic time.</summary>
    public static bool IsInConvex(Vector2 point, List<Vector2> convex)
    {
        int n = convex.Count;
        if (n < 3) throw new ArgumentException("Convex length must be equal or greater than 3!");
        Vector2 p0 = convex[0], d = point - p0;
        bool ccw = Cross(convex[1] - p0, convex[n - 1] - p0) > 0;
        if (Cross(d, convex[1] - p0) > 0 == ccw || Cross(d, convex[n - 1] - p0) < 0 == ccw) return false;
        int low = 2, high = n - 1, found = -1;
        while (low <= high)
        {
            int middle = (low + high) / 2;
            // Looks for the first ray from convex[0] past the point, so that one edge can decide.
            // In the square (0,0), (1,0), (1,1), (0,1), the point (0.5, 0.25) gives 0.25 against
            // (1,1): found is 2, and the edge from (1,0) to (1,1) is tested.
            if (ccw != Cross(d, convex[middle] - p0) <= 0) { found = middle; high = middle - 1; }
            else low = middle + 1;
        }
        int k = found > 1 ? found : 1;
        return ccw ^ Cross(point - convex[k - 1], convex[k] - convex[k - 1]) >= 0;
    }
}
