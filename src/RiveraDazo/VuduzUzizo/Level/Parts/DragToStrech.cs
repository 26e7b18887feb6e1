using vuskVuduzUzizo.Scripts.Level;

namespace vuskVuduzUzizo.Scripts;

/// <summary>A puzzle of one thing that is pulled longer; fully stretched, it is solved. (The name is fixed: templates use it.)</summary>
public class DragToStrech : LevelBehavior
{
    /// <summary>Metres that it can grow.</summary>
    public float maxStrech = 1.5f;

    /// <summary>Has no effect.</summary>
    public float initTitleY;

    /// <summary>Where the pull began, in pixels of the screen.</summary>
    [NotStored] public Vector3 lastMousePosition;

    /// <summary>Sliced or tiled.</summary>
    [NotStored] public SpriteRenderer sr;
    [NotStored] public BoxCollider2D boxCollider;
    [NotStored] public Vector2 initSize;
    [NotStored] public float initCldY, initY;

    Tween back;

    public override void Awake()
    {
        (sr, boxCollider) = (GetComponent<SpriteRenderer>(), GetComponent<BoxCollider2D>());
        initSize = sr.size == Vector2.zero ? sr.sprite.size : sr.size;
        (initCldY, initY) = (boxCollider.offset.y, transform.position.y);
    }

    public override void Start()
    {
        HearDrags();
        base.Start();
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        back?.Stop();
        lastMousePosition = Input.mousePosition;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!enabled) return;
        float most = maxStrech * 0.5f, grown = MathF.Min(MathF.Abs(Input.mousePosition.y - lastMousePosition.y) * 0.5f / 100, most);
        Stretch(grown);
        if (grown != most) return;
        enabled = false;
        Solve();
    }

    /// <summary>The next pull begins anew, so it does not stay half long.</summary>
    public override void OnEndDrag(PointerEvent e)
    {
        if (enabled) back = Tweens.To(() => transform.position.y - initY, Stretch, 0, 0.25f).TiedTo(gameObject);
    }

    /// <summary>Its lower edge stays where it is, and the upper one, where it is held, goes twice as far as its middle.</summary>
    void Stretch(float grown)
    {
        transform.position = new Vector3(transform.position.x, initY + grown, transform.position.z);
        sr.size = new Vector2(initSize.x, initSize.y + 2 * grown);
        boxCollider.offset = new Vector2(boxCollider.offset.x, initCldY + grown);
    }
}
