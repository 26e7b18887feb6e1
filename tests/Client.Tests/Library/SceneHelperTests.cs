/*
 * Checks the Utility helpers that work on scene objects: placing one thing over what a camera
 * sees, measuring rectangles on the screen, sending UI events by number, setting layers, profiler
 * hooks and text widths. Each test builds its objects through Make, calls the static helpers, then
 * reads back transforms, numbers or a list of words told by listeners. The profiler hooks and the
 * editor switch are static and outlive a test, so the last test puts them back itself.
 */
using Engine.Testing;
using Ostrel.UI;
using Ostrel.Script;

namespace Client.Tests.Library;

using Utility = Ostrel.Script.Utility;

public sealed class SceneHelperTests : EngineTest
{
    static T Make<T>(string name, Transform parent = null) where T : Component
    {
        T made = new GameObject(name, typeof(T)).GetComponent<T>();
        // With false the local position, turn and scale stay as they are, so the child sits
        // relative to its parent instead of keeping its place in the world.
        if (parent != null) made.transform.SetParent(parent, false);
        return made;
    }

    [Fact]
    public void Things_are_placed_over_what_another_camera_sees()
    {
        Camera world = Make<Camera>("World"), other = Make<Camera>("Other");
        other.transform.position = new Vector3(100, 0, 0);
        Transform target = new GameObject("Target").transform, follower = new GameObject("Follower").transform;
        target.position = new Vector3(1, 2, 10);
        Utility.SyncPos(target, world, other, follower, Vector3.up);
        // The target lies at (1, 2, 10) as seen by the camera at the origin. The other camera
        // stands 100 further right, so the same view there is (101, 2, 10), and the offset
        // Vector3.up lifts it to y = 3.
        Assert.True((follower.position - new Vector3(101, 3, 10)).magnitude < 0.01f);

        Canvas canvas = Make<Canvas>("Canvas");
        Image mark = Make<Image>("Mark", canvas.transform);
        var place = (Rectangle)mark.transform;
        Assert.True(Utility.SyncPosUI(target, world, canvas, place, new Vector2(0, 5)));
        Vector3 seen = world.WorldToScreenPoint(target.position);
        // The offset counts in screen units: the mark stands 5 above the target's screen point.
        // The cast drops z, which is depth and not part of the comparison.
        Assert.True(((Vector2)(place.position - seen) - new Vector2(0, 5)).magnitude < 0.1f);
        Assert.True(((Vector2)Utility.SyncW2UI(target.position, world, canvas, place, default) - place.anchoredPosition).magnitude < 0.1f);

        Vector2 before = place.anchoredPosition;
        target.gameObject.SetActive(false);
        target.position = Vector3.zero;
        // An inactive target still gives true, but the rectangle stays where it was although the
        // target has moved.
        Assert.True(Utility.SyncPosUI(target, world, canvas, place, default));
        Assert.Equal(before, place.anchoredPosition);
        Assert.False(Utility.SyncPosUI(target, null, canvas, place, default));
        // Without a camera nothing can be projected, so the offset itself comes back with z = 0.
        Assert.Equal(new Vector3(1, 2, 0), Utility.SyncW2UI(default, null, canvas, place, new Vector2(1, 2)));
    }

    [Fact]
    public void Rectangles_on_the_screen_have_a_size_also_when_turned()
    {
        Camera camera = Make<Camera>("Camera");
        Canvas canvas = Make<Canvas>("Canvas");
        canvas.mode = CanvasMode.World;
        canvas.transform.position = new Vector3(0, 0, 10);
        ((Rectangle)canvas.transform).sizeDelta = new Vector2(2, 1);
        Rect straight = Utility.RectTransform2ScreenSpace(camera, (Rectangle)canvas.transform);
        canvas.transform.Rotate(0, 0, 180);
        Rect turned = Utility.RectTransform2ScreenSpace(camera, (Rectangle)canvas.transform);
        Assert.True(straight.width > 1 && System.MathF.Abs(straight.width - straight.height * 2) < 0.1f);
        // Half a turn brings opposite corners to each other's place. The size must stay positive
        // and equal, while x follows the turned corner and grows.
        Assert.True(System.MathF.Abs(straight.width - turned.width) < 0.1f && System.MathF.Abs(turned.height - straight.height) < 0.1f && turned.x > straight.x);
    }

    [Fact]
    public void Buttons_are_worked_by_what_they_understand()
    {
        var told = new List<string>();
        var press = Make<PressButton>("Press");
        press.onPress.AddListener(() => told.Add("press"));
        press.onExit.AddListener(() => told.Add("exit"));
        var state = Make<StateButton>("State");
        state.onClick.AddListener(() => told.Add("state"));
        var both = Make<Button>("Both");
        both.onClick.AddListener(() => told.Add("click"));
        // This object carries two kinds of button. Only "click" may be told for it, so Button goes
        // before StateButton.
        both.gameObject.AddComponent<StateButton>().onClick.AddListener(() => told.Add("wrong"));

        // With these listeners -1 works both buttons, 2 presses, 3 leaves, 4 clicks the
        // StateButton, and 0 and 1 are heard by neither.
        foreach (int kind in new[] { -1, 0, 1, 2, 3, 4 })
        {
            told.Add(kind + ":");
            foreach (Component button in new Component[] { press, state }) Utility.ExecuteUIEvents(button.gameObject, kind);
        }
        Utility.ExecuteUIEvents(both.gameObject, -1);
        // A missing object is passed over without an exception and adds no word.
        Utility.ExecuteUIEvents(null, -1);
        Assert.Equal("-1: press state 0: 1: 2: press 3: exit 4: state click", string.Join(' ', told));
    }

    [Fact]
    public void Layers_samples_and_widths()
    {
        var top = new GameObject("Top");
        // The picture checked is a grandchild of the top, so SetLayer has to go down more than one
        // level.
        Transform below = Make<Image>("Below", Make<Image>("Between", top.transform).transform).transform;
        Utility.SetLayer(top, 5);
        Assert.Equal(5, below.gameObject.layer);

        var told = new List<string>();
        // The name is noted before the throw, and only the first call throws. The fault must end
        // up in the log and not in the caller, so that the samples after it still run.
        Utility.OnBeginSample = name => { told.Add(name); if (told.Count == 1) throw new System.InvalidOperationException("a fault of this hook"); };
        Utility.OnEndSample = () => told.Add("end");
        int first = Utility.AppendProfilerString("work"), second = Utility.AppendProfilerString("work");
        Utility.BeginSample(first);
        Utility.EndSample();
        // One past the last number handed out, so no name belongs to it and the hook hears
        // "Unknown". The same text registered twice had got two numbers in a row.
        Utility.BeginSample(second + 1);
        (Utility.OnBeginSample, Utility.OnEndSample) = (null, null);
        Expect("a fault of this hook");
        Assert.Equal(first + 1, second);
        Assert.Equal(["work", "end", "Unknown"], told);

        TextMesh text = Make<TextMesh>("Text");
        text.text = "12";
        float two = Utility.GetTextMeshWidth(text);
        text.text = "1212";
        // Twice the same characters must be twice as wide. The lower bound keeps two zero widths
        // from passing.
        Assert.True(two > 0.1f && System.MathF.Abs(Utility.GetTextMeshWidth(text) - two * 2) < 0.001f);

        UtilityExtend.isVelderSimulateEditor = true;
        bool simulated = UtilityExtend.IsInEditor();
        UtilityExtend.isVelderSimulateEditor = false;
        Assert.True(simulated && !UtilityExtend.IsInEditor());
    }
}
