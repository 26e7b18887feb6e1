/*
 * Checks that touches become gestures on scene objects. The constructor sets up a camera looking
 * at a box in the middle of the screen, and Listen writes the gesture events into heard. Tests
 * then move the pointer and compare that list, so Listen must come before the first press.
 */
namespace Engine.Tests;

public class TouchGestureTests : InterfaceTest
{
    readonly List<string> heard = new();

    public TouchGestureTests()
    {
        var camera = new GameObject("Camera") { tag = "MainCamera" }.AddComponent<Camera>();
        camera.transform.position = new Vector3(0, 0, -10);
        new GameObject("box", typeof(BoxCollider));
        host.Step();
    }

    void Listen()
    {
        TouchGestures.started += g => heard.Add("start " + Name(g));
        TouchGestures.dragged += g => heard.Add("drag " + Name(g) + " " + g.delta.x);
        TouchGestures.ended += g => heard.Add("end " + Name(g));
    }

    static string Name(TouchGesture gesture) => gesture.touched == null ? "nothing" : gesture.touched.name;

    [Fact]
    public void A_finger_keeps_the_object_that_it_touched_first()
    {
        Listen();
        Press(0, 0);
        host.Step();
        // At 400 the finger is beside the box, yet the drag and the end still name it; the later
        // click there finds nothing.
        Point(400, 0);
        Release(400, 0);
        Click(400, 0);
        Assert.Equal(["start box", "drag box 400", "end box", "start nothing", "end nothing"], heard);
    }

    /// <summary>
    /// The sheet covers the box: sparing the interface silences the gesture, otherwise the touch
    /// goes through to the box.
    /// </summary>
    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "start box,end box")]
    public void The_interface_is_spared_or_looked_past(bool spares, string told)
    {
        Listen();
        Add<Image>("sheet", canvas, 0, 0, 300, 300);
        host.Step();
        TouchGestures.sparesInterface = spares;
        Click(0, 0);
        Assert.Equal(told, string.Join(",", heard));
    }

    [Fact]
    public void What_a_game_listens_to_ends_with_the_game()
    {
        var game = new PlayScope("game");
        game.Begin();
        // Subscribing inside Run ties the handler to the game: it is called with the game as the
        // current scope, and End removes it. The handler added outside stays until it is taken
        // off.
        game.Run(() => TouchGestures.started += _ => heard.Add(PlayScope.current?.name));
        Action<TouchGesture> own = _ => heard.Add("host");
        TouchGestures.started += own;
        Click(0, 0);
        game.End();
        Click(0, 0);
        TouchGestures.started -= own;
        Click(0, 0);
        Assert.Equal(["game", "host", "host"], heard);
    }
}
