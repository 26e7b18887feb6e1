/*
 * Plays the pages reached from the home screen: the wheel, the daily tasks, the dice board and the
 * rooms. Home opens the game past its lessons, and OpenWheel, Enter, OpenDice and OpenRooms press
 * their way on from there. The tests write a starting state into the shared AppData, tap buttons,
 * step frames until the animations are over, and compare AppData with what the page shows. The
 * properties data, wheel and home look up the instance at each use, so they stay right when the
 * game is opened again.
 */
using RuduvOdururoEnter;
using RuduvOdururoEnter.Constants;

namespace Games.Tests;

public class GunRoomTests : ClientTest
{
    static AppData data => AppData.Instance;
    static Turntable wheel => Turntable.Instance;

    static MainLayer home => MainLayer._instance;

    /// <summary>Home after the lessons.</summary>
    void Home()
    {
        Open("ruduvodururo");
        data.completeGuids = [.. Enum.GetValues<GuideId>()];
        (data.curMaxTankLevel, data.tankIds) = (6, [1, 2, 3, 4, 5, 6]);
        // The bar may not exist yet or may still be hidden, so both are asked before its icons are
        // touched.
        Until("home", () => MainBotton.Instance != null && MainBotton.Instance.gameObject.activeInHierarchy, 1 / 60.0);
        host.Step(30);
    }

    void OpenWheel()
    {
        Home();
        Press(MainBotton.Instance.iconList[3]);
        host.Step(30);
    }

    /// <summary>Opens what lies behind a button beside the hero.</summary>
    void Enter(string button)
    {
        Press(GameObject.Find(button).transform);
        host.Step(30);
    }

    /// <summary>
    /// Goes through the screen position, as a finger does, and not through the button's handler.
    /// Five frames pass afterwards, which callers rely on.
    /// </summary>
    void Press(Component thing) => Tap(UIManager.Instance.camera_UI.WorldToScreenPoint(thing.transform.position), after: 5);

    /// <summary>Spins to this sector, and closes the news of the prize.</summary>
    void Spin(int sector)
    {
        // All the weight lies on one of the twelve sectors and the sum is set to match, so chance
        // can pick no other.
        wheel.pro = [.. Enumerable.Range(0, 12).Select(i => i == sector ? 1 : 0)];
        wheel.allNum = 1;
        Press(wheel.freeBtn.activeSelf ? wheel.freeBtn.transform : wheel.adBtn);
        host.Step(320);
        Assert.True(RewardTip.Instance.infoObj.activeInHierarchy);
        // Twelve sectors of 30 degrees, turned the negative way. For sector 10 the angle may read
        // 60; its negative, brought into 0 to 360, is 300.
        Assert.Equal(30 * sector, Maths.Repeat(-wheel.turnInfo.localEulerAngles.z, 360), 0.1f);
        Press(RewardTip.Instance.turntTipInfo.closeTipBtn.transform);
        host.Step(150);
    }

    [Fact]
    public void The_wheel_pays_what_lies_under_its_pointer()
    {
        OpenWheel();
        Assert.Equal((true, false), (wheel.freeBtn.activeSelf, wheel.adBtn.gameObject.activeSelf));
        Spin(0);
        Assert.Equal((50, 1, false), (data.diamonds, data.tableNum, wheel.freeBtn.activeSelf));
        Spin(10);
        // The second spin pays its 100 diamonds but leaves tableNum at 1, as the free spin was
        // already used.
        Assert.Equal((150, 1), (data.diamonds, data.tableNum));
        Spin(1);
        Spin(9);
        Spin(5);
        // The guns offered, 4, 3 and 2, lie below the best level of 6 set in Home.
        Assert.Equal([4, 3, 2], new[] { wheel.num2, wheel.num3, wheel.num4 });
        // Each of the three spins takes one place on the board, which reads either -1 or the gun's
        // number.
        Assert.Equal(3, data.airIds.Count(id => id == -1 || id is 2 or 3 or 4));
    }

    [Fact]
    public void Chests_open_at_their_counts_and_a_new_round_is_worth_twice_as_much()
    {
        OpenWheel();
        data.tableNum = 9;
        Spin(0);
        Assert.Equal(10, data.tableNum);
        // Spin has closed the news of the prize; this closes a second one, for the chest. Together
        // they pay 50 + 100 diamonds.
        Press(RewardTip.Instance.turntTipInfo.closeTipBtn.transform);
        host.Step(200);
        Assert.Equal(150, data.diamonds);

        (data.tableNum, int skin) = (20, data.tableLock[0]);
        Spin(0);
        // From a count of 20 the round ends: the skin that stood first in tableLock is unlocked
        // and worn, the count returns to 0 and Multiple rises to 1. The skin is noted before the
        // spin, because the list may change with it.
        Assert.Equal((1, skin, 0, 1), (data.isLock[skin], data.skinID, data.tableNum, data.Multiple));
        Assert.Equal("+200", wheel.diaReward.text);
    }

    /// <summary>Further spins of a day turn for their prize alone.</summary>
    [Fact]
    public void One_spin_a_day_counts_so_the_first_chest_opens_on_the_fifth()
    {
        OpenWheel();
        for (int day = 1; day <= 5; day++)
        {
            Assert.True(wheel.freeBtn.activeSelf);
            Spin(0);
            Assert.Equal((day, false), (data.tableNum, wheel.freeBtn.activeSelf));
            if (day == 5) break;
            // Makes the stored day differ from today, so the game takes it for a new day. Going
            // home and back then brings the free button again.
            data.taskDay--;
            Press(MainBotton.Instance.iconList[2]);
            host.Step(60);
            Press(MainBotton.Instance.iconList[3]);
            host.Step(60);
        }
        // Read before the tip is closed, since closing it is what pays the chest.
        double coins = data.coinCount;
        Press(RewardTip.Instance.turntTipInfo.closeTipBtn.transform);
        host.Step(200);
        // The guns at home may earn a little while the frames pass, hence the margin above 50000.
        Assert.InRange(data.coinCount - coins, 50000, 50100);
    }

    [Fact]
    public void A_task_that_is_done_pays_once_a_day()
    {
        Home();
        Assert.False(home.maskTip.activeSelf);
        (data.bossKill, data.killNum, data.adNum) = (1, 30, 99);
        Enter("TaskBtn");
        var tasks = UIManager.Instance.GetDlg<MaskDlg>(0, false);
        Assert.Equal(7, tasks.maskInfos.Count(row => row.gameObject.activeSelf));
        Assert.Equal((0.5f, "1/2"), (tasks.maskInfos[0].slider.fillAmount, tasks.maskInfos[0].show.text));
        Assert.True(home.maskTip.activeSelf);

        // This row asks for 25 kills and killNum is 30, so it can be taken. The same index finds
        // its reward in the table.
        MaskInfo kills = tasks.maskInfos[3];
        double coins = data.coinCount;
        Press(kills.GetBtn);
        host.Step(150);
        Assert.InRange(data.coinCount - coins, tasks.maskConfig.infos[3].coinNum, tasks.maskConfig.infos[3].coinNum + 20);
        // Once this reward is taken the mark at home goes out, although adNum still stands at 99.
        Assert.Equal((true, false, false), (kills.IsGot.activeSelf, kills.GetBtn.gameObject.activeSelf, home.maskTip.activeSelf));

        // Another day begins while one looks.
        data.taskDay--;
        // The open page has to notice the new day by itself: nothing is pressed or opened again.
        host.Step(2);
        Assert.Equal((false, "0/25"), (kills.IsGot.activeSelf, kills.show.text));
    }

    DiceDlg OpenDice()
    {
        Enter("DiceBtn");
        var dice = UIManager.Instance.GetDlg<DiceDlg>(0, false);
        Until("the board", () => dice.isCanPlay, 1 / 60.0);
        return dice;
    }

    void Throw(DiceDlg dice)
    {
        Press(dice.PlayBtn);
        // Press has let five frames pass. The throw must have cleared isCanPlay within them, or
        // this wait would end at once.
        Until("rest", () => dice.isCanPlay, 1 / 60.0);
        host.Step(5);
    }

    [Fact]
    public void A_throw_costs_a_die_and_pays_the_square_where_it_ends()
    {
        Home();
        // The board has 16 squares. From 14, four throws of at least one square reach 18 or more,
        // so the piece is sure to pass the start.
        data.DiceStartIndex = 14;
        data.MultiplyNum = 3;
        DiceDlg dice = OpenDice();
        Assert.Equal((14, 0), (dice.diceDemo.goNum, data.NowProgressNum));
        int at = 14, laps = 0;
        for (int i = 0; i < 4; i++)
        {
            (double diamonds, double coins, int hammers) = (data.diamonds, data.coinCount, data.Hammer);
            Throw(dice);
            // The place is reckoned here apart from the game, from the number thrown. A 3 thrown
            // at 14 gives 17, which becomes square 1 with one lap more.
            at += dice.diceDemo.tempGoNum;
            if (at >= 16) (at, laps) = (at - 16, laps + 1);
            // The player starts with 8 dice, so 7 - i are left after throw i: 5 after the third.
            Assert.Equal((at, 7 - i, laps), (dice.diceDemo.goNum, data.DiceNum, data.NowProgressNum));
            DiceReward prize = dice.diceDemo.list_ChessItem[at].diceReward;
            Assert.Equal("+" + prize.rewardNum, prize.text_addNum.text);
            // What was paid is measured on the purse that belongs to the square, and must agree
            // with the number written on it.
            double paid = prize.type switch { DiceRewardType.Diamond => data.diamonds - diamonds, DiceRewardType.Gold => data.coinCount - coins, _ => data.Hammer - hammers };
            Assert.InRange(paid, prize.rewardNum, prize.rewardNum + 20);
        }
        Assert.Equal(1, laps);

        // The piece waits where it stood.
        Press(GameObject.Find("BackBtn").transform);
        host.Step(10);
        Assert.False(dice.gameObject.activeSelf);
        OpenDice();
        Assert.Equal(at, dice.diceDemo.goNum);
        Vector3 square = dice.diceDemo.list_ChessItem[at].transform.position;
        host.Step(30);
        Assert.Equal((square.x, square.z), (dice.diceDemo.People.transform.position.x, dice.diceDemo.People.transform.position.z));
    }

    [Fact]
    public void Dice_roll_by_themselves_until_none_is_left_and_diamonds_buy_more()
    {
        Home();
        (data.DiceNum, data.diamonds) = (3, 200);
        DiceDlg dice = OpenDice();
        Press(dice.autoToggle);
        Until("no dice", () => dice.buyDiceBtn.activeSelf, 1 / 60.0);
        // The three dice are used up without another press, and the automatic play has switched
        // itself off.
        Assert.Equal((0, 3, false), (data.DiceNum, data.takeDice, dice.isDiceAutoPlay));
        // Set again because the throws may have paid diamonds; the purchase must bring exactly 200
        // down to 0.
        data.diamonds = 200;
        Press(GameObject.Find("DiaBuy").transform);
        host.Step(150);
        Assert.Equal((8, "8", 0, true), (data.DiceNum, dice.text_DiceInfo.text, data.diamonds, dice.PlayBtn.gameObject.activeSelf));
    }

    [Fact]
    public void The_last_lap_opens_a_chest_and_raises_all_rewards()
    {
        Home();
        (data.NowProgressNum, data.DiceStartIndex, int skin) = (24, 15, data.tableLock[0]);
        DiceDlg dice = OpenDice();
        // From square 15 any throw passes the start, so this one completes lap 25 whatever the die
        // shows.
        Throw(dice);
        host.Step(60);
        // The laps return to 0, the multiplier rises to 2, and the skin that was first in
        // tableLock is unlocked and worn.
        Assert.Equal((0, 2, 1, skin), (data.NowProgressNum, data.MultiplyNum, data.isLock[skin], data.skinID));
        Assert.Equal("+1000", dice.diceDemo.list_ChessItem[0].diceReward.text_addNum.text);
        Assert.True(dice.PlayBtn.interactable);
    }

    ScenePack OpenRooms()
    {
        Enter("RoomBtn");
        return ScenePack._instance;
    }

    [Fact]
    public void Hammers_build_what_a_room_lacks()
    {
        Home();
        (data.Hammer, data.diamonds) = (1, 200);
        ScenePack page = OpenRooms();
        BuildInfo plan = ConfigManager.Instance.buildConfig.infos[0];
        // A spot that costs 2 while the player has 1 hammer, so the first press must change
        // nothing.
        int spot = plan.prices.IndexOf(2);
        UIItem place = page.btnInfos[0].Infos[spot];
        Press(place);
        Assert.Equal((1, 0), (data.Hammer, data.takeHarm));
        Press(page.DiaGetBtn.transform);
        host.Step(150);
        // The 200 diamonds bought six hammers: 1 + 6 = 7.
        Assert.Equal((7, 0), (data.Hammer, Math.Round(data.diamonds)));
        for (int i = 0; i < plan.buildNums[spot]; i++)
        {
            // Checked before each press, so the thing may appear with the last one and no sooner.
            Assert.False(SceneControl._instance.Things[0].pos[spot].gameObject.activeSelf);
            Press(place);
            host.Step(30);
        }
        host.Step(150);
        // Every press took one hammer and gave one diamond. The thing now stands in the room and
        // its button is gone.
        Assert.Equal((7 - plan.buildNums[spot], plan.buildNums[spot], true, false), (data.Hammer, Math.Round(data.diamonds), SceneControl._instance.Things[0].pos[spot].gameObject.activeSelf, place.gameObject.activeSelf));
        Press(GameObject.Find("CloseBtn").transform);
        host.Step(30);
        Assert.Equal((false, false, true), (page.gameObject.activeSelf, home._buildModel.activeSelf, home.sceneTip.activeSelf));
    }

    [Theory, InlineData(2), InlineData(3)]
    public void Keys_open_the_locks_of_the_next_room(int keys)
    {
        Home();
        data.KeyNum = keys;
        ScenePack page = OpenRooms();
        Drag(new Vector2(540, 1700), new Vector2(540, 400));
        host.Step(30);
        Assert.Equal((1, 3, keys == 3), (page._sceneIndex, page.lockBtnList.Count, page.LockAllBtn.activeSelf));
        if (keys == 3) Press(page.LockAllBtn.transform);
        else
            for (int i = 0; i < 3; i++)
            {
                // The head of the list is pressed each time, so an opened lock has to leave the
                // list. With two keys the third press finds none left and opens nothing.
                Press(page.lockBtnList[0]);
                host.Step(40);
            }
        host.Step(150);
        // LockSceneIndex turns to 1 when all three locks are open; two open locks leave it at 0.
        Assert.Equal((0, keys == 3 ? 3 : 2, keys == 3 ? 1 : 0), (data.KeyNum, data.LockInfo[1].sceneInfos.Sum(), data.LockSceneIndex[1]));
    }

    [Fact]
    public void Who_has_built_a_room_finds_the_keys_of_the_next_one()
    {
        Home();
        // The whole first room takes 17 hammers; the other 2 must be left over at the end.
        data.Hammer = 17 + 2;
        ScenePack page = OpenRooms();
        foreach (UIItem place in page.btnInfos[0].Infos)
            while (place.gameObject.activeSelf)
            {
                // No key may come before the last piece is built.
                Assert.Equal(0, data.KeyNum);
                Press(place);
                host.Step(30);
            }
        host.Step(150);
        Assert.Equal((2, 3, "3", 1), (data.Hammer, data.KeyNum, page.KeyText.text, page._sceneIndex));

        // Whoever leaves while the locks fall has his keys again.
        Press(page.LockAllBtn.transform);
        // Opens the game again only a few frames after the press, while the locks are still
        // falling.
        Home();
        Assert.Equal((0, 3), (data.LockSceneIndex[1], data.KeyNum));
        // Fetched anew, because the page held before belongs to the game as it was before it was
        // opened again.
        page = OpenRooms();
        Drag(new Vector2(540, 1700), new Vector2(540, 400));
        host.Step(30);
        Press(page.LockAllBtn.transform);
        host.Step(150);
        Assert.Equal((1, 0, true), (data.LockSceneIndex[1], data.KeyNum, page.btnInfos[1].Infos[0].gameObject.activeSelf));
    }
}
