/*
 * Plays table-football matches and checks their results, clock, goals, aiming and new beginnings.
 * Begin opens a level and returns a TableFootballHand, which aims, shoots and saves; some tests
 * let it play, others move the finger themselves. Setting shotingOpp on the ball scores for the
 * player at once, which spares a real shot where only the score matters. Results arrive in told,
 * where "True 51" is a win and "False 51" a loss, and many loops step the host until one is there.
 * Entry and ui are looked up anew at each use.
 */
using RiveraDazo.TableFootball;
using vusk;

namespace Games.Tests;

public class TableFootballTests : ClientTest
{
    static TableFootballEnter entry => TableFootballEnter.Instance;
    static GameUI ui => entry.game.ui;

    /// <summary>
    /// The seed goes to the game and to the hand, so that a match can be repeated. The hand still
    /// needs the disabled camera, to turn places on the table into places on the screen.
    /// </summary>
    TableFootballHand Begin(int level, int seed = 1)
    {
        Open("tablefootball", level, seed);
        var player = new TableFootballHand(host, new Random(seed));
        // Whole matches are played, and nobody looks.
        player.camera.enabled = false;
        return player;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(7)]
    [InlineData(15)]
    [InlineData(16)]
    public void A_hand_that_misses_a_little_wins(int level)
    {
        // Up to four matches with different luck, and one win is enough. If none is won, the
        // result of the last one fails the assertion.
        for (int seed = 1; seed < 5 && !told.Contains("True 51"); seed++)
        {
            // Cleared before a match and not after it, because the loop condition and the last
            // assertion still read the result.
            told.Clear();
            TableFootballHand player = Begin(level, seed);
            while (told.Count == 0) player.Play(error: 4);
            Leave();
            host.Step(3);
        }
        Assert.Equal("True 51", told[0]);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(8)]
    [InlineData(16)]
    public void The_same_shot_again_and_again_does_not_win(int level)
    {
        TableFootballHand player = Begin(level);
        // The step stands in the loop header, so time goes on even when nobody of the player's
        // holds the ball. Save is not called here, so the opponent's shots meet no pulled keeper.
        for (; told.Count == 0; host.Step())
            if (TableFootballHand.hasBall) player.Shoot(Vector3.forward);
        Assert.Equal("False 51", told[0]);
    }

    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "0")]
    public void A_keeper_who_is_pulled_into_the_shot_stops_it(bool isPulled, string goals)
    {
        TableFootballHand player = Begin(2);
        Transform danger = entry.game.danger;
        // The mark is active for as long as the opponent's shot is on its way, so it tells both
        // the beginning and the end.
        Until("the shot", () => danger.gameObject.activeSelf, 2000);
        Assert.True(ui.Finger.activeSelf, "the finger shows how");
        // Save returns after the mark is gone, so the wait below then ends at once; without it
        // that wait lets the shot run its course.
        if (isPulled) player.Save();
        Until("its end", () => !danger.gameObject.activeSelf, 200);
        host.Step(2);
        Assert.Equal(goals, ui.oppScoreLabel.text);
    }

    /// <summary>Shots from the side pass the keeper far away, and somebody else has to be pulled.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(8)]
    [InlineData(16)]
    public void Every_marked_shot_can_be_stopped(int level)
    {
        (int shots, int goals) = (0, 0);
        for (int seed = 1; seed <= 3; seed++)
        {
            TableFootballHand player = Begin(level, seed);
            for (; told.Count == 0; host.Step())
            {
                // Continue still goes through the step in the loop header, so waiting for a shot
                // does not halt the match.
                if (!entry.game.danger.gameObject.activeSelf) continue;
                // Returns when the mark is gone, so that one shot is not counted twice.
                player.Save();
                shots++;
            }
            goals += int.Parse(ui.oppScoreLabel.text);
        }
        // Requiring more than six shots over the three matches keeps the test from passing because
        // hardly anybody shot.
        Assert.True(goals == 0 && shots > 6, goals + " of " + shots);
    }

    [Fact]
    public void Who_brings_the_head_back_keeps_the_ball_and_sees_it()
    {
        TableFootballHand player = Begin(2);
        // The ball can be inactive before the kick-off, and a plain search would then return null.
        var ball = FindObject<Football>(inactiveToo: true);
        Until("the ball", () => TableFootballHand.hasBall, 600);
        TFPlayer figure = ball.HoldPlayer;
        Vector3 head = figure.Drager.position;
        hand.Press(player.camera.WorldToScreenPoint(head), after: 1);
        hand.Move(player.camera.WorldToScreenPoint(head - Vector3.forward * 6), after: 60);
        Assert.True(entry.game.arrow.gameObject.activeSelf);
        // Half a unit from the head is too short a pull to aim, so the arrow goes and lifting the
        // finger shoots nothing.
        hand.Move(player.camera.WorldToScreenPoint(head - Vector3.forward * 0.5f), after: 2);
        Assert.False(entry.game.arrow.gameObject.activeSelf);
        hand.Lift(after: 40);
        Assert.Same(figure, ball.HoldPlayer);
        // More than 2 to the side means that the ball lies beside the figure again and is not
        // hidden by him.
        Assert.True(MathF.Abs(ball.transform.position.x - figure.transform.position.x) > 2, "he stands before the ball");
    }

    [Fact]
    public void A_pull_that_began_before_the_ball_came_shoots_it()
    {
        TableFootballHand player = Begin(1);
        Until("the figure", () => TFPlayer.Manager.globalPlayers.Count == 1, 30);
        TFPlayer figure = TFPlayer.Manager.globalPlayers[0];
        Vector3 head = figure.Drager.position;
        hand.Press(player.camera.WorldToScreenPoint(head), after: 1);
        hand.Move(player.camera.WorldToScreenPoint(head - Vector3.forward * 6), after: 1);
        // Makes sure that the pull really came first; otherwise the test would show an ordinary
        // shot.
        Assert.True(FindObject<Football>() == null || FindObject<Football>().HoldPlayer == null);
        Until("the ball", () => FindObject<Football>() != null && FindObject<Football>().HoldPlayer == figure, 300);
        // He swings back first, as the ball has to come to rest with him.
        host.Step(120);
        hand.Lift(player.camera.WorldToScreenPoint(head - Vector3.forward * 6));
        // On the first level a single goal decides the match, so the result stands for the goal.
        Until("the goal", () => told.Count > 0, 400);
        Assert.Equal(["True 51"], told);
    }

    [Fact]
    public void A_finger_that_takes_hold_during_the_countdown_need_not_do_so_again()
    {
        TableFootballHand player = Begin(2);
        Until("the countdown", () => ui.CountDownPanel.activeSelf, 30);
        // Slot 3 gets the ball at the kick-off, as the wait below relies on.
        TFPlayer figure = TFPlayer.Manager.globalPlayers.Single(player => player.ID == 3);
        Vector3 head = figure.Drager.position;
        hand.Press(player.camera.WorldToScreenPoint(head), after: 1);
        hand.Move(player.camera.WorldToScreenPoint(head - Vector3.forward * 6), after: 2);
        // During the countdown the figure does not follow the finger, though the finger is already
        // down.
        Assert.Equal(head, figure.Drager.position);
        Until("the ball", () => FindObject<Football>() != null && FindObject<Football>().HoldPlayer == figure, 600);
        // No second press is sent: the finger that is still down begins to aim once the ball is
        // there.
        Until("the aim", () => entry.game.arrow.gameObject.activeSelf, 120);
    }

    [Fact]
    public void Who_only_watches_loses_after_two_halves()
    {
        Begin(2);
        var ball = FindObject<Football>(inactiveToo: true);
        Assert.Equal("3", ui.CountDownLabel.text);
        host.Step(190);
        Assert.Equal("GO", ui.CountDownLabel.text);
        Until("half-time", () => ui.centerPanel.activeSelf, 4000);
        // The texts say that the first half is over and, further below, that the second begins.
        // The clock stands at 30:00 through the whole break.
        Assert.Equal(("上半场结束", "30:00"), (ui.centerLabel.text, ui.timerLabel.text));
        host.Step(100);
        Assert.Equal(("下半场开始", "30:00"), (ui.centerLabel.text, ui.timerLabel.text));
        Until("the second half", () => !ui.centerPanel.activeSelf, 30);
        host.Step(2);
        // The goal that the player shoots at lies at positive z, so the second half begins on the
        // opponent's side.
        Assert.True(ball.transform.position.z > 0);

        Until("the end", () => ui.centerPanel.activeSelf, 4000);
        // The texts say that the match is over and that the player has lost it.
        Assert.Equal(("比赛结束", "你输掉了比赛！", "60:00"), (ui.centerLabel.text, ui.centerTipLabel.text, ui.timerLabel.text));
        // What rolls in now is no goal.
        string score = ui.ourScoreLabel.text;
        ball.shotingOpp = true;
        host.Step(10);
        // The score stays although shotingOpp is set, and the result is not told yet: it follows
        // within the next 120 frames.
        Assert.Equal((score, 0), (ui.ourScoreLabel.text, told.Count));
        Until("the result", () => told.Count > 0, 120);
        Assert.Equal(["False 51"], told);
    }

    /// <summary>Who holds the ball too long loses it.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(16)]
    public void One_goal_and_then_waiting_does_not_win(int level)
    {
        Begin(level);
        var ball = FindObject<Football>(inactiveToo: true);
        Until("the ball", () => ball.HoldPlayer != null, 600);
        // One goal for the player, and from here on no finger touches the table.
        ball.shotingOpp = true;
        Until("the result", () => told.Count > 0, 9000);
        Assert.Equal("False 51", told[0]);
    }

    [Fact]
    public void One_goal_and_then_passing_to_and_fro_does_not_win()
    {
        TableFootballHand player = Begin(16);
        var ball = FindObject<Football>(inactiveToo: true);
        Until("the ball", () => ball.HoldPlayer != null, 600);
        ball.shotingOpp = true;
        for (; told.Count == 0; host.Step())
        {
            if (!TableFootballHand.hasBall) continue;
            // Holds the ball for 200 frames before each pass, to use up time. It may be lost
            // meanwhile, hence the second look at hasBall.
            host.Step(200);
            if (!TableFootballHand.hasBall) continue;
            // The ball goes between slots 3 and 6; from any other figure it goes to 3. A pull of 2
            // is below the 3 up to which it is a pass.
            TFPlayer mate = TFPlayer.Manager.globalPlayers.Single(one => one.ID == (ball.HoldPlayer.ID == 3 ? 6 : 3));
            player.Shoot((mate.transform.position - ball.HoldPlayer.transform.position).normalized, pull: 2);
        }
        Assert.Equal("False 51", told[0]);
    }

    [Fact]
    public void With_three_goals_ahead_the_rest_takes_seconds()
    {
        Begin(2);
        var ball = FindObject<Football>(inactiveToo: true);
        int frames = 0;
        for (; told.Count == 0; frames++)
        {
            // Whenever they have scored, too.
            ball.shotingOpp = ball.IsInit && int.Parse(ui.ourScoreLabel.text) - int.Parse(ui.oppScoreLabel.text) < 3;
            host.Step();
        }
        // 600 to 2400 frames are 10 to 40 seconds at 60 frames a second.
        Assert.InRange(frames, 600, 2400);
        Assert.Equal(["True 51"], told);
    }

    [Fact]
    public void A_match_that_begins_anew_at_half_time_hears_nothing_of_the_old_one()
    {
        Begin(2);
        // A Reset straight after opening falls into the countdown, which has to go on.
        entry.Reset();
        host.Step(60);
        Assert.True(ui.CountDownPanel.activeSelf, "the countdown takes no reset");
        Until("half-time", () => ui.centerPanel.activeSelf, 4000);
        entry.Reset();
        host.Step();
        Assert.Equal("3", ui.CountDownLabel.text);
        // Left alone, the break gives way to the second half within about 130 frames. After 200
        // frames a leftover of the old match would have closed the countdown or moved the clock.
        host.Step(199);
        Assert.Equal((true, false, "00:00"), (ui.CountDownPanel.activeSelf, ui.centerPanel.activeSelf, ui.timerLabel.text));
        host.Step(60);
        // A first half begins on the player's own side, at negative z; the second half of the old
        // match would have put the ball on the other.
        Assert.True(FindObject<Football>().transform.position.z < 0);
    }

    [Fact]
    public void A_match_that_is_over_ends_only_once()
    {
        Begin(1);
        host.Step(2);
        int ends = 0;
        // Takes the place of the messager set on opening and counts how often the end is
        // announced.
        entry.messager = (message, _) => ends += message == "Finish" ? 1 : 0;
        entry.Win();
        entry.Pause();
        // Resume must not bring a finished match back to playing, nor may Fail announce a second
        // end.
        entry.Resume();
        entry.Fail();
        Assert.Equal((GAME_STATE.FINISH, 1), (entry.State(), ends));
    }

    [Fact]
    public void A_finger_that_goes_up_during_a_pause_shoots_nothing()
    {
        TableFootballHand player = Begin(1);
        Football ball = null;
        // The search is repeated in the condition because the ball is not found until it is
        // active; the variable then keeps it for the rest of the test.
        Until("the ball", () => (ball = FindObject<Football>()) != null && ball.HoldPlayer != null, 300);
        host.Step(60);
        Vector3 head = ball.HoldPlayer.Drager.position;
        Vector2 pulled = player.camera.WorldToScreenPoint(head - Vector3.forward * 6);
        hand.Press(player.camera.WorldToScreenPoint(head), after: 1);
        hand.Move(pulled, after: 10);
        Assert.True(entry.game.arrow.gameObject.activeSelf);
        entry.Pause();
        // The finger goes up at full pull while the game stands still, so no frame of play sees it
        // happen.
        hand.Lift(pulled, after: 2);
        entry.Resume();
        host.Step(10);
        Assert.False(entry.game.arrow.gameObject.activeSelf);
        Assert.NotNull(ball.HoldPlayer);
    }

    [Fact]
    public void Another_level_takes_the_place_of_the_running_one()
    {
        Begin(3);
        TableFootballGame before = entry.game;
        var ball = FindObject<Football>(inactiveToo: true);
        Until("the ball", () => ball.IsInit, 300);
        // Gives the old match a score of 1, so that the 0 below proves that it was cleared.
        ball.shotingOpp = true;
        host.Step();
        Assert.Equal("1", ui.ourScoreLabel.text);
        // The first callback would fetch the template; calling it fails the test, as the game
        // object of the running level has to be used again.
        entry.Open(16, (_, _) => Assert.Fail("the template is there already"), (_, _) => { });
        host.Step(2);
        Assert.Same(before, entry.game);
        Assert.Equal(("0", true), (ui.ourScoreLabel.text, ui.CountDownPanel.activeSelf));
        // In the order of the slots, and the opponent faces an own keeper.
        Assert.Equal(Enumerable.Range(0, 14), TFPlayer.Manager.globalPlayers.Select(p => p.ID));

        // The same one once more begins anew, too.
        Until("the ball", () => ball.IsInit, 300);
        // Opens the same level out of a finished match, where the state has to return to PLAYING.
        entry.Fail();
        entry.Open(16, (_, _) => Assert.Fail("the template is there already"), (_, _) => { });
        host.Step(2);
        Assert.Equal((GAME_STATE.PLAYING, true), (entry.State(), ui.CountDownPanel.activeSelf));
    }

    /// <summary>Of a thousand hard shots one or two went through walls that were no thicker than their way in a step.</summary>
    [Fact]
    public void No_wall_lets_a_hard_shot_through()
    {
        Begin(1);
        Until("the figure", () => TFPlayer.Manager.globalPlayers.Count == 1, 30);
        // The way that a hard shot covers in one physics step. If that were 1, the thinnest side
        // of a wall would have to be more than 4.
        float step = TFPlayer.Manager.globalPlayers[0].ShotVelcoity * Clock.fixedDeltaTime;
        BoxCollider[] walls = [.. FindObjects<BoxCollider>().Where(box => box.name == "wall")];
        // Assert.All passes on an empty list, so without this a changed name of the walls would go
        // unnoticed.
        Assert.NotEmpty(walls);
        Assert.All(walls, wall => Assert.True(MathF.Min(wall.size.x, MathF.Min(wall.size.y, wall.size.z)) > 4 * step));
    }

    /// <summary>
    /// A table type that exists just to be asked for and has no data in the game.
    /// </summary>
    sealed class OtherTable : RiveraDazo.Kits.IStatic { public void Parse() { } }

    [Fact]
    public void A_table_that_the_game_lacks_is_none()
    {
        Begin(1);
        // A missing table gives null and no exception, while the level table has 16 rows.
        Assert.Equal((16, null), (StaticPool.Get<LevelStatic>().Count, StaticPool.Get<OtherTable>()));
    }

    [Fact]
    public void A_level_without_a_row_is_lost_and_closed()
    {
        Open("tablefootball", 99);
        host.Step(2);
        // The logged message says that the level is not configured: 99 lies beyond the 16 rows.
        Expect("未配置的关卡");
        Assert.Equal((GAME_STATE.NONE, true), (entry.State(), entry.game == null));
    }

    /// <summary>
    /// Match is given slot IDs alone, so no level has to be opened.
    /// </summary>
    [Theory]
    [InlineData(10, 7, true)]   // the next row of a lane
    [InlineData(13, 7, false)]
    [InlineData(7, 6, true)]    // over the middle line
    [InlineData(8, 4, true)]
    [InlineData(8, 5, true)]    // across
    [InlineData(9, 4, true)]
    [InlineData(11, 9, false)]
    [InlineData(11, 12, true)]
    [InlineData(13, 1, true)]   // whoever stands in the middle reaches both sides
    public void Passes_go_along_lanes_and_rows(int from, int to, bool can) => Assert.Equal(can, TFPlayer.Manager.Match(from, to));
}
