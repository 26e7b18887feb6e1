namespace Engine;

/// <summary>One point where two flat colliders touch. The normal points from the other collider towards the receiver.</summary>
public struct ContactPoint2D
{
    public Vector2 point, normal;
}
