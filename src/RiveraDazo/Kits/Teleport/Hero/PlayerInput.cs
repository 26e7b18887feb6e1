namespace RiveraDazo.Kits.Teleport;

/// <summary>Tells in each frame whether the finger went down, is down and went up.</summary>
public class PlayerInput : SingletonBehaviour<PlayerInput>
{
    public event Action<bool> inputMouseDownEvent, inputMouseKeepDownEvent, inputMouseUpEvent;

    /// <summary>What lay under the finger.</summary>
    [NotStored] public PointerHit[] pointOverUI = [];

    public override void Start() => Input.multiTouchEnabled = false;

    public static bool IsOnUI(Vector2 screenPosition, out PointerHit[] pointOverUI)
    {
        var hits = new List<PointerHit>();
        if (EventSystem.current != null) EventSystem.current.RaycastAll(new PointerEvent { position = screenPosition }, hits);
        pointOverUI = [.. hits];
        return hits.Count > 0;
    }

    public override void Update()
    {
        if (!IsOnUI(Input.mousePosition, out pointOverUI)) inputMouseDownEvent?.Invoke(Input.GetMouseButtonDown(0));
        inputMouseKeepDownEvent?.Invoke(Input.GetMouseButton(0));
        // What a lost window lets go of does not fly.
        bool isUp = Input.GetMouseButtonUp(0) && !Input.canceled;
        if (!isUp || LetsGo()) inputMouseUpEvent?.Invoke(isUp);
    }

    /// <summary>Asked when the finger is lifted: whether the throw counts.</summary>
    protected virtual bool LetsGo() => true;
}
