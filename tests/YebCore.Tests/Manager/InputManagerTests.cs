/*
 * Checks how InputManager turns fingers into events for the scene, the interface, pinching and
 * turning. The constructor subscribes to the events and records them as text, then runs one frame
 * before any finger is sent. Positions are offsets from the middle of the screen, where the first
 * test puts a button.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class InputManagerTests : ScreenTest
{
    readonly List<string> told = new();
    readonly InputManager input;

    public InputManagerTests()
    {
        input = InputManager.Instance;
        input.onDown += (id, _) => told.Add("down " + id);
        input.onDownScene += (id, _) => told.Add("down scene " + id);
        input.onDownUI += (id, _) => told.Add("down ui " + id);
        input.onDragUI += (id, finger) => told.Add("drag ui " + finger.Delta.x);
        input.onUpScene += (id, _) => told.Add("up scene " + id);
        input.onUpUI += (id, _) => told.Add("up ui " + id);
        input.onWheelEvent += pixels => told.Add("wheel " + MathF.Round(pixels));
        input.onRotateEvent += degrees => told.Add("turn " + degrees);
        host.Step();
    }

    /// <summary>
    /// Sends finger 1, adding the screen's middle (540, 960) so that its offsets match those of the
    /// first finger.
    /// </summary>
    void Second(InputEvent.Kind kind, float x, float y)
    {
        Input.Inject(new(kind, new Vector2(540 + x, 960 + y), 1));
        host.Step();
    }

    [Fact]
    public void A_finger_belongs_to_where_it_began()
    {
        Add<Image>("button", canvas);
        // This spot is beside the button, so the finger counts as the scene's.
        Press(300, 0);
        Release(300, 0);
        Press(0, 0);
        // The finger began on the button, so its drag and release still go to the interface
        // although it is now 200 pixels away.
        Point(200, 0);
        Release(200, 0);
        Assert.Equal(["down 0", "down scene 0", "up scene 0", "down 0", "down ui 0", "drag ui 200", "up ui 0"], told);

        told.Clear();
        input.SetInputEnabled(false);
        Click(0, 0);
        Assert.Empty(told);
        // Switching input off also takes away the current event system, so the interface cannot
        // react either.
        Assert.Null(EventSystem.current);
        input.SetInputEnabled(true);
        Click(0, 0);
        Assert.Equal(["down 0", "down ui 0", "up ui 0"], told);
    }

    [Fact]
    public void Two_fingers_pinch_and_turn()
    {
        Press(0, 0);
        Second(InputEvent.Kind.FingerDown, -200, 0);
        told.Clear();
        // Against the first finger in the middle, the distance grows from 200 to 260, giving 60,
        // and then falls to 230, giving -30.
        Second(InputEvent.Kind.FingerMove, -260, 0);
        Second(InputEvent.Kind.FingerMove, -230, 0);
        // One pixel upwards turns the pair by about a quarter of a degree, too little to report.
        // It is not lost: the next move reports the full -45 measured from the level line.
        Second(InputEvent.Kind.FingerMove, -230, 1);
        Second(InputEvent.Kind.FingerMove, -230, 230);
        Assert.Equal(["wheel 60", "wheel -30", "turn -45"], told);
    }

    [Fact]
    public void Flat_things_are_found_under_a_point()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        (camera.tag, camera.orthographic) = ("MainCamera", true);
        var box = new GameObject("box").AddComponent<BoxCollider2D>();
        host.Step(2);
        Assert.Same(box.gameObject, input.DetectHit(new Vector2(540, 960)));
        // The corner of the screen looks past the box, which stands in the middle of the view.
        Assert.Null(input.DetectHit(Vector2.zero));
    }
}
