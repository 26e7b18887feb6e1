namespace vuskVuduzUzizo.Scripts;

/// <summary>Follows the pointer and tells of each step and of the end.</summary>
public class DragBehavior : Component
{
    public Action OnMouseUpCallBack, OnMouseDragCallBack;
    public Action<int> OnMouseUpCallBack_Int;

    /// <summary>What is moved; itself unless something else is named.</summary>
    public Transform owner;
    public int id;

    /// <summary>Has no effect.</summary>
    public Vector3 offset = new(-0.5f, 0.5f, 0);
    [NotStored] public bool onDrag;

    Vector3 lastMousePos, lastPos;

    public override void Awake()
    {
        if (owner == null) owner = transform;
    }

    public override void OnMouseDown() => (lastMousePos, lastPos) = (Input.mousePosition, owner.position);

    public override void OnMouseDrag()
    {
        // A click is no drag: it begins with the first movement.
        if (!enabled || !onDrag && Input.mousePosition == (Vector2)lastMousePos) return;
        if (!onDrag) MoveToTarget.Catch(owner);
        onDrag = true;
        Vector3 to = lastPos + Utilities.GetWorldMousePos() - Utilities.ScreenToWorldPos(null, lastMousePos);
        owner.position = new Vector3(to.x, to.y, 0);
        OnMouseDragCallBack?.Invoke();
    }

    public override void OnMouseUp()
    {
        if (!enabled || !onDrag) return;
        onDrag = false;
        OnMouseUpCallBack?.Invoke();
        OnMouseUpCallBack_Int?.Invoke(id);
    }
}
