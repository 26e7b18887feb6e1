using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>Nine numbers in three columns: how a push in any direction answers a way in any direction.</summary>
struct Square
{
    public Point x, y, z;

    public static Square Even(float all) => new() { x = new Point(all, 0, 0), y = new Point(0, all, 0), z = new Point(0, 0, all) };

    /// <summary>So much along a direction, and so much across it.</summary>
    public static Square Along(Point way, float along, float across)
    {
        Point more = way * (along - across);
        return new() { x = more * way.X + new Point(across, 0, 0), y = more * way.Y + new Point(0, across, 0), z = more * way.Z + new Point(0, 0, across) };
    }

    public static Square operator +(in Square a, in Square b) => new() { x = a.x + b.x, y = a.y + b.y, z = a.z + b.z };
    public static Square operator -(in Square a, in Square b) => new() { x = a.x - b.x, y = a.y - b.y, z = a.z - b.z };
    public static Point operator *(in Square a, Point v) => a.x * v.X + a.y * v.Y + a.z * v.Z;
    public static Square operator *(in Square a, in Square b) => new() { x = a * b.x, y = a * b.y, z = a * b.z };

    /// <summary>For those that are the same when turned over, as all sums of <see cref="Along"/> are.</summary>
    public readonly Square Inverse()
    {
        Point first = Point.Cross(y, z);
        float size = 1 / Point.Dot(x, first);
        return new() { x = first * size, y = Point.Cross(z, x) * size, z = Point.Cross(x, y) * size };
    }
}
