namespace DrawBreak;

/// <summary>Tells of the pointer by events of its own, and of a click by a named one.</summary>
public class UIButton : Component
{
    public BoundEvent PointerEnter = new(), PointerExit = new(), PointerDown = new(), PointerUp = new(), PointerClick = new(), PointerClickDouble = new(), PointerMove = new();

    /// <summary>Raised for all who listen to it.</summary>
    public string eventName = "";

    /// <summary>Only templates know of it.</summary>
    public Key altKey;

    bool isOver;
    Vector2 seen;

    public override void OnPointerEnter(PointerEvent e)
    {
        (isOver, seen) = (true, Input.mousePosition);
        PointerEnter.Invoke();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        isOver = false;
        PointerExit.Invoke();
    }

    public override void Update()
    {
        Vector2 now = Input.mousePosition;
        if (!isOver || now == seen) return;
        seen = now;
        PointerMove.Invoke();
    }

    public override void OnPointerDown(PointerEvent e) => PointerDown.Invoke();
    public override void OnPointerUp(PointerEvent e) => PointerUp.Invoke();

    public override void OnPointerClick(PointerEvent e)
    {
        PointerClick.Invoke();
        if (!string.IsNullOrEmpty(eventName)) EventManager.EmitEvent(eventName);
        if (e.clickCount == 2) PointerClickDouble.Invoke();
    }
}
