namespace DiceMan;

/// <summary>Tells what stands in front of it. For tests by hand.</summary>
public class Test : Component
{
    public LayerMask lay = 1 << 12;
    public CapsuleCollider coll;

    public override void Update()
    {
        if (Physics.Sweep(Probe.Sphere(transform.position, coll.radius), Vector3.forward, out RayHit hit, 5, lay)) Log.Info(hit.collider.name);
    }
}
