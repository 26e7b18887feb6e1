/*
 * Plays the race in which a runner changes rides to suit the road. Some tests play whole levels
 * through Play, with a ChangelingRacer or fixed presses as the hand. Others open the game, replace
 * the road with Lay, put a ride on it with Ride and watch it frame by frame. All of them reach the
 * running game through WorldManager.Instance, so a game must be open before Lay or Ride is called.
 */
using TransRun;
using vusk;
using static TransRun.GameDefine;

namespace Games.Tests;

public class TransRunTests : ClientTest
{
    /// <summary>
    /// Looked up at each use, not kept, because a test may open the game several times.
    /// </summary>
    WorldManager world => WorldManager.Instance;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // xunit makes a new instance of the class for each test case and disposes it afterwards,
        // so this runs after every one.
        Leave();
        base.Dispose();
    }

    [Theory, MemberData(nameof(Levels), 20)]
    public void Whoever_changes_in_time_wins(int level)
    {
        // Only level 1 is recorded. The check below also demands exactly one end piece, at height
        // 0, so the ups and downs of a level's road must cancel out.
        Assert.True(Play("transrun", level, new ChangelingRacer(hand, host).Move, level == 1 ? "transrun-win" : null, seconds: 60));
        // The confetti flies at the height of the start.
        Assert.Equal(0, FindObjects<RoadItem>().Single(item => item.CurRoadType == ERoadType.End).transform.position.y, 0.01f);
    }

    [Theory, MemberData(nameof(Levels), 2)]
    public void The_first_levels_wait_for_whoever_still_has_to_look(int level)
    {
        // The late racer has to win with each of three lucks, and gets 90 seconds instead of 60.
        for (int luck = 1; luck <= 3; luck++) Assert.True(Play("transrun", level, new ChangelingRacer(hand, host, late: 90).Move, luck: luck, seconds: 90));
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8), InlineData(12), InlineData(15), InlineData(19)]
    public void Neither_idle_hands_nor_one_ride_nor_hasty_fingers_win(int level)
    {
        var racer = new ChangelingRacer(hand, host);
        // Assert.False does not accept null either, so a play that ends undecided fails here: the
        // race must really be lost within the 90 seconds.
        Assert.False(Play("transrun", level, () =>
        {
            racer.Start();
            host.Step();
        }, level == 1 ? "transrun-loss" : null, seconds: 90));
        // Read after the first play, when the level's buttons are there, and copied, so that the
        // plays below don't depend on the buttons of the moment.
        EPlayerType[] offered = [.. InGameUI.Instance.ChangeTypeArr];
        foreach (EPlayerType ride in offered)
            Assert.False(Play("transrun", level, () =>
            {
                racer.Start();
                // There may be no player yet. The button is pressed only while he has another
                // ride, and looking again every ten frames brings him back to it if he loses it.
                if (world.Player != null && world.Player.CurPlayerType != ride) racer.Press(ride);
                host.Step(10);
            }, seconds: 90), ride + " alone wins");
        int presses = 0;
        Assert.False(Play("transrun", level, () =>
        {
            racer.Start();
            // Goes round the offered rides without looking at the road: with three of them 0, 1,
            // 2, 0 and so on, one every 28 frames.
            racer.Press(offered[presses++ % offered.Length]);
            host.Step(28);
        }, seconds: 90));
    }

    /// <summary>Opened on top of the walls it is the fastest of all, but the stairs after them are not for it.</summary>
    [Fact]
    public void A_glider_does_not_win_by_itself()
    {
        var racer = new ChangelingRacer(hand, host);
        int frame = 0;
        Assert.False(Play("transrun", 7, () =>
        {
            // Each call lasts one step, so these numbers are frames of the play. They are tuned to
            // the level's road and the rides' speeds; whoever changes those has to find the
            // moments anew.
            if (frame == 30) racer.Press(EPlayerType.Car);
            if (frame == 145) racer.Press(EPlayerType.Run);
            if (frame == 575) racer.Press(EPlayerType.Wing);
            frame++;
            host.Step();
        }, seconds: 90));
    }

    /// <summary>
    /// Step and block may come in either order, and a missing block is -1 because 0 is a block too.
    /// What can't be read falls back by itself: "4++2" keeps its road 4 with step 0, and "x"
    /// becomes road 0.
    /// </summary>
    [Theory]
    [InlineData("0", 0, 0, -1)]
    [InlineData("3+2", 3, 2, -1)]
    [InlineData("1-1#5", 1, -1, 5)]
    [InlineData("0#0", 0, 0, 0)]
    [InlineData("7#2-4", 7, -4, 2)]
    [InlineData("4++2", 4, 0, -1)]
    [InlineData("x", 0, 0, -1)]
    public void A_piece_of_road_is_a_number_with_a_step_and_a_block(string entry, int road, int step, int block)
    {
        RoadManager.ParseRoadInfo(entry, out int roadId, out int offsetHeight, out int blockId);
        Assert.Equal((road, step, block), (roadId, offsetHeight, blockId));
    }

    void Lay(string road)
    {
        // The level's own road has to go first, or the new pieces would be added to it.
        world.RoadMgr.ClearAllRoads();
        world.RoadMgr.CreateRoadByLevelData(new LevelStaticItem { m_roadInfo = road });
    }

    /// <summary>From where to where each ground of the plain pieces reaches.</summary>
    string Runs() => string.Join(" ", world.RoadMgr.GetComponentsInChildren<RoadItem>().Select(item => item.GetComponent<BoxCollider>())
        .Where(box => box != null && box.enabled && !box.isTrigger).Select(box => box.transform.position.z + "-" + (box.transform.position.z + box.size.z)));

    /// <summary>The start and plain pieces are 12 metres long, a pool is 26.</summary>
    [Theory]
    [InlineData("", "0-12", 12, 0)]
    [InlineData("0,0,0", "0-48", 48, 0)]
    [InlineData("0+1,0", "0-24 24-36", 36, 0)]
    [InlineData("0,4,0", "0-24 50-62", 62, 0)]
    [InlineData("0#0,77,1#0,2#0,4#0", "0-48", 74, 8)]
    public void Plain_pieces_of_one_height_lie_on_one_ground(string road, string runs, float length, int blocks)
    {
        Open("transrun");
        Lay(road);
        // With "0,4,0" the start and the first piece share the ground 0-24, the pool takes 24-50
        // without any, and the last piece has 50-62. A step counts from the next piece on, so
        // "0+1,0" breaks at 24. The 77 adds no length: 12 for the start, three times 12 and a pool
        // of 26 make 74.
        Assert.Equal((runs, blocks), (Runs(), FindObjects<BlockItem>().Length));
        // Half the length must be half the progress, which shows that the road knows its whole
        // length.
        Assert.Equal(0.5f, world.RoadMgr.ConvertRoadProgress(length / 2), 0.001f);
    }

    PlayerControl Ride(EPlayerType type, Vector3 at)
    {
        // The old ride goes back to the pool and is not destroyed, so the next one of its type may
        // be the same object. The tests that ride twice look for what such an object has kept from
        // before.
        PrefabPoolManager.Instance.Recycle(world.Player.gameObject);
        PlayerControl ride = world.CreatePlayer(EControlType.Player, type, at);
        ride.StartRun(0);
        return ride;
    }

    [Fact]
    public void A_glider_that_flew_once_hovers_over_water_in_its_next_ride()
    {
        Open("transrun");
        Lay("4,4");
        // The first pool begins at 12, so both gliders start above water, this one high up and the
        // next just over the surface.
        Ride(EPlayerType.Wing, new Vector3(0, 6, 14));
        host.Step(30);
        PlayerControl glider = Ride(EPlayerType.Wing, new Vector3(0, 0.6f, 14));
        host.Step(90);
        Assert.InRange(glider.BodyBounds.min.y, -0.6f, -0.1f);
    }

    [Fact]
    public void A_ride_that_has_been_at_the_end_arrives_there_again()
    {
        Open("transrun");
        Lay("0");
        Vector3 end = FindObjects<RoadItem>().Single(item => item.CurRoadType == ERoadType.End).transform.position + new Vector3(0, 0.6f, 1);
        // The second round is the one that matters: a car that still counted as arrived, or could
        // not arrive again, would show there.
        for (int i = 0; i < 2; i++)
        {
            PlayerControl car = Ride(EPlayerType.Car, end);
            Until("the end", () => car.IsComplete, 10);
        }
    }

    [Fact]
    public void A_boat_has_one_wake_and_only_on_water()
    {
        Open("transrun");
        Lay("4,0");
        // Starts two metres before the water, on the start piece, so that the boat enters the pool
        // by itself.
        PlayerControl boat = Ride(EPlayerType.Boat, new Vector3(0, 0.5f, 10));
        int Wakes() => FindObjects<Transform>().Count(t => t.name == "wake");
        Until("water", () => Wakes() > 0, 120);
        // Checks before each step and stops as soon as the boat is on plain road, so the wake has
        // to be gone in that very frame. A boat that never lands ends the loop after 600 frames
        // and fails below.
        for (int i = 0; i < 600 && boat.CurRoadType != ERoadType.Normal; i++, host.Step()) Assert.Equal(1, Wakes());
        Assert.Equal((ERoadType.Normal, 0), (boat.CurRoadType, Wakes()));
    }

    [Fact]
    public void A_race_begins_anew_at_any_moment_and_a_won_one_stays()
    {
        Open("transrun", 6);
        var racer = new ChangelingRacer(hand, host);
        // Each number is how long the race goes on before it is begun anew, from not at all to
        // well under way.
        foreach (int frames in new[] { 0, 3, 40, 47, 200, 330, 420 })
        {
            // Counts by the clock and not by calls, because one move may take several frames.
            for (int end = Clock.frameCount + frames; Clock.frameCount < end;) racer.Move();
            // In the middle of a change, too.
            world.ChangePlayerToOtherType(EControlType.Player, EPlayerType.Car);
            // Lets 3 frames pass after 3 and 2 after 47, and none in the other rounds, so the
            // change is cut off at different points.
            host.Step(frames % 5);
            scripts.Run("Native.Ostrel.Script.MiniGames.Reset(require('games').current)");
            host.Step(40);
            Assert.Equal((EGameState.Ready, 4, GAME_STATE.PLAYING), (world.CurGameState, FindObjects<PlayerControl>().Length, state));
            // The scale shows that a change which was cut off leaves no model half shrunk.
            Assert.All(FindObjects<PlayerControl>(), p => Assert.True(p.CurPlayerType == EPlayerType.Run && !p.IsRunning && p.GetComponentInChildren<Animator>().transform.localScale.x > 0.99f));
        }
        // None of the races that were broken off may have reported a win or a loss.
        Assert.Empty(told);
        Assert.True(Play("transrun", 1, new ChangelingRacer(hand, host).Move));
        // The same call as above, but after a win the race stays over instead of getting ready
        // again.
        scripts.Run("Native.Ostrel.Script.MiniGames.Reset(require('games').current)");
        Assert.Equal((EGameState.Over, GAME_STATE.PLAYING), (world.CurGameState, state));
    }

    [Theory]
    [InlineData("4,4", false)]
    [InlineData("4,0,0", true)]
    public void The_hand_sends_nobody_ashore_for_a_strip_of_sand(string road, bool asks)
    {
        Open("transrun");
        Tap(new Vector2(540, 900));
        Lay(road);
        PlayerControl boat = Ride(EPlayerType.Boat, new Vector3(-0.75f, 0, 28));
        bool hasAsked = false;
        // The first pool ends at 38, so the boat is watched until a metre beyond it. One frame in
        // which the hand is visible is enough for hasAsked.
        for (int i = 0; i < 900 && boat.transform.position.z < 39; i++, host.Step()) hasAsked |= InGameUI.Instance.mGuideGroup.alpha > 0;
        // Without this a boat that got stuck in the pool would pass as one that was not asked.
        Assert.InRange(boat.transform.position.z, 39, 40);
        Assert.Equal(asks, hasAsked);
    }

    [Fact]
    public void The_touch_that_starts_the_race_takes_the_ride_below_it()
    {
        Open("transrun", 3);
        host.Step();
        // The buttons are stored from the type with value 1 on, hence the minus one. A single tap
        // has to start the race and choose the ride.
        Tap(InGameUI.Instance.mChangeBtnArr[(int)EPlayerType.Plane - 1].transform.position, after: 30);
        Assert.Equal((EGameState.Battle, EPlayerType.Plane), (world.CurGameState, world.Player.CurPlayerType));
    }

    [Fact]
    public void The_end_shows_who_was_first_until_the_race_begins_anew()
    {
        Open("transrun");
        FinishView finish = world.GetComponentInChildren<FinishView>();
        // Kept from before the race, because beginning anew must bring the view back to this
        // place.
        Vector3 start = finish.transform.position;
        Tap(new Vector2(540, 900));
        // After the tap that starts the race nobody touches anything, so a rival is first.
        Until("a rival", () => world.First is not null, 3000);
        host.Step(100);
        Assert.True(finish.winner.activeSelf && finish.places.gameObject.activeSelf);
        Assert.Equal("4", finish.places.racers[0].GetComponentInChildren<Label>().text);
        scripts.Run("Native.Ostrel.Script.MiniGames.Reset(require('games').current)");
        host.Step(5);
        Assert.False(finish.winner.activeSelf || finish.places.gameObject.activeSelf);
        Assert.Equal((start, 1), (finish.transform.position, Clock.timeScale));
    }

    [Fact]
    public void Only_a_tap_beside_the_buttons_starts_the_race()
    {
        Open("transrun");
        Tap(InGameUI.Instance.mResetBtn.transform.position, after: 5);
        Assert.Equal(EGameState.Ready, world.CurGameState);
        Tap(new Vector2(540, 400), after: 5);
        Assert.Equal(EGameState.Battle, world.CurGameState);
        // A loss that comes from outside the race must be told exactly once and stop every racer.
        scripts.Run("Native.Ostrel.Script.MiniGames.Fail(require('games').current)");
        Assert.Equal(["False 51"], told);
        Assert.DoesNotContain(FindObjects<PlayerControl>(), p => p.IsRunning);
    }
}
