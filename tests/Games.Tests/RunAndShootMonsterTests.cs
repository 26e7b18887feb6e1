/*
 * Puts single monsters on the road of level 3 and checks how they approach, flee, call others, get
 * hurt and die. The hero comes from the base class and keeps running and shooting unless a test
 * stops him, so a bullet can arrive without any tap. Some tests change the level or road type
 * before the monster is put down, since its behaviour is to follow from them. Pauses go through
 * PlayWindow, as a player's would.
 */
using RunAndShootEnter;

namespace Games.Tests;

/// <summary>What the runner's monsters do besides their blows.</summary>
public class RunAndShootMonsterTests() : RunnerTest(level: 3)
{
    /// <summary>
    /// The row has to match the level given to the base class, or the goose's loss would be
    /// measured against another level's hit points.
    /// </summary>
    static int StageHp => Launch.Instance.ScriptableObjectAssetsCtr.stageConfig.GetInfo(3).monsterHp;

    [Fact]
    public void Rows_of_strikes_fans_and_last_flights_are_chosen_as_they_should()
    {
        // Badges belong to certain counts: 150 has one, but 151 and 175 fall in a gap and get 0.
        Assert.Equal([0, 1, 2, 7, 0, 0, 8, 8], new[] { 4, 5, 10, 150, 151, 175, 200, 250 }.Select(ShowDynamicTextMgr.BadgeOf));
        // The angle is cut into slices of 15 degrees with a ray through the middle of each. 30
        // gives two rays at 7.5 to either side; 45 gives three, the middle one listed first.
        Assert.Equal([-7.5f, 7.5f], new AttackSector { rayCastAngle = 30 }.Slices());
        Assert.Equal([0, -15, 15], new AttackSector { rayCastAngle = 45 }.Slices());
        var monster = new Monster();
        // The chance out of 100 is split among three flights: 33 still picks the first, 34 the
        // second.
        Assert.Equal([0, 0, 1, 2], new[] { 0, 33, 34, 99 }.Select(chance => Array.IndexOf(monster.beAttackFly, monster.ChooseFlight(chance))));
    }

    [Fact]
    public void Walkers_come_one_after_the_other()
    {
        hero.StopControl();
        // Set by hand, so that the run counts as going on although the hero is not controlled.
        GameMgr.Instance.isPlaying = true;
        Transform first = Put("monsters/walker", z + 30).transform, second = Put("monsters/walker", z + 38).transform;
        host.Step(24);
        // In 0.4 seconds the first has walked about 2 units while the second has not left its
        // place.
        Assert.InRange(first.position.z - z, 27.8f, 28.4f);
        Assert.Equal(38, second.position.z - z, 0.01f);
        // Both have come near, and one has struck.
        host.Step(456);
        Assert.Equal(hero.totalHp - 20, hero.curHp);
    }

    [Fact]
    public void A_broken_box_of_dice_stops_the_run_heals_the_others_and_gives_what_is_thrown()
    {
        var soldier = Put("monsters/soldier", z + 90).GetComponent<Monster>();
        // The soldier is hurt first, otherwise the healing could not be seen.
        soldier.CutHp(25, null, null);

        bool? isLast = null;
        Put("monsters/dicebox", z + 20).GetComponent<Monster>().BeAttack(20, 1, last => isLast = last);
        // No frame is stepped in between: the callback, the halt and the healing all happen within
        // the blow.
        Assert.Equal((true, false, soldier.totalHP), (isLast, GameMgr.Instance.isPlaying, soldier.hp));

        var dice = FindObject<DiceAwardDlg>();
        // The taps that broke the box don't choose.
        Press(1);
        Assert.True(dice.awardLoadGo.activeSelf);
        host.Step(40);
        Press(1);
        host.Step(40);
        int before = hero.totalHp;
        Press(0);
        // The gain is a percentage times the dice, with the division last to keep whole numbers
        // exact: 100 hit points, 5 percent and a throw of 4 give 120.
        Assert.Equal((false, before + before * hero.hpUpPoint * dice.awardInfoGo.GetComponent<DiceAwardInfo>().diceTimes / 100), (dice.gameObject.activeSelf, hero.totalHp));

        // He runs on after a moment, but not while the player rests.
        PlayWindow.Instance.Btn_OnPauseClick();
        host.Step(150);
        Assert.False(GameMgr.Instance.isPlaying);
        PlayWindow.Instance.Btn_OnContinueClick();
        host.Step(2);
        Assert.Equal((true, PlayerController.ForwardMode.Run), (GameMgr.Instance.isPlaying, hero.forwardMode));

        // The buttons are looked up anew at each press, because the dialog shows different ones as
        // it goes on.
        void Press(int button) => Tap(dice.GetComponentsInChildren<Button>()[button].transform.position);
    }

    [Fact]
    public void Who_runs_ahead_is_shot_flees_and_keeps_to_the_lanes()
    {
        if (UIAnimaPool_2.Instance == null) _ = new GameObject("Coins", typeof(UIAnimaPool_2));
        var goose = Put("monsters/goose", z + 30, x: SceneGen.listLane[0].x).GetComponent<MonsterRunAI>();
        host.Step(2);
        goose.DealWithInput(InputMove.Left);
        goose.DealWithInput(InputMove.Right);
        host.Step(2);
        // One input to each side leaves it in lane 0, where it began; two to the right then lead
        // to lane 2.
        Assert.Equal(0, goose.TargetPosIdx);
        goose.DealWithInput(InputMove.Right);
        goose.DealWithInput(InputMove.Right);
        host.Step(30);
        Assert.Equal((2, SceneGen.listLane[2].x), (goose.PrevPosIdx, goose.mTrans.position.x));

        PlayWindow.Instance.Btn_OnPauseClick();
        host.Step();
        float place = goose.mTrans.position.z;
        host.Step(60);
        Assert.Equal(place, goose.mTrans.position.z);
        PlayWindow.Instance.Btn_OnContinueClick();

        // Moving over from lane 2 brings it into the line of fire.
        goose.DealWithInput(InputMove.Left);
        Until("a bullet meets it", () => goose.hp < StageHp);
        Assert.Equal(1.3f * goose.runSpeed, goose.GetCurrentSpeed());
        // Losing exactly all hit points leaves 0, which does not kill; one more does.
        goose.CutHp(goose.hp, null, null);
        Assert.False(goose.isDie);
        goose.CutHp(1, null, null);
        Assert.True(goose.isDie);
    }

    [Fact]
    public void The_magician_stays_ahead_until_bullets_have_taken_more_than_all()
    {
        Boss boss = Put("monsters/magician", 0).GetComponent<Boss>();
        boss.hp = boss.totalHp = 300;
        Until("a bullet meets him", () => boss.hp < boss.totalHp);
        host.Step();
        Assert.True(PlayWindow.Instance.bossBloodGo.activeInHierarchy);
        Assert.Equal(boss.ReturnHpAmount(), PlayWindow.Instance.bossBloodImage.fillAmount);
        // He keeps about 46 units ahead of the running hero, wherever he was put down.
        Assert.Equal(46, boss.transform.position.z - z, 0.6f);
        (int hurt, int left) = (boss.totalHp - boss.hp, boss.hp);
        SkinMgr.Instance.GunLevelUp(SkinMgr.Instance.GetGunModeIndex, 5);
        Until("a bullet of the better gun", () => boss.hp < left);
        // The loss from the first hit is compared with the loss after the upgrade, so the gun's
        // level must count in the damage.
        Assert.True(left - boss.hp > hurt);
        hero.SwitchForwardMode(PlayerController.ForwardMode.Dead);
        boss.CutHp(boss.hp + 1, null);
        Assert.False(boss.isDie, "who is dead does not win any more");
        hero.SwitchForwardMode(PlayerController.ForwardMode.Run);
        // Whatever the refused blow has left, this brings him to exactly 0, and the win needs one
        // point more.
        boss.CutHp(boss.hp, null);
        Assert.False(RunAndShootEnter.RunAndShootEnter.Instance.isWon);
        boss.CutHp(1, null);
        Assert.True(RunAndShootEnter.RunAndShootEnter.Instance.isWon);
    }

    [Fact]
    public void The_magician_calls_on_after_a_pause()
    {
        GameMgr.Instance.SetCurLevel(8);
        Put("monsters/magician", 0);
        host.Step(2);
        PlayWindow.Instance.Btn_OnPauseClick();
        host.Step(600);
        // Ten seconds of pause must not count toward his next call.
        Assert.Empty(FindObjects<Monster>());
        PlayWindow.Instance.Btn_OnContinueClick();
        Until("a guard", () => FindObjects<Monster>().Length > 0);
    }

    [Fact]
    public void Whom_the_magician_calls_rises_out_of_the_road()
    {
        GameMgr.Instance.SetCurLevel(8);
        SceneGen.Instance._roadType = RoadType.Boss;
        Put("monsters/magician", 0);
        Until("a guard", () => FindObjects<Monster>().Length > 0);
        Transform guard = FindObject<Monster>().transform;
        // A guard starts 6 units beneath the road; the wide tolerance allows for the first frames
        // of its rise.
        Assert.Equal(High - 6, guard.position.y, 0.5f);
        host.Step(32);
        Assert.Equal(High, guard.position.y, 0.01f);
    }
}
