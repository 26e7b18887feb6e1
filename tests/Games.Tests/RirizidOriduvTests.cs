/*
 * Drives the stealth game with a finger on the screen and checks guards, boss, coins, upgrades,
 * sight and walls. Apart from the test of the event bus, the tests open a level first, let frames
 * pass until it can be played, and then look up its objects, often moving them to set a scene.
 * Play goes through a whole level under the steering of StealthPlayer and leaves it again, so that
 * a lost level can be tried anew. Coins and upgrade levels outlive a level, which the tests about
 * keeping them rely on.
 */
using RirizidOriduv;
using vusk;

namespace Games.Tests;

/// <summary>Joystick stealth: guards are stabbed from behind.</summary>
public class RirizidOriduvTests : ClientTest
{
    static readonly Vector2 thumb = new(540, 400);

    /// <summary>
    /// The default of 180 frames lets the opening of the level pass; a test that wants to touch the
    /// screen during it asks for fewer.
    /// </summary>
    void Open(int level, int frames = 180)
    {
        Open("ririzidoriduv", level);
        host.Step(frames);
    }

    /// <summary>
    /// Plays one level and tells whether it was won. The limit is 60 * 90 = 5400 frames, and both
    /// branches of the loop use two frames a turn, which is why the counter grows by 2.
    /// </summary>
    bool Play(int level, int luck)
    {
        Open("ririzidoriduv", level, luck);
        host.Step(180);
        hand.Press(thumb, after: 1);
        var mind = new StealthPlayer();
        for (int frames = 0; frames < 60 * 90 && state == GAME_STATE.PLAYING; frames += 2)
        {
            Vector2 way = mind.Steer();
            if (way == Vector2.zero)
            {
                // To stand still the finger is lifted and set down again in the middle, so the
                // next way is measured from a fresh touch.
                hand.Lift(thumb, after: 1);
                hand.Press(thumb, after: 1);
            }
            else hand.Move(thumb + way * 140, after: 2);
        }
        hand.Lift(thumb);
        // Has to be read before Leave closes the level. A run that only used up its frames is
        // still PLAYING and counts as lost.
        bool isWon = !FindObject<PlayerCtrl>().isDead && state == GAME_STATE.FINISH;
        Leave();
        return isWon;
    }

    [Fact]
    public void Every_level_can_be_won()
    {
        for (int level = 1; level <= 8; level++)
        {
            // The number of the try is also its luck, so a repeated level does not run the same
            // way. The fifth loss makes tries 6 and fails the test.
            int tries = 1;
            while (!Play(level, tries)) Assert.True(++tries <= 5, "level " + level + " was lost five times");
        }
    }

    static EnemyCtrl Guard(string name) => FindObjects<EnemyCtrl>().First(g => g.name == name);

    [Fact]
    public void Guards_take_blows_each_in_his_way()
    {
        Open(7);
        EnemyCtrl shield = Guard("EnemyWithShield");
        Vector3 front = shield.transform.position + shield.transform.forward, back = shield.transform.position - shield.transform.forward;
        // A blow of 10 would be more than his 9 points, yet from the front it takes nothing.
        shield.BeAtk(10, front);
        Assert.Equal((9, false), (shield.mHp, shield.isDead));
        // Nine from behind bring him to 0, but he only staggers; it takes one more blow to kill
        // him.
        shield.BeAtk(9, back);
        Assert.Equal((0, false, EnemyState.BeAtk), (shield.mHp, shield.isDead, shield.mState));
        shield.BeAtk(1, back);
        Assert.True(shield.isDead);

        // The alarm is raised once for a body, and reaches the living.
        EnemyCtrl sniper = Guard("EnemySniper");
        EventManager.Instance.Broadcast(EventDefine.EenemyWarn_Start);
        Assert.Equal((EnemyState.Waring, true), (sniper.mState, FindObject<AlarmLight>().isWarning));
        Assert.NotEqual(EnemyState.Waring, shield.mState);

        // The reset revives the dead guard with his 9 points and sends the warned one back on
        // patrol.
        RirizidOriduvEnter.Instance.root.GetComponent<LevelEnter>().ReSet();
        Assert.Equal((9, false, EnemyState.Patrol), (shield.mHp, shield.isDead, sniper.mState));
    }

    [Fact]
    public void Who_walks_out_cannot_be_hurt_any_more()
    {
        Open(1);
        FindObject<LevelEnter>().chooseOver();
        var player = FindObject<PlayerCtrl>();
        // The guard goes first, so that he cannot disturb the walk to the door.
        Guard("Enemy").BeAtk(10, Vector3.zero);
        player.transform.position = GameObject.Find("TriggerPlace").transform.position with { y = 0 };
        host.Step(5);
        Assert.True(player.isGameOverAning);
        // Far more than he could survive, so only the protection after the exit can keep him
        // alive.
        player.BeAtk(1000, Vector3.zero);
        Assert.False(player.isDead);

        // He waits for the door, and never turns back.
        for (int frame = 0; frame < 120; frame++)
        {
            host.Step();
            Assert.InRange(player.transform.forward.z, 0, 1);
        }
    }

    [Fact]
    public void A_guard_looks_where_he_walks()
    {
        Open(1);
        FindObject<LevelEnter>().chooseOver();
        Transform guard = Guard("Enemy").transform;
        float walked = 0;
        for (int frame = 0; frame < 600; frame++)
        {
            Vector3 last = guard.position;
            host.Step();
            Vector3 way = guard.position - last;
            walked += way.magnitude;
            // Tiny steps are left out, since their direction says nothing.
            if (way.magnitude > 0.01f) Assert.InRange(Vector3.Angle(way, guard.forward), 0, 10);
        }
        // Without a least distance the test would also pass for a guard who never moves.
        Assert.InRange(walked, 9, 20);
    }

    [Fact]
    public void With_the_finger_back_in_the_middle_he_stands_still()
    {
        Open(1);
        hand.Press(thumb, after: 1);
        Transform player = FindObject<PlayerCtrl>().transform;
        // Holds the finger so many pixels above the middle and measures the way of 10 frames,
        // after 3 frames for the change to take effect.
        float Walk(float up)
        {
            hand.Move(thumb + new Vector2(0, up), after: 3);
            Vector3 from = player.position;
            host.Step(10);
            return (player.position - from).magnitude;
        }
        Assert.InRange(Walk(140), 0.8f, 2);
        // Ten pixels off still count as the middle.
        Assert.InRange(Walk(10), 0, 0.01f);
    }

    [Fact]
    public void A_thumb_that_waits_for_the_lift_steers_at_once()
    {
        Open(1, 10);
        // The finger goes down after only 10 frames and is not lifted again; the player must still
        // get at least 2 forward.
        hand.Press(thumb, after: 1);
        hand.Move(thumb + new Vector2(0, 140), after: 40);
        float start = FindObject<PlayerCtrl>().transform.position.z;
        host.Step(160);
        Assert.InRange(FindObject<PlayerCtrl>().transform.position.z, start + 2, 40);
    }

    [Fact]
    public void Who_runs_into_a_guard_from_behind_strikes_before_he_is_past_him()
    {
        Open(1);
        hand.Press(thumb, after: 1);
        EnemyCtrl guard = Guard("Enemy");
        Transform player = FindObject<PlayerCtrl>().transform;
        // Starts 0.7 apart, so that he comes into reach at different points of his stride.
        foreach (float away in new[] { 2.3f, 3, 3.7f, 4.4f })
        {
            // The reset revives the guard killed in the round before. He is switched off only
            // afterwards, to stay where he is, and the finger rests in the middle while the player
            // is put in place.
            FindObject<LevelEnter>().ReSet();
            guard.enabled = false;
            hand.Move(thumb, after: 40);
            player.position = guard.transform.position + Vector3.left * away;
            hand.Move(thumb + new Vector2(140, 0));
            Until("the blow", () => guard.isDead);
            Assert.InRange(guard.transform.position.x - player.position.x, 0.8f, 2);
        }
    }

    [Fact]
    public void Who_runs_by_close_behind_a_guard_is_drawn_to_his_back()
    {
        Open(1);
        hand.Press(thumb, after: 1);
        EnemyCtrl guard = Guard("Enemy");
        guard.enabled = false;
        Transform player = FindObject<PlayerCtrl>().transform;
        // He starts 3.5 behind and 2.4 to the side, so running straight on would take him past the
        // guard without touching his back.
        player.position = guard.transform.position + new Vector3(-3.5f, 0, 2.4f);
        hand.Move(thumb + new Vector2(140, 0));
        Until("the blow", () => guard.isDead);
        Assert.InRange(player.position.x - guard.transform.position.x, -2, 0.5f);
    }

    [Fact]
    public void The_boss_gets_away_after_a_blow()
    {
        Open(8);
        hand.Press(thumb, after: 1);
        Guard("Enemy").BeAtk(10, Vector3.zero);
        EnemyCtrl boss = Guard("EnemyBoss");
        Transform player = FindObject<PlayerCtrl>().transform;
        player.position = boss.transform.position + Vector3.left * 3;
        // Aims anew at each call, because the boss moves; x and z of the world become x and y of
        // the finger.
        void Chase()
        {
            Vector3 way = (boss.transform.position - player.position).normalized;
            hand.Move(thumb + new Vector2(way.x, way.z) * 140);
        }
        Until("the first blow", () => { Chase(); return boss.mHp < 29; });
        Vector3 refuge = RirizidOriduvEnter.Instance.root.Find("BossTaopao1").position;
        Until("his refuge", () => { Chase(); return Vector3.Distance(boss.transform.position, refuge) < 0.6f; });
        // The first blow took 10 of 29. The chase goes on all the way to the refuge, so 19 also
        // shows that no second blow landed.
        Assert.Equal(19, boss.mHp);
    }

    [Fact]
    public void Coins_catch_up_with_the_fastest_player()
    {
        Open(1);
        hand.Press(thumb, after: 2);
        var player = FindObject<PlayerCtrl>();
        player.transform.position = new Vector3(-7, 0, 5);
        player.initPlayerData(100, 8.5f);
        Guard("Enemy").BeAtk(10, Vector3.zero);
        // At 60 frames a second, 90 frames with a speed of 8.5 make 12.75, which leads from -7 to
        // about 5.75.
        hand.Move(thumb + new Vector2(140, 0), after: 90);
        Assert.InRange(player.transform.position.x, 4, 8);
        // The 100 he has at the start and 30 from the coins.
        Assert.Equal(130, DataPool.Get<BattleData>().diamond);
    }

    [Fact]
    public void Coins_buy_upgrades_and_the_client_keeps_them()
    {
        Open(1);
        var panel = FindObject<Upgrade>();
        Assert.Equal(("Level 2", "100"), (panel.lv_Hp.text, panel.cost_Hp.text));
        // The first upgrade uses up all 100 coins, so the second is refused: its level stays and
        // its price turns red. The panel shows one level more than is stored.
        panel.UpHp();
        panel.UpSpeed();
        Assert.Equal(("Level 3", "Level 2", Color.red), (panel.lv_Hp.text, panel.lv_Speed.text, panel.cost_Speed.color));
        RirizidOriduvEnter.Instance.Fail();
        Assert.Equal("{#_dataVersion#:20220119,#_HpLV#:2,#_SpeedLV#:1,#_diamond#:0}", RirizidOriduvEnter.Instance.PullToServerData);
        Leave();

        // Opening another level must bring back what the first one handed over.
        Open(2);
        Assert.Equal((2, 0), (DataPool.Get<BattleData>().HpLV, DataPool.Get<BattleData>().diamond));

        // Kept when there were more levels.
        DataPool.Get<BattleData>().HpLV = 9;
        FindObject<LevelEnter>().chooseOver();
        // A stored level above the highest one still gives the greatest health instead of failing.
        Assert.Equal(250, FindObject<PlayerCtrl>().MaxHp);
    }

    [Fact]
    public void A_visit_without_a_change_keeps_what_was_reached()
    {
        Open(1);
        DataPool.Get<BattleData>().addDiamond(400);
        Leave();
        // As after a new start.
        RirizidOriduvEnter.Instance.PullToServerData = "";
        // A visit that changes nothing lies between the earning and the check, and must not
        // overwrite the 100 + 400 = 500 coins.
        Open(1);
        Leave();
        Open(1);
        Assert.Equal(500, DataPool.Get<BattleData>().diamond);
    }

    [Fact]
    public void A_cone_sees_the_player_but_not_through_walls()
    {
        Open(1);
        EnemyCtrl guard = Guard("Enemy");
        var player = FindObject<PlayerCtrl>();
        player.transform.position = guard.transform.position + guard.transform.forward * 5;
        Assert.Equal(player.gameObject, guard.mCneOfSight.UpdateViewDepthBuffer());
        player.transform.position = guard.transform.position - guard.transform.forward * 5;
        Assert.True(guard.mCneOfSight.UpdateViewDepthBuffer() == null);
        player.transform.position = guard.transform.position + guard.transform.forward * 5;
        // The wall is 3 deep around a point 3 ahead, so it fills the way from 1.5 to 4.5, and the
        // player stands behind it at 5.
        var wall = new GameObject("Wall", typeof(BoxCollider)) { layer = 12 };
        wall.transform.position = guard.transform.position + guard.transform.forward * 3;
        wall.transform.localScale = new Vector3(3, 3, 3);
        Assert.True(guard.mCneOfSight.UpdateViewDepthBuffer() == null);
    }

    [Fact]
    public void Whoever_can_see_the_player_is_in_the_picture_and_shows_where_he_looks()
    {
        Open(1);
        // Before the first touch.
        Assert.Equal(256, Guard("Enemy").mCneOfSight.GetComponent<MeshRenderer>().material.GetFloatArray("_SightDepthBuffer").Length);
        Transform player = FindObject<PlayerCtrl>().transform;
        float sight = Guard("Enemy").mCneOfSight.MaxDistance;
        for (float x = -9; x <= 9; x += 3)
        {
            player.position = new Vector3(x, 0, 12);
            host.Step(2);
            foreach (Vector3 way in new[] { Vector3.left, Vector3.right, Vector3.forward, Vector3.back })
            {
                // A guard at the very limit of his sight is the hardest case to fit into the
                // picture.
                Vector3 guard = player.position + way * sight;
                if (Math.Abs(guard.x) > 9.5f) continue;
                Vector3 seen = Camera.main.WorldToScreenPoint(guard + Vector3.up);
                Assert.True(seen.x > 0 && seen.x < Screen.width && seen.y > 0 && seen.y < Screen.height, $"the player at {x} does not see a guard at {guard}");
            }
        }
    }

    [Fact]
    public void He_slides_along_walls()
    {
        Open(1);
        hand.Press(thumb, after: 2);
        Transform player = FindObject<PlayerCtrl>().transform;
        player.position = new Vector3(-8, 0, 3);
        // The finger points mostly into the wall; the small share upwards must still carry him
        // along it.
        hand.Move(thumb + new Vector2(-130, 50), after: 60);
        Assert.InRange(player.position.z, 4.2f, 6);
    }

    [Fact]
    public void He_gets_around_the_end_of_a_wall_that_he_hits()
    {
        Open(8);
        hand.Press(thumb, after: 2);
        // Without guards only the wall can stop him.
        foreach (EnemyCtrl guard in FindObjects<EnemyCtrl>()) guard.gameObject.SetActive(false);
        Transform player = FindObject<PlayerCtrl>().transform;
        // It ends at x = -6.25.
        player.position = new Vector3(-5.9f, 0, 7);
        // At -5.9 he is 0.35 inside the end of the wall, so going straight up he hits it and has
        // to be led around.
        hand.Move(thumb + new Vector2(0, 140), after: 90);
        Assert.InRange(player.position.z, 12.5f, 30);
    }

    [Fact]
    public void The_bus_takes_one_form_for_each_event()
    {
        // A bus of its own, so that listeners of the running game take no part.
        var bus = new EventManager();
        int heard = 0;
        void Hear(int n) => heard += n;
        bus.AddListener<int>(1, Hear);
        bus.Broadcast(1, 5);
        Assert.Throws<InvalidOperationException>(() => bus.AddListener(1, () => { }));
        Assert.Throws<InvalidOperationException>(() => bus.Broadcast(1, "five"));
        // With its last listener gone the event is free again, so it can then take a listener
        // without a value.
        bus.RemoveListener<int>(1, Hear);
        bus.Broadcast(1, 5);
        bus.AddListener(1, () => heard++);
        bus.Broadcast(1);
        // The 5 from the first call and 1 from the last; the call without listeners adds nothing.
        Assert.Equal(6, heard);
    }
}
