using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A ball joint for limbs: the axis swings within a cone and twists within limits. Angles are in degrees from the rest.</summary>
public sealed class RagdollJoint : Joint
{
    [Stored("swing")] float _swing = 40;
    [Stored("leastTwist")] float _leastTwist = -20;
    [Stored("mostTwist")] float _mostTwist = 20;

    /// <summary>How far the axis may tilt to any side.</summary>
    public float swing { get => _swing; set { _swing = value; Changed(); } }
    public float leastTwist { get => _leastTwist; set { _leastTwist = value; Changed(); } }
    public float mostTwist { get => _mostTwist; set { _mostTwist = value; Changed(); } }

    private protected override void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis)
    {
        Part<BallSocket>(solver, other, own).Initialize(anchor);
        // A cone of no width at all is refused.
        Part<ConeLimit>(solver, other, own).Initialize(axis, new AngularLimit(JAngle.FromDegree(0), JAngle.FromDegree(Math.Clamp(_swing, 1, 180))));
        Part<TwistAngle>(solver, other, own).Initialize(axis, axis, new AngularLimit(JAngle.FromDegree(_leastTwist), JAngle.FromDegree(_mostTwist)));
    }
}
