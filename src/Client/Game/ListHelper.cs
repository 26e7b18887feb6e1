/*
 * Lets a list of points be searched and changed by X and Y alone, whatever the other values of a
 * point are. Maze takes its next open cell and gathers neighbours through it.
 */
namespace Ostrel.Game;

/// <summary>Finds points of a list by their coordinates.</summary>
[ScriptSlots]
public static class ListHelper
{
    public static bool Exists(this List<Point> points, Point point) => Exists(points, point.X, point.Y);
    public static bool Exists(this List<Point> points, int x, int y) => points.Exists(p => p.X == x && p.Y == y);

    /// <summary>The first of equal ones.</summary>
    public static Point MinPoint(this List<Point> points) => points.MinBy(p => p.F);
    public static void Add(this List<Point> points, int x, int y) => points.Add(new Point(x, y));
    /// <summary>
    /// Null when no point lies there.
    /// </summary>
    public static Point Get(this List<Point> points, Point point) => points.Find(p => p.X == point.X && p.Y == point.Y);

    public static void Remove(this List<Point> points, int x, int y)
    {
        // Only the first match goes; without one the list stays as it is.
        if (points.Find(p => p.X == x && p.Y == y) is { } found) points.Remove(found);
    }
}
