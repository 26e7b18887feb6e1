/*
 * Plays the home screen of the brick game with touches, dialog buttons and direct calls, and
 * checks boards, coins and skins against AppData and TimeMergeManager. Each test starts with
 * GoHome, which opens the game and lays out the tray; Place and Carry turn box numbers into drags,
 * and Tray reads the outcome back as text. The state sits in singletons that outlast one opening,
 * so a test sets the counts it compares before it acts. Animations run on host steps, and each
 * wait has to cover the one before it.
 */
using BrickRunnerEnter;

namespace Games.Tests;

/// <summary>What lies between two runs: the tray, and what coins and boards are good for.</summary>
public class BrickTrayTests : ClientTest
{
    const string Name = "brickrunner";
    static readonly Vector2 buy = new(873, 126), bin = new(147, 123);

    /// <summary>
    /// Looked up at each access, so after a second Open the tests read the current instance and
    /// hold no old one.
    /// </summary>
    static AppData data => AppData.instance;
    static List<Box> boxes => LayoutBox.instance.boxes;

    /// <summary>What lies in the first places; -2 is nothing.</summary>
    static string Tray(int places = 4) => string.Join(' ', boxes.Take(places).Select(b => b.GetId()));

    /// <summary>
    /// Overwrites each box after opening, so that boards kept from an earlier time don't count:
    /// GoHome(1, 3) gives 1, 3 and then -2 in the rest.
    /// </summary>
    void GoHome(params int[] boards)
    {
        Open(Name, 10);
        host.Step(45);
        for (int i = 0; i < boxes.Count; i++) boxes[i].SetId(i < boards.Length ? boards[i] : -2);
        host.Step(30);
    }

    static Vector2 Place(int box) => GameObject.Find("UICamera").GetComponent<Camera>().WorldToScreenPoint(boxes[box].transform.position);

    /// <summary>
    /// The 50 frames after letting go cover the merge or the way back, so the tray can be read at
    /// once. Wherever the board lands, no box may stay highlighted.
    /// </summary>
    void Carry(int box, Vector2 to)
    {
        Drag(Place(box), to, frames: 12, held: 3, after: 50);
        Assert.DoesNotContain(boxes, b => b.highlight.activeSelf);
    }

    [Fact]
    public void Boards_merge_swap_move_and_go_and_lie_there_again_the_next_time()
    {
        GoHome(1, 1, 3, 2);
        (data.curMaxTankLevel, data.curTankCount) = (1, 0);
        // Equal boards merge: two 1s leave -2 at the source and a 2 at the target, curTankCount
        // goes from 0 to 1 and the highest level from 1 to 2.
        Carry(0, Place(1));
        Assert.Equal(("-2 2 3 2", 1, 2), (Tray(), data.curTankCount, data.curMaxTankLevel));
        // Unequal boards, here 2 and 3, change places; a drop on an empty place moves the board.
        Carry(1, Place(2));
        Assert.Equal("-2 3 2 2", Tray());
        Carry(1, Place(0));
        // Let go 20 pixels beside its own centre, the board must not merge with itself.
        Carry(3, Place(3) + new Vector2(20, 0));
        Assert.Equal("3 -2 2 2", Tray());
        Carry(0, bin);
        Assert.Equal("-2 -2 2 2", Tray());
        // No box lies at this point, so the board goes back to its place.
        Carry(2, new Vector2(540, 1500));
        Carry(3, Place(2));
        // The count is 2 for two merges; the swap, the move and the bin added nothing to it.
        Assert.Equal(("-2 -2 3 -2", 2, 3), (Tray(), data.curTankCount, data.curMaxTankLevel));

        Open(Name, 11);
        host.Step(45);
        Assert.Equal("-2 -2 3 -2", Tray());
    }

    /// <summary>A third board that comes while two become one would be lost.</summary>
    [Fact]
    public void Two_boards_that_become_one_take_in_no_third()
    {
        GoHome(1, 1, 1);
        // With 2 frames of waiting the next drag starts while the first merge still runs. The
        // third 1 has to return to its own place instead of vanishing in the new 2.
        Drag(Place(0), Place(1), frames: 6, after: 2);
        Drag(Place(2), Place(1), frames: 6, after: 60);
        Assert.Equal("-2 2 1 -2", Tray());
    }

    /// <summary>The merge is still shown when the run begins, and the tray is saved while nobody sees it.</summary>
    [Fact]
    public void A_run_leaves_the_tray_as_it_was()
    {
        string Kept() => string.Join(' ', data.airIds.Take(4));
        GoHome(1, 1, 3);
        // After 4 frames airIds must already hold the merged 2, although the merge is still on
        // screen.
        Drag(Place(0), Place(1), frames: 12, held: 3, after: 4);
        Assert.Equal("-2 2 3 -2", Kept());
        Tap(new Vector2(498, 126), after: 60);
        Assert.False(MainLayer.isHome);
        // Losing focus saves the tray during the run; it must write the same ids and not what the
        // hidden boxes show.
        App.instance.OnApplicationFocus(false);
        Assert.Equal("-2 2 3 -2", Kept());
    }

    [Fact]
    public void A_full_tray_takes_no_board_and_costs_none()
    {
        // Eleven boards leave one place free, so the first tap buys and takes the count from 20 to
        // 19, while the second finds no place and brings up the tip.
        GoHome([.. Enumerable.Repeat(1, 11)]);
        TimeMergeManager.Ins.SetMaxCount();
        Tap(buy, after: 30);
        Assert.Equal(19ul, TimeMergeManager.Ins.timeMergeData.curCreateCount);
        Tap(buy, after: 30);
        Assert.Equal((19ul, data.des), (TimeMergeManager.Ins.timeMergeData.curCreateCount, UIManager.instance.GetDlg<TipDlg>(0, false).tip.text));
        host.Step(90);
        Assert.False(UIManager.instance.IsShowDlg());
    }

    [Fact]
    public void Who_begins_anew_has_paid_for_his_boards_and_keeps_what_he_has_won()
    {
        GoHome();
        TimeMergeManager.Ins.SetMaxCount();
        Tap(buy, after: 30);
        // Reset must neither refill the count to 20 nor take away the bought board.
        BrickRunnerEnter.BrickRunnerEnter.Instance.Reset();
        host.Step(45);
        Assert.Equal((1, 19ul), (boxes.Count(box => box.GetId() != -2), TimeMergeManager.Ins.timeMergeData.curCreateCount));

        (data.moneyNum, data.curTankCount) = (0, 3);
        // The win pays 280 and uses up the three boards, even though the game is opened again 20
        // frames later.
        PlayerControl.instance.OnResult(true);
        host.Step(20);
        GoHome();
        Assert.Equal((280, 0), (data.moneyNum, data.curTankCount));
    }

    /// <param name="away">Seconds; below 0 the clock was set back meanwhile.</param>
    [Theory]
    [InlineData(45, 17, 15, 19, 10)]
    [InlineData(0, 17, 21, 17, 20)]
    [InlineData(-500, 3, 5, 3, 20)]
    [InlineData(5000, 3, 5, 20, 0)]
    public void Boards_come_back_while_the_player_is_away(int away, int had, int seconds, int has, int left)
    {
        GoHome();
        TimeMergeManager counter = TimeMergeManager.Ins;
        (counter.timeMergeData.curCreateCount, counter.timeMergeData.startMergeRecoveryTime, counter.curTimeCount) = ((ulong)had, 1, (ulong)seconds);
        // Subtracted as long, because away may be negative and then puts the last leave into the
        // future.
        counter.beginSwitchTime = (ulong)((long)Utils.GetDateTime(Clock.localNow) - away);
        // A board comes back every 20 seconds, up to 20 boards. Away 45 with 17 boards and 15
        // seconds to go: 15 make the 18th, 20 more the 19th, and the last 10 leave 10 on the
        // counter. A countdown of 21 is cut to 20, and a clock set back restarts it at 20 without
        // giving a board.
        counter.CheckTime(false);
        Assert.Equal((has, left), ((int)counter.timeMergeData.curCreateCount, (int)counter.curTimeCount));
        host.Step(130);
        Assert.Equal(Math.Max(0, left - 2), (int)counter.curTimeCount);
    }

    [Fact]
    public void Skins_cost_coins_once_and_can_be_changed_back()
    {
        GoHome();
        UIManager.instance.ShowDlg<SkinDlg>(null);
        SkinDlg shop = UIManager.instance.GetDlg<SkinDlg>(0, false);
        // Looks among inactive children too and calls the click handler directly, so a button can
        // be pressed whether or not it is visible.
        void Press(string name) => shop.BtnClickList(shop.transform.GetComponentsInChildren<Transform>(true).First(t => t.name == name).gameObject);

        // One coin short of the price of 500: nothing is taken, unlocked or put on. With 760 the
        // same press leaves 260.
        data.moneyNum = 499;
        Press("skinBtn1");
        Press("BtnMoney");
        Assert.Equal((499, false, 0), (data.moneyNum, data.lockPlayerBool[1], data.nowPlayerId));
        data.moneyNum = 760;
        Press("BtnMoney");
        Assert.Equal((260, true, 1), (data.moneyNum, data.lockPlayerBool[1], data.nowPlayerId));
        Assert.True(PlayerControl.instance.playerList[1].activeInHierarchy);

        // The price that one sees is that of the page.
        Press("BtnFloor1");
        Assert.False(shop.buttomBtns[1].activeSelf);
        // No floor is chosen yet, so this press costs nothing, though 260 would pay for the floor
        // at 250.
        Press("BtnMoney");
        Assert.Equal(260, data.moneyNum);
        Press("floorBtn1");
        Press("BtnMoney");
        Assert.Equal((10, 1), (data.moneyNum, data.nowDimianId));
        Press("BtnSkin1");
        // Choosing an owned skin offers the wear button but changes nowPlayerId only when that is
        // pressed, and free of charge.
        Press("skinBtn0");
        Assert.True(shop.wearBtn.activeSelf && data.nowPlayerId == 1);
        Press("BtnWear");
        Assert.Equal((10, 0), (data.moneyNum, data.nowPlayerId));
    }

    [Fact]
    public void A_day_gives_once_and_the_days_go_round()
    {
        GoHome();
        var home = MainLayer.instance.GetComponent<Home>();
        (data.moneyNum, data.yesDay, data.dayHaveOk) = (0, 0, [false, false, false]);
        foreach ((int day, int coins) in new[] { (0, 100), (1, 300), (2, 700), (0, 800) })
        {
            // Any text other than today's date makes the next gift due.
            data.myTime = "yesterday";
            home.OpenSignIn();
            SignInDlg dialog = UIManager.instance.GetDlg<SignInDlg>(0, false);
            Assert.Equal(day, data.yesDay);
            // Pressed twice, it must pay once. The days give 100, 200, 400 and then 100 again,
            // which makes the sums 100, 300, 700 and 800.
            dialog.BtnClickList(dialog.getBtn);
            dialog.BtnClickList(dialog.getBtn);
            // The last coins are still in the air when the player leaves.
            if (coins == 800) Leave();
            else host.Step(100);
            Assert.Equal(coins, Math.Round(data.moneyNum));
        }
    }

    /// <summary>Five boards make a lane, those of the final stage count, too.</summary>
    [Theory]
    [InlineData(0, 4, 0, 4), InlineData(7, 3, 2, 0), InlineData(3, 1, 0, 4)]
    public void Boards_brought_along_lengthen_the_end_and_are_used_up(int brought, int height, int lanes, int left)
    {
        GoHome();
        GroundInfo.instance.stageHeight = height;
        int before = GroundInfo.instance.offZ;
        data.curTankCount = brought;
        // Brought boards and stageHeight are added and divided by five: 7 + 3 gives 2 lanes, each
        // 7 long in offZ, and 0 left; 3 + 1 gives no lane and leaves 4.
        GroundInfo.instance.FreshEndEntrance(brought);
        Assert.Equal((lanes * 7, left), (GroundInfo.instance.offZ - before, ScenesInfo.instance.stageHeight));

        data.moneyNum = 0;
        PlayerControl.instance.OnResult(true);
        // A second result for the same run must change nothing: one payment of 280 and one entry
        // in told.
        PlayerControl.instance.OnResult(false);
        host.Step(150);
        Assert.Equal((280, 0, 1), (data.moneyNum, data.curTankCount, told.Count));
    }
}
