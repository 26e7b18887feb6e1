/// <summary>The interface's canvas, and whether the pointer is over the interface.</summary>
[ScriptSlots]
public static class UITools
{
    static Canvas m_uiCanvas;
    static readonly PointerEvent eventData = new();
    static readonly List<PointerHit> results = new();
    static readonly int uiLayer = Layers.Number("UI");

    public static Canvas GetUICanvas()
    {
        if (m_uiCanvas != null) return m_uiCanvas;
        GameObject found = GameObject.Find("UIRoot/CanvasWithMesh");
        if (found == null)
        {
            Log.Error("找不到画布CanvasWithMesh，请检查！！！");
            return null;
        }
        return m_uiCanvas = found.GetComponent<Canvas>();
    }

    /// <summary>Where a thing in the world, seen through a camera, stands on the interface's canvas.</summary>
    public static Vector2 GetWorldToUIPostion(Camera camera, Vector3 worldPos)
    {
        Canvas canvas = GetUICanvas();
        return canvas.rectangle.SeenAt(worldPos, camera, canvas.worldCamera);
    }

    /// <summary>Whether the topmost thing under the pointer belongs to the layer "UI".</summary>
    public static bool IsClickUI()
    {
        if (EventSystem.current == null) return false;
        eventData.position = Input.mousePosition;
        EventSystem.current.RaycastAll(eventData, results);
        return results.Count > 0 && results[0].gameObject.layer == uiLayer;
    }
}
