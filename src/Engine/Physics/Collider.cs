namespace Engine;

/// <summary>A shape that touches, triggers and is found by rays. Sizes are local and grow with the object.</summary>
public abstract class Collider : Component, IShaped
{
    [Stored("isTrigger")] bool _isTrigger;
    [Stored("friction")] float _friction = 0.5f;
    [Stored("bounce")] float _bounce;

    internal readonly ColliderEntry entry;

    private protected Collider() => entry = new ColliderEntry(this, Physics.world);

    /// <summary>A trigger lets everything pass and tells who is inside.</summary>
    public bool isTrigger { get => _isTrigger; set { _isTrigger = value; ShapeChanged(); } }

    /// <summary>Of two touching colliders the larger value counts.</summary>
    public float friction { get => _friction; set { _friction = value; ShapeChanged(); } }

    /// <summary>From 0 to 1, which gives back the whole speed. Of two touching colliders the larger value counts.</summary>
    public float bounce { get => _bounce; set { _bounce = value; ShapeChanged(); } }

    /// <summary>The body that carries it, on the same object or above, or null.</summary>
    public Body body => (Body)entry.body;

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
    public bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        entry.world.Refresh();
        Found found = default;
        bool ahead = entry.live && entry.Raycast(ray.origin, ray.direction, length, ref found) == Meeting.Ahead;
        hit = ahead ? new RayHit(found) : default;
        return ahead;
    }

    /// <summary>The point of the collider nearest to another; that one itself when it lies inside or the collider is off.</summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        if (!entry.live) return point;
        entry.world.Refresh();
        return entry.ClosestPoint(point);
    }

    /// <summary>How far a point is from the surface, below 0 inside, and the way out. One that is off is far from everything.</summary>
    internal float Above(Vector3 point, out Vector3 normal)
    {
        normal = default;
        if (!entry.live) return float.PositiveInfinity;
        entry.world.Refresh();
        return entry.Above(point, out normal);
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

    public sealed override void OnEnable() => entry.world.Enter(entry);
    public sealed override void OnDisable() => entry.world.Leave(entry);

    public sealed override void OnTransformParentChanged()
    {
        if (entry.live) entry.world.FindBody(entry);
    }
}
