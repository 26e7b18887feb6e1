/*
 * Finds crops by sweeping a sphere a short way forward and lets a job choose among the hits. The
 * sphere's size and offset come from a collider that Awake reads and then disables, so Awake must
 * run before GetOneSeeCrop.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>Sees the crops around a computer player.</summary>
public class AiEye : Component
{
    [NotStored] public Role myRole;
    readonly List<Transform> seeCrops = new(1000);
    float radius;
    Vector3 center;

    /// <summary>
    /// A mask with one bit set: layer 3 would give 8.
    /// </summary>
    static int layerMask => 1 << Layers.Number("L13");

    public override void Awake()
    {
        myRole = GetComponentInParent<Role>();
        var sphere = GetComponent<SphereCollider>();
        (radius, center) = (sphere.radius, sphere.center);
        sphere.enabled = false;
    }

    /// <summary>The farthest one; null when there is none.</summary>
    public Transform GetOneSeeCrop()
    {
        seeCrops.Clear();
        foreach (RayHit hit in Physics.SweepAll(Probe.Sphere(transform.position + center, radius), transform.forward, 1, layerMask)) seeCrops.Add(hit.collider.transform);
        if (seeCrops.Count == 0) return null;
        // The positions are in the order of seeCrops, so the job's index fits that list. It may be
        // read only after Complete.
        var job = new FindMaxJob { center = transform.position, cropPostions = [.. seeCrops.Select(c => c.position)], resIndex = new int[1] };
        Jobs.Schedule(job).Complete();
        return seeCrops[job.resIndex[0]];
    }
}
