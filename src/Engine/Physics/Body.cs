using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Gives the colliders on its object and below a common body. It falls, bounces and is pushed; a kinematic one is moved by
/// code alone. Transforms, speeds and flags may be written in any order and at any time.
/// </summary>
public sealed partial class Body : Component, IBody, IMoveWatcher
{
    const float LeastMass = 0.0001f;

    [Stored("mass")] float _mass = 1;
    [Stored("drag")] float _drag;
    [Stored("angularDrag")] float _angularDrag = 0.05f;
    [Stored("useGravity")] bool _useGravity = true;
    [Stored("isKinematic")] bool _isKinematic;
    [Stored("freeze")] Freeze _freeze;
    [Stored("continuous")] bool _continuous;
    [Stored("hasContacts")] bool _hasContacts = true;

    internal readonly SolverBody solid = new();
    internal int depth;

    /// <summary>The transform was written since the solver last had it, by code or by a body above.</summary>
    internal bool moved, dragged;
    internal (Vector3 position, Rotation rotation)? goal;
    Vector3 _velocity, _angularVelocity;

    internal RigidBody rigid => solid.rigid;
    List<ColliderEntry> IBody.carried => solid.carried;
    bool IBody.touches => _hasContacts;
    bool IBody.isFound => true;
    bool IBody.isDynamic => !_isKinematic;
    void IBody.ShapesChanged() => solid.stale = true;

    void IMoveWatcher.Moved(Transform transform)
    {
        if (BodySolver.writing) dragged = true;
        else moved = true;
    }

    public override void OnEnable()
    {
        Physics.solver.Add(this);
        Physics.world.FindBodies(gameObject);
        if (!_isKinematic) { rigid.Velocity = _velocity.ToSolver(); rigid.AngularVelocity = _angularVelocity.ToSolver(); }
        _velocity = _angularVelocity = default;
    }

    public override void OnDisable()
    {
        Physics.world.FindBodies(gameObject);
        Physics.solver.Remove(this);
    }

    public override void OnTransformParentChanged()
    {
        if (rigid is not null) Physics.solver.DepthChanged();
    }

    /// <summary>1 unless set, whatever the size.</summary>
    public float mass { get => _mass; set { _mass = MathF.Max(LeastMass, value); solid.stale = true; } }

    /// <summary>The share of its speed that it loses a second.</summary>
    public float drag { get => _drag; set => _drag = value; }
    public float angularDrag { get => _angularDrag; set => _angularDrag = value; }

    /// <summary>The fastest spin, in radians a second.</summary>
    public float maxAngularVelocity = 50;

    public bool useGravity { get => _useGravity; set { _useGravity = value; Apply(); WakeUp(); } }

    /// <summary>Moved by code alone. Switching it on stops the body.</summary>
    public bool isKinematic
    {
        get => _isKinematic;
        set
        {
            if (_isKinematic == value) return;
            _isKinematic = value;
            _velocity = _angularVelocity = default;
            goal = null;
            Apply();
            // Mesh colliders have another shape on a dynamic body.
            solid.stale = true;
            foreach (ColliderEntry entry in solid.carried) entry.world.MarkStale(entry);
        }
    }

    public Freeze freeze { get => _freeze; set { _freeze = value; Apply(); } }

    /// <summary>For bullets and thrown things: does not pass through thin walls at high speed.</summary>
    public bool continuous { get => _continuous; set { _continuous = value; Apply(); } }

    /// <summary>Off: its colliders touch nothing and get no calls.</summary>
    public bool hasContacts
    {
        get => _hasContacts;
        set
        {
            if (_hasContacts == value) return;
            _hasContacts = value;
            Physics.world.asksRules = true;
            foreach (ColliderEntry entry in solid.carried) entry.world.TestAnew(entry);
        }
    }

    /// <summary>It moves by itself from the next step on, which the solver alone would leave without gravity.</summary>
    internal bool isFresh = true;

    /// <summary>It was given a speed since the last step. In the very step in which it would have fallen asleep it still does, and would hang there.</summary>
    internal bool isPushed;

    /// <summary>What the frozen axes leave of a movement.</summary>
    internal Vector3 Free(Vector3 way) =>
        new((_freeze & Freeze.PositionX) == 0 ? way.x : 0, (_freeze & Freeze.PositionY) == 0 ? way.y : 0, (_freeze & Freeze.PositionZ) == 0 ? way.z : 0);

    /// <summary>Brings the flags to the solver.</summary>
    internal void Apply()
    {
        if (rigid is null) return;
        MotionType wanted = _isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        if (rigid.MotionType != wanted)
        {
            rigid.MotionType = wanted;
            Physics.solver.weldsChanged = true;
            isFresh = true;
            rigid.Velocity = rigid.AngularVelocity = default;
        }
        rigid.AffectedByGravity = _useGravity;
        rigid.EnableCcd = _continuous;
        Physics.world.asksRules |= !_hasContacts;
        rigid.AllowedMotion = _isKinematic ? MotionAxes.All : MotionAxes.All & ~(MotionAxes)(int)(_freeze & ~loosened);
    }

    /// <summary>
    /// Where friction finds a direction in which a body can neither move nor turn, the solver now and then divides by zero. So such a
    /// body may move there, and is put back after each step. Not upwards: gravity would pull at it.
    /// </summary>
    internal Freeze loosened => _isKinematic ? Freeze.None
        : (_freeze.HasFlag(Freeze.PositionX | Freeze.RotationY | Freeze.RotationZ) ? Freeze.PositionX : Freeze.None)
        | (_freeze.HasFlag(Freeze.PositionZ | Freeze.RotationX | Freeze.RotationY) ? Freeze.PositionZ : Freeze.None);

    /// <summary>In units a second.</summary>
    public Vector3 velocity
    {
        get => rigid is null ? _velocity : rigid.Velocity.ToEngine();
        set
        {
            if (rigid is null) _velocity = value; else if (!_isKinematic) rigid.Velocity = value.ToSolver();
            isPushed |= value != Vector3.zero;
        }
    }

    /// <summary>The axis it spins about, as long as the speed in radians a second; clockwise looking along it.</summary>
    public Vector3 angularVelocity
    {
        get => rigid is null ? _angularVelocity : rigid.AngularVelocity.ToEngine();
        set
        {
            if (rigid is null) _angularVelocity = value; else if (!_isKinematic) rigid.AngularVelocity = Limited(value).ToSolver();
            isPushed |= value != Vector3.zero;
        }
    }

    internal Vector3 Limited(Vector3 spin)
    {
        float speed = spin.magnitude;
        return speed > maxAngularVelocity ? spin * (maxAngularVelocity / speed) : spin;
    }

    public Vector3 position { get => transform.position; set => transform.position = value; }
    public Rotation rotation { get => transform.rotation; set => transform.rotation = value; }

    /// <summary>The point it turns about, in the world.</summary>
    public Vector3 centerOfMass
    {
        get
        {
            Physics.solver.Prepare(this);
            return transform.position + transform.rotation * solid.massCenter;
        }
    }

    public Vector3 VelocityAt(Vector3 point) => velocity + Vector3.Cross(angularVelocity, point - centerOfMass);

    public bool isSleeping => rigid is { IsActive: false };
    public void WakeUp() => rigid?.SetActivationState(true);

    /// <summary>Stops it until something touches or moves it.</summary>
    public void Sleep()
    {
        velocity = angularVelocity = default;
        isFresh = isPushed = false;
        rigid?.SetActivationState(false);
    }

    /// <summary>A kinematic body travels there within the next physics step and pushes others; any other is put there.</summary>
    public void MoveTo(Vector3 position, Rotation rotation)
    {
        if (_isKinematic && rigid is not null) goal = (position, rotation);
        else transform.SetPose(position, rotation);
    }

    public void MoveTo(Vector3 position) => MoveTo(position, goal?.rotation ?? transform.rotation);
    public void TurnTo(Rotation rotation) => MoveTo(goal?.position ?? transform.position, rotation);
}
