/*
 * Moves the content by dragging and by the wheel. OnBeginDrag notes where the pointer and the
 * content are, and each OnDrag places the content from those two notes through DraggedTo, so small
 * errors do not add up over a long drag. The wheel instead adds a step to the present position.
 * Both refresh the bounds first, because the correction at the edges is worked out from them.
 */
namespace Engine;

public partial class ScrollView
{
    /// <summary>How strongly content resists being pulled over the edge.</summary>
    const float Resistance = 0.55f;

    public override void OnInitializePotentialDrag(PointerEvent e)
    {
        // Pressing on moving content stops it, even if no drag follows.
        if (e.button == PointerEvent.Button.Left) velocity = Vector2.zero;
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left || !IsActive()) return;
        UpdateBounds();
        // Kept in the view's own space, which does not move with the content; OnDrag measures in
        // the same space.
        view.ScreenToLocal(e.position, e.pressCamera, out pointerStart);
        contentStart = _content.anchoredPosition;
        dragging = true;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!dragging || e.button != PointerEvent.Button.Left || !IsActive()) return;
        if (!view.ScreenToLocal(e.position, e.pressCamera, out Vector2 now)) return;
        UpdateBounds();
        SetContentAnchoredPosition(DraggedTo(now - pointerStart));
    }

    /// <summary>Where the content goes when the pointer moved by this much since the drag began.</summary>
    protected virtual Vector2 DraggedTo(Vector2 pointerWay)
    {
        Vector2 position = contentStart + pointerWay;
        // The bounds belong to where the content is now, so the correction is asked for the way
        // from there and not from the start of the drag.
        Vector2 offset = CalculateOffset(position - _content.anchoredPosition);
        position += offset;
        if (movementType != MovementType.Elastic) return position;
        // The correction above put the content at the edge; an elastic view lets it go past again
        // by a part of the excess.
        for (int axis = 0; axis < 2; axis++)
            if (offset[axis] != 0) position[axis] -= Pulled(offset[axis], viewBounds.size[axis]);
        return position;
    }

    /// <summary>
    /// The further the pull, the less is added, and the result stays below the room. Pulling 100
    /// too far in a view of 200 gives (1 - 1 / 1.275) * 200, about 43.
    /// </summary>
    static float Pulled(float way, float room) => (1 - 1 / (MathF.Abs(way) * Resistance / room + 1)) * room * MathF.Sign(way);

    public override void OnEndDrag(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) dragging = false;
    }

    public override void OnScroll(PointerEvent e)
    {
        if (!IsActive()) return;
        EnsureLayout();
        UpdateBounds();
        // Away from the user shows what is above, so the content goes down.
        Vector2 delta = new(e.scrollDelta.x, -e.scrollDelta.y);
        // A view that scrolls one way only takes the stronger of the two wheel directions: (5, 2)
        // in a vertical view becomes (0, 5).
        if (vertical && !horizontal)
        {
            if (MathF.Abs(delta.x) > MathF.Abs(delta.y)) delta.y = delta.x;
            delta.x = 0;
        }
        if (horizontal && !vertical)
        {
            if (MathF.Abs(delta.y) > MathF.Abs(delta.x)) delta.x = delta.y;
            delta.y = 0;
        }
        scrolling = true;
        Vector2 position = _content.anchoredPosition + delta * scrollSensitivity;
        // Only a clamped view is held at its edge here; with other movement types the wheel may
        // carry the content past it.
        if (movementType == MovementType.Clamped) position += CalculateOffset(position - _content.anchoredPosition);
        SetContentAnchoredPosition(position);
    }
}
