/*
 * Builds package items in memory, shows them as windows and screens, and checks size, stacking and
 * callbacks. Window tests go through UiRoot.Instance, whose children lie in drawing order, and the
 * test windows write their callbacks into one shared list. Screen tests use ViewStack.Instance,
 * which hands out the sorting orders. Both are shared objects, so the order of showing, hiding and
 * cleaning within a test decides the numbers expected.
 */
using ZizedOzoziru.QoppCore;
using ZizedOzoziru.UiKit;

namespace YebCore.Tests.QoppCore;

public class WindowTests : PackageTest
{
    class Window(string item, List<string> told) : WindowBase("A", item)
    {
        protected override void DoInit() => told.Add("init " + mItemName);
        protected override void OnShown() => told.Add("shown " + mItemName);
        protected override void OnHide() => told.Add("hidden " + mItemName);
    }

    readonly List<string> told = new();

    [Fact]
    public void A_window_fills_the_screen_and_finds_its_parts_by_name()
    {
        // Two children share the name m_btn with sizes 10 and 20, so the size found later tells
        // which one the search returns.
        GameObject item = Item("ui://A/Shop", 300, 200, Element("Com_FullScreen", 10, 10), Element("m_btn", 10, 10), Element("title", 10, 10), Element("m_btn", 20, 20));
        var parts = item.GetComponent<PackageItem>();
        // One clip serves both as controller pages and as transition: it stretches the title from
        // 1 to 3 over one second.
        var pages = new Clip { length = 1, tracks = [new() { path = "title", field = "scale.x", curve = Curve.Linear(0, 1, 1, 3) }] };
        parts.controllers.Add(new UiController { name = "page", pages = pages });
        parts.transitions.Add(new UiTransition { name = "open", clip = pages });
        a.items.Add(item);
        UiRoot.Instance.SetContentScale(540, 960);

        var window = new Window("Shop", told);
        window.ShowWnd();
        window.ShowWnd();
        // Showing a window twice initialises it once but reports it shown both times.
        Assert.Equal(["init Shop", "shown Shop", "shown Shop"], told);
        Assert.Equal((new Vector2(540, 960), new Vector2(540, 960), new Vector2(540, 960)), (window.size, window.contentPane.size, window.contentPane.GetChild("Com_FullScreen").size));
        Assert.Equal(10, window.FindObject("m_btn").size.x);
        // The title exists, as GetChild proves below, yet FindObject does not return it.
        Assert.Null(window.FindObject("title"));

        UiObject title = window.contentPane.GetChild("title");
        window.FindController("page").selectedIndex = 1;
        // Page 1 shows the clip as it stands at time 1, where the curve has reached 3.
        Assert.Equal(3, title.rectangle.localScale.x);
        window.FindTransition("open").Play(() => told.Add("open"));
        host.Step(30);
        // Half of the one-second clip has run: 1 + (3 - 1) * 0.5 = 2, compared to one decimal
        // because steps may not land exactly there.
        Assert.Equal(2, title.rectangle.localScale.x, 1);
        host.Step(40);
        Assert.Equal("open", told[^1]);
        // Passes only if the call returns false and also leaves the width at zero.
        Assert.False(window.GetDeviceScreenInfo(out float width) || width != 0);

        // Two pixels a unit; y counts down from above.
        Assert.Equal(new Vector2(270, 480), window.position);
        // In units the point is (270, 475). The button of 10 by 10 is centred on (270, 480), so
        // its upper left corner is (265, 475) and the difference is (5, 0).
        Assert.Equal(new Vector2(5, 0), window.FindObject("m_btn").GlobalToLocal(new Vector2(540, 950)));
        var camera = new GameObject("camera").AddComponent<Camera>();
        // The camera counts y from below, so its corner (0, 0) comes out at the bottom of the 960
        // units.
        Assert.True((ParseUtil.World2UiKitObjPoint(camera, camera.ScreenToWorldPoint(new Vector3(0, 0, 5)), null) - new Vector2(0, 960)).magnitude < 0.1f);
    }

    [Fact]
    public void Windows_lie_in_order_and_a_modal_one_darkens_those_below()
    {
        a.items.AddRange([Item("ui://A/Low", 10, 10), Item("ui://A/High", 10, 10)]);
        Window low = new("Low", told), high = new("High", told) { modal = true, mIsFullScreen = false };
        high.ShowWnd();
        low.ShowWnd();
        // Names the active children of the root from the lowest to the topmost; hidden windows and
        // a hidden dark layer drop out.
        string Order() => string.Join(" ", Enumerable.Range(0, UiRoot.Instance.rectangle.childCount).Select(i => UiRoot.Instance.rectangle.GetChild(i))
            .Where(child => child.gameObject.activeSelf).Select(child => child.name == "ModalLayer" ? "dark" : child == low.rectangle ? "low" : "high"));
        Assert.Equal("dark high low", Order());
        high.ShowWnd();
        // Showing a visible window again lifts it to the top, and the dark layer moves with it to
        // lie just beneath.
        Assert.Equal("low dark high", Order());
        high.Hide();
        Assert.Equal("low", Order());
        UiRoot.Instance.CloseAllWindows();
        Assert.Equal("hidden Low", told[^1]);
        Assert.Equal("", Order());

        UiRoot.Reset();
        Assert.True(low.isDisposed);
        Assert.False(UiRoot.Instance.isDisposed);
    }

    [Fact]
    public void Screens_are_stacked_above_the_highest_one()
    {
        ViewBase Push(int order)
        {
            var view = new GameObject("view", typeof(Canvas)).AddComponent<ViewBase>();
            // ShowToTop replaces this order: the first view asks for 10 and gets 1.
            view.canvas.sortingOrder = order;
            view.ShowToTop();
            return view;
        }
        ViewBase first = Push(10), second = Push(0), third = Push(0);
        Assert.Equal((1, 2, 3), (first.canvas.sortingOrder, second.canvas.sortingOrder, third.canvas.sortingOrder));
        second.Remove();
        // The gap left by the second view is not filled; the highest order is still 3, so the next
        // view gets 4.
        Assert.Equal(4, Push(0).canvas.sortingOrder);
        ViewStack.Instance.Clean();
        Assert.Equal(1, Push(0).canvas.sortingOrder);
        ViewStack.Instance.Clean();
        Assert.Null(ViewStack.Instance.LoadView("none"));
    }
}
