/*
 * Keeps the settings of the hinge and builds the library's RevoluteJoint from them in Join. The
 * setters store a value and call Changed; the library's joint gets it when Join next builds one.
 */
using nkast.Aether.Physics2D.Dynamics.Joints;
using FlatRigid = nkast.Aether.Physics2D.Dynamics.Body;
using SolverJoint = nkast.Aether.Physics2D.Dynamics.Joints.Joint;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine;

/// <summary>Lets a flat body turn about a point. Angles are in degrees, counter-clockwise, from how the two stood when the joint began.</summary>
public sealed class HingeJoint2D : Joint2D
{
    [Stored("useLimits")] bool _useLimits;
    [Stored("least")] float _least;
    [Stored("most")] float _most;
    [Stored("useMotor")] bool _useMotor;
    [Stored("motorSpeed")] float _motorSpeed;
    [Stored("motorForce")] float _motorForce = 10000;

    RevoluteJoint hinge;
    float? rest;

    public bool useLimits { get => _useLimits; set { _useLimits = value; Changed(); } }
    public float least { get => _least; set { _least = value; Changed(); } }
    public float most { get => _most; set { _most = value; Changed(); } }
    public bool useMotor { get => _useMotor; set { _useMotor = value; Changed(); } }

    /// <summary>Degrees a second.</summary>
    public float motorSpeed { get => _motorSpeed; set { _motorSpeed = value; Changed(); } }

    /// <summary>The greatest torque of the motor.</summary>
    public float motorForce { get => _motorForce; set { _motorForce = value; Changed(); } }

    /// <summary>
    /// 0 before the first Join, and also while the library's joint is in no world.
    /// </summary>
    public float angle => hinge?.World is null ? 0 : hinge.JointAngle * Maths.ToDegrees;

    private protected override SolverJoint Join(FlatRigid other, FlatRigid own, SolverVector otherAnchor, SolverVector ownAnchor)
    {
        // Taken at the first Join and kept, so a joint built anew after a changed setting still
        // counts from the same rest.
        rest ??= own.Rotation - other.Rotation;
        // Torque holds length twice, so the scale goes in squared: at 0.5 a motorForce of 10000
        // becomes 2500.
        hinge = new RevoluteJoint(other, own, otherAnchor, ownAnchor, true)
        {
            ReferenceAngle = rest.Value, LimitEnabled = _useLimits, MotorEnabled = _useMotor,
            MotorSpeed = _motorSpeed * Maths.ToRadians, MaxMotorTorque = _motorForce * FlatBody.scale * FlatBody.scale,
        };
        // The two may be written in either order: least 30 and most -10 give -10 to 30.
        hinge.SetLimits(MathF.Min(_least, _most) * Maths.ToRadians, MathF.Max(_least, _most) * Maths.ToRadians);
        return hinge;
    }
}
