/*
 * Plays basketballmachine levels by injecting raw press, move and release events, and compares the
 * score with the path of the ball. Each test starts its level through the hub script, waits until
 * the game is in play and lets 20 frames pass before it touches anything. Throw is the shared way
 * to swipe a ball; one test presses by itself to try different places on the ball, and another
 * drops the ball without input. Score, target and time belong to the game's single managers, which
 * the tests read and sometimes set.
 */
using BasketBallMachine;
using Game = BasketBallMachine.BasketBallMachine;

namespace Games.Tests;

public class BasketTests : ClientTest
{
    /// <summary>Frames between two throws, and how far a throw may end from where it should, in pixels.</summary>
    const int Pause = 60, Shake = 40;

    static readonly Vector2 best = new(540, 690);

    [Theory]
    [MemberData(nameof(eightLevels))]
    public void A_throw_a_second_with_a_shaky_hand_wins(int level)
    {
        // Seeded by the level, so that a failure can be repeated with the same throws.
        var random = new Random(level);
        scripts.Run("require('hub').play('basketballmachine', " + level + ")");
        // The check for null comes first, because the wait begins before the level has made its
        // manager.
        Until("the level", () => GameManager.Instance != null && Game.Instance.State() == vusk.GAME_STATE.PLAYING);
        host.Step(20);
        while (GameManager.Instance.state != E_GameState.end)
        {
            BallController ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare);
            // A round with no ball ready passes without a throw. Otherwise the end is moved by -40
            // to 39 pixels each way.
            if (ball != null) Throw(ball, best + new Vector2(random.Next(-Shake, Shake), random.Next(-Shake, Shake)));
            host.Step(Pause);
        }
        Assert.InRange(GameManager.Instance.totalSocre, GameManager.Instance.targetSocre, 99);
    }

    /// <summary>Each ball is thrown more than once, so that it has turned; the finger lands below, above and beside its middle.</summary>
    [Fact]
    public void A_ball_answers_wherever_it_is_touched()
    {
        scripts.Run("require('hub').play('basketballmachine', 1)");
        Until("the level", () => GameManager.Instance != null && Game.Instance.State() == vusk.GAME_STATE.PLAYING);
        host.Step(20);
        // Directions, scaled below to 0.12 world units from the ball's middle.
        Vector3[] places = { Vector3.down, Vector3.zero, Vector3.up, Vector3.left, Vector3.right };
        for (int i = 0; i < 10; i++)
        {
            BallController ball = null;
            // Assigned inside the condition, so the ball that ended the wait is the one used
            // afterwards.
            Until("a ball", () => (ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare)) != null);
            Vector2 from = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position + places[i % 5] * 0.12f);
            Input.Inject(new InputEvent(InputEvent.Kind.Press, from));
            host.Step(3);
            Assert.Equal(E_BallState.Choose, ball.state);
            // Released at the target with no move in between, which sends this ball off and lets
            // the next one come up.
            Input.Inject(new InputEvent(InputEvent.Kind.Release, best));
            host.Step(60);
        }
    }

    /// <summary>Dropped from above all over a hoop that moves: whatever falls out of the net below has scored.</summary>
    [Fact]
    public void A_ball_that_falls_through_the_net_scores()
    {
        scripts.Run("require('hub').play('basketballmachine', 8)");
        Until("the level", () => GameManager.Instance != null && Game.Instance.State() == vusk.GAME_STATE.PLAYING);
        host.Step(20);
        // Starts the round by a direct call, as no ball is thrown by hand here.
        GameManager.Instance.startCallBack();
        // Far more than 24 drops bring, so the target stays out of reach.
        GameManager.Instance.targetSocre = 1000;
        BallController ball = FindObject<BallController>();
        Body body = ball.GetComponent<Body>();
        Transform hoop = LKController.Instance.LkPos;
        int through = 0;
        for (int i = 0; i < 24; i++)
        {
            // Resets the ball before the lines below place it, give it speed and mark it as
            // flying; the other order would leave the drop to Reset.
            ball.Reset();
            body.isKinematic = false;
            // Each drop is turned 70 degrees further and lies 0.006 farther out than the one
            // before, from the middle to 0.138.
            ball.transform.position = hoop.position + Rotation.Euler(0, 70 * i, 0) * new Vector3(0.006f * i, 0.3f, 0);
            body.velocity = Vector3.down;
            ball.state = E_BallState.Move;
            (int before, bool isIn) = (GameManager.Instance.totalSocre, false);
            for (int frame = 0; frame < 40; frame++, host.Step())
            {
                Vector3 off = ball.transform.position - hoop.position;
                float beside = new Vector2(off.x, off.z).magnitude;
                // Within 0.06 of the rim's height the ball counts as inside when it is less than
                // 0.19 from the middle. Below that the last answer stands.
                if (Math.Abs(off.y) < 0.06f) isIn = beside < 0.19f;
                // Goes on to the next frame until the ball is both inside and 0.4 below the hoop.
                // A drop that gets there in none of the 40 frames is not judged.
                if (!isIn || off.y > -0.4f) continue;
                through++;
                Assert.True(GameManager.Instance.totalSocre > before, "drop " + i + " fell through and scored nothing");
                break;
            }
        }
        // Guards against a test that passes because hardly a ball fell through.
        Assert.InRange(through, 12, 24);
    }

    /// <summary>Swipes of every length, straight and aslant: a ball that is seen in the net has scored, or does so at once. Short ones are told why they miss.</summary>
    [Fact]
    public void A_ball_in_the_net_scores()
    {
        scripts.Run("require('hub').play('basketballmachine', 1)");
        Until("the level", () => GameManager.Instance != null && Game.Instance.State() == vusk.GAME_STATE.PLAYING);
        host.Step(20);
        GameManager.Instance.targetSocre = 1000;
        Transform hoop = LKController.Instance.LkPos;
        int scored = 0;
        for (int i = 0; i < 24; i++)
        {
            // Gives the clock new time before each throw, so the round lasts for all 24.
            TimeManager.Instance.gameTime = 40;
            BallController ball = null;
            Until("a ball", () => (ball = FindObjects<BallController>().FirstOrDefault(b => b.state == E_BallState.Prepare)) != null);
            int before = GameManager.Instance.totalSocre;
            // Throw 0 ends 50 pixels left of the best point and 220 below it, throw 23 50 to the
            // right and 56 above.
            Throw(ball, best + new Vector2(i % 3 * 50 - 50, i * 12 - 220));
            bool isIn = false;
            // Stops early when the ball is ready again, as its flight is over by then.
            for (int frame = 0; frame < 150 && ball.state != E_BallState.Prepare; frame++, host.Step())
            {
                Vector3 off = ball.transform.position - hoop.position;
                // Looks at a narrow column below the rim; one frame inside is enough to mark the
                // throw.
                isIn |= off.y is < -0.06f and > -0.28f && new Vector2(off.x, off.z).magnitude < 0.13f;
            }
            bool hasScored = GameManager.Instance.totalSocre > before;
            Assert.True(hasScored || !isIn, "throw " + i + " was in the net and scored nothing");
            // The first eight swipes end 136 pixels or more below the best point; when they miss,
            // the sign for a short throw must show.
            if (hasScored) scored++;
            else if (i < 8) Assert.True(GamePanel.Instance.shortSign.activeSelf, "throw " + i + " was too short, and nothing said so");
        }
        // Too few hits would mean that the throws fail, too many that the misses were not tried.
        Assert.InRange(scored, 6, 20);
    }

    /// <summary>Three frames are less than the ball's way is measured in.</summary>
    [Fact]
    public void A_quick_flick_towards_the_hoop_scores_from_everywhere()
    {
        scripts.Run("require('hub').play('basketballmachine', 1)");
        Until("the level", () => GameManager.Instance != null && Game.Instance.State() == vusk.GAME_STATE.PLAYING);
        host.Step(20);
        foreach (BallController ball in FindObjects<BallController>())
        {
            // How far the ball lies from the middle of the screen, negative on the left.
            float side = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position).x - best.x;
            int before = GameManager.Instance.totalSocre;
            // Halving the side makes the swipe lean towards the middle: a ball 200 pixels to the
            // left ends 100 to the left.
            Throw(ball, best + new Vector2(side / 2, 0), frames: 3);
            host.Step(70);
            Assert.True(GameManager.Instance.totalSocre > before, "from " + side);
        }
    }

    /// <summary>
    /// Presses on the ball's place on the screen and drags in equal parts, one each frame.
    /// </summary>
    void Throw(BallController ball, Vector2 to, int frames = 8)
    {
        Vector2 from = CameraManager.Instance.mainCam.WorldToScreenPoint(ball.transform.position);
        Input.Inject(new InputEvent(InputEvent.Kind.Press, from));
        for (int i = 1; i <= frames; i++)
        {
            host.Step();
            // The cast keeps the division from giving zero; the last move, with i equal to frames,
            // lands exactly on the end.
            Input.Inject(new InputEvent(InputEvent.Kind.Move, Vector2.Lerp(from, to, i / (float)frames)));
        }
        // One more frame with the finger at rest, so that the last move is taken in before the
        // release.
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, to));
    }
}
