/*
 * Exercises the string-keyed event manager together with what surrounds it: event groups, pointer
 * events, a trigger receiver and small helpers for texts and vectors. Listeners append to one
 * list, and the asserts compare it after events are emitted or the host has stepped its frames.
 * The manager's state is static and outlives a test, so the constructor empties it before each
 * one.
 */
using BrickTower;
using Engine.Testing;

namespace Games.Tests.Kits;

/// <summary>Events by name, and what tells them of pointer and triggers.</summary>
public class NamedEventTests : ScreenTest
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this list starts empty without a reset.
    /// </summary>
    readonly List<string> heard = new();

    public NamedEventTests()
    {
        EventManager.StopAll();
        EventManager.DisposeAll();
    }

    void Listen(string name, string id = "") => EventManager.StartListening(name, () => heard.Add(name + id), id);

    [Fact]
    public void An_identifier_stands_for_its_newest_listener()
    {
        EventManager.EmitEvent("hit", "nobody listens");
        Assert.Null(EventManager.GetSender("hit"));
        Listen("hit", "1");
        // The same name and identifier again replace the first listener, so the next emit adds one
        // hit1 and not two.
        Listen("hit", "1");
        EventManager.EmitEvent("hit", this);
        Assert.Equal(["hit1"], heard);
        Assert.Same(this, EventManager.GetSender("hit"));
        // The emit that follows adds nothing. The second hit1 in the list comes from the listener
        // that is put on again after StopAll.
        EventManager.StopListening("hit", "1");
        EventManager.EmitEvent("hit");
        EventManager.StopAll();
        Assert.False(EventManager.IsListening());
        Listen("hit", "1");
        EventManager.EmitEvent("hit");
        Assert.Equal(["hit1", "hit1"], heard);
        // This manager is a different class with listeners of its own, so its event must not reach
        // the list.
        DrawBreak.EventManager.EmitEvent("hit");
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void A_raise_comes_after_its_delay_unless_the_event_is_paused_then()
    {
        Listen("late");
        // The data can be read at once, though the listener has to wait. The host steps 60 times a
        // second, so 0.5 seconds are 30 steps: nothing is heard after 29, one call after 31.
        EventManager.EmitEventData("late", 7, 0.5f);
        Assert.Equal(7, EventManager.GetInt("late"));
        host.Step(29);
        Assert.Empty(heard);
        host.Step(2);
        Assert.Equal(["late"], heard);
        EventManager.EmitEvent("late", 0.5f);
        // The pause counts at the moment the delay runs out. That falls within the 60 steps, so
        // the raise is dropped and not made up for at the restart; only the emit after it brings
        // the count from 1 to 2.
        EventManager.PauseListening("late");
        host.Step(60);
        EventManager.RestartListening();
        EventManager.EmitEvent("late");
        Assert.Equal(2, heard.Count);
    }

    /// <summary>
    /// A star stands for any run of letters, and conditions joined by a semicolon must all hold:
    /// Bo* finds Box and Bottle, and layer 8 then leaves Bottle. The listener under see_plain has
    /// no object; it hears an unfiltered see, but a filter passes it over.
    /// </summary>
    [Theory]
    [InlineData("", "plain Box Bottle Fox")]
    [InlineData("name:Box", "Box")]
    [InlineData("name:Bo*", "Box Bottle")]
    [InlineData("name:*ox", "Box Fox")]
    [InlineData("name:*o*", "Box Bottle Fox")]
    [InlineData("name:Bo*;layer:8", "Bottle")]
    [InlineData("tag:Player", "Fox")]
    [InlineData("name:Box;tag:Player", "")]
    public void A_filter_chooses_by_the_listeners_objects(string filter, string expected)
    {
        EventManager.StartListening("see_plain", () => heard.Add("plain"));
        foreach ((string name, int layer, string tag) in new[] { ("Box", 0, "Untagged"), ("Bottle", 8, "Untagged"), ("Fox", 0, "Player") })
            EventManager.StartListening("see", new GameObject(name) { layer = layer, tag = tag }, () => heard.Add(name));
        EventManager.EmitEvent("see", filter, 0, null);
        Assert.Equal(expected, string.Join(" ", heard));
    }

    [Fact]
    public void Data_is_read_as_what_it_is()
    {
        EventManager.SetData("a", "text");
        // A value asked for as another type gives that type's default, and an unknown name gives
        // an empty text; neither throws.
        Assert.Equal(("text", 0, false, ""), (EventManager.GetString("a"), EventManager.GetInt("a"), EventManager.GetBool("a"), EventManager.GetString("none")));
        EventManager.SetIndexedDataGroup("b", [new() { id = "speed", data = 2.5f }]);
        // The name already holds an indexed group, so this one is refused with a warning and speed
        // can still be read below.
        EventManager.SetDataGroup("b", [1]);
        Assert.Equal("b Event name is already in use with DataGroup.", Assert.Single(warnings));
        Assert.Equal((2.5f, 0f), (EventManager.GetIndexedDataGroup("b").ToFloat("speed"), EventManager.GetIndexedDataGroup("b").ToFloat("none")));
        EventManager.StartListening("a", null, () => { });
        Expect("not a valid scene object");
    }

    [Fact]
    public void A_group_goes_on_and_off_together()
    {
        var group = new EventsGroup();
        group.Add("a", () => heard.Add("a"));
        group.Add("b", () => heard.Add("b"));
        void Raise() { EventManager.EmitEvent("a"); EventManager.EmitEvent("b"); }
        group.StartListening();
        Raise();
        group.StopListening("a");
        Raise();
        group.StopListening();
        Raise();
        group.StartListening();
        Raise();
        // The four raises add ab, b, nothing and b. Stopping a by its name therefore lasts, even
        // when the whole group starts listening again.
        Assert.Equal("abbb", string.Concat(heard));
    }

    [Fact]
    public void A_drag_is_told_as_a_share_of_the_screen()
    {
        Add<Image>("area", canvas, 0, 0, 1000, 1000).gameObject.AddComponent<InputManager>();
        foreach (string name in new[] { Events.INPUT_POINTER_DOWN, Events.INPUT_POINTER_UP }) Listen(name);
        EventManager.StartListening(Events.INPUT_POINTER_MOVE, () => heard.Add(EventManager.GetData(Events.INPUT_POINTER_MOVE).ToString()));
        host.Step();
        Press(0, 0);
        // Drops the zero moves heard so far, so that the list below holds only the press, the one
        // real move and the release.
        heard.RemoveAll(one => one == Vector2.zero.ToString());
        Point(300, 0);
        Release(300, 0);
        host.Step();
        Assert.Equal(["input_pointer_down", new Vector2(0.1f, 0).ToString(), "input_pointer_up"], heard);
    }

    [Fact]
    public void A_gate_tells_of_what_is_on_its_layers()
    {
        var gate = new GameObject("gate", typeof(BoxCollider), typeof(ColliderTriggerEventReceiver));
        gate.GetComponent<BoxCollider>().isTrigger = true;
        var receiver = gate.GetComponent<ColliderTriggerEventReceiver>();
        // The mask has bit 8 set. Both balls lie inside the gate at the origin, without gravity to
        // pull them out, so the layer alone decides which is told of.
        receiver.layerMask = 1 << 8;
        receiver.onTriggerEnter.AddListener(other => heard.Add(other.name));
        foreach (int layer in new[] { 8, 9 })
            new GameObject("on " + layer, typeof(SphereCollider), typeof(Body)) { layer = layer }.GetComponent<Body>().useGravity = false;
        host.Step(3);
        Assert.Equal(["on 8"], heard);
        Assert.Equal((false, true), (LayerMaskUtils.Includes(-1, 31), LayerMaskUtils.Includes(1 << 8, 40)));
    }

    /// <summary>
    /// The unit is chosen before rounding: 999,999 is still below a million, so it is divided by
    /// 1000 and reads 1000.0K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1500, "1.5K")]
    [InlineData(999_999, "1000.0K")]
    [InlineData(123_456_789, "123.5M")]
    [InlineData(2_000_000_000_000, "2.0T")]
    [InlineData(long.MaxValue, "9223372036854775807")]
    public void Long_numbers_are_short(long number, string expected) => Assert.Equal(expected, TextUtils.Parse(number));

    [Fact]
    public void Small_helpers_for_texts_and_directions()
    {
        // 65 seconds are one minute and five, padded to 05. Green at 0.5 is 127.5 of 255, written
        // as 80 in hexadecimal.
        Assert.Equal(("1,234", "1:05", "<color=#FF8000>hot</color>"), (TextUtils.Comma(1234), TextUtils.SecToTime(65), TextUtils.Color("hot", new Color(1, 0.5f, 0))));
        var way = new Vector2(0, 5);
        VectorUtils.ClampMag(ref way, 2);
        Assert.Equal((0f, 2f), (MathF.Round(way.x, 4), MathF.Round(way.y, 4)));
        // The direction turns and the length of 2 stays, so at 180 degrees x is -2.
        VectorUtils.SetDeg(ref way, 180);
        Assert.Equal(-2, way.x, 4);
        // Both ends of the range can be drawn. With even odds, a hundred draws practically never
        // miss one of three values.
        Assert.Equal([2, 3, 4], Enumerable.Range(0, 100).Select(_ => VectorUtils.Random(new Vector2Int(2, 4))).Distinct().Order());
        Assert.False(NavMeshUtils.RandomPoint(Vector3.one, 2, out Vector3 nowhere));
        Assert.Equal(Vector3.zero, nowhere);
    }
}
