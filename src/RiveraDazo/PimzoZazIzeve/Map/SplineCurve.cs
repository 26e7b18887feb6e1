namespace ZAZIzeves.MapScripts;

/// <summary>Measures a way in shares of its length.</summary>
public class SplineCurve(Vector3[] points, bool smooth)
{
    readonly SplineLine line = new(points, smooth: smooth);

    public float length => line.length;
    public Vector3 PointAt(float share) => line.PointAt(share);
    public float NearestShare(Vector3 place) => line.NearestShare(place);
}
