namespace Ostrel.UI;

/// <summary>Tells of drags with the whole pointer event. A press counts as a drag too, and a release as its end.</summary>
[ScriptSlots]
public class DragInforTransmit : Component
{
    [Serializable]
    public class DragEvent : BoundEvent<PointerEvent>;

    [Stored] DragEvent m_OnBeginDrag = new();
    [Stored] DragEvent m_OnDrag = new();
    [Stored] DragEvent m_OnEndDrag = new();

    public DragEvent onBeginDrag { get => m_OnBeginDrag; set => m_OnBeginDrag = value; }
    public DragEvent onDrag { get => m_OnDrag; set => m_OnDrag = value; }
    public DragEvent onEndDrag { get => m_OnEndDrag; set => m_OnEndDrag = value; }

    public override void OnBeginDrag(PointerEvent e) => m_OnBeginDrag.Invoke(e);
    public override void OnDrag(PointerEvent e) => m_OnDrag.Invoke(e);
    // Kept: after a drag the end is told twice, for the release and for the drag.
    public override void OnEndDrag(PointerEvent e) => m_OnEndDrag.Invoke(e);
    public override void OnPointerDown(PointerEvent e) => m_OnDrag.Invoke(e);
    public override void OnPointerUp(PointerEvent e) => m_OnEndDrag.Invoke(e);
}
