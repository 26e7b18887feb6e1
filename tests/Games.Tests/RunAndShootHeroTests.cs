/*
 * Drives the hero through touches and direct calls and reads his modes and place after a counted
 * number of frames. The base class supplies the hero, his current z and the ways to tap, drag and
 * put things on the road. Sixty frames make one second, which the expected distances, flight times
 * and shot counts rely on. Some tests set a limit, a buff or a fight stage first, because the
 * behaviour they check depends on it.
 */
using RunAndShootEnter;
using static RunAndShootEnter.PlayerController;

namespace Games.Tests;

/// <summary>How the runner's hero moves.</summary>
public class RunAndShootHeroTests : RunnerTest
{
    [Fact]
    public void He_runs_in_the_middle_steps_back_no_farther_than_allowed_and_runs_on()
    {
        host.Step(60);
        Assert.Equal(0, hero.mTrans.position.x);
        // One second of running covers about 15 units, a quarter of a unit per frame.
        Assert.InRange(z, 14.9f, 15.6f);

        float from = z;
        hero.SetBackOffMinPos(new Vector3(0, 0, from - 5));
        Drag(new Vector2(540, 900), new Vector2(540, 700), frames: 4);
        Assert.Equal(ForwardMode.BackOff, hero.forwardMode);
        host.Step(34);
        // He stops exactly at the limit set above and stands there for a while, then runs on
        // without any input.
        Assert.Equal((ForwardMode.Idle, from - 5), (hero.forwardMode, z));
        host.Step(64);
        Assert.Equal(ForwardMode.Run, hero.forwardMode);
    }

    [Fact]
    public void A_spring_takes_the_control_and_the_ground_gives_it_back()
    {
        hero.Jump(40, false);
        host.Step(5);
        Assert.Equal((UpDownMode.JumpUp, false), (hero.updownMode, hero.GetControllable()));
        Tap(new Vector2(540, 900));
        // A tap would normally start a sprint; without control it is dropped and the mode stays
        // Run.
        Assert.Equal(ForwardMode.Run, hero.forwardMode);
        // Up and down again in 2 · 40 / 70 seconds.
        host.Step(72);
        // The flight lasts about 1.14 seconds or 69 frames, so he must have landed by now.
        Assert.Equal((UpDownMode.None, High, true), (hero.updownMode, hero.mTrans.position.y, hero.GetControllable()));
    }

    [Fact]
    public void In_the_arena_the_floor_turns_one_step_to_each_side()
    {
        var turns = new List<float>();
        hero.OnSteerRotateAction += (angle, _) => turns.Add(angle);
        hero.AddNewHorizInput(1);
        host.Step(40);
        Assert.Empty(turns);

        hero.AttackBossStep_Two();
        foreach (int side in new[] { 1, 1, -1, -1, -1 })
        {
            hero.AddNewHorizInput(side);
            host.Step(40);
        }
        // The inputs lead from the middle to 1, 1, 0, -1 and -1. The second and the last would
        // pass the edge, so they turn nothing.
        Assert.Equal([60, -60, -60], turns);
    }

    [Fact]
    public void A_pause_holds_his_strike_and_a_new_run_forgets_what_he_did()
    {
        Monster soldier = Put("monsters/soldier", z + 30).GetComponent<Monster>();
        Tap(new Vector2(540, 900), after: 10);
        PlayWindow.Instance.Btn_OnPauseClick();
        // One frame passes before his place is noted, so that the pause has taken hold.
        host.Step();
        float place = z;
        host.Step(60);
        Assert.Equal((soldier.totalHP, place, ForwardMode.AttackSprint), (soldier.hp, z, hero.forwardMode));
        PlayWindow.Instance.Btn_OnContinueClick();
        Until("the strike", () => soldier.hp == soldier.totalHP - hero.attackDamage, frames: 60);
        Assert.Equal(ForwardMode.Idle, hero.forwardMode);

        hero.StartSpurt();
        host.Step(90);
        PlayWindow.Instance.Btn_OnPauseClick();
        PlayWindow.Instance.Btn_OnReturnMainWindowClick();
        Until("the next run", () => GameMgr.Instance.isPlaying && hero.forwardMode == ForwardMode.Run);
        Assert.True(CameraFollow.Instance.isFollow, "the rush ended in his start, and he ran out of the picture");
    }

    [Fact]
    public void A_blow_hurts_unless_the_run_is_won()
    {
        hero.CutHp(hero.totalHp - 1);
        Assert.Equal(1, hero.curHp);
        // The class bears the name of its namespace, so the bare name would mean the namespace.
        RunAndShootEnter.RunAndShootEnter.Instance.Celebrate();
        hero.CutHp(50);
        Assert.Equal(1, hero.curHp);
    }

    [Fact]
    public void He_shoots_as_fast_as_his_gun_and_stars_allow_while_something_is_in_reach_and_a_kill_ends_all_bullets()
    {
        hero.OpenAddBulletBuff();
        hero.OpenShootSpeedUpBuff();
        for (int i = 0; i < 30; i++)
        {
            // The wish to fire is renewed before each frame; in the 20 frames without it below, no
            // bullet is added.
            hero.isFire = true;
            host.Step();
        }
        // The first shot comes at once and the buff halves the interval. With an interval of 0.4
        // seconds, 0.5 / 0.2 gives 2, plus 1 makes 3 shots and 9 bullets.
        int shots = (int)(0.5f / (SkinMgr.Instance.GetInstanceShootSpeed() / 2)) + 1;
        Bullet[] bullets = FindObjects<Bullet>();
        Assert.Equal(shots * 3, bullets.Length);
        // One bullet of each three flies straight, the other two drift sideways.
        Assert.Equal(shots, bullets.Count(bullet => Math.Abs(bullet.GetComponent<Body>().velocity.x) < 0.01f));
        host.Step(20);
        Assert.Equal(shots * 3, FindObjects<Bullet>().Length);
        hero.StartKillMonsterEvent();
        host.Step();
        Assert.Empty(FindObjects<Bullet>());
    }
}
