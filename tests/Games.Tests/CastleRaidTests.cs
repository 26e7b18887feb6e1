/*
 * Plays levels of the digging game in the running client and checks who is left and what state the
 * client reports. A test opens a level first, because `controller` is read from the live game at
 * each use. Some tests then dig as a finger would: `Dig` walks along world points and `OnScreen`
 * turns each into a place for the hand. Others call triggers and deaths directly, to bring about
 * one situation without waiting for a fight. Between such calls the host's steps let the game's
 * time pass.
 */
using System.Globalization;
using System.IO;
using CastleRaid;
using Packer;
using vusk;

namespace Games.Tests;

public class CastleRaidTests : ClientTest
{
    /// <summary>
    /// Blank lines part the levels, so block 0 is level 1 and the number of blocks sets how many
    /// cases the theory runs. Line endings are made equal first, or "\r\n\r\n" would not be found
    /// as a gap.
    /// </summary>
    static readonly string[] maps = File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/castleraid/levels.map")).ReplaceLineEndings("\n").Split("\n\n");

    public static TheoryData<int> levels => [.. Enumerable.Range(1, maps.Length)];

    static GrassGameController controller => DrawThenArmyMain.instance.gameController;

    void Open(int level)
    {
        Open("castleraid", level);
        host.Step(10);
    }

    /// <summary>
    /// The answer holds for the camera's present place; once the camera has moved, the same world
    /// point has to be converted again.
    /// </summary>
    static Vector2 OnScreen(Vector2 place) => controller.MainCamera.WorldToScreenPoint(place);

    /// <summary>A finger that goes from corner to corner, never faster than a hand, and waits until it is in sight.</summary>
    void Dig(IReadOnlyList<Vector2> corners)
    {
        // World units per move: a stretch of 100 takes eight moves, seven of 14 and a last one of
        // 2. `MoveTowards` stops exactly on the corner, which lets the loop end on plain equality.
        const float speed = 14;
        Vector2 at = corners[0];
        hand.Press(OnScreen(at), after: 1);
        // One count for the whole stroke: after 1500 moves the corners that remain are skipped and
        // the finger is lifted.
        int frames = 0;
        foreach (Vector2 corner in corners)
            while (at != corner && frames++ < 1500)
            {
                // In the upper 15 percent of the screen the finger waits. The move below still
                // goes out, with its place worked out anew, so it goes on once the camera has
                // caught up.
                if (controller.MainCamera.WorldToScreenPoint(at).y < Screen.height * 0.85f) at = Vector2.MoveTowards(at, corner, speed);
                hand.Move(OnScreen(at), after: 1);
            }
        hand.Lift(Vector2.zero, after: 1);
    }

    [Theory]
    [MemberData(nameof(levels))]
    public void A_hand_that_misses_a_little_wins_every_level(int level)
    {
        Open(level);
        // The largest group of foes is taken for the yard.
        int yard = controller.GetComponentsInChildren<GrassEnemyGroup>().Max(g => g.GetComponentsInChildren<GrassEnemy>().Length);
        // Seeded with the level, so a level that fails misses in the same way on the next run.
        var chance = new Random(level);
        foreach (string line in maps[level - 1].Split('\n').Where(l => l.StartsWith("dig ", StringComparison.Ordinal)))
        {
            // After "dig " come x and y in turn: "dig 0 -900 0 -800" is a stroke with two corners.
            // Each number is then shifted by -15 to 15.
            float[] numbers = [.. line[4..].Split(' ').Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
            Dig([.. Enumerable.Range(0, numbers.Length / 2).Select(i => new Vector2(numbers[2 * i] + chance.Next(-15, 16), numbers[2 * i + 1] + chance.Next(-15, 16)))]);
        }
        // The yard is where it all leads: one wants to see them fall one by one.
        int melee = 0;
        for (int i = 0; i < 2400 && state == GAME_STATE.PLAYING; i++)
        {
            host.Step();
            // Counts the frames in which the yard is partly beaten: fewer foes than it held, but
            // at least one.
            if (controller.foesLeft > 0 && controller.foesLeft < yard) melee++;
        }
        Assert.True(melee > 40, $"level {level}: all is over in {melee} frames");
        Assert.True(controller.IsGameOver && controller.foesLeft == 0, $"level {level}: {controller.GetAllSodier().Count} soldiers and {controller.foesLeft} of {controller.foes} foes are left");
    }

    [Fact]
    public void A_late_field_asks_for_more_than_a_straight_line()
    {
        foreach (int gate in new[] { -300, 300 })
        {
            Open(12);
            // The same simple stroke is tried on both sides, each time in a freshly opened level.
            Dig([new(-230, -1080), new(gate, -800), new(gate, 120)]);
            for (int i = 0; i < 20 && !controller.IsGameOver; i++) host.StepSeconds(1);
            // Lost means both: no soldier lives and some foe does.
            Assert.Empty(controller.GetAllSodier());
            Assert.NotEqual(0, controller.foesLeft);
            Leave();
            host.Step(2);
        }
    }

    [Fact]
    public void Nobody_stands_below_a_flat_edge_for_ever()
    {
        Open(1);
        Dig([new(0, -1080), new(0, -500), new(-350, -500), new(-350, 120)]);
        for (int i = 0; i < 20 && !controller.IsGameOver; i++) host.StepSeconds(1);
        Assert.Equal((true, 0), (controller.IsGameOver, controller.foesLeft));

        // Where no line leads on, he feels his way to both sides.
        var trail = new Trail();
        trail.Add(new Vector2(900, 0));
        var legs = new Legs();
        // The calls share one `legs` and add up to 300 / 60 = 5 seconds. `Distinct` yields values
        // in the order they first came, so he goes straight on first, then to side 1, then to side
        // -1.
        float[] sides = [.. Enumerable.Range(0, 300).Select(_ => legs.Side(Vector2.zero, 50, trail, 1 / 60f))];
        Assert.Equal([0f, 1f, -1f], sides.Distinct());
    }

    [Fact]
    public void Only_a_stroke_that_begins_on_the_field_digs_and_it_begins_where_the_finger_goes_down()
    {
        Open(2);
        // The button's place, 90 pixels from the right edge and 80 from the top, kept as a world
        // point so that `OnScreen` can serve it like the others.
        Vector2 again = controller.MainCamera.ScreenToWorldPoint(new Vector3(Screen.width - 90, Screen.height - 80, 0)), left = new(-400, -300), right = new(400, -900);
        // Digging changes the outline of the grass, so an equal number of collider points stands
        // for untouched ground.
        int Corners() => controller.GetComponentInChildren<GrassEntity>().GetComponentsInChildren<EdgeCollider2D>().Sum(e => e.points.Length);
        int whole = Corners();
        // Off the button, without a click.
        hand.Press(OnScreen(again), after: 1);
        for (int i = 0; i < 5; i++) hand.Move(OnScreen(left + Vector2.right * (i * 30)), after: 1);
        hand.Lift(OnScreen(left), after: 1);
        Assert.Equal(whole, Corners());

        // Lifted over the button, and put down elsewhere.
        hand.Press(OnScreen(left), after: 1);
        hand.Move(OnScreen(left + Vector2.up * 10), after: 1);
        hand.Move(OnScreen(again), after: 1);
        hand.Lift(OnScreen(again), after: 1);
        hand.Press(OnScreen(right), after: 1);
        // Counted after the finger is down, so that what the press itself cuts is included. Had
        // the stroke gone on from `left`, a cut across the field would change the number.
        int dug = Corners();
        hand.Move(OnScreen(right + Vector2.up), after: 1);
        hand.Move(OnScreen(right + Vector2.up * 2), after: 1);
        Assert.Equal(dug, Corners());
        hand.Lift(OnScreen(right), after: 1);
    }

    [Fact]
    public void A_gate_multiplies_each_soldier_once_and_a_toll_takes_as_many_as_it_says()
    {
        Open(7);
        DrawThenArmyChangeNum[] gates = controller.GetComponentsInChildren<DrawThenArmyChangeNum>();
        DrawThenArmyChangeNum toll = gates.First(g => g.entityType == DTAEntityType.ChangeNumSUB), gate = gates.First(g => g.num == 5);
        GrassSodier soldier = controller.GetAllSodier()[0];
        // The same soldier enters twice, yet a gate of 5 adds its 4 companions once: 8 + 4 = 12.
        for (int i = 0; i < 2; i++) soldier.OnTriggerEnter2D(gate.GetComponent<Collider2D>());
        host.Step(10);
        Assert.Equal(8 + 4, controller.GetAllSodier().Count);
        // The last in the list is picked after the four have come, and the gate does not multiply
        // him either.
        controller.GetAllSodier()[^1].OnTriggerEnter2D(gate.GetComponent<Collider2D>());
        host.Step(10);
        Assert.Equal(12, controller.GetAllSodier().Count);

        // `toll.num` is read once, at the start. From 12 soldiers to 8 makes a toll of 4, whose
        // sign reads -4, -3, -2 and -1 before each touch.
        for (int i = toll.num; i > 0; i--)
        {
            Assert.Equal("-" + i, toll.textMesh.text);
            controller.GetAllSodier()[0].OnTriggerEnter2D(toll.GetComponent<Collider2D>());
        }
        Assert.False(toll.gameObject.activeSelf);
        Assert.Equal(8, controller.GetAllSodier().Count);
        // A toll that is used up takes nobody, even if its trigger is still called.
        controller.GetAllSodier()[0].OnTriggerEnter2D(toll.GetComponent<Collider2D>());
        Assert.Equal(8, controller.GetAllSodier().Count);
    }

    [Fact]
    public void The_last_two_win_when_they_fall_together_and_the_client_hears_it_a_second_later()
    {
        Open(1);
        foreach (GrassEnemy foe in controller.GetComponentsInChildren<GrassEnemy>().Skip(1)) foe.ChangeState(EnumCharacterState.eDie);
        // Copied first, so that the loop does not run over a list that deaths may change.
        foreach (GrassSodier soldier in controller.GetAllSodier().Skip(1).ToArray()) soldier.Die(emDieType.eBlock);
        controller.FristSodier.CollisionEnemyDogface(controller.FristEnemy.gameObject);
        Assert.True(controller.IsGameOver);
        Assert.Empty(controller.GetAllSodier());
        Assert.True(CastleRaidEnter.Instance.isWon, "whoever leaves now loses the win");
        // 0.9 and 1.1 seconds after the end lie on both sides of the one second that the client
        // waits.
        host.StepSeconds(0.9f);
        Assert.Equal(GAME_STATE.PLAYING, state);
        host.StepSeconds(0.2f);
        Assert.Equal((GAME_STATE.FINISH, controller.foes), (state, CastleRaidEnter.Instance.reached));
    }

    [Fact]
    public void The_hand_that_shows_where_to_dig_goes_when_the_fight_is_decided()
    {
        Open(1);
        DrawThenArmyMain.instance.ShowTips();
        Assert.NotNull(FindObject<DigHint>());
        foreach (GrassSodier soldier in controller.GetAllSodier().ToArray()) soldier.Die(emDieType.eBlock);
        Assert.Null(FindObject<DigHint>());
    }

    [Fact]
    public void A_loss_during_a_pause_is_told_after_it_and_the_pool_ends_with_the_game()
    {
        Open(1);
        Dig([new(0, -900), new(0, -800)]);
        CastleRaidEnter.Instance.Pause();
        foreach (GrassSodier soldier in controller.GetAllSodier().ToArray()) soldier.Die(emDieType.eBlock);
        // Longer than the delay before a result is told, so it is the pause that holds it back.
        // `Resume` then tells it at once, without another frame.
        host.StepSeconds(2);
        Assert.Equal(GAME_STATE.PAUSE, state);
        CastleRaidEnter.Instance.Resume();
        Assert.Equal(GAME_STATE.FINISH, state);
        Leave();
        Assert.Empty(FindObjects<GrassObjectPool>(inactiveToo: true));
    }

    [Fact]
    public void Foes_wake_with_their_group_and_stand_still_until_somebody_digs()
    {
        Open(6);
        GrassEnemyGroup nest = controller.GetComponentsInChildren<GrassEnemyGroup>().MinBy(g => g.transform.position.y);
        GrassEnemy foe = nest.GetComponentInChildren<GrassEnemy>();
        // Looked up among hidden objects too, and kept, because the test asks later whether it is
        // shown.
        GameObject tips = DrawThenArmyMain.instance.GetComponentInChildren<DigHint>(inactiveToo: true).gameObject;
        // Called directly, as if the first soldier had walked in. The group then switches its
        // collider off.
        nest.OnTriggerEnter2D(controller.FristSodier.GetComponent<Collider2D>());
        Assert.True(foe.isFighting);
        Assert.False(nest.GetComponent<Collider2D>().enabled);

        // Grass lies between them: he falls towards the soldiers as far as his hole reaches.
        host.StepSeconds(2);
        Assert.Equal((BodyKind.Dynamic, -100), (foe.rigid.kind, foe.rigid.gravityScale));
        Assert.InRange(foe.transform.position.y, nest.transform.position.y - 130, nest.transform.position.y);
        Assert.False(tips.activeSelf);

        // With the soldier put elsewhere, three frames are enough for the foe to stand still again
        // and for the hint to return.
        controller.FristSodier.transform.position = new Vector3(300, 200, 0);
        host.Step(3);
        Assert.Equal((BodyKind.Kinematic, true), (foe.rigid.kind, tips.activeSelf));
    }
}
