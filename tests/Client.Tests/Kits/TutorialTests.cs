/*
 * Plays tutorials with simulated presses and passing time, and checks which gesture ends which
 * step. The constructor builds the scene of game root, camera, canvas, modules and runner; Teach
 * then fills in the steps and begins, and Touch presses and lets go. The callbacks of steps and
 * runner write into the shared list told, whose order the tests compare. A runner switches itself
 * off when its tutorial ends, so it has to be activated before Teach is called again.
 */
using Engine.Testing;
using RiveraDazo.Kits.Vorrik.Tutorial;

namespace Client.Tests.Kits;

public sealed class TutorialTests : EngineTest
{
    sealed class Runner : TutorialMgr<First.Copy>;
    sealed class Lesson : Tutorial<First.Copy>;
    sealed class Steps : TutorialSo<First.Copy>;
    sealed class Arrow : TutorialModule_Arrow<First.Copy>;
    sealed class Popup : TutorialModule_Popup<First.Copy>;

    readonly Runner runner;
    readonly Lesson lesson;
    readonly List<string> told = new();

    public TutorialTests()
    {
        var root = new GameObject("Root", typeof(First.VorqGame)).GetComponent<First.VorqGame>();
        // This root has no entry component to start the game, so the constructor itself makes it
        // the instance and marks it as running.
        root.SetAsInstance();
        root.running = true;
        var camera = new GameObject("Camera").AddComponent<Camera>();
        // Camera.main finds the camera by this tag.
        camera.tag = "MainCamera";
        camera.orthographic = true;
        camera.transform.position = new Vector3(0, 0, -10);
        Canvas canvas = new GameObject("Canvas", typeof(Canvas)).GetComponent<Canvas>();
        (canvas.mode, canvas.worldCamera) = (CanvasMode.Camera, camera);
        T Module<T>() where T : Component
        {
            var module = new GameObject(typeof(T).Name, typeof(Rectangle), typeof(T));
            // With false the module keeps its local values under the canvas instead of its place
            // in the world.
            module.transform.SetParent(canvas.transform, false);
            return module.GetComponent<T>();
        }
        runner = new GameObject("Runner").AddComponent<Runner>();
        runner.transform.SetParent(root.transform);
        (runner.arrowModule, runner.popupModule) = (Module<Arrow>(), Module<Popup>());
        runner.popupModule.sceneUiText = runner.popupModule.gameObject.AddComponent<Label>();
        lesson = root.gameObject.AddComponent<Lesson>();
        runner.curTutorial = lesson;
        runner.onTutorialFinished = () => told.Add("finished");
        // One step of the host lets the new components start before a test uses them.
        host.Step(1);
    }

    void Teach(params TutorialActonTpe[] gestures)
    {
        var steps = new Steps();
        for (int i = 0; i < gestures.Length; i++)
        {
            // The callbacks run after the loop and would share one i. Without this copy, two steps
            // would both report number 3.
            int number = i + 1;
            steps.tutorialSteps.Add(new TutorialStep<First.Copy>
            {
                actionType = gestures[i], textInfo = "Do it", onActionDone = () => told.Add("done " + number), onActionFail = () => told.Add("fail " + number),
            });
        }
        lesson.tutorialSo = steps;
        runner.BeginTutorial();
    }

    /// <summary>Presses at a share of the screen, holds, and lets go.</summary>
    void Touch(float x, float seconds)
    {
        // Height is fixed at the middle of the screen, so x alone decides whether the target is
        // hit.
        runner.OnPointerDown(new PointerEvent { position = new Vector2(x * Screen.width, 0.5f * Screen.height) });
        host.StepSeconds(seconds);
        // A step that ends with the press can end the tutorial and switch the runner off, which
        // then gets no release.
        if (runner.gameObject.activeSelf) runner.OnPointerUp(new PointerEvent());
    }

    [Fact]
    public void A_step_ends_with_its_gesture_on_its_target()
    {
        Teach(TutorialActonTpe.Click, TutorialActonTpe.Next);
        Assert.Equal("1.Do it", runner.popupModule.sceneUiText.text);
        // The step names no target and the middle of the screen counts as one. At 0.8 of the width
        // the touch misses, and the failure is told twice for this single touch.
        Touch(0.8f, 0.05f);
        Assert.Equal(["fail 1", "fail 1"], told);
        told.Clear();
        host.StepSeconds(0.5f);
        // The press that completes the first step is any press for the second.
        Touch(0.5f, 0.05f);
        // One touch ends both steps, and the runner's own callback comes once, after that of the
        // last step.
        Assert.Equal(["done 1", "done 2", "finished"], told);
        Assert.False(runner.gameObject.activeSelf || runner.arrowModule.gameObject.activeSelf);
    }

    [Fact]
    public void Holds_and_double_taps_are_told_apart_and_a_failed_end_leads_back()
    {
        Teach(TutorialActonTpe.DoubleClick, TutorialActonTpe.PressBegin, TutorialActonTpe.PressEnd);
        Touch(0.5f, 0.05f);
        Touch(0.5f, 0.05f);
        Assert.Contains("done 1", told);
        host.StepSeconds(0.5f);
        // A hold of 0.6 seconds is too short for the press step, while the 1.6 seconds below
        // complete both the begin and the end of the press in one touch. The checks use Contains
        // because failures may stand in the list as well.
        Touch(0.5f, 0.6f);
        Assert.DoesNotContain("done 2", told);
        host.StepSeconds(0.5f);
        Touch(0.5f, 1.6f);
        Assert.Contains("done 2", told);
        Assert.Contains("finished", told);
    }

    [Fact]
    public void A_finished_tutorial_stays_away_and_the_next_one_hears_its_first_tap()
    {
        Teach(TutorialActonTpe.DragEnd);
        // The pointer does not move; holding for 0.6 seconds and letting go is enough to end this
        // step.
        Touch(0.5f, 0.6f);
        Assert.Equal(["done 1", "finished"], told);

        told.Clear();
        runner.gameObject.SetActive(true);
        Teach(TutorialActonTpe.Click);
        // It ends with the press, so the runner never hears the release.
        Touch(0.5f, 0.05f);
        runner.gameObject.SetActive(true);
        // The runner still lacks the release of the last press. If it took that press as lasting,
        // this tap would be lost and the second "done 1" would be missing.
        Teach(TutorialActonTpe.Click);
        Touch(0.5f, 0.05f);
        Assert.Equal(["done 1", "finished", "done 1", "finished"], told);
    }

    [Fact]
    public void The_arrow_stands_on_the_middles_side_and_points_at_the_target()
    {
        Teach(TutorialActonTpe.Click);
        runner.arrowModule.SetTarget(new Vector2(0.9f, 0.5f), 0.05f);
        // The arrow's tip is its local up axis. For a target at 0.9 it stands at 0.8 of the width,
        // nearer to the middle, and therefore has to point right.
        Assert.Equal(0, Vector3.Distance(Vector3.right, runner.arrowModule.transform.rotation * Vector3.up), 4);
        Assert.Equal(0.8f, Camera.main.WorldToScreenPoint(runner.arrowModule.transform.position).x / Screen.width, 3);
        // A target in the very middle has no side that faces the middle, so a fixed place to the
        // lower right is expected.
        runner.arrowModule.SetTarget(new Vector2(0.5f, 0.5f), 0.05f);
        Vector3 place = runner.arrowModule.transform.localPosition;
        Assert.True(place.x > 0 && place.y < 0);
    }
}
