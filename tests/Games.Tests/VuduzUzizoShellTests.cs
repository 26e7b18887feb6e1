/*
 * Tries the shared parts of the brain-teasers one at a time in a bare engine host: table parsing,
 * geometry, copying, events, animations, saved progress, input and state machines. A test builds
 * the object it needs, and where the work is spread over frames it moves time on with host.Step
 * before comparing. Several parts are reached through static instances such as EventManager,
 * GameDataMgr and MonoMgr, which outlive a test. Whoever sets or listens to one of those here
 * therefore clears it again at the end.
 */
using Engine.Testing;
using vuskVuduzUzizo;
using vuskVuduzUzizo.SampleFrame02.Scripts.Activity;
using vuskVuduzUzizo.SampleFrame02.Scripts.AI;
using vuskVuduzUzizo.SampleFrame02.Scripts.AI.Interface;
using vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager;
using vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;
using vuskVuduzUzizo.SampleFrame02.Scripts.Componet;
using vuskVuduzUzizo.SampleFrame02.Scripts.Utilities.Utilities;
using vuskVuduzUzizo.Scripts;
using vuskVuduzUzizo.Scripts.Common;

namespace Games.Tests;

/// <summary>What all brain-teasers stand on, without the client around it.</summary>
public class VuduzUzizoShellTests : EngineTest
{
    /// <summary>
    /// MonoMgr.Instance is static: left in place, it would reach the next test still bound to a
    /// host that has ended.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        // Its frames ended with the host.
        MonoMgr.Instance = null;
    }

    /// <summary>
    /// Quotes enclose a cell only when they stand at its beginning, so ab"c keeps its quote, and a
    /// doubled quote inside an enclosed cell becomes one. A trailing comma yields an empty last
    /// cell. An enclosed cell left open gets a line break appended, as its text may go on in the
    /// next line.
    /// </summary>
    [Theory]
    [InlineData("a,\"b,c\",d", new[] { "a", "b,c", "d" })]
    [InlineData("x,\"say \"\"hi\"\"\"", new[] { "x", "say \"hi\"" })]
    [InlineData("a,b,", new[] { "a", "b", "" })]
    [InlineData("ab\"c", new[] { "ab\"c" })]
    [InlineData("\"open", new[] { "open\r\n" })]
    public void A_line_of_a_table_has_these_cells(string line, string[] cells) => Assert.Equal(cells, MyReadCSV.ParseLine(line));

    /// <summary>
    /// The areas hold for a rectangle centred on the origin, x from -3 to 3 and y from -2 to 2, 24
    /// in all. The cut at x = -1.5 takes a strip of 1.5 x 4 = 6. The line from (-4, 0) to (0, 4)
    /// meets the edges at (-3, 1) and (-2, 2), which leaves a triangle of 1 x 1 / 2 = 0.5.
    /// </summary>
    [Theory]
    [InlineData(0, 9, 0, -9, 12)]      // through the middle
    [InlineData(-1.5f, 9, -1.5f, -9, 6)]
    [InlineData(-9, 1, 9, 1, 6)]       // what lies above
    [InlineData(-4, 0, 0, 4, 0.5f)]    // the upper left corner
    [InlineData(0, 0, 0, -9, 0)]       // begins inside
    [InlineData(-9, 9, 9, 9, 0)]       // passes by
    [InlineData(-6, 4, 6, -4, 12)]     // from corner to corner
    public void A_cut_takes_off_this_much(float fromX, float fromY, float toX, float toY, float area)
    {
        Assert.Equal(area, Utilities2D.DividedRectArea(out Vector3[] crossings, new Rect(0, 0, 6, 4), new Vector3(fromX, fromY), new Vector3(toX, toY)), 3);
        // The array has two places even when the cut misses or ends inside, so callers must look
        // at the area and not at the length.
        Assert.Equal(2, crossings.Length);
    }

    class Shelf
    {
        public static Shelf first;
        public List<string> things = ["cup"];
        public Shelf below;
    }

    [Fact]
    public void A_copied_object_shares_nothing_but_what_its_class_has_in_common()
    {
        var shelf = Shelf.first = new Shelf { below = new Shelf() };
        // The two shelves form a ring: a copy that did not remember what it has already copied
        // would never come to an end.
        shelf.below.below = shelf;
        Shelf copy = Utilities.DeepCopy(shelf);
        copy.below.things.Add("jug");
        Assert.Equal(["cup"], shelf.below.things);
        Assert.Equal(["cup", "jug"], copy.below.things);
        // The ring has to close on the copy itself; leading back to the original would mean that
        // the two still share an object.
        Assert.Same(copy, copy.below.below);
        Assert.Same(shelf, Shelf.first);
    }

    [Fact]
    public void Events_are_heard_in_order_and_have_one_kind_of_payload()
    {
        // The first call tells "twice" two times, although the listener in the middle removes one
        // of them meanwhile. The second call finds one left, which makes three.
        var events = new EventManager();
        var told = new List<string>();
        void Twice() => told.Add("twice");
        events.AddListener("a", Twice);
        events.AddListener("a", () => events.RemoveListener("a", Twice));
        events.AddListener("a", Twice);
        // Who leaves during a call is still heard in it.
        events.TriggerEvent("a");
        events.TriggerEvent("a");
        Assert.Equal(3, told.Count);
        // The listeners of "a" take no payload, so sending a number under that name fails instead
        // of passing them by.
        Assert.Throws<InvalidCastException>(() => events.TriggerEvent("a", 5));

        void Number(int n) => told.Add("number " + n);
        events.AddListener<int>("b", Number);
        events.RemoveListener<int>("b", Number);
        // A name is bound to its kind of payload only while it has listeners: once the int
        // listener is gone, "b" accepts one without payload.
        events.AddListener("b", () => told.Add("none"));
        events.TriggerEvent("b");
        Assert.Equal("none", told.Last());
    }

    [Fact]
    public void Every_flying_icon_arrives_also_when_it_is_destroyed_on_its_way()
    {
        var icons = Enumerable.Range(0, 4).Select(_ => new GameObject("coin")).ToList();
        var arrived = new List<int>();
        var fly = new FlyAni(new Vector3(20, 0, 0), false) { anis = icons, Speed = 30, ReachBack = arrived.Add };
        fly.Init();
        fly.Burst();
        host.Step(32);
        DestroyNow(icons[2]);
        // Stops as soon as two have arrived, so that the next step destroys arrived icons while
        // another is still flying. An arrived icon is inactive, which tells it from the others.
        for (int i = 0; i < 120 && arrived.Count < 2; i++) host.Step();
        // One that has arrived may be destroyed while others are still on their way.
        foreach (GameObject icon in icons.Where(icon => icon != null && !icon.activeSelf).ToArray()) DestroyNow(icon);
        host.Step(120);
        Assert.Equal([0, 1, 2, 3], arrived.Order());
        // One icon was destroyed in flight and two after arriving, so Single finds the fourth. The
        // pool must hand out that one under its name, and not a destroyed one.
        Assert.Same(icons.Single(icon => icon != null), Pool.Instance.Get("", "coin", null, null));
    }

    [Fact]
    public void A_pulse_turns_back_as_often_as_told_and_calls_once()
    {
        var holder = new GameObject("mark").AddComponent<ComponentMgr>();
        int calls = 0;
        var pulse = new ScaleComp(holder) { ScaleTime = 0.5f };
        pulse.SetFromScale(1, 1, 1);
        pulse.SetToScale(2, 2, 1);
        pulse.SetCallBack(() => calls++);
        holder.AddComponent(pulse);
        // Frame 29 lies just before the turn at half a second, so the scale is almost 2; the 60
        // frames after it cover the way back to 1.
        host.Step(29);
        Assert.InRange(holder.transform.localScale.x, 1.9f, 2);
        host.Step(60);
        Assert.Equal((1, Vector3.one), (calls, holder.transform.localScale));
        // The holder refuses a second component of the same class, even though the first pulse has
        // already run out.
        Assert.Throws<ArgumentException>(() => holder.AddComponent(new ScaleComp(holder)));
    }

    [Fact]
    public void What_the_player_has_done_is_there_again()
    {
        var data = new GameDataMgr();
        data.Init();
        Assert.Equal((1, 0, 1, new DateTime(2020, 1, 1, 1, 1, 1)), (data.LevelIndex, data.PassedIndex, data.MuteMusic, data.dateTime));
        data.MuteMusic = 0;
        data.LevelIndex = 10;
        data.Money = 55;

        // The new object knows nothing of the old one, so these values can only come from what the
        // setters stored. Level 10 comes back with 9 passed, one less than the current level.
        data = new GameDataMgr();
        data.Init();
        Assert.Equal((10, 9, 0, 55), (data.LevelIndex, data.PassedIndex, data.MuteMusic, data.Money));
        // 120 lies beyond the last level: Init brings it down to 90, and the current level stops
        // there too instead of becoming 91.
        data.PassedIndex = 120;
        data.Init();
        Assert.Equal((90, 90), (data.LevelIndex, data.PassedIndex));

        // After the last one the first follows; a level that was not passed comes again.
        GameDataMgr.Instance = data;
        LevelMgr.Instance.ContinueNext();
        Assert.Equal(1, data.LevelIndex);
        // Written directly to the store, so Init has to read it again. With 6 passed the current
        // level is 7, and as 7 is not passed, ContinueNext stays on it.
        Preferences.SetInt("_passedIndex", 6);
        data.Init();
        LevelMgr.Instance.ContinueNext();
        Assert.Equal(7, data.LevelIndex);
        GameDataMgr.Instance = null;
    }

    [Fact]
    public void A_dragged_thing_glides_to_the_first_target_near_it()
    {
        Vector3 near = new(3, 0, 0);
        Transform Point(Vector3 at)
        {
            Transform point = new GameObject("point").transform;
            point.position = at;
            return point;
        }
        var thing = new GameObject("thing", typeof(SpriteRenderer));
        thing.GetComponent<SpriteRenderer>().sprite = new Sprite(Picture.white, new Rect(0, 0, 1, 1), Vector2.zero, 1);
        var control = thing.AddComponent<TargetController>();
        TargetController.TargetInfo told = null;
        int missed = 0;
        void Arrived(TargetController.TargetInfo info) => told = info;
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.ONTARGET, Arrived);
        control.NotTargetBack = _ => missed++;
        // From the origin the targets are 9, 3 and 3 away, all too far, which counts as a miss.
        // From (2, 0, 0) the last two are both 1 away, and their order in the list decides.
        control.targetPoses = [Point(new Vector3(9, 0, 0)), Point(near), Point(near)];
        control.moveSpeed = 2;
        control.OnMouseUp();
        Assert.Equal(1, missed);

        thing.transform.position = new Vector3(2, 0, 0);
        control.OnMouseUp();
        host.Step(40);
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.ONTARGET, Arrived);
        Assert.Same(control.targetPoses[1], told.targetPos);
        Assert.Equal(near, thing.transform.position);
    }

    [Fact]
    public void Watched_keys_and_the_finger_are_told_of()
    {
        var heard = new List<string>();
        var input = new InputMgr();
        input.AddKeyDownListener(key => heard.Add("down " + key));
        input.AddKeyUpListener(key => heard.Add("up " + key));
        input.AddMouseDownListener(() => heard.Add("finger"));
        host.Step();
        // Key down and key up each get a frame of their own, since the input is looked at once a
        // frame.
        void Type(Key key)
        {
            Input.Inject(new InputEvent(InputEvent.Kind.KeyDown, code: (int)key));
            host.Step();
            Input.Inject(new InputEvent(InputEvent.Kind.KeyUp, code: (int)key));
            host.Step();
        }
        Type(Key.W);
        Type(Key.Up);
        // Clear silences the key listeners only: the W typed afterwards is not heard, but the
        // finger is. The Up key typed before is missing because it is not among the watched keys.
        input.Clear();
        Type(Key.W);
        Input.Inject(new InputEvent(InputEvent.Kind.Press, Vector2.zero));
        host.Step();
        Assert.Equal(["down W", "up W", "finger"], heard);
    }

    [Fact]
    public void The_pointer_takes_a_picture_that_is_loaded_once()
    {
        var loads = new List<string>();
        var hand = new Picture(8, 8);
        // Answers at once, and with null for an unknown name. The pointer then keeps the picture
        // it had.
        ResMgr.Instance.SetLoadFun((path, arrived) =>
        {
            loads.Add(path);
            arrived(path.EndsWith("hand.png") ? hand : null);
        });
        var pointer = new CursorMgr();
        pointer.SetCursor("Hand");
        pointer.SetCursor("Nobody");
        Assert.Same(hand, Application.cursor.picture);
        pointer.ReSet();
        pointer.SetCursor("Hand");
        // Two loads in all, one for "Hand" and one for "Nobody": the second "Hand" comes from what
        // was kept.
        Assert.Equal((hand, 2), (Application.cursor.picture, loads.Count));
    }

    class Mood(List<string> told, string name) : IState
    {
        public void OnEnter() => told.Add("+" + name);
        public void Do() => told.Add(name);
        public void OnExit() => told.Add("-" + name);
    }

    /// <summary>
    /// Classes of their own, because the machine tells states apart by class: the transition is
    /// registered with a different Calm object than the one set as state, and still applies.
    /// </summary>
    class Calm(List<string> told) : Mood(told, "calm");
    class Angry(List<string> told) : Mood(told, "angry");

    [Fact]
    public void States_follow_one_another_when_their_condition_holds()
    {
        var told = new List<string>();
        bool isTeased = false, isTired = false;
        var (calm, angry, asleep) = (new Calm(told), new Angry(told), new Mood(told, "asleep"));
        var mind = new StateMac();
        mind.AddTransition(new Calm(told), angry, () => isTeased);
        mind.AddAnyTransition(asleep, () => isTired);
        mind.SetState(calm);
        // The machine starts out stopped, so this call adds nothing to the list.
        mind.Do();
        mind.isStopped = false;
        mind.Do();
        isTeased = true;
        mind.Do();
        mind.Do();
        isTired = true;
        // A transition from any state also leads from a state into itself: while isTired holds,
        // each Do leaves asleep and enters it again before running it.
        mind.Do();
        mind.Do();
        Assert.Equal("+calm calm -calm +angry angry angry -angry +asleep asleep -asleep +asleep asleep", string.Join(' ', told));
    }

    [Fact]
    public void Entities_are_found_and_visited_in_their_order()
    {
        var numbers = new EntityManager<int>(typeof(int), 1);
        foreach (int number in new[] { 4, 2, 6 }) numbers.AddEntity(number);
        bool IsEven(int number) => number % 2 == 0;
        Assert.Equal((4, 6, 3), (numbers.GetEntity(IsEven, true), numbers.GetEntity(IsEven, false), numbers.GetEntities(IsEven).Count));
        var seen = new List<int>();
        // Positions count from 1 and include both ends, so this visits 4 and 2. A reversed range
        // and one that reaches outside visit nothing, and the condition then adds 6.
        numbers.Foreach(1, 2, seen.Add);
        numbers.Foreach(2, 1, seen.Add);
        numbers.Foreach(0, 4, seen.Add);
        numbers.Foreach(seen.Add, number => number > 4);
        Assert.Equal([4, 2, 6], seen);
        // The type can be set once; a later attempt is reported and changes nothing.
        numbers.SetEntityType(typeof(long));
        Expect("the entityMananger has set type");
        Assert.Equal(typeof(int), numbers.GetEntityType());
    }
}
