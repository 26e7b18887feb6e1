namespace Engine;

/// <summary>A start and a direction of length 1.</summary>
public struct Ray
{
    public Vector3 origin, direction;

    public Ray(Vector3 origin, Vector3 direction) { this.origin = origin; this.direction = direction.normalized; }

    public readonly Vector3 GetPoint(float distance) => origin + direction * distance;
}
