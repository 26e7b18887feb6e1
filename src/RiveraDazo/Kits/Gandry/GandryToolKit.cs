namespace RiveraDazo.Kits.Gandry;

/// <summary>Short ways between screen, interface and level.</summary>
public class GandryToolKit<TSelf, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TCopy : IGandryCopy
{
    const int Usual = 1;

    public T GetCurrentLevel<T>() where T : Component => LevelAccess<TCopy>.Get<T>();

    public bool IsOnUI(Vector2 screenPosition, out List<PointerHit> pointOverUI)
    {
        pointOverUI = new();
        if (EventSystem.current != null) EventSystem.current.RaycastAll(new PointerEvent { position = screenPosition }, pointOverUI);
        return pointOverUI.Count > 0;
    }

    public bool IsOnUI(Vector2 screenPosition) => IsOnUI(screenPosition, out _);
    public bool IsOnUI() => IsOnUI(TCopy.readsTouches ? Input.GetTouch(0).position : Input.mousePosition);

    /// <summary>Mirrored when the point lies behind the camera.</summary>
    public Vector2 WorldToScreenPosition(Vector3 position, Camera mainCamera) => mainCamera.GetScreenPoint(position);

    public Vector2 ScreenToGuiPosition(Vector2 screenPoint, Rectangle canvasRectTransform, Camera UICamera)
    {
        canvasRectTransform.ScreenToLocal(screenPoint, UICamera, out Vector2 place);
        return place;
    }

    public Vector2 WorldToGUIPosition(Vector3 position, Camera mainCamera, Camera UiCamera, Rectangle canvasRectTransform) =>
        ScreenToGuiPosition(WorldToScreenPosition(position, mainCamera), canvasRectTransform, UiCamera);

    /// <summary>The screen's shape, from 0 for a tablet to 4 for the longest phones.</summary>
    public int CurrentDeviceDpi => Shape(Screen.height / (float)Screen.width);

    /// <summary>Kept: shapes that fall on a border, or between two kinds, count as the usual one.</summary>
    public static int Shape(float ratio) =>
        ratio > 1.3f && (ratio < TCopy.shapes.widestEnd || (TCopy.shapes.widestEnd == TCopy.shapes.usualFrom && ratio == TCopy.shapes.widestEnd)) ? 0
        : ratio > TCopy.shapes.usualFrom && ratio < 1.8f ? Usual
        : ratio is > 1.8f and < 2.1f ? 2
        : ratio is > 2.1f and < 2.2f ? 3
        : ratio > 2.2f ? 4 : Usual;
}
