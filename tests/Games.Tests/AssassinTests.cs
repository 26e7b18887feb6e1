/*
 * Plays whole levels through real swipes and checks the rules of the hero's dash, the boards and a
 * few helpers. Play hands each turn to an AssassinPlayer, which studies the board and answers with
 * a swipe or a wait. Other tests open a level and swipe by a fixed plan, or place one trap or
 * chest and set the hero's way and speed themselves. The board tests run on the Board model alone,
 * without opening the game. Ways are numbered 0 left, 1 right, 2 up and 3 down throughout.
 */
using DovoriDozezoriEnter;

namespace Games.Tests;

public class AssassinTests : ClientTest
{
    const string Name = "dovoridozezori";
    static readonly Vector2 middle = new(540, 960);

    /// <summary>As quick as a thumb.</summary>
    void Swipe(int way)
    {
        // The board lies in x and z, so z becomes the upward part of the finger's path on the
        // screen.
        Vector3 to = Facing.Ways[way] * 260;
        Drag(middle, middle + new Vector2(to.x, to.z), frames: 7, after: 2);
    }

    bool? Play(int level, string record = null, int luck = 1)
    {
        // One player serves the whole game, because it remembers when it last moved. Levels past
        // the last board start over: with 60 boards, level 63 gives 62 % 60 + 1 = 3.
        var player = new AssassinPlayer((level - 1) % MainNewLayer.Levels + 1, Swipe, frames => host.Step(frames));
        return Play(Name, level, () =>
        {
            // The first lesson goes on with its swipe, the others with a touch.
            if (RunDlg.instance != null && RunDlg.instance.teach.activeInHierarchy)
                if (level == 1) Swipe(2);
                else Tap(middle, after: 5);
            else player.Move();
        }, record, luck, seconds: 120);
    }

    /// <summary>
    /// Each level gets up to four tries, with luck from 1 to 4; the failure of the fourth fails the
    /// test. A game without a result counts as not won. Only level 3 is recorded.
    /// </summary>
    [Theory]
    [MemberData(nameof(Levels), 60)]
    public void Who_looks_first_wins(int level)
    {
        // Bosses land where chance wants it, sometimes beside him.
        int luck = 0;
        while (Play(level, level == 3 ? Name + "-win" : null, ++luck) != true) Assert.True(luck < 4, "nobody wins board " + level);
        // Then the card comes.
        host.Step(60);
        Assert.False(PlayerControl.instance.moveObj.activeSelf, "the winner has not left board " + level);
    }

    /// <summary>The client asks for 60; a server may ask for more.</summary>
    [Theory]
    [InlineData(63), InlineData(123), InlineData(183)]
    public void Later_scenes_begin_with_the_first_boards(int level) => Assert.True(Play(level));

    /// <summary>The first two levels teach, and nobody can lose there.</summary>
    [Theory]
    [InlineData(3), InlineData(6), InlineData(9), InlineData(12), InlineData(60)]
    public void Neither_idle_hands_nor_two_that_go_to_and_fro_win(int level)
    {
        // Both a loss and a game that is still open after 20 seconds satisfy this; only a win does
        // not.
        Assert.NotEqual(true, Play(Name, level, () => host.Step(10), seconds: 20));
        // To and fro, up and down, always up, and down then right.
        foreach ((int one, int other) in new[] { (0, 1), (2, 3), (2, 2), (3, 1) })
        {
            int moves = 0;
            Assert.NotEqual(true, Play(Name, level, () =>
            {
                Swipe(moves++ % 2 == 0 ? one : other);
                // Leaves time for a dash to end, so that the next swipe is not merely queued
                // behind it.
                host.Step(50);
            }, seconds: 20));
        }
    }

    [Theory, InlineData(20, true), InlineData(60, false)]
    public void The_large_bar_is_for_whoever_is_the_only_boss(int level, bool isShown)
    {
        // The two levels differ in whether a single boss stands there, which is what decides about
        // the bar.
        Open(Name, level);
        host.Step(60);
        Assert.Equal(isShown, RunDlg.instance.bossBlood.activeSelf);
    }

    /// <summary>The lesson would come while he is under way, and hold him.</summary>
    [Theory]
    [InlineData(2), InlineData(1)]
    public void Who_swipes_before_the_first_lesson_needs_none(int way)
    {
        Open(Name, 1);
        // Counting from gameStart and not from Open keeps loading time out of the 48 frames below.
        Until("the level", () => PlayerControl.instance != null && PlayerControl.instance.gameStart);
        // Some frames before the end of the second in which the lesson waits.
        host.Step(48);
        // The swipes span the moment at which the lesson would open, so he has already moved when
        // it comes due.
        for (int i = 0; i < 3; i++)
        {
            Swipe(way);
            host.Step(30);
        }
        Assert.Equal((true, false), (PlayerControl.instance.gameStart, RunDlg.instance.teach.activeInHierarchy));
        Vector3 corner = PlayerControl.instance.moveObj.transform.position;
        Swipe(0);
        host.Step(60);
        // A real dash of more than two cells shows that nothing holds him any longer.
        Assert.True(PlayerControl.instance.moveObj.transform.position.x < corner.x - 2);
    }

    [Fact]
    public void A_swipe_during_a_dash_waits_for_its_end_and_one_after_a_blow_for_nothing()
    {
        Open(Name, 1);
        Until("the level", () => PlayerControl.instance != null && PlayerControl.instance.gameStart);
        Transform hero = PlayerControl.instance.moveObj.transform;
        Vector3 start = hero.position;
        Swipe(2);
        // The second swipe ends while the first dash still runs. It must not bend that dash, so x
        // is unchanged just below.
        Swipe(0);
        Assert.Equal((true, start.x), (PlayerControl.instance.moveBoolIng, hero.position.x));
        host.Step(80);
        // Both dashes have run by now, first up and then left.
        Assert.True(hero.position.x < start.x - 2 && hero.position.z > start.z + 2);
        // Sets by hand the slow motion that follows a blow. A swipe must start a dash even at this
        // pace.
        Clock.timeScale = 0.08f;
        Swipe(1);
        Assert.True(PlayerControl.instance.moveBoolIng);
    }

    [Fact]
    public void Without_room_he_knocks_against_the_wall_and_stays()
    {
        Open(Name, 3);
        host.Step(90);
        PlayerControl hero = PlayerControl.instance;
        Vector3 place = hero.moveObj.transform.position;
        Swipe(3);
        // The figure leans towards the wall while it knocks; after 20 more frames it must stand
        // exactly on its base again, and the base on its old place.
        Assert.True(hero.playerAnim.transform.position.z < place.z - 0.05f);
        host.Step(20);
        Assert.Equal((place, place), (hero.moveObj.transform.position, hero.playerAnim.transform.position));
    }

    /// <summary>The first time he reaches somebody there, he does not strike.</summary>
    [Fact]
    public void On_level_2_a_stab_from_behind_is_as_safe_as_elsewhere()
    {
        Open(Name, 2);
        Until("the level", () => PlayerControl.instance != null && PlayerControl.instance.gameStart);
        host.Step(20);
        // Going right first puts him in the column from which the dash up reaches a guard from
        // behind.
        Swipe(1);
        host.Step(20);
        Swipe(2);
        host.Step(60);
        // One guard left shows that the blow struck home; full hearts and no warning show that it
        // went unpunished.
        Assert.Single(FindObjects<AIEnemy>());
        Assert.Equal((PlayerControl.instance.maxbloodVolume, false), (PlayerControl.instance.bloodVolume, RunDlg.instance.wasWarned));
    }

    [Fact]
    public void Who_falls_in_a_lesson_together_with_the_last_guard_gets_up_and_has_won()
    {
        Open(Name, 2);
        Until("the level", () => PlayerControl.instance != null && PlayerControl.instance.gameStart);
        host.Step(20);
        // He must fall before the guards do: the win then has to wait until he is up again, for
        // which 400 frames are allowed.
        PlayerControl.instance.Die(false);
        foreach (AIEnemy enemy in FindObjects<AIEnemy>()) enemy.Die();
        Until("the win", () => told.Contains("True 100"), frames: 400);
    }

    [Fact]
    public void Who_runs_into_their_sight_loses()
    {
        // To the far wall, then to and fro before their eyes.
        int moves = 0;
        // The result must be a definite loss; running out of time gives null, which fails here.
        Assert.False(Play(Name, 3, () =>
        {
            host.Step(5);
            // Returns before counting, so a turn without a ready hero does not use up a step of
            // the plan.
            if (PlayerControl.instance == null || !PlayerControl.instance.gameStart) return;
            // Moves 0 and 1 give ways 0 and 2, left and then up. From there the remainder
            // alternates between 0 and 1.
            Swipe(moves < 2 ? moves * 2 : moves % 2);
            moves++;
            host.Step(50);
        }, Name + "-loss", seconds: 40));
    }

    [Fact]
    public void Each_board_has_a_way_that_nobody_sees_and_no_single_move_clears_it()
    {
        foreach ((int i, string[] rows) in AssassinPlayer.Boards().Index())
        {
            var board = new Board(rows);
            // Solve without hearts to spare must find a path. Without one the count is null, the
            // comparison false and the test fails. Two different ways at least must occur in it.
            Assert.True(board.beginsInPeace && board.Solve()?.Distinct().Count() > 1, "board " + (i + 1));
            Assert.True(IsNeverStuck(board), "in some order the last ones of board " + (i + 1) + " can't be reached");
            for (int cell = 0; cell < Board.Wide * Board.High; cell++)
            {
                (int y, int x) = Math.DivRem(cell, Board.Wide);
                // The position in "LRUD" is the number of the way; -1 means that the cell holds no
                // pad.
                int way = "LRUD".IndexOf(rows[y][x]);
                // No targets are left in this dash, so only the ground can stop it.
                Assert.True(way < 0 || board.Dash(x, y, 0, way).moves, "a pad of board " + (i + 1) + " points into a wall");
            }
            var luck = new Random(1);
            // The fixed seed repeats the same swipes in each run. Fewer than 10 of 40 blind games
            // may succeed; the first two boards are exempt.
            if (i >= 2) Assert.True(Enumerable.Range(0, 40).Count(_ => ClearsBlindly(board, luck)) < 10, "blind swipes clear board " + (i + 1));
        }
    }

    /// <summary>Wherever his dashes take him, others still lead past all who stand. Who walks comes to him.</summary>
    static bool IsNeverStuck(Board board)
    {
        // One bit for each target: if targets 0 and 2 stand, the mask is 1 + 4 = 5. Those who walk
        // are left out.
        int standing = board.targets.Index().Where(t => t.Item.stands).Sum(t => 1 << t.Index);
        // Maps each reachable state to the states one dash later. A state is a cell together with
        // the targets still standing there.
        var next = new Dictionary<(int x, int y, int left), (int x, int y, int left)[]>();
        var open = new Queue<(int x, int y, int left)>([(3, Board.High - 1, standing)]);
        while (open.TryDequeue(out var at))
        {
            // A state can be queued several times before its turn comes, so it is checked here and
            // expanded once.
            if (next.ContainsKey(at)) continue;
            // Dashes that kill him or do not move him are no way on; a state with no others gets
            // an empty list.
            next[at] = (from way in Enumerable.Range(0, 4) let end = board.Dash(at.x, at.y, at.left, way) where end.moves && !end.dies select (end.x, end.y, end.left)).ToArray();
            foreach (var end in next[at]) open.Enqueue(end);
        }
        // Starts from the states with nobody left and adds, round by round, those with a dash into
        // the set. When nothing more joins, a state outside it has no way to the end.
        var won = next.Keys.Where(at => at.left == 0).ToHashSet();
        while (next.Keys.Where(at => !won.Contains(at) && next[at].Any(won.Contains)).ToArray() is { Length: > 0 } more) won.UnionWith(more);
        return won.Count == next.Count;
    }

    /// <summary>From wall to wall, with two hearts.</summary>
    static bool ClearsBlindly(Board board, Random luck)
    {
        // Begins at the bottom of the middle column with all targets standing: three of them give
        // the mask 7.
        var at = new Board.Outcome(3, Board.High - 1, (1 << board.targets.Length) - 1, 0, false, true);
        for (int moves = 0, seen = 0; moves < 30 && at.left != 0; moves++)
        {
            at = board.Dash(at.x, at.y, at.left, luck.Next(4));
            // The first look costs one heart and the second the last, so more than one look in all
            // ends the attempt.
            if (at.dies || (seen += at.seen) > 1) return false;
        }
        return at.left == 0;
    }

    /// <summary>After a blow he makes more than a cell in a frame.</summary>
    [Theory]
    [InlineData(18), InlineData(90)]
    public void Spikes_kill_however_fast_he_passes(float speed)
    {
        Open(Name, 3);
        host.Step(60);
        var place = new GameObject("place");
        // One cell to the left of where he starts. At speed 90 and 60 frames a second he covers
        // 1.5 cells in a frame and could leap over this one between two positions.
        place.transform.position = new Vector3(-1, 0, -4);
        var spikes = ItemObsPool.instance.CreateItem(1, place, null).GetComponent<ItemObs>();
        // The kind is set before Init, which prepares the trap after it.
        spikes.itemObsType = Enums.ItemObsType.ItemObs1;
        spikes.Init();
        PlayerControl hero = PlayerControl.instance;
        (hero.moveDirection, hero.moveSpeed) = (0, speed);
        hero.Dash();
        host.Step(20);
        Assert.True(hero.dieBool);
        Destroy(place);
    }

    [Theory]
    [InlineData(18), InlineData(90)]
    public void A_pad_before_a_wall_sends_him_on_however_fast_he_comes(float speed)
    {
        Open(Name, 3);
        host.Step(60);
        var place = new GameObject("place");
        // In the corner at the end of his dash. Turned by 180 degrees, the pad sends him up the
        // left edge to z 6.
        place.transform.SetPose(new Vector3(-3, 0, -4), Rotation.Euler(0, 180, 0));
        var pad = ItemObsPool.instance.CreateItem(2, place, null).GetComponent<ItemObs>();
        Destroy(place);
        pad.itemObsType = Enums.ItemObsType.ItemObs2;
        pad.Init();
        PlayerControl hero = PlayerControl.instance;
        (hero.invincible, hero.moveDirection, hero.moveSpeed) = (true, 0, speed);
        hero.Dash();
        host.Step(60);
        // Had the wall ended his dash before the pad took hold, he would still be at z -4.
        Assert.True(Vector3.Distance(new Vector3(-3, 0, 6), hero.moveObj.transform.position) < 0.2f);
    }

    /// <summary>So fast that only the last frame of his dash brings him near, or past it.</summary>
    [Theory]
    [InlineData(-3, 90), InlineData(-1.5f, 300)]
    public void A_chest_that_breaks_as_he_arrives_can_be_the_last_one(float x, float speed)
    {
        Open(Name, 3);
        host.Step(60);
        // Nobody else may stand, since a single kill must decide the level.
        foreach (AIEnemy enemy in FindObjects<AIEnemy>()) Destroy(enemy.gameObject);
        var place = new GameObject("place");
        // One row above his path. With x -3 it lies beside the end of the dash, with -1.5 beside
        // its middle. At 300 he makes 5 units in a frame, so the whole dash of 3 fits into one.
        place.transform.position = new Vector3(x, 0, -3);
        EnemyPool.instance.CreateItem((int)Enums.AiEnemyId.XiangZi, place, null);
        Destroy(place);
        ScenesInfo.instance.allKillEnemyNum = 1;
        host.Step();
        PlayerControl hero = PlayerControl.instance;
        (hero.moveDirection, hero.moveSpeed) = (0, speed);
        hero.Dash();
        Until("the win", () => state == vusk.GAME_STATE.FINISH);
    }

    [Fact]
    public void Numbers_are_short_and_events_keep_to_one_kind()
    {
        Open(Name, 3);
        // Digits are cut off and not rounded: 1250 gives 1.2K and 3456789 gives 3.4M. A number
        // beyond the known units gives an empty text.
        foreach ((double number, string text) in new[] { (999.9, "999"), (1000, "1K"), (1250, "1.2K"), (3456789, "3.4M"), (1e30, "") }) Assert.Equal(text, UIManager.instance.SetNumGUI(number));

        int heard = 0;
        EventManager events = EventManager.instance;
        // Kept in a variable, so that the very same callback can be removed below.
        EventManager.CallBack count = () => heard++;
        events.AddEvent(Enums.EventKey.EventLanguageChange, count);
        // The event already holds callbacks without an argument, so this kind is refused with an
        // error. Had it been accepted, heard could reach 11.
        events.AddEvent(Enums.EventKey.EventLanguageChange, new EventManager.CallBack<int>(_ => heard += 10));
        Expect("callBack type is error: type must" + typeof(EventManager.CallBack).FullName);
        events.TriggerEvent(Enums.EventKey.EventLanguageChange);
        events.DelEvent(Enums.EventKey.EventLanguageChange, count);
        // The first removal emptied the event; the second finds no list and reports it.
        events.DelEvent(Enums.EventKey.EventLanguageChange, count);
        Expect("this event list is null:EventLanguageChange");
        Assert.Equal(1, heard);
    }

    [Fact]
    public void The_calendar_goes_on_only_after_a_taken_reward_and_begins_anew_after_the_last()
    {
        Open(Name, 3);
        AppData data = AppData.instance;
        (data.yesDay, data.yesDayAll, data.maxBool) = (5, 5, false);
        // The reward of day 5 is not taken, so a new date changes neither count.
        NewDay();
        Assert.Equal((5, 5), (data.yesDay, data.yesDayAll));
        data.dayHaveOk[5] = true;
        NewDay();
        // Day index 5 is the last of six. The count returns to 0, the total goes on to 6, and the
        // marks of taken rewards are cleared for the next round.
        Assert.True(data.yesDay == 0 && data.yesDayAll == 6 && data.maxBool && !data.dayHaveOk.Contains(true));

        void NewDay()
        {
            // A text that can match no real date, so the check takes today for a new day.
            data.myTime = "yesterday";
            DatasInfo.instance.TimeInfo(true);
        }
    }
}
