/*
 * Plays the tower game with a TowerGunner, which aims and shoots through the test's hand, and
 * checks results, the moment when touches count, and the way back of gun and camera. Whole games
 * run through Play, while tests of a single shot call Begin and then shoot for themselves.
 * Clock.timeScale serves as their signal: above 1 the ball has hit, and at 1 again the shot is
 * over. The last two tests leave the tower alone and check the gold and the grades.
 */
using LastPiecesEnter;
using vusk;
using Xunit;

namespace Games.Tests;

public class LastPiecesTests : ClientTest
{
    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        // The game is left first, while the client that Leave needs still exists.
        Leave();
        base.Dispose();
    }

    /// <summary>
    /// Each game gets a gunner of its own, and shaking decides how its hand misses. The gunner
    /// calls aim for its target; null there makes a touch without a drag. The call inside goes to
    /// the overload that takes the game's name.
    /// </summary>
    bool? Play(int level, Func<Vector3?> aim, string record = null, int shaking = 2)
    {
        var gunner = new TowerGunner(host, hand, shaking);
        return Play("lastpieces", level, () => gunner.Move(aim), record, seconds: 60);
    }

    /// <summary>
    /// The pieces are read at each call, so every shot is chosen from what stands at that moment.
    /// </summary>
    static Vector3? Best() => TowerGunner.Choose([.. TowerGunner.standing]);

    /// <summary>In one of three tries, each with a hand that misses otherwise.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void Whoever_picks_his_targets_wins(int level) =>
        Assert.Contains([2, 3, 4], shaking => Play(level, Best, level == 1 ? "lastpieces-win" : null, shaking) == true);

    /// <summary>Touches without a drag, and the same shot at the tower's foot or middle again and again.</summary>
    [Theory, MemberData(nameof(Levels), 24)]
    public void One_repeated_move_does_not(int level)
    {
        // Three games for each level: one of touches only and one for each height. Assert.False
        // fails on null as well, so a game without a result does not count as a loss.
        Assert.False(Play(level, () => null, level == 1 ? "lastpieces-loss" : null));
        foreach (float height in new[] { 33f, 45f }) Assert.False(Play(level, () => new Vector3(0, height, -190), shaking: 0));
    }

    [Fact]
    public void Towers_stand_as_they_are_built()
    {
        for (int level = 1; level <= 24; level++)
        {
            Open("lastpieces", level);
            // Two frames in, the positions are noted as those of the building; 120 frames later no
            // piece may be half a unit away from its own.
            host.Step(2);
            (PieceItemView piece, Vector3 at)[] built = [.. TowerGunner.standing.Select(piece => (piece, piece.Root.position))];
            host.Step(120);
            Assert.All(built, one => Assert.True(Vector3.Distance(one.at, one.piece.Root.position) < 0.5f, $"level {level}: {one.piece.ItemGO.name} at {one.at} falls to {one.piece.Root.position}"));
        }
    }

    [Fact]
    public void A_touch_after_the_hit_brings_the_next_shot_at_once()
    {
        TowerGunner gunner = Begin(3, shots: 9);
        gunner.Shoot(new Vector3(0, 63, -190));
        // On the ball's way it changes nothing.
        hand.Tap(new Vector2(540, 500), after: 30);
        // The tap during the flight has not brought control back early.
        Assert.False(gunner.canShoot);
        Until("the hit", () => Clock.timeScale > 1, frames: 200);
        // The camera still rides: too early, and it must not use up the touch that counts.
        hand.Tap(new Vector2(540, 500));
        // Five frames on, the same tap counts, and control must then be back within 45 frames.
        host.Step(5);
        hand.Tap(new Vector2(540, 500), after: 30);
        // Nor does another one while the camera is on its way back.
        hand.Tap(new Vector2(540, 500));
        Until("control", () => gunner.canShoot, frames: 45);
        // Nine shots less the one that was fired: none of the four taps has cost another.
        Assert.Equal(8, LevelMgr.Instance.ChangeCount());

        // Nor while it comes back by itself.
        gunner.Shoot(new Vector3(0, 33, -190));
        Until("the hit", () => Clock.timeScale > 1, frames: 200);
        // This time nobody taps after the hit, so the shot ends by itself, and the tap 30 frames
        // later meets the camera on its way back.
        Until("the end of the shot", () => Clock.timeScale == 1, frames: 300);
        host.Step(30);
        hand.Tap(new Vector2(540, 500));
        Until("control", () => gunner.canShoot, frames: 30);
    }

    TowerGunner Begin(int level, int shots)
    {
        Open("lastpieces", level);
        var gunner = new TowerGunner(host, hand, 0);
        gunner.Start();
        // Set after Start, in place of the level's own number of shots, so that a test decides how
        // many are left.
        LevelMgr.Instance.CurChangeInfo.CurChangeCount = shots;
        return gunner;
    }

    [Fact]
    public void No_loss_is_told_while_the_last_ball_flies()
    {
        TowerGunner gunner = Begin(1, shots: 1);
        // Past the tower on its left.
        gunner.Shoot(new Vector3(-55, 60, -190));
        // A shot that hit would make the rest of the test meaningless.
        Assert.False(PlayerMgr.Instance.IsHit);
        host.Step(50);
        // Its shot counts as missed by now, and it is in the air.
        Assert.Empty(told);
        Until("the loss", () => told.Count > 0, frames: 300);
        // The loss is told exactly once.
        Assert.Equal(["False 0"], told);
    }

    [Fact]
    public void After_each_shot_the_mark_is_where_the_gun_points_and_the_camera_is_back()
    {
        TowerGunner gunner = Begin(3, shots: 9);
        Vector3 start = Camera.main.transform.position;
        foreach (Vector3 at in new Vector3[] { new(-55, 60, -190), new(0, 63, -190), new(55, 90, -190), new(0, 33, -190) })
        {
            gunner.Shoot(at);
            // Taken after the shot and compared once control is back, so a gun that swings to
            // another angle in between shows up as a mark more than 2 pixels off.
            Vector3 mark = BattleWindow.Instance.GetForceScreenPoint();
            Until("control", () => gunner.canShoot || told.Count > 0, frames: 900);
            host.Step(10);
            // The shots may end the game early; then there is no control to wait for, and the
            // camera is not checked either.
            if (told.Count > 0) return;
            Assert.InRange(Vector3.Distance(mark, BattleWindow.Instance.GetForceScreenPoint()), 0, 2);
        }
        Until("the camera", () => Vector3.Distance(start, Camera.main.transform.position) < 0.1f, frames: 400);
    }

    [Fact]
    public void Gold_is_kept_never_below_nothing_and_shown_in_short()
    {
        Open("lastpieces");
        CurrencyMgr gold = CurrencyMgr.Instance;
        // A saved amount that is no number must load as 0 and not throw.
        LocalSave.SetString(CurrencyMgr.CURRENT_NAME, "abc");
        gold.Init();
        Assert.Equal(0, gold.CurrentGold);
        gold.AddGold(70);
        gold.AddGold(-10);
        gold.MinusGold(100);
        // 70 - 10 - 100 would be -40, but it stops at 0, and the saved text agrees with the number
        // in memory.
        Assert.Equal((0, "0"), (gold.CurrentGold, LocalSave.GetString(CurrencyMgr.CURRENT_NAME, "")));
        // Below a thousand the number stays whole; from there on it has one decimal and a letter,
        // so 1500 becomes 1.5k.
        Assert.Equal(["999", "1.5k", "2.5m", "3.0b", "1.0t"], new long[] { 999, 1500, 2_500_000, 3_000_000_000, 1_000_000_000_000 }.Select(AnimText.Short));
    }

    [Fact]
    public void Enough_experience_raises_the_grade_by_one()
    {
        GradeMgr grade = GradeMgr.Instance;
        var told = new List<int>();
        // Keeps the grades in the order in which they are told. It is held in a variable because
        // the same delegate must be handed to UnregisterMsg.
        RiveraDazo.Kits.Launch.BroadcastCallBack hear = values => told.AddRange(values.Cast<int>());
        grade.Init();
        Send.RegisterMsg(SendType.GradeChange, hear);
        grade.CurExp.ResetBigNum(150);
        // Each call may raise the grade once at most, which the list shows: a step of two or a
        // second message would change it.
        grade.TryGradeUp();
        grade.CurExp.ResetBigNum(250);
        grade.TryGradeUp();
        Send.UnregisterMsg(SendType.GradeChange, hear);
        // Cleaned up before the checks, so that a failed one leaves no listener behind; experience
        // and limit are therefore read as Clear leaves them.
        grade.Clear();
        Assert.Equal([1, 2], told);
        Assert.Equal((0, 300), (grade.CurExp.Number, grade.MaxExp.Number));
    }
}
