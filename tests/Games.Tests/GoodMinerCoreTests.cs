/*
 * Checks the core under the claw miner: logging, events, scene objects, commands, timers,
 * sequences, pools and the change of scenes. Most tests let their callbacks write into the static
 * list told; Told empties it, runs one action and returns what that action added, so each check
 * sees only its own step. The scene is driven by hand through scene.Update, and Frame moves the
 * host's clock first where time matters. The constructor installs a log helper and attaches a
 * scene, and Dispose takes the helper out again because it is held statically.
 */
using System.Collections;
using System.IO;
using System.Text;
using Engine.Testing;
using GoodMiner;
using Quenmoor;
using Log = Quenmoor.Log;
using Toolbox = Quenmoor.Utility;

namespace Games.Tests;

public sealed class GoodMinerCoreTests : EngineTest
{
    public GoodMinerCoreTests()
    {
        QuenmoorFrameworkLog.SetLogHelper(new DefaultLogHelper());
        SceneController.Instance.AttachScene(typeof(UniformScene));
    }

    public override void Dispose()
    {
        QuenmoorFrameworkLog.SetLogHelper(null);
        base.Dispose();
    }

    [Fact]
    public void The_log_formats_only_for_a_writer()
    {
        Log.Warning("{0} of {1}", 1, 2);
        Log.Error(new object[] { "a" }.Length);
        // The braces in the inner message must come through as they are, not be read as a format.
        Toolbox.Exception.Print(new InvalidOperationException("outer", new FormatException("{inner}")));
        Assert.Equal(["1 of 2"], warnings);
        Expect("1");
        Expect("{inner}\n");

        // With no helper the message is dropped before it is formatted, so a format that names a
        // missing argument does no harm.
        QuenmoorFrameworkLog.SetLogHelper(null);
        Log.Error("{9}", "no such argument");
        Assert.Equal("Format is invalid.", Assert.Throws<QuenmoorFrameworkException>(() => Toolbox.String.Format("", 1)).Message);
        Assert.Equal("Args is invalid.", Assert.Throws<QuenmoorFrameworkException>(() => QuenmoorUtility.String.Format("a", [])).Message);
        Assert.Equal("odd", Assert.Throws<QuenmoorFrameworkException>(() => new DefaultLogHelper().Log((QuenmoorFrameworkLogLevel)3, "odd")).Message);
    }

    class Coin : BaseEvent;
    /// <summary>
    /// Derives from Coin to show that handlers are found by the exact class of an event: those of
    /// Coin do not hear a GoldCoin.
    /// </summary>
    class GoldCoin : Coin;

    [Fact]
    public void Events_reach_the_handlers_of_their_own_class()
    {
        var loop = new EventLoop();
        var heard = new List<string>();
        void Twice(BaseEvent evt) => heard.Add("twice");
        void Once(BaseEvent evt)
        {
            heard.Add("once");
            // Removes itself while the event is being sent; the handlers behind it must still get
            // their turn.
            loop.RemoveEvent(typeof(Coin), Once);
        }
        loop.AddEvent(typeof(Coin), Once);
        loop.AddEvent(typeof(Coin), Twice);
        loop.AddEvent(typeof(Coin), Twice);
        loop.SendEvent(new GoldCoin());
        Assert.Empty(heard);
        loop.SendEvent(new Coin());
        // Twice was added two times and this takes out one of them. The first Coin gives once,
        // twice, twice, and the second a single twice.
        loop.RemoveEvent(typeof(Coin), Twice);
        loop.SendEvent(new Coin());
        Assert.Equal(["once", "twice", "twice", "twice"], heard);

        var failure = new FormatException();
        loop.AddEvent(typeof(GoldCoin), _ => throw failure);
        // What a handler throws arrives wrapped, with the handler's own exception inside.
        Assert.Same(failure, Assert.Throws<QuenmoorFrameworkException>(() => loop.SendEvent(new GoldCoin())).InnerException);
    }

    [Fact]
    public void A_full_queue_of_events_warns_and_loses_none()
    {
        var loop = new EventLoop();
        // Fills the queue past the point where it warns. The warning comes once, and all 100
        // events can still be fetched until GetEvent returns null.
        for (int i = 0; i < 100; i++) loop.PostEvent(new Coin());
        Assert.Equal(["EventQue is Full"], warnings);
        int taken = 0;
        while (loop.GetEvent() is not null) taken++;
        Assert.Equal(100, taken);
    }

    static IBaseScene scene => SceneController.Instance.CurScene;

    static readonly List<string> told = new();

    /// <summary>
    /// Constructing a worker is enough to have it updated, with no call of SetUpdate. It records
    /// its name before it runs its work, so it is listed even if the work throws.
    /// </summary>
    class Worker(string name, Action work = null) : SceneObject, IUpdate
    {
        public void Update()
        {
            told.Add(name);
            work?.Invoke();
        }
    }

    /// <summary>
    /// Returns a copy of the list, so the result survives the next call that empties told.
    /// </summary>
    static string[] Told(Action by)
    {
        told.Clear();
        by();
        return [.. told];
    }

    [Fact]
    public void A_scene_updates_its_objects_from_the_frame_after_their_making_until_they_end()
    {
        Worker late = null, last = null;
        // Acts differently in each frame: in the first it makes late, which must wait for the next
        // frame, and in the second it destroys last, which must then miss its turn in that same
        // frame.
        var first = new Worker("first", () =>
        {
            if (late is null) late = new Worker("late");
            else last.Destroy();
        });
        last = new Worker("last");
        new Worker("never").Destroy();
        // Asking again for an object that is already updated must not make it run twice a frame.
        first.SetUpdate();
        Assert.Equal(["first", "last"], Told(scene.Update));
        Assert.Equal(["first", "late"], Told(scene.Update));
        Assert.True(last == null && !last.IsUpdateMode && first != null && first != late);

        first.ReleaseUpdate();
        // Updates follow the slots and not the age: heir is younger than late, but takes a freed
        // slot ahead of it.
        var heir = new Worker("heir");
        Assert.Equal(["heir", "late"], Told(scene.Update));
        // A plain SceneObject has no Update to call, so it is refused.
        Assert.Throws<QuenmoorFrameworkException>(new SceneObject().SetUpdate);

        // What is left of an earlier scene takes nothing from the next one.
        SceneController.Instance.AttachScene(typeof(UniformScene));
        new Worker("new");
        // Lets the scene take the new worker in before the old one is destroyed.
        scene.Update();
        heir.Destroy();
        Assert.Equal(["new"], Told(scene.Update));
    }

    [Fact]
    public void More_objects_than_slots_make_the_container_grow()
    {
        var infos = new List<string>();
        Engine.Log.received += (message, _, _) => infos.Add(message);
        // One growth, to 128, must do for 65 objects, and they keep the order of their making.
        for (int i = 0; i < 65; i++) new Worker(i.ToString());
        Assert.Equal(Enumerable.Range(0, 65).Select(i => i.ToString()), Told(scene.Update));
        Assert.Equal(["UpdateContainer Expand, Now Capacity : 128"], infos);
    }

    [Fact]
    public void Posted_events_are_heard_in_the_update_and_so_are_their_answers()
    {
        var listener = new SceneObject();
        // The answer is posted while the queue is being emptied, and the same Update still
        // delivers it.
        listener.AddEvent(typeof(Coin), _ => listener.PostEvent(new GoldCoin()));
        listener.AddEvent(typeof(GoldCoin), _ => told.Add("gold"));
        scene.PostEvent(new Coin());
        Assert.Equal(["gold"], Told(scene.Update));
        listener.Destroy();
        Assert.Empty(Told(() => scene.SendEvent(new GoldCoin())));
    }

    class Command(string name, Action act = null) : ICommand
    {
        public readonly string name = name;

        public void Excute()
        {
            // The mark after the name tells carrying out from hearing, which a Listener records as
            // its own name and the command's.
            told.Add(name + "!");
            act?.Invoke();
        }
    }

    /// <summary>
    /// Without a chain point the listener is an observer, heard after all the chains.
    /// </summary>
    class Listener(string name, string chainPoint = null) : SceneObject(chainPoint), INotify
    {
        public Action heard;

        public void OnNotify(ICommand command)
        {
            told.Add(name + " " + ((Command)command).name);
            heard?.Invoke();
        }
    }

    [Fact]
    public void Chains_see_a_command_before_the_observers_and_then_it_is_carried_out()
    {
        scene.InitChainPoints(["A", "B"]);
        // The order of making differs from that of hearing on purpose: chain A comes before B
        // whatever was made first, and within A the listeners keep their order.
        Listener observer = new("observer"), b = new("b", "B"), a1 = new("a1", "A"), a2 = new("a2", "A"), a3 = new("a3", "A");
        Assert.Equal(["a1 go", "a2 go", "a3 go", "b go", "observer go", "go!"], Told(() => scene.SendCmd(new Command("go"))));

        observer.ChangeChainPoint("B");
        // Destroys the listener that is being called and the one after it. The walk along the
        // chain must skip a2 and still reach a3.
        a1.heard = () =>
        {
            a1.Destroy();
            a2.Destroy();
        };
        Assert.Equal(["a1 go", "a3 go", "b go", "observer go", "go!"], Told(() => scene.SendCmd(new Command("go"))));

        // C is not among the chain points set up above. Adding to it and removing from it each log
        // an error and throw nothing.
        var lost = new Listener("lost", "C");
        Expect("添加节点错误 : 没有找到Chain挂载点");
        lost.Destroy();
        Expect("删除节点错误 : 没有找到Chain挂载点");
    }

    [Fact]
    public void Posted_commands_wait_for_the_next_one_also_after_a_failure()
    {
        scene.PostCmd(new Command("fails", () => throw new FormatException()));
        scene.PostCmd(new Command("later", () => scene.PostCmd(new Command("last"))));
        Assert.Empty(Told(scene.Update));
        // An update leaves posted commands waiting. Sending "now" carries it out first and then
        // starts on the queue, where "fails" throws; it is gone from the queue by then, and
        // "later" stays for the next dispatch.
        Assert.Equal(["now!", "fails!"], Told(() => Assert.Throws<FormatException>(() => scene.SendCmd(new Command("now")))));
        Assert.Equal(["later!", "last!"], Told(scene.DispatchCmd));
    }

    void Frame(double seconds)
    {
        // The clock has to move before the scene's update, in which the timers take up the time
        // that passed.
        host.Step(1, seconds);
        scene.Update();
    }

    [Fact]
    public void A_timer_carries_over_what_a_long_frame_leaves()
    {
        // The longest frame below lasts 0.7 seconds, which a lower cap would cut short.
        Clock.maximumDeltaTime = 1;
        ITimer second = TimerManager.Instance.StartTimer(null, 1), tenth = TimerManager.Instance.StartTimer(null, 0.1f);
        var counts = new List<(int, int)>();
        // A timer triggers at most once a frame and keeps the rest. The tenth gets 0.35 and leaves
        // 0.25, then 0.15, then 0.05, too little for the fourth frame; 0.7 more sets it off again.
        // The second reaches 0.35 + 0.7 = 1.05, triggers once and keeps 0.05.
        foreach (double seconds in new[] { 0.35, 0, 0, 0, 0.7 })
        {
            Frame(seconds);
            counts.Add((second.TriggerCount, tenth.TriggerCount));
        }
        Assert.Equal([(0, 1), (0, 2), (0, 3), (0, 3), (1, 4)], counts);
        Assert.Equal(0.05f, second.CurTime, 1e-4f);
        Assert.Equal(1.05f, second.AllTime, 1e-4f);
    }

    [Fact]
    public void A_timer_that_calls_once_ends_then_or_with_its_owner()
    {
        var owner = new SceneObject();
        ITimer killed = null;
        owner.StartOnceTimer(timer => told.Add("once " + timer.custom), 0.1f, "more");
        // The second callback kills the timer before the first is due, so "killed" is never told.
        // The variable is declared beforehand because the callback refers to it.
        killed = owner.StartOnceTimer(_ => told.Add("killed"), _ => killed.Kill(), 0);
        ITimer again = owner.CreateTimer(_ => told.Add("again"), 0.1f);
        // CreateTimer alone does not start it. Started with false, the timer can be run again by
        // Restart after it has ended.
        again.StartOnce(false);
        Assert.Equal(["once more", "again"], Told(() => { for (int i = 0; i < 3; i++) Frame(0.1); }));
        again.Restart();
        Assert.Equal(["again"], Told(() => { for (int i = 0; i < 3; i++) Frame(0.1); }));
        again.Restart();
        owner.Destroy();
        Assert.Empty(Told(() => Frame(0.1)));

        TimerManager.Instance.StartOnceTimer(_ => throw new FormatException(), 0.1f);
        Assert.Throws<FormatException>(() => { for (int i = 0; i < 3; i++) Frame(0.1); });
        // The timer that threw must be finished too: these frames would fail if it triggered
        // again.
        for (int i = 0; i < 3; i++) Frame(0.1);
    }

    class Second : Clown
    {
        public Second() => BlockTime = 1;
        public override void Excute() => told.Add("starts");
        public override void OnCompleted() => told.Add("ends");
    }

    [Fact]
    public void A_sequence_plays_its_actions_in_time_and_is_then_destroyed()
    {
        ClownController.Instance = new ClownController();
        IClownSequence sequence = new ClownSequenceBuilder().Append(new Second()).AppendInterval(0.5f).AppendCallback(() => told.Add("callback"))
            .InsertCallback(5, () => told.Add("too late")).OnComplete(() => told.Add("complete")).Build();
        // One second of action and half a second of interval. The callback inserted at 5 does not
        // lengthen the sequence and, lying past its end, is not called.
        Assert.Equal(1.5f, sequence.BlockTime);
        sequence.Run();
        Assert.Equal(["starts"], Told(() => Frame(0.25)));
        Assert.Equal(["ends"], Told(() => { for (int i = 0; i < 4; i++) Frame(0.25); }));
        Assert.Equal(["callback", "complete"], Told(() => { for (int i = 0; i < 4; i++) Frame(0.25); }));
        Assert.True(ClownController.Instance.IsEmpty() && ((SceneObject)sequence).IsDestroyed);
        ClownController.Instance = null;
    }

    [Fact]
    public void Pools_lend_again_what_came_back()
    {
        EngineObjectPoolManager pools = new();
        var parent = new GameObject("parent");
        IEngineObjectPool pool = pools.CreatePool("coins", new GameObject("coin"), parent.transform, false, 2);
        GameObject a = pool.Acquire(), b = pool.Acquire(), c = pool.Acquire();
        // The pool keeps two, so a and b are switched off and stored, while c, the third to come
        // back, is destroyed.
        foreach (GameObject coin in new[] { a, b, c }) pool.Release(coin);
        host.Step();
        Assert.True(c == null && !a.activeSelf && !b.activeSelf);
        // Destroys a stored object behind the pool's back; the next Acquire must hand out a and
        // not the dead one.
        DestroyNow(b);
        Assert.Same(a, pool.Acquire(null, true));
        Assert.True(a.activeSelf && a.transform.parent == parent.transform);
        pool.Release(a);
        Assert.Throws<ArgumentException>(() => pools.CreatePool("coins", a, 1));
        // This pool was not made by the manager, so destroying it must leave "coins" in place.
        pools.DestroyPool(new EngineObjectPool(a, 1));
        Assert.Same(pool, pools["coins"]);
        pools.DestroyPool(pool);
        host.Step();
        Assert.True(a == null && pools["coins"] is null);
    }

    /// <summary>
    /// Has no end of its own, so the task can only be done because its owner was destroyed.
    /// </summary>
    static IEnumerator Steps()
    {
        while (true)
        {
            told.Add("step");
            yield return null;
        }
    }

    [Fact]
    public void Tasks_and_tweens_end_with_their_object()
    {
        var owner = new SceneObject();
        // Until the scene has a SceneCoroutine there is nothing to run the steps, and the answer
        // is null.
        Assert.Null(owner.StartCoroutine(Steps()));
        scene.SceneCoroutine = new GameObject("SceneCoroutine").AddComponent<SceneCoroutineMono>();
        RunningTask task = owner.StartCoroutine(Steps());
        Tween tween = Tweens.Later(1, () => { });
        owner.SetTweenAutoDestory(tween);
        Assert.Equal(["step"], Told(() => host.Step()));
        owner.Destroy();
        Assert.True(task.isDone && tween.isEnded);
    }

    class Cave : BaseScene
    {
        public override void Init() => told.Add("init");
        public override void OnDestroy() => told.Add("destroyed");
    }

    [Fact]
    public void The_scene_changes_with_the_engines_and_only_to_scenes()
    {
        // A host forgets who listened to the one before it.
        var controller = new SceneController();
        // The base class itself is refused: an error is logged and no scene is attached.
        controller.AttachScene(typeof(BaseScene));
        Expect("附加场景失败");
        Assert.Null(controller.CurScene);
        controller.AttachScene(typeof(Cave));
        var cave = controller.GetScene<Cave>();
        // Answers every scene file with empty content, so the test needs none on disk.
        Scenes.reader = _ => [];
        Assert.Equal(["destroyed", "init"], Told(() =>
        {
            controller.LoadScene(typeof(Cave));
            host.Step();
        }));
        Assert.NotSame(cave, controller.GetScene<Cave>());
        // For a name without a scene class the controller falls back to UniformScene.
        controller.LoadScene("nowhere");
        host.Step();
        Assert.NotNull(controller.GetScene<UniformScene>());
        Assert.Null(controller.GetScene<Cave>());
    }

    [Fact]
    public void The_memory_report_lists_and_counts()
    {
        new Worker("");
        // Moves the worker into the update container. The timers are made after this and so are
        // still listed as waiting.
        scene.Update();
        TimerManager.Instance.CreateTimer(null, 1);
        TimerManager.Instance.CreateTimer(null, 1);
        scene.AddEvent(typeof(Coin), new Hearing().Hear);
        string file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "report.txt");
        scene.MemoryReport(file);
        Assert.Equal("""
            PreContainer:
            [0]:Type:Timer
            [1]:Type:Timer

            UpdateContainer:
            [0]:Type:Worker

            PreContainer统计信息：
            Type:Timer Count:2

            UpdateContainer统计信息：
            Type:Worker Count:1

            EventLoop：
            EventType : Games.Tests.GoodMinerCoreTests+Coin
            [0] Type:Games.Tests.GoodMinerCoreTests+Hearing Method:Hear

            EventLoop统计信息：
            EventType:Games.Tests.GoodMinerCoreTests+Coin Count:1


            """.ReplaceLineEndings("\r\n"), File.ReadAllText(file, CodePagesEncodingProvider.Instance.GetEncoding("GB2312")));
        Directory.Delete(Path.GetDirectoryName(file), true);
    }

    /// <summary>
    /// A named class, because the report prints the type and the method of each handler.
    /// </summary>
    class Hearing
    {
        public void Hear(BaseEvent evt) { }
    }
}
