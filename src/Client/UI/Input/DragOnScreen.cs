/*
 * Follows one pointer from the start of a pull to its end. OnBeginDrag stores the pointer's id and
 * the knob's place, OnDrag moves the knob for that id only, and End puts it back and tells
 * listeners. Awake must run first, as it fetches the rectangle and the parent's picture that the
 * other methods use.
 */
namespace Ostrel.UI;

/// <summary>A knob that can be pulled within a circle and springs back. It tells its movement in screen widths.</summary>
[ScriptSlots]
public class DragOnScreen : Component
{
    [Serializable]
    public class DragEvent : BoundEvent<Vector2>;

    [Serializable]
    public class BeginDragEvent : BoundEvent;

    [Serializable]
    public class EndDragEvent : BoundEvent;

    const int NoPointer = -1;

    [Stored] DragEvent m_OnDrag = new();
    [Stored] BeginDragEvent m_OnBeginDrag = new();
    [Stored] EndDragEvent m_OnEndDrag = new();
    [NotStored] public Transform parentToReturnTo;

    /// <summary>The parent's picture shows only while the knob is pulled.</summary>
    public bool hideParentImage;
    [NotStored] public Image parentImage;

    /// <summary>The longest pull, in screen widths.</summary>
    public float radius = 0.5f;
    public float sensitive = 1;

    int m_PointerID = NoPointer;

    /// <summary>In the world, when the pull began.</summary>
    Vector2 originalPos;
    Rectangle rectTransform;

    public DragEvent onDrag { get => m_OnDrag; set => m_OnDrag = value; }
    public BeginDragEvent onBeginDrag { get => m_OnBeginDrag; set => m_OnBeginDrag = value; }
    public EndDragEvent onEndDrag { get => m_OnEndDrag; set => m_OnEndDrag = value; }

    public override void Awake()
    {
        parentToReturnTo = transform.parent;
        rectTransform = (Rectangle)transform;
        originalPos = rectTransform.position;
        parentImage = parentToReturnTo == null ? null : parentToReturnTo.GetComponent<Image>();
        if (hideParentImage) ShowParent(false);
    }

    void ShowParent(bool shown)
    {
        if (parentImage != null) parentImage.enabled = shown;
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        ShowParent(true);
        m_PointerID = e.id;
        // Taken anew for each pull, as the knob may have moved on the screen since Awake.
        originalPos = rectTransform.position;
        m_OnBeginDrag.Invoke();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (transform.parent == null || e.id != m_PointerID) return;
        // On a screen 1000 wide, a finger 800 away gives 0.8; a radius of 0.5 cuts that to 0.5, so
        // the knob stops at 500.
        Vector2 way = (e.position - originalPos) / Screen.width;
        if (way.magnitude > radius) way = way.normalized * radius;
        rectTransform.localPosition = way * Screen.width;
        // Sends the movement since the last event, not the knob's offset, so listeners still hear
        // the finger when the knob is stopped at the radius.
        m_OnDrag.Invoke(sensitive * e.delta / Screen.width);
    }

    public override void OnEndDrag(PointerEvent e) => End();
    /// <summary>
    /// Switching the object off raises the end event even when no pull was running, so listeners
    /// must bear an end without a beginning.
    /// </summary>
    public override void OnDisable() => End();

    void End()
    {
        ReturnOrignalPos();
        m_OnEndDrag.Invoke();
    }

    /// <summary>
    /// Goes to the parent's origin, not to originalPos, and raises no event. Clearing the id makes
    /// OnDrag ignore a finger that is still down.
    /// </summary>
    public void ReturnOrignalPos()
    {
        rectTransform.localPosition = Vector3.zero;
        m_PointerID = NoPointer;
        if (hideParentImage) ShowParent(false);
    }
}
