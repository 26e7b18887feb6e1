/*
 * Turns a step of the walker into a flip of isOpen and of the listed snares. With true, showOpen
 * flips and draws; with false it only draws, which Init uses after clearing the flag.
 */
namespace FindToilet;

/// <summary>A plate in the floor: each step on it switches its snares.</summary>
public class TouchObject : ObjectBase
{
    public bool isRed;
    public List<Snare> snares = new();

    [NotStored] public Animator m_animator;
    [NotStored] public bool isOpen;

    public override void Awake()
    {
        m_animator = GetComponent<Animator>();
        isOpen = false;
    }

    public override void Start() => Init();

    /// <summary>Its snares are armed then, too.</summary>
    public void Init()
    {
        isOpen = false;
        showOpen(false);
    }

    public void showOpen(bool isSwitch)
    {
        if (isSwitch) isOpen = !isOpen;
        m_animator.Play((isRed ? "touch_red_" : "touch_green_") + (isOpen ? "open" : "close"));
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Held)) return;
        showOpen(true);
        game.PlaySound("lock_open");
        // Two steps bring an armed snare from attack to idle and back to attack.
        foreach (Snare snare in snares) snare.OnColliderSwitch();
    }
}
