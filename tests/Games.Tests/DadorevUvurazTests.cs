/*
 * Plays the bubble game in the client, by taps and frames, and reads the outcome from its
 * singletons. Most tests follow one path: Open starts a level and waits for a bubble in the
 * catapult, Hang replaces the field with one drawn in text, Shoot taps in a direction and waits
 * again, and Field turns the cells back into text. Kind and Sign translate between signs and items
 * in both directions. Tests that look at a moment within a shot use Tap and count frames
 * themselves, because WaitForShot would run past it.
 */
using DadorevUvurazEnter;
using Art;
using vusk;
using Entry = DadorevUvurazEnter.DadorevUvurazEnter;
using Bubble = DadorevUvurazEnter.Ball;
using Square = DadorevUvurazEnter.Square;

namespace Games.Tests;

/// <summary>Bubbles shot at bubbles.</summary>
public class DadorevUvurazTests : ClientTest
{
    static mainscript main => mainscript.Instance;
    static GameState status => GameEvent.Instance.GameStatus;
    /// <summary>
    /// The sign's place in the catalogue is also the item's place in the editor's list, so both
    /// must keep the same order. Sign goes the other way.
    /// </summary>
    static ItemKind Kind(char sign) => LevelEditorBase.THIS.items[DadorevUvurazLevels.Catalogue.IndexOf(sign)];

    /// <summary>The game's one instance outlives the host, and would still say that it plays.</summary>
    public override void Dispose()
    {
        Entry.Instance.Close();
        base.Dispose();
    }

    void Open(int level, int luck = 1)
    {
        Open("dadorevuvuraz", level, luck);
        WaitForShot();
    }

    void WaitForShot()
    {
        // Ends when a bubble lies ready and unlaunched, when the level is no longer being played,
        // or after 600 frames. Running out of frames raises no error here, so it shows in the
        // caller's assertions.
        for (int rest = 600; rest > 0 && Entry.Instance.State() == GAME_STATE.PLAYING && !(status == GameState.Playing && main.lauchingBall != null && !main.lauchingBall.launched && !Square.waitForAnim); rest--) host.Step();
    }

    /// <summary>
    /// The centre of a 1080 by 1920 screen is the world's origin, and 7 world units fill half the
    /// height: (0, 7) becomes (540, 1920).
    /// </summary>
    static Vector2 OnScreen(Vector3 world) => new(540 + world.x * 960 / 7, 960 + world.y * 960 / 7);

    void Tap(Vector3 world) => Tap(OnScreen(world), held: 2, after: 2);

    /// <summary>Hangs bubbles there in place of the level's own, with at most one cub to free. A dot is a free cell.</summary>
    void Hang(params string[] rows)
    {
        foreach (Square cell in creatorBall.Instance.squares) cell.destroy();
        // Lets the destroyed bubbles go before new ones take their cells.
        host.Step(2);
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < rows[row].Length; column++)
                if (rows[row][column] != '.') creatorBall.Instance.createBall(creatorBall.Instance.GetSquare(row, column).transform.position, Kind(rows[row][column]).color, false, row, Kind(rows[row][column]));
        // The new bubbles have to be bound to their cells before their neighbours can be
        // connected.
        creatorBall.BindBalls(0.2f, overwrite: true);
        main.connectNearBallsGlobal();
        // The goal becomes one cub even if none is hung. Such a field cannot be won by freeing
        // cubs.
        LevelData.SetTotalTargetCount(1);
    }

    static string[] Field() =>
        [.. creatorBall.Instance.squares.Take(BubbleField.Columns * BubbleField.Rows).Chunk(BubbleField.Columns).Select(row => string.Concat(row.Select(cell => Sign(cell.Busy))))];

    /// <summary>
    /// A cell whose bubble is marked as destroyed counts as free already. An item missing from the
    /// list gives index -1 and so an exception, not a wrong sign.
    /// </summary>
    static char Sign(Bubble ball) => ball == null || ball.Destroyed ? '.' : DadorevUvurazLevels.Catalogue[LevelEditorBase.THIS.items.IndexOf(ball.ItemKind)];

    /// <summary>
    /// The kind is set on the bubble that lies ready, so one must be in the catapult.
    /// </summary>
    void Shoot(char sign, float degrees)
    {
        main.lauchingBall.SetKind(Kind(sign));
        Shoot(degrees);
    }

    void Shoot(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        Vector3 from = main.boxCatapult.transform.position;
        // The tap lies up to 8 units away, but no more than 3.8 to the side, which keeps it on the
        // screen for a catapult in the middle. At -63 degrees that is about 4.26 units. The floor
        // of 0.01 prevents a division by zero straight up.
        float far = MathF.Min(8, 3.8f / MathF.Max(MathF.Abs(sin), 0.01f));
        Tap(from + new Vector3(sin, cos) * far);
        WaitForShot();
    }

    /// <summary>Looks one shot ahead, swaps the two bubbles where that is better, and does not quite hit.</summary>
    void Aim(Random random)
    {
        // The next bubble comes into sight a moment later.
        for (int rest = 40; rest > 0 && main.boxSecond.Busy == null && LevelData.LimitAmount > 1; rest--) host.Step();
        var field = new BubbleField(Field());
        (float angle, float worth) best = BubblePlayer.Best(field, Sign(main.lauchingBall));
        // The pattern with var matches whatever Best returns and only gives it a name. A swap has
        // to gain more than 1 in worth.
        if (main.boxSecond.Busy != null && BubblePlayer.Best(field, Sign(main.boxSecond.Busy)) is var other && other.worth > best.worth + 1)
        {
            main.ChangeBoost();
            WaitForShot();
            // A swap leaves the field as it was, so the angle found for the second bubble still
            // holds.
            best = other;
        }
        // The error is spread evenly between one degree left and one degree right.
        Shoot(best.angle + (random.NextSingle() - 0.5f) * 2);
    }

    [Theory]
    // Three alike pop, and what hung on them falls.
    [InlineData('r', "bbbbrrbbbbb|....g......|....y......", "bbbb..bbbbb")]
    // Two do not.
    [InlineData('r', "bbbbbrbbbbb", "bbbbbrbbbbb|.....r.....")]
    // A nut breaks when something lands beside it, and stone stays.
    [InlineData('y', "bbbbbn#bbbb", "bbbbb.#bbbb|.....y.....")]
    public void A_shot_changes_the_field(char shot, string before, string after)
    {
        Open(1);
        // With moves to spare, the shot under test is not the last one and the level goes on.
        LevelData.LimitAmount = 9;
        Hang(before.Split('|'));
        Shoot(shot, 0);
        // Empty rows are dropped, so the expected text lists just the rows that still hold a
        // bubble.
        Assert.Equal(after.Split('|'), Field().Where(row => row.Trim('.') != ""));
    }

    [Fact]
    public void A_group_of_four_scores_a_hundred()
    {
        Open(1);
        // Three hang here and the shot makes the fourth.
        Hang("bbbbrrrbbbb");
        Shoot('r', 0);
        Assert.Equal(100, mainscript.score);
    }

    [Fact]
    public void A_full_lamp_charges_the_shot_with_fire()
    {
        Open(1);
        // No two neighbours in a row are alike, so the gaps below come from the fire and not from
        // a matching group.
        Hang("bgbgbgbgbgb", "gbgbgbgbgb.", "bgbgbgbgbgb");
        LevelData.powerups[0] = 1;
        Lamp lamp = FindObjects<Lamp>(inactiveToo: true).First(l => l.powerup == Powerups.FIRE);
        lamp.gameObject.SetActive(true);
        host.Step();
        // Fourteen fills are not enough, and a click on the lamp then does nothing. Two more bring
        // it to 1.
        for (int i = 0; i < 14; i++) lamp.Fill(ItemColor.RED);
        lamp.OnClick();
        Assert.Equal(Powerups.NONE, main.lauchingBall.powerUp);
        for (int i = 0; i < 2; i++) lamp.Fill(ItemColor.RED);
        Assert.Equal(1, lamp.fillRect.fillAmount);
        lamp.OnClick();
        Assert.Equal((Powerups.FIRE, 0), (main.lauchingBall.powerUp, lamp.fillRect.fillAmount));
        Shoot(0);
        // Two rings around the cell below the third row.
        Assert.Equal(["bgbgbgbgbgb", "gbgb...bgb.", "bgbg....bgb"], Field().Take(3));
    }

    [Fact]
    public void A_shot_of_all_colours_needs_but_one()
    {
        Open(1);
        Hang("bbbbbgbbbbb");
        Boost boost = FindObjects<Boost>(inactiveToo: true).First(b => b.boostType == BoostType.ColorBallBoost);
        // Asking twice must leave the boost on, not switch it off again.
        boost.SetBoost(BoostType.ColorBallBoost);
        boost.SetBoost(BoostType.ColorBallBoost);
        Assert.True(main.lauchingBall.colorBoost && boost.check.activeSelf);
        Shoot(0);
        Assert.DoesNotContain('g', string.Concat(Field()));
        Assert.False(boost.check.activeSelf);
    }

    [Fact]
    public void The_menu_lets_the_game_go_on_after_a_second_and_the_client_at_once()
    {
        Open(1);
        Entry.Instance.Pause();
        MenuManager.Instance.MenuPause.GetComponent<AnimationManager>().CloseMenu();
        // After 50 frames the closing menu still holds the game, and 15 more let it go. Resume
        // below takes effect at once.
        host.Step(50);
        Assert.Equal(GAME_STATE.PAUSE, Entry.Instance.State());
        host.Step(15);
        Assert.Equal((GAME_STATE.PLAYING, GameState.Playing), (Entry.Instance.State(), status));
        Entry.Instance.Pause();
        Entry.Instance.Resume();
        Assert.False(MenuManager.Instance.MenuPause.activeSelf);
        // Long enough for anything left over from the closed menu to show, and the game must still
        // be playing.
        host.Step(80);
        Assert.Equal(GameState.Playing, status);
    }

    /// <summary>The last cub falls a moment after the last shot has landed.</summary>
    [Fact]
    public void A_pause_after_the_last_shot_does_not_lose_the_level()
    {
        Open(1);
        Hang("bbbbrrbbbbb", "....G......");
        (LevelData.LimitAmount, mainscript.score) = (1, LevelData.star1);
        main.lauchingBall.SetKind(Kind('r'));
        // Taps directly, because Shoot would wait until the shot is over and miss the pause in
        // between.
        Tap(main.boxCatapult.transform.position + Vector3.up * 8);
        Until("the next bubble", () => main.newBall == null, 120);
        Entry.Instance.Pause();
        host.Step();
        Entry.Instance.Resume();
        host.Step(2);
        // The field is still blocked and the cub not yet counted, though no move is left. The
        // pause must not lead to a verdict here.
        Assert.Equal((GameState.BlockedGame, 0), (status, LevelData.GetTargetCount()));
        Until("the field", () => status != GameState.BlockedGame, 120);
        Assert.Equal(GameState.WinProccess, status);
    }

    [Fact]
    public void A_last_shot_that_burns_at_stone_loses_the_level()
    {
        Open(1);
        // No cub hangs here while Hang asks for one, so the level has to end as lost once its only
        // move is spent.
        Hang("bbbb###bbbb");
        LevelData.LimitAmount = 1;
        main.SetPower(Powerups.FIRE);
        Shoot(0);
        Assert.Equal(GAME_STATE.FINISH, Entry.Instance.State());
    }

    [Fact]
    public void Ice_that_fire_opens_stays_in_sight()
    {
        Open(1);
        Hang("bbbb***bbbb", "bgbgbgbgbg.");
        main.SetPower(Powerups.FIRE);
        Shoot(0);
        // Covers each bubble that is left, those freed from ice and those never touched.
        Assert.All(creatorBall.Instance.squares.Where(cell => cell.Busy != null), cell => Assert.True(cell.Busy.picture.gameObject.activeInHierarchy));
    }

    /// <summary>One of the three goes by the wall, and lands when the others have long been still.</summary>
    [Fact]
    public void A_last_shot_of_three_is_over_with_the_last_of_them()
    {
        Open(1);
        Hang("bgbgbgbYbgb");
        LevelData.LimitAmount = 1;
        main.SetPower(Powerups.TRIPLE);
        Shoot(-63);
        // WaitForShot returns once the level is no longer being played, so the cub must be counted
        // and the win stored by then.
        Assert.Equal((1, 1), (LevelData.GetTargetCount(), Preferences.GetInt("Won")));
    }

    [Fact]
    public void A_touch_counts_from_before_the_next_bubble_is_there()
    {
        Open(1);
        float moves = LevelData.LimitAmount;
        Vector3 above = main.boxCatapult.transform.position + Vector3.up * 8;
        Tap(above);
        // The finger goes down while no bubble is ready and lifts when one is. The shot counts,
        // which makes two moves with the tap before.
        hand.Press(OnScreen(above), after: 2);
        WaitForShot();
        hand.Lift(after: 2);
        Assert.Equal(moves - 2, LevelData.LimitAmount);

        // On its way into the catapult.
        Until("the catapult", () => status == GameState.Playing, 200);
        Tap(above);
        // The tap has been taken, but no move is spent while the bubble is still on its way.
        Assert.Equal((true, moves - 2), (Square.waitForAnim, LevelData.LimitAmount));
        WaitForShot();
        // The bubble is now ready, and two frames let the kept tap launch it, which spends the
        // third move.
        host.Step(2);
        Assert.Equal(moves - 3, LevelData.LimitAmount);
    }

    [Fact]
    public void A_shot_waits_while_the_game_is_paused()
    {
        Open(1);
        Hang("bbbbrrbbbbb", "....G......");
        main.lauchingBall.SetKind(Kind('r'));
        Tap(main.boxCatapult.transform.position + Vector3.up * 8);
        Entry.Instance.Pause();
        // Far longer than the shot would need: score and win must stand still until Resume.
        host.Step(200);
        Assert.Equal((GameState.Pause, 0, false), (status, mainscript.score, Entry.Instance.isWon));
        Entry.Instance.Resume();
        Until("the cub", () => Entry.Instance.isWon, 120);
    }

    [Fact]
    public void Nothing_is_left_of_a_level_that_was_closed()
    {
        Open(1);
        FindObjects<Boost>(inactiveToo: true).First(b => b.boostType == BoostType.AimBoost).OnClickBoost();
        Assert.True(BoostVariables.Instance.AimBoost);
        Leave();
        // On a closed level Reset must not start a new one, so the state stays at NONE.
        Entry.Instance.Reset();
        Assert.Equal(GAME_STATE.NONE, Entry.Instance.State());
        Open(1);
        Assert.False(BoostVariables.Instance.AimBoost);
    }

    [Fact]
    public void A_pause_lasts_from_the_first_moment_of_a_level()
    {
        Open(1);
        Entry.Instance.Reset();
        // Follows Reset without a frame in between, so the pause comes before the level has set
        // itself up.
        Entry.Instance.Pause();
        host.Step(200);
        Assert.Equal(GameState.Pause, status);
        Entry.Instance.Resume();
        WaitForShot();
        Assert.Equal(GameState.Playing, status);
    }

    [Fact]
    public void A_reset_in_the_middle_of_the_feast_ends_it()
    {
        Open(1);
        // Reaches the goal without a shot, which starts the win on the following frames.
        LevelData.AddTargetCount(LevelData.GetTotalTargetCount());
        mainscript.score = 10;
        host.Step(30);
        GameObject cleared = GameEvent.canvasRoot.transform.Find("LevelCleared").gameObject;
        Assert.Equal((GameState.WinProccess, true, true), (status, cleared.activeSelf, Entry.Instance.isWon));
        Entry.Instance.Reset();
        WaitForShot();
        Assert.False(cleared.activeSelf);
        Assert.Equal((0, GAME_STATE.PLAYING), (LevelData.GetTargetCount(), Entry.Instance.State()));
    }

    /// <summary>
    /// Numbers above 7 are cubs: 14 in the first text, 10 and 8 in the second. These lie 7 above 3
    /// and 1 and add no colour of their own. A limit of 9 still gives no more than five colours.
    /// </summary>
    [Theory]
    [InlineData("COLOR LIMIT 9\n0 7 14 0", "YELLOW RED BLUE GREEN VIOLET", 1)]
    [InlineData("COLOR LIMIT 5\n3  1 10\n\n 8 3", "RED BLUE", 2)]
    public void A_level_text_names_colours_and_cubs(string rows, string colours, int cubs)
    {
        Open(1);
        LevelData.ProcessGameDataFromString("MODE 2\nSIZE 11/70\nLIMIT 0/25\nSTARS 1/2/3\nPOWERUPS 0/0/1/0\n" + rows);
        Assert.Equal(colours.Split(' ').Order(), LevelData.colorsDict.Values.Select(c => c.ToString()).Order());
        // Both texts fill two rows of eleven cells. The blank line in the second is no row, or its
        // last numbers would land beyond cell 22.
        Assert.Equal((25, cubs), (LevelData.LimitAmount, LevelData.GetTotalTargetCount()));
        // Nothing is left of the level before.
        Assert.All(LevelData.map.Skip(22), cell => Assert.Equal(0, cell));
    }

    /// <summary>In the game itself, with its walls, without lamps and helpers.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(35)]
    [InlineData(60)]
    [InlineData(98)]
    [InlineData(105)]
    public void A_hand_that_misses_a_little_wins(int level)
    {
        // Each try opens the level with another luck and another hand. The fourth loss fails the
        // test.
        for (int tries = 1; ; tries++)
        {
            Open(level, luck: tries);
            var random = new Random(tries);
            while (Entry.Instance.State() == GAME_STATE.PLAYING) Aim(random);
            if (LevelData.GetTargetCount() == LevelData.GetTotalTargetCount()) break;
            Assert.True(tries < 4, "level " + level + ": " + LevelData.GetTargetCount() + " of " + LevelData.GetTotalTargetCount() + " cubs are free");
            Leave();
            host.Step(2);
        }
        // One win is stored, whatever the number of lost tries before it.
        Assert.Equal(1, Preferences.GetInt("Won"));
        if (level < 5) Assert.Equal(3, main.stars);
    }

    [Fact]
    public void A_level_that_does_not_exist_is_lost()
    {
        // Started by script, since Open waits for a shot that never comes here.
        scripts.Run("require('hub').play('dadorevuvuraz', 106)");
        Until("the loss", () => Entry.Instance.State() == GAME_STATE.FINISH);
        Expect("There is no level 106");
    }
}
