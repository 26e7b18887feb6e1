using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// A convex shape placed in the world: a core, rounded by a radius. Colliders consist of these and queries use them.
/// Flat shapes are solids around z = 0, so the 2D world needs no geometry of its own.
/// </summary>
partial struct Solid : ISupportMappable
{
    public enum Kind : byte
    {
        /// <summary>The core is the centre alone.</summary>
        Ball,
        Box,
        /// <summary>The core is a line along the own y axis, <c>half.y</c> to both sides.</summary>
        Capsule,
        /// <summary>A convex flat polygon, its corners counter-clockwise.</summary>
        Plate,
        /// <summary>The smallest convex body around some corners.</summary>
        Hull,
    }

    /// <summary>How far flat shapes reach to both sides of z = 0. Any value serves.</summary>
    public const float FlatDepth = 1;

    public Kind kind;
    public Vector3 center;
    public Rotation turn;
    public Vector3 half;
    public float radius;

    /// <summary>Corners as seen from the centre, along the axes of the world.</summary>
    public Vector3[] corners;

    public static Solid Ball(Vector3 center, float radius) =>
        new() { kind = Kind.Ball, center = center, turn = Rotation.identity, radius = radius };

    public static Solid Box(Vector3 center, Rotation turn, Vector3 half) =>
        new() { kind = Kind.Box, center = center, turn = turn, half = half };

    public static Solid Capsule(Vector3 from, Vector3 to, float radius) => new()
    {
        kind = Kind.Capsule, center = (from + to) / 2, radius = radius,
        turn = Rotation.FromToRotation(Vector3.up, to - from), half = new Vector3(0, Vector3.Distance(from, to) / 2, 0),
    };

    public static Solid Plate(ReadOnlySpan<Vector2> corners, float radius = 0)
    {
        var all = new Vector3[corners.Length];
        for (int i = 0; i < all.Length; i++) all[i] = corners[i];
        return Around(Kind.Plate, all, radius);
    }

    public static Solid Hull(params Vector3[] corners) => Around(Kind.Hull, corners, 0);

    /// <summary>Takes over the array.</summary>
    static Solid Around(Kind kind, Vector3[] corners, float radius)
    {
        Vector3 center = default;
        foreach (Vector3 corner in corners) center += corner;
        center /= corners.Length;
        for (int i = 0; i < corners.Length; i++) corners[i] -= center;
        return new Solid { kind = kind, center = center, turn = Rotation.identity, corners = corners, radius = radius };
    }

    /// <summary>Writes how it looks from another place, unless that is nearly what stands there already.</summary>
    public readonly bool Seen(Vector3 position, Rotation back, float slack, ref Solid last)
    {
        Vector3 at = back * (center - position);
        // A ball looks the same however it is turned; a rolling one must not be taken for another.
        Rotation turned = corners is null && kind != Kind.Ball ? back * turn : turn;
        bool same = kind == last.kind && Close(at, last.center, slack) && Close(half, last.half, slack) && MathF.Abs(radius - last.radius) < slack &&
            MathF.Abs(Rotation.Dot(turned, last.turn)) > 0.9999995f && corners?.Length == last.corners?.Length;
        for (int i = 0; same && i < corners?.Length; i++) same = Close(back * corners[i], last.corners[i], slack);
        if (same) return false;
        last = this;
        last.center = at;
        last.turn = turned;
        if (corners is not null) last.corners = Turned(corners, back);
        return true;
    }

    // Apart, because a lambda costs its method memory at each call, and the shape is nearly always the same.
    static Vector3[] Turned(Vector3[] corners, Rotation by) => Array.ConvertAll(corners, c => by * c);

    static bool Close(Vector3 a, Vector3 b, float slack) => (a - b).sqrMagnitude < slack * slack;

    public readonly Bounds bounds
    {
        get
        {
            Vector3 reach = default;
            switch (kind)
            {
                case Kind.Box:
                    return new Bounds { extents = half }.Transformed(Matrix.Pose(center, turn, Vector3.one));
                case Kind.Capsule:
                    Vector3 axis = turn * half;
                    reach = new Vector3(MathF.Abs(axis.x), MathF.Abs(axis.y), MathF.Abs(axis.z));
                    break;
                case Kind.Plate or Kind.Hull:
                    Vector3 min = corners[0], max = min;
                    foreach (Vector3 corner in corners) { min = Vector3.Min(min, corner); max = Vector3.Max(max, corner); }
                    if (kind == Kind.Plate) { min.z = -FlatDepth; max.z = FlatDepth; }
                    min -= Vector3.one * radius;
                    max += Vector3.one * radius;
                    return Bounds.MinMax(center + min, center + max);
            }
            return new Bounds { center = center, extents = reach + Vector3.one * radius };
        }
    }

    /// <summary>The farthest point of the core.</summary>
    public readonly void SupportMap(in JVector direction, out JVector result)
    {
        switch (kind)
        {
            case Kind.Box:
                result = new JVector(MathF.CopySign(half.x, direction.X), MathF.CopySign(half.y, direction.Y), MathF.CopySign(half.z, direction.Z));
                return;
            case Kind.Capsule:
                result = new JVector(0, MathF.CopySign(half.y, direction.Y), 0);
                return;
            case Kind.Plate or Kind.Hull:
                int best = 0;
                float farthest = float.NegativeInfinity;
                Vector3[] all = corners;
                for (int i = 0; i < all.Length; i++)
                {
                    float far = all[i].x * direction.X + all[i].y * direction.Y + all[i].z * direction.Z;
                    if (far > farthest) { farthest = far; best = i; }
                }
                result = all[best].ToSolver();
                if (kind == Kind.Plate) result.Z = MathF.CopySign(FlatDepth, direction.Z);
                return;
            default:
                result = default;
                return;
        }
    }

    public readonly void GetCenter(out JVector point) => point = default;
}
