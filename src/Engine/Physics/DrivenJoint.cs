using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Turns a body towards a wanted rotation, like a muscle. All of it may be written in every step.</summary>
public sealed class DrivenJoint : Joint
{
    [Stored("holdsPlace")] bool _holdsPlace = true;

    /// <summary>How the body should stand as the other one sees it, or in the world. Kept as it is written; what is no rotation of length 1 means its direction.</summary>
    public Rotation target = Rotation.identity;

    /// <summary>Torque a radian, and torque for each radian a second.</summary>
    public float spring = 100, damper = 10;

    public float mostTorque = float.PositiveInfinity;

    /// <summary>Off: only the rotation is driven, the body may go anywhere.</summary>
    public bool holdsPlace { get => _holdsPlace; set { _holdsPlace = value; Changed(); } }

    private protected override void Join(Jitter2.World solver, RigidBody other, RigidBody own, JVector anchor, JVector axis)
    {
        if (_holdsPlace) Part<BallSocket>(solver, other, own).Initialize(anchor);
    }

    internal override void Drive(float step)
    {
        Body own = body, other = connectedBody;
        Rotation based = other == null ? Rotation.identity : other.transform.rotation;
        Rotation left = based * target.normalized * Rotation.Inverse(own.transform.rotation);
        if (left.w < 0) left = new Rotation(-left.x, -left.y, -left.z, -left.w);
        var axis = new Vector3(left.x, left.y, left.z);
        float sine = axis.magnitude;
        Vector3 way = sine < 1e-6f ? Vector3.zero : axis * (2 * MathF.Atan2(sine, left.w) / sine);
        Vector3 spin = own.angularVelocity - (other == null ? Vector3.zero : other.angularVelocity);
        Vector3 wanted = (way - spin * step) * spring - spin * damper;
        if (wanted == Vector3.zero) return;
        Vector3 about = wanted.normalized;
        float ease = Ease(own, about) + (other == null ? 0 : Ease(other, about));
        Vector3 twist = wanted * (step / (1 + (damper + spring * step) * step * ease));
        if (twist.magnitude > mostTorque * step) twist = twist.normalized * (mostTorque * step);
        own.AddTorque(twist, ForceMode.Impulse);
        if (other != null) other.AddTorque(-twist, ForceMode.Impulse);
    }

    static float Ease(Body body, Vector3 about) =>
        body.isKinematic || body.rigid is null ? 0 : Vector3.Dot(about, JVector.Transform(about.ToSolver(), body.rigid.Data.InverseInertiaWorld).ToEngine());
}
