/*
 * Plays clips through ClipPlayer, BoneFigure and Animator, or samples them directly, and checks
 * poses, events and changes of state. Make builds clips whose arm position equals the clip's time,
 * so a test can read time or blend weight from the arm. Figure supplies the matching object with a
 * Listener, which writes fired events to the static log; state changes reach the same log through
 * Teller. The constructor clears that log before each test. Plan builds the two-state machine used
 * by the Animator tests.
 */
using Engine.Testing;

namespace Engine.Tests;

public class ClipTests : EngineTest
{
    static readonly List<string> log = new();

    public ClipTests() => log.Clear();

    /// <summary>
    /// Receives clip events by method name, with a text, a number or no argument. Its public fields
    /// are the goals of the tracks that write to components.
    /// </summary>
    public class Listener : Component
    {
        public float glow;
        public Color tint;
        public bool lit;
        void Hit(string what) => log.Add("hit " + what);
        void Count(int n) => log.Add("count " + n);
        void Plain() => log.Add("plain");
    }

    /// <summary>
    /// Counts entries in its own field, so "enter idle 2" in a log also shows that the same
    /// instance served both visits.
    /// </summary>
    [Serializable]
    public class Teller : StateBehaviour
    {
        public int entries;
        public override void OnStateEnter(Animator a, StateInfo s, int l) => log.Add("enter " + s.name + " " + ++entries);
        public override void OnStateExit(Animator a, StateInfo s, int l) => log.Add("exit " + s.name);
    }

    static Clip Make(string name, float length, bool loop, params ClipEvent[] events)
    {
        var clip = new Clip { name = name, length = length, loop = loop };
        // Runs from 0 to length in length seconds, a slope of 1: 0.4 s into a clip the arm stands
        // at x = 0.4.
        clip.tracks.Add(new ClipTrack { path = "arm", field = "at.x", curve = Curve.Linear(0, 0, length, length) });
        foreach (ClipEvent e in events) clip.AddEvent(e);
        return clip;
    }

    static GameObject Figure()
    {
        var figure = new GameObject("figure", typeof(Listener));
        new GameObject("arm").transform.SetParent(figure.transform);
        return figure;
    }

    [Theory]
    [InlineData(60)]
    [InlineData(5)]
    public void Each_event_fires_once_a_pass_at_any_frame_rate(int rate)
    {
        // The events are added out of time order, yet must fire in the order of their times.
        Clip clip = Make("run", 1, true,
            new ClipEvent { time = 1, method = "Plain" }, new ClipEvent { time = 0, method = "Count", number = 7 }, new ClipEvent { time = 0.5f, method = "Hit", text = "x" });
        var player = Figure().AddComponent<ClipPlayer>();
        player.AddClip(clip);
        player.Play("run");
        // The clip was added as "run": names are matched without regard to case.
        Assert.True(player.IsPlaying("Run"));
        // At 60 frames a second this is 174 frames or 2.9 s, at 5 it is 14 frames or 2.8 s. Both
        // stop in the third pass after the event at 0.5 and before the one at the end. The slow
        // rate steps 0.2 s, so it jumps over 0.5 without landing on it.
        host.Step((int)(2.9f * rate), 1.0 / rate);
        Assert.Equal(["count 7", "hit x", "plain", "count 7", "hit x", "plain", "count 7", "hit x"], log);
        Assert.True(player.isPlaying && MathF.Abs(player.transform.Find("arm").localPosition.x - (int)(2.9f * rate) / (float)rate % 1) < 0.01f);
    }

    [Fact]
    public void A_turn_past_the_side_keeps_its_axes_together()
    {
        Transform arm = Figure().transform.Find("arm");
        var clip = new Clip { name = "raise", length = 1 };
        // Beyond 90 degrees about x, one rotation can be read back as other angles. Writing the
        // axes singly through such a reading would mix them up, so the three tracks have to be
        // applied as one turn.
        foreach ((string axis, float degrees) in new[] { ("x", -150f), ("y", 30f), ("z", 20f) })
            clip.tracks.Add(new ClipTrack { path = "arm", field = "turn." + axis, curve = Curve.Linear(0, degrees, 1, degrees) });
        clip.Sample(arm.parent.gameObject, 0);
        Assert.True(arm.localRotation == Rotation.Euler(-150, 30, 20), arm.localEulerAngles.ToString());

        // Who turns it meanwhile is heard.
        clip.tracks.RemoveAt(0);
        arm.localEulerAngles = new Vector3(40, 0, 0);
        clip.Sample(arm.parent.gameObject, 0);
        // With the x track gone, x comes from the object, which was set to 40, while y and z still
        // come from the clip.
        Assert.True(arm.localRotation == Rotation.Euler(40, 30, 20), arm.localEulerAngles.ToString());
    }

    [Fact]
    public void Clips_end_queue_and_fade_into_each_other()
    {
        GameObject figure = Figure();
        var player = figure.AddComponent<ClipPlayer>();
        player.AddClip(Make("a", 1, false, new ClipEvent { time = 0.95f, method = "Plain" }));
        player.AddClip(Make("b", 4, true));
        player.ended += name => log.Add("ended " + name);
        player.Play("a");
        player.Queue("b");
        host.Step(13, 0.1);
        Assert.Equal(["plain", "ended a"], log);
        Assert.Equal("b", player.current);

        log.Clear();
        player.Play("a");
        // Stops at 0.9 s, just before the event at 0.95. The old clip must keep running during the
        // fade for "plain" to appear.
        host.Step(9, 0.1);
        player.CrossFade("b", 0.4f);
        host.Step(2, 0.1);
        Assert.Contains("plain", log);
        float x = figure.transform.Find("arm").localPosition.x;
        // Halfway through the fade, a is near 1 and b near 0.2, so an even blend gives about 0.6.
        Assert.True(x > 0.3f && x < 0.9f, "between both clips, not " + x);
        // An unknown name is refused with false and one warning, not an exception.
        Assert.False(player.Play("nothing"));
        Assert.Single(warnings);
    }

    [Fact]
    public void What_waits_for_a_clip_or_film_goes_on_though_a_listener_fails()
    {
        var figure = Figure().AddComponent<BoneFigure>();
        figure.player.AddClip(Make("a", 1, true));
        figure.player.AddClip(Make("b", 0.1f, false));
        figure.interrupted += _ => throw new InvalidOperationException("interrupted");
        figure.player.ended += _ => throw new InvalidOperationException("ended");
        figure.Play("a");
        figure.Play("b");
        Expect("interrupted");
        Assert.Equal("b", figure.current);
        figure.player.Queue("a");

        var film = new GameObject("film").AddComponent<VideoPlayer>();
        film.length = 0.1f;
        film.ended += _ => throw new InvalidOperationException("film");
        // Added behind the listener that throws, so its log entry proves that the remaining
        // listeners are still called.
        film.ended += _ => log.Add("film");
        // Ten frames of a sixtieth last about 0.17 s, longer than both the film and clip b, so
        // both endings fall within them.
        host.Step(10);
        Expect("ended");
        Expect("film");
        Assert.Equal(("a", "film"), (figure.current, log.Single()));
    }

    [Fact]
    public void A_queued_clip_fades_in_from_the_last_moment_and_may_replace_what_waits()
    {
        GameObject figure = Figure();
        Transform arm = figure.transform.Find("arm");
        var player = figure.AddComponent<ClipPlayer>();
        player.AddClip(Make("strike", 1, false, new ClipEvent { time = 1, method = "Plain" }));
        // These two loops are so short that the arm stays within 0.002 of zero under them. During
        // a fade its x is therefore the weight left to strike.
        player.AddClip(Make("stand", 0.001f, true));
        player.AddClip(Make("run", 0.002f, true));
        player.Play("strike");
        player.Queue("stand", 0.5f);
        var places = new List<float>();
        for (int i = 0; i < 18; i++)
        {
            host.Step(1, 0.1);
            places.Add(arm.localPosition.x);
        }
        // Strike ends at x = 1 with the tenth step and is held there while the fade of 0.5 s takes
        // a fifth of its weight per step: 0.8 after the eleventh, 0 after the fifteenth.
        Assert.Equal([0.8f, 0.6f, 0.4f, 0.2f, 0], places[10..15].Select(x => MathF.Round(x, 1)));
        // Holding the last moment through the fade must not fire the end event again.
        Assert.Equal(["plain"], log);
        Assert.False(player.IsPlaying("strike"));

        player.Play("strike");
        player.Queue("stand");
        // Drops the waiting "stand". Left in the queue, it would come first, and being a loop it
        // would keep "run" from its turn.
        player.Queue("run", 0.2f, replace: true);
        host.Step(11, 0.1);
        Assert.Equal("run", player.current);
        player.Queue("stand", 0.2f, replace: true); // behind a loop it would never come
        Assert.Equal("stand", player.current);
    }

    [Fact]
    public void Tracks_reach_fields_colours_switches_and_pictures_of_components()
    {
        GameObject figure = Figure();
        var clip = new Clip { length = 1 };
        clip.tracks.Add(new ClipTrack { component = "Listener", field = "glow", curve = Curve.Linear(0, 0, 1, 8) });
        clip.tracks.Add(new ClipTrack { component = "Listener", field = "tint.g", curve = Curve.Linear(0, 0, 1, 1) });
        clip.tracks.Add(new ClipTrack { component = "Listener", field = "lit", curve = Curve.Linear(0, 0, 1, 1) });
        // Falls from 1 to 0 by 0.2 s and keeps its last value, so the arm is inactive at 0.5.
        clip.tracks.Add(new ClipTrack { component = "GameObject", path = "arm", field = "active", curve = new Curve(new Curve.Key(0, 1), new Curve.Key(0.2f, 0)) });
        // A path that leads nowhere is passed over, and the track after it still applies.
        clip.tracks.Add(new ClipTrack { path = "missing/child", field = "at.x", curve = Curve.Linear(0, 0, 1, 1) });
        clip.tracks.Add(new ClipTrack { field = "turn.z", curve = Curve.Linear(0, 0, 1, 180) });
        clip.Sample(figure, 0.5f);
        var listener = figure.GetComponent<Listener>();
        // Halfway: glow is 8 / 2, the green channel 0.5 with the others untouched, and the turn
        // 180 / 2. A switch given 0.5 counts as on.
        Assert.True(listener.glow == 4 && listener.tint == new Color(0, 0.5f, 0, 0) && listener.lit && figure.transform.localEulerAngles.z == 90);
        Assert.False(figure.transform.Find("arm").gameObject.activeSelf);
    }

    static AnimatorPlan Plan()
    {
        var plan = new AnimatorPlan();
        plan.parameters.Add(new() { name = "attack", hash = Animator.Hash("attack"), kind = AnimatorPlan.Kind.Trigger });
        var layer = new AnimatorPlan.Layer { name = "Base" };
        // Stores the hash of the short name and of the name with its layer, so that a state
        // answers to both "idle" and "Base.idle".
        AnimatorPlan.State State(string name, Clip clip) => new()
        {
            name = name, hash = Animator.Hash(name), fullHash = Animator.Hash("Base." + name), clip = clip, behaviours = [new Teller()],
        };
        layer.states.Add(State("idle", Make("idle", 2, true)));
        layer.states.Add(State("attack", Make("attack", 0.5f, false, new ClipEvent { time = 0.5f, method = "Plain" })));
        // Transitions name their goal by its index in the list: idle must stay at 0 and attack at
        // 1. Idle leaves on the trigger, attack returns without any condition.
        layer.states[0].transitions.Add(new() { to = 1, when = [new() { parameter = Animator.Hash("attack"), test = '!' }] });
        layer.states[1].transitions.Add(new() { to = 0, after = 1, fade = 0.3f });
        plan.layers.Add(layer);
        return plan;
    }

    [Theory]
    [InlineData(60)]
    [InlineData(5)]
    public void An_attack_hits_once_at_its_very_end_and_fades_to_idle(int rate)
    {
        var animator = Figure().AddComponent<Animator>();
        animator.plan = Plan();
        // One frame ahead, so that idle is entered before the trigger is set.
        host.Step(1, 1.0 / rate);
        animator.SetTrigger("attack");
        host.Step(rate * 2, 1.0 / rate);
        // At 5 frames a second the attack's end at 0.5 s falls between two frames and must still
        // hit, once. The trigger is used up by the transition, or a second attack would follow.
        Assert.Equal(["enter idle 1", "exit idle", "enter attack 1", "plain", "exit attack", "enter idle 2"], log);
        Assert.True(animator.GetCurrentState().IsName("Base.idle") && !animator.GetBool("attack") && !animator.IsInTransition());
        Assert.Equal(["idle", "attack"], animator.clips.Select(c => c.name));
    }

    [Fact]
    public void States_are_played_by_name_and_reset_with_their_object()
    {
        var animator = Figure().AddComponent<Animator>();
        animator.plan = Plan();
        animator.Play("attack", 0, 0.5f);
        // Play is a request that takes hold at the next advance; advancing by 0 applies it without
        // moving time.
        Assert.True(animator.GetCurrentState().IsName("idle"));
        animator.Advance(0);
        Assert.True(animator.GetCurrentState() is { normalizedTime: 0.5f } s && s.IsName("attack"));
        // Without a way out the state stays after its clip is over. Its time stops just above 1,
        // since a frame is about 0.033 of the half-second clip, and then no longer grows.
        animator.plan.layers[0].states[1].transitions.Clear();
        host.Step(60);
        float rest = animator.GetCurrentState().normalizedTime;
        Assert.InRange(rest, 1.0001f, 1.05f);
        host.Step(10);
        Assert.Equal(rest, animator.GetCurrentState().normalizedTime);

        // Switching the component off and on keeps the state, whereas deactivating the object
        // returns it to the first one. A trigger set while inactive is kept and works in the next
        // frame.
        animator.enabled = false;
        animator.enabled = true;
        Assert.True(animator.GetCurrentState().IsName("attack"));
        animator.gameObject.SetActive(false);
        animator.SetTrigger("attack");
        Assert.True(animator.GetCurrentState().IsName("idle"));
        animator.gameObject.SetActive(true);
        host.Step();
        Assert.True(animator.GetCurrentState().IsName("attack"));
        animator.SetFloat("unknown", 3);
        Assert.Equal(0, animator.GetFloat("unknown"));
    }

    [Fact]
    public void What_is_written_before_it_wakes_stays()
    {
        GameObject figure = Figure();
        figure.SetActive(false);
        var animator = figure.AddComponent<Animator>();
        animator.plan = Plan();
        // Set while the object is inactive, before the animator has woken; waking must not wipe
        // the parameter.
        animator.SetTrigger("attack");
        figure.SetActive(true);
        host.Step();
        Assert.True(animator.GetCurrentState().IsName("attack"));
    }
}
