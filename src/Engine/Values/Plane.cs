namespace Engine;

/// <summary>All points with normal · p + distance = 0; the side of the normal counts as inside.</summary>
public struct Plane
{
    public Vector3 normal;
    public float distance;

    public Plane(Vector3 normal, Vector3 point) { this.normal = normal.normalized; distance = -Vector3.Dot(this.normal, point); }
    public Plane(Vector3 normal, float distance) { this.normal = normal.normalized; this.distance = distance; }

    public readonly float GetDistanceToPoint(Vector3 p) => Vector3.Dot(normal, p) + distance;

    /// <summary>Whether the ray meets the plane in front of its start, and how far away (negative: behind it).</summary>
    public readonly bool Raycast(Ray ray, out float enter)
    {
        float speed = Vector3.Dot(ray.direction, normal);
        enter = speed is > -1e-7f and < 1e-7f ? 0 : -GetDistanceToPoint(ray.origin) / speed;
        return enter > 0;
    }
}
