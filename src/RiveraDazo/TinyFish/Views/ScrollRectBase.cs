namespace RiveraDazo.TinyFish;

/// <summary>A list that can glide to whole pages, and tells others of its drags.</summary>
public class ScrollRectBase : ScrollView
{
    [NotStored] public Action<PointerEvent> BeginDrag, Drag, EndDrag;

    /// <summary>After a drag it shows a whole page.</summary>
    public bool UseWhole;
    protected bool _dragging, _sendfinish;

    /// <summary>The last step of the drag, to the side.</summary>
    public float speed;

    /// <summary>Another component hands it the pointer.</summary>
    bool isLed => GetComponent<MainUIScrollRectInsideCtrl>() != null;

    public override void OnBeginDrag(PointerEvent e)
    {
        if (!isLed) OnBeginDragInternal(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isLed) OnDragInternal(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (!isLed) OnEndDragInternal(e);
    }

    public void OnBeginDragInternal(PointerEvent e)
    {
        base.OnBeginDrag(e);
        if (UseWhole) (_dragging, _sendfinish) = (true, false);
        BeginDrag?.Invoke(e);
    }

    public void OnDragInternal(PointerEvent e)
    {
        base.OnDrag(e);
        if (UseWhole) speed = e.delta.x;
        Drag?.Invoke(e);
    }

    public void OnEndDragInternal(PointerEvent e)
    {
        base.OnEndDrag(e);
        if (UseWhole) OnEndDragWhole();
        EndDrag?.Invoke(e);
    }

    /// <summary>Glides to the nearest page.</summary>
    void OnEndDragWhole()
    {
        _dragging = false;
        float last = MathF.Round(content.rect.width / ((Rectangle)transform).rect.width) - 1;
        if (last < 1) return;
        StopMovement();
        Tweens.To(() => horizontalNormalizedPosition, x => horizontalNormalizedPosition = x, MathF.Round(horizontalNormalizedPosition * last) / last, 0.25f)
            .TiedTo(gameObject).OnEnd(() => _sendfinish = true);
    }
}
