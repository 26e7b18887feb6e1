namespace DrawPunchEnter;

/// <summary>A heavy ball that swings through the ring once it is let go.</summary>
public class BobTrap : ITrap
{
    const float Push = 10;

    /// <summary>Half of the strip that it sweeps, which is marked on the floor.</summary>
    const float Wide = 5, Deep = 1.5f;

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

    public override bool Reaches(Vector3 place) => !isStart && MathF.Abs(place.z - transform.position.z) < Deep && MathF.Abs(place.x - transform.position.x) < Wide;

    public override void OnCollisionEnter(Collision collision) => Hit(collision, pointTR.position, Push);
}
