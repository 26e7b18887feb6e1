/*
 * Plays the car park through simulated touches and frames and checks cars, coins and game state.
 * Most tests open a level, swipe cars or call the entry object's methods directly, and step the
 * host before they read the result. OnScreen turns places in the yard into touch points, while
 * IsFree asks physics for a clear way, so SendOff can empty a yard without a stored solution. The
 * yard is read through static members of LevelObjectsSpawner, which outlive a single test. The
 * theories on Grid and Reward only calculate and open no level.
 */
using PimzoParkInc;
using vusk;

namespace Games.Tests;

/// <summary>A car park in which each car is in another's way.</summary>
public class PimzoParkIncTests : ClientTest
{
    /// <summary>
    /// Evaluated at each use, so it follows the spawner after a reset or a departure. Loops that
    /// swipe work on an array taken beforehand, because a swipe runs frames in which cars may leave
    /// the list.
    /// </summary>
    static List<MovableController> cars => LevelObjectsSpawner.movables;

    /// <summary>The next test would take this yard for its own.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    /// <summary>
    /// Returns only once the yard accepts touches, so a caller may swipe at once.
    /// </summary>
    void Open(int level)
    {
        Open("pimzoparkinc", level);
        Until("the first touch", () => UITouchHandler.Enabled);
    }

    /// <summary>
    /// Aims half a unit above the car's position, the height at which IsFree sweeps too. The depth
    /// of the screen point is lost in the conversion to Vector2.
    /// </summary>
    static Vector2 OnScreen(Vector3 place) => CameraController.MainCamera.WorldToScreenPoint(place + Vector3.up * 0.5f);

    /// <summary>A quick flick on the car, never quite straight.</summary>
    void Swipe(MovableController car, Vector3 way, Random random)
    {
        // The upper bound is exclusive, so each axis gets -12 to 11 pixels. Added at the start and
        // taken away at the end, the shake counts twice: (10, -5) bends the swipe by (-20, 10).
        Vector2 shake = new(random.Next(-12, 12), random.Next(-12, 12));
        Drag(OnScreen(car.Position) + shake, OnScreen(car.Position + way * 2) - shake, frames: 1);
    }

    /// <summary>
    /// Sweeps a small box from the car along the way and ignores the car's own colliders. An
    /// obstacle has no MovableController above it, so the lookup gives null, which differs from the
    /// car and blocks the way as another car does. A short reach asks only whether something stands
    /// right beside it.
    /// </summary>
    static bool IsFree(MovableController car, Vector3 way, float reach = 20) =>
        !Physics.SweepAll(Probe.Box(car.Position + Vector3.up * 0.5f, new Vector3(0.3f, 0.2f, 0.3f)), way, reach, 1 << UITouchHandler.CarLayer | 1 << UITouchHandler.ObstacleLayer, triggers: false)
            .Any(hit => hit.collider.GetComponentInParent<MovableController>() != car);

    void EmptyYard(Random random)
    {
        // SendOff stops as soon as the game is won, which may be before the state changes, so the
        // end is awaited separately.
        SendOff(random);
        Until("the end", () => state != GAME_STATE.PLAYING, 600);
    }

    /// <summary>Whatever has a free way goes; where nothing has, cars are pushed about until something does. The last ones still drive.</summary>
    void SendOff(Random random)
    {
        // The step belongs to the loop header, so a continue still lets a frame pass. The limit of
        // 6000 ends a yard that cannot be solved.
        for (int frames = 0; frames < 6000 && !PimzoParkIncEnter.Instance.isWon; frames++, host.Step())
        {
            // One swipe at most in 15 rounds, at 0, 15, 30 and so on, which gives cars time to
            // drive or bump before the next choice.
            if (frames % 15 > 0) continue;
            MovableController[] waiting = [.. cars.Where(car => !car.IsFinishing && car.IsInteractable)];
            var moves = waiting.SelectMany(car => new[] { (car, way: car.transform.forward), (car, way: -car.transform.forward) }).ToArray();
            // With no free way this yields the default pair, whose car is null; the next two lines
            // rely on that.
            var (chosen, direction) = moves.FirstOrDefault(move => IsFree(move.car, move.way));
            // A random push is made only when no car is leaving or busy, since one on its way out
            // may open a way by itself. An empty yard also has equal counts (0 and 0), so the
            // check on moves.Length keeps the index from running out of range.
            if (chosen == null && cars.Count == waiting.Length && moves.Length > 0) (chosen, direction) = moves[random.Next(moves.Length)];
            if (chosen == null) continue;
            Swipe(chosen, direction, random);
        }
    }

    [Theory]
    // Bollards; a knot that somebody must make room in; everything at once.
    [InlineData(8)]
    [InlineData(10)]
    [InlineData(17)]
    public void A_shaky_hand_empties_the_yard(int level)
    {
        Open(level);
        // The level is the seed, so a failing run can be repeated with the same swipes.
        EmptyYard(new Random(level));
        Assert.Equal(GAME_STATE.FINISH, state);
        // FINISH is reached by losing too; only the first argument tells that the yard was won.
        Assert.Equal(true, PimzoParkIncEnter.Instance.finishArgs[0]);
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        scripts.Run("require('hub').play('pimzoparkinc', 99)");
        Until("the loss", () => errors.Count > 0 && state == GAME_STATE.FINISH);
        Expect("There is no level 99");
        host.Step(5);
    }

    [Fact]
    public void Cars_that_come_while_the_game_is_hidden_are_there_when_it_is_shown_again()
    {
        Open(2);
        PimzoParkIncEnter.Instance.Reset();
        host.Step(5);
        PimzoParkIncEnter.Instance.Suspend();
        // The cars' arrival has only begun after five frames; the rest of it falls into the time
        // in which the game is hidden.
        host.Step(200);
        Assert.Equal(GAME_STATE.SUSPEND, state);
        PimzoParkIncEnter.Instance.Resume();
        // No frame passes after Resume, so touches, number and full size of the cars must be right
        // the moment it returns.
        Assert.True(UITouchHandler.Enabled && cars.Count == 5 && cars.All(car => car.transform.localScale == Vector3.one));
        PimzoParkIncEnter.Instance.Suspend();
        PimzoParkIncEnter.Instance.Reset();
        // Reset was called on a hidden game without Resume, so it must bring the camera back by
        // itself.
        Assert.True(CameraController.MainCamera.gameObject.activeInHierarchy);
        host.Step(200);
        EmptyYard(new Random(1));
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void A_level_that_is_over_begins_anew_and_time_runs()
    {
        Open(4);
        (int many, int tubs) = (cars.Count, LevelObjectsSpawner.obstacles.Count);
        GameController.SkipLevel();
        Assert.Equal(GAME_STATE.FINISH, state);
        host.Step(10);
        // Pausing first shows that Reset sets time going again: without it the cars would not be
        // full size and touches not enabled after 90 frames.
        PimzoParkIncEnter.Instance.Pause();
        PimzoParkIncEnter.Instance.Reset();
        host.Step(90);
        // Equal counts show that the old yard leaves nothing behind in the lists and that nothing
        // is missing from the new one.
        Assert.Equal((many, tubs, true), (cars.Count, LevelObjectsSpawner.obstacles.Count, UITouchHandler.Enabled));
        Assert.All(cars, car => Assert.True(car.gameObject.activeSelf && car.transform.localScale == Vector3.one));
        // What was told before counts no more.
        PimzoParkIncEnter.Instance.Fail();
        // Null rules out both a result left from before the Reset and one from the Fail just
        // called.
        Assert.Null(PimzoParkIncEnter.Instance.finishArgs);
    }

    [Fact]
    public void A_yard_that_was_given_up_brings_no_coins_and_takes_no_swipe()
    {
        Open(2);
        int coins = GameController.CoinsCount;
        SendOff(new Random(1));
        // SendOff returns at the win while the last cars may still be driving. Giving up at that
        // moment must hold back the coins, though the cars still leave the yard.
        PimzoParkIncEnter.Instance.Fail();
        host.Step(300);
        Assert.Equal((0, coins), (cars.Count, GameController.CoinsCount));

        PimzoParkIncEnter.Instance.Reset();
        host.Step(90);
        PimzoParkIncEnter.Instance.Fail();
        foreach (MovableController car in cars.ToArray()) Swipe(car, car.transform.forward, new Random(1));
        Assert.DoesNotContain(cars, car => car.IsFinishing);
    }

    [Fact]
    public void A_yard_that_is_opened_over_another_one_stands_alone()
    {
        Open(2);
        PimzoParkIncEnter game = PimzoParkIncEnter.Instance;
        // Opens the second level on the same running instance, with no Leave in between.
        game.Open(3, game.loader, game.messager);
        host.Step(90);
        Assert.Single(FindObjects<EnvironmentController>());
        // A car left over from the first yard would be found in the scene but not in the spawner's
        // list.
        Assert.Equal(cars.Count, FindObjects<MovableController>().Length);
    }

    [Fact]
    public void A_finger_that_was_down_when_the_yard_began_anew_moves_no_car()
    {
        Open(2);
        Vector3[] places = [.. cars.Select(car => car.Position)];
        hand.Press(OnScreen(cars[0].Position), after: 1);
        // The finger stays down through the Reset, and its later move must not be taken as the
        // rest of a swipe. Comparing places also requires that the new yard lists its cars in the
        // same order.
        PimzoParkIncEnter.Instance.Reset();
        host.Step(150);
        hand.Move(new Vector2(10, 10), after: 10);
        Assert.Equal(places, cars.Select(car => car.Position));
    }

    /// <summary>Also in the very frame in which the car hits something.</summary>
    [Fact]
    public void A_swipe_counts_whenever_it_comes()
    {
        Open(15);
        // Picks a car hemmed in at both ends, so that a swipe either way ends in a bump and the
        // car stays near its place.
        MovableController car = cars.First(c => !IsFree(c, c.transform.forward, c.Length / 2f) && !IsFree(c, -c.transform.forward, c.Length / 2f));
        (Vector3 place, Vector3 way) = (car.Position, car.transform.forward);
        var ignored = new List<int>();
        // The second swipe follows 0 to 14 frames after the first, which covers the moment of the
        // impact. Gaps that fail are collected, so one run names them all.
        for (int apart = 0; apart < 15; apart++)
        {
            Swipe(car, way, new Random(1));
            host.Step(apart);
            Swipe(car, -way, new Random(1));
            float back = 0;
            // Takes the farthest point reached against the first way, because the car bounces back
            // and its final place would show nothing. From z 5 to 4.7 with way (0, 0, 1) gives
            // 0.3, which counts as a move.
            for (int i = 0; i < 40; i++, host.Step()) back = MathF.Max(back, Vector3.Dot(place - car.Position, way));
            if (back < 0.1f) ignored.Add(apart);
        }
        Assert.Empty(ignored);
    }

    [Fact]
    public void A_car_that_another_one_catches_up_with_drives_on()
    {
        Open(6);
        (MovableController behind, MovableController ahead) = (cars[1], cars[2]);
        foreach (MovableController car in cars.Where(car => car != behind && car != ahead)) car.gameObject.SetActive(false);
        (behind.transform.position, ahead.transform.position) = (new Vector3(1, 0, 7.5f), new Vector3(4, 0, 7.5f));
        // The rear car starts at x 1 and gets 12 frames of lead on the one at x 4, so that it
        // closes up before the front one has left.
        behind.TryMove(Vector2.left);
        host.Step(12);
        ahead.TryMove(Vector2.left);
        Until("its way out", () => ahead.IsFinishing, 60);
    }

    [Theory]
    // Turned round just before it hits the first one, and hit by the third; close behind one that was thrown back.
    [InlineData(3, 4.75f, 6.65f, " +-", "3 5 7")]
    [InlineData(3.85f, 5, 8, "+  ", "3 5 8")]
    public void No_car_bumps_back_into_another_one(float first, float second, float third, string swipes, string places)
    {
        Open(23);
        // Takes three cars one cell wide and two long that stand along z; angles of 90 and -90
        // leave a remainder and drop out. Being two cells long, they fit nose to tail with centres
        // 2 apart, as in "3 5 7".
        MovableController[] row = [.. cars.Where(car => car.Data.movableObject.size is { firstValue: 1, secondValue: 2 } && car.Data.angle % 180 == 0).Take(3)];
        foreach (MovableController car in cars.Except(row)) car.gameObject.SetActive(false);
        cars.RemoveAll(car => !row.Contains(car));
        foreach ((MovableController car, float place) in row.Zip([first, second, third])) car.transform.position = new Vector3(4.5f, 0, place);
        // A plus drives towards greater z. In the second case the car at 3.85 runs into the one at
        // 5 and must settle at 3.
        foreach ((MovableController car, char way) in row.Zip(swipes))
            if (way != ' ') car.TryMove(way == '+' ? Vector2.down : Vector2.up);
        host.Step(60);
        Assert.Equal(places, string.Join(' ', row.Select(car => MathF.Round(car.Position.z, 2))));
    }

    [Fact]
    public void A_car_bumps_back_into_its_cell_and_one_that_leaves_takes_no_swipe()
    {
        Open(2);
        foreach ((MovableController car, Vector3 way) in cars.SelectMany(car => new[] { (car, car.transform.forward), (car, -car.transform.forward) }).ToArray())
        {
            // A car with a free way would leave the yard instead of bumping.
            if (IsFree(car, way)) continue;
            Vector3 place = car.Position;
            Swipe(car, way, new Random(1));
            host.Step(60);
            Vector3 moved = car.Position - place;
            // The car may end in another cell, but its shift must be whole cells: 1.0004 passes,
            // 0.5 does not.
            Assert.InRange(Vector3.Distance(moved, new Vector3(MathF.Round(moved.x), 0, MathF.Round(moved.z))), 0, 0.001f);
        }
        (MovableController free, Vector3 out_) = cars.SelectMany(car => new[] { (car, car.transform.forward), (car, -car.transform.forward) }).First(move => IsFree(move.car, move.Item2));
        Swipe(free, out_, new Random(1));
        Until("its way out", () => free.IsFinishing, 60);
        Assert.True(free.IsFinishing && !free.TryMove(new Vector2(100, 100)));
        host.Step(200);
        Assert.DoesNotContain(free, cars);
    }

    /// <summary>
    /// Column 2 and row 1 of 7, with rows counted from the far side, put the nose cell's centre at
    /// x 2.5 and z 7 - 1 - 0.5 = 5.5. A car two cells long has its middle half a cell behind that:
    /// at angle 0 it looks along z, hence 2.5 5, and at 90 along x, hence 2 5.5.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 1, "2.5 5")]
    [InlineData(90, 2, 1, "2 5.5")]
    [InlineData(180, 2, 1, "2.5 6")]
    [InlineData(-90, 2, 1, "3 5.5")]
    public void A_car_stands_behind_the_cell_of_its_nose(int angle, int column, int row, string place)
    {
        Vector3 at = PimzoParkInc.Grid.Place(new DuoInt(1, 2), new DuoInt(column, row), angle, new DuoInt(6, 7));
        Assert.Equal(place, at.x.ToString("0.##") + " " + at.z.ToString("0.##"));
    }

    /// <summary>
    /// The way driven is cut to whole cells with a small allowance: 0.9 still counts as 1, but 0.8
    /// falls back to 0. Plain rounding would make 1 of 0.8 and push the car into what it hit.
    /// </summary>
    [Theory]
    [InlineData(0.8f, 0)]
    [InlineData(0.9f, 1)]
    [InlineData(2.2f, 2)]
    public void What_hits_something_settles_a_little_behind(float driven, float settled) =>
        Assert.Equal(new Vector3(2.5f + settled, 0, 1.5f), PimzoParkInc.Grid.Snap(new Vector3(2.5f + driven, 0, 1.5f), new Vector3(0.5f, 0, 0.5f), Vector3.right));

    /// <summary>
    /// From 3 to 15 cars the reward grows by 30 at either level, and level 1 pays 3 more than level
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 42)]
    [InlineData(3, 1, 45)]
    [InlineData(10, 0, 60)]
    [InlineData(15, 0, 72)]
    [InlineData(15, 1, 75)]
    public void More_cars_bring_more_coins(int cars, int level, int coins) => Assert.Equal(coins, GameController.Reward(cars, level));
}
