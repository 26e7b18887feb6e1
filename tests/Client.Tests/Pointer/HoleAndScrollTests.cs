/*
 * Checks that touches and drags reach the right receiver where interface parts overlap: a guide
 * with a hole, a mask that cuts a hole, a pager and a list inside another list. Listeners write to
 * the shared list heard, which the asserts read afterwards. Pointer coordinates count from the
 * middle of the canvas, and host.Step runs before them so that new or changed parts take effect.
 */
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class HoleAndScrollTests : ScreenTest
{
    readonly List<string> heard = new();

    Image Clickable(string name, Component parent, float x)
    {
        var image = Add<Image>(name, parent, x);
        EventTriggerListener.Get(image.gameObject).onClick += o => heard.Add(o.name);
        return image;
    }

    [Fact]
    public void A_guide_lets_touches_through_at_its_target_only()
    {
        Image target = Clickable("target", canvas, 100);
        Clickable("other", canvas, -100);
        var hole = Add<UIMakeHole>("dark", canvas, 0, 0, 1080, 1920);
        host.Step();
        // No target is set yet, so the dark sheet must swallow this click; otherwise heard would
        // hold "target" twice below.
        Click(100, 0);
        hole.SetArrow(target.rectangle);
        host.Step();
        Click(100, 0);
        Click(-100, 0);
        Assert.Equal(["target"], heard);
        // The hole's right edge is the target's place, 100, plus half its width, 50. Corners on
        // the sheet's own right edge, at 540, count as 0 so that they don't hide the edge of the
        // hole.
        Assert.Equal((16, 150f), (hole.drawnMesh.vertexCount, hole.drawnMesh.vertices.Max(v => v.x < 540 ? v.x : 0)));
        target.rectangle.anchoredPosition = new Vector2(200, 0);
        host.Step();
        Assert.Equal(250, hole.drawnMesh.vertices.Max(v => v.x < 540 ? v.x : 0));
        DestroyNow(target.gameObject);
        host.Step();
        Assert.Equal(0, hole.drawnMesh.vertices.Max(v => v.x < 540 ? v.x : 0));
    }

    [Fact]
    public void A_hole_mask_keeps_touches_out_of_its_rectangle()
    {
        var mask = Add<Image>("mask", canvas, 0, 0, 200, 200).gameObject.AddComponent<HoleMask>();
        var dark = Add<HoleImage>("dark", mask, 0, 0, 800, 800);
        EventTriggerListener.Get(dark.gameObject).onClick += o => heard.Add(o.name);
        host.Step();
        // The middle lies in the mask's 200 by 200 rectangle, while 300 lies outside it but still
        // on the 800 wide image.
        Click(0, 0);
        Assert.Empty(heard);
        Click(300, 0);
        Assert.Single(heard);
        Assert.Equal((int)StencilCompare.NotEqual, dark.drawnMaterial.GetInt("_StencilComp"));
        mask.enabled = false;
        host.Step();
        Click(0, 0);
        Assert.Equal(2, heard.Count);
        Assert.Equal(dark.material, dark.drawnMaterial);
    }

    /// <summary>
    /// The targets are multiples of 103, the next one in the direction of the drag. From -250 a way
    /// of -100 leads to -350, between -309 and -412, so the target is -412; a way of 100 leads to
    /// -150 and on to -103.
    /// </summary>
    [Theory]
    [InlineData(-250, -100, -350, -412)]
    [InlineData(-250, -200, -450, -515)]
    [InlineData(-250, 100, -150, -103)]
    [InlineData(250, -100, 150, 103)]
    public void A_pager_tells_the_next_edge_of_a_page(float start, float way, float x, float target)
    {
        var view = Add<CScrollRect>("pages", canvas, 0, 0, 400, 400);
        view.gameObject.AddComponent<Image>();
        view.vertical = false;
        view.content = Add<Rectangle>("content", view, start, 0, 2000, 400);
        view.onEndDrag = (distance, at, to) => heard.Add(distance + " " + at + " " + to);
        host.Step();
        // The list moves from where the drag was noticed.
        Press(0, 0);
        Point(20, 0);
        Point(20 + way, 0);
        Release(20 + way, 0);
        Assert.Equal(way + " " + x + " " + target, heard.Single());
    }

    /// <summary>
    /// The inner list keeps a drag that is more vertical than horizontal; a tie goes to the outer
    /// one.
    /// </summary>
    [Theory]
    [InlineData(5, 40, true)]
    [InlineData(40, 5, false)]
    [InlineData(40, 40, false)]
    public void A_list_in_a_list_gives_away_what_goes_the_other_way(float x, float y, bool inner)
    {
        var outer = Add<ScrollView>("outer", canvas, 0, 0, 400, 400);
        outer.gameObject.AddComponent<Image>();
        outer.vertical = false;
        outer.content = Add<Rectangle>("wide", outer, 0, 0, 2000, 400);
        var list = Add<VHScrollRect>("inner", outer.content, 0, 0, 400, 400);
        list.gameObject.AddComponent<Image>();
        (list.parentScroll, list.isVertical, list.horizontal) = (outer, true, false);
        list.content = Add<Rectangle>("high", list, 0, 0, 400, 2000);
        host.Step();
        Press(0, 0);
        Point(x, y);
        // A later change of direction changes no owner.
        Point(x + 100, y + 100);
        Assert.Equal(inner ? (0, 100) : (100, 0), (outer.content.anchoredPosition.x, list.content.anchoredPosition.y));
    }
}
