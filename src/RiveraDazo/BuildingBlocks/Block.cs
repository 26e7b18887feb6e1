using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>
/// Floats where it was put until the round starts, then falls. What falls on the bear is such a block too, on a layer that
/// the finger doesn't reach.
/// </summary>
public class Block : Component
{
    const int DropSound = 2;

    /// <summary>A hand misses a little: a block that was let go so much too low comes to lie on the ground, or on another block.</summary>
    const float Forgiven = 0.4f, ForgivenOnBlocks = 0.16f, Lift = 0.05f;

    /// <summary>Marks a wrong place. (The name is fixed: "cuò" means wrong.)</summary>
    public GameObject cuo;

    Body2D _rb;
    Collider2D shape;

    /// <summary>Where it last stood well.</summary>
    Vector3 lastTrans;

    /// <summary>How many colliders it overlaps, as of the last physics step.</summary>
    int temp;

    static bool isPreparing => GameManager.Instance.state == E_GameState.prepare;

    /// <summary>It overlaps nothing.</summary>
    public bool canMove => !touched.Any();

    /// <summary>Asked anew, since a quick hand lets go before a physics step has told of a touch.</summary>
    IEnumerable<Collider2D> touched => Physics2D.Overlap(Probe2D.Box(shape.bounds.center, shape.bounds.size)).Where(other => other != shape && other.Overlaps(shape));

    public override void Start()
    {
        _rb = GetComponent<Body2D>();
        shape = GetComponent<Collider2D>();
        _rb.gravityScale = 0;
        lastTrans = transform.position;
        GameManager.Instance.startCallBack += () =>
        {
            _rb.gravityScale = 1;
            shape.isTrigger = false;
        };
    }

    /// <summary>Lifts it out of what it was put a little too deep into.</summary>
    /// <returns>Whether it lies free now.</returns>
    bool RiseToFree()
    {
        Vector3 dropped = transform.position;
        for (float up = Lift; up <= (touched.Any(other => other.TryGetComponent(out Block _)) ? ForgivenOnBlocks : Forgiven) && !canMove; up += Lift) transform.position = dropped + up * Vector3.up;
        return canMove;
    }

    public override void Update()
    {
        if (isPreparing && temp > 0) ShowWrong();
    }

    public void ChangePos()
    {
        if (!RiseToFree() || !IsInScreen())
        {
            transform.position = lastTrans;
            return;
        }
        MiniVibration.PlayPreset(MiniVibration.PresetType.MediumImpact);
        AudioManager.Instance.PlayOneceMusic(DropSound);
        if (Guide.Instance != null) Guide.Instance.Distance(gameObject);
        lastTrans = transform.position;
    }

    /// <summary>Its middle; on the very edge doesn't count.</summary>
    public bool IsInScreen() => CameraManager.Instance.mainCam.WorldToViewportPoint(transform.position) is { x: > 0 and < 1, y: > 0 and < 1 };

    public override void OnTriggerEnter2D(Collider2D other) => Count(1);
    public override void OnTriggerExit2D(Collider2D other) => Count(-1);

    void Count(int change)
    {
        if (!isPreparing) return;
        temp += change;
        ShowWrong();
    }

    /// <summary>Only the block in the hand can be wrong, and not where it would merely be lifted a little.</summary>
    void ShowWrong()
    {
        Vector3 held = transform.position;
        cuo.SetActive(temp > 0 && GameManager.Instance.block == transform && !RiseToFree());
        transform.position = held;
    }
}
