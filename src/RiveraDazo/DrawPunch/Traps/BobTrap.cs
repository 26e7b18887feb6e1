namespace DrawPunchEnter;

/// <summary>A heavy ball that swings through the ring once it is let go.</summary>
public class BobTrap : ITrap
{
    const float Push = 10;

    Animator animator;
    Transform pointTR;
    bool isStart;

    public override void Awake() => (animator, pointTR) = (GetComponent<Animator>(), transform.Find("point"));

    public override void TrapStart()
    {
        if (isStart) return;
        animator.SetTrigger("Start");
        isStart = true;
    }

    public override void OnCollisionEnter(Collision collision) => Hit(collision, pointTR.position, Push);
}
