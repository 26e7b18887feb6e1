/// <summary>Moves a panel by its handle, the object that this stands on.</summary>
[ScriptSlots]
public class DragUIController : Component
{
    /// <summary>The panel; without one the handle itself.</summary>
    public Rectangle targetObject;

    // Where the press was in the panel's parent, and where the panel stood then.
    Vector2 Local_Pointer_Position;
    Vector3 Panel_Local_Position;
    Rectangle parentRectTransform, targetRectTransform;

    /// <summary>The handle is held.</summary>
    bool isEnter;

    public override void Start()
    {
        if (targetObject == null) targetObject = (Rectangle)transform;
        targetRectTransform = targetObject;
        parentRectTransform = targetObject.parent as Rectangle;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (e.pressHit.gameObject == gameObject && parentRectTransform != null)
        {
            Panel_Local_Position = targetRectTransform.localPosition;
            isEnter = parentRectTransform.ScreenToLocal(e.position, e.pressCamera, out Local_Pointer_Position);
        }
        targetRectTransform.SetAsLastSibling();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isEnter || !parentRectTransform.ScreenToLocal(e.position, e.pressCamera, out Vector2 point)) return;
        targetRectTransform.localPosition = Panel_Local_Position + (Vector3)(point - Local_Pointer_Position);
    }

    public override void OnPointerUp(PointerEvent e) => isEnter = false;
}
