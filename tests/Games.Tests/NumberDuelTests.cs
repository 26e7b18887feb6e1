/*
 * Plays the number duel by swipes and checks its boards by reckoning. The boards are read from the
 * game's own level file, and DuelBoard finds for them a winning route, greedy routes and the share
 * of random tries that win. Swipes turns a route into an action that is called over and over, and
 * both Play and PlayUntil drive the game with it. The tests of odd moments stop at a chosen state
 * of PlayerMgr.Instance and swipe, tap or reset there, and then look at the hero or at the results
 * gathered in told.
 */
using System.IO;
using NumberDuelEnter;
using Packer;

namespace Games.Tests;

public class NumberDuelTests : ClientTest
{
    /// <summary>
    /// Boards are parted by blank lines, and level n is boards[n - 1]. Line endings are made alike
    /// first, because a file with "\r\n" holds no "\n\n" to split at.
    /// </summary>
    static readonly string[][] boards = [.. File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/numberduel/levels.map"))
        .ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(level => level.Split('\n', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>
    /// With a fixed seed the swipes miss in the same way on each run.
    /// </summary>
    readonly Random random = new(1);

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // The game is left first, while what the base class holds is still there.
        Leave();
        base.Dispose();
    }

    static bool isBusy => PlayerMgr.Instance.isBusy;

    /// <summary>Swipes one way after another, never quite straight, and waits where no way is left.</summary>
    Action Swipes(IEnumerable<string> ways)
    {
        // Queue and flag belong to the returned action, so one action plays its route once; a new
        // try needs a new call of Swipes.
        var next = new Queue<string>(ways);
        bool isBegun = false;
        return () =>
        {
            // One thing is done a call: the first call taps to begin, later ones let a frame pass
            // while the hero is busy or the route is used up, and otherwise make the next swipe.
            if (!isBegun) Tap(new Vector2(540, 700), after: 10);
            else if (isBusy || next.Count == 0) host.Step();
            else
            {
                Vector2 way = next.Dequeue() switch { "Forward" => Vector2.up, "Back" => Vector2.down, "Left" => Vector2.left, _ => Vector2.right };
                // At worst 60 pixels go missing from the 260 and 60 are added across: 200 against
                // 60 still points the right way.
                var miss = new Vector2(random.Next(-60, 60), random.Next(-60, 60));
                Drag(new Vector2(540, 800), new Vector2(540, 800) + way * 260 + miss, after: 2);
            }
            isBegun = true;
        };
    }

    /// <summary>
    /// The route comes from the solver, so this shows that the game and DuelBoard keep to the same
    /// rules on these levels.
    /// </summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void Whoever_counts_wins(int level) =>
        Assert.True(Play("numberduel", level, Swipes(new DuelBoard(boards[level - 1]).Solve()), level == 2 ? "numberduel-win" : null, seconds: 90));

    /// <summary>From the sixth board on the order counts, and more and more of all orders lead into a trap.</summary>
    [Fact]
    public void Beating_whoever_is_weaker_is_not_enough()
    {
        for (int level = 6; level <= boards.Length; level++)
        {
            var board = new DuelBoard(boards[level - 1]);
            // No greedy rule may win, or the board would ask for no thought.
            Assert.DoesNotContain(DuelBoard.rules, rule => board.Wins(board.Greedy(rule)));
            // Luck may win half of the tries on levels 6 to 8, three in ten on 9 to 14, and one in
            // ten from 15 on.
            double luck = board.Luck(), most = level < 9 ? 0.5 : level < 15 ? 0.3 : 0.1;
            Assert.True(luck <= most, $"level {level} is won by luck in {luck:p0} of all tries");
        }
    }

    [Theory, InlineData(9), InlineData(24)]
    public void A_greedy_player_ends_in_a_trap(int level)
    {
        string[] moves = new DuelBoard(boards[level - 1]).Greedy(DuelBoard.rules[0]);
        // Play gives true for a win, false for a loss and null when nothing was decided in time;
        // the last two both pass here.
        Assert.NotEqual(true, Play("numberduel", level, Swipes(moves), seconds: 40));
    }

    [Fact]
    public void Whoever_stands_in_a_trap_is_shown_the_way_out_until_he_takes_it()
    {
        Open("numberduel", 12);
        PlayerMgr hero = PlayerMgr.Instance;
        // The trap is sprung when the hero stands at rest on a point and Advice knows no way on.
        PlayUntil("the trap", ["Right", "Forward", "Right", "Forward"], () => !isBusy && hero.point != null && hero.Advice() == null);
        Transform again = FindObject<RiveraDazo.Kits.AgainButton>().transform;
        host.Step(1000);
        // After 1000 frames the button must still be beating, not just have beaten once.
        Until("the next beat", () => again.localScale.x > 1.2f, frames: 60);
        global::NumberDuelEnter.NumberDuelEnter.Instance.Reset();
        host.Step(10);
        // The new round begins without the button; it is back after the tap, at its plain size and
        // without a beat.
        Assert.Null(FindObject<RiveraDazo.Kits.AgainButton>());
        Tap(new Vector2(540, 700), after: 100);
        Assert.Equal(Vector3.one, FindObject<RiveraDazo.Kits.AgainButton>().transform.localScale);
    }

    [Fact]
    public void A_swipe_during_a_duel_waits_for_its_end()
    {
        Open("numberduel", 3);
        PlayerMgr hero = PlayerMgr.Instance;
        PlayUntil("the leap", ["Left"], () => hero.IsJumping);
        // A swipe up, made in the middle of the leap. It must not move him at once, but has to be
        // kept and carried out after the duel.
        Drag(new Vector2(540, 800), new Vector2(540, 1100), after: 2);
        Assert.False(hero.IsMoving);
        Until("the move", () => hero.IsMoving, frames: 200);
        // The duel is counted before he goes on: his number is 5 by then, and the next point is
        // the one ahead.
        Assert.Equal((5, hero.point.ForwardPoint), (hero.battleNum, hero.nextPoint.transform));
    }

    [Fact]
    public void A_swipe_that_waited_leads_nobody_into_his_ruin_and_he_shows_it()
    {
        Open("numberduel", 2);
        PlayUntil("the first move", ["Forward"], () => PlayerMgr.Instance.IsMoving);
        // The second swipe forward comes while he still walks. At once it would lose, as the test
        // of the bigger number shows, so he must refuse it and be free again.
        Drag(new Vector2(540, 800), new Vector2(540, 1100), frames: 1);
        Until("his no", () => PlayerMgr.Instance.isRefused, frames: 100);
        Assert.False(PlayerMgr.Instance.isBusy);
    }

    [Fact]
    public void The_bigger_number_wins_and_idle_hands_do_not()
    {
        // The same two swipes, but the second is made only when he is at rest: then it is obeyed,
        // and lost.
        Assert.False(Play("numberduel", 2, Swipes(["Forward", "Forward"]), "numberduel-loss", seconds: 20));
        Assert.Null(Play("numberduel", 2, _ => null, seconds: 20));
    }

    [Fact]
    public void Equal_numbers_win() => Assert.True(Play("numberduel", 1, Swipes(["Right", "Forward", "Forward"]), seconds: 20));

    [Fact]
    public void Beginning_anew_works_at_any_moment()
    {
        string[] wins = new DuelBoard(boards[1]).Solve();
        PlayerMgr hero = PlayerMgr.Instance;
        Open("numberduel", 2);
        // The moments follow the course of one won game, and the reset at the end of one call is
        // the start for the next.
        Interrupt("the leap", wins, () => hero.IsJumping);
        Interrupt("taking his tiles", wins, () => hero.IsPiling);
        Interrupt("the first stair", wins, () => hero.isFinal && !hero.IsSprint);
        Interrupt("the top", wins, () => hero.isOver);
        Interrupt("the fall", ["Forward", "Forward"], () => hero.IsJumping && hero.body.transform.parent == hero.Player.transform, later: 40);
        // After five interrupted rounds a whole one must still be won, and be told once.
        Action play = Swipes(wins);
        for (int i = 0; i < 2000 && told.Count == 0; i++) play();
        Assert.Equal(["True 100"], told);
    }

    [Fact]
    public void Giving_up_on_the_stairs_keeps_the_win()
    {
        Open("numberduel", 2);
        PlayUntil("the stairs", new DuelBoard(boards[1]).Solve(), () => PlayerMgr.Instance.isFinal);
        // Distances from the corner are meant for a screen 1080 wide and are scaled to the real
        // one.
        float pixels = Screen.width / 1080f;
        Tap(new Vector2(Screen.width - 90 * pixels, Screen.height - 80 * pixels));
        Assert.Equal(["True 100"], told);
        host.Step(600);
        // The stairs must not tell the win a second time after it was given out early.
        Assert.Single(told);
    }

    /// <summary>
    /// The moment is looked for before each action, so nothing more is done once it has come. The
    /// limit counts actions, and one swipe may last several frames.
    /// </summary>
    void PlayUntil(string what, string[] ways, Func<bool> moment)
    {
        Action play = Swipes(ways);
        for (int i = 0; !moment(); i++)
        {
            Assert.True(i < 2000, what + " did not come");
            play();
        }
    }

    /// <summary>
    /// Plays to a moment, waits a little longer if asked, and resets. The hero must have his first
    /// number again and no result may have been told.
    /// </summary>
    void Interrupt(string what, string[] ways, Func<bool> moment, int later = 0)
    {
        PlayUntil(what, ways, moment);
        host.Step(later);
        global::NumberDuelEnter.NumberDuelEnter.Instance.Reset();
        host.Step(10);
        Assert.Equal((DuelBoard.First, 0), (PlayerMgr.Instance.battleNum, told.Count));
    }

    [Fact]
    public void Sections_hold_keys_and_values()
    {
        // Spaces around names and values fall away and blank lines are skipped; a pair ahead of
        // the first section is an error.
        var read = AIConfigurationReader.BuildDic(["[enemy]", "speed>3", "", " range > 10 "]);
        Assert.Equal(("3", "10"), (read["enemy"]["speed"], read["enemy"]["range"]));
        Assert.Throws<FormatException>(() => AIConfigurationReader.BuildDic(["speed > 3"]));
    }
}
