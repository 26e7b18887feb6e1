namespace Engine.Testing;

/// <summary>An overlay canvas of 1080 × 1920, short ways to fill it, and a pointer to press things with.</summary>
public abstract class ScreenTest : EngineTest
{
    protected readonly Canvas canvas;
    protected readonly EventSystem events;

    protected ScreenTest(HostOptions options = null) : base(options)
    {
        canvas = new GameObject("Canvas", typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        events = new GameObject("Events").AddComponent<EventSystem>();
    }

    /// <summary>An element by its middle, in canvas units from the parent's middle.</summary>
    protected static T Add<T>(string name, Component parent, float x = 0, float y = 0, float width = 100, float height = 100) where T : Component
    {
        var o = new GameObject(name, typeof(Rectangle));
        o.transform.SetParent(parent.transform, false);
        var place = (Rectangle)o.transform;
        place.sizeDelta = new Vector2(width, height);
        place.anchoredPosition = new Vector2(x, y);
        return typeof(T) == typeof(Rectangle) ? (T)(Component)place : o.AddComponent<T>();
    }

    /// <summary>Screen points count from the canvas's middle, as elements do.</summary>
    static Vector2 At(float x, float y) => new(540 + x, 960 + y);

    protected void Point(float x, float y) { Input.Inject(new(InputEvent.Kind.Move, At(x, y))); host.Step(); }
    protected void Press(float x, float y, int button = 0) { Input.Inject(new(InputEvent.Kind.Press, At(x, y), button)); host.Step(); }
    protected void Release(float x, float y, int button = 0) { Input.Inject(new(InputEvent.Kind.Release, At(x, y), button)); host.Step(); }
    protected void Click(float x, float y, int button = 0) { Press(x, y, button); Release(x, y, button); }
    protected void Drag(float x, float y, float toX, float toY) { Press(x, y); Point(toX, toY); Release(toX, toY); }
}
