namespace vuskVuduzUzizo.Scripts;

/// <summary>Tells of a press that ends where it began. Its object needs a collider.</summary>
public class ClickBehavior : Component
{
    public Action<GameObject> CallBack;
    public int id = -1;
    [NotStored] public bool isMouseDown;

    public override void OnMouseDown() => isMouseDown = true;
    public override void OnMouseExit() => isMouseDown = false;

    public override void OnMouseUpAsButton()
    {
        if (!isMouseDown) return;
        isMouseDown = false;
        CallBack?.Invoke(gameObject);
    }
}
