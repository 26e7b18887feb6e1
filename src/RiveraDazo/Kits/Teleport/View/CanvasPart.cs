namespace RiveraDazo.Kits.Teleport;

/// <summary>Something on the level's canvas that points at things in the level.</summary>
public abstract class CanvasPart : Listener
{
    Camera gameCamera;
    Vector2 uisize;

    protected static GameManager manager => GameManager.Instance;

    public Camera GameCamera => gameCamera != null ? gameCamera : gameCamera = manager.gameCamera;
    public Vector2 UISize => uisize.x == 0 ? uisize = ((Rectangle)manager.canvas.transform).rect.size : uisize;

    /// <returns>A point of the level on the canvas, from its middle.</returns>
    public Vector2 WorldToSceneUiInRect(Vector3 position)
    {
        Vector3 seen = GameCamera.WorldToScreenPoint(position);
        return new Vector2((seen.x - Screen.width / 2) / Screen.width * UISize.x, (seen.y - Screen.height / 2) / Screen.height * UISize.y);
    }
}
