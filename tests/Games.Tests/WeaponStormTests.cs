/*
 * Plays the sword-gathering game with a simulated thumb and checks its blast, its endings and its
 * restart. Clever gives the finger for one frame: Way picks a direction by fleeing, gathering or
 * hunting, a small error is added, and OnRoad bends the result away from the edge. Play and
 * PlayUntil ask Clever frame by frame, the latter until a wanted moment comes. The remaining tests
 * press and lift the finger themselves or send the game's messages to reach rare states quickly.
 */
using Ostrel.Script;
using WeaponStormEnter;

namespace Games.Tests;

public class WeaponStormTests : ClientTest
{
    /// <summary>Where the thumb rests, and how far it drags.</summary>
    static readonly Vector2 rest = new(540, 420);
    const float Drag_ = 180;

    readonly Random random = new(1);
    /// <summary>
    /// Degrees by which the walk is off at present; it is kept between frames so that the hand
    /// drifts instead of trembling.
    /// </summary>
    float miss;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    /// <summary>
    /// Null while there is no view or its object is gone, which Clever takes as a reason to lift
    /// the finger.
    /// </summary>
    static Transform hero => PlayerMgr.Instance.ItemView is { ItemGO: var o } && o != null ? o.transform : null;

    /// <summary>Walks where somebody who plays well would, with a hand that misses a little.</summary>
    Fingers Clever(int frame)
    {
        if (frame < 10 || hero == null) return null;
        // The finger first lands on the resting point, so that what follows is a drag away from
        // it.
        if (frame == 10) return rest;
        // A new error four times in 60 frames, from -12 to 12 whole degrees, as the upper bound of
        // Next is exclusive.
        if (frame % 15 == 0) miss = random.Next(-12, 13);
        Vector3 way = OnRoad(Rotation.Euler(0, miss, 0) * Way());
        return rest + new Vector2(way.x, way.z) * Drag_;
    }

    /// <summary>
    /// The first rule that fits wins: flee from a hunter who is too near, fetch a sword while fewer
    /// than 20 circle, go for the nearest hunter, or else walk forward.
    /// </summary>
    static Vector3 Way()
    {
        Vector3 here = hero.position;
        int ring = WeaponMgr.Instance.followPlayerItemList.Count;
        var foes = EnemyMgr.Instance.ItemViewList.Select(e => e.ItemGO).ToList();
        // The boss is added separately and only while he lives, so a fallen one is neither fled
        // from nor hunted.
        if (EnemyMgr.Instance.BossItem is { isDead: false } boss) foes.Add(boss.ItemGO);
        Vector3[] hunters = [.. foes.Where(o => o != null && o.activeInHierarchy).Select(o => o.transform.position).OrderBy(at => Vector3.Distance(at, here))];
        // A hunter within 3 metres of a sword makes it count as 6 metres farther: one at 4 metres
        // then counts as 10 and loses to a free one at 9.
        Vector3[] swords = [.. WeaponMgr.Instance.itemViewList.Where(s => s.ItemGO != null && s.ItemGO.activeInHierarchy && s.State == WeaponState.WaitPick).Select(s => s.Trans.position)
            .OrderBy(at => Vector3.Distance(at, here) + (hunters.Any(h => Vector3.Distance(h, at) < 3) ? 6 : 0))];
        // Without hunters the distance is endless, so the flight below is not chosen.
        float near = hunters.Length > 0 ? Vector3.Distance(hunters[0], here) : float.MaxValue;
        // The more swords circle, the closer he lets them come: 3.4 metres with none, 2.6 with 1
        // to 12, 1.6 with more.
        if (near < (ring > 12 ? 1.6f : ring > 0 ? 2.6f : 3.4f)) return Flee(here, hunters);
        if (swords.Length > 0 && ring < 20) return To(here, swords[0]);
        if (hunters.Length > 0) return To(here, hunters[0]);
        return To(here, here + Vector3.forward * 3);
    }

    static Vector3 To(Vector3 here, Vector3 there)
    {
        // Corner 0 is where the path starts, so corner 1 is the next point to walk to. Without a
        // path the direction is the straight line; height is dropped, as the finger steers only on
        // the flat.
        var path = new NavigationPath();
        if (Navigation.Nearest(there, out Vector3 end, 3)) there = end;
        // Close to the edge he first comes away from it.
        if (Navigation.Nearest(here, out Vector3 start, 1) && Navigation.FindPath(start, there, path) != PathState.None && path.corners.Count > 1) there = path.corners[1];
        return ((there - here) with { y = 0 }).normalized;
    }

    /// <summary>To where the hunters are farthest.</summary>
    static Vector3 Flee(Vector3 here, Vector3[] hunters)
    {
        // Tries 18 directions, 20 degrees apart, and keeps those that still have road 1.2 metres
        // ahead.
        IEnumerable<Vector3> ways = Enumerable.Range(0, 18).Select(i => Rotation.Euler(0, i * 20, 0) * Vector3.forward).Where(way => IsRoad(here + way * 1.2f));
        // Who turns right round runs on for a moment.
        return ways.DefaultIfEmpty(Vector3.zero).MinBy(way => hunters.Take(4).Sum(h => 1 / MathF.Max(0.1f, Vector3.Distance(h, here + way * 1.2f))) - 0.15f * Vector3.Dot(way, hero.forward));
    }

    /// <summary>
    /// The nearest ground must lie almost straight below or above, within 15 centimetres on the
    /// flat; a point beside the road finds ground too, but farther off.
    /// </summary>
    static bool IsRoad(Vector3 at) => Navigation.Nearest(at, out Vector3 ground, 1) && Vector3.Distance(ground with { y = 0 }, at with { y = 0 }) < 0.15f;

    /// <summary>Who sees that he comes to the edge turns a little.</summary>
    static Vector3 OnRoad(Vector3 way) =>
        Enumerable.Range(0, 10).SelectMany(i => new[] { i * 15, -i * 15 }).Select(turn => Rotation.Euler(0, turn, 0) * way).FirstOrDefault(w => IsRoad(hero.position + w * 0.6f) && IsRoad(hero.position + w * 0.95f), way);

    /// <summary>In the third try at the latest.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void Whoever_gathers_swords_wins(int level) =>
        Assert.Contains(true, Enumerable.Range(1, 3).Select(luck => Play("weaponstorm", level, Clever, level == 1 && luck == 1 ? "weaponstorm-win" : null, luck, seconds: 100)));

    /// <summary>Straight on, with the finger down; and the same again and again, so that all swords fly each time.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void Nobody_wins_by_one_move(int level)
    {
        // The finger rests without a drag, so no sword is steered for.
        Assert.NotEqual(true, Play("weaponstorm", level, frame => frame < 10 ? null : rest, level == 2 ? "weaponstorm-loss" : null, seconds: 40));
        // In each 60 frames the finger is up for 10 and down for 50, which is long enough to let
        // the ring fly.
        Assert.NotEqual(true, Play("weaponstorm", level, frame => frame % 60 < 10 ? null : rest, seconds: 40));
    }

    /// <summary>Who is caught on the way tries again.</summary>
    void PlayUntil(string what, Func<bool> moment)
    {
        // The 9000 frames are shared by all tries, so a player who is caught again and again still
        // ends the test. Only frame starts over, because Clever needs its first ten frames without
        // a finger.
        for (int frame = 1, left = 9000; !moment(); frame++)
        {
            Assert.True(left-- > 0, what + " did not come");
            if (told.Count > 0)
            {
                Open("weaponstorm", LevelMgr.Instance.m_log_level);
                frame = 1;
            }
            hand.Touch(Clever(frame));
            host.Step();
        }
    }

    [Fact]
    public void Beginning_anew_works_at_any_moment()
    {
        Open("weaponstorm", 6);
        // The five moments follow one another in the same client: each Interrupt plays on from the
        // restart that the one before it made.
        Interrupt("the wall that sinks", () => LevelMgr.Instance.curLevelInfo.waitCo1 is not null);
        Interrupt("the boss's gate", () => LevelMgr.Instance.curLevelInfo.waitCo3 is not null);
        Interrupt("the boss's fall", () => EnemyMgr.Instance.BossItem.isDead, later: 10);
        Interrupt("the feast", () => PlayerMgr.Instance.ItemView.State == PlayerState.Complete, later: 10);
        Interrupt("the blast", () => WeaponMgr.Instance.followPlayerItemList.Count > 3, later: 5, lifts: true);

        void Interrupt(string what, Func<bool> moment, int later = 0, bool lifts = false)
        {
            PlayUntil(what, moment);
            // Lifting first lets the blast begin before the frames of later pass; otherwise the
            // finger stays down through them.
            if (lifts) hand.Touch(null);
            host.Step(later);
            // A finger still down would walk him through the new game and spoil the state checked
            // below.
            hand.Touch(null);
            MiniGames.Reset(MiniGames.current);
            // Long enough for leftovers of the broken-off game, such as a waiting routine, to show
            // in the new one.
            host.Step(400);
            LevelInfo level = LevelMgr.Instance.curLevelInfo;
            Assert.Equal((false, 0, GameState.Main, 1f, 60f), (level.IsOver, told.Count, GameStateMgr.Instance.curState, Clock.timeScale, LevelMgr.Instance.mainCamera.fieldOfView));
            Assert.Equal(1, level.itemViewList.Count(part => part.Root.gameObject.activeSelf));
            Assert.False(EnemyMgr.Instance.BossItem.ItemGO.activeSelf);
            Assert.Empty(WeaponMgr.Instance.followPlayerItemList);
        }
    }

    [Fact]
    public void Only_a_finger_that_was_down_long_enough_lets_the_ring_fly()
    {
        Open("weaponstorm", 1);
        PlayUntil("the first swords", () => WeaponMgr.Instance.followPlayerItemList.Count > 0);
        int swords = WeaponMgr.Instance.followPlayerItemList.Count;
        PlayerItemView player = PlayerMgr.Instance.ItemView;
        // The first sword comes so soon that this press is still a short one: he stops and keeps
        // his swords.
        hand.Lift(after: 1);
        Assert.Equal((PlayerState.Idle, swords), (player.State, WeaponMgr.Instance.followPlayerItemList.Count));

        // The finger comes back during the blast: he walks as soon as it is over.
        hand.Press(rest, after: 40);
        hand.Lift(after: 1);
        // After 40 frames the same lift spends the whole ring.
        Assert.Equal((PlayerState.UseSkill, 0), (player.State, WeaponMgr.Instance.followPlayerItemList.Count));
        hand.Press(rest, after: 2);
        Assert.Equal(PlayerState.UseSkill, player.State);
        host.Step(30);
        Assert.Equal(PlayerState.Move, player.State);
    }

    [Fact]
    public void The_blast_throws_hunters_back_and_never_off_the_road()
    {
        Open("weaponstorm", 1);
        hand.Press(rest, after: 2);
        // The hunters are set 2.9 and 3.3 metres away, one on each side of the blast's reach.
        EnemyItemView near = EnemyMgr.Instance.ItemViewList[0], far = EnemyMgr.Instance.ItemViewList[1];
        (near.ItemGO.transform.position, far.ItemGO.transform.position) = (hero.position + new Vector3(2.9f, 0, 0), hero.position + new Vector3(0, 0, 3.3f));
        host.Step();
        Send.SendMsg(SendType.Blast);
        Assert.Equal((EnemyState.HitFly, EnemyState.ChasePlayer), (near.State, far.State));
        // Nobody else may catch the player meanwhile.
        hand.Touch(null);
        // Copied first, because clearing a view may change the list that is being walked.
        foreach (EnemyItemView other in EnemyMgr.Instance.ItemViewList.Where(view => view != near).ToArray()) other.Clear();
        host.Step(100);
        Assert.Equal(EnemyState.ChasePlayer, near.State);
        Assert.True(IsRoad(near.ItemGO.transform.position));
    }

    [Fact]
    public void A_blow_after_the_goal_comes_too_late()
    {
        Open("weaponstorm", 1);
        PlayUntil("the goal", () => LevelMgr.Instance.curLevelInfo.IsOver);
        // The goal is reached but its result not yet told, so the blow falls just between the two.
        Send.SendMsg(SendType.EnemyAttack);
        host.Step(70);
        Assert.Equal(["True 100"], told);
    }

    [Fact]
    public void Swords_that_still_fly_win_nothing_for_one_who_has_fallen()
    {
        Open("weaponstorm", 6);
        hand.Press(rest, after: 2);
        // 50 metres aside there is no road under him, and he falls.
        hero.position += new Vector3(50, 0, 0);
        Until("his fall", () => LevelMgr.Instance.curLevelInfo.IsOver, 10);
        // With one point left, the next hit is enough to fell the boss after the player has
        // already lost.
        EnemyMgr.Instance.BossItem.curHP = 1;
        Send.SendMsg(SendType.BossAttacked);
        Until("the result", () => told.Count > 0, 300);
        Assert.Equal(["False 0"], told);
    }

    [Fact]
    public void Who_has_wasted_all_swords_is_shown_how_to_begin_anew()
    {
        Open("weaponstorm", 1);
        hand.Press(rest, after: 2);
        hand.Lift(after: 30);
        Transform again = BattleWindow.Instance.btnReplay.transform;
        Assert.Equal(Vector3.one, again.localScale);
        foreach (WeaponItemView sword in WeaponMgr.Instance.itemViewList.ToArray()) Send.SendMsg(SendType.ClearOneWeapon, sword.ItemGO);
        host.Step(5);
        // The button keeps its plain size while swords are left, and changes it once they are
        // gone.
        Assert.NotEqual(Vector3.one, again.localScale);
    }
}
