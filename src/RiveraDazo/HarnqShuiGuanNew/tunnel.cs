/*
 * Feels in front of both ends in each frame and takes water from a spring or a fed pipe. Pipes
 * beyond it read waterinthis, watercolor and watercameinbecause to take the water on, and
 * TunnelWater reads them to show it. The provider kept here is the spring or pipe itself, never a
 * bridge, as Flow.HasWater knows only those two.
 */
namespace HarnqShuiGuanNew;

/// <summary>A bridge: water passes from one end to the other, above or below what crosses it.</summary>
public class tunnel : Component
{
    [NotStored] public Transform scanner1, scanner2;
    [NotStored] public RayHit ray1, ray2;
    [NotStored] public float distance;
    [NotStored] public bool waterinthis;
    [NotStored] public Color watercolor;

    /// <summary>The spring or pipe that gives the water.</summary>
    [NotStored] public GameObject watercameinbecause;

    public override void Start()
    {
        distance = Flow.Reach;
        // Each half of the bridge is a child, and its end is that half's first child.
        scanner1 = transform.GetChild(0).GetChild(0);
        scanner2 = transform.GetChild(1).GetChild(0);
    }

    public override void Update()
    {
        (ray1, ray2) = (Flow.Feel(scanner1, distance), Flow.Feel(scanner2, distance));
        if (ray1.collider == null && ray2.collider == null) Lose();
        else
        {
            // If both ends feel a spring, the first one counts.
            RayHit source = Flow.IsSource(ray1) ? ray1 : ray2;
            // A spring replaces water that is already here, while a pipe gives only to a dry
            // bridge.
            if (Flow.IsSource(source)) Take(source, Flow.Owner(source).GetComponent<waterstart>().startcolor);
            TakeFromPipe(ray1);
            TakeFromPipe(ray2);
        }
        // Comes after the taking, so that water whose provider has run dry is gone within the same
        // frame.
        if (watercameinbecause != null && !Flow.HasWater(watercameinbecause)) Lose();
    }

    void TakeFromPipe(RayHit hit)
    {
        // IsFed follows the providers back to a spring, so that a ring of pipes cannot feed the
        // bridge.
        if (!waterinthis && Flow.IsPipe(hit) && Flow.Owner(hit).TryGetComponent(out headofrays pipe) && Flow.IsFed(pipe.gameObject)) Take(hit, pipe.watercolor);
    }

    void Take(RayHit hit, Color color) => (waterinthis, watercolor, watercameinbecause) = (true, color, Flow.Owner(hit));

    void Lose() => (waterinthis, watercameinbecause) = (false, null);
}
