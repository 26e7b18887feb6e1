using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Holds two bodies together as if they were one.</summary>
public sealed class FixedJoint : Joint
{
    internal Weld weld { get; private set; }

    private protected override void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis)
    {
        weld = Part<Weld>(solver, other, own);
        weld.Initialize(anchor);
    }
}
