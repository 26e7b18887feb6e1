/*
 * Checks the helpers that scripts use on scene objects, from clip moments and listener lists to
 * behaviour trees and calls by path. Tests that need Lua put values or functions into the shared
 * runtime, run a chunk and read globals back; the others drive the components directly from C#.
 * Time moves only through host.Step, and logged errors are taken out through Expect or the errors
 * list.
 */
using Engine.Testing;
using Ostrel.Common;
using Ostrel.Script;
using Ostrel.UI;

namespace Client.Tests.Script;

/// <summary>The small things that scripts use on scene objects.</summary>
public sealed class ScriptPieceTests : EngineTest
{
    readonly ScriptRuntime scripts = LuaEnvironment.LuaEnv;

    /// <summary>
    /// Makes a plan with one layer and one state named after the clip. The state carries two
    /// hashes, for example of "run" and of "Base.run", so it can be found by its short or its full
    /// name.
    /// </summary>
    static AnimatorPlan PlanWith(Clip clip)
    {
        var layer = new AnimatorPlan.Layer { name = "Base" };
        layer.states.Add(new AnimatorPlan.State { name = clip.name, clip = clip, hash = Animator.Hash(clip.name), fullHash = Animator.Hash("Base." + clip.name) });
        var plan = new AnimatorPlan();
        plan.layers.Add(layer);
        return plan;
    }

    [Fact]
    public void Moments_of_a_clip_call_only_the_listener_that_asked()
    {
        var clip = new Clip { name = "run", length = 1 };
        AnimatorPlan plan = PlanWith(clip);
        string told = "";
        // Both figures use the same plan and thus the same clip object, so an event added for one
        // also lies on the clip that the other plays.
        AnimEventListener Runner(string name)
        {
            var o = new GameObject(name);
            o.AddComponent<Animator>().plan = plan;
            AnimEventListener listener = AnimEventListener.Get(o);
            Assert.True(listener.AddEvent("run", 0.4f, () => told += name));
            return listener;
        }
        AnimEventListener a = Runner("a"), b = Runner("b");
        Assert.True(a.AddEvent("run", 0.4f, () => told += "+"));
        // Three actions make two events: a's second action at 0.4 joins its first, and b has an
        // event of its own.
        Assert.Equal(2, clip.events.Count);
        host.Step(30);
        Assert.Equal("a+b", told);

        Assert.False(a.AddEvent("walk", 1, () => { }));
        Assert.Equal("not found animation clip #walk# on GameObject #a#", Assert.Single(warnings));
        a.AddEvent("run", 0.55f, () => told += "late");
        // Asked for 0.5, this takes away the action at 0.55 and leaves the two at 0.4. The call
        // for b names no time and clears the whole clip for it.
        a.RemoveEvent("run", 0.5f);
        b.RemoveEvent("run");
        told = "";
        // Each remaining event is offered to both listeners, as the shared clip would do. If a
        // listener answered to an event that isn't its own, told would hold more than one "a+".
        // The array is a copy, so the loop doesn't depend on the clip's list staying unchanged.
        foreach (ClipEvent e in clip.events.ToArray())
        {
            a.OnAnimEvent(e);
            b.OnAnimEvent(e);
        }
        Assert.Equal("a+", told);
    }

    [Fact]
    public void A_listener_that_fails_keeps_nothing_from_the_others()
    {
        // In each block below a failing listener stands before a recording one, so an entry in
        // heard means that the call went on past the exception.
        static void Fail() => throw new InvalidOperationException("a bad listener");
        var heard = new List<string>();
        var o = new GameObject("All");

        var clips = o.AddComponent<AnimEvent>();
        clips.animEvent += _ => Fail();
        clips.animEvent += heard.Add;
        clips.SenAnimEvent("clip");

        var moment = new AnimEventListener.AnimEvent(Fail);
        moment.AddListener(() => heard.Add("moment"));
        moment.Invoke();

        FirebaseLuaBridge.RegisterTokenHandler(_ => Fail());
        FirebaseLuaBridge.RegisterTokenHandler(heard.Add);
        FirebaseLuaBridge.OnTokenReceived("token");

        var attribution = o.AddComponent<AppsFlyerTrackerCallbacks>();
        attribution.event_onAppOpenAttribution += _ => Fail();
        attribution.event_onAppOpenAttribution += heard.Add;
        attribution.onAppOpenAttribution("attribution");

        var contacts = o.AddComponent<ActionInfoList>();
        contacts.RegisterMemberEventHandler((_, _, _, _, _, _) => Fail());
        contacts.RegisterMemberEventHandler((name, _, _, _, _, _) => heard.Add(name));
        // Null arguments are enough, because the recording handler keeps only the event name it
        // gets first.
        contacts.OnMemberTriggerEnter(null, null, null, null, null);

        EventTriggerListener clicks = EventTriggerListener.Get(o);
        clicks.onClick += _ => Fail();
        clicks.onClick += _ => heard.Add("click");
        clicks.OnPointerClick(null);

        var touched = o.AddComponent<SelectableObjectBase>();
        touched.onTouchedDown = _ => Fail();
        touched.onTouch = _ => heard.Add("touch");
        touched.OnTouched();

        var swipes = o.AddComponent<SwipeOnScreen>();
        swipes.onMove += _ => Fail();
        swipes.onMove += _ => heard.Add("move");
        swipes.onMoveEnd += _ => Fail();
        swipes.onMoveEnd += _ => heard.Add("end");
        // The finger moves 100 pixels to the right and is released where it stopped, so there is
        // one move and one end. Each event gets its own frame.
        foreach ((InputEvent.Kind kind, float x) in new[] { (InputEvent.Kind.Press, 500f), (InputEvent.Kind.Move, 600), (InputEvent.Kind.Release, 600) })
        {
            Input.Inject(new(kind, new Vector2(x, 900)));
            host.Step();
        }

        var rate = o.AddComponent<UtilityManager>();
        rate.RegisterFPSListener(Fail);
        rate.RegisterFPSListener(() => heard.Add("frame rate"));
        // Reports come every 30 frames, so 45 frames hold exactly one.
        host.Step(45);

        // OnTouched was called before the swipe, yet "touch" comes after "end": onTouch is called
        // in a later frame, not within OnTouched.
        Assert.Equal(["clip", "moment", "token", "attribution", "OnTriggerEnter", "click", "move", "end", "touch", "frame rate"], heard);
        // Ten recorded calls are matched by ten logged failures, so no exception is swallowed
        // silently or logged twice.
        Assert.Equal(heard.Count, errors.RemoveAll(e => e.Contains("a bad listener")));
    }

    [Fact]
    public void Mesh_rows_play_alone_and_in_step()
    {
        ActionInfoList Row(string name)
        {
            var row = new GameObject(name, typeof(MeshRenderer)).AddComponent<ActionInfoList>();
            // Five meshes at 0.1 seconds each: a mesh stays for about 6 frames and the row starts
            // again after half a second.
            row.playingFrames = Enumerable.Range(0, 5).Select(i => (EngineObject)new Mesh { name = "m" + i }).ToList();
            (row.isPlayInMono, row.perFrameTime) = (true, 0.1f);
            return row;
        }
        ActionInfoList alone = Row("alone"), first = Row("first"), second = Row("second");
        foreach (ActionInfoList row in (ActionInfoList[])[first, second]) (row.groupId, row.enableGroupAction) = (7, true);
        // Starting out of step makes the comparison in the loop meaningful: the group has to bring
        // both rows to the same index by the first frame.
        second.frameIndex = 3;
        ActionInfoList.AddGroupId(7);
        var shown = new List<int>();
        for (int i = 0; i < 50; i++)
        {
            host.Step(1);
            Assert.Equal(first.frameIndex, second.frameIndex);
            // Notes an index only when it changes. 50 frames at 6 a mesh give eight changes, so
            // nine entries, with the return to 0 after 4.
            if (shown.LastOrDefault(-1) != alone.frameIndex) shown.Add(alone.frameIndex);
        }
        // Groups are registered through the class, so they are cleared before the asserts, which
        // could end the test early.
        ActionInfoList.ClearGroup();
        Assert.Equal([0, 1, 2, 3, 4, 0, 1, 2, 3], shown);
        Assert.Equal("m" + alone.frameIndex, alone.filter.sharedMesh.name);
    }

    [Fact]
    public void Scripts_use_the_extensions_as_methods()
    {
        var button = new GameObject("Buy", typeof(Button));
        var box = new GameObject("Box", typeof(BoxCollider));
        scripts.globals.Set("button", button.GetComponent<Button>());
        scripts.globals.Set("box", box.GetComponent<BoxCollider>());
        // SetActive without an argument hides the object. The number 0 shows it, since only false
        // and nil count as false in Lua.
        scripts.Run("""
            box:SetActive()          assert(not box.gameObject.activeSelf)
            box:SetActive(0)         assert(box.gameObject.activeSelf)
            box:SetActive(false)     assert(not box.gameObject.activeSelf)
            assert(not box:IsNull())
            clicks = 0
            function click() clicks = clicks + 1 end
            button.onClick:AddIntervalListener(click, 1)
            """);
        // The script keeps its reference to the destroyed collider, so IsNull has to work on an
        // object that is gone.
        DestroyNow(box);
        scripts.Run("assert(box:IsNull())");
        BoundEvent clicked = button.GetComponent<Button>().onClick;
        // The clicks come at 0, 0.5 and 1.2 seconds. The second falls within the interval of one
        // second and is dropped; the third counts because time runs from the last accepted click,
        // not from the dropped one 0.7 seconds before.
        foreach (int frames in (int[])[0, 30, 42])
        {
            host.Step(frames);
            clicked.Invoke();
        }
        Assert.Equal(2, scripts.Global<int>("clicks"));
        scripts.Run("button.onClick:RemoveIntervalListener(click)");
        // Waiting 1.5 seconds makes sure that the removal, not the interval, keeps the count at 2.
        host.Step(90);
        clicked.Invoke();
        Assert.Equal(2, scripts.Global<int>("clicks"));
        scripts.Run("button.onClick:RemoveIntervalListener(click)");
        Expect("Remove listener that hasn't added");
    }

    [Fact]
    public void Events_of_widgets_lose_their_listeners()
    {
        var moved = new Ostrel.UI.DragOnScreen.DragEvent();
        moved.AddListener(_ => Assert.Fail("still called"));
        EngineObjectExtention.RemoveAllListeners(moved);
        moved.Invoke(Vector2.zero);
    }

    [Fact]
    public void Images_turn_gray_and_back()
    {
        var image = new GameObject("Icon", typeof(Image)).GetComponent<Image>();
        Material usual = image.material;
        image.SetGray(true);
        Assert.Equal("Unlit/Gray", image.material.shader.name);
        image.SetGray(false);
        // Same asks for the identical material object, so going gray must not lose the earlier one
        // or return a copy.
        Assert.Same(usual, image.material);
    }

    [Fact]
    public void The_debugger_sees_elements_and_members()
    {
        static string Text(object o) => string.Join(", ", LuaDebugTool.getUserDataInfo(o).Select(i => $"{i.name} {i.valueStr} {i.valueType} {i.isValue}"));
        // Elements of an int array are shown with the type String, while those of a list carry the
        // full type name.
        Assert.Equal("[0] 4 String False, [1] 5 String False", Text(new[] { 4, 5 }));
        Assert.Equal("[0] a System.String False", Text(new List<string> { "a" }));
        // A getter that throws doesn't end the listing: its message follows Null and the type
        // stays blank. The property comes before the fields, although it is declared last.
        Assert.Equal("bad Null no way   False, x 1 System.Int32 False, nothing Null   False", Text(new Sample()));
        Assert.Equal((false, true, false), (LuaDebugTool.checkIsValue(typeof(string)), LuaDebugTool.checkIsValue(typeof(Sample)), LuaDebugTool.checkIsValue(typeof(DayOfWeek))));
    }

    sealed class Sample
    {
        public int x = 1;
        public string nothing;
        public string bad => throw new InvalidOperationException("no way");
    }

    [Fact]
    public void Behaviour_trees_call_the_scripts_with_joined_texts()
    {
        scripts.Run("function __LuaCall(text) told = text end");
        new GameObject("Scripts").AddComponent<LuaManager>().luaEnv = scripts;
        var trees = new GameObject("Trees").AddComponent<LuaMgr>();
        trees.Init();
        // The arguments are joined with '#' into the one text that __LuaCall receives. The call
        // leaves tree_ind at 0 and LReset puts it back to -1.
        trees.L("Attack", "3", "left");
        Assert.Equal(("Attack#3#left", 0), (scripts.Global<string>("told"), trees.tree_ind));
        trees.LReset();
        Assert.Equal(-1, trees.tree_ind);

        // A task goes on until the scripts reset it.
        var task = new TreeTask(() => trees.LReal(["Wait"]));
        Assert.Equal((TreeStatus.Running, TreeStatus.Succeeded), (task.Step(), new TreeTask(trees.LReset).Step()));
        var test = trees.gameObject.AddComponent<Test>();
        // The numbers 1, 2 and 3 passed to L come out as running, succeeded and failed.
        Assert.Equal([TreeStatus.Running, TreeStatus.Succeeded, TreeStatus.Failed], new[] { 1, 2, 3 }.Select(a => new TreeTask(() => test.L("step", a)).Step()));
    }

    [Fact]
    public void Functions_of_mini_games_are_called_by_path()
    {
        vusk.MiniGameBase.MiniLuaManager.Instance.Create(scripts);
        scripts.Run("games = { chess = { add = function(a, b) return a + (b or 0), 'two' end } }");
        // The path is followed from table to table down to the function, and both of its results
        // come back in order. The sum is compared with 7d because Lua's number arrives as a
        // double.
        Assert.Equal([7d, "two"], LuaHelp.Call("games.chess.add", [3, 4]));
        // The path breaks at its middle part, go, and the exception names the whole path.
        Assert.Contains("LuaHelp GetFunction error= 'games.go.add'", Assert.Throws<ScriptException>(() => LuaHelp.Call("games.go.add", null)).Message);
    }
}
