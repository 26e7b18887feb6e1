/*
 * Checks a level in which a drawn rope has to part hunters from prey: who attacks whom, when an
 * animal counts as enclosed, how the rope is built from pieces, how drawing reacts, and what
 * buttons, pauses and reopening do. xUnit creates the class anew for each test, so the constructor
 * opens level 2 afresh each time. The tests then place colliders by hand, call components directly
 * or draw with the hand, and let frames pass wherever the game needs them before the result is
 * read.
 */
using SeparateAnimals;
using vusk;

namespace Games.Tests;

/// <summary>A rope between hunters and prey.</summary>
public class SeparateAnimalsTests : ClientTest
{
    readonly LevelEnter level;
    readonly DrawColliderLine line;

    /// <summary>Two tigers on the left, two pigs on the right.</summary>
    public SeparateAnimalsTests()
    {
        Open("separateanimals", 2);
        host.Step(2);
        (level, line) = (FindObject<LevelEnter>(), FindObject<DrawColliderLine>());
    }

    /// <summary>
    /// A plain box on the Line layer takes the place of a drawn rope; the layer matters, as the
    /// animals' checks are to find it.
    /// </summary>
    static GameObject Wall(Vector2 at, Vector2 size)
    {
        var wall = new GameObject("rope") { layer = Layers.Number(GameLayer.Line) };
        wall.AddComponent<BoxCollider2D>().size = size;
        wall.transform.position = at;
        return wall;
    }

    [Fact]
    public void Each_hunter_takes_prey_of_its_own_and_none_sees_through_the_rope()
    {
        AttackAnimal[] hunters = FindObjects<AttackAnimal>();
        DefenseAnimal[] prey = FindObjects<DefenseAnimal>();
        GameObject wall = Wall(Vector2.zero, new Vector2(0.1f, 9));
        // Called just once: the hunters have to go on looking by themselves, because the wall
        // disappears only later.
        line.StartAttack();
        host.Step(10);
        Assert.DoesNotContain(hunters, h => h.IsAttacking());

        DestroyNow(wall);
        host.Step(2);
        Assert.All(hunters, h => Assert.True(h.IsAttacking()));
        // Two hunters attack and both pigs are chosen, so the two cannot have picked the same one.
        Assert.All(prey, p => Assert.True(p.hasbeChoose));
        host.StepSeconds(2);
        // Hunters are counted too: an attack ends with both sides dead.
        Assert.All(FindObjects<BaseAnimal>(), a => Assert.True(a.isDead));

        // A lost round shows who has eaten.
        hunters[0].ShowFed();
        host.Step();
        // The true also counts inactive figures. ShowFed adds one to the figure the hunter already
        // had, and ReSet has to take it away again.
        Assert.Equal(2, hunters[0].GetComponentsInChildren<BoneFigure>(true).Length);

        // Where they died, all of them stand on one side of no rope at all.
        Assert.False(line.checkArea2());
        level.ReSet();
        host.Step();
        Assert.Single(hunters[0].GetComponentsInChildren<BoneFigure>(true));
        // The same animals are put back rather than replaced, so place, life and physics must each
        // be restored.
        Assert.All(FindObjects<BaseAnimal>(), a => Assert.True(!a.isDead && (Vector2)a.transform.position == a.StartPos && a.GetComponent<Body2D>().simulated));
        Assert.DoesNotContain(prey, p => p.hasbeChoose);
    }

    [Fact]
    public void Rope_on_seven_sides_leaves_a_way_out()
    {
        BaseAnimal animal = FindObjects<BaseAnimal>()[0];
        // A ring of pieces; the last one closes it.
        for (int i = 0; i < 8; i++)
        {
            // Asked before each piece is placed, so this covers zero to seven pieces, at 45
            // degrees from one another; only the eighth may change the answer.
            Assert.False(animal.checkBeContain());
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 4);
            Wall((Vector2)animal.transform.position + new Vector2(cos, sin) * 0.5f, new Vector2(0.1f, 0.1f));
        }
        Assert.True(animal.checkBeContain());
    }

    [Fact]
    public void The_rope_has_whole_pieces_bends_the_short_way_and_hangs_on_both_posts()
    {
        Rope rope = FindObject<Rope>();
        // The doubled first point makes a line of no length, which must add no piece. The other
        // line is 1 / 0.3, about 3.33 pieces long, so extending gives 4 while shrinking and
        // rounding give 3.
        rope.nodes = [Vector3.zero, Vector3.zero, new Vector3(rope.SegmentsPrefabs[0].bounds.size.y / 0.3f, 0, 0)];
        foreach ((LineOverflowMode mode, int count) in new[] { (LineOverflowMode.Extend, 4), (LineOverflowMode.Shrink, 3), (LineOverflowMode.Round, 3) })
        {
            rope.OverflowMode = mode;
            Assert.Equal(count, rope.calcuteRope().Count);
        }

        (rope.useBendLimit, rope.bendLimit) = (true, 30);
        Vector3 Way(float degrees) => new Vector3(MathF.Cos(degrees * Maths.ToRadians), MathF.Sin(degrees * Maths.ToRadians), 0) * 0.45f;
        // From 170 to -170 degrees the plain difference is -340, but the short way round is 20,
        // which is what the middle of the hinge's limits must show.
        rope.nodes = [Vector3.zero, Way(170), Way(170) + Way(-170)];
        rope.UpdateRope();
        HingeJoint2D[] hinges = rope.GetComponentsInChildren<HingeJoint2D>();
        // Three pieces a line: four inner hinges from the second piece on, the bend at the fourth, and the ends.
        Assert.Equal([0, 0, 20, 0, 0], hinges.Where(h => h.useLimits).Select(h => MathF.Round((h.least + h.most) / 2)));
        // It runs to the left, so it begins at the right post.
        Assert.Equal(rope.mRightRope.getConnectRig(), hinges[0].connectedBody);
        Assert.Equal(rope.mLeftRope.getConnectRig(), hinges[^1].connectedBody);
    }

    [Fact]
    public void A_line_that_runs_into_something_says_so_at_once()
    {
        Vector2 animal = FindObjects<BaseAnimal>()[0].transform.position;
        Vector2 OnScreen(Vector2 at) => line.mCamera.WorldToScreenPoint(at);
        Color Shown() => line.GetComponent<LineRenderer>().startColor;
        hand.Press(OnScreen(animal + Vector2.down * 1.2f), after: 1);
        hand.Move(OnScreen(animal + Vector2.down), after: 1);
        Assert.Equal(Color.white, Shown());
        hand.Move(OnScreen(animal), after: 1);
        Assert.Equal(Palette.Get("red"), Shown());
        // Off the animal the line turns white again, so red is not kept for the rest of the
        // stroke.
        hand.Move(OnScreen(animal + new Vector2(0.3f, -1.2f)), after: 1);
        Assert.Equal(Color.white, Shown());
    }

    /// <summary>
    /// The first row never enters the loop and is a mere tap on the starting ring; the second stops
    /// halfway. Both leave the player free to draw again.
    /// </summary>
    [Theory]
    [InlineData(-2.5f, GameState.Draw)]
    [InlineData(0, GameState.Draw)]
    [InlineData(2.4f, GameState.Calculate)]
    public void Only_a_line_that_ends_near_the_other_ring_becomes_a_rope(float end, GameState after)
    {
        Vector2 At(float x) => line.mCamera.WorldToScreenPoint(new Vector3(x, 0, 0));
        hand.Press(At(-2.5f), after: 1);
        for (float x = -2.5f; x < end; x += 0.2f)
        {
            hand.Move(At(x), after: 1);
        }
        hand.Lift(At(end), after: 1);
        Assert.Equal(after, level.CurState);
    }

    [Fact]
    public void Buttons_and_countdown()
    {
        BattleView view = level.battleView;
        // Of five seconds 0.3 are left: the text rounds up to 1, while the ring shows the exact
        // share, 0.3 / 5 = 0.06.
        view.UpdateDeadTime(4.7f, 5);
        Assert.Equal("1", view.Text_DeadTime.text);
        Assert.Equal(0.06f, view.DeadTime.GetComponent<Image>().fillAmount, 0.001f);
        view.UpdateDeadTime(5, 5);
        Assert.Equal("0", view.Text_DeadTime.text);

        SeparateAnimalsEnter game = SeparateAnimalsEnter.Instance;
        game.Pause();
        // Both clicks come during the pause and must leave it standing.
        view.Btn_Home.onClick.Invoke();
        view.Btn_ReSet.onClick.Invoke();
        Assert.Equal(GAME_STATE.PAUSE, game.State());
        game.Resume();
        // Whoever goes home while the countdown runs has lost, and hears of no other result.
        level.CurState = GameState.Calculate;
        view.Btn_Home.onClick.Invoke();
        Assert.Equal((GAME_STATE.FINISH, GameState.Over), (game.State(), level.CurState));

        // The countdown runs on during a pause; what it decides is told after that.
        game.Reset();
        game.Pause();
        // The loss is decided now, yet the state stays PAUSE until Resume, which then finishes the
        // game without another call.
        level.GameOver(false);
        Assert.Equal(GAME_STATE.PAUSE, game.State());
        game.Resume();
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Fact]
    public void Layers_are_as_before_also_after_two_openings_in_a_row()
    {
        int surface = Layers.Number(GameLayer.DrawHit), rope = Layers.Number(GameLayer.Line);
        SeparateAnimalsEnter game = SeparateAnimalsEnter.Instance;
        // Opened again without a Close in between. Which layers touch is shared by the whole
        // physics world, so the second opening must not take the first one's changes for the
        // settings to restore.
        game.Open(1, game.loader, game.messager);
        Assert.False(Physics2D.LayersTouch(surface, rope) || Physics2D.LayersTouch(rope, rope));
        // The frames give the first level time to go before the levels are counted.
        host.Step(3);
        Assert.Single(FindObjects<LevelEnter>());
        game.Close();
        Assert.True(Physics2D.LayersTouch(surface, rope) && Physics2D.LayersTouch(rope, rope));
    }
}
