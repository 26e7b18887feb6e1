/*
 * Runs behaviour trees built from a small logging node and checks the order of the calls, frame by
 * frame. Nodes append to one static log, which the constructor empties before each test. Trees are
 * assembled switched off, so a test can set names and variables first and then start them by
 * enabling the component. Time passes when the host is stepped.
 */
using Engine.Testing;

namespace Engine.Tests;

public class BehaviourTreeTests : EngineTest
{
    static readonly List<string> log = new();

    public BehaviourTreeTests() => log.Clear();

    /// <summary>
    /// Stays Running for frames - 1 updates and then returns the chosen status: with frames = 2 the
    /// first update leaves left at 1, the second ends it. The variable is raised on that last
    /// update, so it counts finished runs.
    /// </summary>
    [Serializable]
    public class Act : TreeNode
    {
        public string called = "";
        public int frames = 1;
        public TreeStatus ends = TreeStatus.Succeeded;
        public TreeVariable<int> count = new();
        int left;

        public override void OnAwake() => log.Add("wake " + called);
        public override void OnStart() { left = frames; log.Add(called); }
        public override TreeStatus OnUpdate()
        {
            if (--left > 0) return TreeStatus.Running;
            count.value++;
            return ends;
        }
        public override void OnEnd() => log.Add("end " + called);
        public override void OnReset() => log.Add("reset " + called);
    }

    static T With<T>(T node, params TreeNode[] children) where T : TreeNode
    {
        node.children.AddRange(children);
        return node;
    }

    static BehaviourTree Tree(GameObject on, int group, TreeNode root)
    {
        var plan = new TreePlan { name = "plan", root = root };
        plan.variables["done"] = 0;
        var tree = on.AddComponent<BehaviourTree>();
        // Switched off before the plan is set, so that nothing starts until the test enables it.
        tree.enabled = false;
        (tree.plan, tree.group) = (plan, group);
        return tree;
    }

    [Fact]
    public void Nodes_run_in_order_a_step_a_frame_and_begin_anew_when_the_tree_is_switched_on()
    {
        TreeVariable<int> done = new() { name = "done" };
        BehaviourTree tree = Tree(new GameObject("hero"), 1, With(new TreeSequence(),
            With(new TreeSelector(), new Act { called = "a", ends = TreeStatus.Failed }, new Act { called = "b", frames = 2 }, new Act { called = "never" }),
            With(new TreeRepeat { times = 2 }, new Act { called = "c", count = done }), new Act { called = "d" }));
        tree.Find<Act>().called = "first";
        tree.SetVariable("done", 5);
        tree.enabled = true;
        host.Step();
        // Nodes wake together in tree order, even the one that is not reached. Then the failing
        // first child sends the selector on to b, which needs a second frame.
        Assert.Equal(["wake first", "wake b", "wake never", "wake c", "wake d", "first", "end first", "b"], log);
        tree.enabled = false;
        Assert.Equal("end b", log[^1]);

        log.Clear();
        tree.enabled = true;
        host.Step(2);
        Assert.Equal(["first", "end first", "b", "end b", "c", "end c"], log);
        host.Step(2);
        // The repeat finishes c twice, so done goes from 5 to 7; the value set before the restart
        // was kept.
        Assert.Equal((TreeStatus.Succeeded, 7, "end d"), (tree.status, tree.GetVariable<int>("done"), log[^1]));

        Assert.Contains("there are: done", Assert.Throws<ArgumentException>(() => tree.SetVariable("dnoe", 1)).Message);
        Assert.Throws<ArgumentException>(() => tree.SetVariable("done", 1.5f));
        Objects.DestroyNow(tree.gameObject);
        // Five Act nodes are in the tree, and the one that did not run is reset too.
        Assert.Equal(5, log.Count(line => line.StartsWith("reset")));
    }

    [Fact]
    public void A_tree_can_run_another_group_and_one_call_stops_all()
    {
        var hero = new GameObject("hero");
        BehaviourTree first = Tree(hero, 1, With(new TreeRepeat(), new TreeRun { group = 2 })), second = Tree(hero, 2, new Act { called = "go", frames = 3 });
        first.enabled = true;
        host.Step(12);
        // A run of three updates fits into 12 frames four times at most; the range leaves room for
        // frames spent between runs.
        Assert.InRange(log.Count(line => line == "go"), 2, 4);
        BehaviourTree.StopAll();
        Assert.False(first.enabled || second.enabled);
        log.Clear();
        host.Step(3);
        Assert.Empty(log);
    }
}
