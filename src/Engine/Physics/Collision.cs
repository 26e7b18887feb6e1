namespace Engine;

/// <summary>A touch of two solid colliders, told from the receiver's side.</summary>
public sealed class Collision
{
    internal Collision(Collider collider, Vector3 relativeVelocity, ContactPoint[] contacts)
    {
        this.collider = collider;
        this.relativeVelocity = relativeVelocity;
        this.contacts = contacts;
    }

    /// <summary>The other one.</summary>
    public Collider collider { get; }
    public Body body => collider.body;
    public GameObject gameObject => body is { } b ? b.gameObject : collider.gameObject;
    public Transform transform => gameObject.transform;

    /// <summary>The other's velocity less the receiver's own, from before the bounce.</summary>
    public Vector3 relativeVelocity { get; }

    /// <summary>Where they touch; none when the touch has ended.</summary>
    public ContactPoint[] contacts { get; }
}
