/// <summary>Where a point of the cloud lies, unpacked from two numbers of the scripts: a place on the grid, or a rectangle.</summary>
readonly struct PointPlace
{
    const long Axis = 10000, Rectangle = 100000000, LeastExtent = 1000;

    readonly Vector2 middle, extent;

    /// <summary>Half the room that it takes up; 0 where others may stand.</summary>
    public readonly float bodySize;

    public PointPlace(long position, long size)
    {
        if (size >= Rectangle)
        {
            Vector2 from = new(position % Axis, position / Axis % Axis), to = new(position / (Axis * Axis), (size - Rectangle) / Axis);
            (middle, extent, bodySize) = ((from + to) / 2, (to - from) / 2, 0);
            return;
        }
        long seen = size % Axis;
        middle = new Vector2(position % Axis, position / Axis);
        extent = seen >= LeastExtent ? new Vector2(seen, seen) : Vector2.zero;
        bodySize = size / Axis * 0.5f;
    }

    /// <summary>From the view's centre to the nearest part, on each axis.</summary>
    public Vector2 Gap(Vector2 centre) => new(
        Math.Max(0, Math.Abs(middle.x - centre.x) - extent.x),
        Math.Max(0, Math.Abs(middle.y - centre.y) - extent.y));

    public bool Hits(Vector2 place, float radius)
    {
        if (bodySize <= 0.001f) return false;
        float reach = bodySize + radius;
        return reach > Math.Abs(middle.y - place.y) && reach > Math.Abs(middle.x - place.x);
    }
}
