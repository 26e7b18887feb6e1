/*
 * Plays the farm race through its screens, with taps and drags at fixed points and with direct
 * calls on the views, and compares the game's state afterwards. Race opens the game and waits
 * until the current step reports that it has started; the views are looked up after that. The step
 * and the player data are read anew from their singletons at each use, so they follow a restart.
 * The frame counts handed to host.Step, Tap and Drag decide how far the game has come when a value
 * is read.
 */
using Ostrel.Script;
using vuskDaroRavuve.Scripts;
using vuskDaroRavuve.Scripts.Framework.Tools.Message;
using vuskDaroRavuve.Scripts.UI;

namespace Games.Tests;

/// <summary>Farm race: what lies over the field.</summary>
public class DaroRavuveScreensTests : ClientTest
{
    static readonly Vector2 pause = new(990, 1710), harvesters = new(470, 1090), play = new(770, 820), restart = new(510, 820), use = new(630, 190), back = new(260, 198), home = new(290, 820);

    /// <summary>
    /// Null until a step exists, so the waits check it before they ask isGameStart.
    /// </summary>
    static StepCtrl field => LevelManager.Instance.currentStep;
    static PlayerData player => DataManager.Instance.playerData;

    /// <summary>
    /// Indexes the first match and so throws when there is none: call it after Race.
    /// </summary>
    static T Find<T>() where T : Component => FindObjects<T>(true)[0];

    void Race(int level = 1)
    {
        Open("daroravuve", level);
        Until("the race", () => field != null && field.isGameStart);
    }

    /// <summary>As it is between two fields.</summary>
    [Fact]
    public void A_thumb_that_moves_while_the_stick_is_gone_steers_from_where_it_is_then()
    {
        Race();
        // Two touches make the drag: 540 sets where it starts, 700 pulls it to the right.
        foreach (int x in new[] { 540, 700 })
        {
            hand.Touch(new Vector2(x, 600));
            host.Step(2);
        }
        Assert.True(field.player.dragOffset.x > 0);
        // The offset left over points to the right. A negative one afterwards shows that the
        // thumb's move to 300 counted, although the stick was hidden when it happened.
        PlayerView.Instance.Hide();
        hand.Touch(new Vector2(300, 600));
        host.Step(2);
        PlayerView.Instance.Show();
        Assert.True(field.player.isDraging && field.player.dragOffset.x < 0);
    }

    [Fact]
    public void During_a_pause_everything_stands_and_another_harvester_can_be_chosen()
    {
        Race();
        var clock = Find<StepSingleProcessView>();
        hand.Touch(new Vector2(540, 600));
        host.Step(20);
        // A second finger stops the game while the thumb steers.
        field.player.ToSpeedUp();
        hand.Touch(null);
        // With something mown already, the race goes on after the choice.
        field.allHarvestCount++;
        Tap(pause, after: 2);
        // Taken after the pause has begun, so the 1200 frames below must change neither the clock
        // nor the fever.
        float left = clock.curTime;
        player.unlockedCarIdList.AddRange([2, 3]);
        player.newUnlockedCarIdList.Add(3);
        host.Step(20 * 60);
        Assert.Equal((left, true, false), (clock.curTime, field.player.isSpeedUp, PlayerView.Instance.myJoystickUI.gameObject.activeSelf));

        Tap(harvesters, after: 40);
        var barn = Find<CarBarnUI>();
        Assert.Equal(("Clover", true), (barn.carNameText.text, barn.newTip.activeSelf));
        // Opening the barn empties the list of new harvesters, while the tip for this visit still
        // shows.
        Assert.Empty(player.newUnlockedCarIdList);
        // One swipe, one harvester; the next one waits for a new touch.
        Drag(new Vector2(700, 1000), new Vector2(300, 1000), frames: 20, after: 40);
        Assert.Equal("Plum", barn.carNameText.text);
        Tap(use, after: 5);
        // Still 1 after the first tap on use. It takes the new short drag and another tap to get
        // the 3 that is asserted after the restart.
        Assert.Equal(1, player.selectedCarId);
        Drag(new Vector2(300, 1000), new Vector2(340, 1000), after: 40);
        Tap(use, after: 5);
        Tap(back, after: 5);
        Tap(play, after: 30);
        Assert.True(clock.curTime < left);

        // Beginning anew reads the records anew, also out of a pause.
        Tap(pause, after: 2);
        Tap(restart, after: 2);
        // The pause must not outlive the restart: with another time scale the new race would not
        // run at its normal pace.
        Assert.Equal((1f, 3), (Clock.timeScale, player.selectedCarId));
        Until("the race", () => field != null && field.isGameStart);
        // 3.3 is the speed with harvester 3; after the swipe back to another one it must differ.
        Assert.Equal(3.3f, field.player.moveCtrl.speed);

        // With nothing mown, the chosen one is there at once.
        Tap(pause, after: 2);
        Tap(harvesters, after: 40);
        Drag(new Vector2(300, 1000), new Vector2(700, 1000), frames: 20, after: 40);
        Tap(use, after: 5);
        Tap(back, after: 5);
        Until("the race", () => field != null && field.isGameStart);
        Assert.NotEqual(3.3f, field.player.moveCtrl.speed);
        Tap(pause, after: 2);
        Tap(home, after: 2);
        Assert.Equal("closed", told[^1]);
    }

    [Fact]
    public void Coins_bring_the_whole_amount_also_to_who_leaves()
    {
        Race();
        var gold = Find<GoldUI>();
        gold.gameObject.SetActive(true);
        gold.Init();
        // The children that are there before any coin flies are the baseline for the counts below.
        int coins = gold.transform.childCount, done = 0;
        void Send(int amount) => CsMessageManager.sendMessage(GameEvent.GOLD_ADD_ANIM, amount, gold.transform, Vector3.zero, 1f, (Action)(() => done++));
        Send(0);
        // An amount of 0 makes no coin and calls back at once, without a frame.
        Assert.Equal((1, coins), (done, gold.transform.childCount));
        Send(25);
        Assert.Equal(coins + 3, gold.transform.childCount);
        host.Step(90);
        Assert.Equal((2, 225, "225", coins), (done, player.goldCount, gold.GoldCountText.text, gold.transform.childCount));
        Send(1000);
        // 25 gold made 3 coins, and 1000 make 60 rather than 120: the coins do not grow in step
        // with the amount.
        Assert.Equal(coins + 60, gold.transform.childCount);
        // No frame has passed since the 1000 were sent, so their coins are still on the way. The
        // reset must credit them itself: 225 + 1000 = 1225.
        ZevaDevaraRizid.Instance.Reset();
        Assert.Equal(1225, player.goldCount);

        // Nor does the reward of a level wait for its coins.
        Until("the race", () => field != null && field.isGameStart);
        Find<GameEndView>().ShowLevelWin(100, null);
        ZevaDevaraRizid.Instance.Reset();
        Assert.Equal(1325, player.goldCount);
    }

    /// <summary>
    /// 1000 seconds bring 10 gold, 1 for each 100. Eight hours count as six: 21600 / 100 = 216. At
    /// that rate 100 seconds would bring 1, but so short an absence is expected to bring nothing.
    /// </summary>
    [Theory]
    [InlineData(100, 0)]
    [InlineData(1000, 10)]
    [InlineData(8 * 3600, 216)]
    public void Gold_comes_in_while_the_player_is_away_for_six_hours_at_most(int seconds, int gold)
    {
        Race();
        player.leaveTime = player.comeBackTime - seconds * TimeSpan.TicksPerSecond;
        player.isLeaving = true;
        int before = player.goldCount;
        Tap(pause, after: 2);
        var pauseView = Find<GamePauseView>();
        Assert.Equal(gold > 0, pauseView.gift.activeSelf);
        pauseView.OnGiftClick();
        // Taking the doubled gold is why the assertion adds 2 * gold. Without gold the click on
        // the gift must leave the offline window closed and still end the absence.
        if (gold > 0) pauseView.offlineUI.OnGetDoubleGold();
        host.Step(90);
        Assert.Equal((before + 2 * gold, false, false), (player.goldCount, player.isLeaving, pauseView.offlineUI.gameObject.activeSelf));
        Assert.True(MiniGames.GoBack());
        Assert.False(MiniGames.GoBack());
    }

    [Fact]
    public void Arrows_lead_to_the_last_stalks()
    {
        Race(3);
        var view = Find<RemainCropsArrowView>();
        Assert.False(view.tipContent.gameObject.activeSelf);
        // Only the counter is changed; the stalks stay in the field. It leaves as many to cut as
        // there may be arrows.
        field.allHarvestCount = field.allCropCount - view.maxArrowCount;
        // Moved 80 to the left, the player has the field on his right, so the arrow has to stand
        // far to the right.
        field.player.transform.position += new Vector3(-80, 0, 0);
        host.Step(120);
        Assert.Equal(1, view.arrowParent.Count(a => a.gameObject.activeSelf));
        var arrow = (Rectangle)view.arrowParent.GetChild(1);
        Assert.True(arrow.anchoredPosition.x > 400, arrow.anchoredPosition.ToString());
    }
}
