/*
 * Fights bouts of the boxing game with strokes on the screen, most of them made by a PunchPlayer.
 * Open loads a level and begins the fight unless the test wants to prepare something first.
 * Everything is read from the game's shared managers, so Dispose has to leave the game after each
 * test. A finished state only says that a fight is over; LevelMgr's LogLevel tells a win, as it
 * then goes up by one. Many tests set the scene directly, by shifting bodies, raising blood or
 * calling the hit methods, and then step the host.
 */
using DrawPunchEnter;
using vusk;

namespace Games.Tests;

public class DrawPunchTests : ClientTest
{
    /// <summary>
    /// The class has the same name as its namespace, so the name is needed twice.
    /// </summary>
    static DrawPunchEnter.DrawPunchEnter game => DrawPunchEnter.DrawPunchEnter.Instance;
    static PlayerItemView boxer => PlayerMgr.Instance.ItemView;
    /// <summary>
    /// Only the first opponent; levels with more of them need the whole list. It is looked up at
    /// each use, since a new fight may bring new ones.
    /// </summary>
    static EnemyItemView foe => EnemyMgr.Instance.EnemyItemViewList[0];

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // Comes before the base class, which disposes of what leaving still needs.
        Leave();
        base.Dispose();
    }

    /// <summary>
    /// With begins set to false the level waits, so that a weapon can be given or a first stroke
    /// tried before the fight.
    /// </summary>
    PunchPlayer Open(int level, bool begins = true)
    {
        Open("drawpunch", level);
        var player = new PunchPlayer(host);
        if (begins) player.Start();
        return player;
    }

    [Theory]
    [InlineData(8)]
    [InlineData(21)]
    [InlineData(30)]
    public void A_hand_that_misses_a_little_wins_and_a_careless_one_loses(int level)
    {
        PunchPlayer player = Open(level);
        // Ends with the fight, or after 60 strikes if nobody has won by then.
        for (int i = 0; i < 60 && game.State() == GAME_STATE.PLAYING; i++) player.Strike();
        Assert.Equal((GAME_STATE.FINISH, level + 1), (game.State(), LevelMgr.Instance.LogLevel));
        Assert.True(boxer.Blood > 0);

        // He still dances when the next fight is asked for.
        game.Reset();
        host.Step(90);
        // The new fight must not inherit the wounds or the dance of the one just won.
        Assert.Equal((GAME_STATE.PLAYING, 200, RoleState.Idle), (game.State(), boxer.Blood, boxer.State));

        Leave();
        host.Step(3);
        player = Open(level);
        for (int i = 0; i < 90 && game.State() == GAME_STATE.PLAYING; i++) player.Scrawl();
        // A lost fight is finished as well, but LogLevel stays at the level that was played.
        Assert.Equal((GAME_STATE.FINISH, level), (game.State(), LevelMgr.Instance.LogLevel));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void He_does_not_win_while_the_player_draws_nothing(int level)
    {
        PunchPlayer player = Open(level);
        // One short stroke, and then nothing for 1500 steps.
        player.Draw(new Vector2(540, 840), new Vector2(540, 980), 5);
        host.Step(1500);
        // Without strokes the opponent must survive and the level must not count as won.
        Assert.Equal((level, true), (LevelMgr.Instance.LogLevel, foe.isAlive));
    }

    /// <summary>They hit once, and he is dizzy afterwards.</summary>
    [Theory]
    [InlineData(13)]
    [InlineData(16)]
    public void Circles_alone_do_not_win(int level)
    {
        PunchPlayer player = Open(level);
        for (int i = 0; i < 40 && game.State() == GAME_STATE.PLAYING; i++) player.Circle();
        // Whether the fight is lost or still going does not matter here, only that it was not won.
        Assert.Equal(level, LevelMgr.Instance.LogLevel);
    }

    [Fact]
    public void Whoever_is_stopped_between_two_steps_walks_on()
    {
        Open(1);
        // The opponent walks towards him; his blows must not end the fight in the meantime.
        boxer.SetBonusEffect(BonusType.Invulnerability);
        APRController legs = foe.ItemGO.GetComponent<APRController>();
        legs.Move(1, Vector3.back, 0);
        host.Step(20);
        // Both within one frame: he never notices that he stood.
        legs.Move(0, Vector3.zero, 0);
        // Clears both step flags, as if the stop had come just between two steps. With no step
        // under way, the next Move has to begin one by itself.
        legs.StepRight = legs.StepLeft = false;
        legs.Move(1, Vector3.back, 0);
        host.Step(5);
        Assert.True(legs.StepRight || legs.StepLeft);
    }

    [Fact]
    public void A_stroke_before_the_fight_begins_it_and_counts()
    {
        PunchPlayer player = Open(1, begins: false);
        host.Step(20);
        Vector3 before = boxer.BodyTR.position;
        // The target is 3 m away along both axes, about 4.2 m in all, so the range below allows
        // for a landing somewhat short or long.
        player.FlyTo(before + new Vector3(3, 0, 3));
        host.Step(30);
        Assert.Equal(GameState.Battle, GameStateMgr.Instance.curState);
        Assert.InRange(Vector3.Distance(before, boxer.BodyTR.position), 3, 6);
    }

    [Fact]
    public void After_a_loss_the_winners_stay_in_the_ring()
    {
        Open(28).Strike();
        // Throws him far out of the ring, so that he loses.
        boxer.ItemGO.transform.position += new Vector3(0, 0, -40);
        host.Step(400);
        Assert.Equal(GAME_STATE.FINISH, game.State());
        // Whoever had followed him over the edge would be below the floor after 400 steps.
        Assert.All(EnemyMgr.Instance.EnemyItemViewList, one => Assert.True(one.BodyTR.position.y > 0));
    }

    [Theory]
    [InlineData(8)]
    [InlineData(16)]
    public void He_lands_where_the_stroke_ends(int level)
    {
        PunchPlayer player = Open(level);
        // Lifts the opponents out of the way, so that none of them can stop a flight.
        foreach (EnemyItemView one in EnemyMgr.Instance.EnemyItemViewList) one.ItemGO.transform.position += Vector3.up * 100;
        // The last one ends just beyond the open side.
        foreach (Vector3 place in new Vector3[] { new(5, 0, 0), new(-4, 0, 4), new(4, 0, 5), new(0, 0, -5), new(level == 8 ? 11.8f : 13.8f, 0, 0) })
        {
            // Lets him come to rest after the flight before, or its remaining speed would add to
            // the next.
            host.Step(40);
            player.FlyTo(place);
            host.Step(30);
            // Measured on the floor only, without his height. The place beyond the open side is
            // allowed a wider miss.
            Assert.InRange(Vector3.Distance(boxer.BodyTR.position with { y = 0 }, place), 0, place.x > 10 ? 3 : 1.8f);
        }
    }

    [Fact]
    public void Whoever_draws_nothing_is_shown_the_next_stroke()
    {
        PunchPlayer player = Open(8);
        SwipeHint hand = FindObject<StrokeHint>().GetComponentInChildren<SwipeHint>(true);
        Assert.False(hand.gameObject.activeInHierarchy);
        // Two opponents stand in the trap, so the hand goes to its button.
        Vector3 button = CameraMgr.Instance.camera.WorldToScreenPoint(FindObject<TrapButton>().transform.position);
        // Stays at this value if the hand is never shown, and then the range below fails too.
        float nearest = float.MaxValue;
        for (int i = 0; i < 200; i++, host.Step())
            if (hand.gameObject.activeInHierarchy) nearest = MathF.Min(nearest, Vector2.Distance(hand.transform.position, button));
        // Both places are in screen pixels: at some moment the hand has to be within 100 of the
        // button.
        Assert.InRange(nearest, 0, 100);
        player.Strike();
        Assert.False(hand.gameObject.activeInHierarchy);
    }

    [Fact]
    public void The_ropes_throw_back_who_is_driven_into_the_corner()
    {
        PunchPlayer player = Open(1);
        boxer.SetBonusEffect(BonusType.Invulnerability);
        // Enough blood to outlast all the strokes, so the fight goes on.
        foe.SetBlood(100_000);
        Body fist = boxer.ItemGO.GetComponent<APRController>().RightHand;
        int leaning = 0, longest = 0;
        for (int i = 0; i < 12; i++)
        {
            // The same stroke each time, to the right and up, drives him into the one corner again
            // and again.
            player.Draw(new Vector2(540, 700), new Vector2(810, 820), 6);
            // Counts the steps in a row that he spends beyond x = 7.2 and keeps the longest
            // stretch. Six steps at 7.5 and one at 7.0 give a leaning of 6, then 0, and a longest
            // of 6.
            for (int k = 0; k < 40; k++, host.Step()) longest = Math.Max(longest, leaning = boxer.BodyTR.position.x > 7.2f ? leaning + 1 : 0);
            // Behind the ropes it would hold him there.
            Assert.InRange(fist.position.x, -9.5f, 9.5f);
        }
        // At least 5 proves that he was at the ropes at all, at most 100 that they threw him back.
        Assert.InRange(longest, 5, 100);
    }

    /// <summary>It would hold him in the corner.</summary>
    [Fact]
    public void An_arm_or_a_weapon_behind_the_ropes_comes_back()
    {
        PunchPlayer player = Open(1, begins: false);
        // Given before the fight begins, so that he enters it with the bat in his hand.
        boxer.SetWeapon(EnemyWeaponType.BaseBall);
        player.Start();
        Body fist = boxer.ItemGO.GetComponent<APRController>().RightHand, bat = boxer.ItemGO.GetComponentInChildren<ColliderProxy>().GetComponent<Body>();
        var corner = new Vector3(9, 0, 11);
        // Here "with" binds before the minus, so only the body's height is left out. The figure is
        // shifted until its body stands 0.8 inside the corner on both axes, and it keeps its
        // height.
        boxer.ItemGO.transform.position += corner - new Vector3(0.8f, 0, 0.8f) - boxer.BodyTR.position with { y = 0 };
        host.Step();
        // The way from the fist to a point 1.5 beyond both ropes. The bat is moved by the same
        // amount, so the two keep their distance.
        Vector3 away = corner + new Vector3(1.5f, 0, 1.5f) - fist.position with { y = 0 };
        fist.position += away;
        bat.position += away;
        host.Step(15);
        Assert.All(new[] { fist, bat }, part => Assert.True(part.position.x < corner.x + 0.2f && part.position.z < corner.z + 0.2f, part.name + " at " + part.position));
    }

    [Fact]
    public void The_picture_stands_while_one_draws_and_always_has_the_boxer_in_it()
    {
        Open(8);
        boxer.SetBonusEffect(BonusType.Invulnerability);
        Camera camera = CameraMgr.Instance.camera;
        var finger = new Vector2(540, 700);
        for (int i = 0; i < 12; i++)
        {
            hand.Press(finger, after: 2);
            // Taken after the press, since the camera may still move up to then.
            Vector3 eye = camera.transform.position;
            for (int k = 1; k <= 12; k++)
            {
                // Strokes go three times to the left, then three times to the right. Twelve moves
                // of 40 pixels take the finger from 540 to 60 or to 1020.
                hand.Move(finger + new Vector2(i / 3 % 2 == 0 ? -40 : 40, 5) * k, after: 1);
                Assert.Equal(eye, camera.transform.position);
            }
            hand.Lift(finger);
            // Across the view x runs from 0 to 1, so he may come near the edge of the picture but
            // not leave it.
            for (int k = 0; k < 30; k++, host.Step()) Assert.InRange(camera.WorldToViewportPoint(boxer.BodyTR.position).x, 0.02f, 0.98f);
        }
    }

    [Fact]
    public void Figures_are_known_wherever_they_begin_and_nothing_else_is()
    {
        Open(1);
        var recognizer = FindObject<ShapeRecognizer>();
        // Twenty-four points 15 degrees apart, clockwise from the top. The last one is a step
        // short of the first, so a closed circle needs the first point again.
        Vector2[] circle = [.. Enumerable.Range(0, 24).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 12), MathF.Cos(i * MathF.PI / 12)))];
        (string name, string id, Vector2[] points)[] drawn =
        [
            ("circle", "Circle", [.. circle, circle[0]]), ("long, as the floor takes it", "Circle", [.. circle.Select(p => new Vector2(p.x, p.y * 1.5f)), new(0, 1.5f)]), ("the other way, flat, open a little", "Circle", [.. circle.Reverse().Select(p => new Vector2(p.x * 1.3f, p.y))]),
            ("triangle", "Triangle", [new(0, 3), new(3, -2), new(-3, -2), new(0, 3)]), ("from a corner below", "Triangle", [new(-2, -2), new(0.4f, 2.2f), new(3, -1.7f), new(-1.7f, -2.2f)]),
            ("on its tip", "TriangleDown", [new(-3, 2), new(3, 2.3f), new(0, -3), new(-2.8f, 1.8f)]),
            ("swipe", "None", [new(0, 0), new(1, 6)]), ("hook", "None", [new(0, 0), new(0, 5), new(3, 5)]), ("there and back", "None", [new(0, 0), new(0.3f, 6), new(0.6f, 0)]), ("half a circle", "None", circle[..12]),
        ];
        foreach ((string name, string id, Vector2[] points) in drawn)
        {
            var data = new GestureData();
            var line = new GestureLine();
            data.lines.Add(line);
            // Puts eight points on each edge, 40 times larger, with a small tremble of up to 2 and
            // 1 pixels. The very last point is not added: a line ends at seven eighths of its last
            // edge, as a hand that stops early would.
            for (int i = 1; i < points.Length; i++)
                for (int k = 0; k < 8; k++) line.points.Add(Vector2.Lerp(points[i - 1], points[i], k / 8f) * 40 + new Vector2(k % 3, k % 2));
            RecognitionResult found = recognizer.Recognize(data, true);
            // There can be a best match for a mere swipe as well; below 0.75 it counts as no
            // figure.
            string accepted = found.score >= 0.75f ? found.gesture.id : "None";
            Assert.True(accepted == id, name + ": " + accepted + ", best " + found);
        }
    }

    [Fact]
    public void Time_runs_on_after_a_loss_in_the_last_slow_moment_and_a_boost_lasts_one_fight()
    {
        Open(1);
        boxer.SetBonusEffect(BonusType.IncreasingGloves);
        // Exactly the blood of this opponent, so he falls and the slow moment begins.
        foe.BeAtk(50);
        host.Step(20);
        Assert.True(Clock.timeScale < 0.2f);
        // All of the boxer's blood: he falls while time is still slow.
        boxer.BeAtk(200);
        host.Step(2);
        Assert.Equal(1, Clock.timeScale);
        host.Step(240);
        Assert.Equal((GAME_STATE.FINISH, 1), (game.State(), LevelMgr.Instance.Level));

        // The gloves double his damage from 10 to 20, and that lasts beyond the end of this fight
        // until the next one begins.
        Assert.Equal(20, boxer.Damage);
        game.Reset();
        host.Step(30);
        Assert.Equal((10, 200, 50), (boxer.Damage, boxer.Blood, foe.Blood));
    }

    /// <summary>The last one falls behind the client's card, or lies there already.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fight_that_is_given_up_is_not_won_later(bool isEarly)
    {
        Open(1);
        // In the late case the opponent is down already when the button is pressed, but his fall
        // has not been counted as a win yet.
        if (!isEarly) foe.BeAtk(50);
        host.Step(20);
        GameObject.Find("btnBack").GetComponent<Button>().onClick.Invoke();
        if (isEarly) foe.BeAtk(50);
        host.Step(300);
        // Just one report may go out, and the slow moment of the fall must not leave the clock
        // slow.
        Assert.Equal((1, 1, 1f, false), (told.Count, LevelMgr.Instance.LogLevel, Clock.timeScale, game.isWon));
    }

    [Fact]
    public void A_loss_during_a_pause_is_told_after_it()
    {
        Open(1);
        game.Pause();
        boxer.BeAtk(200);
        host.Step(90);
        // The fight itself is over at once, while the game keeps its pause and passes the end on
        // only when it is resumed.
        Assert.Equal((GAME_STATE.PAUSE, GameState.GameOver), (game.State(), GameStateMgr.Instance.curState));
        game.Resume();
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Fact]
    public void A_fight_begun_anew_or_opened_again_under_the_finger_has_no_stroke_left()
    {
        PunchPlayer player = Open(1);
        // Two ways to begin anew under the finger: the same level again, or another one opened
        // over it.
        foreach (Action again in new Action[] { game.Reset, () => game.Open(2, game.loader, game.messager) })
        {
            var finger = new Vector2(540, 700);
            hand.Press(finger, after: 1);
            again();
            // The finger goes on as if nothing had happened and is lifted only later. None of this
            // may count as a stroke in the new fight.
            for (int i = 0; i < 30; i++, host.Step()) hand.Move(finger += new Vector2(0, 20));
            hand.Lift(finger);
            Until("the ring", () => game.State() == GAME_STATE.PLAYING, frameSeconds: 0);
            player.Start();
            Assert.False(PlayerMgr.Instance.isDrawing);
            player.Strike();
            // The next real stroke must work, so the old one has not left the input blocked.
            Assert.True(PlayerMgr.Instance.IsPlayerMove);
        }
        Assert.Equal(2, LevelMgr.Instance.Level);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void Who_loses_his_gun_or_shield_strikes(int level)
    {
        PunchPlayer player = Open(level);
        boxer.SetBlood(100_000);
        foe.SetBlood(100_000);
        ColliderProxy held = foe.ItemGO.GetComponent<WeaponProxy>().colliderProxy;
        // A joint that cannot break by force keeps the weapon in his hand until the test itself
        // takes it away.
        held.fixedJoint.breakForce = held.fixedJoint.breakTorque = float.PositiveInfinity;
        player.Draw(new Vector2(540, 700), new Vector2(540, 800), 2);
        int blows = 0;
        foe.ItemGO.GetComponent<APRController>().punchStartCallBack += () => blows++;
        // Ten times puts the opponent 1.4 in front of the boxer and gives him 20 steps, then
        // returns the blows begun in that time. The count starts at zero on each call.
        int Stand()
        {
            blows = 0;
            for (int i = 0; i < 10; i++)
            {
                foe.ItemGO.transform.position += boxer.BodyTR.position + new Vector3(0, 0, 1.4f) - foe.BodyTR.position;
                host.Step(20);
            }
            return blows;
        }
        // While he still holds gun or shield he throws no punch.
        Assert.Equal(0, Stand());
        // Tells the weapon that its joint has broken, as the physics would.
        held.OnJointBreak(1);
        Assert.InRange(Stand(), 1, 5);
        int blood = boxer.Blood;
        // Called for what it does to the boxer; the number of blows is not needed here.
        Stand();
        // His blows have to land too: at least 10 blood is gone after 200 more steps.
        Assert.InRange(boxer.Blood, 0, blood - 10);
    }

    [Fact]
    public void Opponents_do_not_fight_each_other_and_their_shots_at_a_fallen_one_hurt_nobody()
    {
        Open(10);
        List<EnemyItemView> all = EnemyMgr.Instance.EnemyItemViewList;
        Assert.Equal(3, all.Count);
        foreach (EnemyItemView one in all)
        {
            // Both what opponents swing themselves and what is fixed to their hands.
            IEnumerable<Collider> weapons = one.ItemGO.GetComponentsInChildren<BossCollider>().Select(axe => axe.GetComponent<Collider>())
                .Concat(one.ItemGO.GetComponentsInChildren<ColliderProxy>().Select(held => (Collider)held.boxCollider));
            foreach (Collider weapon in weapons)
                foreach (EnemyItemView other in all) Assert.True(other == one || Physics.Ignores(weapon, other.BodyTR.GetComponent<Collider>()), weapon.name + " of " + one.weaponType);
        }

        EnemyItemView fallen = all[0];
        fallen.BeAtk(50);
        Transform muzzle = new GameObject("muzzle").transform;
        // Two metres behind the fallen one, with the shot going forward, so that it meets him
        // first.
        muzzle.position = fallen.BodyTR.position + Vector3.back * 2;
        Send.SendMsg(SendType.TryCreateBullet, BulletType.Cannon, Vector3.forward, muzzle, all[2]);
        GameObject ball = FindObjects<ColliderCheck>().Single().gameObject;
        host.Step(30);
        // The ball is spent and the boxer has all his blood.
        Assert.Equal((false, 200), (ball.activeSelf, boxer.Blood));
    }

    [Fact]
    public void After_the_last_ring_the_later_ones_come_again()
    {
        Open(1);
        // Select works lazily, so each level is set and read back before the next is set. If all
        // were set first, each reading would give the last.
        int[] shown = [.. new[] { 0, 30, 31, 53, 60 }.Select(level => LevelMgr.Instance.Level = level).Select(_ => LevelMgr.Instance.Level)];
        Assert.Equal([30, 30, 9, 9, 8], shown);

        game.Open(-1, game.loader, game.messager);
        Until("the refusal", () => game.State() == GAME_STATE.FINISH, frameSeconds: 0);
        Expect("There is no level -1");
    }

    [Fact]
    public void A_trap_breaks_a_cannon()
    {
        Open(9);
        // The hit of a trap also has to kill an opponent that is a cannon.
        foe.BeTrapAtk(Vector3.zero, 2000, 3);
        Assert.Equal(RoleState.Die, foe.State);
    }

    [Fact]
    public void An_arrow_points_at_whoever_is_out_of_sight_until_he_falls()
    {
        Open(1);
        // Thirty metres to the side are well outside the picture.
        foe.ItemGO.transform.position += Vector3.right * 30;
        // The arrows are children of one object and are switched on and off, so only the active
        // ones count.
        int Arrows() => FindObject<DirProxy>().transform.Cast<Transform>().Count(arrow => arrow.gameObject.activeSelf);
        host.Step(2);
        Assert.Equal(1, Arrows());
        foe.BeAtk(50);
        host.Step(2);
        Assert.Equal(0, Arrows());
    }

    [Theory]
    [InlineData(EnemyWeaponType.Gun)]
    [InlineData(EnemyWeaponType.CrossBow)]
    public void His_shots_hit_who_stands_before_him(EnemyWeaponType type)
    {
        PunchPlayer player = Open(1, begins: false);
        // The weapon has to be there before the fight begins.
        boxer.SetWeapon(type);
        player.Start();
        foe.SetBlood(100_000);
        foe.ItemGO.transform.position += Vector3.back * 7;
        // Held in place, so that neither walking nor the hits take him out of the line of fire.
        foreach (Body part in foe.ItemGO.GetComponentsInChildren<Body>(true)) part.isKinematic = true;
        (int shots, int hits) = (0, 0);
        // Listens to the game's own messages: one counter for shots fired, one for hits.
        Send.RegisterMsg(SendType.TryCreatePlayerBullet, _ => shots++);
        Send.RegisterMsg(SendType.PlayerATK, _ => hits++);
        player.Draw(new Vector2(540, 700), new Vector2(550, 730), 3);
        host.Step(500);
        Assert.InRange(shots, 5, 7);
        // At most two shots may miss or still be on their way: six shots need four to six hits.
        // More hits than shots would mean that one was counted twice.
        Assert.InRange(hits, shots - 2, shots);
    }
}
