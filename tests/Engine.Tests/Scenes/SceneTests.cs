/*
 * Covers scene changes, searching, the transform tree, posting from other threads and the cutting
 * of long frames. The scene test feeds Scenes from a reader that returns prepared templates by
 * name, and its Tellers write to a static log. Scene loads and posted actions are only queued by
 * the call; host.Step carries them out, so each test steps before it looks at the result.
 */
using System.Threading;
using Engine.Testing;

namespace Engine.Tests;

public class SceneTests : EngineTest
{
    static readonly List<string> log = new();

    sealed class Teller : Component
    {
        public override void Awake() => log.Add("awake " + name);
        public override void Start() => log.Add("start " + name);
        public override void OnDestroy() => log.Add("destroy " + name);
    }

    /// <summary>
    /// Returns a template, so nothing wakes until a scene is loaded with it. The object it was made
    /// from does wake and is destroyed here, which leaves lines in the log.
    /// </summary>
    static GameObject Bare(string name)
    {
        var made = new GameObject(name, typeof(Teller));
        GameObject bare = Copier.Tree(made);
        DestroyNow(made);
        return bare;
    }

    [Fact]
    public void A_scene_change_keeps_what_persists_and_tells_in_order()
    {
        GameObject next = Bare("next"), added = Bare("added");
        Scenes.reader = name => name switch { "next" => [next], "added" => [added], _ => null };
        Scenes.sceneLoaded += (scene, mode) => log.Add("loaded " + scene.name + " " + mode);
        Scenes.sceneUnloaded += scene => log.Add("unloaded " + scene.name);
        var kept = new GameObject("kept");
        new GameObject("old", typeof(Teller));
        Persist(kept);
        host.Step();
        // Drops the lines from building the templates and from the old object, so that only the
        // change of scenes is compared.
        log.Clear();

        SceneRequest request = Scenes.Load("next");
        Scenes.Load("added", SceneMode.Additive);
        // Both loads wait for the next step and then run in the order of their calls. Start of the
        // new objects comes after both are loaded.
        Assert.False(request.isDone);
        host.Step();
        Assert.Equal(["destroy old", "unloaded ", "awake next", "loaded next Single", "awake added", "loaded added Additive", "start next", "start added"], log);
        // The scene uses the very object that the reader returned, not a copy of it. New objects
        // go to the scene loaded as Single, even though another was added after it.
        Assert.True(request.isDone && kept != null && GameObject.Find("next") == next && new GameObject().scene == Scenes.Get("next"));

        Scenes.Unload("added");
        Scenes.Load("nowhere");
        host.Step();
        Expect("no scene 'nowhere'");
        // A load that finds nothing reports an error and leaves the current scene standing.
        Assert.True(added == null && next != null);
    }

    [Fact]
    public void Objects_are_found_by_name_path_and_tag()
    {
        var a = new GameObject("A");
        var b = new GameObject("B (1)");
        b.transform.SetParent(a.transform);
        var inner = new GameObject("A");
        inner.transform.SetParent(b.transform);
        inner.tag = "Player";
        // The tree is A, B (1), A. A path with a slash starts at a root object, so "B (1)/A" finds
        // nothing although such a pair exists further down.
        Assert.True(GameObject.Find("/A") == a && GameObject.Find("A/B (1)/A") == inner && GameObject.Find("B (1)/A") == null && GameObject.Find("/B (1)") == null);
        b.SetActive(false);
        // Switching off the middle object hides the inner one from the tag search, but not from a
        // search through the transform.
        Assert.True(GameObject.FindWithTag("Player") == null && a.transform.Find("B (1)/A") == inner.transform);
        Assert.Equal(2, a.GetComponentsInChildren<Transform>(true).Length - a.GetComponentsInChildren<Transform>().Length);
    }

    [Fact]
    public void Moving_in_the_tree_keeps_the_world_pose_or_the_local_values()
    {
        var parent = new GameObject("parent").transform;
        parent.SetPose(new Vector3(10, 0, 0), Rotation.Euler(0, 90, 0));
        parent.localScale = Vector3.one * 2;
        var child = new GameObject("child").transform;
        child.SetPose(new Vector3(0, 0, 4), Rotation.Euler(0, 180, 0));
        child.SetParent(parent);
        Assert.True(child.position == new Vector3(0, 0, 4) && child.lossyScale == Vector3.one && child.eulerAngles == new Vector3(0, 180, 0));
        // The child is (-10, 0, 4) away from the parent. Turned back by 90 degrees that is (-4, 0,
        // -10), and halved for the scale of 2 it is (-2, 0, -5).
        Assert.True(child.localPosition == new Vector3(-2, 0, -5));
        child.SetParent(null, false);
        // With false the local values are kept and now count from the world, so the child jumps.
        Assert.True(child.position == new Vector3(-2, 0, -5) && child.localEulerAngles == new Vector3(0, 90, 0));
        // The first call succeeds and stays in force for the lines below; the second would close a
        // loop and throws.
        Assert.Throws<InvalidOperationException>(() => { child.SetParent(parent); parent.SetParent(child); });
        var other = new GameObject("other").transform;
        other.SetParent(parent);
        other.SetAsFirstSibling();
        Assert.True(parent.GetChild(0) == other && child.siblingIndex == 1);
    }

    [Fact]
    public void Other_threads_post_and_may_not_touch_objects()
    {
        var o = new GameObject("mine");
        string refusal = null;
        var order = new List<int>();
        var thread = new Thread(() =>
        {
            try { o.SetActive(false); } catch (InvalidOperationException e) { refusal = e.Message; }
            // Each action needs its own n, since the lambdas would otherwise share the loop
            // variable. The number is added before the throw, so all three appear, and the failing
            // action does not stop the third.
            for (int i = 0; i < 3; i++) { int n = i; Dispatcher.Post(() => { order.Add(n); if (n == 1) throw new Exception("second"); }); }
        });
        thread.Start();
        // Waits until all is posted and the refusal is stored, before the step runs the actions.
        thread.Join();
        host.Step();
        Assert.Contains("Dispatcher.Post", refusal);
        Assert.Equal([0, 1, 2], order);
        Expect("second");
    }

    [Fact]
    public void Long_frames_are_cut_and_every_physics_step_is_run()
    {
        var steps = new GameObject("counter").AddComponent<StepCounter>();
        host.Step(1, 0.1);
        Assert.Equal(5, steps.count);
        host.Step(1, 5);
        Assert.True(Math.Abs(Clock.deltaTime - 0.3333333f) < 1e-6 && Clock.unscaledDeltaTime == 5 && Clock.realtimeSinceStartup > 5);
        // The frame of 5 s counts as a third of a second: 0.1 + 0.333 = 0.433 s holds 21 whole
        // steps of 0.02.
        Assert.Equal(21, steps.count);
        Clock.timeScale = 0;
        host.Step(3, 0.1);
        Assert.True(steps.count == 21 && steps.wrong == 0);
    }

    sealed class StepCounter : Component
    {
        public int count, wrong;
        public override void FixedUpdate()
        {
            count++;
            // Inside a physics step the clock must show the fixed step as its delta and the time
            // of that step, not of the frame: 0.06 in the third.
            if (Clock.deltaTime != Clock.fixedDeltaTime || Math.Abs(Clock.time - count * 0.02f) > 1e-4f) wrong++;
        }
    }

    public override void Dispose()
    {
        // The base goes first, so that lines written to the static log while it runs are dropped
        // too.
        base.Dispose();
        log.Clear();
    }
}
