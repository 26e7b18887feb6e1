namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Keeps its rectangle where nothing of the device covers the screen.</summary>
public class SafeArea : Component
{
    public override void Awake()
    {
        var own = (Rectangle)transform;
        Rect safe = Engine.Screen.safeArea;
        var size = new Vector2(Engine.Screen.width, Engine.Screen.height);
        own.anchorMin = new Vector2(safe.xMin / size.x, safe.yMin / size.y);
        own.anchorMax = new Vector2(safe.xMax / size.x, safe.yMax / size.y);
    }
}
