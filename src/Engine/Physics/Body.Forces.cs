using Jitter2.LinearMath;

namespace Engine;

partial class Body
{
    static float ShareOf(ForceMode mode) => mode is ForceMode.Force or ForceMode.Acceleration ? Clock.fixedDeltaTime : 1;
    static bool ByMass(ForceMode mode) => mode is ForceMode.Force or ForceMode.Impulse;

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force) =>
        Change(force * (ShareOf(mode) / (ByMass(mode) ? _mass : 1)), default);

    /// <summary>Turns it about an axis; the length is the strength.</summary>
    public void AddTorque(Vector3 torque, ForceMode mode = ForceMode.Force) => Change(default, Spin(torque * ShareOf(mode), ByMass(mode)));

    /// <summary>Pushes at a point of the world, which turns the body too.</summary>
    public void AddForceAt(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force)
    {
        force *= ShareOf(mode) * (ByMass(mode) ? 1 : _mass);
        Change(force / _mass, Spin(Vector3.Cross(point - centerOfMass, force), byMass: true));
    }

    /// <summary>
    /// Pushes away from a centre, fully there and fading evenly to nothing at the radius. A radius of 0 does not fade. The
    /// lift lowers the centre, so that things fly up.
    /// </summary>
    public void Explode(float force, Vector3 center, float radius, float lift = 0, ForceMode mode = ForceMode.Force)
    {
        Vector3 nearest = centerOfMass;
        float far = float.PositiveInfinity;
        Physics.world.Refresh();
        foreach (ColliderEntry entry in solid.carried)
        {
            if (entry.isTrigger) continue;
            Vector3 point = entry.ClosestPoint(center);
            if (Vector3.Distance(point, center) >= far) continue;
            far = Vector3.Distance(point, center);
            nearest = point;
        }
        if (far == float.PositiveInfinity) far = Vector3.Distance(nearest, center);
        float share = radius <= 0 ? 1 : 1 - far / radius;
        if (share <= 0) return;
        Vector3 from = center - Vector3.up * lift, way = (nearest - from).normalized;
        if (way == Vector3.zero) way = (centerOfMass - from).normalized;
        if (way == Vector3.zero) way = Vector3.up;
        AddForceAt(way * (force * share), nearest, mode);
    }

    Vector3 Spin(Vector3 torque, bool byMass)
    {
        if (!byMass) return torque;
        if (rigid is null) return default;
        Physics.solver.Prepare(this);
        return JVector.Transform(torque.ToSolver(), rigid.Data.InverseInertiaWorld).ToEngine();
    }

    void Change(Vector3 speed, Vector3 spin)
    {
        if (_isKinematic) return;
        if (speed != Vector3.zero) velocity += speed;
        if (spin != Vector3.zero) angularVelocity += spin;
        WakeUp();
    }
}
