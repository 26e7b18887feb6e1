using nkast.Aether.Physics2D.Dynamics.Joints;
using FlatRigid = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>Keeps two points of flat bodies apart by a fixed distance, or at most by that, like a string.</summary>
public sealed class DistanceJoint2D : Joint2D
{
    [Stored("distance")] float _distance = -1;
    [Stored("isString")] bool _isString;

    /// <summary>Below 0: as far as they are when the joint begins.</summary>
    public float distance { get => _distance; set { _distance = value; Changed(); } }

    /// <summary>They may come nearer.</summary>
    public bool isString { get => _isString; set { _isString = value; Changed(); } }

    private protected override SolverJoint Join(FlatRigid other, FlatRigid own, SolverVector otherAnchor, SolverVector ownAnchor)
    {
        if (_distance < 0) _distance = (ownAnchor - otherAnchor).Length() / FlatBody.scale;
        float length = _distance * FlatBody.scale;
        return _isString
            ? new RopeJoint(other, own, otherAnchor, ownAnchor, true) { MaxLength = length }
            : new DistanceJoint(other, own, otherAnchor, ownAnchor, true) { Length = length };
    }
}
