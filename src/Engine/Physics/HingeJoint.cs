using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Lets a body turn about one axis, like a door or a wheel. Angles are in degrees from the rest.</summary>
public sealed class HingeJoint : Joint
{
    [Stored("useLimits")] bool _useLimits;
    [Stored("least")] float _least;
    [Stored("most")] float _most;
    [Stored("useMotor")] bool _useMotor;
    [Stored("motorSpeed")] float _motorSpeed;
    [Stored("motorForce")] float _motorForce;

    HingeAngle hinge;

    public bool useLimits { get => _useLimits; set { _useLimits = value; Changed(); } }
    public float least { get => _least; set { _least = value; Changed(); } }
    public float most { get => _most; set { _most = value; Changed(); } }

    public bool useMotor { get => _useMotor; set { _useMotor = value; Changed(); } }

    /// <summary>The speed that the motor aims at, in degrees a second; clockwise looking along the axis.</summary>
    public float motorSpeed { get => _motorSpeed; set { _motorSpeed = value; Changed(); } }

    /// <summary>The greatest torque of the motor.</summary>
    public float motorForce { get => _motorForce; set { _motorForce = value; Changed(); } }

    /// <summary>How far it is turned from its rest.</summary>
    public float angle => hinge is { IsValid: true } ? (float)hinge.Angle * Maths.ToDegrees : 0;

    private protected override void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis)
    {
        AngularLimit limit = _useLimits ? new AngularLimit(JAngle.FromDegree(_least), JAngle.FromDegree(_most)) : AngularLimit.Full;
        hinge = Part<HingeAngle>(solver, other, own);
        hinge.Initialize(axis, limit);
        Part<BallSocket>(solver, other, own).Initialize(anchor);
        if (!_useMotor) return;
        var motor = Part<AngularMotor>(solver, other, own);
        motor.Initialize(axis);
        motor.TargetVelocity = _motorSpeed * Maths.ToRadians;
        motor.MaximumTorque = MathF.Max(0, _motorForce);
    }
}
