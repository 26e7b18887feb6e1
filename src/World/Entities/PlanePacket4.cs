using System.Runtime.Intrinsics;

/// <summary>Four planes side by side, so that one step tests all of them.</summary>
public readonly struct PlanePacket4
{
    readonly Vector128<float> x, y, z, distances, reach;

    /// <param name="planes">One to four; the first stands in for those that are missing.</param>
    public PlanePacket4(ReadOnlySpan<Plane> planes)
    {
        Span<float> values = stackalloc float[16];
        for (int i = 0; i < 4; i++)
        {
            Plane plane = planes[i < planes.Length ? i : 0];
            (values[i], values[4 + i], values[8 + i], values[12 + i]) = (plane.normal.x, plane.normal.y, plane.normal.z, plane.distance);
        }
        (x, y, z, distances) = (Vector128.Create<float>(values[..4]), Vector128.Create<float>(values[4..8]), Vector128.Create<float>(values[8..12]), Vector128.Create<float>(values[12..]));
        reach = Vector128.Abs(x) + Vector128.Abs(y) + Vector128.Abs(z);
    }

    /// <summary>Whether a cube lies wholly behind one of the planes.</summary>
    public bool IsOutside(Vector3 middle, float halfSize) =>
        Vector128.LessThanOrEqualAny(x * middle.x + y * middle.y + z * middle.z + distances + reach * halfSize, Vector128<float>.Zero);
}
