/*
 * Plays the sword-cut run frame by frame and checks who wins, what touching things does to the
 * length, and that a new run starts clean. Some tests send a finger, through Play, Tap or hand,
 * with Swordsman turning degrees into places on the screen. Others hand the sword's collider
 * straight to the trigger of a thing, which needs no steering. Both ways read the GameMgr and
 * SceneMgr singletons, so a level has to be opened first. The length is compared as the text that
 * the level view shows.
 */
using SwordCutRun;
using vusk;

namespace Games.Tests;

public class SwordCutRunTests : ClientTest
{
    const string Game = "swordcutrun";

    static GameMgr game => GameMgr.Instance;
    static string length => game.levelView.lengthTxt.text;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    [Theory, MemberData(nameof(Levels), 20)]
    public void Who_leans_with_the_fruit_wins(int level)
    {
        // The level is the seed of the hand as well, so a level that fails does so again with the
        // same misses.
        var player = new Swordsman(new Random(level));
        Assert.True(Play(Game, level, player.Touch, level == 1 ? "swordcutrun-win" : null, seconds: 60));
        // Getting to the end is not enough: at least half of the stars have to be collected on the
        // way.
        Assert.InRange(SwordCutRunEnter.Instance.stars, SwordCutRunEnter.Instance.allStars / 2, SwordCutRunEnter.Instance.allStars);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(14)]
    [InlineData(20)]
    public void Neither_a_sword_that_stands_still_nor_one_that_swings_wins(int level)
    {
        // No finger for ten frames, then two frames in the middle, which set the zero that the
        // lean counts from. At 90 degrees the finger stands at 540 + 90 / 0.5 = 720.
        foreach (int lean in new[] { -90, -60, -30, 0, 30, 60, 90 })
            Assert.False(Play(Game, level, frame => frame < 10 ? null : Swordsman.Finger(frame < 12 ? 0 : lean), level == 1 && lean == 0 ? "swordcutrun-loss" : null, seconds: 60));
        // Each pair is the widest lean and the seconds of a full swing: (30, 0.7) goes 30 degrees
        // to both sides within 42 frames. The sine is 0 at frame 10, so the finger goes down in
        // the middle here too.
        foreach ((int wide, float seconds) in new[] { (30, 0.7f), (30, 1.5f), (60, 0.4f), (60, 2.2f), (90, 1) })
            Assert.False(Play(Game, level, frame => frame < 10 ? null : Swordsman.Finger(wide * MathF.Sin((frame - 10) / 60f / seconds * MathF.Tau)), seconds: 60));
    }

    [Fact]
    public void Nobody_gets_through_the_first_gate_without_cutting()
    {
        for (int lean = 5; lean <= 85; lean += 10)
        {
            Open(Game);
            hand.Touch(null);
            host.Step(10);
            for (int frame = 0; frame < 400; frame++)
            {
                // Past the first melons on the other side.
                hand.Touch(Swordsman.Finger(frame < 2 ? 0 : frame < 315 ? -70 : lean));
                host.Step();
            }
            // A length still at 0 without a loss would mean that this lean slipped through the
            // gate uncut.
            Assert.True(length != "0" || game.isOver, "Leaning by " + lean);
        }
    }

    /// <summary>The sword touches something.</summary>
    static void Hit(Component thing) => thing.OnTriggerEnter(game.playerCtrl.boxColliderTran.GetComponent<Collider>());

    [Fact]
    public void Fruit_is_cut_from_its_open_side_and_each_group_of_spikes_takes_its_price_once()
    {
        Open(Game, 6);
        // A stock of 1000 keeps the prices below away from 0, where the shown length stops and
        // would hide them.
        game.AddLength(1000);
        BackItemCtrl[] shelled = SceneMgr.Instance.GetComponentsInChildren<BackItemCtrl>();
        BackItemCtrl open = shelled.First(item => item.isFront), shut = shelled.First(item => !item.isFront);
        Hit(open);
        Assert.Equal((true, "1010"), (open.IsCut, length));
        Hit(shut);
        Assert.Equal((false, (1010 - shut.reduceScore).ToString()), (shut.IsCut, length));

        ObstacleParentCtrl gate = SceneMgr.Instance.GetComponentInChildren<ObstacleParentCtrl>();
        ObstacleCtrl[] spikes = gate.GetComponentsInChildren<ObstacleCtrl>();
        foreach (ObstacleCtrl spike in spikes) Hit(spike);
        // Although each spike of the gate was hit, the price of the first is taken off a single
        // time.
        Assert.Equal((1010 - shut.reduceScore - spikes[0].reduceScore).ToString(), length);

        Open(Game, 8);
        game.AddLength(1000);
        BroadsideItemCtrl guarded = SceneMgr.Instance.GetComponentInChildren<BroadsideItemCtrl>();
        Hit(guarded.GetComponentInChildren<BroadsideTriggerCtrl>());
        // Once its guard is touched, the fruit's own collider is off, so the sword can no longer
        // cut it.
        Assert.False(guarded.GetComponent<Collider>().enabled);
    }

    [Fact]
    public void Nothing_begins_without_a_press_beside_the_buttons()
    {
        Open(Game);
        host.Step(120);
        Assert.False(SceneMgr.Instance.isRunning);
        Assert.True(game.levelView.guideObj.activeSelf);
        Tap(new Vector2(540, 600), after: 2);
        Assert.True(SceneMgr.Instance.isRunning);
        Assert.False(game.levelView.guideObj.activeSelf);
    }

    [Fact]
    public void Beginning_anew_forgets_the_run_before()
    {
        Open(Game);
        // Taken before the run begins, as the place to which each new beginning has to bring the
        // camera back.
        Vector3 camera = game.gameCamera.transform.localPosition;
        Tap(new Vector2(540, 600), after: 5);
        Interrupt("a blow", () => Hit(SceneMgr.Instance.GetComponentInChildren<ObstacleCtrl>()));
        Interrupt("the loss", () => game.AddLength(-10));
        Interrupt("the win", () => game.ResultSuccuss());
        Interrupt("a rush", () => SceneMgr.Instance.AddSpeed(1));
        // Twice in a frame, and while the new road is not there yet.
        Interrupt("beginning anew", () => SwordCutRunEnter.Instance.Reset());

        // Expects a run in progress, disturbs it, begins anew and compares with a fresh game. The
        // tap at its end starts the run that the next call disturbs.
        void Interrupt(string what, Action act)
        {
            game.AddLength(30);
            act();
            // Ten frames let the effects of a blow or a rush get under way; none at all puts the
            // second Reset into the frame of the first.
            host.Step(what == "beginning anew" ? 0 : 10);
            SwordCutRunEnter.Instance.Reset();
            // A loss is told between 100 and 130 frames after it happens, so 200 frames are enough
            // for one that outlived the Reset to show up in told.
            host.Step(200);
            Assert.True(told.Count == 0 && state == GAME_STATE.PLAYING && length == "0" && !game.isOver, what + " reaches the next run");
            Assert.False(SceneMgr.Instance.isRunning || game.addSpeedFx.gameObject.activeSelf);
            Assert.True(game.playerCtrl.boxColliderNode.gameObject.activeInHierarchy);
            Assert.Equal(camera, game.gameCamera.transform.localPosition);
            Tap(new Vector2(540, 600), after: 5);
        }
    }

    [Fact]
    public void What_comes_together_is_shown_as_one_and_the_first_result_counts()
    {
        Open(Game);
        for (int i = 0; i < 3; i++)
        {
            game.AddLength(10);
            host.Step(3);
        }
        // Three gains of 10, three frames apart, add up to one shown +30.
        Assert.Equal(("+30", "30"), (game.addScoreTxt.text, length));
        host.Step(10);
        // After the pause of ten frames a new sum begins: it shows -40 and not -10, while the
        // length stops at 0 instead of 30 - 40 = -10.
        game.AddLength(-40);
        Assert.Equal(("-40", "0"), (game.addScoreTxt.text, length));
        // The win comes in the same frame as the loss and must not replace it.
        game.ResultSuccuss();
        host.Step(100);
        Assert.Empty(told);
        host.Step(30);
        Assert.Equal(["False 51"], told);
    }

    [Fact]
    public void The_sword_leans_and_grows_within_its_limits()
    {
        Open(Game);
        PlayerCtrl sword = game.playerCtrl;
        // Euler angles may come as 350 where -10 is meant; DeltaAngle brings them between -180 and
        // 180.
        float Lean() => MathF.Round(Maths.DeltaAngle(0, sword.sword.localEulerAngles.z));
        sword.InputOnBegin(new Vector3(540, 0, 0));
        sword.InputOnMoving(new Vector3(140, 0, 0));
        Assert.Equal(90, Lean());
        // Half a degree for each unit: 400 to the left would be 200 degrees and stops at 90. Going
        // back 200 takes off 100 degrees from there, which gives -10; were the surplus kept, the
        // sword would not have moved.
        sword.InputOnMoving(new Vector3(340, 0, 0));
        Assert.Equal(-10, Lean());

        MeshRenderer blade = sword.morphTargetsList[0].meshRenderer;
        // Changes far beyond the range, so that both ends of the scale are reached.
        foreach ((float change, float scale) in new[] { (-1000, 0.578f), (1000, 4.37f) })
        {
            sword.AddLength(change);
            Assert.Equal(scale, sword.boxColliderNode.localScale.y, 0.001f);
            // What one sees is what cuts.
            Assert.Equal(scale * 2.2f, blade.sharedMesh.bounds.max.y, 0.05f);
        }
    }

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(100, 4, false)]
    [InlineData(250, 7, true)]
    public void The_last_stroke_cuts_the_tower_as_high_as_the_sword_reaches(int longer, int cut, bool isPraised)
    {
        Open(Game);
        game.playerCtrl.AddLength(longer);
        Hit(SceneMgr.Instance.GetComponentInChildren<FinishTriggerCtrl>());
        host.Step(75);
        LastStroke stroke = SceneMgr.Instance.GetComponentInChildren<LastStroke>();
        // A fruit that is cut is disabled, and the praise counts as shown once it has grown past
        // half its size.
        Assert.Equal((cut, isPraised), (stroke.fruits.Count(fruit => !fruit.enabled), game.levelView.prefactTran.localScale.x > 0.5f));
    }

    [Fact]
    public void A_mesh_with_other_points_stays_as_it_is()
    {
        var holder = new GameObject("blade", typeof(MeshRenderer));
        // Inactive while the component is added, so that its fields are filled before it wakes.
        holder.SetActive(false);
        var morph = holder.AddComponent<MorphTargets>();
        (morph.meshRenderer, morph.sourceMesh, morph.attributeMeshes) = (holder.GetComponent<MeshRenderer>(), Shapes.Get(ShapeKind.Cube), Shapes.Get(ShapeKind.Sphere));
        holder.SetActive(true);
        Expect("Mesh doesn't have the same number of vertices as the first mesh");
        // Cube and sphere differ in their number of vertices, so even a full morph has to leave
        // the bounds of the source.
        morph.SetMorph(1);
        Assert.Equal(morph.sourceMesh.bounds, morph.meshRenderer.sharedMesh.bounds);
    }
}
