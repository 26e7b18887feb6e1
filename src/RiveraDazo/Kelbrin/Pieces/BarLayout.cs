namespace RiveraDazo.Kelbrin;

/// <summary>How the parts of pins and the like stand to their points.</summary>
static class BarLayout
{
    const float Thickness = 0.5f;

    public static Vector3 Bar(float length) => new(length, Thickness, Thickness);

    /// <summary>Puts a part at a point of its owner's plane, with its x axis along a way.</summary>
    public static void Place(Transform part, Transform owner, Vector2 point, Vector2 way, float depth = 0)
    {
        part.position = owner.TransformPoint(new Vector3(point.x, point.y, depth));
        part.rotation = Rotation.Euler(0, 0, Angle(owner.TransformPoint(way) - owner.position));
    }

    public static float Angle(Vector2 way) => MathF.Atan2(way.y, way.x) * Maths.ToDegrees;
}
