/*
 * Opens the gallery's demo scenes and clicks through them at fixed places, to see that whole
 * screens of widgets work together.
 */
using Gallery;

namespace Engine.Tests;

public class GalleryTests : PointerTest
{
    /// <summary>
    /// Switches off the base class's own canvas, so that only the demo's elements are in play.
    /// </summary>
    public GalleryTests() => canvas.gameObject.SetActive(false);

    [Fact]
    public void TheWidgetsWorkAndThenKeepStill()
    {
        Widgets demo = Demo.Open<Widgets>();
        host.StepSeconds(1);
        Click(-300, 735); // the big green button
        Click(300, 735); // the one that is switched off
        Click(0, -600); // a tile of the list
        // Of the three clicks the one on the disabled button does not count.
        Assert.Equal(2, demo.clicks);
        host.StepSeconds(1);
        int built = Graphic.meshesBuilt;
        host.Step(30);
        Assert.Equal(built, Graphic.meshesBuilt);
        // The drag starts on a tile but scrolls the list, so the tile must not count a click.
        Press(0, -600);
        Point(0, -580); // The drag begins here.
        Point(0, -560);
        Release(0, -560);
        host.StepSeconds(2);
        Assert.Equal(2, demo.clicks);
        // Below 1 means that the list has left its top.
        Assert.InRange(FindObject<ScrollView>().verticalNormalizedPosition, 0.3f, 0.98f);
    }

    [Fact]
    public void TheJournalTellsWhatThePointerReaches()
    {
        PointerOrder demo = Demo.Open<PointerOrder>();
        host.Step(2);
        Click(0, -50);
        // Each switch takes one receiver out of the way, so the same spot reaches the panel, then
        // the canvas, then the box.
        Click(-440, -570); // "panel blocks" off
        Click(0, -50);
        Click(60, -570); // "canvas shown" off
        Click(0, -50);
        Assert.Equal(
        [
            "Panel 面板: click 点击 1", "Box 方块: OnMouseDown", "Canvas 画布: down 按下", "Canvas 画布: click 点击 1",
            "Box 方块: OnMouseDown", "Box 方块: down 按下", "Box 方块: click 点击 1",
        ], System.Linq.Enumerable.Skip(demo.journal, 1));
    }
}
