/*
 * Catches the walker when he enters while isAttack is set. Show keeps that flag and the clip in
 * step; Init arms the snare, and plates flip it through OnColliderSwitch.
 */
namespace FindToilet;

/// <summary>Deadly, until a plate of its colour switches it off.</summary>
public class Snare : ObjectBase
{
    [NotStored] public BoxCollider2D m_collider2D;
    [NotStored] public Animator animator;
    public bool isRed;

    /// <summary>Dangerous.</summary>
    [NotStored] public bool isAttack;

    public override void Awake()
    {
        m_collider2D = GetComponent<BoxCollider2D>();
        animator = GetComponent<Animator>();
    }

    public override void Start() => Init();

    public void Init() => Show(true);

    /// <summary>
    /// Flips rather than switches off, so a second step arms it again.
    /// </summary>
    public void OnColliderSwitch() => Show(!isAttack);

    void Show(bool attacks)
    {
        isAttack = attacks;
        animator.Play((isRed ? "snare_red_" : "snare_green_") + (attacks ? "attack" : "idle"));
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (isAttack && Meeting.With(other, Meeting.Over)) Catch();
    }
}
