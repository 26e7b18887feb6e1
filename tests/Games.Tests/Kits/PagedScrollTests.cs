/*
 * Checks where a paged scroll comes to rest after a drag and how its button behaves at the last
 * page. Make builds canvas, view and content by hand and then lets the scroll work out its page
 * positions. The test sets the scroll position itself between the drag callbacks, so no pointer is
 * needed.
 */
using Engine.Testing;
using RiveraDazo.Kits;

namespace Games.Tests.Kits;

public class PagedScrollTests : EngineTest
{
    class Pages : PagedScroll
    {
        public Pages() => sensitivity = 0.03f;
    }

    /// <summary>A window of 100 onto pages of 100.</summary>
    static Pages Make(int pages)
    {
        var canvas = new GameObject("canvas", typeof(Canvas));
        var view = new GameObject("view", typeof(ScrollView), typeof(Pages));
        view.transform.SetParent(canvas.transform, false);
        var content = new GameObject("content", typeof(Rectangle));
        content.transform.SetParent(view.transform, false);
        ((Rectangle)view.transform).sizeDelta = new Vector2(100, 100);
        ((Rectangle)content.transform).sizeDelta = new Vector2(100 * pages, 100);
        for (int i = 0; i < pages; i++) new GameObject("page" + i, typeof(Rectangle)).transform.SetParent(content.transform, false);
        view.GetComponent<ScrollView>().content = (Rectangle)content.transform;
        var scroll = view.GetComponent<Pages>();
        scroll.listItem = content;
        // Comes last, once the content and its pages are in place: four pages give 0, 1/3, 2/3 and
        // 1.
        scroll.ListPageValueInit();
        return scroll;
    }

    [Fact]
    public void A_drag_ends_on_the_nearest_page_and_buttons_stop_at_the_ends()
    {
        Pages scroll = Make(4);
        Assert.Equal([0, 1 / 3f, 2 / 3f, 1], scroll.listPageValue);
        scroll.sRect.horizontalNormalizedPosition = 0.3f;
        scroll.OnBeginDrag(null);
        // Just short of 0.5, the middle between pages 1 and 2, so position alone would choose page
        // 1.
        scroll.sRect.horizontalNormalizedPosition = 0.49f;
        scroll.OnEndDrag(null);
        // The push in the drag's direction decides it.
        Assert.Equal(2, scroll.nowindex);
        host.Step(120);
        Assert.Equal(2 / 3f, scroll.sRect.horizontalNormalizedPosition, 0.01f);
        // The first press goes from page 2 to 3; the other two change nothing.
        for (int i = 0; i < 3; i++) scroll.BtnRightGo();
        Assert.Equal(3, scroll.nowindex);

        Pages single = Make(1);
        single.BtnRightGo();
        Assert.Equal((0, 0f), (single.nowindex, single.m_targetPos));
    }
}
