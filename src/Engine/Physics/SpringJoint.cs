using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Pulls a body to a place of another one, or of the world. However stiff it is, it does not begin to shake.</summary>
public sealed class SpringJoint : Joint
{
    [Stored("connectedAnchor")] Vector3 _connectedAnchor;
    [Stored("anchorsMeet")] bool _anchorsMeet = true;

    /// <summary>Force a metre, and force for each metre a second.</summary>
    public float spring = 10, damper = 0.2f;

    /// <summary>So near it does not pull.</summary>
    public float looseWithin;

    /// <summary>The place it pulls to, as the other body sees it, or in the world. Unless it is set, it is where the anchor is when the joint begins.</summary>
    public Vector3 connectedAnchor
    {
        get => _connectedAnchor;
        set => (_connectedAnchor, _anchorsMeet) = (value, false);
    }

    private protected override void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis)
    {
        if (_anchorsMeet) _connectedAnchor = connectedBody == null ? anchor.ToEngine() : connectedBody.transform.InverseTransformPoint(anchor.ToEngine());
    }

    internal override void Drive(float step)
    {
        Body own = body, other = connectedBody;
        Vector3 from = transform.TransformPoint(anchor), to = other == null ? _connectedAnchor : other.transform.TransformPoint(_connectedAnchor), way = to - from;
        float distance = way.magnitude;
        if (distance <= looseWithin || distance < 1e-6f) return;
        way /= distance;
        float nearing = Vector3.Dot(SpeedAt(own, from) - (other == null ? Vector3.zero : SpeedAt(other, to)), way);
        float ease = Ease(own, from, way) + (other == null ? 0 : Ease(other, to, way));
        // With the pull of the step's end instead of its beginning, a stiff spring cannot overshoot.
        float pull = (spring * (distance - looseWithin - nearing * step) - damper * nearing) * step / (1 + (damper + spring * step) * step * ease);
        own.AddForceAt(way * pull, from, ForceMode.Impulse);
        if (other != null) other.AddForceAt(way * -pull, to, ForceMode.Impulse);
    }

    static Vector3 SpeedAt(Body body, Vector3 point) => body.velocity + Vector3.Cross(body.angularVelocity, point - body.centerOfMass);

    /// <summary>How fast a push at a point makes that point.</summary>
    internal static float Ease(Body body, Vector3 point, Vector3 way)
    {
        if (body.isKinematic || body.rigid is null) return 0;
        Vector3 arm = Vector3.Cross(point - body.centerOfMass, way);
        return 1 / body.mass + Vector3.Dot(arm, JVector.Transform(arm.ToSolver(), body.rigid.Data.InverseInertiaWorld).ToEngine());
    }
}
