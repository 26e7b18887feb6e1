/*
 * Plays roads of the gun game, some from start to finish and some just far enough to check one
 * rule. Begin opens a level and SetOff puts the hero on its road; Run plays a level to its result
 * with a given way of moving, such as that of GunRunner. Other tests use Step to let frames pass
 * until something holds, and write into the hero, the pools or AppData to bring a case about
 * quickly. The list told receives the results, such as "True 100" or "False 51", and shows that a
 * road is over.
 */
using RuduvOdururoEnter;
using static RuduvOdururoEnter.Enums;

namespace Games.Tests;

/// <summary>The roads of the gun game.</summary>
public class GunRunTests : ClientTest
{
    const string Name = "ruduvodururo";
    const int Roads = 40;
    static readonly Vector2 fire = new(540, 900);

    static Player hero => Player._instance;

    /// <summary>Onto the road at once: others test the way through the screens at home.</summary>
    void Begin(int level)
    {
        Open(Name, level);
        SetOff();
    }

    void SetOff()
    {
        // Either screen may come first: after a loss the game goes straight to the road, and a
        // wait for home alone would fail.
        Until("home or the road", () => IsShown(MainLayer._instance) || IsShown(RunLayer._instance), frameSeconds: 1 / 60.0);
        // Whoever has just lost this road stands on it.
        if (IsShown(RunLayer._instance)) return;
        // The lessons of the board are over.
        AppData.Instance.completeGuids = [.. Enum.GetValues<RuduvOdururoEnter.Constants.GuideId>()];
        // The home screen comes once all screens are known.
        host.Step(5);
        AppData.Instance._index = 0;
        UIManager.Instance.ShowLayer<RunLayer>(null);
    }

    /// <summary>
    /// False for a screen that has not been made yet as well as for a hidden one.
    /// </summary>
    static bool IsShown(Component screen) => screen != null && screen.gameObject.activeInHierarchy;

    bool? Run(int level, Action move, int seconds = 60)
    {
        // The first turn sets off and later ones move, so the hero is not played before his road
        // is there.
        bool hasBegun = false;
        return Play(Name, level, () =>
        {
            // No card comes there, and whoever leaves has won.
            if (IsShown(ResultLayer._instance)) Leave();
            else if (hasBegun) move();
            else SetOff();
            hasBegun = true;
            host.Step();
        }, seconds: seconds);
    }

    /// <summary>
    /// The condition is asked before a frame passes, so one that already holds costs nothing. With
    /// frames at 10 there are ten steps and eleven checks before it fails.
    /// </summary>
    void Step(string what, Func<bool> holds, int frames = 600)
    {
        for (int i = 0; !holds(); i++)
        {
            Assert.True(i < frames, what + " did not come; the hero is at " + hero.transform.position);
            host.Step();
        }
    }

    /// <summary>
    /// The delays are tried in the order 5, 8, 3, and the first win ends the search. A run without
    /// a result counts as not won.
    /// </summary>
    [Theory, MemberData(nameof(Levels), Roads)]
    public void Who_fires_in_time_wins(int level)
    {
        // One hand is quicker than another, and a hostage does not forgive every one.
        Assert.Contains(new[] { 5, 8, 3 }, late => Run(level, new GunRunner(() => Tap(fire), frames => host.Step(frames), late).Move) == true);
    }

    [Theory]
    [InlineData(2), InlineData(3), InlineData(5), InlineData(8), InlineData(13), InlineData(22), InlineData(31), InlineData(40)]
    public void Neither_idle_hands_nor_quick_ones_win(int level)
    {
        // Assert.False does not accept null, so the road must really be lost and not merely run
        // out of time.
        Assert.False(Run(level, () => host.Step(10)));
        // Taps at a steady beat, whatever the line lies on.
        Assert.False(Run(level, () => Tap(fire, after: 14)));
    }

    [Fact]
    public void The_first_road_waits_until_one_has_fired()
    {
        Begin(1);
        Step("the lesson", () => RunLayer._instance.TeachUI.activeInHierarchy);
        host.Step(300);
        // The lesson stops the clock: 300 frames later it still stands and all 6 bullets are
        // there.
        Assert.Equal((0f, 6), (Clock.timeScale, hero.bulletNum));
        Tap(fire);
        Step("the first one's fall", () => hero.killNum == 1, 120);
        // The shot sets the clock going again and takes one bullet.
        Assert.Equal((1f, 5, 0), (Clock.timeScale, hero.bulletNum, hero.checkNum));
    }

    /// <summary>Who leaves the first road early has the lesson still before him.</summary>
    [Fact]
    public void No_lesson_asks_to_shoot_a_hostage()
    {
        Begin(4);
        // Set before a frame has passed, so the road runs with the lesson still to come, here on a
        // level that has a hostage.
        AppData.Instance.isKillTeach = false;
        Step("the lesson", () => RunLayer._instance.TeachUI.activeInHierarchy);
        // OnTarget refuses hostages, so at the moment the lesson stops the clock the line must lie
        // on something worth shooting.
        Assert.True(GunRunner.OnTarget(hero));
    }

    [Fact]
    public void Nobody_is_praised_once_a_hostage_has_fallen()
    {
        Begin(4);
        host.Step(10);
        GameObject tip = RunLayer._instance.shootHead.gameObject;
        RunLayer._instance.Praise(hero.transform.position);
        // Shows that praise does appear here; without this the last check would pass even if it
        // never came.
        Assert.True(tip.activeSelf);
        GameInfo._instance.MournHostage(Vector3.right, hero.transform.position);
        RunLayer._instance.Praise(hero.transform.position);
        // The second praise is refused, and the one already on show has been taken away too.
        Assert.False(tip.activeSelf);
    }

    /// <summary>Each fills the magazine once, the last one too, and the next attempt begins there.</summary>
    [Fact]
    public void Save_points_refill_and_are_remembered()
    {
        Begin(7);
        Step("the start", () => hero._index == 1);
        Assert.Equal(7, hero.bulletNum);
        // Lowered so that the refill at the next point can be seen.
        hero.bulletNum = 2;
        Transform second = RoadPool._instance.reliveList[1];
        hero.transform.position = second.position;
        host.Step(3);
        Assert.Equal((2, 6, 1), (hero._index, hero.bulletNum, GameInfo._instance.cundangList.Count));
        // He still stands on the same point. If it filled the magazine again, the 1 would not last
        // these 20 frames.
        hero.bulletNum = 1;
        host.Step(20);
        Assert.Equal((2, 1), (hero._index, hero.bulletNum));

        hero.Die(Vector3.right, hero.transform.position);
        Step("the loss", () => told.Count > 0);
        Assert.Equal("False 51", told[0]);
        RuduvOdururoEnter.RuduvOdururoEnter.Instance.Reset();
        Until("the road", () => RoadPool._instance != null && RoadPool._instance.reliveList.Count == 2 && hero._index == 2, frameSeconds: 1 / 60.0);
        // He begins at the second point with its 6 bullets, not with the 1 he had when he fell.
        Assert.Equal((second.position.x, 6), (hero.transform.position.x, hero.bulletNum));
        Step("the run, without the way through home", () => hero.gameStart, 10);

        // A remembered point belongs to its road: another level begins at 0.
        Open(Name, 11);
        host.Step(5);
        Assert.Equal((0, 0f), (hero._index, hero.transform.position.x));
    }

    /// <summary>What is decided stays so: neither a bullet nor leaving takes the win, and the coins have come before the card.</summary>
    [Fact]
    public void Nothing_hurts_who_has_won()
    {
        Begin(2);
        host.Step(10);
        (AppData.Instance.coinCount, hero.killNum) = (0, 5);
        // The win comes first, so the death and the lost hostage after it must change nothing.
        hero.PassNormal();
        hero.Die(Vector3.right, hero.transform.position);
        GameInfo._instance.MournHostage(Vector3.right, hero.transform.position);
        host.Step(20);
        Assert.True(RuduvOdururoEnter.RuduvOdururoEnter.Instance.isWon);
        Step("the win", () => told.Count > 0);
        // One result and no more: the late death adds no loss behind the win.
        Assert.Equal(["True 100"], told);
        Assert.Equal(ResultLayer.Reward(2, false, 5, 0, 0).coins, AppData.Instance.coinCount, 3);
    }

    [Fact]
    public void A_gun_from_home_is_in_his_hand_on_the_road()
    {
        Open(Name, 2);
        Until("home", () => IsShown(MainLayer._instance), frameSeconds: 1 / 60.0);
        AppData.Instance.curTank = 10;
        SetOff();
        // Gun numbers count from 1 and the list from 0, so gun 10 is the model at index 9.
        Assert.Equal((10, 2, 9), (hero.gunInfo.id, hero.fanwei, hero.gunList_R.FindIndex(gun => gun.activeSelf)));
    }

    /// <summary>His last bullet may still fly when he falls.</summary>
    [Fact]
    public void Who_has_fallen_wins_nothing_more()
    {
        Begin(8);
        host.Step(10);
        EnemyItem boss = RunLayer._instance.Boss;
        hero.Die(Vector3.right, hero.transform.position);
        (boss.hp, boss.isShow) = (1, true);
        // The hit is called directly, so it falls in the same frame as the death without waiting
        // for the physics.
        BulletPool._instance.CreateOne(boss.transform.position, 0).OnTriggerEnter(boss.GetComponent<Collider>());
        // The boss does lose his last point, yet no win follows and the slow motion of the fall
        // goes on.
        Assert.Equal((0, false, 0.5f), (boss.hp, RuduvOdururoEnter.RuduvOdururoEnter.Instance.isWon, Clock.timeScale));
        Step("the loss", () => told.Count > 0);
        Assert.Equal(["False 51"], told);
    }

    [Fact]
    public void A_pause_holds_all_of_it()
    {
        Begin(2);
        // Pausing at 0.3 and not at 1 shows that the end of the pause brings back the speed it
        // found.
        Step("slow motion", () => Clock.timeScale == 0.3f);
        // Hidden buttons are searched too, since those of the pause card may not be on show yet.
        GameObject Button(string name) => RunLayer._instance.GetComponentsInChildren<Button>(true).First(b => b.name == name).gameObject;
        Transform bullet = BulletPool._instance.CreateOne(hero.transform.position + Vector3.up * 9, 0).transform;
        host.Step(2);
        RunLayer._instance.OnBtnListener(Button("PauseBtn"));
        (Vector3 place, Vector3 shot) = (hero.transform.position, bullet.position);
        int bullets = hero.bulletNum;
        host.Step(60);
        // A tap during the pause must not cost a bullet.
        Tap(new Vector2(900, 500));
        Assert.Equal((0f, place, shot, bullets), (Clock.timeScale, hero.transform.position, bullet.position, hero.bulletNum));
        // Going back is answered by the game itself: it ends the pause instead of leaving.
        Assert.True(Ostrel.Script.MiniGames.GoBack());
        Assert.Equal(0.3f, Clock.timeScale);

        RunLayer._instance.OnBtnListener(Button("PauseBtn"));
        RunLayer._instance.OnBtnListener(Button("ReturnMainBtn"));
        host.Step(5);
        // Going home in mid-road puts it all back: normal speed, the hero at the start and one
        // piece of road.
        Assert.Equal((1f, false, 0f, 1), (Clock.timeScale, hero.gameStart, hero.transform.position.x, RoadPool._instance.createRoadList.Count));
        Assert.True(MainLayer._instance.gameObject.activeInHierarchy);
    }

    /// <summary>
    /// A fan leaves in one frame. A salvo sends its three bullets one after another and so needs
    /// three frames, but still costs one bullet.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 3, 1, 3), InlineData(3, 1, 3, 1, 1), InlineData(4, 1, 4, 1, 1), InlineData(7, 1, 7, 1, 1)]
    public void Guns_fire_fans_and_salvos_for_one_bullet(int wide, int row, int fired, int spent, int frames)
    {
        Begin(2);
        Step("the line", () => hero.isShoot);
        (hero.fanwei, hero.danshu, hero.cd) = (wide, row, 0);
        int bullets = hero.bulletNum;
        RunLayer._instance.GetComponentInChildren<ButtonPressed>().Shoot();
        host.Step(frames);
        List<GameObject> flying = BulletPool._instance.createBulletList;
        Assert.Equal((fired, spent), (flying.Count, bullets - hero.bulletNum));
        // A salvo flies along one line, so it has no fan to measure.
        if (wide < 2) return;
        // Measured from the first bullet made, with 359 degrees read as -1, so the result does not
        // depend on where the gun points.
        float[] angles = [.. flying.Select(b => Maths.DeltaAngle(flying[0].transform.eulerAngles.z, b.transform.eulerAngles.z)).Order()];
        // An even fan has no middle bullet, so four of them lie unevenly around the first. The fan
        // of seven opens wider toward its edges.
        float[] wanted = wide switch { 3 => [-2, 0, 2], 4 => [-4, -2, 0, 2], _ => [-12, -6, -2, 0, 2, 6, 12] };
        Assert.Equal(wanted, angles.Select(a => MathF.Round(a)));
    }

    /// <summary>No card comes there: the next road waits at home.</summary>
    [Fact]
    public void A_shop_sells_a_gun_and_leads_on_to_the_next_road()
    {
        Begin(5);
        host.Step(10);
        AppData data = AppData.Instance;
        (data.coinCount, data.diamonds, hero.killNum) = (0, 350, 7);
        // Just short of the end, so that the last steps are his own and he reaches it by walking.
        hero.transform.position = RoadPool._instance.End.position + Vector3.left * 4;
        Step("the shop", () => IsShown(ResultLayer._instance));
        Assert.Equal(["100", "300"], ResultLayer._instance.GetComponentInChildren<EndShop>().prices.Take(2).Select(p => p.text));
        Press(ResultLayer._instance, "BuyBtn1");
        host.Step(30);
        // The second button costs 300 of the 350 diamonds. Gun 6 is taken up at once and unlocked
        // at index 5, as that list counts from 0.
        Assert.Equal((50, 6, 1), (data.diamonds, data.curTank, data.GunLock[5]));
        Press(GetGunDlg._instance, "CloseBtn");
        Until("home", () => IsShown(MainLayer._instance), frameSeconds: 1 / 60.0);
        Assert.Equal(ResultLayer.Reward(5, false, 7, 0, 0).coins, data.coinCount, 3);
        // No result is told for this road, though it is won and its coins are paid.
        Assert.Equal(("Level 6", 0), (MainLayer._instance.nowLv.text, told.Count));
        // The list of games must know of the win all the same: road 5 counts as won and road 6
        // does not.
        Assert.Equal([true, false], scripts.Run("local games = require 'games' local game = games.named('ruduvodururo') return games.hasWon(game, 5), games.hasWon(game, 6)"));

        // Whoever loses that one does not begin before the shop again.
        UIManager.Instance.ShowLayer<RunLayer>(null);
        host.Step(10);
        hero.Die(Vector3.right, hero.transform.position);
        Step("the loss", () => told.Count > 0);
        host.Step(60);
        // Single also fails if a second card with this button is open.
        FindObjects<Label>().Single(label => label.text == "Again").GetComponentInParent<Button>().onClick.Invoke();
        Until("the road", () => IsShown(RunLayer._instance) && hero.gameStart, frameSeconds: 1 / 60.0);
        Assert.Equal(6, data.CurrentPoint);

        // From the wall he comes home, to better guns.
        hero.Die(Vector3.right, hero.transform.position);
        // The first loss is still in the list, so the second makes two.
        Step("the next loss", () => told.Count > 1);
        Leave();
        host.StepSeconds(4);
        Open(Name, 6);
        Until("home", () => IsShown(MainLayer._instance), frameSeconds: 1 / 60.0);

        // Calls the handler directly and finds hidden buttons too, so it doesn't test whether a
        // finger could reach them.
        static void Press(Component screen, string name) => screen.GetComponentsInChildren<Button>(true).First(b => b.name == name).onClick.Invoke();
    }
}
