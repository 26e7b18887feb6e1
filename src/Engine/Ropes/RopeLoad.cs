using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>A body that hangs on ropes, as they see it during a step: each pull changes how its other points move.</summary>
sealed class RopeLoad
{
    readonly record struct Hook(Strand strand, int particle, Vector3 arm);

    readonly List<Hook> hooks = new();
    public readonly Body body;
    Vector3 velocity, spin;

    public RopeLoad(Body body) => (this.body, velocity, spin) = (body, body.velocity, body.angularVelocity);

    /// <summary>Hangs it on a particle. The body has moved on since the last physics step, which its transform does not tell.</summary>
    public void Add(Strand strand, int particle, Vector3 point, Vector3 along, in Matrix toSpace)
    {
        hooks.Add(new Hook(strand, particle, point - body.centerOfMass));
        strand.carried[particle] = true;
        strand.ease[particle] = SpringJoint.Ease(body, point, along);
        strand.speeds[particle] = toSpace.MultiplyVector(body.VelocityAt(point));
        strand.places[particle] = toSpace.MultiplyPoint3x4(point + body.VelocityAt(point) * (Clock.time - Clock.fixedTime));
    }

    /// <summary>All together must not pull harder than one would.</summary>
    public void Share()
    {
        foreach (Hook hook in hooks) hook.strand.ease[hook.particle] *= hooks.Count;
    }

    /// <summary>After a part of the step: takes over what the ropes changed.</summary>
    public void Pull(in Matrix toSpace, in Matrix toWorld)
    {
        Vector3 push = default, twist = default;
        foreach (Hook hook in hooks)
        {
            Vector3 was = velocity + Vector3.Cross(spin, hook.arm), now = toWorld.MultiplyVector(hook.strand.speeds[hook.particle]);
            Vector3 pull = (now - was) / hook.strand.ease[hook.particle];
            push += pull;
            twist += Vector3.Cross(hook.arm, pull);
        }
        velocity += push / body.mass;
        spin += Jitter2.LinearMath.JVector.Transform(twist.ToSolver(), body.rigid.Data.InverseInertiaWorld).ToEngine();
        foreach (Hook hook in hooks) hook.strand.speeds[hook.particle] = toSpace.MultiplyVector(velocity + Vector3.Cross(spin, hook.arm));
    }

    public void End()
    {
        body.velocity = velocity;
        body.angularVelocity = spin;
        body.WakeUp();
    }
}
