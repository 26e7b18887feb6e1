/*
 * Raises the spikes on TrapStart and lowers them on TrapEnd, with isStart letting each animation
 * trigger through only when the state really changes.
 */
namespace DrawPunchEnter;

/// <summary>Spikes in the floor, up as long as the button is down.</summary>
public class StabTrap : ITrap
{
    const float Push = 3.5f;

    /// <summary>Half of their field.</summary>
    const float Wide = 2;

    Animator animator;
    bool isStart;

    public override void Awake() => animator = GetComponent<Animator>();

    public override void TrapStart()
    {
        if (isStart) return;
        isStart = true;
        animator.SetTrigger("Start");
    }

    public override void TrapEnd()
    {
        if (!isStart) return;
        isStart = false;
        animator.SetTrigger("Idle");
    }

    /// <summary>
    /// The larger of both distances counts, so the field is a square: 1.9 aside and 1.9 ahead is
    /// within it, 2 either way is not.
    /// </summary>
    public override bool Reaches(Vector3 place) => MathF.Max(MathF.Abs(place.x - transform.position.x), MathF.Abs(place.z - transform.position.z)) < Wide;

    public override void OnCollisionEnter(Collision collision) => Hit(collision, Vector3.zero, Push);
}
