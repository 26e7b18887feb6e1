namespace StackLadderEnter;

/// <summary>Tells where a finger begins to scroll, moves and lets go.</summary>
public class ScrollProxy : Component
{
    public ScrollView scrollRect;
    public Action<Vector2> beginDragAction, dragAction, endDragAction;

    public override void Awake() => scrollRect = GetComponent<ScrollView>();
    public override void OnBeginDrag(PointerEvent e) => beginDragAction?.Invoke(e.position);
    public override void OnDrag(PointerEvent e) => dragAction?.Invoke(e.position);
    public override void OnEndDrag(PointerEvent e) => endDragAction?.Invoke(e.position);
}
