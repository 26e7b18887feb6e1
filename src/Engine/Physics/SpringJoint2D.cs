using nkast.Aether.Physics2D.Dynamics.Joints;
using FlatRigid = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>A spring between two points of flat bodies.</summary>
public sealed class SpringJoint2D : Joint2D
{
    [Stored("distance")] float _distance = -1;
    [Stored("frequency")] float _frequency = 1;
    [Stored("damping")] float _damping;

    /// <summary>At rest. Below 0: as long as it is when the joint begins.</summary>
    public float distance { get => _distance; set { _distance = value; Changed(); } }

    /// <summary>Swings a second; more is stiffer.</summary>
    public float frequency { get => _frequency; set { _frequency = value; Changed(); } }

    /// <summary>0 swings on, 1 comes to rest at once.</summary>
    public float damping { get => _damping; set { _damping = value; Changed(); } }

    private protected override SolverJoint Join(FlatRigid other, FlatRigid own, SolverVector otherAnchor, SolverVector ownAnchor)
    {
        if (_distance < 0) _distance = (ownAnchor - otherAnchor).Length() / FlatBody.scale;
        // The library takes 0 for a rod.
        return new DistanceJoint(other, own, otherAnchor, ownAnchor, true) { Length = _distance * FlatBody.scale, Frequency = MathF.Max(_frequency, 0.01f), DampingRatio = _damping };
    }
}
