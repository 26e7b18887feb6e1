namespace Engine;

/// <summary>
/// Gives the colliders on its object and below a common body in the x-y plane. Its z is left alone. Transforms, speeds and
/// flags may be written in any order and at any time.
/// </summary>
public sealed partial class Body2D : Component, IBody, IMoveWatcher
{
    const float LeastMass = 0.0001f;

    [Stored("kind")] BodyKind _kind;
    [Stored("simulated")] bool _simulated = true;
    [Stored("mass")] float _mass = 1;
    [Stored("drag")] float _drag;
    [Stored("angularDrag")] float _angularDrag = 0.05f;
    [Stored("gravityScale")] float _gravityScale = 1;
    [Stored("freeze")] Freeze _freeze;
    [Stored("continuous")] bool _continuous;

    internal readonly FlatBody solid = new();
    internal int depth;

    /// <summary>The transform was written since the solver last had it, by code or by a body above.</summary>
    internal bool moved, dragged;
    internal (Vector2 position, float degrees)? goal;

    /// <summary>What a dynamic body goes on with after it has travelled to its goal.</summary>
    internal (Vector2 velocity, float spin) before;
    Vector2 _velocity;
    float _angularVelocity;

    List<ColliderEntry> IBody.carried => solid.carried;
    bool IBody.touches => _simulated;
    bool IBody.isFound => _simulated;
    bool IBody.isDynamic => _kind == BodyKind.Dynamic;
    void IBody.ShapesChanged() => solid.stale = true;

    void IMoveWatcher.Moved(Transform transform)
    {
        if (FlatSolver.writing) dragged = true;
        else moved = true;
    }

    public override void OnEnable()
    {
        Physics2D.solver.Add(this);
        Physics2D.world.FindBodies(gameObject);
        velocity = _velocity;
        angularVelocity = _angularVelocity;
        _velocity = default;
        _angularVelocity = 0;
    }

    public override void OnDisable()
    {
        Physics2D.world.FindBodies(gameObject);
        Physics2D.solver.Remove(this);
    }

    public override void OnTransformParentChanged()
    {
        if (isLive) Physics2D.solver.DepthChanged();
    }

    bool isLive => solid.rigid is not null;

    public BodyKind kind
    {
        get => _kind;
        set
        {
            if (_kind == value) return;
            _kind = value;
            velocity = default;
            angularVelocity = 0;
            goal = null;
            Apply();
            solid.stale = true;
        }
    }

    /// <summary>Off: it neither moves nor touches, and queries do not find its colliders.</summary>
    public bool simulated
    {
        get => _simulated;
        set
        {
            if (_simulated == value) return;
            _simulated = value;
            Apply();
            foreach (ColliderEntry entry in solid.carried) entry.world.TestAnew(entry);
        }
    }

    /// <summary>1 unless set, whatever the size.</summary>
    public float mass { get => _mass; set { _mass = MathF.Max(LeastMass, value); solid.stale = true; } }

    /// <summary>The share of its speed that it loses a second.</summary>
    public float drag { get => _drag; set => _drag = value; }
    public float angularDrag { get => _angularDrag; set => _angularDrag = value; }

    /// <summary>How strongly it falls; below 0 it rises.</summary>
    public float gravityScale { get => _gravityScale; set { _gravityScale = value; WakeUp(); } }

    /// <summary>Of the rotations only the one about z matters.</summary>
    public Freeze freeze { get => _freeze; set { _freeze = value; Apply(); WakeUp(); } }

    /// <summary>For bullets: does not pass through other moving bodies at high speed.</summary>
    public bool continuous { get => _continuous; set { _continuous = value; Apply(); } }

    /// <summary>Brings the flags to the solver.</summary>
    internal void Apply()
    {
        if (!isLive) return;
        solid.WakeTouching();
        solid.rigid.BodyType = FlatBody.TypeOf(_kind);
        solid.rigid.Enabled = _simulated;
        solid.rigid.IsBullet = _continuous;
        solid.rigid.FixedRotation = (_freeze & Freeze.RotationZ) != 0;
    }

    /// <summary>In units a second. A kinematic body moves by it too.</summary>
    public Vector2 velocity
    {
        get => isLive ? FlatBody.FromSolver(solid.rigid.LinearVelocity) : _velocity;
        set { if (isLive) solid.rigid.LinearVelocity = FlatBody.ToSolver(value); else _velocity = value; }
    }

    /// <summary>In degrees a second, counter-clockwise.</summary>
    public float angularVelocity
    {
        get => isLive ? solid.rigid.AngularVelocity * Maths.ToDegrees : _angularVelocity;
        set { if (isLive) solid.rigid.AngularVelocity = value * Maths.ToRadians; else _angularVelocity = value; }
    }

    public Vector2 position
    {
        get => transform.position;
        set => transform.position = new Vector3(value.x, value.y, transform.position.z);
    }

    /// <summary>In degrees, counter-clockwise.</summary>
    public float rotation
    {
        get => FlatBody.AngleOf(transform);
        set => transform.rotation = Rotation.Euler(0, 0, value - rotation) * transform.rotation;
    }

    public Vector2 centerOfMass
    {
        get
        {
            Physics2D.solver.Prepare(this);
            return isLive ? FlatBody.FromSolver(solid.rigid.WorldCenter) : position;
        }
    }

    public Vector2 VelocityAt(Vector2 point)
    {
        Vector2 way = (point - centerOfMass) * (angularVelocity * Maths.ToRadians);
        return velocity + new Vector2(-way.y, way.x);
    }

    public bool isSleeping => isLive && !solid.rigid.Awake;
    public void WakeUp() { if (isLive) solid.rigid.Awake = true; }
    public void Sleep() { if (isLive) solid.rigid.Awake = false; }

    /// <summary>Travels there within the next physics step: a kinematic body pushes others, a dynamic one is stopped by what is in its way.</summary>
    public void MoveTo(Vector2 position)
    {
        if (_kind != BodyKind.Static && isLive) goal = (position, goal?.degrees ?? rotation);
        else this.position = position;
    }

    public void TurnTo(float degrees)
    {
        if (_kind != BodyKind.Static && isLive) goal = (goal?.position ?? position, degrees);
        else rotation = degrees;
    }

    static float ShareOf(ForceMode mode) => mode is ForceMode.Force or ForceMode.Acceleration ? Clock.fixedDeltaTime : 1;
    static bool ByMass(ForceMode mode) => mode is ForceMode.Force or ForceMode.Impulse;

    public void AddForce(Vector2 force, ForceMode mode = ForceMode.Force)
    {
        if (_kind == BodyKind.Dynamic) velocity += force * (ShareOf(mode) / (ByMass(mode) ? _mass : 1));
    }

    /// <summary>Pushes at a point of the world, which turns the body too.</summary>
    public void AddForceAt(Vector2 force, Vector2 point, ForceMode mode = ForceMode.Force)
    {
        if (!ByMass(mode)) force *= _mass;
        force *= ShareOf(mode);
        Vector2 arm = point - centerOfMass;
        AddForce(force, ForceMode.Impulse);
        AddTorque(arm.x * force.y - arm.y * force.x, ForceMode.Impulse);
    }

    /// <summary>Turns it counter-clockwise.</summary>
    public void AddTorque(float torque, ForceMode mode = ForceMode.Force)
    {
        if (_kind != BodyKind.Dynamic || (_freeze & Freeze.RotationZ) != 0) return;
        Physics2D.solver.Prepare(this);
        float inertia = ByMass(mode) ? solid.inertia : 1;
        if (inertia > 0) angularVelocity += torque * ShareOf(mode) / inertia * Maths.ToDegrees;
    }
}
