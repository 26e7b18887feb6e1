namespace Engine;

/// <summary>A smooth road through points, in a template or made by code. Call <see cref="Rebuild"/> after changing the list itself.</summary>
public sealed class Spline : Component
{
    /// <summary>In the object's own space.</summary>
    public List<Vector3> points = new();
    public bool closed;

    SplineLine line;

    SplineLine Line => line ??= new SplineLine(points, closed);

    /// <summary>After each rebuilding, for those that follow this spline.</summary>
    public event Action changed;

    public void Rebuild()
    {
        line = null;
        changed?.Invoke();
    }

    public Vector3 GetPoint(int index, bool world = true) => world ? transform.TransformPoint(points[index]) : points[index];
    public void SetPoint(int index, Vector3 point, bool world = true)
    {
        points[index] = world ? transform.InverseTransformPoint(point) : point;
        Rebuild();
    }

    /// <summary>World length; a spline scaled unevenly is measured by its x axis.</summary>
    public float length => Line.length * transform.lossyScale.x;
    public float LengthBetween(float fromShare, float toShare) => (toShare - fromShare) * length;
    public float ShareAt(float distance) => length == 0 ? 0 : distance / length;

    public Vector3 PositionAt(float share) => transform.TransformPoint(Line.PointAt(share));
    /// <param name="place">Counted in points: 1.5 is halfway between the second and the third.</param>
    public Vector3 PositionAtPoint(float place)
    {
        place = Math.Clamp(place, 0, points.Count - 1);
        int point = Math.Min((int)place, Math.Max(0, points.Count - 2)), next = Math.Min(point + 1, points.Count - 1);
        return PositionAt(Maths.Lerp(Line.ShareOfPoint(point), Line.ShareOfPoint(next), place - point));
    }

    public Vector3 DirectionAt(float share) => transform.TransformDirection(Line.DirectionAt(share));
    public Rotation RotationAt(float share) => Rotation.LookRotation(DirectionAt(share), transform.up);
    public float NearestShare(Vector3 point) => Line.NearestShare(transform.InverseTransformPoint(point));
}
