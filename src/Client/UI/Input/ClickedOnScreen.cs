namespace Ostrel.UI;

/// <summary>Tells of presses beside the interface, with their place on the screen.</summary>
[ScriptSlots]
public class ClickedOnScreen : Component
{
    public BoundEvent<Vector2> onClick = new();

    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0) && !PointIsOverUI.Began(out _)) return;
        if (EventSystem.current != null && EventSystem.current.IsPointerOver()) return;
        onClick.Invoke(Input.mousePosition);
    }
}
