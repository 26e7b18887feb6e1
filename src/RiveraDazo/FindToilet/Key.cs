/*
 * Hands itself to the level on the first touch, to be flown to a lock. Init undoes the flight:
 * parent, place, visibility and the taken flag return to how they were at the start.
 */
namespace FindToilet;

/// <summary>Flies to the next lock when he takes it.</summary>
public class Key : ObjectBase
{
    const float FlightSeconds = 0.3f;

    [NotStored] public Vector3 initPos;
    [NotStored] public Image image;
    [NotStored] public Collider2D collider2d;
    [NotStored] public Transform parent;

    /// <summary>He has it already.</summary>
    [NotStored] public bool isCollidered;

    public override void Awake()
    {
        image = GetComponent<Image>();
        collider2d = GetComponent<Collider2D>();
        parent = transform.parent;
    }

    public override void Start()
    {
        // Read before Init, which writes this position back.
        initPos = transform.localPosition;
        Init();
    }

    public void Init()
    {
        // The parent goes first, because the position after it is local to that parent.
        transform.SetParent(parent, false);
        transform.localPosition = initPos;
        image.enabled = collider2d.enabled = true;
        isCollidered = false;
    }

    public void Hide() => image.enabled = collider2d.enabled = false;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (isCollidered || !Meeting.With(other, Meeting.Held)) return;
        // Set before the flight, so another touch on the way can't send the key off twice.
        isCollidered = true;
        game.csLevel.KeyFlyToLock(this, FlightSeconds);
    }
}
