/*
 * Checks which graphics the raycaster finds and what the helpers say about whether the pointer is
 * over the interface. The constructor puts a GRaycaster in place of the canvas's usual raycaster,
 * so the clicks of the base class go through it. Clickable adds an image whose clicks are written
 * to heard and steps once; images added later lie above earlier ones. Coordinates count from the
 * middle of the canvas, except where a test states screen pixels.
 */
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class RaycasterTests : ScreenTest
{
    readonly List<string> heard = new();

    public RaycasterTests()
    {
        DestroyNow(canvas.GetComponent<CanvasRaycaster>());
        canvas.gameObject.AddComponent<GRaycaster>();
        // BlockAll is static, so a value left by another test would silence the clicks here.
        GRaycaster.BlockAll = false;
    }

    Image Clickable(string name, float x, string layer = "UI")
    {
        var image = Add<Image>(name, canvas, x);
        image.gameObject.layer = Layers.Number(layer);
        EventTriggerListener.Get(image.gameObject).onClick += o => heard.Add(o.name);
        // Only what was drawn can be hit.
        host.Step();
        return image;
    }

    [Fact]
    public void Canvases_can_be_blocked_all_at_once()
    {
        Clickable("a", 0);
        Click(0, 0);
        Assert.True(UITools.IsClickUI());
        GRaycaster.BlockAll = true;
        Click(0, 0);
        Assert.False(UITools.IsClickUI());
        GRaycaster.BlockAll = false;
        Click(0, 0);
        // Two entries for three clicks: the one made while canvases were blocked is lost.
        Assert.Equal(["a", "a"], heard);
    }

    [Fact]
    public void The_topmost_object_decides_whether_the_interface_is_meant()
    {
        Clickable("below", 0);
        // It covers 10 to 110 and "below" covers -50 to 50. At 0 there is just the image on the UI
        // layer, while at 30 both are hit and the upper one, on another layer, makes IsClickUI
        // false.
        Clickable("above", 60, "Default");
        Click(0, 0);
        Assert.True(UITools.IsClickUI());
        Point(30, 0);
        Assert.False(UITools.IsClickUI());
        Assert.True(ClickIsOverUI.IsOverUI());
        Point(300, 0);
        Assert.False(ClickIsOverUI.IsOverUI());

        var found = new List<Graphic>();
        // This call takes screen pixels: 570, 960 is the point 30, 0 from the middle. The hits
        // come sorted with the topmost first.
        GRaycaster.Raycast(canvas, null, new Vector2(570, 960), canvas.graphics, found);
        Assert.Equal(["above", "below"], found.ConvertAll(g => g.name));
        Press(0, 0);
        Assert.True(PointIsOverUI.IsOverUI() && ClickIsOverUI.IsOverUICanvas(canvas));
        Expect("AndroidTrue");
        Expect("AndroidTrue");
    }

    [Fact]
    public void Graphics_seen_from_behind_are_passed_over()
    {
        Image image = Clickable("a", 0);
        image.transform.localEulerAngles = new Vector3(0, 180, 0);
        Click(0, 0);
        Assert.Empty(heard);
        canvas.GetComponent<GRaycaster>().ignoreReversedGraphics = false;
        Click(0, 0);
        Assert.Single(heard);
    }

    [Fact]
    public void A_passed_click_reaches_all_beneath()
    {
        Clickable("low", 0);
        Clickable("middle", 0);
        // The top image alone passes clicks on, yet the lowest hears them too: the click goes to
        // all that lies beneath, not just to the next.
        Clickable("high", 0).gameObject.AddComponent<UIEventPass>();
        Click(0, 0);
        Assert.Equal(["high", "middle", "low"], heard);
    }

    [Fact]
    public void Clicks_tell_their_place_on_areas_and_beside_them()
    {
        var area = Add<ClickedOnUI>("area", canvas, 100, 0, 200, 200);
        Vector2 on = default, beside = default;
        area.onMouseClick = point => on = point;
        area.gameObject.AddComponent<ClickedOnScreen>().onClick.AddListener(point => beside = point);
        host.Step();
        Click(120, 30);
        // The area's middle is at 100, so a click at 120, 30 is 20, 30 within it.
        Assert.Equal((new Vector2(20, 30), default), (on, beside));
        Click(-100, 30);
        // Beside the area the place is told in screen pixels: 540 - 100 and 960 + 30.
        Assert.Equal(new Vector2(440, 990), beside);
        // The area took the first click although it draws nothing.
        Assert.Equal(0, area.drawnMesh.vertexCount);

        var layer = Add<AnyTouch>("layer", canvas);
        host.Step();
        Assert.True(layer.gameObject.activeSelf);
        // The press alone hides the layer, without a release.
        Press(-300, 0);
        Assert.False(layer.gameObject.activeSelf);
    }
}
