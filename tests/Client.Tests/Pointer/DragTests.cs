/*
 * Checks dragging: items that move between parents, pictures that send a copy, a joystick knob, a
 * panel handle, and swipes and zooming on the open screen. Simulated pointer input uses canvas
 * units from the middle of a screen of 1080 by 1920, while world positions and injected events
 * count pixels from its lower left corner, so the middle is (540, 960). The item being dragged is
 * held in a static field, which the constructor clears before each test. Results are read from the
 * order of children, from positions and from a list of words that callbacks fill.
 */
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class DragTests : ScreenTest
{
    readonly Rectangle shelf, bag;
    readonly List<string> heard = new();

    public DragTests()
    {
        Draggable.curDraggable = null;
        shelf = Add<Rectangle>("shelf", canvas);
        bag = Add<Rectangle>("bag", canvas);
    }

    T Item<T>(string name, Rectangle parent, float x) where T : Draggable
    {
        T item = Add<Image>(name, parent, x).gameObject.AddComponent<T>();
        // The item's name is what a target's onAccept receives as data.
        item.getUserData = () => name;
        return item;
    }

    /// <summary>
    /// The direct children in sibling order, so a check also sees whether an item came back to its
    /// old place in the row.
    /// </summary>
    static string Names(Transform parent) => string.Join(" ", parent.Select(t => t.name));

    [Fact]
    public void An_item_returns_swaps_or_lands()
    {
        Draggable a = Item<Draggable>("a", shelf, -200), b = Item<Draggable>("b", shelf, 0), c = Item<Draggable>("c", bag, 200);
        a.transform.localScale = new Vector3(0.5f, 0.5f, 0.5f);
        host.Step();

        Press(-200, 0);
        Point(-200, 300);
        Assert.Equal((a, "b"), (Draggable.curDraggable, Names(shelf)));
        // (540 - 200, 960 + 300): the item is centred on the finger. It has left the shelf
        // meanwhile, hence only b in the names.
        Assert.Equal(new Vector3(340, 1260), a.transform.position);
        Release(-200, 300);
        Assert.Equal((null, "a b", 0.5f), (Draggable.curDraggable, Names(shelf), a.transform.localScale.x));
        // An item that comes home is set to the middle of its parent, not to where it lay. Tests
        // that go on dragging have to spread the items out again first.
        Assert.Equal(Vector3.zero, a.transform.localPosition);

        a.transform.localPosition = new Vector3(-200, 0, 0);
        c.onAccept = data => { heard.Add(data + " on c"); return true; };
        host.Step();
        Drag(-200, 0, 200, 0);
        // On acceptance the two change places: c takes the first place on the shelf that a had,
        // and a goes into the bag.
        Assert.Equal(("a on c", "c b", "a"), (heard.Single(), Names(shelf), Names(bag)));
        Assert.Equal((Vector3.zero, Vector3.zero), (a.transform.localPosition, c.transform.localPosition));

        var zone = Add<Image>("zone", canvas, 0, 400).gameObject.AddComponent<DropZone>();
        zone.onAccept = data => (string)data == "b";
        (a.transform.localPosition, b.transform.localPosition, c.transform.localPosition) = (new(200, 0, 0), Vector3.zero, new(-200, 0, 0));
        host.Step();
        Drag(0, 0, 0, 400);
        // The zone accepts only b, so a goes back to its bag.
        Drag(200, 0, 30, 400);
        Assert.Equal(("c", "a", "b"), (Names(shelf), Names(bag), Names(zone.transform)));
    }

    [Fact]
    public void An_item_lies_in_a_turned_slot_as_it_did_before()
    {
        shelf.localEulerAngles = new Vector3(0, 0, 30);
        Draggable a = Item<Draggable>("a", shelf, 0);
        host.Step();
        Drag(0, 0, 0, 300);
        // Leaving the turned shelf and coming back must not leave the turn of 30 degrees in the
        // item's own rotation.
        Assert.Equal((0, shelf), (MathF.Round(a.transform.localEulerAngles.z), a.transform.parent));
    }

    [Fact]
    public void Refused_and_broken_off_drags_leave_everything_in_place()
    {
        Draggable a = Item<Draggable>("a", shelf, -200), b = Item<Draggable>("b", shelf, 0);
        a.onBeginDrag = () => heard.Add("begin");
        a.getDragEnable = () => false;
        host.Step();
        Drag(-200, 0, 0, 300);
        Assert.Equal((0, "a b", false), (heard.Count, Names(shelf), a.IsDragEnable()));

        Press(0, 0);
        Point(0, 300);
        // A second finger.
        a.getDragEnable = null;
        // Called directly to stand for another finger. While b is being dragged, a may not start,
        // although nothing forbids it by itself any more.
        a.OnBeginDrag(new PointerEvent());
        Assert.Equal((b, false), (Draggable.curDraggable, a.IsDragEnable()));
        // Cancelling an item that isn't the dragged one does nothing, so b is still away from the
        // shelf. With null, whatever is being dragged goes home.
        Draggable.CancelDragging(a);
        Assert.Equal("a", Names(shelf));
        Draggable.CancelDragging(null);
        Assert.Equal((null, "a b"), (Draggable.curDraggable, Names(shelf)));
        // The finger goes on without the item.
        Point(0, 200);
        Assert.Equal(Vector3.zero, b.transform.localPosition);
        a.onAccept = _ => true;
        // The drop still reaches a, which now accepts, so the two change places.
        Release(-200, 0);
        Assert.Equal("b a", Names(shelf));
    }

    [Fact]
    public void A_drag_ends_though_the_functions_that_hear_of_it_fail()
    {
        Draggable a = Item<Draggable>("a", shelf, -200);
        a.onBeginDrag = () => throw new InvalidOperationException("begin");
        a.onEndDrag = () => throw new InvalidOperationException("end");
        host.Step();
        Press(-200, 0);
        Point(-200, 300);
        Assert.Equal(a, Draggable.curDraggable);
        // Both callbacks throw, yet the drag has to begin, bring the item home and clear the
        // static field. Otherwise no other item could be dragged afterwards.
        Release(-200, 300);
        Assert.Equal((null, "a"), (Draggable.curDraggable, Names(shelf)));
        Expect("begin");
        Expect("end");

        // A question that fails counts as a no. The item now lies in the middle, where its last
        // drag left it, so the next drag starts there.
        a.getDragEnable = () => throw new InvalidOperationException("question");
        host.Step();
        Drag(0, 0, 0, 300);
        Expect("question");
        Assert.False(a.IsDragEnable());
    }

    [Fact]
    public void An_item_whose_screen_closes_under_the_finger_is_back_when_it_opens()
    {
        Draggable item = Item<Draggable>("a", shelf, -200), picture = Item<DraggableImage>("b", shelf, 0);
        host.Step();
        foreach (Draggable dragged in new[] { item, picture })
        {
            float x = dragged.transform.localPosition.x;
            Press(x, 0);
            Point(x, 300);
            Assert.Equal(dragged, Draggable.curDraggable);
            // The release then comes while the canvas is inactive, so the drag can't rely on it to
            // end. Closing the screen has to bring the item home and remove a picture's copy.
            canvas.gameObject.SetActive(false);
            Release(x, 300);
            canvas.gameObject.SetActive(true);
            host.Step();
            Assert.Equal((null, "a b", 0f), (Draggable.curDraggable, Names(shelf), dragged.transform.localPosition.y));
            Assert.Null(GameObject.Find("b_drag_replace"));
        }
    }

    [Fact]
    public void A_picture_sends_a_copy()
    {
        var item = Item<DraggableImage>("a", shelf, 0);
        host.Step();
        Press(0, 0);
        Point(50, 300);
        // The copy follows the finger to (540 + 50, 960 + 300) while the item itself stays in its
        // place.
        Assert.Equal(new Vector3(590, 1260), GameObject.Find("a_drag_replace").transform.position);
        Assert.Equal(Vector3.zero, item.transform.localPosition);
        Release(50, 300);
        Assert.Null(GameObject.Find("a_drag_replace"));

        var other = Item<Draggable>("b", bag, 200);
        other.onAccept = _ => true;
        host.Step();
        Drag(0, 0, 200, 0);
        // On acceptance the item itself moves, not its copy.
        Assert.Equal(("b", "a"), (Names(shelf), Names(bag)));
    }

    [Fact]
    public void A_picture_follows_the_finger_before_a_camera()
    {
        var eye = new GameObject("Eye").AddComponent<Camera>();
        (eye.orthographic, eye.transform.position) = (true, new Vector3(0, 0, -10));
        (canvas.mode, canvas.worldCamera) = (CanvasMode.Camera, eye);
        Item<DraggableImage>("a", shelf, 0);
        host.Step();
        Press(0, 0);
        Point(50, 300);
        // Before a camera, world positions are no longer screen pixels, so the copy's place is
        // turned back into pixels before it is compared with 960 + 300.
        Assert.Equal(1260, eye.WorldToScreenPoint(GameObject.Find("a_drag_replace").transform.position).y, 0.1f);
    }

    [Fact]
    public void Drags_are_told_as_they_come()
    {
        var transmit = Add<Image>("area", canvas).gameObject.AddComponent<DragInforTransmit>();
        transmit.onBeginDrag.AddListener(_ => heard.Add("begin"));
        transmit.onDrag.AddListener(_ => heard.Add("drag"));
        transmit.onEndDrag.AddListener(_ => heard.Add("end"));
        var drag = transmit.gameObject.AddComponent<Ostrel.UI.Drag>();
        drag.onDrag = point => heard.Add(point.x.ToString("0"));
        host.Step();
        Drag(0, 0, 30, 0);
        // 570 is the finger's place in screen pixels, 540 + 30. The whole order across both
        // components is compared, so a callback moved earlier or later breaks this.
        Assert.Equal("drag begin drag 570 end end", string.Join(" ", heard));
    }

    [Fact]
    public void A_knob_stays_in_its_circle_and_springs_back()
    {
        var ground = Add<Image>("ground", canvas, 0, 0, 200, 200);
        var knob = Add<Image>("knob", ground).gameObject.AddComponent<DragOnScreen>();
        (knob.radius, knob.sensitive) = (0.25f, 2);
        Vector2 told = default;
        knob.onDrag.AddListener(way => told = way);
        knob.onEndDrag.AddListener(() => heard.Add("end"));
        host.Step();
        Press(0, 0);
        Point(540, 0);
        // The radius is a share of the screen's width: 1080 * 0.25 = 270. The finger is 540 away,
        // so the knob stops at the rim and the told vector at length 1.
        Assert.Equal((new Vector3(270, 0), new Vector2(1, 0)), (knob.transform.localPosition, told));
        // Another pointer, at the middle of the screen. If the knob listened to it, it would jump
        // back to 0.
        knob.OnDrag(new PointerEvent { id = -2, position = new Vector2(540, 960) });
        Assert.Equal(270, knob.transform.localPosition.x);
        Release(540, 0);
        Assert.Equal((Vector3.zero, "end"), (knob.transform.localPosition, heard.Single()));
    }

    [Fact]
    public void A_handle_moves_its_panel_to_the_front()
    {
        Image panel = Add<Image>("panel", canvas, 0, 0, 400, 400), other = Add<Image>("other", canvas, 0, -400);
        var handle = Add<Image>("handle", panel, 0, 150).gameObject.AddComponent<DragUIController>();
        handle.targetObject = panel.rectangle;
        host.Step();
        Drag(10, 160, 110, 60);
        // The panel moves by the finger's way, (100, -100). The finger took hold off the handle's
        // middle, so a panel that jumped to the finger would end elsewhere.
        Assert.Equal(new Vector3(100, -100), panel.transform.localPosition);
        Assert.True(panel.transform.siblingIndex > other.transform.siblingIndex);
        // Starts on the panel but below its handle, which now lies at (100, 50), so nothing moves.
        Drag(100, -100, 0, 0);
        Assert.Equal(new Vector3(100, -100), panel.transform.localPosition);
    }

    [Fact]
    public void Swipes_begin_beside_the_interface_and_away_from_the_left_edge()
    {
        var swipe = new GameObject("swipe").AddComponent<SwipeOnScreen>();
        Vector2 told = default;
        swipe.onMove += way => told = way;
        swipe.onMoveEnd += _ => heard.Add("end");
        Add<Image>("wall", canvas, 400);
        host.Step();
        // Starts at screen x 240, which still counts as the left edge; the next drag starts on the
        // wall. Neither may tell anything, not even an end.
        Drag(-300, 0, 0, 0);
        Drag(400, 0, 0, 0);
        Assert.Equal((default, 0), (told, heard.Count));
        // A way of 54 units, a twentieth of the screen's width, is told as 0.5.
        Drag(0, 0, 54, 0);
        Assert.Equal((new Vector2(0.5f, 0), "end"), (told, heard.Single()));

        // A second finger, on the wall.
        told = default;
        // The first finger is down at the left edge, where no swipe begins. The second lands on
        // the wall at 540 + 400 = 940 and slides off it, which must not start one either.
        Press(-400, 0);
        foreach ((InputEvent.Kind kind, float x) in new[] { (InputEvent.Kind.FingerDown, 940f), (InputEvent.Kind.FingerMove, 700), (InputEvent.Kind.FingerUp, 700) })
        {
            Input.Inject(new(kind, new Vector2(x, 960), 1));
            host.Step();
        }
        Release(-400, 0);
        Assert.Equal((default, 1), (told, heard.Count));

        var zoomer = Add<Zoomer>("map", canvas, 100, 0);
        zoomer.onZoom = (point, step) => heard.Add(point.x + " " + step);
        Point(150, 0);
        Input.Inject(new(InputEvent.Kind.Wheel, new Vector2(0, 1)));
        host.Step(2);
        // The point is measured from the map's own middle: 150 - 100 = 50.
        Assert.Equal("50 1", heard[^1]);
        // One end from the swipe and one zoom: a turn of the wheel is told once, though two frames
        // passed.
        Assert.Equal(2, heard.Count);
    }
}
