/// <summary>Tells whether a touch is over the interface. <see cref="Ostrel.UI.ClickIsOverUI"/> is the same for scripts that replace its methods.</summary>
public class PointIsOverUI
{
    public static readonly PointIsOverUI Instance = new();

    /// <summary>
    /// Both overloads that take a position fill this one list, so its hits last only until the next
    /// call.
    /// </summary>
    readonly List<PointerHit> results = new();

    public bool IsPointerOverUIObject(int fingerID) => EventSystem.current != null && EventSystem.current.IsPointerOver(fingerID);

    public bool IsPointerOverUIObject(Vector2 screenPosition)
    {
        if (EventSystem.current == null) return false;
        EventSystem.current.RaycastAll(new PointerEvent { position = screenPosition }, results);
        return results.Count > 0;
    }

    public bool IsPointerOverUIObject(Canvas canvas, Vector2 screenPosition)
    {
        // A canvas without a Raycaster gives false, as a missing EventSystem does.
        if (EventSystem.current == null || !canvas.TryGetComponent(out Raycaster raycaster)) return false;
        // Hits left by an earlier call could otherwise count for this canvas.
        results.Clear();
        raycaster.Raycast(new PointerEvent { position = screenPosition }, results);
        return results.Count > 0;
    }

    /// <summary>
    /// A first touch that has just begun is raycast at its position; otherwise pointer 0 is asked,
    /// and nothing is logged.
    /// </summary>
    public static bool IsOverUI() =>
        Began(out Vector2 position) ? Told(Instance.IsPointerOverUIObject(position)) : Instance.IsPointerOverUIObject(0);

    /// <summary>
    /// The canvas narrows the answer only for a new touch.
    /// </summary>
    public static bool IsOverUICanvas(Canvas canvas) =>
        Began(out Vector2 position) ? Told(Instance.IsPointerOverUIObject(canvas, position)) : Instance.IsPointerOverUIObject(0);

    /// <summary>
    /// Looks at touch 0 alone: a second finger going down while the first is held gives false and
    /// position (0, 0).
    /// </summary>
    internal static bool Began(out Vector2 position)
    {
        bool began = Input.touchCount > 0 && Input.GetTouch(0).phase == TouchPhase.Began;
        position = began ? Input.GetTouch(0).position : default;
        return began;
    }

    /// <summary>Kept: each new touch is reported as an error, whatever the answer.</summary>
    internal static bool Told(bool isOver)
    {
        Log.Error("Android" + isOver);
        return isOver;
    }
}
