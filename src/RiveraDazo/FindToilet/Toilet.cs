/*
 * Lets the walker win when he enters, by handing Seat to the level, which calls it after the win
 * clip. With needKey, closed locks make it ignore him, and Unlock shows it open.
 */
namespace FindToilet;

/// <summary>Where he wants to be.</summary>
public class Toilet : ObjectBase
{
    /// <summary>While a lock is closed he walks past it; without this he turns around there.</summary>
    public bool needKey;

    public GameObject playerSit;

    /// <summary>Shows once he sits.</summary>
    public GameObject joy;

    [NotStored] public Animator m_animator;
    [NotStored] public BoxCollider2D m_collider;

    public override void Awake()
    {
        // Without needKey both fields stay null, so the animator is touched only behind the same
        // check.
        if (!needKey) return;
        m_animator = GetComponent<Animator>();
        m_collider = GetComponent<BoxCollider2D>();
    }

    public override void Start() => Init();

    public void Init()
    {
        joy.SetActive(false);
        if (needKey) m_animator.Play("toilet_idle");
    }

    public void Unlock() { if (needKey) m_animator.Play("toilet_open"); }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Taught)) return;
        if (needKey && game.csLevel.lockList.Count > 0) return;
        game.csLevel.OnTouchToiletEvent(Seat);
    }

    void Seat()
    {
        var seated = (Rectangle)walker.transform;
        seated.SetParent(playerSit.transform, false);
        seated.anchoredPosition = Vector2.zero;
        // Undoes the mirroring of one who came walking to the left.
        seated.localScale = Vector3.one;
        joy.SetActive(true);
    }
}
