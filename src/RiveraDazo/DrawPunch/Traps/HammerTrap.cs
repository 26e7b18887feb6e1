namespace DrawPunchEnter;

/// <summary>A hammer that comes down once.</summary>
public class HammerTrap : ITrap
{
    const float Push = 6.5f;

    /// <summary>Metres from its foot to where its head comes down.</summary>
    const float Length = 5.2f;

    /// <summary>Half of what its head covers there.</summary>
    const float Wide = 2.2f, Deep = 1.4f;

    Animator animator;
    TrapColliderProxy trapColliderProxy;
    Transform pointTR;
    bool isStart;

    public override void Awake()
    {
        animator = GetComponent<Animator>();
        trapColliderProxy = Util.GetChildControl<TrapColliderProxy>(gameObject, "Object001 (1)");
        trapColliderProxy.collierEnter += OnColliderEnter;
        pointTR = transform.Find("Point");
    }

    public override void TrapStart()
    {
        if (isStart) return;
        animator.SetTrigger("Start");
        isStart = true;
    }

    public override bool Reaches(Vector3 place)
    {
        Vector3 way = place - transform.position;
        return !isStart && MathF.Abs(way.x) < Wide && MathF.Abs(way.z + Length) < Deep;
    }

    void OnColliderEnter(Collision collision) => Hit(collision, pointTR.position, Push);
}
