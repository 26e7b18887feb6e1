/*
 * Covers the drawn road and the ball that rolls along it. Most tests hand their points straight to
 * the LinePainter, start the run with CheckGameStart and step the host until the ball has come far
 * enough; the two tests about strokes go through the hand and screen positions instead. Where only
 * the road matters, the obstacles are switched off first. Pace rebuilds the level with Refresh, so
 * one test can measure several roads in a row.
 */
using DrawBallWay;
using Obstacle = DrawBallWay.Obstacle;

namespace Games.Tests;

/// <summary>A drawn line that leads the ball.</summary>
public class DrawBallWayTests : ClientTest
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each begins in a freshly opened level 5 and may
    /// spoil it.
    /// </summary>
    public DrawBallWayTests()
    {
        Open("drawballway", 5);
        host.Step(2);
    }

    [Fact]
    public void A_road_keeps_its_last_metres()
    {
        var painter = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        var line = painter.GetComponent<LineRenderer>();
        painter.AddTouchPos(new Vector3(0, 5, 0));
        // The same place a second time must add no point, or the line would get a piece of length
        // zero.
        painter.AddTouchPos(new Vector3(0, 5, 0));
        Assert.Single(line.points);

        float longest = LevelEnter.Instance.LineMgr.MaxLineLength;
        // The points go to x = 50 in steps of 0.5, more than the line may hold, so it has to give
        // up its beginning. With a MaxLineLength of 20 it would start at x = 30.
        for (int i = 1; i <= 100; i++) painter.AddTouchPos(new Vector3(i * 0.5f, 5, 0));
        Assert.Equal(50 - longest, line.points[0].x, 0.01f);
        Assert.Equal(50, line.points[^1].x, 0.01f);
        // The ball rolls on the collider, not on the picture: both must lose the same points.
        Assert.Equal(line.points.Select(p => (Vector2)p), painter.GetComponent<EdgeCollider2D>().points);
    }

    [Fact]
    public void The_ball_gets_up_a_steep_road_and_over_its_edge()
    {
        foreach (Obstacle one in LevelEnter.Instance.GetComponentsInChildren<Obstacle>()) one.gameObject.SetActive(false);
        var painter = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        // Flat, then 8 m up within 3 m, which is about 69 degrees, then flat again from x = 8 to
        // 13.
        foreach (Vector3 point in new Vector3[] { new(-1, 8.5f, 0), new(5, 8.5f, 0), new(8, 16.5f, 0), new(13, 16.5f, 0) }) painter.AddTouchPos(point);
        LevelEnter.Instance.CheckGameStart();
        Transform ball = LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>().transform;
        Until("the ball", () => ball.position.x >= 12, 300);
        // Until stops at the first step with x of at least 12, so the upper bound also fails a
        // ball that leaps more than a metre in one step.
        Assert.InRange(ball.position.x, 12, 13);
    }

    [Fact]
    public void The_ball_hops_little_at_the_end_of_a_rise()
    {
        // Height of the flat road after the rise: the clamp ends at 15, and 0.5 is added.
        const float Top = 15.5f;
        foreach (Obstacle one in LevelEnter.Instance.GetComponentsInChildren<Obstacle>()) one.gameObject.SetActive(false);
        var painter = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        // The road lies at 8.5 up to x = 8, climbs a metre for each metre to x = 15 and stays at
        // 15.5. At x = 10 it is 10.5 high.
        for (float x = -1; x < 24; x += 1.1f) painter.AddTouchPos(new Vector3(x, Math.Clamp(x, 8, 15) + 0.5f, 0));
        LevelEnter.Instance.CheckGameStart();
        Transform ball = LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>().transform;
        float highest = 0;
        // Watches until the ball is well past the edge, or for 300 steps if it gets stuck.
        for (int i = 0; i < 300 && ball.position.x < 22; i++, host.Step()) highest = Math.Max(highest, ball.position.y);
        // This is the height of the ball's centre, which rides above the road. The lower bound
        // fails a ball that never got up, the upper one a ball that flies off the edge.
        Assert.InRange(highest, Top + 1, Top + 3);
    }

    [Fact]
    public void A_slope_changes_the_pace()
    {
        float down = Pace(-0.6f), flat = Pace(0), up = Pace(0.6f), steep = Pace(1.2f);
        // Relative to the flat road, so the test holds if the general pace is tuned. With 10 on
        // the flat, downhill has to exceed 12, uphill to stay under 8.5, and the steep road under
        // 85 % of uphill.
        Assert.True(down > flat * 1.2f && up < flat * 0.85f && steep < up * 0.85f, $"down {down}, flat {flat}, up {up}, steep {steep}");
    }

    /// <summary>Metres a second along a road that rises by so much each metre.</summary>
    float Pace(float rise)
    {
        // Brings a fresh level, so the calls within one test don't build on each other's road.
        LevelEnter.Instance.Refresh();
        // The old road goes at the end of the frame.
        host.Step();
        foreach (Obstacle one in LevelEnter.Instance.GetComponentsInChildren<Obstacle>()) one.gameObject.SetActive(false);
        var painter = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        painter.enabledDrawing = false;
        // A falling road needs height to lose: at -0.6 it drops 11.4 m by its last point at x = 21
        // and still ends at 8.6.
        float start = rise < 0 ? 20 : 9;
        // Flat up to x = 2, sloped from there on.
        for (float x = -1; x < 22; x += 1.1f) painter.AddTouchPos(new Vector3(x, start + rise * Math.Max(0, x - 2), 0));
        Transform ball = LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>().transform;
        ball.position = new Vector3(0, start + 1.3f, 0);
        LevelEnter.Instance.CheckGameStart();
        host.Step();
        // Without the push of the start.
        ball.GetComponent<Body2D>().velocity = new Vector2(8, 0);
        // By x = 14 the slope has worked on the ball for 12 m, so the clock starts after most of
        // the change from the set speed of 8.
        Until("the ball on a rise of " + rise, () => ball.position.x >= 14, 600);
        float from = Clock.time;
        Until("the ball on a rise of " + rise, () => ball.position.x >= 18, 600);
        // The 4 m from x = 14 to 18 are longer along a slope: with a rise of 0.6 the way is 4 *
        // 1.166, or about 4.66 m.
        return 4 * MathF.Sqrt(1 + rise * rise) / (Clock.time - from);
    }

    [Theory]
    [MemberData(nameof(Levels), 16)]
    public void No_level_has_a_free_lane(int level)
    {
        // The constructor has opened level 5 already, which has to be closed first.
        Leave();
        Open("drawballway", level);
        host.Step(2);
        const float Ball = 1, OnRoad = 1.2f, Body = 1.7f;
        float[] heights = [.. LevelEnter.Instance.GetComponentsInChildren<Obstacle>().Select(one => one.transform.position.y)];
        // Tries straight roads a quarter of a metre apart. On a road at 4 the ball's centre is at
        // 5.2, so an obstacle has to stand between 2.5 and 7.9 to be in its way.
        for (float road = 0; road <= LinePainter.Highest; road += 0.25f)
            Assert.True(heights.Any(one => Math.Abs(one - road - OnRoad) < Ball + Body), "nothing stands above a straight road at " + road + " m");
    }

    [Fact]
    public void The_card_at_the_end_shows_the_stars()
    {
        Star[] stars = FindObjects<Star>();
        LevelEnter.Instance.CheckGameStart();
        Stars all = LevelEnter.Instance.GetComponent<Stars>();
        all.Take(stars[0]);
        all.Take(stars[1]);
        LevelEnter.Instance.WinGame();
        // The card counts the stars taken against those that the level had at its start, which is
        // why they are collected before the win.
        Until("the card", () => FindObjects<Label>().Any(label => label.text == "2 / " + stars.Length), 300);
    }

    [Fact]
    public void A_finger_above_the_highest_road_or_below_the_sea_draws_on()
    {
        static Vector2 OnScreen(float x, float y) => Camera.main.WorldToScreenPoint(new Vector3(x, y, 0));
        hand.Press(OnScreen(-2, 7), after: 2);
        hand.Move(OnScreen(8, 20), after: 2);
        LinePainter drawn = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        // Far above the highest road: the point is held at the limit, and the stroke must not
        // break off.
        hand.Move(OnScreen(14, 40), after: 2);
        Assert.True(drawn.enabledDrawing);
        Assert.Equal(LinePainter.Highest, drawn.GetComponent<LineRenderer>().points[^1].y, 0.1f);
        // Below zero the height is held at 0 in the same way.
        hand.Move(OnScreen(14, -2), after: 2);
        Assert.Equal(0, drawn.GetComponent<LineRenderer>().points[^1].y, 0.1f);
    }

    /// <summary>
    /// A length of 0 presses and moves on the spot, which is the mere touch. Of the strokes 4 m
    /// long, those at heights 7, 10 and 12 start the ball, and the one at 16 is too far off.
    /// </summary>
    [Theory]
    [InlineData(-2, 7, 0, false)]
    [InlineData(-2, 7, 4, true)]
    [InlineData(0, 10, 4, true)]
    [InlineData(-2, 12, 4, true)]
    [InlineData(-2, 16, 4, false)]
    [InlineData(12, 7, 4, true)]
    public void A_stroke_near_the_ball_starts_it_and_no_mere_touch(float x, float y, float length, bool isStarted)
    {
        // The parameter hides the theory's x, while y is the theory's own, so both ends of the
        // stroke lie at one height.
        Vector2 OnScreen(float x) => Camera.main.WorldToScreenPoint(new Vector3(x, y, 0));
        (Vector2 from, Vector2 to) = (OnScreen(x), OnScreen(x + length));
        hand.Press(from, after: 2);
        hand.Move(to, after: 2);
        // The ball starts while the finger is still down; lifting it later must change nothing
        // either way.
        Assert.Equal(isStarted, LevelEnter.Instance.BattleState == LevelEnter.EBattleState.Battling);
        hand.Lift(to, after: 2);
        Assert.Equal(isStarted, LevelEnter.Instance.BattleState == LevelEnter.EBattleState.Battling);
    }

    [Fact]
    public void Levels_beyond_the_table_repeat_it()
    {
        Assert.Equal(5, LevelEnter.GetLevelSI(5).Id);
        Assert.Equal(16, LevelEnter.GetLevelSI(16).Id);
        Assert.Equal(1, LevelEnter.GetLevelSI(17).Id);
        // As many obstacles as the level's bands ask for.
        LevelStaticItem level = LevelEnter.GetLevelSI(5);
        Obstacle[] placed = LevelEnter.Instance.GetComponentsInChildren<Obstacle>();
        // Adds up what each band asks for. The obstacles stand at random places, so only their
        // number and the zone along x can be checked.
        Assert.Equal(Enumerable.Range(0, level.GetObstacleNumCount()).Sum(level.GetObstacleNum), placed.Length);
        Assert.All(placed, one => Assert.InRange(one.transform.position.x, level.GetXAxisZone(0), level.GetXAxisZone(1)));
    }
}
