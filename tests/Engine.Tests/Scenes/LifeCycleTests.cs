/*
 * Records the callbacks of several objects over three frames and compares them with one full list.
 * Teller writes frame number, object name and callback to a static log, which the constructor
 * empties for each test. Maker adds objects in the middle of a frame, and Waiter shows that a task
 * survives a failure in the task it waits for. The order in which the test builds its objects
 * matters, as it shows in the expected list.
 */
using System.Collections;
using Engine.Testing;

namespace Engine.Tests;

public class LifeCycleTests : EngineTest
{
    static readonly List<string> log = new();

    public LifeCycleTests() => log.Clear();

    public class Teller : Component
    {
        void Tell(string what) => log.Add(Clock.frameCount + " " + name + " " + what);
        public override void Awake() => Tell("Awake");
        public override void OnEnable() => Tell("OnEnable");
        public override void Start() => Tell("Start");
        public override void FixedUpdate() => Tell("FixedUpdate");
        public override void Update() => Tell("Update");
        public override void LateUpdate() => Tell("LateUpdate");
        public override void OnDisable() => Tell("OnDisable");
        public override void OnDestroy() => Tell("OnDestroy");
    }

    /// <summary>
    /// The lower class order puts the child before its parent in each phase, although its component
    /// is added later.
    /// </summary>
    [ClassOrder(-50)]
    public class EarlyTeller : Teller;

    public class Maker : Component
    {
        public override void Update()
        {
            // Made during Update, the object gets Start and LateUpdate in the same frame, but its
            // first Update only in frame 2.
            if (Clock.frameCount == 1) new GameObject("made", typeof(Teller));
        }

        public override void LateUpdate()
        {
            // Made during LateUpdate, the object wakes at once and gets Start at the end of that
            // frame; its first Update and LateUpdate come in frame 3.
            if (Clock.frameCount == 2) new GameObject("late", typeof(Teller));
        }
    }

    public class Waiter : Component
    {
        IEnumerator Failing() { yield return null; throw new InvalidOperationException("on purpose"); }
        /// <summary>
        /// The inner task throws in frame 2, and the outer one goes on in that same frame as if it
        /// had ended.
        /// </summary>
        IEnumerator Waiting() { yield return Failing(); log.Add(Clock.frameCount + " went on"); }
        public override void Start() => StartTask(Waiting());
    }

    [Fact]
    public void Callbacks_come_in_the_promised_order()
    {
        var parent = new GameObject("parent");
        var child = new GameObject("child");
        child.transform.SetParent(parent.transform);
        var sleeper = new GameObject("sleeper");
        sleeper.SetActive(false);
        sleeper.AddComponent<Teller>();
        // Holds back Awake of both tellers until the tree is switched on, so that they wake
        // together.
        parent.SetActive(false);
        parent.AddComponent<Teller>();
        child.AddComponent<EarlyTeller>();
        parent.SetActive(true);
        new GameObject("maker", typeof(Maker), typeof(Waiter));

        host.Step(1, 0.02);
        // Takes effect only at the end of frame 2, so the child still gets all the updates of that
        // frame.
        Destroy(child);
        log.Add("deferred");
        host.Step(1, 0.02);
        DestroyNow(parent);
        // Too short for another physics step, so frame 3 has no FixedUpdate.
        host.Step(1, 0.001);

        Assert.Equal([
            "0 child Awake", "0 child OnEnable", "0 parent Awake", "0 parent OnEnable",
            "1 child Start", "1 parent Start", "1 child FixedUpdate", "1 parent FixedUpdate",
            "1 child Update", "1 parent Update", "1 made Awake", "1 made OnEnable",
            "1 made Start", "1 child LateUpdate", "1 parent LateUpdate", "1 made LateUpdate",
            "deferred",
            "2 child FixedUpdate", "2 parent FixedUpdate", "2 made FixedUpdate",
            "2 child Update", "2 parent Update", "2 made Update", "2 went on",
            "2 child LateUpdate", "2 parent LateUpdate", "2 late Awake", "2 late OnEnable", "2 made LateUpdate",
            "2 late Start",
            "2 child OnDisable", "2 child OnDestroy",
            "2 parent OnDisable", "2 parent OnDestroy",
            "3 made Update", "3 late Update", "3 made LateUpdate", "3 late LateUpdate",
        ], log);
        Expect("on purpose");
        // The sleeper lives, yet is missing from the list: it was never active and so never woke.
        Assert.True(child == null && parent == null && sleeper != null);
    }
}
