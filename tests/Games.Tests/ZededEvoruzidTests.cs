/*
 * Plays the knife game through taps and frames, then reads what became of its targets, knives and
 * clock. Throw and the tests find the scene anew through battle and Targets, so a level must be
 * open before either is used. Throw picks a point on the screen, and Hit turns it into an unsteady
 * tap followed by a wait. Play repeats such a move and tells whether the level was won, which
 * serves both the hand that should win and those that should not. The remaining tests open one
 * level and watch a single rule.
 */
using ZizedOzoziru.QoppGame;

namespace Games.Tests;

/// <summary>Ninja knives, played by a hand that misses a little.</summary>
public class ZededEvoruzidTests : ClientTest
{
    const string Game = "zededevoruzid";

    /// <summary>Frames between two throws: nobody is quicker for long.</summary>
    const int Pace = 45;

    /// <summary>
    /// Searched by name at each use, so it follows whichever level is open and must not be read
    /// before one is.
    /// </summary>
    static BattleManagerBehaviour battle => GameObject.Find("Battle").GetComponent<BattleManagerBehaviour>();
    /// <summary>
    /// True gives those whose isTarget is set; false gives all the others, bystanders and fences
    /// alike, so callers filter these further by component.
    /// </summary>
    static BattleTargetConfig[] Targets(bool men) => [.. battle.GetComponentsInChildren<BattleTargetConfig>().Where(target => target.targetItem.isTarget == men)];

    /// <summary>
    /// The man aimed at by the latest throw that found one in view; null until then. It outlives a
    /// single Throw so that the next one can prefer somebody else.
    /// </summary>
    BattleTargetConfig last;

    /// <summary>At whom one sees, in turns, and otherwise at what hides them.</summary>
    void Throw()
    {
        Camera camera = Camera.main;
        Vector2? cover = null;
        // Who may run into the knife's way.
        Vector3[] friends = [.. Targets(men: false).Where(thing => thing.GetComponent<BattleRoleBehaviour>() != null).Select(friend => camera.WorldToScreenPoint(friend.transform.position))];
        // False sorts before true and the sort is stable, so the man aimed at last comes to the
        // end and the others keep their order. He is still chosen when nobody else can be hit.
        foreach (BattleTargetConfig man in Targets(men: true).OrderBy(man => man == last))
            foreach (string part in new[] { "Head", "Body" })
            {
                Vector3 at = camera.WorldToScreenPoint(man.transform.Find(part).position);
                // Skips a part when a friend is nearer to the camera and less than 80 pixels
                // aside: she at x 500 rules out a head at x 560. Her height does not matter here.
                if (friends.Any(friend => friend.z < at.z && MathF.Abs(friend.x - at.x) < 80)) continue;
                // The point must lie before the camera and well inside the picture, and the ray
                // must meet something within 200 units, which the lines below then examine.
                if (at.z < 0 || at.x is < 40 or > 1040 || at.y is < 300 or > 1700 || !Physics.Raycast(camera.ScreenPointToRay(at), out RayHit hit, 200)) continue;
                // Either the ray meets a piece directly under this man, or big grass, which is not
                // counted as cover.
                if (hit.transform.parent == man.transform || hit.gameObject.name.Contains("Grass_Big"))
                {
                    last = man;
                    Hit(at);
                    return;
                }
                // What blocks the view is a barrel, so its spot is kept but the search goes on: a
                // man in plain view still comes first. A later barrel replaces an earlier one.
                if (hit.gameObject.layer == (int)BattleLayer.BattleBarrel) cover = at;
            }
        if (cover is { } thing) Hit(thing);
        else host.Step(10);
    }

    /// <summary>
    /// The offset is at most 14 pixels in any direction, drawn anew for each throw.
    /// </summary>
    void Hit(Vector2 at) => Tap(at + Chance.insideUnitCircle * 14, held: 6, after: Pace);

    [Theory, MemberData(nameof(Levels), 18)]
    public void Each_level_can_be_won(int level) => Assert.True(Play(Game, level, Throw, record: level == 1 ? "zededevoruzid-win" : null));

    /// <summary>
    /// Three ways to play without looking must all lose: doing nothing, on level 1 only, then
    /// tapping one fixed place, then sweeping to and fro.
    /// </summary>
    [Theory, MemberData(nameof(Levels), 18)]
    public void Neither_idle_hands_nor_one_place_nor_wild_throws_win(int level)
    {
        if (level == 1) Assert.False(Play(Game, level, _ => null, record: "zededevoruzid-loss"));
        foreach (Vector2 place in new[] { new Vector2(540, 1000), new Vector2(540, 1080), new Vector2(540, 1140), new Vector2(450, 1200), new Vector2(350, 1060), new Vector2(730, 1060) })
        {
            // Declared inside the loop, so each place is counted from the start. The highest count
            // seen stands for the whole number of targets.
            int all = 0, left = 0;
            Assert.False(Play(Game, level, () =>
            {
                // Read before the tap, so left is the count before the last throw. With 6 targets
                // in all, 3 left pass the check below (9 > 6), while 2 left fail it (6 > 6).
                all = Math.Max(all, left = battle.targetsLeft);
                Tap(place, held: 3, after: 15);
            }), "Throws at " + place + " win it");
            // A late level is not even nearly won.
            if (level > 12) Assert.True(left * 3 > all, "Throws at " + place + " leave " + left + " of " + all);
        }
        foreach (int pause in new[] { 5, 20 })
        {
            int i = 0;
            // The taps wander between x 210 and 870 and y 1000 and 1120. A step of 0.37 takes
            // about 17 throws for one sweep there and back, and the other sine keeps the heights
            // from repeating with it.
            Assert.False(Play(Game, level, () => Tap(new Vector2(540 + 330 * MathF.Sin(++i * 0.37f), 1060 + 60 * MathF.Sin(i * 0.9f)), held: 3, after: pause)), "Wild throws win it");
        }
    }

    /// <summary>
    /// The same fence gets a short aim of 6 frames, which only cracks it, and then a long one of
    /// 60, which breaks it. Its place on the screen is asked for before each touch, because the
    /// view may have turned since.
    /// </summary>
    [Fact]
    public void A_long_aim_breaks_more_and_what_is_broken_lets_knives_pass()
    {
        Open(Game, 2);
        BrokenBehaviour[] fences = [.. Targets(men: false).Select(target => target.GetComponent<BrokenBehaviour>()).Where(fence => fence != null)];
        Vector2 At(BrokenBehaviour fence) => Camera.main.WorldToScreenPoint(fence.transform.position + Vector3.up * 0.6f);

        Tap(At(fences[0]), held: 6, after: 60);
        Assert.Equal((1, false), (fences[0].breakLv, fences[0].isBroken));
        // The camera turns towards the finger meanwhile.
        hand.Press(At(fences[0]), 60);
        hand.Move(At(fences[0]), 1);
        hand.Lift(60);
        Assert.True(fences[0].isBroken);
        Assert.Equal(0, fences[1].breakLv);

        int left = battle.targetsLeft;
        // Stops at the first throw that takes a target away, so that exactly one fewer can be
        // expected.
        for (int throws = 0; throws < 4 && battle.targetsLeft == left; throws++) Tap(At(fences[0]), held: 3, after: 60);
        Assert.Equal(left - 1, battle.targetsLeft);
    }

    /// <summary>The hand is lower than the eye, so the knife's way leads through her.</summary>
    [Fact]
    public void A_face_in_plain_view_above_a_panda_is_hit_and_she_is_not()
    {
        Open(Game, 1);
        BattleTargetConfig man = Targets(men: true)[0], panda = Targets(men: false)[0];
        man.transform.localPosition = new Vector3(0, man.targetItem.position.y, 3);
        panda.transform.localPosition = new Vector3(0, man.targetItem.position.y, -2.6f);
        int left = battle.targetsLeft;
        host.Step();
        // Aims at the head where there is one and otherwise at the body.
        Vector2 At(BattleTargetConfig who) => Camera.main.WorldToScreenPoint((who.transform.Find("Head").Exists(out Transform head) ? head : who.transform.Find("Body")).position);
        Tap(At(man), held: 3, after: 40);
        Assert.Equal(left - 1, battle.targetsLeft);
        Assert.InRange(ZededEvoruzidEnter.Instance.seconds, 0, 2);
        // That costs time.
        Tap(At(panda), held: 3, after: 40);
        Assert.Equal(left - 1, battle.targetsLeft);
        // At most 2 before and at least 5 now, though only some 43 frames went by: the difference
        // is the penalty for hitting her.
        Assert.InRange(ZededEvoruzidEnter.Instance.seconds, 5, 8);
    }

    [Fact]
    public void A_hit_stops_a_runner_for_a_second_and_then_he_runs_on()
    {
        Open(Game, 12);
        BattleTargetConfig brute = Targets(men: true).First(target => target.targetItem.aiFile == "run");
        float Place() => brute.transform.localPosition.x;
        // He must have left his starting place before the hit, or standing still would prove
        // nothing.
        Until("his run", () => MathF.Abs(Place() - brute.targetItem.position.x) > 0.5f, frames: 300);
        brute.GetComponent<BattleRoleBehaviour>().OnHitEvent(false, 1);
        host.Step();
        float stopped = Place();
        // 51 frames after the hit he still stands where he was; 81 after it he has moved, so his
        // rest ends in between.
        host.Step(50);
        Assert.Equal(stopped, Place());
        host.Step(30);
        Assert.NotEqual(stopped, Place());
    }

    [Fact]
    public void Who_falls_before_his_script_begins_stays_down()
    {
        Open(Game, 3);
        BattleTargetConfig runner = Targets(men: true).First(target => target.targetItem.aiFile == "run");
        // Struck before a single further frame passes. After 110 frames he must still be active
        // and at his configured x, so neither vanishing nor running off would do.
        runner.GetComponent<BattleRoleBehaviour>().OnHitEvent(false, 1000);
        host.Step(110);
        Assert.Equal((true, runner.targetItem.position.x), (runner.gameObject.activeSelf, runner.transform.localPosition.x));
    }

    [Fact]
    public void The_screens_that_the_client_stands_in_for_work()
    {
        Open(Game);
        var main = new WndBattleMain();
        main.ShowWnd();
        main.OnStartEvent(2);
        var lost = new WndBattleFail { BattleMain = main };
        lost.ShowWnd();
        lost.FindObject("m_Btn_More").Get<Button>().onClick.Invoke();
        Assert.Equal((false, 6), (lost.isShowing, battle.targetsLeft));

        BattleFailView view = BattleFailView.Create();
        view.BattleMain = main;
        view.mBtnAd.onClick.Invoke();
        // The variable still holds its object, so this comparison is true only once the view
        // counts as destroyed.
        Assert.Equal((true, 0), (view == null, battle.targetsLeft));
        Assert.Equal(["False 0"], told);

        var won = new WndBattleWin { BattleMain = main };
        won.ShowWnd();
        won.FindObject("m_Btn_Back").Get<Button>().onClick.Invoke();
        Assert.Equal("closed", told.Last());
    }

    [Fact]
    public void A_second_finger_neither_aims_nor_throws_and_the_edge_does_not_turn_the_view_too_far()
    {
        Open(Game);
        Transform view = Camera.main.transform;
        int knives = BattleDataManager.GetInstance().GetBulletCount();
        hand.Touch(new Fingers(new Vector2(2, 960), new Vector2(800, 1000)));
        host.Step(1200);
        // 336 is 24 degrees to the left of straight ahead: 1200 frames at the very edge turn the
        // view no further.
        Assert.Equal(336, view.eulerAngles.y, 0.5);
        // Lifting the second finger must not throw; the knife leaves only when the first one goes
        // as well.
        hand.Touch(new Fingers(new Vector2(2, 960)));
        host.Step(10);
        Assert.Equal(knives, BattleDataManager.GetInstance().GetBulletCount());
        hand.Touch(null);
        host.Step(60);
        Assert.Equal(knives - 1, BattleDataManager.GetInstance().GetBulletCount());
        // The remainder folds the circle, so that 359.8 counts as -0.2 and passes as straight
        // ahead.
        Assert.Equal(0, MathF.IEEERemainder(view.eulerAngles.y, 360), 0.5);
    }
}
