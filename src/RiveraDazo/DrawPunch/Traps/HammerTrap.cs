namespace DrawPunchEnter;

/// <summary>A hammer that comes down once.</summary>
public class HammerTrap : ITrap
{
    const float Push = 6.5f;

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

    void OnColliderEnter(Collision collision) => Hit(collision, pointTR.position, Push);
}
