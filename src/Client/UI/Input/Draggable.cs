namespace Ostrel.UI;

/// <summary>
/// An item that the finger lifts out of its slot. Let go, it lands in a <see cref="DropZone"/>, changes places with another
/// item, or returns. Scripts decide what may be dragged and what takes it.
/// </summary>
[ScriptSlots]
public class Draggable : Component
{
    public delegate bool OnAcceptEventHandler(object userData);
    public delegate void OnBeginDragEventHandler();
    public delegate void OnEndDragEventHandler();
    public delegate bool GetDragEnableEventHandler();
    public delegate object GetUserDataEventHandler();

    /// <summary>The one item that is dragged now.</summary>
    public static Draggable curDraggable;

    /// <summary>The slot that it goes to when the drag ends; null while it stays where it is.</summary>
    [NotStored] public Transform parentToReturnTo;
    [NotStored] public int siblingIndex;

    /// <summary>Whether this item changes places with the one dropped on it.</summary>
    public OnAcceptEventHandler onAccept;
    public OnBeginDragEventHandler onBeginDrag;
    public OnEndDragEventHandler onEndDrag;
    public GetDragEnableEventHandler getDragEnable;

    /// <summary>What tells the targets which item this is.</summary>
    public GetUserDataEventHandler getUserData;

    bool m_bDragEnable;

    /// <summary>It was switched off while it was dragged, and nobody told it of the end.</summary>
    bool isLeftLifted;
    CanvasGroup m_CanvasGroup;

    public override void Awake() => m_CanvasGroup = GetComponent<CanvasGroup>();

    /// <summary>Whether the last drag of this item was accepted.</summary>
    public bool IsDragEnable() => m_bDragEnable;

    public override void OnBeginDrag(PointerEvent e)
    {
        // A question that fails refuses.
        m_bDragEnable = curDraggable == null && Guard.Ask(() => getDragEnable?.Invoke() != false, false, this);
        if (!m_bDragEnable) return;
        Guard.Each(onBeginDrag, static one => one(), this);
        CancelDragging(null);
        curDraggable = this;
        AfterBeginDrag(e);
        // A script may have hidden it as it began.
        if (!isActiveAndEnabled) OnDisable();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (m_bDragEnable) AfterDrag(e);
    }

    public override void OnDrop(PointerEvent e)
    {
        Draggable dropped = Of(e);
        if (dropped == null || !dropped.m_bDragEnable || onAccept is null) return;
        if (onAccept(dropped.getUserData?.Invoke())) AfterDrop(e, dropped);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (!m_bDragEnable) return;
        Guard.Each(onEndDrag, static one => one(), this);
        AfterEndDrag(e);
    }

    /// <summary>The item that a pointer drags, or null.</summary>
    internal static Draggable Of(PointerEvent e) => e.dragged == null ? null : e.dragged.GetComponent<Draggable>();

    public virtual void AfterBeginDrag(PointerEvent e)
    {
        parentToReturnTo = transform.parent;
        siblingIndex = transform.siblingIndex;
        CatchPointers(false);
        Canvas canvas = CanvasAbove();
        if (canvas == null) return;
        Vector3 scale = transform.localScale;
        transform.SetParent(canvas.transform);
        transform.SetAsLastSibling();
        transform.localScale = scale;
    }

    public virtual void AfterDrag(PointerEvent e)
    {
        // A drag that was broken off goes on until the finger is lifted, without the item.
        if (curDraggable == this) Follow(transform, e);
    }

    /// <summary>Puts an object below the pointer.</summary>
    protected void Follow(Transform dragged, PointerEvent e)
    {
        Canvas canvas = CanvasAbove();
        if (canvas == null) return;
        Vector3 place = canvas.worldCamera == null ? e.position : canvas.worldCamera.ScreenToWorldPoint(e.position);
        dragged.position = place with { z = 0 };
    }

    public virtual void AfterEndDrag(PointerEvent e)
    {
        _CancelDragging();
        curDraggable = null;
    }

    /// <summary>The dropped item takes this one's place, and this one the slot that the other came from.</summary>
    public virtual void AfterDrop(PointerEvent e, Draggable dropped)
    {
        int place = transform.siblingIndex;
        // One that only sent its picture, or is back already, stands in its slot.
        (Transform slot, int index) = dropped.parentToReturnTo != null
            ? (dropped.parentToReturnTo, dropped.siblingIndex)
            : (dropped.transform.parent, dropped.transform.siblingIndex);
        Put(dropped.transform, transform.parent, place);
        Put(transform, slot, index);
        dropped.parentToReturnTo = null;
    }

    /// <summary>Sends the dragged item back to its slot, if it is this one; null means any.</summary>
    public static void CancelDragging(Draggable draggable)
    {
        if (curDraggable == null || (draggable != null && draggable != curDraggable)) return;
        curDraggable._CancelDragging();
        curDraggable = null;
    }

    public void _CancelDragging()
    {
        if (parentToReturnTo != null) Put(transform, parentToReturnTo, siblingIndex);
        parentToReturnTo = null;
        CatchPointers(true);
    }

    static void Put(Transform item, Transform slot, int index)
    {
        Vector3 scale = item.localScale;
        item.SetParent(slot);
        item.siblingIndex = index;
        item.localPosition = Vector3.zero;
        item.localScale = scale;
    }

    /// <summary>A dragged item must let the pointer through to what it is dropped on.</summary>
    void CatchPointers(bool catches)
    {
        if (m_CanvasGroup != null) m_CanvasGroup.blocksRaycasts = catches;
        else if (TryGetComponent(out Graphic graphic)) graphic.raycastTarget = catches;
    }

    /// <summary>The nearest canvas above the item, or null.</summary>
    protected Canvas CanvasAbove() => transform.parent == null ? null : transform.parent.GetComponentInParent<Canvas>();

    public override void OnEnable()
    {
        if (isLeftLifted) _CancelDragging();
        isLeftLifted = false;
    }

    // Or no other item could be dragged any more.
    public override void OnDisable()
    {
        if (curDraggable != this) return;
        isLeftLifted = true;
        curDraggable = null;
    }

    public override void OnDestroy()
    {
        (onAccept, onBeginDrag, onEndDrag, getDragEnable, getUserData) = (null, null, null, null, null);
        if ((object)curDraggable == this) curDraggable = null;
    }
}
