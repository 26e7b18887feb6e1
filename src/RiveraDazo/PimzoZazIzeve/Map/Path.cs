namespace ZAZIzeves.MapScripts;

/// <summary>A way through points, straight from one to the next or curved.</summary>
public class Path : Component
{
    public Transform[] Waypoints = [];
    public bool IsCurved;
    public SplineCurve line => new(Waypoints.Select(point => point.position).ToArray(), IsCurved);
}
