namespace Engine;

/// <summary>A touch of two solid flat colliders, told from the receiver's side.</summary>
public sealed class Collision2D
{
    internal Collision2D(Collider2D collider, Vector2 relativeVelocity, ContactPoint2D[] contacts)
    {
        this.collider = collider;
        this.relativeVelocity = relativeVelocity;
        this.contacts = contacts;
    }

    /// <summary>The other one.</summary>
    public Collider2D collider { get; }
    public Body2D body => collider.body;
    public GameObject gameObject => body is { } b ? b.gameObject : collider.gameObject;
    public Transform transform => gameObject.transform;

    /// <summary>The other's velocity less the receiver's own, from before the bounce.</summary>
    public Vector2 relativeVelocity { get; }

    /// <summary>Where they touch; none when the touch has ended.</summary>
    public ContactPoint2D[] contacts { get; }
}
