/*
 * Tests the pages behind the bottom bar of home and the dialogs that pay the player: shop, skins,
 * guns, prizes, new levels, calendar, history and earnings while away. Home opens the game past
 * its lessons with a chosen best gun, and Choose presses a tab; several dialogs are opened through
 * UIManager directly. The tests write into the shared AppData, act, and read it again. Guns earn
 * while frames pass, so coins counted after a wait are compared with a small margin.
 */
using RuduvOdururoEnter;
using RuduvOdururoEnter.Constants;

namespace Games.Tests;

public class GunShopTests : ClientTest
{
    const double Frame = 1 / 60.0;

    static AppData data => AppData.Instance;

    /// <summary>Home after the lessons.</summary>
    void Home(int best = 1)
    {
        Open("ruduvodururo");
        data.completeGuids = [.. Enum.GetValues<GuideId>()];
        (data.curMaxTankLevel, data.tankIds) = (best, [.. Enumerable.Range(1, best)]);
        Until("home", () => MainBotton.Instance != null && MainBotton.Instance.gameObject.activeInHierarchy, Frame);
        host.Step(30);
    }

    static Vector2 At(Component thing) => UIManager.Instance.camera_UI.WorldToScreenPoint(thing.transform.position);

    void Press(Component thing, int after = 5) => Tap(At(thing), after: after);

    /// <summary>Presses a tab of the bottom bar, from 1.</summary>
    void Choose(int tab, int after = 60) => Press(MainBotton.Instance.iconList[tab - 1], after);

    [Fact]
    public void The_shop_sells_by_how_far_the_player_has_come()
    {
        Home(best: 10);
        Choose(5, after: 150);
        List<TankShopItem> rows = TankShopDlg.Instance.items;
        Assert.Equal(ConfigManager.Instance.tankConfig.infos.Count, rows.Count);
        // The lock is asked first, because a locked row is locked whatever picture its price
        // carries.
        string Kind(TankShopItem row) => row.costLock.gameObject.activeSelf ? "locked" : row.costImg.sprite == row.diamImg ? "diamonds" : "coins";
        // With a best gun of 10, rows 1 to 6 cost coins, 7 and 8 diamonds, and the rows after them
        // are locked.
        Assert.Equal(["coins", "coins", "coins", "coins", "coins", "coins", "diamonds", "diamonds", "locked", "locked", "locked"], rows.Take(11).Select(Kind));
        Assert.Equal(["100", "1600", "3440", "7396", "15901"], rows.Take(5).Select(r => r.tankCost.text));
        Assert.Equal(["0.5", "1", "2.2", "4.8", "10"], rows.Take(5).Select(r => r.profit.text.Split(' ')[0]));

        // It costs more each time; who can't pay gets nothing, and a full board takes no money.
        GameObject buy = rows[1].buyBtn.gameObject;
        // Exactly the first price and the second, so the third attempt finds an empty purse. The
        // handler is called without a frame passing, so no earnings blur the sum.
        data.coinCount = 1600 + 1952;
        for (int i = 0; i < 3; i++) rows[1].OnBtnListener(buy);
        Assert.Equal((0, 2, 2), (Math.Round(data.coinCount), data.coinRatesDic[2], data.airIds.Count(id => id == -1)));
        data.coinCount = 1e6;
        for (int i = 0; i < 20; i++) rows[0].OnBtnListener(rows[0].buyBtn.gameObject);
        // The board has 12 places: one gun from the start and the two bought above leave 9. The
        // other 11 attempts must add nothing. -2 marks a free place, and none is left.
        Assert.Equal((9, 0), (data.coinRatesDic[1], data.airIds.Count(id => id == -2)));

        // Closed first so that it can't lie over the tab that is pressed next.
        UIManager.Instance.HideDlg<GetCoinDlg>(false);
        Choose(3);
        Assert.False(TankShopDlg.Instance.gameObject.activeInHierarchy);
    }

    [Fact]
    public void A_skin_is_tried_on_bought_and_worn()
    {
        Home();
        Choose(1);
        Assert.Equal(11, DressPack._instance._dressInfos.Count);
        DressInfo hat = DressPack._instance._dressInfos[1];
        // One coin short of the price: the skin is shown on trial with its lock, but skinID stays
        // 0.
        data.coinCount = 499;
        Press(hat);
        Assert.Equal((0, true, "0 1"), (data.skinID, hat.clock.activeSelf, data.skinID + " " + DressPack._instance.clockIndex));
        data.coinCount = 500;
        Press(hat, after: 30);
        Assert.Equal((1, 1, 1), (data.skinID, data.isLock[1], data.lockNum));
        // All 500 are spent; the margin is for what the guns earn in 30 frames.
        Assert.InRange(data.coinCount, 0, 10);
        Press(GetSkinDlg._instance.GetComponentInChildren<Button>(), after: 30);
        Assert.False(GetSkinDlg._instance.gameObject.activeSelf);
        // The wheel's own are only tried on.
        Press(DressPack._instance._dressInfos[3], after: 30);
        Assert.Equal(1, data.skinID);
        Choose(3);
        Assert.False(DressPack._instance.gameObject.activeSelf);
        // Both figures must wear the hat, the hero of the road and the one on show.
        Assert.True(Player._instance.skin1Hat.enabled && ShowPlayer.Instance.skin1Hat.enabled);
    }

    [Fact]
    public void Guns_that_were_won_can_be_carried()
    {
        Home();
        // The list counts from 0, so this unlocks gun 7, which the check below finds in curTank.
        data.GunLock[6] = 1;
        Choose(2, after: 90);
        Assert.Equal([0, 6], GunPack._instance._gunInfos.Select(g => g.index));
        GunPack._instance.LockOrChoose(GunPack._instance._gunInfos[1]);
        Assert.Equal((7, ConfigManager.Instance.tankConfig.infos[6].name), (data.curTank, GunPack._instance.Name.text));
        // The one on show kicks now and then.
        Until("a kick", () => ShowGun.Instance.gunTrs.localEulerAngles.z is > 10 and < 30);
        // A page that closes itself leads home.
        GunPack._instance.Hide(null);
        host.Step(30);
        // Counted from 0, so 2 is the home tab that Choose calls 3.
        Assert.Equal(2, MainBotton.Instance.showId);
    }

    [Fact]
    public void Prizes_are_paid_when_they_are_closed()
    {
        Home();
        (data.averageProfit, data.coinCount) = (12, 0);
        // Shown once beforehand, so that RewardTip.Instance is there for the loop.
        UIManager.Instance.ShowDlg<RewardTip>(null);
        // Kind 5 pays 100 diamonds and kind 1 nothing. Kind 4 pays 600 seconds of the average
        // profit: 12 * 600 = 7200 coins.
        foreach ((int kind, double coins, double diamonds) in new[] { (5, 0.0, 100.0), (1, 0, 0), (4, 7200, 0) })
        {
            (double had, double gems) = (data.coinCount, data.diamonds);
            RewardTip.Instance.Show(kind, "", 0, 0, 0, false, null);
            host.Step(5);
            // The purse was read before this call, because the prize is paid on closing.
            RewardTip.Instance.CloseBtn();
            host.Step(120);
            Assert.Equal(diamonds, data.diamonds - gems);
            Assert.InRange(data.coinCount - had, coins, coins + 10);
        }
    }

    [Fact]
    public void A_new_level_of_the_player_brings_diamonds_and_a_place()
    {
        Home();
        data.curLevelExp = 6;
        host.Step(20);
        // Six points of experience bring level 2, and the board grows from 12 places to 13.
        Assert.Equal((2, 13), (data.playerLevel, data.airIds.Count));
        var dialog = UIManager.Instance.GetDlg<UpgradeDlg>(0, false);
        Assert.Equal(4, dialog.haveDia);
        Press(dialog.GetComponentsInChildren<Button>()[^1], after: 120);
        Assert.Equal((4, false), (data.diamonds, dialog.gameObject.activeSelf));

        // Whoever leaves before the dialog comes finds it at the next opening, once.
        data.playerLevel = 3;
        Home();
        Assert.Equal(14, data.airIds.Count);
        Home();
        // A second opening must not give the place again.
        Assert.Equal(14, data.airIds.Count);
    }

    [Fact]
    public void The_calendar_and_the_history_know_the_day_and_the_level()
    {
        Home();
        data.loginNum = 7;
        UIManager.Instance.ShowDlg<LoginDlg>(null);
        var calendar = UIManager.Instance.GetDlg<LoginDlg>(0, false);
        // On day 7 six days are ticked: today's own gift still waits for the button.
        Assert.Equal((14, 6), (calendar.infos.Count, calendar.infos.Count(day => day.got.activeSelf)));
        calendar.OnBtnListener(calendar.GetBtn.gameObject);
        // The first gun that he may not carry yet.
        Assert.Equal((1, 2, true), (data.GunLock[1], data.curTank, data.isGot));
        UIManager.Instance.HideDlg<GetGunDlg>(false);

        data.loginNum = 5;
        UIManager.Instance.ShowDlg<LoginDlg>(null);
        calendar.OnBtnListener(calendar.GetBtn.gameObject);
        host.Step(120);
        Assert.Equal(35, data.diamonds);

        data.CurrentPoint = 17;
        UIManager.Instance.ShowDlg<HistoryDlg>(null);
        HistoryDlg history = HistoryDlg.instance;
        // Fifty levels in pages of 16 leave 2 for the last one.
        Assert.Equal([16, 16, 16, 2], history.pageLit.Select(page => page.transform.childCount));
        // Pages count from 0: level 17 is the first on the second page.
        Assert.Equal(1, history.nowPageId);
        history.ClickClose();
        host.Step(2);
        // Closing has to hand all the level items back, or the pool's list would keep them.
        Assert.Empty(UIPool.instance.uiItemList);
    }

    /// <summary>
    /// The rates of the guns add up: 10 is one gun 5, 414 one gun 10, and two of gun 10 with a gun
    /// 5 make 414 + 414 + 10 = 838. Places marked -2 and -1 earn nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1), InlineData(10, 5), InlineData(414, 10), InlineData(838, 10, 10, 5)]
    public void Guns_earn_while_the_player_is_away(int aSecond, params int[] guns)
    {
        Home();
        (data.airIds, data.outSpanTime) = ([.. guns, -2, -1], 7200);
        UIManager.Instance.ShowDlg<OfflineDlg>(null);
        var dialog = UIManager.Instance.GetDlg<OfflineDlg>(0, false);
        // An absence of 7200 seconds pays 600 seconds of earnings, a twelfth: at 10 a second, 6000
        // coins.
        Assert.Equal(600 * aSecond, dialog.tempCoin);
        MainLayer._instance.OfflineCoin();
        Assert.Equal(aSecond, data.averageProfit);
    }
}
