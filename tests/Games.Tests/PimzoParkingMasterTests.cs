/*
 * Plays the parking game by drawing lines with a simulated finger, along which the cars then drive
 * to their spots. Draw takes a way written in map cells, OnScreen turns each cell into a screen
 * point, and the host is stepped until cars arrive, crash or come back. Results are read from the
 * game's own objects: the points of a line, the places of cars, the number of spots taken and the
 * state. OnScreen needs the main camera, so a level must be open before anything is drawn.
 */
using System.Globalization;
using PimzoParkingMaster;
using vusk;
using Entry = PimzoParkingMaster.PimzoParkingMasterEnter;

namespace Games.Tests;

public class PimzoParkingMasterTests : ClientTest
{
    void Open(int level)
    {
        Open("pimzoparkingmaster", level);
        host.Step(5);
    }

    /// <summary>Where a cell of the level's map is seen: "9 1.5" is row 9, between columns 1 and 2.</summary>
    static Vector2 OnScreen(string cell)
    {
        // The invariant culture reads "1.5" the same on a machine that writes decimals with a
        // comma.
        float[] place = [.. cell.Split(' ').Select(v => float.Parse(v, CultureInfo.InvariantCulture))];
        // Rows count away from the far side and columns to the right, 0.95 units each, with column
        // 3.5 at x 0. "9 1.5" becomes x (1.5 - 3.5) * 0.95 = -1.9 and z 0.7 + (5.5 - 9) * 0.95 =
        // -2.625.
        return Camera.main.WorldToScreenPoint(new Vector3((place[1] - 3.5f) * 0.95f, 0, 0.7f + (5.5f - place[0]) * 0.95f));
    }

    /// <summary>The finger glides along the cells, never quite straight.</summary>
    void Draw(string way, Random random, bool lifts = true)
    {
        Vector2[] points = [.. way.Split(", ").Select(OnScreen)];
        hand.Press(points[0], after: 1);
        // Pairs each point with the next, so "a, b, c" is drawn as a to b and b to c.
        foreach ((Vector2 from, Vector2 to) in points.Zip(points.Skip(1)))
        {
            // Moves about 24 pixels a frame: a stretch of 100 pixels takes 4 moves of 25. At least
            // one step is made, or two points close together would be skipped.
            int steps = Math.Max(1, (int)(Vector2.Distance(from, to) / 24));
            for (int i = 1; i <= steps; i++)
            {
                var shake = new Vector2(random.Next(-8, 9), random.Next(-8, 9));
                hand.Move(Vector2.Lerp(from, to, (float)i / steps) + shake, after: 1);
            }
        }
        // The finger lifts exactly on the last point, without shake. When lifts is false it stays
        // down, and the caller decides what follows.
        if (lifts) hand.Lift(points[^1], after: 1);
    }

    /// <summary>
    /// Winning strokes by level, each a list of "row column" points, drawn in the order given.
    /// Tests further down reuse those of levels 1, 3 and 4, so a change here reaches them too.
    /// </summary>
    static readonly Dictionary<int, string[]> answers = new()
    {
        [1] = ["9 1.5, 9 6.5, 4.5 6.6, 1 6, 1 1.5"],
        [2] = ["10 1, 9.3 5.9, 7.5 6.3, 6 5, 6 2, 5 0.6, 2.6 0.8, 1.5 5"],
        [3] = ["10 2, 6 0.9, 5 0.9, 1.5 2", "10 5, 6 6.1, 5 6.1, 1.5 5"],
        [4] = ["9 1, 5 1, 2.5 6, 1.5 6", "9 6, 9.5 3, 7 1, 1.5 1"],
        [5] = ["9 1, 7 3.4, 3 3.4, 0.5 1", "9 6, 7.2 6.5, 7.8 3.5, 7.2 6, 6.5 4, 3 4, 0.5 6"],
        [6] = ["5 0.5, 7 1, 8.5 1.5, 8.5 5, 7 6.6, 3 6.5, 1 5, 1 1.5", "5 4.5, 4 6, 6 6.8, 8 6.8, 10 5.5"],
        [7] = ["10 1, 7.5 1, 5.6 3, 5.6 5, 2.5 5.8, 0.5 5", "10 4, 7.8 5.4, 9.6 5.5, 7.6 5, 6 2, 0.5 2", "10 7, 8 7, 5.5 7"],
        [8] = ["8 1, 0.5 1", "8 6, 6 3, 5.2 1.6, 3 1.6, 0.5 6"],
        [9] = ["10 1, 8.7 3.5, 3.4 3.5, 1 5.5", "10 6, 10 7.2, 8.6 7, 8.6 5, 8.5 6.6, 2.7 6.6, 2.4 3, 1 1.5"],
        [10] = ["10 4, 7 3, 2.5 1, 0.5 1", "10 6, 7 4.6, 3 3, 0.5 3", "10 2, 8.4 1.5, 10 0.4, 8 0.6, 7.5 3, 5 4.5, 2.5 5, 0.5 5"],
        [11] = ["10 2, 1 2", "6 0.5, 6 3, 8 3.2, 8 3.8, 6 3.8, 6 6.5", "0.5 5, 10.5 5"],
        [12] = ["10 2, 0.5 2", "3 0.5, 1.2 0.6, 0.6 3.5, 2.5 3.4, 3 6.5", "0.5 5, 10 5", "8 6.5, 8.5 5, 9.5 4.2, 8.5 3.2, 8 0.5"],
        [13] = ["10 2, 6.5 3, 5.2 4.5, 3 4.5, 0.5 5", "10 5, 8 4.6, 8.4 6.6, 7.4 4, 4 1, 0.5 1"],
        [14] = ["9.5 7, 5.7 6.7, 5.7 1, 5 0.6, 1.5 0", "9.5 0, 5 0.3, 4.3 1.6, 4.3 6.4, 1.5 7"],
        [15] = ["10 1, 8 1, 7 1, 7 3.4, 2.6 3.4, 0.5 3", "10 4, 3 3.6, 0.5 6", "10 6, 8 6, 6 7, 8 5, 6.5 3.5, 3 3.5, 2.4 1, 0.5 1"],
        [16] = ["10.5 1, 8.4 2, 3 4, 0.5 6", "10.5 6, 8.4 6, 9 3, 8 3.4, 3 3, 0.5 1", "4 0.5, 5.5 2, 7 0.6", "7 6.5, 5.5 5.2, 4 6.4"],
        [17] = ["10.5 1, 5 0.6, 2 1, 2 6, 0.5 7", "10.5 4, 8.8 3.4, 8.6 1, 5.2 0.7, 5 3.5", "10.5 7, 6 7.2, 8.8 6.2, 8.8 1, 5 0.6, 0.5 1"],
        [18] = ["10.5 1, 8.8 2, 8.8 5, 8.4 3.5, 6 3.5, 6 6, 5.4 3.5, 3 3.5, 0.5 6", "10.5 6, 7 5.4, 5 3.6, 2 3.5, 0.5 1"],
    };

    [Fact]
    public void A_shaky_hand_wins()
    {
        var lost = new List<string>();
        foreach ((int level, string[] ways) in answers)
        {
            var random = new Random(level);
            Open(level);
            foreach (string way in ways) Draw(way, random);
            Until("the end", () => Entry.Instance.State() != GAME_STATE.PLAYING, 400);
            // Losses are gathered instead of asserted at once, so one run names them all. The
            // count has to be read before Leave.
            if (Entry.Instance.State() != GAME_STATE.FINISH) lost.Add(level + " with " + FindObject<GameManager>().count + " spots taken");
            Leave();
            host.Step(3);
        }
        Assert.Empty(lost);
    }

    /// <summary>
    /// Finds a car by its class, since each has its own, such as Car1 and Car2. It searches at each
    /// call, so nothing found in an earlier level is held on to.
    /// </summary>
    static T Car<T>() where T : PathCar => FindObject<T>();

    /// <summary>Up against the crayons the line stops. From its end it goes on, round them, and another touch stops no car.</summary>
    [Fact]
    public void A_line_ends_where_something_lies_and_can_be_drawn_on()
    {
        var random = new Random(1);
        Open(1);
        Vector3 start = Car<Car1>().transform.position;
        Draw("9 1.5, 1 1.5", random);
        // The finger went on to row 1, at z 4.975, but the line must end at z 0 to 1.2, which is
        // roughly between rows 6.2 and 5.
        Assert.InRange(Car<Car1>().linePoints[^1].z, 0, 1.2f);
        // Its nose is ahead of the line's end, so it bumps into them.
        host.Step(120);
        // After the bump the car must stand exactly where it began, not merely near it.
        Assert.Equal(start, Car<Car1>().transform.position);

        Draw("9 1.5, 9 5", random);
        // Starts at 9 5, where the stroke before ended, and so extends that line instead of
        // beginning at the car.
        Draw("9 5, 9 6.5, 4 6.6, 1 6, 1 1.5", random);
        host.Step(10);
        // Touches an empty place while the car is driving; the win below shows that it drove on.
        Draw("11 4, 11 5", random);
        host.Step(200);
        Assert.Equal(GAME_STATE.FINISH, Entry.Instance.State());
    }

    [Fact]
    public void Cars_that_meet_come_back_after_two_seconds_or_with_the_next_line()
    {
        var random = new Random(1);
        Open(4);
        Vector3 start = Car<Car1>().transform.position, other = Car<Car2>().transform.position;
        // Draws two lines that cross, and lets 75 frames pass for the cars to meet. A body without
        // any freeze is the sign that the crash has happened.
        void Crash()
        {
            Draw("9 1, 8 1, 2 6", random);
            Draw("9 6, 8 6, 2 1", random);
            host.Step(75);
            Assert.Equal(Freeze.None, Car<Car1>().GetComponent<Body>().freeze);
        }

        Crash();
        // Nothing is touched here, so the return is due to time alone.
        host.Step(120);
        Assert.Equal((start, other), (Car<Car1>().transform.position, Car<Car2>().transform.position));
        Assert.Empty(Car<Car1>().car1pos);

        Crash();
        Draw(answers[4][0], random);
        // Drawing for the first car must bring the second one back as well, without the wait.
        Assert.Equal(other, Car<Car2>().transform.position);
        host.Step(150);
        // The return by time from this second crash falls due within these frames and must not
        // wipe the line drawn since.
        Assert.NotEmpty(Car<Car1>().car1pos);
        Assert.Equal(1, FindObject<GameManager>().count);
        Draw(answers[4][1], random);
        host.Step(250);
        Assert.Equal(GAME_STATE.FINISH, Entry.Instance.State());
    }

    [Fact]
    public void A_spot_counts_only_its_own_car()
    {
        Open(3);
        // Leads the first car to column 5, where the second car's answer for this level ends.
        Draw("10 2, 6 0.9, 4 0.9, 3.2 3, 2.1 5", new Random(1));
        host.Step(200);
        FinishPoint nearest = FindObjects<FinishPoint>().MinBy(spot => Vector3.Distance(spot.transform.position, Car<Car1>().transform.position));
        // Makes sure that the car really reached a spot; otherwise a count of 0 would prove
        // nothing.
        Assert.InRange(Vector3.Distance(nearest.transform.position, Car<Car1>().transform.position), 0, 0.8f);
        Assert.Equal(0, FindObject<GameManager>().count);
    }

    [Fact]
    public void No_finger_takes_a_car_away_while_it_cheers()
    {
        Open(1);
        Draw(answers[1][0], new Random(1));
        Until("the win", () => Entry.Instance.isWon);
        Vector3 parked = Car<Car1>().transform.position;
        // Begins where the car set out. A line accepted there could pull the car back to its
        // start, far more than the 1 unit allowed for its last movement.
        Draw("9 1.5, 9 3", new Random(1));
        Assert.InRange(Vector3.Distance(parked, Car<Car1>().transform.position), 0, 1);
    }

    /// <summary>The finger goes on from the end of a line whose car is about to bump into the crayons.</summary>
    [Fact]
    public void A_crash_ends_the_line_under_the_finger()
    {
        Open(1);
        Draw("9 1.5, 1 1.5", new Random(1));
        Vector3 end = Car<Car1>().linePoints[^1];
        hand.Press(Camera.main.WorldToScreenPoint(end));
        // The finger never lifts and creeps 0.02 units a frame, nearly 3 in all, before, during
        // and after the bump. The line must still be empty at the end, so these moves may not add
        // points to it once the crash has cleared it.
        for (int i = 0; i < 150; i++)
        {
            host.Step();
            hand.Move(Camera.main.WorldToScreenPoint(end + Vector3.right * (i * 0.02f)));
        }
        Assert.Empty(Car<Car1>().car1pos);
    }

    [Fact]
    public void A_quick_finger_draws_until_it_lifts()
    {
        Open(1);
        Draw("9 1.5, 9 3", new Random(1), lifts: false);
        hand.Lift(OnScreen("9 4"), after: 1);
        // Column 4 lies at x 0.475 and column 3, the last place the finger moved to, at -0.475.
        // The range therefore demands that the point of lifting joins the line.
        Assert.InRange(Car<Car1>().linePoints[^1].x, 0.3f, 0.6f);
    }

    [Fact]
    public void Signs_tell_that_all_set_out_together()
    {
        var random = new Random(1);
        // Signs gives a car's wait and go signs, in that order.
        Open(3);
        (bool, bool) Signs(PathCar car) => (car.wait.activeSelf, car.go.activeSelf);
        Draw(answers[3][0], random);
        host.Step(200);
        Assert.Equal((false, false), Signs(Car<Car1>()));
        // With the finger still down on the second line both cars must show wait; lifting it turns
        // both to go in the same moment.
        Draw(answers[3][1], random, lifts: false);
        Assert.Equal(((true, false), (true, false)), (Signs(Car<Car1>()), Signs(Car<Car2>())));
        hand.Lift(OnScreen("1 5"), after: 2);
        Assert.Equal(((false, true), (false, true)), (Signs(Car<Car1>()), Signs(Car<Car2>())));
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        scripts.Run("require('hub').play('pimzoparkingmaster', 99)");
        // Both are awaited, because the state alone would not tell why the game ended.
        Until("the loss", () => errors.Count > 0 && Entry.Instance.State() == GAME_STATE.FINISH);
        host.Step(5);
        Expect("There is no level 99");
    }
}
