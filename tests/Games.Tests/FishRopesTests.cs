/*
 * Plays "fishropes" levels through the client with a simulated finger and reads the outcome from
 * Play, from told or from the referee's state. Swim opens a level and steps it until isResting
 * holds. Think then asks the puzzle made from the present state for a way to an end, and hands its
 * first step to Pull, which presses, drags, waits for the right moment and lifts. Other tests call
 * Pull with fixed places, or set numbers and positions themselves, and step the host to see what
 * follows. A level has to be open before a rope can be pulled.
 */
using RiveraDazo.Kits;
using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>The right rope at the right time leads him to the exit, or to a boss whom he can eat.</summary>
public class FishRopesTests : ClientTest
{
    const int Count = 12;

    /// <summary>
    /// Looked up at each use, so after a level begins anew this and player give the new objects; a
    /// test that needs the old fish must keep it in a local.
    /// </summary>
    static PRGameMgr referee => VorqGame.GetMgr<ZadeDudGameMgr>() as PRGameMgr;
    static PRBaseFish player => referee.player;
    /// <summary>
    /// Ropes count as ready when the round is not over and at least one peg is on. The null checks
    /// let loops poll this while a level is still being built.
    /// </summary>
    static bool isResting => referee != null && player != null && !referee.isProgressFinish && referee.nodeList.Exists(peg => peg.isOn);

    /// <summary>
    /// The fixed seed gives the same misses in each run, so a failure can be repeated.
    /// </summary>
    readonly System.Random chance = new(5);

    /// <summary>On the screen, as well as a hand hits it.</summary>
    Vector2 Near(Vector2 place)
    {
        // The miss is up to 25 pixels on either axis, since a number from 0 to 1 is shifted by
        // half and multiplied by 50.
        Vector2 point = VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(place);
        return point + new Vector2((float)chance.NextDouble() - 0.5f, (float)chance.NextDouble() - 0.5f) * 50;
    }

    /// <summary>
    /// Holds the rope over its goal until isTime says yes, asking once before each frame. After
    /// 1800 frames it lifts all the same, so a moment that does not come shows up in the caller's
    /// checks and not as a hang.
    /// </summary>
    void Pull(Vector2 from, Vector2 to, Func<bool> isTime = null)
    {
        hand.Press(Near(from));
        host.Step(2);
        Vector2 goal = Near(to);
        for (int i = 1; i <= 10; i++)
        {
            // The start is drawn anew at each step, so the path trembles, but the last step has a
            // share of 1 and lands exactly on goal.
            hand.Move(Vector2.Lerp(Near(from), goal, i / 10f));
            host.Step();
        }
        // Without isTime the comparison is null == false, which is not true, so the finger lifts
        // at once.
        for (int i = 0; i < 1800 && isTime?.Invoke() == false; i++) host.Step();
        hand.Lift();
        host.Step(2);
    }

    /// <summary>Looks for the shortest way to an end, and takes its first step.</summary>
    void Think(bool towardsWin)
    {
        // He may have set off or finished within these frames, so rest is asked for only after
        // them. Returning without a move is fine, because the callers think again.
        host.Step(20);
        if (!isResting) return;
        RopePuzzle puzzle = referee.Puzzle(out RopePuzzle.State now);
        // The search ends after 60000 states; the assertion below therefore also fails when an end
        // lies beyond that.
        RopePuzzle.State end = puzzle.Explore(now).Take(60000).FirstOrDefault(state => state.isWon == towardsWin);
        Assert.True(end is not null, "no way leads there any more; he is at " + now.player + " with " + now.fight);
        RopePuzzle.State next = end.Course().First();
        // The boss and the dead are left out of the timing. The list is fixed here, but the
        // positions are read in each frame of the wait, each fish standing at the puzzle point
        // nearest to it.
        PRBaseFish[] others = [.. referee.enemyList.Where(fish => fish.isAlive && fish != referee.boss)];
        Pull(puzzle.pegs[next.from], puzzle.pegs[next.to], () => puzzle.IsTime(next, [.. others.Select(fish => puzzle.points.MinBy(p => Vector2.Distance(p, fish.transform.position)))]));
    }

    void Swim(int level)
    {
        Open("fishropes", level);
        for (int i = 0; i < 1200 && !isResting; i++) host.Step();
        Assert.True(isResting, "his first swim does not end");
    }

    /// <summary>
    /// The whole game is played from what the solver says, so a level that cannot be won, or a
    /// solver that disagrees with the game, fails here.
    /// </summary>
    [Theory, MemberData(nameof(Levels), Count)]
    public void A_player_who_thinks_wins(int level) =>
        Assert.True(Play("fishropes", level, () => Think(true), record: level == 2 ? "fishropes-win" : null), "he has " + VorqGame.Instance.reached + " of " + VorqGame.Instance.goal);

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    [InlineData(12)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        // Only a win fails these two checks; a loss is not demanded, since idle hands may simply
        // run out of time.
        Assert.NotEqual(true, Play("fishropes", level, _ => null, seconds: 30));
        Assert.NotEqual(true, Play("fishropes", level, () =>
        {
            host.Step(20);
            if (!isResting) return;
            RopePuzzle puzzle = referee.Puzzle(out RopePuzzle.State now);
            // Takes the first move on the list whatever it leads to, and passes no isTime, so the
            // rope is let go at once.
            if (puzzle.Moves(now).FirstOrDefault() is { } next) Pull(puzzle.pegs[next.from], puzzle.pegs[next.to]);
        }, seconds: 60));
    }

    /// <summary>
    /// The same search as for a win, but it follows the way to a lost end.
    /// </summary>
    [Fact]
    public void Who_opens_the_wrong_way_is_eaten() => Assert.False(Play("fishropes", 2, () => Think(false), record: "fishropes-loss"));

    [Theory, MemberData(nameof(Levels), Count)]
    public void Nobody_takes_a_number_for_that_of_another_fish(int level)
    {
        Swim(level);
        host.Step(60);
        Camera eye = VorqGame.GetMgr<CameraMgr>().mainCam;
        // Width and height of the view in world units, as orthographicSize is half the height. The
        // offset of a number is a share of these: with a size of 5, an offset of 0.1 upwards is 1
        // unit.
        Vector2 seen = new Vector2(eye.aspect, 1) * (2 * eye.orthographicSize);
        PRBaseFish[] all = [player, .. referee.enemyList];
        foreach (PRBaseFish fish in all)
        {
            Vector2 number = (Vector2)fish.transform.position + fish.currentfight.targetOffset * seen;
            Assert.Same(fish, all.MinBy(one => Vector2.Distance(one.transform.position, number)));
        }
    }

    [Fact]
    public void A_rope_that_may_not_hang_there_goes_back_and_says_why()
    {
        Swim(1);
        PRTutPanel hints = VorqGame.GetMgr<UIMgr>().PrTutPanel;
        // Gives null while no hint is running, so that "no hint" and "another hint" can be told
        // apart below.
        string Hint() => hints.isProgress ? hints.GetComponentInChildren<Label>(true).text : null;
        PRSingleNode from = referee._pathFinder.GetSingleNode(new(2.5f, 0));
        PRSingleHandle end = from.linkedHandleList[0];

        // A drop out here is no attempt at a peg, so it gives no hint.
        Pull(from.Pos, new(-3, 3));
        Assert.Null(Hint());
        Pull(from.Pos, new(2.5f, 1));
        string through = Hint();
        Assert.NotNull(through);
        // A second one waits until the first has gone.
        Pull(from.Pos, new(-2.5f, -1));
        // This pull earns a different text, as the repeat further down shows, but the first hint
        // is still up and keeps its place.
        Assert.Equal(through, Hint());
        host.StepSeconds(1.5f);
        Assert.Null(Hint());
        Pull(from.Pos, new(-2.5f, -1));
        Assert.NotEqual(through, Hint());
        Assert.NotNull(Hint());
        host.StepSeconds(1.5f);
        // After all the refused drops the end is still linked to its first peg and lies exactly on
        // it, and the lesson of level 1 is still open.
        Assert.Equal([end], from.linkedHandleList);
        Assert.Equal(from.Pos, (Vector2)end.transform.position);
        Assert.True(referee.isInTut);
    }

    /// <summary>Also when the end was still gliding back from a drop that was none.</summary>
    [Fact]
    public void Bubbles_show_his_way_before_a_rope_is_let_go()
    {
        Swim(2);
        PRSingleNode from = referee._pathFinder.GetSingleNode(new(-0.5f, -2)), to = referee._pathFinder.GetSingleNode(new(1.5f, -2));
        PRSingleHandle end = from.linkedHandleList[0];
        Vector2 goal = default;
        // The next pull begins two frames after this drop, while the end is still on its way back.
        Pull(from.Pos, new(0, 2));
        Pull(from.Pos, to.Pos, () =>
        {
            // Read just before the finger lifts: the last bubble marks where he will come to rest.
            // Without bubbles the index throws and the test fails.
            goal = referee.way.GetComponentsInChildren<SpriteRenderer>()[^1].transform.position;
            return true;
        });
        Until("his rest", () => isResting);
        Assert.Equal((to.Pos, goal), ((Vector2)end.transform.position, (Vector2)player.transform.position));
        // Inactive objects are not found by this call, so bubbles that are merely hidden count as
        // gone.
        Assert.Empty(referee.way.GetComponentsInChildren<SpriteRenderer>());
    }

    /// <summary>Level 2 begins with a short swim: the finger is there before its end, and lifts before it, or after.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rope_that_is_pulled_while_he_swims_hangs_there_once_he_rests(bool isHeld)
    {
        Open("fishropes", 2);
        Until("his first swim", () => referee != null && player != null && !isResting && player.GetComponent<PRMoveFollowPath>().isMoving);
        PRSingleNode from = referee._pathFinder.GetSingleNode(new(-0.5f, -2)), to = referee._pathFinder.GetSingleNode(new(1.5f, -2));
        PRSingleHandle end = from.linkedHandleList[0];
        Pull(from.Pos, to.Pos, () =>
        {
            // Checked in each frame of the hold: the rope is not linked to the new peg yet, but
            // its end stays by the finger. The 0.4 leaves room for the miss that Near adds.
            Assert.Equal(from, end.linkedFrontNode);
            Assert.InRange(Vector2.Distance(to.Pos, end.transform.position), 0, 0.4f);
            // When not held, the finger lifts at the first question, during the swim; when held,
            // only once he rests.
            return !isHeld || isResting;
        });
        Until("the rope", () => end.linkedFrontNode == to);
        Until("his way", () => player.GetComponent<PRMoveFollowPath>().isMoving);
        Until("his rest", () => isResting);
        // Level 2 begins with 5, so he has gained 4, which shows that the rope really opened a
        // way.
        Assert.Equal(9, player.GetCurrentFight());
        Assert.Equal(to.Pos, (Vector2)end.transform.position);
    }

    [Fact]
    public void Two_ropes_that_are_pulled_while_he_swims_both_hang_there_in_the_end()
    {
        Open("fishropes", 1);
        Until("his first swim", () => referee != null && player != null && !isResting && player.GetComponent<PRMoveFollowPath>().isMoving);
        PRSingleNode Peg(float x, float y) => referee._pathFinder.GetSingleNode(new(x, y));
        (PRSingleNode from, PRSingleNode to)[] pulls = [(Peg(3.5f, 0), Peg(2.5f, 1)), (Peg(-3.5f, -1), Peg(-2.5f, -2))];
        // Taken before the pulls, because a handle moves to another peg's list once it hangs
        // there.
        PRSingleHandle[] ends = [.. pulls.Select(pull => pull.from.linkedHandleList[0])];
        foreach ((PRSingleNode from, PRSingleNode to) in pulls) Pull(from.Pos, to.Pos);
        // Proves that both drops came during the swim; otherwise the test would not cover ropes
        // that wait.
        Assert.False(isResting);
        Until("both ropes", () => ends.Select(end => end.linkedFrontNode).SequenceEqual(pulls.Select(pull => pull.to)), frames: 900);
    }

    [Fact]
    public void A_rope_that_is_pulled_once_more_while_he_swims_stays_with_the_finger()
    {
        Open("fishropes", 1);
        Until("his first swim", () => referee != null && player != null && !isResting && player.GetComponent<PRMoveFollowPath>().isMoving);
        PRSingleNode from = referee._pathFinder.GetSingleNode(new(3.5f, 0)), to = referee._pathFinder.GetSingleNode(new(2.5f, 1));
        PRSingleHandle end = from.linkedHandleList[0];
        Pull(from.Pos, to.Pos);
        int still = 0;
        // Says yes at the 21st question, so the finger holds still for 20 frames. The first drop
        // is still waiting then and must not tear the end away.
        Pull(from.Pos, to.Pos, () => ++still > 20);
        Assert.False(isResting);
        Assert.InRange(Vector2.Distance(to.Pos, end.transform.position), 0, 0.4f);
        Until("the rope", () => end.linkedFrontNode == to);
    }

    [Fact]
    public void A_meal_while_he_rests_keeps_the_ropes_waiting_until_he_is_back()
    {
        Swim(8);
        PRBaseFish patrol = referee.enemyList.First(fish => fish.TryGetComponent(out PRPatrol _));
        Vector2 point = player.transform.position;
        // Makes him strong enough to eat the patrol, which is paused next so that its round does
        // not carry it off before they meet.
        player.SetFightNum(50);
        patrol.GetComponent<PRPatrol>().Pause();
        patrol.transform.position = point + new Vector2(0, 0.25f);
        host.Step(5);
        Assert.False(isResting);
        host.StepSeconds(3);
        Assert.False(patrol.isAlive);
        Assert.True(isResting);
        // He returns to the very point where he rested, since the ropes' ways are reckoned from
        // there.
        Assert.Equal(point, (Vector2)player.transform.position);
        Assert.Equal(50 + patrol.GetCurrentFight(), player.GetCurrentFight());
    }

    [Fact]
    public void A_rope_turns_a_patrol_back()
    {
        Swim(8);
        Transform patrol = referee.enemyList.First(fish => fish.TryGetComponent(out PRPatrol _)).transform;
        // The rope must close while the patrol is on the left, or it would be shut in on the other
        // side.
        Until("the patrol on the left", () => patrol.position.x < -2, frameSeconds: 1 / 60.0);
        Pull(new(-1.5f, -0.5f), new(-0.5f, -1.5f));
        // Starts at the lower bound, so the check below is in effect that the patrol does not get
        // past -1.
        float most = -3;
        for (int i = 0; i < 1800; i++)
        {
            host.Step();
            most = MathF.Max(most, patrol.position.x);
        }
        Assert.InRange(most, -3, -1);
        // Taking the rope back must open the round again, which shows that it was the rope that
        // held the patrol.
        Pull(new(-0.5f, -1.5f), new(-1.5f, -0.5f));
        Until("the patrol on the right", () => patrol.position.x > 0.5f);
    }

    [Fact]
    public void Who_crosses_the_sight_of_a_lunging_fish_is_eaten()
    {
        Swim(7);
        PRHurting angler = FindObject<PRHurting>();
        Vector3 place = angler.transform.position;
        host.StepSeconds(1);
        // With nobody in its sight the fish stays exactly where it is for a second.
        Assert.Equal(place, angler.transform.position);
        player.transform.position = angler.endPos;
        for (int i = 0; i < 900 && told.Count == 0; i++) host.Step();
        Assert.Equal(["False 51"], told);
    }

    /// <summary>
    /// Equal numbers lose; one more is enough to win.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_boss_eats_a_player_who_is_not_stronger(int more, bool isWon)
    {
        Swim(5);
        player.SetFightNum(referee.boss.GetCurrentFight() + more);
        player.transform.position = referee.bossPosList[0];
        referee.CallBoss();
        // A second call must not start a second fight: told has to hold a single result.
        referee.CallBoss();
        for (int i = 0; i < 900 && told.Count == 0; i++) host.Step();
        Assert.Equal([isWon ? "True 51" : "False 51"], told);
    }

    [Fact]
    public void A_level_that_is_spoilt_points_to_the_way_out()
    {
        Swim(2);
        AgainButton button = FindObject<AgainButton>();
        bool Pulses()
        {
            bool hasPulsed = false;
            // Runs through all 400 frames even after a pulse, so both uses let the same time pass.
            for (int i = 0; i < 400; i++)
            {
                host.Step();
                hasPulsed |= button.transform.localScale != Vector3.one;
            }
            return hasPulsed;
        }
        Assert.False(Pulses());
        // This move leaves level 2 without a way to win, and only then may the button pulse.
        Pull(new(-2.5f, -1), new(-0.5f, -2));
        Assert.True(Pulses());
    }

    /// <summary>The scripts may also begin a level anew without making the game anew.</summary>
    [Fact]
    public void A_level_begins_anew_in_place()
    {
        Swim(2);
        Think(true);
        PRBaseFish before = player;
        ProgressMgr flow = VorqGame.GetMgr<ProgressMgr>();
        // The finger is down on a rope while the level is torn down, and lifts only in the new
        // run, which must survive that.
        hand.Press(Near(new(-0.5f, -2)));
        host.Step(2);
        flow.ResetLua();
        Until("the new run", () => flow.state == "running" && player != null && player != before);
        hand.Lift();
        Assert.Equal(5, player.GetCurrentFight());
        // One label for each enemy and one for him, hidden ones included, so labels of the old run
        // may not be left over.
        Assert.Equal(1 + referee.enemyList.Count, VorqGame.GetMgr<UIMgr>().gameCanvas.GetComponentsInChildren<BubbleFightFollow>(true).Length);
        for (int i = 0; i < 100 && told.Count == 0; i++) Think(true);
        // Leaves time for a second result, which would make the list below too long.
        host.StepSeconds(5);
        Assert.Equal(["True 51"], told);
    }
}
