/*
 * Plays two rope games that share their managers, one with bare ropes and one with dolls hanging
 * on them. Show opens a level, Begin also spends the first touch, and Move carries a plug to a
 * place by two taps. ExpectResult waits for the one message the client is told and checks that the
 * end is final. The shortest answers come from the levels' own map through RopeRules. Ropes,
 * places and the steps left are read from shared managers and static fields, which speak of the
 * level opened last.
 */
using System.IO;
using Packer;
using Art;
using RiveraDazo.Kits;
using RiveraDazo.Kits.ZivaraRurizu;
using vusk;

namespace Games.Tests;

/// <summary>Both games with ropes, played by a hand that misses a little.</summary>
public class ZivaraRurizuTests : ClientTest
{
    const string Ropes = "zivararurizu", Dolls = "zivararurizudoll";

    /// <summary>
    /// Levels are parted by blank lines, and line endings are made alike first, or a file with
    /// other endings would not split. Index 0 holds level 1, hence the level - 1 where it is read.
    /// </summary>
    static readonly Dictionary<string, RopeRules[]> rules = new[] { Ropes, Dolls }.ToDictionary(game => game, game =>
        File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo", game, "levels.map")).ReplaceLineEndings("\n").Trim().Split("\n\n").Select(level => new RopeRules(level.Split('\n'))).ToArray());

    /// <summary>
    /// The fixed seed makes the hand miss in the same way at each run, so that a failure can be
    /// repeated.
    /// </summary>
    readonly Random random = new(3);

    /// <summary>Opens a level and begins the play by a touch that hits nothing.</summary>
    void Begin(string folder, int level)
    {
        Show(folder, level);
        Tap(new Vector2(540, 900));
        host.Step(40);
    }

    /// <summary>
    /// Leaves the first touch to the test, for those that care what it does.
    /// </summary>
    void Show(string folder, int level)
    {
        Open(folder, level);
        host.Step(40);
    }

    void Tap(Component thing) => Tap(Near(thing));

    /// <summary>
    /// Each coordinate is off by -30 to 29 pixels, as the upper bound is not included. Every call
    /// draws anew, so two calls for one thing give different points.
    /// </summary>
    Vector2 Near(Component thing)
    {
        Vector3 at = GameController.instance.main.WorldToScreenPoint(thing.transform.position);
        return new Vector2(at.x + random.Next(-30, 30), at.y + random.Next(-30, 30));
    }

    /// <summary>
    /// The first number is the rope's ID, the second the key of the place. The waits of 18 frames
    /// let the plug come up before the place is touched, and go down before anything follows.
    /// </summary>
    void Move(int rope, int place)
    {
        Tap(RopeManager.instance.GetRope(rope).ropePlugger);
        host.Step(18);
        Tap(PlugPlacesManager.instance.plugPlaces[place]);
        host.Step(18);
    }

    /// <summary>
    /// Goes through the script side, as the client would, and acts on whatever game is current
    /// there.
    /// </summary>
    void Call(string operation) => scripts.Run("Native.Ostrel.Script.MiniGames." + operation + "(require('games').current)");

    /// <summary>
    /// Exactly one message may arrive, within 400 frames. Pressing the button for another attempt
    /// afterwards must leave the final status as it is.
    /// </summary>
    void ExpectResult(string result)
    {
        Until("the result", () => told.Count != 0, 400);
        Assert.Equal([result], told);
        // Nobody would hear how another attempt ends.
        ZivaraRurizuGame.GameStaus end = ZivaraRurizuGame.curGameStaus;
        FindObject<AgainButton>().GetComponent<Button>().onClick.Invoke();
        Assert.Equal(end, ZivaraRurizuGame.curGameStaus);
    }

    /// <summary>
    /// Pairs of folder and level number, counted from 1. They are drawn from the maps, so a level
    /// added there is tested without a change here.
    /// </summary>
    public static IEnumerable<object[]> levels => rules.SelectMany(game => game.Value.Select((_, i) => new object[] { game.Key, i + 1 }));

    /// <summary>All levels: the rules know two ropes at a time, but three can hold each other though no two of them would.</summary>
    [Theory]
    [MemberData(nameof(levels))]
    public void A_shaky_hand_wins_by_the_shortest_answer(string folder, int level)
    {
        Begin(folder, level);
        // Nothing may be told before a move is made, so an end that comes too early fails as well
        // as one that never comes. The 110 frames let the ropes settle and come free between
        // moves.
        foreach ((int rope, int place) in rules[folder][level - 1].Solve())
        {
            Assert.Empty(told);
            Move(rope, place);
            host.Step(110);
        }
        ExpectResult(folder == Ropes ? "True 100" : "0 True 100");
    }

    /// <summary>The first touch begins the play, which takes half a second, and it counts with all that follow it.</summary>
    [Theory]
    [InlineData(Ropes, false)]
    [InlineData(Ropes, true)]
    [InlineData(Dolls, false)]
    [InlineData(Dolls, true)]
    public void The_first_move_may_be_quick_and_drawn(string folder, bool drawn)
    {
        Show(folder, 2);
        RopePlugger plug = RopeManager.instance.GetRope(0).ropePlugger;
        PlugPlace place = PlugPlacesManager.instance.plugPlaces[0];
        // Drawn means one press that is carried over and let go; otherwise two taps, only 15
        // frames apart. Both must count although the play is still beginning.
        if (drawn)
        {
            hand.Press(Near(plug), after: 10);
            hand.Move(Near(place), after: 1);
            hand.Lift(Near(place));
        }
        else
        {
            Tap(plug);
            host.Step(15);
            Tap(place);
        }
        ExpectResult(folder == Ropes ? "True 100" : "0 True 100");
    }

    /// <summary>In the lesson the plug does not go back into its hole, but waits above it for the one place that takes it.</summary>
    [Theory]
    [InlineData(Ropes, 2, RopeState.plugged)]
    [InlineData(Ropes, 1, RopeState.unplugged)]
    [InlineData(Dolls, 2, RopeState.plugged)]
    public void A_plug_is_under_the_finger_that_draws_it_and_goes_home_from_the_air(string folder, int level, RopeState then)
    {
        Show(folder, level);
        Rope rope = RopeManager.instance.GetRope(1);
        int home = rope.curPlugPlace.ID, steps = RellqGameUtilities.NumberOfStepsCurrent;
        Vector2 from = Near(rope.ropePlugger), air = new(600, 1000);
        hand.Press(from, after: 1);
        // Twenty frames lead the finger evenly to its goal; at i = 10 it is halfway. The plug must
        // then be within 10 pixels of it.
        for (int i = 1; i <= 20; i++) hand.Move(Vector2.Lerp(from, air, i / 20f), after: 1);
        Vector3 seen = GameController.instance.main.WorldToScreenPoint(rope.ropePlugger.transform.position);
        Assert.InRange((new Vector2(seen.x, seen.y) - air).magnitude, 0, 10);
        hand.Lift(after: 30);
        // The rope keeps its place, and the count of steps is the same as before: letting go in
        // the air costs nothing.
        Assert.Equal((home, then, steps), (rope.curPlugPlace.ID, rope.curRodState, RellqGameUtilities.NumberOfStepsCurrent));
        if (level != 1) return;
        Tap(PlugPlacesManager.instance.plugPlaces[3]);
        ExpectResult("True 100");
    }

    /// <summary>
    /// The first rope goes to place 3 and comes free there, but its plug is still on the way out
    /// when the second one is sent after it.
    /// </summary>
    [Fact]
    public void A_place_that_a_freed_rope_is_leaving_can_be_chosen()
    {
        Begin(Ropes, 8);
        PlugPlace place = PlugPlacesManager.instance.plugPlaces[3];
        Rope first = PlugPlacesManager.instance.plugPlaces[1].curRopePlugger.rodHost, second = PlugPlacesManager.instance.plugPlaces[0].curRopePlugger.rodHost;
        Move(first.ID, place.ID);
        Until("a free rope", () => first.isFree, 100);
        Tap(second.ropePlugger);
        Tap(place);
        // Right after the tap the place is not yet given; the wish is kept and fulfilled later,
        // within 150 frames. Then both sides must refer to each other, the rope to its place and
        // the place to its plug.
        Assert.NotSame(place, second.curPlugPlace);
        Until("the plug", () => second.curPlugPlace == place, 150);
        Assert.Same(second.ropePlugger, place.curRopePlugger);
    }

    [Fact]
    public void Begun_anew_the_dolls_hang_still()
    {
        Begin(Dolls, 7);
        Call("Reset");
        // Looked at in each of the 120 frames, since a single jerk would be missed by one look at
        // the end.
        for (int frame = 0; frame < 120; frame++)
        {
            host.Step();
            foreach (ZivaraRurizuDollMiniGame.Doll doll in FindObjects<ZivaraRurizuDollMiniGame.Doll>()) Assert.InRange(doll.body.velocity.magnitude, 0, 2);
            foreach (Rope rope in RopeManager.instance.ropes.Values) Assert.False(((ZivaraRurizuDollMiniGame.Rope)rope).nutCtrlObjl.activeInHierarchy);
        }
    }

    /// <summary>On a busy machine.</summary>
    [Fact]
    public void Long_frames_fling_no_doll_away()
    {
        Open(Dolls, 4);
        host.Step(30);
        // Each frame lasts 0.32 seconds, so nearly 13 seconds pass in 40 of them; the ordinary
        // frames afterwards would show a doll still flying.
        host.Step(40, 0.32);
        host.Step(60);
        Assert.All(FindObjects<ZivaraRurizuDollMiniGame.Doll>(), doll => Assert.InRange(doll.body.position.magnitude, 0, 5));
    }

    [Fact]
    public void Given_up_while_the_dolls_are_still_coming_it_stays_so()
    {
        scripts.Run("require('hub').play('" + Dolls + "', 1)");
        // With frames that take no time the game is caught while it is loading, before anything
        // has moved on.
        Until(Dolls, () => state == GAME_STATE.LOADING, frameSeconds: 0);
        Call("Fail");
        host.Step(60);
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void The_first_plug_to_move_is_shown_before_any_touch()
    {
        Show(Dolls, 1);
        Rectangle finger = FindObject<ZivaraRurizuDollMiniGame.FirstMove>().finger;
        Assert.True(finger.gameObject.activeInHierarchy);
        // Taking the plug up is only half of the move, so the finger must go on showing.
        Tap(RopeManager.instance.GetRope(1).ropePlugger);
        host.Step(40);
        Assert.True(finger.gameObject.activeInHierarchy);
    }

    /// <summary>The dolls dance where the client's card would hide them, so the view goes down with them; the next attempt sees the plugs again.</summary>
    [Fact]
    public void The_view_follows_freed_dolls_and_comes_back()
    {
        Begin(Dolls, 7);
        Transform eye = GameController.instance.main.transform;
        // Remembered before the first move, since the view goes down only as the dolls come free.
        // Index 6 below is level 7.
        Vector3 home = eye.position;
        foreach ((int rope, int place) in rules[Dolls][6].Solve())
        {
            Move(rope, place);
            host.Step(110);
        }
        ExpectResult("0 True 100");
        host.Step(60);
        foreach (ZivaraRurizuDollMiniGame.Doll doll in FindObjects<ZivaraRurizuDollMiniGame.Doll>())
            Assert.InRange(GameController.instance.main.WorldToScreenPoint(doll.body.position).y, 700, 1500);
        // The new attempt must put the view back exactly, within two frames.
        Call("Reset");
        host.Step(2);
        Assert.Equal(home, eye.position);
    }

    /// <summary>On both second levels rope 0 lies on top: carried to place 0 it comes free, while rope 1 only winds around it.</summary>
    [Theory]
    [InlineData(Ropes, 0, "True 100")]
    [InlineData(Ropes, 1, "False 0")]
    [InlineData(Dolls, 0, "0 True 100")]
    [InlineData(Dolls, 1, "0 False 0")]
    public void The_last_step_decides_but_not_for_the_next_attempt(string folder, int rope, string result)
    {
        Begin(folder, 2);
        // This attempt spends its only step in vain and is reset before the judgement falls. The
        // 150 quiet frames show that the loss did not reach into the next attempt.
        RellqGameUtilities.NumberOfStepsCurrent = 1;
        Move(1, 3);
        Call("Reset");
        host.Step(150);
        Assert.Empty(told);
        // Paused before play was pressed, the ropes must be looked at all the same.
        Call("Pause");
        host.Step(5);
        Call("Resume");
        host.Step(40);
        // Set once more, because the new attempt begins with its own number of steps.
        RellqGameUtilities.NumberOfStepsCurrent = 1;
        Move(rope, rope == 0 ? 0 : 3);
        ExpectResult(result);
    }

    [Fact]
    public void What_an_attempt_was_about_to_tell_ends_with_it()
    {
        Begin(Ropes, 10);
        // A bomb goes off while the last step is being judged.
        RellqGameUtilities.NumberOfStepsCurrent = 2;
        // Two moves use up both steps without the usual waits, so the judgement and the bomb come
        // close together.
        Tap(RopeManager.instance.GetRope(2).ropePlugger);
        Tap(PlugPlacesManager.instance.plugPlaces[2]);
        Tap(RopeManager.instance.GetRope(1).ropePlugger);
        Tap(PlugPlacesManager.instance.plugPlaces[0]);
        host.Step(40);
        // Due in the next frame.
        RopeManager.instance.GetRope(0).ropeChecker.ChecIsFreeForGameOver(() => told.Add("late"), () => told.Add("late"));
        host.Step(29);
        Call("Reset");
        host.Step(150);
        Assert.Empty(told);
    }

    /// <summary>The client may open a level over another one.</summary>
    [Fact]
    public void Ropes_that_came_free_count_for_their_level_only()
    {
        Show(Ropes, 2);
        for (int attempt = 0; attempt < 2; attempt++)
        {
            // Opened straight over the level before it, without leaving that one.
            ZivaraRurizuGame.instance.LoginInToGame(2);
            host.Step(40);
            Tap(new Vector2(540, 900));
            host.Step(40);
            // The lock holds rope 1 back, so only one of the two ropes comes free in each attempt.
            // Were the first attempt's rope still counted, the second would reach 1 + 1 = 2 and be
            // taken for won.
            RopeManager.instance.GetRope(1).ropeLock = new RopeLock(true, []);
            Move(0, 0);
            host.Step(150);
            Assert.Equal([1], RopeManager.instance.ropes.Keys);
            Assert.Empty(told);
        }
    }

    [Theory]
    [InlineData(Ropes)]
    [InlineData(Dolls)]
    public void Who_leaves_while_the_last_rope_is_reeled_in_has_won(string folder)
    {
        Begin(folder, 2);
        Move(0, 0);
        // Catches the moment when the ropes are free but nothing has been told yet. Leaving then
        // must tell the win first and the closing after it.
        Until("free ropes", () => RopeManager.instance.ropes.Values.All(rope => rope.isFree), 200);
        Assert.Empty(told);
        Leave();
        Assert.Equal(["True", "closed"], told);
    }

    /// <summary>
    /// The only step is spent by a move in vain. Carrying rope 0 to place 0 would win this level,
    /// so a pause that let one more move through would show in the result.
    /// </summary>
    [Fact]
    public void A_pause_gives_no_move_after_the_last_step()
    {
        Begin(Ropes, 2);
        RellqGameUtilities.NumberOfStepsCurrent = 1;
        Move(1, 3);
        Call("Pause");
        Call("Resume");
        Move(0, 0);
        Assert.Equal(0, RellqGameUtilities.NumberOfStepsCurrent);
        ExpectResult("False 0");
    }

    [Fact]
    public void Ropes_lie_above_the_board_however_often_a_plug_goes_to_and_fro()
    {
        Begin(Ropes, 24);
        Vector2 own = new(160, 440), free = new(920, 440);
        // Even rounds carry the plug from its own place to the free one and odd rounds bring it
        // back, so six rounds end where they began.
        for (int i = 0; i < 6; i++)
        {
            Tap(i % 2 == 0 ? own : free);
            host.Step(12);
            Tap(i % 2 == 0 ? free : own);
            host.Step(36);
        }
        host.Step(60);
        // Where none is tied: the board begins at 0.05.
        foreach (Rope rope in RopeManager.instance.ropes.Values)
            for (int i = 1; i < rope.ropeActor.particleCount - 1; i++) Assert.InRange(rope.ropeActor.PlaceOf(i).z, -5, 0);
    }

    /// <summary>It lay free for a moment, and that was seen only when its plug was up again.</summary>
    [Theory]
    [InlineData(Ropes)]
    [InlineData(Dolls)]
    public void A_rope_that_is_put_back_in_time_stays(string folder)
    {
        Begin(folder, 2);
        RellqGameUtilities.NumberOfStepsCurrent = 9;
        Rope rope = RopeManager.instance.GetRope(0);
        int home = rope.curPlugPlace.ID;
        // The other one would come free too, and be out of the way.
        RopeManager.instance.GetRope(1).ropeLock = new RopeLock(true, []);
        // Rope 0 would come free at place 0, but is taken back after only a few frames. Both moves
        // still cost a step each: 9 becomes 7.
        Move(0, 0);
        host.Step(4);
        Move(0, home);
        host.Step(120);
        Assert.Equal((false, 7), (rope.isFree, RellqGameUtilities.NumberOfStepsCurrent));
    }

    [Theory]
    [InlineData(Ropes, "False 0")]
    [InlineData(Dolls, "0 False 0")]
    public void A_level_that_does_not_exist_is_lost(string folder, string result)
    {
        Begin(folder, 99);
        Expect("There is no level 99");
        // Only the game with bare ropes also names the missing file; both end as a loss.
        if (folder == Ropes) Expect("level99.json");
        ExpectResult(result);
    }

    [Fact]
    public void A_bomb_goes_off_when_its_rope_was_moved_in_vain()
    {
        Begin(Ropes, 10);
        Rope rope = RopeManager.instance.GetRope(2);
        // Taken up and put back, it was not moved.
        Tap(rope.ropePlugger);
        host.Step(18);
        Tap(rope.curPlugPlace);
        host.Step(18);
        // The countdown goes down with moves, not with touches, so one real move is still left
        // before it goes off.
        Assert.Equal(1, rope.explosionCountdown);
        Move(2, 2);
        host.Step(60);
        Assert.False(rope.boomer.gameObject.activeSelf);
        ExpectResult("False 0");
    }

    /// <summary>
    /// Adds a rope, saves the level, reads the file back and compares it with the scene; then it
    /// changes the hanger and the places. The new rope is the fourth and so gets ID 3, with a
    /// countdown of 3.
    /// </summary>
    [Fact]
    public void The_editor_saves_ropes_as_they_lie_and_a_new_hanger_keeps_them()
    {
        Begin(Ropes, 15);
        MenuEditor.instance.OpenEditor();
        PlugPlacesManager places = PlugPlacesManager.instance;
        RopeManager ropes = RopeManager.instance;
        ropes.AddRope(4, new RopeLock(false, []), 3);
        host.Step(40);
        Vector3[] lie = ropes.GetRope(1).ropeActor.places;
        string folder = Folders.data + LevelsManager.instance._saveLevelDirectory;
        try
        {
            // Saves as level 99 with 7 steps, the numbers looked for in the file below.
            LevelsManager.instance.SaveCurMeshState(99, 7);
            Level saved = RecordJson.Read<Level>(File.ReadAllText(folder + "Level99.json"));
            Assert.Equal((4, 5, 7), (saved._numberOfRope, saved._numberOfPlugPlace, saved._numberOfSteps));
            Assert.Equal(lie, saved._levelRope.Single(r => r.ID == 1).actorState.positions);
            Assert.Equal([2], saved._levelRope.Single(r => r.ID == 1).ropeLock.indexs);
            Assert.Equal(3, saved._levelRope.Single(r => r.ID == 3).explosionCountdown);
            Assert.Equal(LockManager.instance.curLocker.transform.position, saved._levelLock.pos);
            // Without this the comparison above would also pass if both positions were merely
            // zero.
            Assert.NotEqual(Vector3.zero, saved._levelLock.pos);
        }
        finally { Directory.Delete(folder, true); }

        // A hanger put up anew must not shake the ropes: their points are compared with those
        // taken before saving.
        HangerManager.instance.InstantiateNewHanger(0, 0, 3.8f, 0);
        Assert.Equal(lie, ropes.GetRope(1).ropeActor.places);
        // An occupied place can go as long as another one is free.
        Rope moved = places.plugPlaces[0].curRopePlugger.rodHost;
        // Five places and four ropes leave one place free, and the plug of the removed place moves
        // there. Afterwards four ropes fill four places, so the next removal is refused and the
        // count stays at 4.
        places.RemovePlugPlace(0);
        Assert.Equal(4, places.plugPlaces.Count);
        Assert.Same(moved.ropePlugger, moved.curPlugPlace.curRopePlugger);
        places.RemovePlugPlace(1);
        Assert.Equal(4, places.plugPlaces.Count);
    }
}
