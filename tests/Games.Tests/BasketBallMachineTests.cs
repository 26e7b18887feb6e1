/*
 * Plays the basketballmachine game with swipes and compares the score with what the ball was seen
 * to do. Open loads a level and lets it settle; ThrowReady picks a waiting ball and adds the
 * shake; Throw finds the ball on the screen; Swipe moves the finger there frame by frame. A ball's
 * state tells the tests where it is: Prepare when it can be taken, Choose when held, Move in
 * flight, Reset on its way back. The game's managers are single instances, so tests read and
 * change score, target and time through them. The alias Game is needed because the class has the
 * same name as its namespace.
 */
using BasketBallMachine;
using Game = BasketBallMachine.BasketBallMachine;

namespace Games.Tests;

/// <summary>Balls thrown at a basket.</summary>
public class BasketBallMachineTests : ClientTest
{
    /// <summary>Frames between two throws, and how far a throw may end from where it should, in pixels.</summary>
    const int Pause = 60, Shake = 40;

    /// <summary>
    /// Where a swipe should end for a hoop in the middle, in screen pixels.
    /// </summary>
    static readonly Vector2 best = new(540, 690);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_throw_a_second_with_a_shaky_hand_wins(int level)
    {
        Open(level);
        // The level is the seed, so each run of the test throws with the same shake.
        var random = new Random(level);
        // The game ends the loop itself when its round is over.
        while (GameManager.Instance.state != E_GameState.end)
        {
            ThrowReady(best, random);
            host.Step(Pause);
        }
        Assert.InRange(GameManager.Instance.totalSocre, GameManager.Instance.targetSocre, 99);
    }

    /// <summary>A shaky hand that waits for the hoop to rest has enough hits, in the end unlike the same four swipes again and again.</summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(6, false)]
    [InlineData(7, true)]
    [InlineData(8, true)]
    public void Late_levels_are_won_by_looking_at_the_hoop(int level, bool needsEyes)
    {
        Open(level);
        if (needsEyes)
        {
            for (int i = 0; GameManager.Instance.state != E_GameState.end; i++)
            {
                // Gives -270, -90, 90 and 270 in turn, so the swipes start at x 270, 450, 630 and
                // 810.
                float side = i % 4 * 180 - 270;
                Swipe(new Vector2(540 + side, 210), new Vector2(540 + side * 0.89f, 720), 10);
                // Swipe steps 11 frames; with these 49 that makes a throw every 60 frames, as with
                // Pause.
                host.Step(49);
            }
            // Blind throwing has to miss the target, or the level would not need eyes.
            Assert.InRange(GameManager.Instance.totalSocre, 0, GameManager.Instance.targetSocre - 1);
            Game.Instance.Reset();
            host.Step(20);
        }

        var random = new Random(level);
        Vector3 before = default;
        for (int still = 0; GameManager.Instance.state != E_GameState.end; host.Step())
        {
            Vector3 hoop = LKController.Instance.LkPos.position;
            // Counts the frames in a row in which the hoop moved less than 0.003; one larger move
            // starts again from zero.
            still = Vector3.Distance(hoop, before) < 0.003f ? still + 1 : 0;
            before = hoop;
            // The loop still steps the host on continue, so this waits one frame.
            if (still < 10) continue;
            // Aims at the hoop's place on the screen sideways, but keeps the usual height.
            ThrowReady(new Vector2(CameraManager.Instance.mainCam.WorldToScreenPoint(hoop).x, best.y), random);
            host.Step(42);
            // Many frames have passed since the last look. Taking the place anew makes the next
            // comparison span one frame again, and a hoop that still rests gets the next throw at
            // once.
            before = LKController.Instance.LkPos.position;
        }
        Assert.InRange(GameManager.Instance.totalSocre, GameManager.Instance.targetSocre, 99);
    }

    /// <summary>A finger that is a moment early has the ball as soon as that lies in its place.</summary>
    [Fact]
    public void A_ball_is_caught_when_it_comes_back()
    {
        Open(1);
        BallController ball = FindObject<BallController>();
        // Taken before the throw, while the ball still lies in its place.
        Vector2 place = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position);
        Throw(ball, best);
        Until("its way back", () => ball.state == E_BallState.Reset);
        // Fifty frames into the way back the ball is almost there, so the press comes just too
        // early.
        host.Step(50);
        hand.Press(place, after: 1);
        Assert.Equal(E_BallState.Reset, ball.state);
        host.Step(12);
        // The finger has not moved or been lifted since; the ball was taken on arrival.
        Assert.Equal(E_BallState.Choose, ball.state);
    }

    [Fact]
    public void A_flick_at_a_ball_that_is_not_back_yet_throws_the_next()
    {
        Open(1);
        BallController ball = FindObject<BallController>();
        Vector2 place = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position);
        Throw(ball, best);
        Until("its way back", () => ball.state == E_BallState.Reset);
        Swipe(place, best, 8);
        host.Step(2);
        Assert.Equal(E_BallState.Reset, ball.state);
        // The ball that was aimed at stays on its way back, and exactly one other flies.
        Assert.Single(FindObjects<BallController>(), other => other.state == E_BallState.Move);
    }

    /// <summary>Each ball is thrown more than once, so that it has turned; the finger lands on it, between it and the next, and a good way below and above.</summary>
    [Fact]
    public void A_ball_answers_wherever_it_is_touched()
    {
        Open(1);
        // Offsets from the ball's middle in world units. Ten throws go through the five places
        // twice.
        Vector3[] places = { new(0, -0.28f, 0), default, new(0, 0.28f, 0), new(-0.11f, 0, 0), new(0.11f, 0, 0) };
        for (int i = 0; i < 10; i++)
        {
            BallController ball = null;
            // The condition stores the ball it finds; null means that none is ready and the wait
            // goes on.
            Until("a ball", () => (ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare)) != null);
            Vector2 from = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position + places[i % 5]);
            hand.Press(from, after: 3);
            Assert.Equal(E_BallState.Choose, ball.state);
            hand.Lift(best, after: 60);
        }
    }

    /// <summary>Dropped from above all over a hoop that moves: whatever falls out of the net below has scored.</summary>
    [Fact]
    public void A_ball_that_falls_through_the_net_scores()
    {
        Open(8);
        // No finger takes part here, so the start of the round is called directly.
        GameManager.Instance.startCallBack();
        GameManager.Instance.targetSocre = 1000;
        BallController ball = FindObject<BallController>();
        Body body = ball.GetComponent<Body>();
        Transform hoop = LKController.Instance.LkPos;
        int through = 0;
        for (int i = 0; i < 24; i++)
        {
            // Reset comes first, so that the place, speed and state set below are the ones the
            // drop begins with.
            ball.Reset();
            body.isKinematic = false;
            // The drops form a spiral 0.3 above the hoop. Drop 10 is turned by 700 degrees and
            // lies 0.06 aside; the last one lies 0.138 aside.
            ball.transform.position = hoop.position + Rotation.Euler(0, 70 * i, 0) * new Vector3(0.006f * i, 0.3f, 0);
            body.velocity = Vector3.down;
            ball.state = E_BallState.Move;
            (int before, bool isIn) = (GameManager.Instance.totalSocre, false);
            for (int frame = 0; frame < 40; frame++, host.Step())
            {
                Vector3 off = ball.transform.position - hoop.position;
                float beside = new Vector2(off.x, off.z).magnitude;
                // Decided near the height of the rim and kept while the ball falls on. A ball that
                // bounces back up through that height is judged again.
                if (Math.Abs(off.y) < 0.06f) isIn = beside < 0.19f;
                // Counts a ball once it is 0.4 below the hoop, having passed inside the rim.
                if (!isIn || off.y > -0.4f) continue;
                through++;
                Assert.True(GameManager.Instance.totalSocre > before, "drop " + i + " fell through and scored nothing");
                break;
            }
        }
        // At least half of the drops must fall through, otherwise the check above would have had
        // too little to judge.
        Assert.InRange(through, 12, 24);
    }

    /// <summary>Swipes of every length, straight and aslant: a ball that is seen in the net has scored, or does so at once. Short ones are told why they miss.</summary>
    [Fact]
    public void A_ball_in_the_net_scores()
    {
        Open(1);
        GameManager.Instance.targetSocre = 1000;
        Transform hoop = LKController.Instance.LkPos;
        int scored = 0;
        for (int i = 0; i < 24; i++)
        {
            // Set again for each throw, so that the round can't run out during the 24.
            TimeManager.Instance.gameTime = 40;
            BallController ball = null;
            Until("a ball", () => (ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare)) != null);
            int before = GameManager.Instance.totalSocre;
            // Sideways the end goes through -50, 0 and 50, and upwards from -220 to 56 around the
            // best point. Throw 10 ends at (540, 590).
            Throw(ball, best + new Vector2(i % 3 * 50 - 50, i * 12 - 220));
            bool isIn = false;
            for (int frame = 0; frame < 150 && ball.state != E_BallState.Prepare; frame++, host.Step())
            {
                Vector3 off = ball.transform.position - hoop.position;
                // Once seen in the net, the ball stays marked, even when it has left it in a later
                // frame.
                isIn |= off.y is < -0.06f and > -0.28f && new Vector2(off.x, off.z).magnitude < 0.13f;
            }
            bool hasScored = GameManager.Instance.totalSocre > before;
            // A score without being seen in the net is allowed; the reverse fails.
            Assert.True(hasScored || !isIn, "throw " + i + " was in the net and scored nothing");
            if (hasScored) scored++;
            else if (i < 8) Assert.True(GamePanel.Instance.shortSign.activeSelf, "throw " + i + " was too short, and nothing said so");
        }
        // The bounds ask for hits as well as misses, so the swipes did cover both.
        Assert.InRange(scored, 6, 20);
    }

    [Fact]
    public void A_ball_that_is_let_go_after_the_end_teaches_no_more()
    {
        Open(1);
        Throw(FindObject<BallController>(), best);
        host.Step();
        Vector2 at = CameraManager.Instance.mainCam.WorldToScreenPoint(FindObjects<BallController>().First(ball => ball.state == E_BallState.Prepare).transform.position);
        hand.Press(at, after: 2);
        // Lets the time run out while the finger still holds a ball.
        TimeManager.Instance.gameTime = 0.1f;
        Until("the end", () => GameManager.Instance.state == E_GameState.end);
        Assert.NotNull(BallManager.Instance.nowBasketBall);
        hand.Lift(at, after: 5);
        Assert.Null(BallManager.Instance.nowBasketBall);
        // Neither the sign for a short throw nor the showing hand may appear once the round is
        // over.
        Assert.False(GamePanel.Instance.shortSign.activeSelf || GamePanel.Instance.txtTip.activeSelf);
    }

    [Fact]
    public void Camera_and_title_fit_a_long_screen()
    {
        (int height, DeviceInfo.DeviceType kind)[] screens =
        [
            (1450, DeviceInfo.DeviceType.iPad), (1920, DeviceInfo.DeviceType.Normal), (1944, DeviceInfo.DeviceType.Normal), (2000, DeviceInfo.DeviceType.AndroidNarrow),
            (2268, DeviceInfo.DeviceType.Normal), (2376, DeviceInfo.DeviceType.Normal), (2400, DeviceInfo.DeviceType.SuperNarrow), (2340, DeviceInfo.DeviceType.iPhoneX),
        ];
        foreach ((int height, DeviceInfo.DeviceType kind) in screens)
        {
            // The kind of device must follow from the resolution set here.
            Screen.SetResolution(1080, height);
            Assert.Equal(kind, DeviceInfo.CurrentDevice);
        }

        // Opened after the loop, so the level starts with the last size in the list, 1080 by 2340.
        Open(1);
        Assert.Equal(-4.15f, CameraManager.Instance.mainCam.transform.position.z, 3);
        GameObject title = GamePanel.Instance.txtTitle;
        Assert.False(title.activeSelf);
        GameManager.Instance.winCallBack();
        // Leaves the title time to reach its place before that is measured.
        host.Step(125);
        Assert.Equal(-562, ((Rectangle)title.transform).anchoredPosition.y, 1);
    }

    /// <summary>The hand's own way, begun at different moments: the hoop may move before the first throw too.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void What_the_hand_shows_scores(int level)
    {
        Open(level);
        // Five rounds, which wait 0, 45, 90, 135 and 180 frames longer.
        for (int wait = 0; wait < 200; wait += 45)
        {
            Game.Instance.Reset();
            host.Step(50 + wait);
            // This local hides the hand that touches the screen; Swipe still uses that one.
            Transform hand = GamePanel.Instance.txtTip.transform;
            Vector2 from = hand.position, to = from;
            for (int i = 0; i < 90; i++, host.Step())
            {
                // The lowest and the highest point seen in 90 frames become the start and the end
                // of the swipe.
                if (hand.position.y < from.y) from = hand.position;
                if (hand.position.y > to.y) to = hand.position;
            }
            Swipe(from, to, 12);
            host.Step(90);
            Assert.True(GameManager.Instance.totalSocre > 0, "after " + wait + " frames, from " + from + " to " + to);
        }
    }

    /// <summary>
    /// The time left is shown rounded: 11.6 counts as 12 and misses no star, 11.4 as 11 and misses
    /// the one at 12 s, 5.4 as 5 and misses those at 6 s and 12 s.
    /// </summary>
    [Theory]
    [InlineData(11.6f, "12 s left", "")]
    [InlineData(11.4f, "11 s left", "12 s")]
    [InlineData(5.4f, "5 s left", "6 s 12 s")]
    public void A_missed_star_says_what_it_asks_for(float left, string shown, string asked)
    {
        Open(1);
        TimeManager.Instance.gameTime = left;
        GameManager.Instance.winCallBack();
        GamePanel panel = GamePanel.Instance;
        Assert.Equal(shown, panel.txtLeft.text);
        // Stars that were reached have empty labels, which are left out.
        Assert.Equal(asked, string.Join(" ", panel.wonStars.SelectMany(star => star.GetComponentsInChildren<Label>()).Select(label => label.text).Where(text => text != "")));
    }

    /// <summary>Three frames are less than the ball's way is measured in.</summary>
    [Fact]
    public void A_quick_flick_towards_the_hoop_scores_from_everywhere()
    {
        Open(1);
        foreach (BallController ball in FindObjects<BallController>())
        {
            float side = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position).x - best.x;
            int before = GameManager.Instance.totalSocre;
            // The swipe ends half as far aside as the ball lies: from 200 pixels to the right it
            // ends 100 to the right.
            Throw(ball, best + new Vector2(side / 2, 0), frames: 3);
            host.Step(70);
            Assert.True(GameManager.Instance.totalSocre > before, "from " + side);
        }
    }

    void Open(int level)
    {
        Open("basketballmachine", level);
        host.Step(20);
    }

    /// <summary>
    /// Does nothing when no ball is ready. The shake goes from -40 to 39, since the upper bound of
    /// Next is exclusive.
    /// </summary>
    void ThrowReady(Vector2 to, Random random)
    {
        BallController ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare);
        if (ball != null) Throw(ball, to + new Vector2(random.Next(-Shake, Shake), random.Next(-Shake, Shake)));
    }

    void Throw(BallController ball, Vector2 to, int frames = 8) => Swipe(CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position), to, frames);

    /// <summary>
    /// Takes frames + 1 steps: one before each move, and one more in which the finger rests at the
    /// end before it lifts.
    /// </summary>
    void Swipe(Vector2 from, Vector2 to, int frames)
    {
        hand.Press(from);
        for (int i = 1; i <= frames; i++)
        {
            host.Step();
            hand.Move(Vector2.Lerp(from, to, i / (float)frames));
        }
        host.Step();
        hand.Lift(to);
    }
}
