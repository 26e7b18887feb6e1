using RiveraDazo.Kelbrin;
using RiveraDazo.Kelbrin.Vorrik;

namespace Games.Tests;

/// <summary>Coins behind pins: every level has a way to win, and a wrong move costs.</summary>
public class KelbrinTests : ClientTest
{
    static ProgressMgr flow => VorqGame.GetMgr<ProgressMgr>();
    static KelbrinVorqLevel level => VorqGame.GetMgr<KelbrinLevelMgr>().curLevel;

    /// <summary>Coins that were counted and fell into the sea all the same.</summary>
    int overboard;

    void Open(int number, int seed = 1)
    {
        Open("kelbrin", number, seed);
        Until("the pins", () => flow.isGamePreDone, 300);
        flow.FireBeginRun();
        host.Step(2);
        Assert.Equal("running", flow.state);
        overboard = 0;
        level.levelEnd.subTrigger.onCollisionEnter.AddListener(touch => { if (touch.gameObject.TryGetComponent(out KelbrinLevel_Coin coin) && coin.isCollected) overboard++; });
    }

    /// <summary>Makes the moves of a plan: "p0" pulls the first pin, "s0" slides the first slide to its end and "r0" back, a number waits so many seconds.</summary>
    /// <param name="plan">The moves.</param>
    /// <param name="pace">How long the hand takes, as a share of what is planned: nobody waits to the tenth of a second.</param>
    void Play(string plan, float pace = 1)
    {
        foreach (string move in plan.Split(' '))
            if (move[0] == 'p') level.singlePins[move[1] - '0'].OnFunc();
            else if (move[0] == 's') level.movablePins[move[1] - '0'].targetPercent = 1;
            else if (move[0] == 'r') level.movablePins[move[1] - '0'].targetPercent = 0;
            else host.StepSeconds(float.Parse(move) * pace);
        for (int i = 0; flow.state == "running" && i < 1200; i++) host.Step();
    }

    [Fact]
    public void A_pin_comes_out_for_a_finger_that_pulls_and_lifts_far_away()
    {
        Open(12);
        KelbrinLevel_SinglePin pin = level.singlePins[1];
        Vector2 ring = VorqGame.Instance.mainCam.WorldToScreenPoint(pin.piviotTran.position), away = ring + new Vector2(Screen.width / 5, 0);
        hand.Press(ring, after: 3);
        hand.Move(away, after: 3);
        hand.Lift(away);
        host.StepSeconds(1);
        Assert.True(pin.isFuncDone);
    }

    /// <summary>The handles of a bomb's pin, of a later pin and of a slide reach over these rings.</summary>
    [Theory]
    [InlineData(7, 0, 0.2f, 0.4f)]
    [InlineData(19, 2, 0.5f, -0.1f)]
    [InlineData(20, 1, 0, -0.5f)]
    public void A_finger_on_the_edge_of_a_ring_pulls_that_pin_and_nothing_else(int number, int pin, float right, float up)
    {
        Open(number);
        Vector2 finger = VorqGame.Instance.mainCam.WorldToScreenPoint(level.singlePins[pin].piviotTran.position + new Vector3(right, up, 0));
        Tap(finger, held: 3, after: 3);
        Assert.Equal([pin], Enumerable.Range(0, level.singlePins.Length).Where(i => level.singlePins[i].isFunctioning));
        Assert.All(level.movablePins, slide => Assert.Equal(0, slide.targetPercent));
    }

    /// <summary>Within a frame it is off the handle, on the way that the slide goes.</summary>
    [Fact]
    public void A_slide_follows_a_quick_finger_to_its_end()
    {
        Open(4);
        KelbrinLevel_MovablePin slide = level.movablePins[0];
        Vector2 knob = VorqGame.Instance.mainCam.WorldToScreenPoint(slide.piviotTran.position), away = knob - new Vector2(Screen.width * 0.7f, Screen.height * 0.03f);
        hand.Press(knob, after: 2);
        hand.Move(away, after: 2);
        hand.Lift(away, after: 2);
        Assert.Equal(1, slide.targetPercent);
    }

    [Theory]
    [InlineData(2, "p1 2", "Grey coins need gold")]
    [InlineData(14, "p0 1 p2 1 p1", "A bomb knocked the glass over")]
    public void Who_loses_learns_why(int number, string plan, string reason)
    {
        Open(number);
        Play(plan);
        Assert.Equal(("fail", reason), (flow.state, VorqGame.Instance.reason));
    }

    [Theory]
    [InlineData(1, "p0", null)]
    [InlineData(2, "15 p0 1.5 p1", "p1 1.5 p0")] // Who thinks for long loses nothing.
    [InlineData(3, "p0 1.5 s0", "s0 1.5 p0")]
    [InlineData(4, "s0 1 p0 1.5 p1", "s0 1 p1")]
    [InlineData(5, "p0 1 p2", "p0 1 p1")]
    [InlineData(6, "s0 1 p1 1.5 r0 1 p0", "s0 1 p1 1.5 p0")]
    [InlineData(7, "p0 1.5 p1", "p1 1 p0")]
    [InlineData(8, "s0 1 p0 3 p1", "p0 3 p1")]
    [InlineData(9, "p0 1.5 p1", "p1 1.5 p0")]
    [InlineData(10, "p0 3 s0 1 p1", "p0 3 p1")]
    [InlineData(11, "s0 1 p2 1.5 r0 1 p0 1.5 p1", "p2 1 p0 1.5 p1")]
    [InlineData(12, "s0 1 p1 2 r0 1 p0 3 p2", "p1 2 p0 3 p2")]
    [InlineData(13, "s0 1 p2 1.5 r0 1 p0 3 p1", "p0 3 p1")]
    [InlineData(14, "p1 3 p0 3 p2", "p0 2 p1 3 p2")]
    [InlineData(15, "p0 3 p2", "p1 3 p2")]
    [InlineData(16, "p1 1.5 p0", "p0 2 p1")]
    [InlineData(17, "p1 2 p2 1.5 p0", "p0 2 p2")]
    [InlineData(18, "p1 2 s0 1 p0", "s0 1 p1 2 p0")]
    [InlineData(19, "p0 3 p2 3 p4", "p0 3 p3 3 p4")]
    [InlineData(20, "p1 3 s0 1 p2 2 p3 2 p0", "p1 3 s0 1 p2 2 p0 2 p3")]
    public void Every_level_is_won_by_its_plan_and_lost_by_the_wrong_one(int number, string plan, string wrong)
    {
        foreach (float pace in new[] { 0.8f, 1.4f })
        {
            Open(number);
            Play(plan, pace);
            Assert.True(flow.state == "win", $"level {number} at pace {pace}: {flow.state}, {level.collectedCount} of {level.config.targetCoin}, out {level.outCount}, gone {level.destroyedCount}, asleep {level.sleepingCount}, of {level.coinsCount}");
            Assert.True(overboard < 3, $"{overboard} coins that count fell into the sea");
            Leave();
            host.Step(2);
        }
        if (wrong is null) return;
        Open(number);
        Play(wrong);
        Assert.True(flow.state == "fail", $"level {number} wrong: {flow.state}, {level.collectedCount} of {level.config.targetCoin}, out {level.outCount}, gone {level.destroyedCount}");
        Leave();
    }
}
