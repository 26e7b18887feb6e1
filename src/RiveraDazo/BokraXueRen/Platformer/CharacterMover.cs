namespace BokraXueRen;

/// <summary>Moves a character by given ways until something solid stops it. Its box collider says how large it is.</summary>
public class CharacterMover : Component
{
    /// <summary>What stays free between a character and what stops it, so that it never sticks.</summary>
    const float Skin = 0.01f;

    /// <summary>Ground that stops from all sides, and ledges, which one can jump through from below.</summary>
    public LayerMask solidLayers, ledgeLayers;

    static readonly RayHit2D[] hits = new RayHit2D[16];

    BoxCollider2D box;

    public int groundedLayerMask => solidLayers | ledgeLayers;
    public bool IsGrounded { get; private set; }
    public bool IsCeilinged { get; private set; }
    public Body2D body { get; private set; }

    public override void Awake()
    {
        box = GetComponent<BoxCollider2D>();
        body = GetComponent<Body2D>();
    }

    public void Move(Vector2 way)
    {
        Vector3 at = transform.position;
        // Who flies through everything has a trigger for that time.
        if (box.isTrigger)
        {
            transform.position = at + (Vector3)way;
            return;
        }
        at.x += Free(at, new Vector2(way.x, 0), solidLayers, out _);
        at.y += Free(at, new Vector2(0, way.y), way.y < 0 ? groundedLayerMask : solidLayers, out bool stopped);
        IsGrounded = stopped && way.y < 0;
        IsCeilinged = stopped && way.y > 0;
        transform.position = at;
    }

    /// <returns>How much of the way is free, with its sign.</returns>
    float Free(Vector2 from, Vector2 way, int layers, out bool stopped)
    {
        stopped = false;
        float length = way.magnitude, sign = way.x + way.y < 0 ? -1 : 1;
        if (length == 0) return 0;
        var shape = Probe2D.Box(from + box.offset, box.size - Vector2.one * (2 * Skin));
        int count = Physics2D.SweepAll(shape, way / length, hits, length + 2 * Skin, layers, triggers: false);
        for (int i = 0; i < count; i++)
        {
            // What it stands in lets it out: a ledge on the way up, or the ground after a leap.
            if (hits[i].distance <= 0) continue;
            stopped = true;
            length = Math.Min(length, Math.Max(0, hits[i].distance - 2 * Skin));
            break;
        }
        return length * sign;
    }
}
