namespace RiveraDazo.Kits.Tweening;

/// <summary>Throws the bodies around it away, and shakes the camera where its object has an <see cref="ImpulseSource"/>.</summary>
public class FXExplosion : Component
{
    public LayerMask layerMask = Physics.AllLayers;
    public bool explodeOnStart;

    /// <summary>Where it goes off, seen from the object.</summary>
    public Vector3 offset;
    public float radius = 5;

    /// <summary>The least and the greatest force.</summary>
    public Vector2 forceRange = new(500, 1000);

    /// <summary>Lifts things, as if it went off this much lower.</summary>
    public float upward = 1;

    public override void Start()
    {
        if (explodeOnStart) Explode();
    }

    public void Explode()
    {
        Vector3 center = transform.TransformPoint(offset);
        // Kept: a body of several colliders gets a push for each.
        foreach (Collider hit in Physics.Overlap(Probe.Sphere(center, radius), layerMask))
            if (hit.body != null) hit.body.Explode(VectorUtils.Random(forceRange), center, radius, upward);
        if (gameObject.TryGetComponent(out ImpulseSource shock)) shock.Fire();
    }
}
