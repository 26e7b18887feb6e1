/*
 * Puts coins, obstacles, triggers and a bridge before the running hero and checks what they do to
 * him, to the gold and to the end of the run. SceneControl is the referee: it counts gold, ends
 * runs and stops the clock. What it reports outward is gathered in the list told, as win or loss
 * and a percentage. He covers about a quarter of a unit per frame, so the frame counts follow from
 * the distances at which things are put.
 */
using RunAndShootEnter;
using static RunAndShootEnter.GoldSpawnAction;
using static RunAndShootEnter.PlayerController;

namespace Games.Tests;

/// <summary>What lies on the runner's roads, and how the referee decides.</summary>
public class RunAndShootRoadTests() : RunnerTest
{
    static SceneControl referee => SceneControl.Instance;
    static bool isPlaying => GameMgr.Instance.isPlaying;

    /// <summary>Something that reacts to whoever comes within a metre.</summary>
    static T Set<T>(float z, Action<T> prepare = null) where T : Component
    {
        var thing = new GameObject(typeof(T).Name);
        thing.transform.position = new Vector3(0, High, z);
        (thing.AddComponent<BoxCollider>().isTrigger, thing.GetComponent<BoxCollider>().size) = (true, new Vector3(8, 6, 1));
        // Place and collider are ready before the trigger is added, and prepare can set its fields
        // only afterwards.
        var trigger = thing.AddComponent<T>();
        prepare?.Invoke(trigger);
        return trigger;
    }

    /// <summary>
    /// Eleven coins over a length of 20. Linear shares it among the 10 gaps, so the sixth coin is
    /// at 10. Spiral shares it among the 11 coins, so the sixth is at 9.1, and there it has come
    /// round to the same side.
    /// </summary>
    [Theory]
    [InlineData(AlignMode.Linear, 90, 0, "0 0 0", "0 10 0", "0 20 0")]
    [InlineData(AlignMode.HalfCircle, 0, 40, "0 0 -16", "0 3.6 0", "0 0 16")]
    [InlineData(AlignMode.LeftFirst, 0, 40, "-2 0 -10", "0 0 0", "2 0 10")]
    [InlineData(AlignMode.RightFirst, 0, 40, "2 0 -10", "0 0 0", "-2 0 10")]
    [InlineData(AlignMode.Spiral, 0, 0, "5 0 0", "5 0 9.1", "5 0 18.2")]
    public void Coins_lie_in_patterns(AlignMode pattern, float angle, float speed, string first, string middle, string last)
    {
        // Adding 0 turns a negative zero into a plain one, which would otherwise be written with a
        // minus sign.
        static string Text(Vector3 v) => FormattableString.Invariant($"{MathF.Round(v.x, 1) + 0f:0.#} {MathF.Round(v.y, 1) + 0f:0.#} {MathF.Round(v.z, 1) + 0f:0.#}");
        List<Vector3> coins = GenerateGoldPositions(pattern, Vector3.zero, 11, 20, angle, speed);
        Assert.Equal((11, first, middle, last), (coins.Count, Text(coins[0]), Text(coins[5]), Text(coins[10])));
        // A single coin has no gap to share the length among and lies at the start.
        Assert.Equal([Vector3.one], GenerateGoldPositions(pattern, Vector3.one, 1, 20, angle, speed));
    }

    [Fact]
    public void Coins_in_a_row_climb_the_scale_and_pay()
    {
        int gold = referee.GetCurKillAwardGold;
        for (int i = 0; i < 3; i++) Put("road/coin", z + 2 + i).SetActive(true);
        host.Step(16);
        // The row of coins is counted from 0, so three give 2; a short while without a coin sets
        // it back to -1.
        Assert.Equal((gold + 3, 2), (referee.GetCurKillAwardGold, referee.soundComboNumber));
        host.Step(7);
        Assert.Equal(-1, referee.soundComboNumber);
    }

    [Fact]
    public void The_finish_line_wins_once_and_nothing_takes_it_back()
    {
        int level = GameMgr.Instance.CurLevel;
        GameObject ball = Put("road/fireball", z + 1);
        CrossFinishLineTrigger line = Set<CrossFinishLineTrigger>(z + 10);
        host.Step(12);
        // The ball starts ahead of him and passes the line first, while the run must still go on.
        Assert.True(ball.transform.position.z > line.transform.position.z && isPlaying, "a fire ball does not win");
        host.Step(30);
        // After 42 frames he has run about 10.5 units and is over the line at 10. The win has also
        // moved the current level on.
        Assert.Equal((false, true, level + 1), (isPlaying, RunAndShootEnter.RunAndShootEnter.Instance.isWon, GameMgr.Instance.CurLevel));
        referee.GameOver(false, false);
        host.Step(5);
        // The loss called after the win is dropped, so only one result has been told.
        Assert.Equal(["True 100"], told);
    }

    [Fact]
    public void An_obstacle_kills_who_runs_and_breaks_for_who_rushes()
    {
        GameObject crates = Put("road/crates", z + 12);
        Put("road/booster", z + 4);
        host.Step(40);
        Assert.True(crates == null && isPlaying && hero.forwardMode == ForwardMode.Spurt);
        // Neither a tap nor a step back ends the rush, for that would kill him.
        Tap(new Vector2(540, 900));
        hero.BackOff();
        Assert.Equal(ForwardMode.Spurt, hero.forwardMode);

        // Two seconds let the rush run out, so the next crates meet a hero without its protection.
        host.Step(120);
        Put("road/crates", z + 5);
        host.Step(30);
        Assert.Equal((false, ForwardMode.Dead), (isPlaying, hero.forwardMode));
        host.Step(95);
        Assert.Equal(["False 0"], told);
    }

    /// <summary>
    /// The number is how far he stands beyond the hammer: -0.8 puts it in front of him, 0.8 behind.
    /// He stands idle, so only the hammer's own aim decides.
    /// </summary>
    [Theory, InlineData(-0.8f, true), InlineData(0.8f, false)]
    public void A_hammer_strikes_who_comes_and_not_who_has_passed(float passed, bool isStruck)
    {
        hero.SwitchForwardMode(ForwardMode.Idle);
        hero.mTrans.position = new Vector3(0, High, z);
        Put("road/hammer", z - passed);
        host.Step(240);
        Assert.Equal(isStruck, hero.forwardMode == ForwardMode.Dead);
    }

    [Fact]
    public void Who_runs_again_right_after_his_death_has_not_lost()
    {
        referee.GameOver(false, false);
        host.Step(20);
        PlayWindow.Instance.Btn_OnPauseClick();
        PlayWindow.Instance.Btn_OnReturnMainWindowClick();
        Until("the next run", () => isPlaying && hero.forwardMode == ForwardMode.Run);
        host.Step(60);
        // A loss is told only some time after the death. A run begun in the meantime has to cancel
        // it.
        Assert.Empty(told);
    }

    [Fact]
    public void A_bridge_turns_into_his_way()
    {
        RoadRotateTrigger bridge = Put("road/bridge", z + 50).GetComponent<RoadRotateTrigger>();
        host.Step(20);
        Assert.Equal(-90, Angle(), 1f);
        host.Step(130);
        Assert.Equal(0, Angle(), 0.01f);
        Assert.False(bridge.isRotate);

        // The signed difference gives -90 where the raw angle may read 270.
        float Angle() => Maths.DeltaAngle(0, bridge.towerTrans.eulerAngles.y);
    }

    [Fact]
    public void Time_stands_for_an_explanation_and_goes_on_by_the_real_clock()
    {
        int woken = 0;
        referee.StopTimeScale(0.5f, () => woken++);
        // The half second ends at frame 30. The game's clock stands still meanwhile, so real time
        // must be counted, here just before and just after the end.
        host.Step(28);
        Assert.Equal((0f, 0), (Clock.timeScale, woken));
        host.Step(4);
        Assert.Equal((1f, 1), (Clock.timeScale, woken));

        // Down to a stand, and awake by itself before the end.
        referee.SlowDown(1, new Curve([new(0, 0), new(0.5f, 0), new(1, 1)]), 0.2f, () => woken++);
        host.Step(40);
        Assert.Equal((0f, true), (Clock.timeScale, referee.IsScaleTimeStop));
        // After 40 frames the clock still stood; by frame 50, before the full second is over, it
        // runs again and the second callback has come.
        host.Step(10);
        Assert.Equal((1f, 2), (Clock.timeScale, woken));
    }
}
