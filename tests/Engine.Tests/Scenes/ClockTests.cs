/*
 * Checks the clock under absurd time scales and while the window is minimised. Counter counts its
 * frames, physics steps and task turns, so a test can tell which of the three went on. Objects
 * made inside a PlayScope stand for a game, those outside it for the client around it.
 */
using System.Collections;
using Engine.Testing;

namespace Engine.Tests;

public class ClockTests : EngineTest
{
    class Counter : Component
    {
        public int updates, steps, turns;
        public override void Start() => StartTask(Turn());
        public override void Update() => updates++;
        public override void FixedUpdate() => steps++;
        IEnumerator Turn()
        {
            // The first turn comes before any increment, so turns counts how often the task was
            // resumed.
            for (; ; turns++) yield return null;
        }
    }

    [Fact]
    public void No_time_scale_stops_the_client()
    {
        var counter = new GameObject("counter").AddComponent<Counter>();
        foreach (float mad in new[] { 1e30f, float.PositiveInfinity, float.NaN, -1 })
        {
            Clock.timeScale = mad;
            host.Step();
            // The counter is not reset between the scales, so the limit covers the steps of all
            // four frames together.
            Assert.InRange(counter.steps, 0, 300);
        }
        Clock.timeScale = 1;
        host.Step(60);
        Assert.Equal(0.0167f, Clock.deltaTime, 0.001f);
    }

    [Fact]
    public void A_minimised_window_stops_the_play_and_not_the_client()
    {
        var client = new GameObject("client").AddComponent<Counter>();
        var game = new PlayScope("balls");
        game.Begin();
        Counter player = null;
        Tween call = null;
        // The call is due after half a second of real time, yet must still wait after a whole
        // second minimised, because its scope is paused.
        game.Run(() => (player, call) = (new GameObject("player").AddComponent<Counter>(), Tweens.Later(0.5f, () => { }).RealTime()));
        host.Step(5);
        Input.Inject(new InputEvent(InputEvent.Kind.Minimized));
        host.Step();
        (float time, float real, int steps) = (Clock.time, Clock.realtimeSinceStartup, client.steps);
        (int, int, int) before = (player.updates, player.steps, player.turns);
        host.Step(60);
        Assert.Equal((time, steps), (Clock.time, client.steps));
        Assert.Equal(real + 1, Clock.realtimeSinceStartup, 0.01f);
        Assert.Equal(before, (player.updates, player.steps, player.turns));
        Assert.True(call.isPlaying);
        // 5 + 1 + 60 frames: the client is updated while minimised, although it gets no physics
        // steps.
        Assert.Equal(66, client.updates);

        Input.Inject(new InputEvent(InputEvent.Kind.Restored));
        host.Step(60);
        // The minimised second is not made up for; only the 60 frames since count.
        Assert.Equal(time + 1, Clock.time, 0.04f);
        Assert.True(player.updates > 60 && player.turns > 60 && !call.isPlaying);
        game.End();
    }
}
