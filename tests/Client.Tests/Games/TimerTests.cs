/*
 * Checks the timer's delays, repeats, cancelling and order, and its ties to the game that posted a
 * call. Post2Scale counts game time, which follows Clock.timeScale, and Post2Really counts real
 * time or waits for a date. The tests post calls that add a name to fired, advance the host by
 * frames or seconds, and compare the list.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class TimerTests : EngineTest
{
    readonly List<string> fired = new();

    Action Fire(string name) => () => fired.Add(name);

    [Fact]
    public void Game_time_stands_still_with_the_time_scale()
    {
        Clock.timeScale = 0;
        Timer.Instance.Post2Scale(Fire("game"), 1);
        Timer.Instance.Post2Really(Fire("real"), 1);
        host.StepSeconds(0.9f);
        Assert.Empty(fired);
        host.StepSeconds(0.2f);
        Assert.Equal(["real"], fired);
        Clock.timeScale = 1;
        // The game timer made no progress while the scale was 0, so it needs its whole second from
        // here.
        host.StepSeconds(1.1f);
        Assert.Equal(["real", "game"], fired);
    }

    /// <summary>
    /// Repeats of 0 and 1 both mean a single call, and -1 goes on without end. In 1.1 seconds at a
    /// delay of 0.1 that makes 9 calls, not 11.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(-1, 9)]
    public void Repeats_are_counted(int repeat, int calls)
    {
        Timer.Instance.Post2Scale(Fire("a"), 0.1f, repeat);
        host.StepSeconds(1.1f);
        Assert.Equal(calls, fired.Count);
    }

    [Fact]
    public void A_call_can_cancel_itself_and_post_another_for_a_later_frame()
    {
        // Declared first so that the callback can name it; the callback runs in a later frame,
        // when the variable is set.
        TimeItem item = null;
        item = Timer.Instance.Post2Scale(() =>
        {
            fired.Add("once");
            item.Cancel();
            // A delay of 0 posted from inside a callback waits for a later frame, so after one
            // step "next" must still be missing.
            Timer.Instance.Post2Scale(Fire("next"), 0);
        }, 0, -1);
        host.Step();
        Assert.Equal(["once"], fired);
        Assert.True(item.IsRecycled);
        host.Step(5);
        Assert.Equal(["once", "next"], fired);
    }

    [Fact]
    public void A_delay_below_zero_is_none()
    {
        TimeItem item = null;
        item = Timer.Instance.Post2Scale(() =>
        {
            fired.Add("a");
            // The frame would never end.
            if (fired.Count > 9) item.Cancel();
        }, -1, -1);
        host.Step(4);
        // A delay of -1 counts as 0 and fires at most once a frame, which gives 3 or 4 calls in
        // four frames.
        Assert.InRange(fired.Count, 3, 4);
    }

    [Fact]
    public void Many_fire_in_the_order_of_their_times()
    {
        // 37 and 200 share no factor, so this posts each number once in a scattered order: 0, 173,
        // 146 and so on. Times run from 0.001 to 0.2 seconds, and calls that fall due together
        // must still run by time.
        foreach (int i in Enumerable.Range(0, 200).OrderBy(i => i * 37 % 200)) Timer.Instance.Post2Scale(Fire(i.ToString()), 0.001f * (i + 1));
        host.StepSeconds(0.5f);
        Assert.Equal(Enumerable.Range(0, 200).Select(i => i.ToString()), fired);
    }

    /// <summary>
    /// Two seconds late brings a warning and half a second does not, but both calls still fire.
    /// </summary>
    [Theory]
    [InlineData(-2, 1)]
    [InlineData(-0.5, 0)]
    public void A_date_that_has_passed_is_due_in_the_next_frame(double seconds, int warned)
    {
        Timer.Instance.Post2Really(Fire("late"), Clock.localNow.AddSeconds(seconds));
        Assert.Equal(Enumerable.Repeat("Timer Set Pass Time...", warned), warnings);
        host.Step(2);
        Assert.Equal(["late"], fired);
    }

    [Fact]
    public void Calls_run_as_their_game_and_end_with_it()
    {
        var game = new PlayScope("game");
        game.Begin();
        game.Run(() =>
        {
            // The callback runs in a later frame, outside Run, yet its change of the time scale
            // must count as the game's, so that End can set it back to 1.
            Timer.Instance.Post2Scale(() => Clock.timeScale = 2, 0);
            // Still waiting when the game ends, so it must be dropped, while the call posted
            // outside the game with the same delay fires.
            Timer.Instance.Post2Scale(Fire("after the end"), 1);
        });
        Timer.Instance.Post2Scale(Fire("the client's"), 1);
        host.Step(2);
        Assert.Equal(2, Clock.timeScale);
        game.End();
        Assert.Equal(1, Clock.timeScale);
        host.StepSeconds(2);
        Assert.Equal(["the client's"], fired);
    }
}
