using System.Collections.Generic;
using System.Linq;

namespace Engine.Tests;

/// <summary>A canvas with an event system, and a pointer to press things with.</summary>
public abstract class PointerTest : InterfaceTest
{
    protected readonly EventSystem events;
    static readonly List<string> log = new();

    protected PointerTest()
    {
        log.Clear();
        canvas.gameObject.AddComponent<CanvasRaycaster>();
        events = new GameObject("Events").AddComponent<EventSystem>();
    }

    /// <summary>Screen points count from the canvas's middle, as elements do.</summary>
    static Vector2 At(float x, float y) => new(540 + x, 960 + y);

    protected void Point(float x, float y) { Input.Inject(new(InputEvent.Kind.Move, At(x, y))); host.Step(); }
    protected void Press(float x, float y, int button = 0) { Input.Inject(new(InputEvent.Kind.Press, At(x, y), button)); host.Step(); }
    protected void Release(float x, float y, int button = 0) { Input.Inject(new(InputEvent.Kind.Release, At(x, y), button)); host.Step(); }
    protected void Click(float x, float y, int button = 0) { Press(x, y, button); Release(x, y, button); }
    protected void Drag(float x, float y, float toX, float toY) { Press(x, y); Point(toX, toY); Release(toX, toY); }

    /// <summary>What the tellers heard since the last call.</summary>
    protected static string Heard()
    {
        string all = string.Join(" ", log);
        log.Clear();
        return all;
    }

    /// <summary>Writes down every event that its object gets.</summary>
    public abstract class Teller : Component
    {
        protected void Tell(string what) => log.Add(name + "." + what);
    }

    public class HoverTeller : Teller
    {
        public override void OnPointerEnter(PointerEvent e) => Tell("enter");
        public override void OnPointerExit(PointerEvent e) => Tell("exit");
    }

    public class PressTeller : Teller
    {
        public override void OnPointerDown(PointerEvent e) => Tell("down");
        public override void OnPointerUp(PointerEvent e) => Tell("up");
    }

    public class ClickTeller : Teller
    {
        public override void OnPointerClick(PointerEvent e) => Tell("click" + e.clickCount);
    }

    public class DragTeller : Teller
    {
        public override void OnInitializePotentialDrag(PointerEvent e) => Tell("potential");
        public override void OnBeginDrag(PointerEvent e) => Tell("begin");
        public override void OnDrag(PointerEvent e) => Tell("drag");
        public override void OnEndDrag(PointerEvent e) => Tell("end");
    }

    public class DropTeller : Teller
    {
        public override void OnDrop(PointerEvent e) => Tell("drop:" + e.dragged.name);
        public override void OnScroll(PointerEvent e) => Tell("scroll" + e.scrollDelta.y);
    }
}
