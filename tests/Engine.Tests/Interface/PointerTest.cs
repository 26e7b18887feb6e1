/*
 * Provides components that write pointer events into one shared list, which tests read as text. A
 * test adds the tellers it needs to its objects, moves the pointer and compares Heard with the
 * expected events, such as "box.down box.up". The list is static because the tellers hold no
 * reference to the test.
 */
namespace Engine.Tests;

/// <summary>Elements that write down what the pointer does to them.</summary>
public abstract class PointerTest : InterfaceTest
{
    static readonly List<string> log = new();

    /// <summary>
    /// The static list outlives a test object, so each new one starts by emptying it.
    /// </summary>
    protected PointerTest() => log.Clear();

    /// <summary>What the tellers heard since the last call.</summary>
    protected static string Heard()
    {
        string all = string.Join(" ", log);
        // Emptying here means that the next call returns only later events.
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
        /// <summary>
        /// Names the dragged object, so e.dragged must be set when a drop is told.
        /// </summary>
        public override void OnDrop(PointerEvent e) => Tell("drop:" + e.dragged.name);
        public override void OnScroll(PointerEvent e) => Tell("scroll" + e.scrollDelta.y);
    }
}
