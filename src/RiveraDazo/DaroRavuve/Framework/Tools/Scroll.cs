namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Follows one finger that does not lie on the interface. Offsets are in pixels of the screen.</summary>
public class Scroll : Component
{
    public bool isTouched, isSpringed;
    protected Vector2 dragStartPos, lastFrameDragOff, dragOff, deltaDragOff, lastDeltaDragOff;

    /// <summary>In each frame without a finger, until <see cref="isSpringed"/> is set.</summary>
    public Action onSpring;
    public Action onStopDrag;

    /// <summary>All of the way, and what came since the last frame.</summary>
    public Action<Vector2, Vector2> onDrag;
    public Action<Vector2> onStartDrag;

    protected static bool isOverUi => EventSystem.current != null && EventSystem.current.IsPointerOver();
    protected static bool isPressed => (Input.touchCount == 1 || Input.GetMouseButton(0)) && !isOverUi;

    static Vector2 point => Input.GetMouseButton(0) || Input.touchCount == 0 ? Input.mousePosition : Input.GetTouch(0).position;

    public override void Update()
    {
        if (isPressed)
        {
            if (isTouched) Drag();
            else StartDrag();
            (isTouched, isSpringed) = (true, false);
            return;
        }
        if (isTouched) StopDrag();
        else if (!isSpringed) Spring();
        isTouched = false;
    }

    protected void StartDrag()
    {
        dragStartPos = lastFrameDragOff = point;
        onStartDrag?.Invoke(dragStartPos);
    }

    protected void Drag()
    {
        Vector2 now = point;
        dragOff = now - dragStartPos;
        deltaDragOff = lastDeltaDragOff = now - lastFrameDragOff;
        lastFrameDragOff = now;
        onDrag?.Invoke(dragOff, deltaDragOff);
    }

    public void StopDrag() => onStopDrag?.Invoke();
    public void Spring() => onSpring?.Invoke();
}
