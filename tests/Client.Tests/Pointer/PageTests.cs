/*
 * Opens the widget pages of the gallery and the main scene on the client's real content, and
 * checks them as a user would see them. Pages are judged by their labels: Says looks for a text in
 * the labels it finds, Until waits for the title, and after a pointer gesture the expected answer
 * must be there. Input is injected in screen pixels, not in the centred coordinates of a canvas.
 * The main scene test follows an object of the world with a mark on the canvas and checks the
 * camera that draws this canvas.
 */
using Gallery;
using Ostrel.Script;
using Packer;

namespace Client.Tests.Pointer;

/// <summary>The pages of widgets in the script menu, on the client's own content.</summary>
public sealed class PageTests() : ClientTest(ProjectContent.InstallFolder)
{
    /// <summary>
    /// A row holds the page, a text that shows it is ready, the points of press and release, and
    /// the text expected afterwards. Equal points make a plain click, different ones a drag. The
    /// coordinates depend on the layout of the page, so moving a widget means changing its row. The
    /// carousel expects its own title, so its row proves no more than that the page outlives the
    /// click.
    /// </summary>
    [Theory]
    [InlineData(typeof(ButtonPage), "Buttons", 540, 1230, 540, 1230, "held")]
    [InlineData(typeof(BagPage), "Bag", 218, 1420, 433, 1420, "The star and the heart changed places")]
    [InlineData(typeof(StickPage), "Joystick", 310, 610, 340, 640, "rests")]
    [InlineData(typeof(ScrollPage), "Scrolling", 800, 630, 560, 630, "Page 第 2 页")]
    [InlineData(typeof(GesturePage), "Gestures", 540, 700, 620, 960, "Coins 金币: 1")]
    [InlineData(typeof(LayerPage), "Layers", 540, 1490, 540, 1490, "The click came through")]
    [InlineData(typeof(IslandPage), "Push things", 540, 370, 540, 370, "Looks past it")]
    [InlineData(typeof(GuidePage), "Guide", 290, 1380, 290, 1380, "Well done")]
    [InlineData(typeof(SoundPage), "Sound", 320, 850, 320, 850, "Track 曲目 1: ")]
    [InlineData(typeof(ListPage), "15", 186, 360, 186, 360, "101")]
    [InlineData(typeof(TextKinds), "Tap a link", 200, 1500, 200, 1500, "That was \"help\"")]
    [InlineData(typeof(PictureKinds), "Only the triangle", 520, 1440, 520, 1440, "Taps 点击: 1")]
    [InlineData(typeof(CarouselPage), "Carousel", 940, 1290, 940, 1290, "Carousel")]
    [InlineData(typeof(ActionPage), "Half speed", 540, 1300, 540, 1300, "Done 完成: Free memory")]
    public void Pages_answer_the_pointer(Type page, string title, int x, int y, int toX, int toY, string told)
    {
        new GameObject(page.Name).AddComponent(page);
        Until(() => Says(title), title);
        // The wall of games comes meanwhile, and may lie under the page.
        Until(() => (bool)LuaManager.Instance.luaEnv.Run("return require('hub').isReady == true")[0], "the hub");
        host.Step(2);
        Vector2 from = new(x, y), to = new(toX, toY);
        Input.Inject(new(InputEvent.Kind.Press, from));
        host.Step();
        // A stop half way makes the drag arrive in two moves over separate frames, rather than in
        // one jump.
        Input.Inject(new(InputEvent.Kind.Move, (from + to) / 2));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Move, to));
        host.Step();
        Input.Inject(new(InputEvent.Kind.Release, to));
        host.Step(10);
        Assert.True(Says(told), told);
    }

    [Fact]
    public void The_main_scene_has_the_canvases_that_others_look_for()
    {
        Scenes.Load("main");
        Until(() => PosASyn.instance != null, "the main scene");
        Canvas solid = UITools.GetUICanvas();
        host.Step();
        // The canvas has nothing to show yet, so its camera is off; adding the mark must switch it
        // on.
        Assert.False(solid.worldCamera.gameObject.activeSelf);
        var mark = new GameObject("mark", typeof(Image));
        mark.transform.SetParent(solid.transform, false);
        host.Step(2);
        Assert.True(solid.worldCamera.gameObject.activeSelf, "it is on while there is something to show");

        var ball = new GameObject("ball").transform;
        // Three quarters of a width of 1080 is 810, which is 270 right of the middle. Half the
        // height is 0, so the offset of 30 remains as y.
        ball.position = Camera.main.ViewportToWorldPoint(new Vector3(0.75f, 0.5f, 10));
        PosASyn.instance.SyncPosUI(ball, Camera.main, solid, (Rectangle)mark.transform, new Vector2(0, 30));
        host.Step();
        Vector2 over = ((Rectangle)mark.transform).anchoredPosition;
        Assert.Equal((270f, 30f), (MathF.Round(over.x), MathF.Round(over.y)));
        Assert.Equal(270, UITools.GetWorldToUIPostion(Camera.main, ball.position).x, 0.5f);
        // This second entry moves the same mark without an offset. Both write in the same frame,
        // and the 30 checked below shows that the first entry writes last and wins.
        int second = PosASyn.instance.SyncPosUI(ball, Camera.main, solid, (Rectangle)mark.transform);
        host.Step();
        // The last one added is the first to move it.
        Assert.Equal(30, ((Rectangle)mark.transform).anchoredPosition.y, 0.5f);
        PosASyn.instance.RemoveId(second);
        // The first entry is still registered when its ball is destroyed. It must neither fail nor
        // move the mark, which is why the mark is set to zero and looked at again.
        DestroyNow(ball.gameObject);
        ((Rectangle)mark.transform).anchoredPosition = Vector2.zero;
        host.Step();
        Assert.Equal(Vector2.zero, ((Rectangle)mark.transform).anchoredPosition);
    }

    static bool Says(string text) => FindObjects<Label>().Any(label => label.text.Contains(text, StringComparison.Ordinal));
}
