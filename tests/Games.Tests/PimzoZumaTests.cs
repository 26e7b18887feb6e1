/*
 * Plays the ball chain in the client, with chosen balls on the first level's road, and checks
 * bursts, boosters, pauses and endings. Roll opens the game, swaps the waves of the level while it
 * loads and records each message the game sends out. Shoot and Quiet then drive a shot until the
 * stack of game states is back to normal, and Colors gives the chain as text. The cannon, the
 * states and the chain are static and outlive a level, so each test leaves the game when it is
 * disposed.
 */
using Ostrel.Script;
using vusk;
using vuskPimzoZadiEnter;
using vuskPimzoZadiEnterHallimore;

namespace Games.Tests;

/// <summary>Balls shot into a rolling chain.</summary>
public class PimzoZumaTests : ClientTest
{
    readonly List<string> heard = new();

    static PimzoZadiEnter game => PimzoZadiEnter.Instance;
    static SphereController chain => MainController.instance.sphereControllers[0];
    /// <summary>
    /// Written from the first ball in the list to the pusher, which shows as "p": two balls of
    /// Sphere3 before it read "33p".
    /// </summary>
    static string Colors => string.Concat(chain.spheres.Select(ball => ball.type == Sphere.Type.Pusher ? "p" : "" + (int)(ball.type + 1)));

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // Has to come before the base class clears up, as leaving still needs the running client.
        Leave();
        base.Dispose();
    }

    /// <summary>The first level's road with other balls, all of them on it.</summary>
    void Roll(string balls, float speed = 0.3f, int seconds = 7)
    {
        Open("pimzozuma");
        // Both callbacks are taken from the game before it is opened again, so that the
        // replacements below can pass files and messages on to them.
        Action<string, Action<EngineObject>> files = game.loader;
        Action<string, object[]> client = game.messager;
        game.Open(1, (path, done) => files(path, asset =>
        {
            if (asset is Attacks level)
            {
                // Changes a copy, since the loaded asset may be handed out again to another test.
                level = Copy(level);
                level.speed = speed;
                level.attacks = [new Attack { listBalls = balls }];
                asset = level;
            }
            done(asset);
        }), (message, values) =>
        {
            // A message without values is recorded with an empty tail, so null does no harm here.
            heard.Add(message + " " + string.Join(" ", values ?? []));
            client(message, values);
        });
        host.Step(seconds * 60);
    }

    [Fact]
    public void A_level_that_was_left_gives_the_next_cannon_no_colours()
    {
        string Cannon()
        {
            Open("pimzozuma");
            return string.Join(" ", BallShooter.instance.slots.Select(slot => slot.sphere.type));
        }
        string first = Cannon();
        // Puts a colour that the first cannon did not hold into the static list, as if the level
        // just played had left it there. The next opening must give the same balls in spite of it.
        SphereController.currentTypes.AddRange(Enum.GetValues<Sphere.Type>().Where(type => !first.Contains(type.ToString())).Take(1).Select(type => new SphereType { type = type, number = 3 }));
        Assert.Equal(first, Cannon());
    }

    /// <summary>Shoots a ball of a kind at one of the chain, and waits until all is quiet.</summary>
    void Shoot(Sphere.Type type, int at)
    {
        BallShooter.instance.SpawnBalls(type);
        host.Step();
        BallShooter.instance.Shoot(chain.spheres[at].transform.position);
        // Quiet stops at the first normal frame, so the shot gets a head start to reach the chain.
        host.Step(20);
        Quiet();
    }

    void Quiet()
    {
        // Waits at most 600 frames. The states still on the stack are named in the failure, which
        // tells where a shot got stuck.
        for (int i = 0; i < 600 && !GameState.IsNormal(); i++) host.Step();
        Assert.True(GameState.IsNormal(), "Still " + string.Join(", ", GameState.states));
    }

    [Fact]
    public void Three_burst_the_rest_rolls_together_and_bursts_too()
    {
        Roll("1 1 2 2 1 3");
        // The new 2 makes 1 1 2 2 2 1 3. The 2s burst, the gap closes to 1 1 1 3, and the 1s burst
        // as well, which is why two explosions are counted.
        Shoot(Sphere.Type.Sphere2, 3);
        Assert.Equal("3p", Colors);
        Assert.Equal(2, MainController.instance.numContinuousExplode);
        // Its colour is all that the cannon offers now.
        Assert.All(BallShooter.instance.slots, slot => Assert.Equal(Sphere.Type.Sphere3, slot.sphere.type));

        Shoot(Sphere.Type.Sphere3, 0);
        // Two of a kind do not burst, and the level goes on without a message until the third one
        // arrives.
        Assert.Equal("33p", Colors);
        Assert.Empty(heard);
        Shoot(Sphere.Type.Sphere3, 1);
        host.Step(60);
        Assert.Equal(["Finish True 100"], heard);
        Assert.True(ScoreNumber.instance.Number >= 10000);
    }

    [Fact]
    public void While_no_ball_is_on_its_way_the_cannon_keeps_its_colours()
    {
        Roll("1 1 2 2 1 3");
        Sphere[] Loaded() => [.. BallShooter.instance.slots.Select(slot => slot.sphere)];
        Sphere[] before = Loaded();
        // With no colours on the road the cannon has nothing to choose from, and it must keep the
        // same ball objects, not merely equal colours.
        SphereController.currentTypes.Clear();
        BallShooter.instance.UpdateBalls();
        Assert.Equal(before, Loaded());
    }

    [Fact]
    public void Ice_saves_once_neighbours_show_their_colour_and_black_stays()
    {
        Roll("b h 1 1i2 3 3 2");
        Sphere iced = chain.spheres[3];
        // Read before the shot, because it is the colour that the hidden ball must show
        // afterwards.
        Sphere.Type hidden = chain.spheres[1].hiddenType;
        Shoot(Sphere.Type.Sphere1, 2);
        // The shot bursts with the plain 1 beside it. The iced 1 would belong to the group too,
        // but loses one of its two layers instead and stays in the chain.
        Assert.Equal((1, Sphere.Status.Moving), (iced.iceLayer, iced.status));
        Assert.Equal(hidden, chain.spheres[1].type);
        Assert.Equal(Sphere.Type.Black, chain.spheres[0].type);

        // A ball of all colours takes two pairs with it.
        int before = chain.spheres.Count;
        Shoot(Sphere.Type.MultiColor, chain.spheres.FindIndex(ball => ball.type == Sphere.Type.Sphere3));
        // The shot itself is not in the earlier count, so at least two balls of the chain must
        // have gone.
        Assert.InRange(chain.spheres.Count, 0, before - 2);
    }

    [Theory]
    [InlineData("1 2 1 2 1 2 1", "Finish False 0")]
    [InlineData("1 2 1 2", "Finish True 100")]
    public void The_fifth_ball_in_the_burrow_loses_and_nothing_is_told_after_it(string balls, string result)
    {
        // The high speed brings the chain to its end without a shot. Seven balls lose the level
        // there, while four still win it.
        Roll(balls, speed: 14);
        host.Step(600);
        Assert.Equal([result], heard);
        // The level is over, so a pause may neither open a dialog nor send a second message.
        game.Pause();
        Assert.False(DialogController.instance.IsDialogShowing());
        Assert.Empty(chain.spheres);
        Assert.Equal(0, ScoreNumber.instance.Number);
    }

    [Fact]
    public void A_touch_during_a_chain_reaction_is_the_next_shot()
    {
        Roll("1 1 2 2 1 3");
        BallShooter.instance.SpawnBalls(Sphere.Type.Sphere2);
        host.Step();
        BallShooter.instance.Shoot(chain.spheres[3].transform.position);
        Until("the way back", () => GameState.IsReversing(), 120);
        Sphere before = BallShooter.instance.flyingBall;
        Tap(new Vector2(540, 520));
        // The touch comes while the balls roll back. It is kept, not fired, so the flying ball is
        // still the old one.
        Assert.Same(before, BallShooter.instance.flyingBall);
        Until("the end of the way back", () => !GameState.IsReversing(), 300);
        // Two frames after the way back the kept touch must have become a shot with another ball.
        host.Step(2);
        Assert.True(GameState.IsFlying());
        Assert.NotSame(before, BallShooter.instance.flyingBall);
    }

    [Fact]
    public void The_lesson_in_swapping_begins_with_two_colours()
    {
        // The colours come by chance, so several seeds are tried. One alone could give two
        // different balls by luck.
        for (int seed = 1; seed <= 6; seed++)
        {
            Open("pimzozuma", 5, seed);
            host.Step(5);
            Assert.NotEqual(BallShooter.instance.slots[0].sphere.type, BallShooter.instance.slots[1].sphere.type);
            Leave();
            host.Step(2);
        }
    }

    [Fact]
    public void Boosters_are_used_up_bought_and_do_not_silence_the_cannon()
    {
        // No two neighbours are alike, so nothing bursts before a booster is used.
        Roll("1 2 3 1 2 3 1 2 3 1 2 3 1 2 3 1 2 3");
        FooterBooster Button(int id) => Array.Find(FindObjects<FooterBooster>(), one => one.boosterID == id);
        Button(4).OnClick();
        Assert.True(GameState.IsBackwarding());
        Quiet();

        Button(1).OnClick();
        host.Step(2);
        Assert.All(BallShooter.instance.slots, slot => Assert.Equal(Sphere.Type.Bomb, slot.sphere.type));
        Button(1).OnClick();
        // The stock begins at 2. The first click loads bombs and takes one, and the second finds
        // them loaded and takes none.
        Assert.Equal(1, Utils.GetBoosterNumber(1));

        Utils.SetBoosterNumber(3, 0);
        Button(3).OnClick();
        host.Step(30);
        Assert.Equal(0, Clock.timeScale);
        var shop = (ShopDialog)DialogController.instance.current;
        shop.OnBuyBoosterClick(3);
        shop.OnBuyBoosterClick(3);
        // Both clicks come in one frame, yet only one purchase goes through: five boosters, and no
        // coins left.
        Assert.Equal((5, 0), (Utils.GetBoosterNumber(3), CurrencyController.GetBalance()));
        Assert.True(MiniGames.GoBack());
        host.Step(30);
        Assert.Equal((1f, false), (Clock.timeScale, DialogController.instance.IsDialogShowing()));

        // It may win the level.
        int balls = chain.spheres.Count;
        Button(0).OnClick();
        host.Step(10);
        Button(2).OnClick();
        host.Step(3);
        // The first booster is still at work when the next is used, and the cannon must shoot all
        // the same.
        Assert.True(GameState.IsFlying());
        host.Step(60 * 8);
        Quiet();
        Assert.InRange(chain.spheres.Count, 0, balls - 5);
        Assert.Equal(1, Utils.GetBoosterNumber(0));
    }

    [Fact]
    public void No_booster_is_lost()
    {
        Roll("1 2 1 2");
        FooterBooster Button(int id) => Array.Find(FindObjects<FooterBooster>(), one => one.boosterID == id);
        int[] Stock() => [.. Enumerable.Range(0, 5).Select(Utils.GetBoosterNumber)];
        // While the balls in the cannon change places only one load can wait.
        BallShooter.instance.ExchangeBalls();
        // Three clicks while the balls are changing places: the first is loaded and paid for, the
        // other two must cost nothing. The stock is listed by booster id, so only the entry for 1
        // drops.
        foreach (int id in new[] { 1, 1, 2 }) Button(id).OnClick();
        host.Step(30);
        Assert.Equal([2, 1, 2, 2, 2], Stock());
        Assert.Equal(Sphere.Type.Bomb, BallShooter.instance.slots[0].sphere.type);

        // One that was caught is still on its way.
        MainController.instance.GiveBonusBooster(Vector3.zero, 4);
        game.Fail();
        Button(2).OnClick();
        // After the loss a click takes nothing from the stock, and the caught booster has not
        // arrived yet. Starting again is what credits it, raising the last entry from 2 to 3.
        Assert.Equal([2, 1, 2, 2, 2], Stock());
        game.Reset();
        Assert.Equal([2, 1, 2, 2, 3], Stock());
    }

    /// <summary>In one they pass the ball behind the gap without a touch.</summary>
    [Fact]
    public void Balls_that_roll_back_meet_the_others_also_in_a_long_frame()
    {
        // Tries the long frame at six moments of the way back, after 20, 24 and so on up to 40
        // frames.
        for (int wait = 20; wait < 44; wait += 4)
        {
            Roll("1 1 2 2 1 3");
            BallShooter.instance.SpawnBalls(Sphere.Type.Sphere2);
            host.Step();
            BallShooter.instance.Shoot(chain.spheres[3].transform.position);
            Until("the way back", () => GameState.IsReversing(), 120);
            host.Step(wait);
            // One step of 0.15 seconds covers as much as nine ordinary frames at 60 a second.
            host.Step(1, 0.15);
            Quiet();
            Assert.Equal("3p", Colors);
        }
    }

    /// <summary>A ball that has caught coins flies on beside the next shot, and may catch a pause at any moment.</summary>
    [Theory]
    [InlineData(GameState.State.Joining)]
    [InlineData(GameState.State.Reversing)]
    public void A_caught_pause_stops_no_ball_half_way(GameState.State busy)
    {
        Roll("1 1 2 2 1 3");
        BallShooter.instance.SpawnBalls(Sphere.Type.Sphere2);
        host.Step();
        BallShooter.instance.Shoot(chain.spheres[3].transform.position);
        Until("the moment", () => GameState.GetLastState() == busy, 120);
        Assert.Equal(busy, GameState.GetLastState());
        // Those that are pulled back wait a moment first.
        host.Step(busy == GameState.State.Reversing ? 19 : 1);
        MainController.instance.PauseByItem();
        Quiet();
        host.Step(60 * 6);
        Assert.False(GameState.pauseByItem);
        // The last ball in the list moves again only if the pause has ended and given the chain
        // its speed back.
        Assert.True(chain.spheres[^1].speed > 0);
    }

    [Fact]
    public void What_was_given_up_in_the_pause_dialog_is_not_replayed()
    {
        Roll("1 2 1 2");
        game.Pause();
        host.Step(30);
        var dialog = (PauseDialog)DialogController.instance.current;
        dialog.OnMenuClick();
        // Both buttons are pressed before the dialog has had a frame to close. The first choice
        // stands: the game is finished and has said so once.
        dialog.OnReplayClick();
        host.Step(30);
        Assert.Equal((GAME_STATE.FINISH, 1), (game.State(), heard.Count));
    }

    /// <summary>A bomb that has caught coins flies on beside the next shot.</summary>
    [Fact]
    public void A_ball_still_joins_when_a_bomb_goes_off_elsewhere()
    {
        Roll("1 2 3 4 1 2 3 4 1 2");
        BallShooter.instance.SpawnBalls(Sphere.Type.Sphere5);
        host.Step();
        BallShooter.instance.Shoot(chain.spheres[6].transform.position);
        Until("the ball", () => GameState.IsJoining(), 120);
        // Reports a bomb at the first ball directly, while the shot is still squeezing in at the
        // seventh.
        chain.OnBombTouchSphere(chain.spheres[0]);
        Quiet();
        // No other ball has this colour, so a 5 in the chain can only be the shot.
        Assert.Contains('5', Colors);
    }

    [Fact]
    public void A_level_left_during_a_caught_pause_does_not_hold_the_next_one()
    {
        Roll("1 2 1 2");
        MainController.instance.PauseByItem();
        host.Step(30);
        // Makes sure that the caught pause really holds the chain before the level is started
        // again under it.
        Assert.All(chain.spheres, ball => Assert.Equal(0, ball.speed));
        game.Pause();
        host.Step(30);
        game.Reset();
        // Six seconds leave time for a pause carried over from the old level to show itself in the
        // flag, the clock or the speed.
        host.Step(60 * 6);
        Assert.Equal((false, 1f), (GameState.pauseByItem, Clock.timeScale));
        Assert.True(chain.spheres.Count > 0 && chain.spheres[0].speed > 0);
    }

    [Fact]
    public void A_level_without_a_record_is_lost()
    {
        scripts.Run("require('hub').play('pimzozuma', 99)");
        Until("the answer", () => errors.Count > 0 && game.State() == GAME_STATE.FINISH);
        Expect("There is no level 99");
        Expect("level_99.asset");
    }

    [Theory]
    [InlineData(6)]
    [InlineData(8)]
    [InlineData(13)]
    [InlineData(18)]
    public void A_hand_that_misses_a_little_wins(int level)
    {
        // The shooter turns the level into lines of input, which are played while the frames run.
        Open("pimzozuma", level);
        var shooter = new ChainShooter(level);
        Input.Play(shooter.Lines(), null);
        // Allows at most 240 seconds of play, and a level still running then counts as lost.
        for (int i = 0; i < 60 * 240 && game.State() == GAME_STATE.PLAYING; i++) host.Step();
        Assert.True(MainController.instance.isWin, "Lost after " + shooter.taps.Count + " shots");
    }
}
