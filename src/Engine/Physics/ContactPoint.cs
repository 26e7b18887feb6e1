namespace Engine;

/// <summary>One point where two colliders touch. The normal points from the other collider towards the receiver.</summary>
public struct ContactPoint
{
    public Vector3 point, normal;
}
