using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Ties the body of its object to another one, or to the world. How the two stand when the joint first wakes is its rest.
/// Everything can be changed in play.
/// </summary>
[Requires(typeof(Body))]
public abstract class Joint : Component
{
    [Stored("connectedBody")] Body _connectedBody;
    [Stored("anchor")] Vector3 _anchor;
    [Stored("axis")] Vector3 _axis = Vector3.right;
    [Stored("bodiesTouch")] bool _bodiesTouch;

    /// <summary>The pull at which it breaks.</summary>
    public float breakForce = float.PositiveInfinity;

    /// <summary>The twist at which it breaks.</summary>
    public float breakTorque = float.PositiveInfinity;

    private protected readonly List<Constraint> parts = new();
    (Vector3 position, Rotation rotation)? rest;
    Vector3 ownCenter, otherCenter;
    RigidBody ownRigid, otherRigid;
    bool stale = true;

    public Body body => GetComponent<Body>();

    /// <summary>The other body; null is the world. Writing it makes the present pose the rest.</summary>
    public Body connectedBody
    {
        get => _connectedBody;
        set
        {
            _connectedBody = value;
            rest = null;
            if (live) FindRest();
            Changed();
        }
    }

    /// <summary>The joint's place, as its object sees it.</summary>
    public Vector3 anchor { get => _anchor; set { _anchor = value; Changed(); } }

    /// <summary>The axis it turns about, as its object sees it.</summary>
    public Vector3 axis { get => _axis; set { _axis = value; Changed(); } }

    /// <summary>Joined bodies pass through each other unless this is on.</summary>
    public bool bodiesTouch { get => _bodiesTouch; set { _bodiesTouch = value; Changed(); } }

    private protected void Changed()
    {
        stale = true;
        body?.WakeUp();
    }

    public sealed override void OnEnable()
    {
        if (rest is null) FindRest();
        stale = true;
        Physics.solver.joints.Add(this);
    }

    public sealed override void OnDisable()
    {
        Physics.solver.joints.Remove(this);
        Dissolve();
    }

    void FindRest()
    {
        Vector3 position = transform.position;
        Rotation rotation = transform.rotation;
        if (_connectedBody != null)
        {
            Rotation back = Rotation.Inverse(_connectedBody.transform.rotation);
            position = back * (position - _connectedBody.transform.position);
            rotation = back * rotation;
        }
        rest = (position, rotation);
    }

    /// <summary>Makes the solver's side anew where something has changed.</summary>
    internal void Prepare(BodySolver solver)
    {
        Body own = body;
        RigidBody rigid = own == null ? null : own.rigid, other = _connectedBody == null ? solver.solver.NullBody : _connectedBody.rigid;
        Vector3 center = own == null ? default : own.solid.massCenter, centerOfOther = _connectedBody == null ? default : _connectedBody.solid.massCenter;
        if (!stale && rigid == ownRigid && other == otherRigid && center == ownCenter && centerOfOther == otherCenter) return;
        Dissolve();
        stale = false;
        (ownRigid, otherRigid, ownCenter, otherCenter) = (rigid, other, center, centerOfOther);
        // One whose other body was destroyed hangs on nothing, not on the world.
        if (rigid is null || other is null || rigid == other || _connectedBody is { destroyed: true }) return;

        // The library takes the present pose as the rest, so the body stands in its rest for a moment.
        ref RigidBodyData data = ref rigid.Data;
        (JVector position, JQuaternion orientation) = (data.Position, data.Orientation);
        Vector3 at = rest.Value.position;
        Rotation turn = rest.Value.rotation;
        if (_connectedBody != null)
        {
            turn = other.Orientation.ToEngine() * turn;
            at = other.Position.ToEngine() + other.Orientation.ToEngine() * (at - centerOfOther);
        }
        data.Position = (at + turn * center).ToSolver();
        data.Orientation = turn.ToSolver();
        solver.weldsChanged |= this is FixedJoint;
        Join(solver.solver, other, rigid, (at + turn * Vector3.Scale(_anchor, transform.lossyScale)).ToSolver(), (turn * _axis.normalized).ToSolver());
        data = ref rigid.Data;
        (data.Position, data.Orientation) = (position, orientation);

        if (_bodiesTouch || _connectedBody == null) return;
        own.solid.passes.Add(_connectedBody);
        _connectedBody.solid.passes.Add(own);
        solver.PassesChanged(own);
    }

    /// <summary>Before each step, for joints that push by themselves.</summary>
    internal virtual void Drive(float step) { }

    /// <summary>Whether both sides are there.</summary>
    internal bool isJoined => ownRigid is not null && otherRigid is not null && ownRigid != otherRigid && _connectedBody is not { destroyed: true };

    /// <summary>Adds the solver's parts; both bodies stand in their rest.</summary>
    private protected abstract void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis);

    private protected T Part<T>(Jitter2.World solver, RigidBody other, RigidBody own) where T : Constraint, new()
    {
        T part = solver.CreateConstraint<T>(other, own);
        parts.Add(part);
        return part;
    }

    void Dissolve()
    {
        foreach (Constraint part in parts)
            if (part.IsValid) Physics.solver.solver.Remove(part);
        parts.Clear();
        Physics.solver.weldsChanged |= this is FixedJoint;
        if (body is { } own && _connectedBody is not null)
        {
            own.solid.passes.Remove(_connectedBody);
            _connectedBody.solid.passes.Remove(own);
        }
    }

    /// <summary>The force that broke it in the last step, or 0 while it holds.</summary>
    internal float Broken(float substep)
    {
        if (parts.Count == 0 || (breakForce == float.PositiveInfinity && breakTorque == float.PositiveInfinity)) return 0;
        float force = 0, torque = 0;
        foreach (Constraint part in parts)
            switch (part)
            {
                case Weld weld: (force, torque) = (weld.pull, weld.twist); break;
                case BallSocket ball: force = ball.Impulse.Length() / substep; break;
                case HingeAngle hinge: torque = MathF.Max(torque, hinge.Impulse.Length() / substep); break;
                case ConeLimit cone: torque = MathF.Max(torque, MathF.Abs(cone.Impulse) / substep); break;
                case TwistAngle twist: torque = MathF.Max(torque, MathF.Abs(twist.Impulse) / substep); break;
            }
        return force > breakForce ? force : torque > breakTorque ? torque : 0;
    }
}
