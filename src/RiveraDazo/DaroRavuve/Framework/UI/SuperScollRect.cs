namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A scroll view that can also be a pad: its content follows the finger inside a circle. (The name is fixed: templates use it.)</summary>
public class SuperScollRect : ScrollView
{
    /// <summary>Squared: smaller moves would only cost a layout.</summary>
    const float LeastMove = 1e-10f;

    public new enum MovementType
    {
        Unrestricted, Elastic, Clamped,
        /// <summary>It stays within <see cref="circleRedius"/> of where it began.</summary>
        Circle,
    }

    /// <summary>How far the content is over the edge, and the pointer's last movement in pixels.</summary>
    [Serializable]
    public class ScrollRectEvent : BoundEvent<(Vector2 offset, Vector2 delta)>;

    [Stored("movementType")] MovementType m_MovementType = MovementType.Elastic;

    /// <summary>Of a pad, in units of the view.</summary>
    public float circleRedius = 100;
    public new ScrollRectEvent onValueChanged = new();
    Vector2 deltaOffset;

    public new MovementType movementType
    {
        get => m_MovementType;
        set
        {
            m_MovementType = value;
            // The base knows no pad, and treats the number as content that neither springs back nor stops.
            base.movementType = (ScrollView.MovementType)value;
        }
    }

    public override void OnEnable()
    {
        movementType = m_MovementType;
        base.OnEnable();
    }

    /// <summary>Kept: the middle of a pad is where the last drag of another kind began.</summary>
    public override void OnBeginDrag(PointerEvent e)
    {
        Vector2 middle = contentStart;
        base.OnBeginDrag(e);
        if (movementType == MovementType.Circle) contentStart = middle;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (dragging && e.button == PointerEvent.Button.Left) deltaOffset = e.delta;
        base.OnDrag(e);
    }

    protected override Vector2 DraggedTo(Vector2 pointerWay) =>
        movementType == MovementType.Circle ? contentStart + pointerWay.normalized * Math.Min(pointerWay.magnitude, circleRedius) : base.DraggedTo(pointerWay);

    protected override void SetContentAnchoredPosition(Vector2 position)
    {
        if ((position - content.anchoredPosition).sqrMagnitude >= LeastMove) base.SetContentAnchoredPosition(position);
    }

    protected override void TellChanged(Vector2 offset) => onValueChanged.Invoke((offset, deltaOffset));
}
