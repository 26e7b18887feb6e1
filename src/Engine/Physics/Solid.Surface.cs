/*
 * Measures how far a point lies from a solid: ball, capsule and box in the solid's own axes, with
 * the normal turned back to the world, plate and hull through ClosestPoint.
 */
namespace Engine;

partial struct Solid
{
    /// <summary>How far a point is from the surface, below 0 inside, and the way out.</summary>
    public readonly float Above(Vector3 point, out Vector3 normal)
    {
        Vector3 at = Rotation.Inverse(turn) * (point - center);
        switch (kind)
        {
            case Kind.Ball:
            case Kind.Capsule:
                // What is left is the way from the nearest point of the core line, so a capsule
                // goes on as a ball does.
                if (kind == Kind.Capsule) at.y -= Math.Clamp(at.y, -half.y, half.y);
                normal = at.sqrMagnitude > 1e-12f ? turn * at.normalized : Vector3.up;
                return at.magnitude - radius;
            case Kind.Box:
                Vector3 outside = at - Vector3.Min(Vector3.Max(at, -half), half);
                if (outside.sqrMagnitude > 1e-12f)
                {
                    normal = turn * outside.normalized;
                    return outside.magnitude;
                }
                // Out through the nearest side.
                Vector3 left = half - new Vector3(MathF.Abs(at.x), MathF.Abs(at.y), MathF.Abs(at.z));
                // With half (1, 1, 1) and at (0.9, 0, 0), left is (0.1, 1, 1): the way out is +x
                // and the result -0.1.
                Vector3 side = left.x < left.y && left.x < left.z ? new(MathF.Sign(at.x), 0, 0) : left.y < left.z ? new(0, MathF.Sign(at.y), 0) : new(0, 0, MathF.Sign(at.z));
                normal = turn * side;
                return -MathF.Min(left.x, MathF.Min(left.y, left.z));
            default:
                Vector3 way = point - ClosestPoint(point);
                normal = way.normalized;
                return way.magnitude;
        }
    }
}
