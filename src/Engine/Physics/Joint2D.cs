using nkast.Aether.Physics2D.Dynamics;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>
/// Ties the flat body of its object to another one, or to a point of the world. A body may have several. Everything can be
/// changed in play. While the other body is switched off the joint holds nothing.
/// </summary>
[Requires(typeof(Body2D))]
public abstract class Joint2D : Component
{
    [Stored("connectedBody")] Body2D _connectedBody;
    [Stored("anchor")] Vector2 _anchor;
    [Stored("connectedAnchor")] Vector2 _connectedAnchor;
    [Stored("anchorsMeet")] bool _anchorsMeet = true;
    [Stored("bodiesTouch")] bool _bodiesTouch;

    /// <summary>The pull at which it breaks.</summary>
    public float breakForce = float.PositiveInfinity;

    /// <summary>The twist at which it breaks.</summary>
    public float breakTorque = float.PositiveInfinity;

    SolverJoint part;
    nkast.Aether.Physics2D.Dynamics.Body ownRigid, otherRigid;
    bool stale = true, isMeasured;

    public Body2D body => GetComponent<Body2D>();

    /// <summary>The other body; null is the world.</summary>
    public Body2D connectedBody
    {
        get => _connectedBody;
        set
        {
            _connectedBody = value;
            isMeasured = false;
            Changed();
        }
    }

    /// <summary>The joint's place, as its object sees it.</summary>
    public Vector2 anchor
    {
        get => _anchor;
        set
        {
            _anchor = value;
            isMeasured = false;
            Changed();
        }
    }

    /// <summary>Its place on the other body, or in the world. Unless it is set, it is where the anchor is when the joint begins.</summary>
    public Vector2 connectedAnchor
    {
        get => _connectedAnchor;
        set
        {
            (_connectedAnchor, _anchorsMeet) = (value, false);
            Changed();
        }
    }

    /// <summary>Joined bodies pass through each other unless this is on.</summary>
    public bool bodiesTouch { get => _bodiesTouch; set { _bodiesTouch = value; Changed(); } }

    private protected void Changed()
    {
        stale = true;
        Body2D own = body;
        if (own != null) own.WakeUp();
    }

    public sealed override void OnEnable()
    {
        stale = true;
        Physics2D.solver.joints.Add(this);
    }

    public sealed override void OnDisable()
    {
        Physics2D.solver.joints.Remove(this);
        Physics2D.solver.jointsChanged = true;
        Dissolve();
    }

    /// <summary>Makes the solver's side anew where something has changed.</summary>
    internal void Prepare(FlatSolver solver)
    {
        Body2D own = body;
        var rigid = own == null ? null : own.solid.rigid;
        var other = _connectedBody is null ? solver.ground : _connectedBody == null || !_connectedBody.simulated ? null : _connectedBody.solid.rigid;
        if (!stale && rigid == ownRigid && other == otherRigid) return;
        Dissolve();
        stale = false;
        solver.jointsChanged = true;
        (ownRigid, otherRigid) = (rigid, other);
        if (rigid is null || other is null || rigid == other) return;
        SolverVector at = rigid.GetWorldPoint(FlatBody.ToSolver(Vector2.Scale(_anchor, transform.lossyScale)));
        if (_anchorsMeet && !isMeasured) _connectedAnchor = FlatBody.FromSolver(other.GetLocalPoint(at));
        isMeasured = true;
        part = Join(other, rigid, other.GetWorldPoint(FlatBody.ToSolver(_connectedAnchor)), at);
        part.CollideConnected = _bodiesTouch;
        solver.solver.Add(part);
    }

    /// <summary>Makes the solver's joint between two points of the world.</summary>
    private protected abstract SolverJoint Join(nkast.Aether.Physics2D.Dynamics.Body other, nkast.Aether.Physics2D.Dynamics.Body own, SolverVector otherAnchor, SolverVector ownAnchor);

    internal bool Uses(Body2D one) => one.solid.rigid is { } rigid && (rigid == ownRigid || rigid == otherRigid);

    internal void Dissolve()
    {
        // The solver takes away the joints of a body that it removes.
        if (part?.World is { } world) world.Remove(part);
        part = null;
        (ownRigid, otherRigid) = (null, null);
    }

    internal bool IsBroken(float step)
    {
        if (part is null || (breakForce == float.PositiveInfinity && breakTorque == float.PositiveInfinity)) return false;
        float scale = FlatBody.scale;
        return part.GetReactionForce(1 / step).Length() / scale > breakForce || MathF.Abs(part.GetReactionTorque(1 / step)) / (scale * scale) > breakTorque;
    }
}
