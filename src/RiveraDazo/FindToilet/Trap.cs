/*
 * Plays its snapping clip and catches the walker when he enters, unless the game status is in
 * Meeting.Over; Init sets it back to idle.
 */
namespace FindToilet;

/// <summary>Snaps shut when he steps on it.</summary>
public class Trap : ObjectBase
{
    [NotStored] public Animator m_animator;

    public override void Awake() => m_animator = GetComponent<Animator>();
    public override void Start() => Init();

    public void Init() => m_animator.Play("trap_idle");

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Over)) return;
        m_animator.Play("trap_attack");
        Catch();
    }
}
