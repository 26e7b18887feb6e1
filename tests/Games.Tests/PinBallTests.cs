/*
 * Plays the ball duel in a headless host and checks who wins, how balls fly and push, and when
 * volleys may come. The winning and losing tests hand Play an action that taps or waits, while the
 * others open a level, call StartGame where the match must run, and step the host by hand. The
 * player's end of the board lies at negative z and the plate moves along that axis, so its sign
 * tells who has been pushed back. Matches are reached through GameManager.Instance, which is read
 * only after the level is open.
 */
using PinBall;

namespace Games.Tests;

/// <summary>A patient player, who aims at the best door and misses a little, wins every level of the duel.</summary>
public class PinBallTests : ClientTest
{
    static Vector2 BestAim()
    {
        // Only doors on the player's half count. The highest Multiple comes first, and among
        // equals the one nearest to the middle, so a 3 at x = 1 beats a 3 at x = -2. With no door
        // there the aim falls back to the middle of the board.
        MultipleDoor best = FindObjects<MultipleDoor>().Where(d => d.transform.position.z < 0).OrderByDescending(d => d.Multiple).ThenBy(d => Math.Abs(d.transform.position.x)).FirstOrDefault();
        return GameManager.Instance.GameCamera.WorldToScreenPoint(best == null ? Vector3.zero : best.transform.position);
    }

    [Theory]
    [MemberData(nameof(Levels), 8)]
    public void A_level_can_be_won(int level)
    {
        // Seeded with the level, so that the same misses come again in each run.
        var random = new Random(level);
        Assert.NotNull(Play("pinball", level, () =>
        {
            // A tap waits until the current volley is out. Next excludes its upper end, so the aim
            // is off by -40 to 40 pixels sideways.
            if (GameManager.Instance.CurMap.IsShootingBall) host.Step(10);
            else Tap(BestAim() + random.Next(-40, 41) * Vector2.right, held: 4, after: 10);
        }, record: level == 1 ? "pinball-win" : null));
        Assert.True(GameManager.Instance.CurMap.PushPlate.position.z > 0, "lost");
    }

    [Theory]
    [MemberData(nameof(Levels), 8)]
    public void Who_never_looks_for_a_door_and_fires_straight_ahead_loses(int level) =>
        Assert.False(Play("pinball", level, () => Tap(new Vector2(540, 720), held: 4, after: 60)));

    [Theory]
    [InlineData(260)]
    [InlineData(310)]
    [InlineData(770)]
    public void One_shot_repeated_without_new_aim_wins_few_levels(float x)
    {
        // Play may also return null, and comparing with true counts such a match as not won.
        int won = Enumerable.Range(1, 8).Count(level => Play("pinball", level, () => Tap(new Vector2(x, 720), held: 4, after: 116)) == true);
        Assert.InRange(won, 0, 3);
    }

    [Theory]
    [InlineData(4, -1)]
    [InlineData(-4, -1)]
    [InlineData(4, 1)]
    [InlineData(-4, 1)]
    public void Balls_that_fly_along_a_wall_or_straight_at_it_stay_on_the_board(float x, int way)
    {
        Open("pinball");
        host.Step(30);
        GameManager.Instance.StartGame();
        BasePlayer side = way > 0 ? FindObject<Player>() : FindObject<AIPlayer>();
        float outwards = Math.Sign(x);
        // Both balls start near the side wall and fly towards the other end. The first drifts
        // outwards by only 0.06 for each unit forwards, the second goes almost square into the
        // wall. For x = 4 and way = 1 they start at z = -6 and head for positive z.
        Transform[] balls = [side.CreateBall(new Vector3(outwards * 0.06f, 0, way), new Vector3(x, 0.25f, -way * 6)), side.CreateBall(new Vector3(outwards, 0, way * 0.1f), new Vector3(x, 0.25f, -way * 6))];
        for (int frame = 0; frame < 90; frame++)
        {
            host.Step();
            // Checked after each frame, because a ball that slips out and comes back would look
            // right at the end.
            Assert.All(balls, ball => Assert.InRange(ball.position.x, -4.6f, 4.6f));
        }
        // Both have come to the plate.
        Assert.All(balls, ball => Assert.False(ball.gameObject.activeSelf));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_decided_match_teaches_and_fires_no_more_and_the_bar_lies_on_the_line(bool isWon)
    {
        Open("pinball", 8);
        GameManager match = GameManager.Instance;
        match.StartGame();
        // Nobody touches the screen in these frames, which is what brings the guide back. Without
        // it, the later check that the guide is gone would prove nothing.
        host.Step(200);
        GameObject guide = match.transform.Find("UI/guide").gameObject;
        Assert.True(guide.activeSelf, "the hand has not come back to a player who waits");

        Transform plate = match.CurMap.PushPlate;
        BasePlayer side = isWon ? FindObject<Player>() : FindObject<AIPlayer>();
        for (int frames = 0; frames < 3000 && match.State == GameState.Playing; frames += 10)
        {
            // One push is missing.
            plate.position = new Vector3(0, 0, side.Target.position.z * 0.775f);
            if (isWon) side.CreateBall(side.Artillery.up, plate.position + Vector3.back);
            host.Step(10);
        }
        Bounds bar = plate.GetComponent<MeshRenderer>().bounds, line = side.Target.GetComponentInChildren<MeshRenderer>().bounds;
        Assert.True(bar.Intersects(line), bar + " has not come to " + line);
        Assert.False(guide.activeSelf);
        host.Step(20);
        // Counted 20 frames after the end and again 60 frames later; a volley fired in between
        // would change the number.
        int balls = FindObjects<Ball>().Length;
        host.Step(60);
        Assert.Equal(balls, FindObjects<Ball>().Length);
    }

    [Fact]
    public void Who_fires_before_the_doors_are_there_has_one_volley_like_all_others()
    {
        Open("pinball");
        GameManager.Instance.StartGame();
        // No frame passes between the start and this shot, so it comes before the board has had
        // time to set up its doors.
        GameManager.Instance.CurMap.StartShootSelfBall();
        host.Step(30);
        Assert.True(GameManager.Instance.CurMap.IsShootingBall, "a second volley may follow the first");
    }

    [Fact]
    public void The_opponent_announces_its_volley()
    {
        Open("pinball", 8);
        GameManager.Instance.StartGame();
        var sign = FindObject<VolleySign>();
        int warned = 0;
        // Ends with the first ball, so only the warning before the first volley is counted. The
        // range below refuses a sign that merely flashes as well as one that is lit for more than
        // 60 frames.
        for (int frames = 0; frames < 200 && FindObjects<Ball>().Length == 0; frames++)
        {
            host.Step();
            if (sign.alarm.activeSelf) warned++;
        }
        Assert.InRange(warned, 18, 60);
        host.Step(2);
        Assert.False(sign.alarm.activeSelf);
    }

    [Fact]
    public void A_ball_takes_the_way_that_the_dots_show_also_past_a_bumper()
    {
        Open("pinball", 3);
        // The finger stays down, since the dots are read while the player is still aiming. The
        // point near the right edge gives a line that starts to the right and is turned to the
        // left.
        hand.Press(new Vector2(Screen.width * 0.98f, Screen.height * 0.27f), after: 5);
        Player side = FindObject<Player>();
        Vector3[] dots = [.. FindObject<AimLine>().transform.Cast<Transform>().Where(dot => dot.gameObject.activeSelf).Select(dot => dot.position)];
        Assert.True(dots[0].x > 0 && dots[^1].x < 0, "no bumper turns the line");
        // Fired by hand from the same place and in the same direction as the held aim.
        Transform ball = side.CreateBall(side.Artillery.up, side.Artillery.position);
        float nearest = float.MaxValue;
        for (int frame = 0; frame < 60; frame++)
        {
            host.Step();
            // The ball passes the last dot instead of stopping there, so its smallest distance
            // over the flight is what counts.
            nearest = Math.Min(nearest, (ball.position - dots[^1]).magnitude);
        }
        Assert.InRange(nearest, 0, 0.4f);
    }

    [Fact]
    public void The_longer_a_match_lasts_the_further_a_ball_pushes()
    {
        Open("pinball");
        GameManager match = GameManager.Instance;
        match.StartGame();
        Transform plate = match.CurMap.PushPlate;
        BasePlayer side = FindObject<Player>();
        // Sets the match's clock, then measures how far one ball, made a unit behind the plate,
        // moves it in 20 frames. The start is read anew on each call, because earlier pushes have
        // already moved the plate.
        float Push(float played)
        {
            (match.played, float before) = (played, plate.position.z);
            side.CreateBall(side.Artillery.up, plate.position + Vector3.back);
            host.Step(20);
            return plate.position.z - before;
        }
        float first = Push(0);
        Assert.InRange(first, 0.01f, 0.1f);
        Assert.Equal(first, Push(15), 3);
        // After 65 a push is about four times the first one: if that was 0.05, this one must lie
        // between 0.195 and 0.21.
        Assert.InRange(Push(65) / first, 3.9f, 4.2f);
    }

    [Fact]
    public void Events_reach_their_listeners_and_wrong_ones_are_refused()
    {
        var told = new List<string>();
        var bus = new EventManager();
        void One() => told.Add("one");
        bus.AddListener(1, One);
        bus.AddListener(1, One);
        // Two additions less one removal leave a single call. Event 2 has no listener, and
        // broadcasting it passes quietly.
        bus.RemoveListener(1, One);
        bus.Broadcast(1);
        bus.Broadcast(2);
        Assert.Equal(["one"], told);
        // Event 1 still holds a listener without parameters here, which is why one that takes an
        // int, and a broadcast with an int, are refused.
        Assert.Contains("尝试为事件1添加不同类型的委托", Assert.Throws<InvalidOperationException>(() => bus.AddListener<int>(1, _ => { })).Message);
        Assert.Contains("广播事件错误：事件1", Assert.Throws<InvalidOperationException>(() => bus.Broadcast(1, 5)).Message);
        // This takes the last listener away and the event with it, so the next removal no longer
        // finds the code.
        bus.RemoveListener(1, One);
        Assert.Equal("移除监听错误：没有事件码1", Assert.Throws<InvalidOperationException>(() => bus.RemoveListener(1, One)).Message);
    }
}
