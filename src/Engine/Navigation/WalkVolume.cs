namespace Engine;

/// <summary>A turned box that gives the ground in it an area.</summary>
struct WalkVolume
{
    public Matrix toBox;
    public Vector3 half;
    public int area;

    public static WalkVolume Of(Transform transform, Vector3 center, Vector3 size, int area)
    {
        Vector3 scale = transform.lossyScale;
        size = Vector3.Scale(size, scale) / 2;
        return new WalkVolume
        {
            toBox = Matrix.Pose(transform.TransformPoint(center), transform.rotation, Vector3.one).inverse,
            half = Vector3.Max(size, -size),
            area = area,
        };
    }

    /// <summary>Whether somebody who stands at a point touches it; the slack widens it sideways.</summary>
    public readonly bool Touches(Vector3 feet, float height, float slack)
    {
        Vector3 low = toBox.MultiplyPoint3x4(feet), high = toBox.MultiplyPoint3x4(feet + Vector3.up * height);
        // The nearest point of the line between feet and head, axis by axis; exact for boxes that stand upright.
        return Within(low.x, high.x, half.x + slack) && Within(low.y, high.y, half.y + 0.05f) && Within(low.z, high.z, half.z + slack);
    }

    static bool Within(float a, float b, float reach) => System.MathF.Min(a, b) <= reach && System.MathF.Max(a, b) >= -reach;
}
