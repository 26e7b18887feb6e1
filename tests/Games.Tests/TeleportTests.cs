/*
 * Plays two throwing games with simulated fingers and checks some of their parts alone. For whole
 * levels Play asks a function for the finger's place at each frame, where null means no touch, and
 * its result tells a win from a loss or from neither. Other tests Open a level and stage a
 * situation with Drag, Tap and direct changes of position, then read GameManager.Instance and
 * Clock.timeScale. The tests of WatchfulStates and EventCenter open no level at all.
 */
using RiveraDazo.Kits;
using RiveraDazo.Kits.Teleport;

namespace Games.Tests;

/// <summary>Both games whose hero follows his weapon: the sunny town and the woods at dusk.</summary>
public class TeleportTests : ClientTest
{
    const string Town = "duziravodidedi", Dusk = "vuskshadowpuncture";

    /// <summary>
    /// Tries the seeds 2, 3 and 4 in turn and stops at the first win. Only level 1 with seed 2 is
    /// recorded, so each game gives at most one recording of a win.
    /// </summary>
    bool Wins(string game, int level) =>
        Enumerable.Range(2, 3).Any(luck => Play(game, level, new KnifeJumper(luck).Touch, record: level == 1 && luck == 2 ? game + "-win" : null, seconds: 90) == true);

    [Theory]
    [MemberData(nameof(Levels), 15)]
    public void Who_throws_and_follows_wins_the_town_within_three_tries(int level) => Assert.True(Wins(Town, level));

    [Theory]
    [MemberData(nameof(Levels), 12)]
    public void Who_throws_and_follows_wins_the_woods_within_three_tries(int level) => Assert.True(Wins(Dusk, level));

    /// <summary>The same throw again and again, in each of eight directions.</summary>
    static Func<int, Fingers> Always(int eighth) => frame =>
    {
        (float sin, float cos) = MathF.SinCos(eighth * MathF.PI / 4);
        // Each round of 55 frames has 45 without a finger and 10 with one that moves 32 pixels a
        // frame from the middle of the screen; the null that follows lets go. Sine is the x part,
        // so eighth 0 throws up and eighth 2 to the right, where frame 54 has the finger at (828,
        // 900).
        return frame % 55 < 45 || frame < 30 ? null : new Vector2(540, 900) + new Vector2(sin, cos) * (frame % 55 - 45) * 32;
    };

    [Theory]
    [InlineData(Town, 1)]
    [InlineData(Town, 2)]
    [InlineData(Town, 4)]
    [InlineData(Town, 9)]
    [InlineData(Town, 13)]
    [InlineData(Town, 14)]
    [InlineData(Town, 15)]
    [InlineData(Dusk, 1)]
    [InlineData(Dusk, 3)]
    [InlineData(Dusk, 6)]
    [InlineData(Dusk, 8)]
    public void Neither_idle_hands_nor_one_throw_again_and_again_win(string game, int level)
    {
        // A loss and a level that is still undecided are both fine here; only a win breaks the
        // rule.
        Assert.NotEqual(true, Play(game, level, _ => null, seconds: 20));
        Assert.DoesNotContain(Enumerable.Range(0, 8), eighth => Play(game, level, Always(eighth), seconds: 25) == true);
    }

    /// <summary>
    /// One throw is drawn over frames 30 to 40, then the finger is off until frame 80 and from
    /// there rests on the middle of the screen. For the town, frame 35 is half way, at (605, 1030).
    /// Assert.False also fails on null, so the level must really be lost and not merely remain
    /// open.
    /// </summary>
    [Theory]
    [InlineData(Town, 130, 260)]
    [InlineData(Dusk, -70, 170)]
    public void Who_hangs_about_before_throwers_loses(string game, int right, int up) => Assert.False(Play(game, 3, frame => frame switch
    {
        < 30 or > 40 and < 80 => null,
        <= 40 => new Vector2(540, 900) + new Vector2(right, up) * ((frame - 30) / 10f),
        _ => new Vector2(540, 900),
    }, record: game == Dusk ? game + "-loss" : null));

    [Theory]
    [InlineData(Town, 2)]
    [InlineData(Town, 8)]
    [InlineData(Dusk, 2)]
    [InlineData(Dusk, 13)]
    public void A_throw_that_begins_before_the_hint_goes_as_the_finger_went(string game, int frames)
    {
        Open(game, 3);
        host.Step(frames);
        Drag(new Vector2(540, 700), new Vector2(1000, 700), frames: 24);
        // The finger went level to the right, so the weapon's velocity may differ from that by one
        // degree at most, however few frames had passed before the drag.
        Assert.Equal(0, Vector2.Angle(Vector2.right, GameManager.Instance.weaponCtrl.rig.velocity), 1f);
    }

    /// <summary>First past the ledge, then at the guard.</summary>
    [Fact]
    public void A_throw_of_the_first_lesson_that_misses_comes_back_and_the_hand_shows_again()
    {
        Open(Dusk, 1);
        var lessons = (VuskShadowPuncture.GameManager)GameManager.Instance;
        Vector2 start = new(540, 900);
        void Throw(Vector2 way) => Drag(start, start + way);
        // Ready for another try means both that the weapon is back in the hand and that the arrow
        // shows; either alone is not enough.
        void Again(string what) => Until(what, () => lessons.playerController.isHoldWeapon && lessons.gamePanel.transform.Find("QzArrow").gameObject.activeSelf, frames: 200);

        host.Step(30);
        foreach (Vector2 astray in new Vector2[] { new(50, 300), new(200, 0) })
        {
            Throw(astray);
            Assert.False(lessons.playerController.isHoldWeapon);
            Again("the first throw");
        }
        Throw(new(-165, 220));
        // The good throw leads to a moment in which time stands, and the tap makes the hero follow
        // the weapon. Frames still go by at a time scale of 0, so Until can wait there.
        Until("the time to follow it", () => Clock.timeScale == 0, frames: 100);
        Tap(start);
        Throw(new(0, -200));
        Again("the second throw");
        // The second throw misses while time stands, and its return must not set the clock going
        // again.
        Assert.Equal(0, Clock.timeScale);
        // The arrow's own up direction is used as the way of the throw, so this also proves that
        // the hint points at the guard.
        Throw(lessons.gamePanel.transform.Find("QzArrow").up * 200);
        Until("the win", () => lessons.isEnd, frames: 100);
    }

    [Fact]
    public void High_up_in_the_second_level_time_stands_until_the_next_throw()
    {
        Open(Dusk, 2);
        var lessons = (VuskShadowPuncture.GameManager)GameManager.Instance;
        host.Step(20);
        Drag(new Vector2(540, 700), new Vector2(540, 1000));
        // The weapon is put high up by hand, as no throw would reach just this place, and the tap
        // then brings the hero after it.
        lessons.weaponCtrl.transform.position = new Vector3(1, 20, 0);
        Tap(new Vector2(540, 700), held: 2);
        Until("the lesson", () => Clock.timeScale == 0, frames: 200);
        Assert.True(lessons.gamePanel.transform.Find("QzArrow").gameObject.activeSelf);
        // A tap is no throw.
        Tap(new Vector2(540, 700), held: 3);
        host.Step(60);
        Assert.Equal(0, Clock.timeScale);
        Drag(new Vector2(540, 700), new Vector2(700, 700));
        host.Step(60);
        // Only a real throw sets time going again and marks the lesson as done.
        Assert.Equal((1f, true), (Clock.timeScale, lessons.QZLEVEL2Over));
    }

    [Theory]
    [InlineData(Town, 1)]
    [InlineData(Town, 8)]
    [InlineData(Dusk, 1)]
    public void The_camera_glides_after_a_high_weapon_without_turning_back(string game, int level)
    {
        Open(game, level);
        Transform camera = GameManager.Instance.gameCamera.transform, weapon = GameManager.Instance.weaponCtrl.transform;
        host.Step(20);
        // The weapon is put back at height 10 before each frame, so it cannot fall. The camera may
        // then rise by at most 0.5 in a frame and may not sink at all, which would show as a jerk.
        for (int i = 0; i < 60; i++)
        {
            float before = camera.position.y;
            weapon.position = new Vector3(0, 10, 0);
            host.Step(1);
            Assert.InRange(camera.position.y - before, 0, 0.5f);
        }
    }

    [Fact]
    public void Who_goes_limp_in_the_air_stands_again_on_the_ground()
    {
        Open(Town, 1);
        PlayerController hero = GameManager.Instance.playerController;
        host.Step(20);
        Drag(new Vector2(540, 700), new Vector2(540, 1000));
        hero.weaponCtrl.transform.position = new Vector3(0, 8, 0);
        Drag(new Vector2(540, 700), new Vector2(540, 1000));
        // The ragdoll's place falls below 0.3 while he is limp and must come back to exactly 1
        // when he stands. Waiting for the low value first keeps the second wait from being met
        // before he has fallen.
        Until("the fall", () => hero.ragdoll.place < 0.3f, frames: 90);
        Until("his feet", () => hero.ragdoll.place == 1, frames: 300);
        Assert.Equal(0, hero.transform.position.y, 0.1f);
    }

    [Theory]
    [InlineData(Town)]
    [InlineData(Dusk)]
    public void Who_taps_hangs_on_to_the_weapon_and_aims_from_there(string game)
    {
        Open(game, 3);
        PlayerController hero = GameManager.Instance.playerController;
        host.Step(20);
        Drag(new Vector2(540, 700), new Vector2(540, 1000));
        hero.weaponCtrl.transform.position = new Vector3(0, 2.5f, 0);
        Tap(new Vector2(540, 700), held: 2, after: 40);
        Vector3 before = hero.transform.position;
        Assert.False(hero.isHoldWeapon);
        // After 40 frames of hanging, a new press begins to aim. It must leave him where he hangs,
        // give or take 0.3, and not carry him off.
        hand.Press(new Vector2(540, 700), after: 1);
        Assert.InRange(Vector3.Distance(before, hero.transform.position), 0, 0.3f);
    }

    [Fact]
    public void A_boss_loses_one_life_at_a_time_and_stands_elsewhere_after_it()
    {
        Open(Town, 5);
        host.Step(10);
        var boss = FindObject<EnemyBossStateMachine>();
        Vector3 before = boss.transform.position;
        // Both blows come with no frame between them and must count as one: 2 lives are left and
        // the progress is 1. Within the next 100 frames he has to move more than 3 units away.
        for (int i = 0; i < 2; i++) boss.GetHurt(default, default, 0);
        Assert.Equal((2, 1), (boss.healtlh, GameManager.Instance.progress.reached));
        host.Step(100);
        Assert.True(Vector3.Distance(before, boss.transform.position) > 3);
    }

    enum Mood { Awake, Asleep, Gone }

    /// <summary>
    /// Lets a test give a state its work as a delegate, which runs at each OnLogic.
    /// </summary>
    sealed class Doing(Action doing) : State
    {
        public override void OnLogic() => doing();
    }

    [Fact]
    public void A_state_that_waits_ends_with_the_last_wish()
    {
        var states = new WatchfulStates<Mood>();
        bool isLate = false, mayEnd = false;
        // Asleep waits, so a lead that holds only notes where to go, and the change comes when
        // MayEnd is called.
        states.Add(Mood.Asleep, new Doing(() => { if (mayEnd) states.MayEnd(); }), waits: true);
        states.Add(Mood.Awake, new Doing(() => { }));
        states.Add(Mood.Gone, new Doing(() => { }));
        states.Lead(Mood.Asleep, Mood.Gone, () => isLate);
        states.Lead(Mood.Asleep, Mood.Awake, () => true);
        states.Start();
        // Here only the lead to Awake holds, so that is the first wish. Once isLate is true the
        // lead to Gone, added before it, replaces the wish, and the third round, which calls
        // MayEnd, must go to Gone and not to Awake.
        states.OnLogic();
        isLate = true;
        states.OnLogic();
        Assert.Equal(Mood.Asleep, states.active);
        mayEnd = true;
        states.OnLogic();
        Assert.Equal(Mood.Gone, states.active);
    }

    [Fact]
    public void Events_refuse_what_does_not_fit_them()
    {
        CallBack<Vector2> known = _ => { };
        string Refused(Action act) => Assert.Throws<InvalidOperationException>(act).Message;
        // The first listener settles the type of delegate for this event. A listener or a
        // broadcast of another type is then refused with an exception, and known stays listed
        // until it is removed below.
        EventCenter.AddListener(MyEventType.PlayerDead, known);
        Assert.StartsWith("尝试为事件PlayerDead添加不同类型的委托", Refused(() => EventCenter.AddListener(MyEventType.PlayerDead, new CallBack(() => { }))));
        Assert.Equal("广播事件错误：事件PlayerDead对应委托具有不同的类型", Refused(() => EventCenter.Broadcast(MyEventType.PlayerDead)));
        EventCenter.RemoveListener(MyEventType.PlayerDead, known);
        Assert.Equal("移除监听错误：没有事件码PlayerDead", Refused(() => EventCenter.RemoveListener(MyEventType.PlayerDead, known)));
        // With its last listener gone the event is unknown: removing from it again is an error,
        // but a broadcast to nobody passes quietly.
        EventCenter.Broadcast(MyEventType.PlayerDead);
    }
}
