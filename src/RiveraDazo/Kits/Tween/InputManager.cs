namespace RiveraDazo.Kits.Tweening;

/// <summary>Tells the game's events of presses, drags and releases on its element.</summary>
public class InputManager<TEvents> : Component where TEvents : NamedEvents<TEvents>
{
    bool isPointerDown;
    Vector3 prevMousePos;
    Vector2 mouseMoveDir;

    public override void OnPointerDown(PointerEvent e)
    {
        isPointerDown = true;
        prevMousePos = Input.mousePosition;
        NamedEvents<TEvents>.EmitEvent(Events.INPUT_POINTER_DOWN);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        isPointerDown = false;
        NamedEvents<TEvents>.EmitEvent(Events.INPUT_POINTER_UP);
    }

    /// <summary>Each frame of a press tells its step, also one that stands still: a share of width and height together, for both axes.</summary>
    public override void Update()
    {
        if (!isPointerDown) return;
        mouseMoveDir = Input.mousePosition - (Vector2)prevMousePos;
        prevMousePos = Input.mousePosition;
        NamedEvents<TEvents>.EmitEventData(Events.INPUT_POINTER_MOVE, mouseMoveDir / (Screen.width + Screen.height));
    }
}
