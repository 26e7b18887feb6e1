namespace Engine;

/// <summary>
/// A wheel without a shape of its own: it feels the ground below its object and springs, drives, brakes and steers the body
/// above it. What shows the wheel takes its place from <see cref="GetPose"/>.
/// </summary>
public sealed class WheelCollider : Component
{
    public float radius = 0.4f, mass = 1;

    /// <summary>How far the wheel hangs below its object when nothing presses it up.</summary>
    public float travel = 0.3f;

    /// <summary>Swings a second of the body on this spring, and how soon they end: 1 at once.</summary>
    public float frequency = 2, damping = 0.6f;

    /// <summary>How hard it clings to the ground, measured by what presses it down.</summary>
    public float grip = 1.2f;

    /// <summary>In newton metres; above 0 it drives forward.</summary>
    public float motorTorque;
    public float brakeTorque;

    /// <summary>Degrees to the right.</summary>
    public float steerAngle;

    float hanging, turned, press;
    RayHit hit;

    /// <summary>What it stands on, or null.</summary>
    public Collider ground => hit.collider;

    /// <summary>In radians a second.</summary>
    public float spin { get; private set; }

    public override void OnEnable() => (hanging, spin) = (travel, 0);

    public void GetPose(out Vector3 position, out Rotation rotation)
    {
        position = transform.position - transform.up * hanging;
        rotation = transform.rotation * Rotation.Euler(0, steerAngle, 0) * Rotation.Euler(turned * Maths.ToDegrees, 0, 0);
    }

    /// <summary>The first wheel moves all of its body: each would upset what the one before has just held still.</summary>
    public override void FixedUpdate()
    {
        Body body = GetComponentInParent<Body>();
        if (body == null) return;
        WheelCollider[] wheels = [.. body.GetComponentsInChildren<WheelCollider>().Where(w => w.enabled)];
        if (wheels[0] != this || (body.isSleeping && wheels.All(w => w.motorTorque == 0))) return;
        foreach (WheelCollider wheel in wheels) wheel.Press(body);
        foreach (WheelCollider wheel in wheels) wheel.Roll(body);
    }

    RayHit Feel(Body own)
    {
        foreach (RayHit hit in Physics.RaycastAll(new Ray(transform.position, -transform.up), travel + radius, triggers: false))
            if (hit.body != own) return hit;
        return default;
    }

    void Press(Body body)
    {
        hit = Feel(body);
        hanging = hit.collider is null ? travel : hit.distance - radius;
        press = 0;
        if (hit.collider is null || body.isKinematic) return;
        // Like a spring joint: with the force of the step's end it cannot shake, however hard it is.
        float step = Clock.fixedDeltaTime, ease = SpringJoint.Ease(body, hit.point, hit.normal), swing = frequency * MathF.Tau;
        float stiff = swing * swing / ease, damper = 2 * damping * swing / ease, nearing = -Vector3.Dot(Slip(body), hit.normal);
        press = MathF.Max(0, (stiff * (travel - hanging + nearing * step) + damper * nearing) * step / (1 + (damper + stiff * step) * step * ease));
        body.AddForceAt(hit.normal * press, hit.point, ForceMode.Impulse);
    }

    void Roll(Body body)
    {
        float step = Clock.fixedDeltaTime, inertia = mass * radius * radius / 2;
        spin += motorTorque * step / inertia;
        if (press > 0) Cling(body, step, inertia);
        else spin = Maths.MoveTowards(spin, 0, brakeTorque * step / inertia);
        turned = (turned + spin * step) % MathF.Tau;
    }

    /// <summary>The wheel and the ground pull each other along, as far as the grip allows.</summary>
    void Cling(Body body, float step, float inertia)
    {
        Vector3 forward = Vector3.ProjectOnPlane(transform.rotation * Rotation.Euler(0, steerAngle, 0) * Vector3.forward, hit.normal).normalized;
        Vector3 side = Vector3.Cross(hit.normal, forward), slip = Slip(body);
        float across = -Vector3.Dot(slip, side) / SpringJoint.Ease(body, hit.point, side), rolling = Vector3.Dot(slip, forward), ease = SpringJoint.Ease(body, hit.point, forward);
        // Held by its brake it slides; otherwise the ground turns it too.
        bool isHeld = MathF.Abs(rolling / ease) * radius < brakeTorque * step;
        spin = Maths.MoveTowards(spin, 0, brakeTorque * step / inertia);
        float along = isHeld ? -rolling / ease : (spin * radius - rolling) / (ease + radius * radius / inertia);
        float share = MathF.Min(1, grip * press / MathF.Max(1e-6f, MathF.Sqrt(across * across + along * along)));
        body.AddForceAt((side * across + forward * along) * share, hit.point, ForceMode.Impulse);
        spin = isHeld ? 0 : spin - along * share * radius / inertia;
    }

    Vector3 Slip(Body body) => body.VelocityAt(hit.point) - (hit.body == null ? Vector3.zero : hit.body.VelocityAt(hit.point));
}
