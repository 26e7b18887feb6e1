/*
 * Checks how the event system turns pointer input into hover, press, click, drag, drop and wheel
 * calls, and which object gets them. Each test adds images to the canvas, hangs teller components
 * on them, moves the pointer and compares what Heard returns. Heard also empties the journal, so
 * each comparison covers only what came since the last one. Images appear in hits only after a
 * step has given them a depth, which is why the tests step the host before they point. Further
 * fingers and a lost focus are injected as raw input events.
 */
namespace Engine.Tests;

public class EventTests : PointerTest
{
    [Fact]
    public void HoverLeavesUpwardsAndEntersDownwards()
    {
        Image panel = Add<Image>("panel", canvas, 0, 0, 400, 400), a = Add<Image>("a", panel, -100), b = Add<Image>("b", panel, 100), b1 = Add<Image>("b1", b);
        foreach (Image image in new[] { panel, a, b, b1 }) image.gameObject.AddComponent<HoverTeller>();
        host.Step();
        Point(-100, 0);
        Assert.Equal("panel.enter a.enter", Heard());
        Point(100, 0);
        // Only the branch that differs is told. The panel holds both a and b, so it hears neither
        // exit nor enter.
        Assert.Equal("a.exit b.enter b1.enter", Heard());
        b1.raycastTarget = false;
        // The pointer has not moved; the step alone finds that b1 no longer takes rays.
        host.Step();
        Assert.Equal("b1.exit", Heard());
        Point(0, 500);
        Assert.Equal("b.exit panel.exit", Heard());
    }

    [Fact]
    public void APressEndsInUpClickDropAndEndOfDrag()
    {
        Image item = Add<Image>("item", canvas, -200), slot = Add<Image>("slot", canvas, 200);
        item.gameObject.AddComponent<PressTeller>();
        item.gameObject.AddComponent<ClickTeller>();
        item.gameObject.AddComponent<DragTeller>();
        slot.gameObject.AddComponent<DropTeller>();
        host.Step();
        Press(-200, 0);
        Point(-195, 0);
        Point(-190, 0);
        // The pointer is 10 pixels from where it was pressed, which is not yet a drag.
        Assert.Equal("item.down item.potential", Heard());
        Point(-189, 0);
        // The eleventh pixel begins the drag. Three steps with the pointer at rest add no further
        // drag calls.
        host.Step(3);
        Assert.Equal("item.begin item.drag", Heard());
        // A drag of the pressed object itself keeps the click.
        Release(-189, 0);
        Assert.Equal("item.up item.click1 item.end", Heard());
        host.StepSeconds(0.4);
        Drag(-200, 0, 200, 0);
        // Released over another object, the item gets no click. The drop comes after the up and
        // before the end of the drag, so a drop handler runs while the drag is still open.
        Assert.Equal("item.down item.potential item.begin item.drag item.up slot.drop:item item.end", Heard());
        // With a threshold that cannot be reached no drag begins, so neither drop nor end follows,
        // and a release over the slot is no click either.
        events.dragThreshold = int.MaxValue;
        Drag(-200, 0, 200, 0);
        Assert.Equal("item.down item.potential item.up", Heard());
    }

    /// <summary>
    /// Stands for a game that polls Input in its Update. It runs inside a PlayScope, so it shows
    /// what a game is given, not what the client itself sees.
    /// </summary>
    class Watcher : Component
    {
        public readonly List<string> seen = new();
        public override void Update()
        {
            // Mouse and touch share one entry, so a press that shows up as both in the same update
            // counts once. The count is tested before GetTouch(0), which is then asked only when
            // there is a touch.
            if (Input.GetMouseButtonDown(0) || Input.touchCount > 0 && Input.GetTouch(0).phase == TouchPhase.Began) seen.Add("down");
            if (Input.GetMouseButtonUp(0)) seen.Add("up");
        }
    }

    [Fact]
    public void AGameDoesNotSeeTheFingerOnTheClientsOwnElementsNorTheOneThatBeganIt()
    {
        Image card = Add<Image>("card", canvas, 0, 0, 200, 200);
        card.gameObject.AddComponent<PressTeller>();
        var game = new PlayScope("balls");
        game.Begin();
        Watcher watcher = null;
        game.Run(() => watcher = new GameObject("watcher").AddComponent<Watcher>());
        host.Step();
        Click(0, 0);
        Assert.Equal(("card.down card.up", 0), (Heard(), watcher.seen.Count));
        Click(300, 0);
        Assert.Equal(["down", "up"], watcher.seen);
        Press(300, 0);
        // Hides the rest of this press: the game has seen its down but gets no up. The next click
        // reaches it whole again, so a game must not count on an up for each down.
        Input.KeepFromGames();
        Release(300, 0);
        Assert.Equal(["down", "up", "down"], watcher.seen);
        Click(300, 0);
        Assert.Equal(["down", "up", "down", "down", "up"], watcher.seen);
        game.End();
    }

    /// <summary>
    /// GiveWaitingFinger hands over a finger that is down and belongs to no element. It does
    /// nothing while no finger is down, while another element holds it, or after KeepFromGames has
    /// claimed the press.
    /// </summary>
    [Fact]
    public void AnElementThatComesTooLateGetsTheFingerThatWaits()
    {
        Image a = Add<Image>("a", canvas), stick = Add<Image>("stick", canvas, 300);
        a.gameObject.AddComponent<PressTeller>();
        stick.gameObject.AddComponent<PressTeller>();
        stick.gameObject.AddComponent<DragTeller>();
        host.Step();
        void Give() => EventSystem.GiveWaitingFinger(stick.gameObject);
        Give();
        Press(0, 0);
        Give();
        Release(0, 0);
        Assert.Equal("a.down a.up", Heard());
        // Pixel offset (0, 300) lies on neither image, so this finger waits. It moves 50 before it
        // is given, and the stick still gets the whole sequence from down to drag.
        Press(0, 300);
        Point(0, 350);
        Give();
        Release(0, 350);
        Assert.Equal("stick.down stick.potential stick.begin stick.drag stick.up stick.end", Heard());
        // The tap that began the level.
        Press(0, 300);
        Input.KeepFromGames();
        Give();
        Release(0, 300);
        Assert.Equal("", Heard());
    }

    /// <summary>
    /// With FurtherFingers on it the stick answers finger 1 while the first pointer holds the
    /// button. The image "other" lacks that component and hears nothing of finger 2.
    /// </summary>
    [Fact]
    public void AControlThatIsHeldBesideAnotherHearsAllFingers()
    {
        Image button = Add<Image>("button", canvas), stick = Add<Image>("stick", canvas, 300), other = Add<Image>("other", canvas, -300);
        foreach (Image image in new[] { button, stick, other }) image.gameObject.AddComponent<PressTeller>();
        stick.gameObject.AddComponent<DragTeller>();
        stick.gameObject.AddComponent<FurtherFingers>();
        host.Step();
        void Finger(InputEvent.Kind kind, float x, int finger = 1)
        {
            Input.Inject(new(kind, new(540 + x, 960), finger));
            host.Step();
        }
        Press(0, 0);
        Finger(InputEvent.Kind.FingerDown, 300);
        Finger(InputEvent.Kind.FingerDown, -300, 2);
        // Moves 30 pixels, enough to begin a drag. The button's release afterwards must not end
        // it.
        Finger(InputEvent.Kind.FingerMove, 330);
        Release(0, 0);
        Assert.Equal("button.down stick.down stick.potential stick.begin stick.drag button.up", Heard());
        Finger(InputEvent.Kind.FingerUp, 330);
        Assert.Equal("stick.up stick.end", Heard());
        Finger(InputEvent.Kind.FingerDown, 300);
        // The window loses its focus.
        Input.Inject(new(InputEvent.Kind.FocusLost));
        host.Step();
        // The finger had not moved, so the drag was only potential: the lost focus brings an up
        // but no end.
        Assert.Equal("stick.down stick.potential stick.up", Heard());
    }

    /// <summary>
    /// The row has no drag handler, so the drag goes to the list above it. Once it begins, the row
    /// gets its up at once and no click, which keeps a scrolled list from pressing its rows.
    /// </summary>
    [Fact]
    public void ADragTakenFromAboveEndsThePress()
    {
        Image list = Add<Image>("list", canvas, 0, 0, 400, 400), row = Add<Image>("row", list);
        list.gameObject.AddComponent<DragTeller>();
        row.gameObject.AddComponent<PressTeller>();
        row.gameObject.AddComponent<ClickTeller>();
        host.Step();
        Drag(0, 0, 0, 30);
        Assert.Equal("row.down list.potential list.begin row.up list.drag list.end", Heard());
        // Without movement the list hears only of a potential drag, and the row keeps its click.
        Click(0, 0);
        Assert.Equal("row.down list.potential row.up row.click1", Heard());
    }

    [Fact]
    public void ClicksCountUpOnOneObjectInQuickSuccession()
    {
        Image a = Add<Image>("a", canvas), b = Add<Image>("b", canvas, 200);
        a.gameObject.AddComponent<ClickTeller>();
        b.gameObject.AddComponent<ClickTeller>();
        host.Step();
        // Game time stands still from here, so the pause that ends a series must be measured in
        // real time.
        Clock.timeScale = 0;
        Click(0, 0);
        Click(0, 0);
        Click(200, 0);
        Click(0, 0);
        host.StepSeconds(0.3);
        Click(0, 0);
        // The click on b breaks the series, so a starts again at 1. After 0.3 seconds the last
        // click counts as 1 too.
        Assert.Equal("a.click1 a.click2 b.click1 a.click1 a.click1", Heard());
        // Released elsewhere, on a right button, or broken off by a lost window.
        Press(0, 0);
        Release(200, 0);
        Press(0, 0);
        Input.Inject(new(InputEvent.Kind.FocusLost));
        host.Step();
        Assert.Equal("", Heard());
    }

    [Fact]
    public void OneFailingHandlerDoesNotStopTheOthers()
    {
        Image a = Add<Image>("a", canvas);
        // The button is added before the teller, so its exception comes up while the same click
        // still has a handler to reach.
        a.gameObject.AddComponent<Button>().onClick.AddListener(() => throw new System.Exception("on purpose"));
        a.gameObject.AddComponent<ClickTeller>();
        host.Step();
        Click(0, 0);
        Expect("on purpose");
        Assert.Equal("a.click1", Heard());
    }

    /// <summary>
    /// Fails when the raycasters are put in order, before it could offer a hit of its own.
    /// </summary>
    sealed class Unsorted : CanvasRaycaster
    {
        public override int sortOrderPriority => throw new System.Exception("no order");
    }

    [Fact]
    public void ARaycasterThatFailsLeavesTheOthersTheirClicks()
    {
        Add<Image>("a", canvas).gameObject.AddComponent<ClickTeller>();
        Add<Image>("b", new GameObject("Canvas", typeof(Canvas), typeof(Unsorted)).transform);
        host.Step();
        Click(0, 0);
        Assert.Equal("a.click1", Heard());
        // Takes the provoked errors out of the collected list. Their number is left open, but
        // there must be at least one.
        Assert.NotEqual(0, errors.RemoveAll(e => e.Contains("no order")));
    }

    [Fact]
    public void TheEventSystemAnswersWhetherThePointerIsOverTheInterface()
    {
        Image a = Add<Image>("a", canvas);
        a.gameObject.AddComponent<PressTeller>();
        host.Step();
        Point(0, 0);
        Assert.True(events.IsPointerOver() && events.IsPointerOver(0) && !events.IsPointerOver(-1));
        Press(0, 0);
        events.enabled = false;
        // Throws away what the press told, so that the next comparison holds only what comes while
        // the system is off.
        Heard();
        Assert.False(events.IsPointerOver());
        Assert.Null(EventSystem.current);
        Release(500, 0);
        Assert.Equal("", Heard());
        // The release that it missed is told when it works again.
        events.enabled = true;
        host.Step();
        Assert.Equal("a.up", Heard());
        var found = new List<PointerHit>();
        events.RaycastAll(new PointerEvent { position = new Vector2(540, 960) }, found);
        Assert.Equal(a.gameObject, found.Single().gameObject);
    }

    [Fact]
    public void WheelAndTriggersReachTheNearestHandler()
    {
        Image outer = Add<Image>("outer", canvas, 0, 0, 400, 400), inner = Add<Image>("inner", outer);
        outer.gameObject.AddComponent<DropTeller>();
        int downs = 0;
        // Adds 100 if the pressed object is not yet set when the handler runs, so a sum of 1
        // proves both a single call and the right object.
        inner.gameObject.AddComponent<EventTrigger>().Add(Callback.OnPointerDown, e => downs += ((PointerEvent)e).pressed == inner.gameObject ? 1 : 100);
        host.Step();
        Point(0, 0);
        // The inner image lies under the pointer but takes no scrolling, so the event climbs to
        // its parent.
        Input.Inject(new(InputEvent.Kind.Wheel, new Vector2(0, -1)));
        host.Step();
        Assert.Equal("outer.scroll-100", Heard());
        Press(0, 0);
        Assert.Equal(1, downs);
    }

    /// <summary>
    /// Lets rays through only right of the screen's middle, at pixel 540.
    /// </summary>
    public class HoleFilter : Component, IRaycastFilter
    {
        public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => sp.x > 540;
    }

    [Fact]
    public void HitsFollowDrawingOrderMasksGroupsAndFilters()
    {
        Image low = Add<Image>("low", canvas, 0, 0, 400, 400), high = Add<Image>("high", canvas, 0, 0, 200, 200);
        // Gives the name of the first hit, or an empty text for none. The default of 10 lies on
        // the side that HoleFilter admits, and -10 on the one it refuses.
        string Top(float x = 10) { var all = new List<PointerHit>(); events.RaycastAll(new PointerEvent { position = new Vector2(540 + x, 960) }, all); return all.Count == 0 ? "" : all[0].gameObject.name; }
        Assert.Equal("", Top()); // Nothing has a depth before the first update.
        host.Step();
        Assert.Equal("high", Top());
        low.transform.SetAsLastSibling();
        host.Step();
        Assert.Equal("low", Top());
        low.transform.SetAsFirstSibling();

        var group = high.gameObject.AddComponent<CanvasGroup>();
        group.blocksRaycasts = false;
        host.Step();
        Assert.Equal("low", Top());
        group.blocksRaycasts = true;
        // Turned around, the image shows its back, which is skipped while ignoreReversed holds. No
        // step is needed in between, as the test uses the transform as it stands.
        high.transform.localRotation = Rotation.Euler(0, 180, 0);
        Assert.Equal("low", Top());
        canvas.GetComponent<CanvasRaycaster>().ignoreReversed = false;
        Assert.Equal("high", Top());
        // Scaled to nothing, it cannot be hit even with its back allowed.
        high.transform.localScale = Vector3.zero;
        Assert.Equal("low", Top());
        high.transform.localScale = Vector3.one;
        high.transform.localRotation = Rotation.identity;

        Rectangle hole = Add<Rectangle>("hole", canvas);
        hole.gameObject.AddComponent<HoleFilter>();
        high.transform.SetParent(hole);
        host.Step();
        // The filter sits on the parent and still holds for the child.
        Assert.Equal("low", Top(-10));
        Assert.Equal("high", Top());
        // A canvas that sorts alone stands outside filters, but not outside groups.
        high.gameObject.AddComponent<Canvas>().overrideSorting = true;
        high.gameObject.AddComponent<CanvasRaycaster>();
        high.GetComponent<Canvas>().sortingOrder = 1;
        host.Step();
        Assert.Equal("high", Top(-10));
        hole.gameObject.AddComponent<CanvasGroup>().blocksRaycasts = false;
        Assert.Equal("low", Top(-10));

        // Of two overlays the one in the upper sorting layer is on top, though the other is newer.
        canvas.sortingLayerID = SortingLayers.Number("Top");
        var newer = new GameObject("newer", typeof(Canvas), typeof(CanvasRaycaster));
        // Large enough to lie under the tested point, so only the sorting layer can keep it
        // behind.
        Add<Image>("behind", newer.GetComponent<Canvas>(), 0, 0, 2000, 2000);
        host.Step();
        Assert.Equal("low", Top(-10));
    }
}
