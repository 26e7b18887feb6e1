namespace vusk.DozevuZer;

/// <summary>Says whether a figure stands on something.</summary>
public class CheckOnGround : Component
{
    const float Reach = 0.4f;

    /// <summary>Uneven ground lets go of a figure for a moment.</summary>
    const int MissesAllowed = 2;

    public bool isOnGround = true;

    /// <summary>An enemy rather than the player. Enemies look only while they follow the player.</summary>
    public bool isEmeny = true;
    public bool trackingPlayer;

    int groundLayer, groundLayer2, sp, notOnGroundTime;

    public override void Start()
    {
        trackingPlayer = false;
        groundLayer = LayerMask.GetMask("Default");
        groundLayer2 = LayerMask.GetMask("L14");
    }

    public override void Update()
    {
        if (sp++ == 0 || (isEmeny && !trackingPlayer)) return;
        if (Physics.Touches(Probe.Sphere(transform.position, Reach), isEmeny ? groundLayer : groundLayer | groundLayer2))
        {
            isOnGround = true;
            notOnGroundTime = 0;
        }
        else if (++notOnGroundTime > MissesAllowed) isOnGround = false;
    }
}
