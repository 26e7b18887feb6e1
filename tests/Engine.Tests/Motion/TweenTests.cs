/*
 * Checks tweens made in code: when they start, loop, join into sequences and end, and what happens
 * when targets vanish or callbacks throw. A tween takes effect while the host is stepped, so tests
 * create it, step a known time and compare the value. Where exact times matter, frames last a
 * binary fraction of a second, which adds up without rounding. One box and one log are made anew
 * for each test.
 */
using Engine.Testing;

namespace Engine.Tests;

public class TweenTests : EngineTest
{
    readonly Transform box;
    readonly List<string> log = new();

    public TweenTests() => box = new GameObject("box").transform;

    [Fact]
    public void A_tween_starts_in_the_next_frame_from_the_value_it_finds_then()
    {
        Tween tween = box.TweenPosition(Vector3.right * 10, 1).Delay(0.1f).Ease(Ease.Linear).OnStart(() => log.Add("start")).OnEnd(() => log.Add("end"));
        Assert.Equal(Vector3.zero, box.position);
        host.Step(1, 0.1);
        // Permits one entry: the start may be told in this frame, but not the end.
        Assert.Empty(log.Skip(1));
        box.position = Vector3.zero;
        // The delay used up the first step, so five more are half of the second: 5 of 10.
        host.Step(5, 0.1);
        Assert.True(box.position == Vector3.right * 5);
        host.Step(6, 0.1);
        Assert.True(box.position.Equals(Vector3.right * 10) && tween.isEnded);
        Assert.Equal(["start", "end"], log);
        // Neither stopping to the end nor restarting may wake a tween that has ended, so the log
        // stays at two entries.
        tween.Stop(true);
        tween.Restart();
        host.Step();
        Assert.Equal(2, log.Count);
    }

    [Fact]
    public void The_later_tween_wins_and_a_destroyed_target_ends_without_a_word()
    {
        box.TweenPosition(Vector3.right, 1).OnEnd(() => log.Add("first"));
        box.TweenPosition(Vector3.up, 1).OnEnd(() => log.Add("second"));
        host.Step(30);
        // Both write the whole position, so the one made later leaves its upward movement visible.
        Assert.True(box.position.x < box.position.y && box.position.y > 0.7f);
        DestroyNow(box.gameObject);
        host.Step(60);
        Assert.Empty(log);
    }

    [Theory]
    [InlineData(2, false, 0.5f, 0.5f)]
    [InlineData(2, false, 1.25f, 0.25f)]
    [InlineData(2, false, 5, 1)]
    [InlineData(2, true, 1.25f, 0.75f)]
    [InlineData(2, true, 5, 0)]
    [InlineData(-1, true, 7.25f, 0.75f)]
    public void Loops_start_again_or_run_back(int times, bool back, float after, float value)
    {
        float x = 0;
        int loops = 0;
        Tweens.To(() => x, v => x = v, 1, 1).Ease(Ease.Linear).Loop(times, back).OnLoop(() => loops++);
        host.Step((int)(after * 64), 1 / 64.0);
        Assert.Equal(value, x, 4);
        // The last pass counts as a loop too, and none are counted after the end.
        Assert.Equal(times < 0 ? (int)after : Math.Min(times, (int)after), loops);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time_and_again()
    {
        float a = 0, b = 0;
        Sequence sequence = Tweens.Sequence();
        // One round lasts 2.5 s: a rises from 0 to 1, the call comes at 1 s, b runs from 1 to 2 s
        // while a goes on to 3 by 1.5 s, then half a second of waiting.
        sequence.Append(Tweens.To(() => a, v => a = v, 1, 1).Ease(Ease.Linear).OnEnd(() => log.Add("a")))
            .Call(() => log.Add("between"))
            .Append(Tweens.To(() => b, v => b = v, 10, 1).Ease(Ease.Linear))
            .Join(Tweens.To(() => a, v => a = v, 3, 0.5f).Ease(Ease.Linear))
            .Wait(0.5f)
            .Loop(2).OnEnd(() => log.Add("end"));
        host.Step(8, 0.0625);
        Assert.Equal((0.5f, 0f), (a, b));
        // Now at 1.25 s: b has a quarter of 10, and a is halfway from 1 to 3.
        host.Step(12, 0.0625);
        Assert.Equal((2f, 2.5f), (a, b));
        host.Step(16, 0.0625);
        Assert.Equal((3f, 10f), (a, b));
        // Now at 3 s, half a second into the second round: b has been put back to 0, and a runs
        // from 0 again.
        host.Step(12, 0.0625);
        Assert.Equal((0.5f, 0f), (a, b));
        host.Step(40, 0.0625);
        Assert.Equal((3f, 10f), (a, b));
        Assert.Equal(["a", "between", "a", "between", "end"], log);
    }

    [Fact]
    public void Every_easing_runs_from_0_to_1()
    {
        foreach (Ease ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.Evaluate(ease, 0));
            Assert.Equal(1, Easing.Evaluate(ease, 1));
            float last = 0;
            for (float t = 0; t <= 1; t += 1 / 512f)
            {
                float now = Easing.Evaluate(ease, t);
                // Bounds the change per 1/512 to catch breaks in a curve, while still letting it
                // overshoot 0 and 1.
                Assert.True(MathF.Abs(now - last) < 0.08f, ease + " jumps at " + t);
                last = now;
            }
        }
    }

    [Fact]
    public void Punches_shakes_and_turns_end_where_they_should()
    {
        box.localPosition = Vector3.one;
        float left = 0, right = 0;
        // The box rests at x = 1, so that is taken off to measure the swing to either side.
        box.PunchPosition(Vector3.right, 1).OnUpdate(() => { left = MathF.Min(left, box.localPosition.x - 1); right = MathF.Max(right, box.localPosition.x - 1); });
        host.Step(70);
        Assert.True(right > 0.8f && left < -0.6f && box.localPosition.Equals(Vector3.one));
        box.ShakePosition(Vector3.one, 0.5f);
        host.Step(10);
        Assert.False(box.localPosition == Vector3.one);
        host.Step(40);
        Assert.True(box.localPosition.Equals(Vector3.one));
        // Each while the one before still swings.
        for (int i = 0; i < 5; i++)
        {
            box.PunchPosition(Vector3.right, 0.3f);
            // Seven frames are less than half of the 0.3 s. Each new punch must keep the resting
            // place, not take the displaced one for it, or the box would drift.
            host.Step(7);
        }
        box.ShakePosition(Vector3.one, 0.5f);
        host.Step(40);
        Assert.True(box.localPosition.Equals(Vector3.one));
        // With one place a frame.
        box.ShakePosition(new Vector3(1, 1, 0), 1, 60, fades: false);
        host.Step(55);
        // After 55 of 60 frames a fading shake would be nearly still; this one keeps its full
        // distance.
        Assert.Equal(1, Vector3.Distance(box.localPosition, Vector3.one), 0.05f);
        host.Step(10);
        Assert.True(box.localPosition.Equals(Vector3.one));

        box.eulerAngles = new Vector3(0, 350, 0);
        box.TweenRotation(new Vector3(0, 10, 0), 1).Ease(Ease.Linear);
        host.Step(30);
        // The short way from 350 to 10 crosses 0 halfway; the long way would be near 180.
        Assert.True(box.eulerAngles.y is > 358 or < 2);
        host.Step(40);
        float turned = 0, last = 10;
        // Two whole turns end where they began, so the final angle proves nothing. The small
        // differences between frames are added up instead.
        box.TweenRotation(new Vector3(0, 720, 0), 1, Turning.Added).OnUpdate(() => { turned += Maths.DeltaAngle(last, box.eulerAngles.y); last = box.eulerAngles.y; });
        host.Step(70);
        Assert.Equal(720, turned, 1);
    }

    [Fact]
    public void A_path_is_walked_evenly_and_tells_its_points()
    {
        var reached = new List<int>();
        // The path starts at the box and is 10 + 30 = 40 long. At an even 10 units a second the
        // corner comes after one second, although it is half of the points.
        box.TweenPath([new(10, 0, 0), new(10, 30, 0)], 4, smooth: false, reached: reached.Add).Ease(Ease.Linear);
        host.Step(60);
        Assert.True((box.position - new Vector3(10, 0, 0)).magnitude < 0.01f && reached.Count == 1);
        host.Step(190);
        Assert.True(box.position == new Vector3(10, 30, 0));
        Assert.Equal([0, 1], reached);

        var line = new SplineLine([new(0, 0, 0), new(1, 0, 0), new(10, 5, 0), new(11, 5, 3)]);
        for (float share = 0; share < 0.99f; share += 0.01f)
        {
            // The points lie unevenly, yet equal shares must cover equal lengths. NearestShare has
            // to undo PointAt.
            Assert.Equal(line.length * 0.01f, Vector3.Distance(line.PointAt(share), line.PointAt(share + 0.01f)), 0.03f);
            Assert.Equal(share, line.NearestShare(line.PointAt(share)), 0.005f);
        }
    }

    [Fact]
    public void Time_scale_stops_scaled_tweens_only()
    {
        float scaled = 0, real = 0;
        Tweens.To(() => scaled, v => scaled = v, 1, 1);
        Tweens.To(() => real, v => real = v, 1, 1).RealTime();
        Clock.timeScale = 0;
        host.Step(61);
        Assert.Equal((0f, 1f), (scaled, real));
        Tweens.StopAll();
        host.Step();
        Assert.Equal(0, scaled);
    }

    [Fact]
    public void The_end_comes_though_functions_of_a_tween_fail()
    {
        int calls = 0;
        float value = 0;
        Tweens.Sequence()
            .Append(Tweens.To(() => value, v => value = ++calls == 2 ? throw new InvalidOperationException("setter") : v, 1, 0.1f))
            .Append(Tweens.To(() => throw new InvalidOperationException("getter"), (float _) => { }, 1, 0.1f))
            .OnEnd(() => log.Add("end"));
        // Fails on the first point, yet the box must go on to the last.
        box.TweenPath([Vector3.right, Vector3.one], 0.1f, reached: point => { if (point == 0) throw new InvalidOperationException("listener"); });
        host.Step(20);
        foreach (string part in new[] { "setter", "getter", "listener" }) Expect(part);
        Assert.Equal(("end", 1, Vector3.one), (log.Single(), value, box.position));
    }
}
