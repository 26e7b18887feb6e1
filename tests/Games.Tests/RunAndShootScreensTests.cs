/*
 * Plays the runner as its user sees it: through hints, the pause panel, the shop dialogs, the back
 * key and the result. Each test opens a level with Begin, presses buttons by name or position, and
 * then reads the managers behind the screens. Those managers, the purse, the skins, the tasks and
 * the clock, are shared by the dialogs, so the order of presses matters. Dispose leaves the game
 * after each test, however it ended.
 */
using Ostrel.Script;
using RunAndShootEnter;
using static RunAndShootEnter.PlayerController;

namespace Games.Tests;

/// <summary>What the player sees and presses in the runner.</summary>
public class RunAndShootScreensTests : ClientTest
{
    /// <summary>
    /// The bare Instance is PlayerController's, through the static using above. It is read at each
    /// use, and Begin waits until it is there.
    /// </summary>
    static PlayerController hero => Instance;
    static PlayWindow screen => PlayWindow.Instance;
    static CurrencyMgr purse => CurrencyMgr.Instance;

    void Begin(int level = 1)
    {
        Open("runandshoot", level);
        Until("the run", () => hero != null && hero.forwardMode == ForwardMode.Run && GameMgr.Instance.isPlaying);
    }

    /// <summary>Taps the button of this name that lies on top.</summary>
    void Press(string name) => Tap(UIMgr.Instance.GetComponentsInChildren<Button>().Last(button => button.name == name).transform.position, after: 30);

    /// <summary>
    /// Closed dialogs are found too, so a test can ask whether one is open or hold it before it
    /// opens.
    /// </summary>
    static T Find<T>() where T : Component => UIMgr.Instance.GetComponentInChildren<T>(true);

    public override void Dispose()
    {
        // The game is left before the base class cleans up. One test has already left by itself,
        // so Leave has to bear a second call.
        Leave();
        base.Dispose();
    }

    [Fact]
    public void The_tap_that_ends_the_first_hint_is_the_strike_it_shows()
    {
        Begin();
        // A hint stops the clock, so a time scale of 0 is the sign that one is showing.
        Until("the hint", () => Clock.timeScale == 0);
        Assert.True(Find<TrainGuideDlg>().gameObject.activeSelf);
        Tap(new Vector2(540, 1000));
        // The one tap has to do both: close the hint with the clock running again, and start the
        // sprint.
        Assert.Equal((1, ForwardMode.AttackSprint), (Clock.timeScale, hero.forwardMode));
        Assert.False(Find<TrainGuideDlg>().gameObject.activeSelf);
    }

    [Fact]
    public void Who_has_stepped_back_is_not_taught_it_again()
    {
        Begin(2);
        // Others would stop him first.
        foreach (Monster one in FindObjects<Monster>(inactiveToo: true).Where(one => one is not MonsterSoldier)) Destroy(one.gameObject);
        // He stands idle before the soldier, which is the place where stepping back is taught.
        Until("the soldier", () => hero.forwardMode == ForwardMode.Idle);
        // It strikes back from near.
        Tap(new Vector2(540, 1000));
        Until("the hint", () => Clock.timeScale == 0);
        Drag(new Vector2(540, 1000), new Vector2(540, 800), frames: 5);
        Assert.Equal(ForwardMode.BackOff, hero.forwardMode);
        host.Step();
        // One frame after his step back the teaching has switched itself off.
        Assert.False(FindObject<FirstMoves>().enabled);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_first_hammer_spares_who_steps_back_as_he_is_shown_and_nobody_else(bool stepsBack)
    {
        Begin(3);
        Until("the hint", () => Clock.timeScale == 0, frames: 600);
        if (stepsBack) Drag(new Vector2(540, 1000), new Vector2(540, 800), frames: 5);
        // Without the drag the clock has to go on by itself, for the hammer can kill him only in
        // running time.
        host.Step(300);
        Assert.Equal(stepsBack, hero.curHp > 0);
    }

    [Fact]
    public void The_pause_holds_him_and_to_run_again_begins_at_the_start()
    {
        // Where nothing stops him soon.
        Begin(2);
        host.Step(60);
        screen.Btn_OnPauseClick();
        float z = hero.mTrans.position.z;
        host.Step(30);
        Assert.Equal((z, true), (hero.mTrans.position.z, screen.stopPanel.activeSelf));
        screen.Btn_OnContinueClick();
        host.Step(30);
        // Half a second of running covers about 7.5 units, so 5 leaves some room.
        Assert.True(hero.mTrans.position.z > z + 5);

        screen.Btn_OnPauseClick();
        screen.Btn_OnReturnMainWindowClick();
        host.Step(5);
        Assert.Equal((0, false), (hero.mTrans.position.z, screen.stopPanel.activeSelf));
        // A pause in the moment before the new run starts must hold too: he stays at 0 until the
        // player continues.
        screen.Btn_OnPauseClick();
        host.Step(40);
        Assert.Equal(0, hero.mTrans.position.z);
        screen.Btn_OnContinueClick();
        Until("the next run", () => GameMgr.Instance.isPlaying && hero.forwardMode == ForwardMode.Run);
    }

    [Fact]
    public void A_gun_that_a_win_has_opened_is_announced_once_and_marked_until_it_is_looked_at()
    {
        Begin(3);
        Press("Stop");
        Assert.True(Find<UnLockGunDlg>().gameObject.activeSelf);
        // The announcement lies above the pause, so going back closes it alone and leaves the
        // panel open.
        Assert.True(MiniGames.GoBack());
        host.Step(30);
        Assert.Equal((false, true), (Find<UnLockGunDlg>().gameObject.activeSelf, screen.stopPanel.activeSelf));
        screen.Btn_OnContinueClick();
        Press("Stop");
        Assert.False(Find<UnLockGunDlg>().gameObject.activeSelf);

        Press("Guns");
        // Gives the numbers of the guns that still bear the mark, in the order of the list.
        string Marked() => string.Join(' ', screen.GetComponentsInChildren<GunItem>().Where(gun => gun.newImage.activeSelf).Select(gun => gun.info.index));
        Assert.Equal("2 3", Marked());
        // Looking at gun 2 clears its mark only; gun 3 keeps its own until it is tapped.
        Tap(screen.GetComponentsInChildren<GunItem>().First(gun => gun.info.index == 2).transform.position, after: 5);
        Assert.Equal("3", Marked());
    }

    [Fact]
    public void The_back_key_closes_the_shop_then_the_pause_then_nothing()
    {
        Begin();
        Press("Stop");
        foreach (string door in new[] { "Upgrades", "Looks", "Loot", "Settings" })
        {
            Press(door);
            Assert.True(MiniGames.GoBack());
            host.Step(30);
            // Going back must close just the dialog. The pause beneath it stays for the next round
            // of the loop.
            Assert.True(screen.stopPanel.activeSelf && !UIMgr.Instance.IsHaveDlgOrTip(), door + " is open, or the pause has ended");
        }
        Assert.True(MiniGames.GoBack());
        Assert.Equal((false, true), (screen.stopPanel.activeSelf, GameMgr.Instance.isPlaying));
        // With nothing left to close the answer is false, so the caller learns that the key was
        // not used.
        Assert.False(MiniGames.GoBack());
    }

    [Fact]
    public void A_trap_takes_all_hit_points()
    {
        Begin();
        hero.DieInTrap();
        Assert.Equal((0, ForwardMode.Dead), (hero.curHp, hero.forwardMode));
        host.Step();
        // With the hero dead these buttons must be gone after one frame, well before the result
        // shows.
        Assert.DoesNotContain(screen.GetComponentsInChildren<Button>(), button => button.name is "Stop" or "Strike" or "Back");
        Until("the result", () => Find<ResultDlg>().gameObject.activeSelf);
    }

    [Fact]
    public void A_win_pays_level_and_road_once()
    {
        Begin();
        int before = purse.GetGold;
        SceneControl.Instance.curKillAwardGold = 70;
        // The developer option is switched on for key E, which here brings the run to a won end.
        Host.current.options.developer = true;
        Input.Inject(new InputEvent(InputEvent.Kind.KeyDown, code: (int)Key.E));
        var result = Find<ResultDlg>();
        Until("the result", () => result.gameObject.activeSelf);
        // The purse is paid in full as soon as the result shows, 120 for the level and 70 from the
        // road, while the two texts still show the parts.
        Assert.Equal((before + 120 + 70, "+ 120", "+ 70"), (purse.GetGold, result.awardGoldText.text, result.enemyGoldText.text));
        Assert.False(screen.topBarGo.activeSelf);
        host.Step(150);
        // The shown number has grown from 120 to 190 by now, but the purse has not been paid
        // again.
        Assert.Equal((before + 190, "+ 190"), (purse.GetGold, result.awardGoldText.text));
    }

    [Fact]
    public void Each_advice_fits_its_line()
    {
        Begin();
        Label advice = Find<ResultDlg>().tipsText;
        TipsConfig tips = Launch.Instance.ScriptableObjectAssetsCtr._tipsConfig;
        // The rows of the table are numbered from 1, so the count itself is the last valid number.
        for (int i = 1; i <= tips.GetCount(); i++)
        {
            advice.text = RunAndShootEnter.RunAndShootEnter.Instance.Tip(tips.GetInfo(i));
            // The width is measured in the result's own label, which need not be open for it.
            Assert.True(advice.preferredWidth < advice.rectangle.rect.width, advice.text);
        }
    }

    [Fact]
    public void Who_leaves_before_the_result_shows_keeps_his_gold()
    {
        // The purse is kept in a local variable because it is read once more after the game has
        // been left.
        Begin();
        (CurrencyMgr purse, int before) = (CurrencyMgr.Instance, CurrencyMgr.Instance.GetGold);
        SceneControl.Instance.curKillAwardGold = 70;
        SceneControl.Instance.CrossFinishLine();
        host.Step();
        // Crossing the line alone pays nothing yet. Leaving before the result opens has to make up
        // for it.
        Assert.Equal(before, purse.GetGold);
        Leave();
        Assert.Equal(before + 120 + 70, purse.GetGold);
    }

    [Fact]
    public void Gold_buys_power_a_gun_and_a_new_look()
    {
        Begin();
        // Adding the difference brings the purse to exactly 100, whatever the player starts with.
        purse.AddCurrency(CurrencyType.Gold, 100 - purse.GetGold);
        host.Step();
        Press("ToUpgrades");
        // The last card costs more than there is.
        Press("Price");
        // A price that is too high changes neither gold nor level and opens the supply dialog
        // instead.
        Assert.Equal((100, 1, true), (purse.GetGold, PlayerDataMgr.Instance.curCoinLevel, Find<SupplyDlg>().gameObject.activeSelf));
        Press("Button");
        Tap(screen.GetComponentsInChildren<PropertiesItem>().First(card => card.type == PropertiesType.Damage).coinNum.transform.position, after: 30);
        // The damage card costs all of the 100, and the power rises to 12.
        Assert.Equal((0, 12), (purse.GetGold, PlayerDataMgr.Instance.GetCurDamage()));
        Press("Close");
        screen.Btn_OnContinueClick();
        // The hero's own damage is read only after the shop is closed and the run goes on, when he
        // must have the new value.
        Assert.Equal(12, hero.attackDamage);
        Press("Stop");

        purse.AddCurrency(CurrencyType.Gold, 80);
        Press("Guns");
        Press("Price");
        Assert.Equal((0, 2), (purse.GetGold, SkinMgr.Instance.GetGunLevel(1)));
        Press("Close");

        purse.AddCurrency(CurrencyType.Gold, 1500);
        Press("Looks");
        Press("Price");
        // The lottery goes on to its end.
        Assert.True(MiniGames.GoBack());
        host.Step(20);
        // Going back was answered with true, yet the dialog stays open, so a draw already paid for
        // cannot be cut short.
        Assert.True(Find<SkinDlg>().gameObject.activeSelf);
        Until("the new look", () => SkinMgr.Instance.dicPlayerMode.Count == 2);
        // The look that was won is also put on at once.
        Assert.Equal((0, SkinMgr.Instance.dicPlayerMode.Keys.Last()), (purse.GetGold, SkinMgr.Instance.GetPlayerModeIndex));
    }

    /// <summary>Also those that nothing opens now. The engine's log has to stay clean.</summary>
    [Fact]
    public void Every_dialog_opens()
    {
        Begin();
        Press("Stop");
        var door = screen.GetComponentInChildren<DialogDoor>();
        foreach (NewUIDlg dialog in UIMgr.Instance.GetComponentsInChildren<NewUIDlg>(true))
        {
            // One door serves for all dialogs: it is given the number of each in turn and then
            // tapped like any other.
            door.dialog = dialog.dlg;
            Tap(door.transform.position, after: 40);
            Assert.True(dialog.gameObject.activeSelf, dialog.dlg + " is closed");
            dialog.gameObject.SetActive(false);
            // A dialog may have stopped the clock; it is set going again so that the next one
            // opens under the same conditions.
            Clock.timeScale = 1;
        }
    }

    [Fact]
    public void Each_day_gives_its_award_once()
    {
        Begin();
        TaskMgr tasks = TaskMgr.Instance;
        UIMgr.Instance.ShowDlg(UIDlgId.SignInDlg);
        host.Step();
        var week = Find<SignInDlg>();
        int before = purse.GetGold;
        week.Btn_OnGetAwardClick();
        week.Btn_OnGetAwardClick();
        // The second click on the same day pays nothing: 100 is added, not 200.
        Assert.Equal((before + 100, 1, false), (purse.GetGold, tasks.GetSignInNumber, tasks.JudgeSignInCondition()));

        // After the table's last row the first one follows.
        for (int day = 1; day < 7; day++) tasks.GetSignInAward();
        week.InitItem();
        // Seven awards have been taken, so the page now begins with day 8, which pays the 100 of
        // the first row again.
        Assert.Equal((8, 100), (week.itemList[0].day, week.itemList[0].info.number));
    }
}
