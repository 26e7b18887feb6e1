namespace Engine;

/// <summary>A flat shape of the x-y plane that touches, triggers and is found by rays. Its object's z does not matter.</summary>
public abstract class Collider2D : Component, IShaped
{
    [Stored("isTrigger")] bool _isTrigger;
    [Stored("friction")] float _friction = 0.5f;
    [Stored("bounce")] float _bounce;

    internal readonly ColliderEntry entry;

    [Stored("offset")] Vector2 _offset;

    private protected Collider2D() => entry = new ColliderEntry(this, Physics2D.world);

    public Vector2 offset { get => _offset; set { _offset = value; ShapeChanged(); } }

    /// <summary>A trigger lets everything pass and tells who is inside.</summary>
    public bool isTrigger { get => _isTrigger; set { _isTrigger = value; ShapeChanged(); } }

    /// <summary>Of two touching colliders the larger value counts.</summary>
    public float friction { get => _friction; set { _friction = value; ShapeChanged(); } }

    /// <summary>From 0 to 1, which gives back the whole speed. Of two touching colliders the larger value counts.</summary>
    public float bounce { get => _bounce; set { _bounce = value; ShapeChanged(); } }

    /// <summary>The body that carries it, on the same object or above, or null.</summary>
    public Body2D body => (Body2D)entry.body;

    /// <summary>The box around it in the world; empty while it is off.</summary>
    public Bounds bounds
    {
        get
        {
            if (!entry.live) return default;
            entry.world.Refresh();
            return entry.bounds;
        }
    }

    /// <summary>A ray against this collider alone.</summary>
    public RayHit2D Raycast(Vector2 origin, Vector2 direction, float length = float.PositiveInfinity)
    {
        entry.world.Refresh();
        Found found = default;
        return entry.live && entry.Raycast(origin, direction.normalized, length, ref found) != Meeting.None ? new RayHit2D(found, length) : default;
    }

    public bool Contains(Vector2 point)
    {
        if (!entry.live) return false;
        entry.world.Refresh();
        return entry.Overlaps(Solid.Ball(point, 0));
    }

    /// <summary>Whether two colliders overlap now, triggers and layers aside.</summary>
    public bool Overlaps(Collider2D other)
    {
        if (!entry.live || !other.entry.live) return false;
        entry.world.Refresh();
        return entry.Overlaps(other.entry);
    }

    /// <summary>The point of the collider nearest to another; that one itself when it lies inside or the collider is off.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        if (!entry.live) return point;
        entry.world.Refresh();
        return entry.ClosestPoint(point);
    }

    private protected void ShapeChanged()
    {
        if (!entry.live) return;
        entry.bodyRules?.ShapesChanged();
        entry.shapeWritten = true;
        entry.world.MarkStale(entry);
    }

    internal abstract void Describe(in Matrix placing, Vector3 scale);
    void IShaped.Describe(in Matrix placing, Vector3 scale) => Describe(placing, scale);

    /// <summary>A local point, moved by the offset, in the world's x-y plane.</summary>
    private protected Vector2 Placed(in Matrix placing, float x, float y) => placing.MultiplyPoint3x4(new Vector3(x + _offset.x, y + _offset.y));

    public sealed override void OnEnable() => entry.world.Enter(entry);
    public sealed override void OnDisable() => entry.world.Leave(entry);

    public sealed override void OnTransformParentChanged()
    {
        if (entry.live) entry.world.FindBody(entry);
    }
}
