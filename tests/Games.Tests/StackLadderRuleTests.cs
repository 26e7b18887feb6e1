/*
 * Tests single rules of the rolling ladder inside the running client: growing and steering, drawn
 * and written roads, coins, windows, skins and the level editor. The constructor opens the game
 * for each test, as xUnit makes a new instance every time, and Dispose leaves it again. Instead of
 * steering whole runs, the tests set the game state and call the managers or the player directly,
 * then step frames so that motions and windows can finish before they look.
 */
using System.IO;
using StackLadderEnter;

namespace Games.Tests;

/// <summary>What the ladder, its roads, coins and skins do, looked at from near by.</summary>
public class StackLadderRuleTests : ClientTest
{
    public StackLadderRuleTests()
    {
        Open("stackladder");
        host.Step(5);
    }

    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    static StackRollerPlayer player => (StackRollerPlayer)PlayerCtrl.Instance.playerDic[GameType.StackRoller];
    static RollerStickProxy ladder => player.rollerStickProxy;
    static int coins => (int)CurrencyMgr.Instance.GetCoin(GameType.StackRoller).Number;

    static void Near(float wanted, float found) => Assert.Equal(wanted, found, 0.02f);

    [Fact]
    public void Wheels_stay_on_their_rails_while_the_legs_grow()
    {
        Near(3.6f, ladder.totalLength);
        Near(4.3f, ladder.centerHeight);
        // The hint would move it, too.
        WindowMgr.Instance.CloseWindow<MainWindow>();
        // The argument is a share that gets scaled by maxRot / baseMaxRot * 360. Dividing by that
        // scale asks for 60 degrees.
        ladder.CtrlRot(60 / (ladder.maxRot / ladder.baseMaxRot * 360));
        host.Step(100);
        Near(60, ladder.curRot);
        float width = ladder.wheelR.localPosition.x;
        Near(2.4f, width);
        // One second of growth in 60 steps. Longer legs at the same width must stand steeper, so
        // the angle falls from 60 to below 45.
        for (int i = 0; i < 60; i++) ladder.AddStickLength(1 / 60f, true, true);
        Near(width, ladder.wheelR.localPosition.x);
        Assert.True(ladder.curRot < 45, "The angle is still " + ladder.curRot);
        // As wide as it goes is as wide as the road, for every length.
        ladder.CtrlRot(1);
        host.Step(100);
        Near(3.1f, ladder.wheelR.localPosition.x);
        // The finger steers while they grow, too.
        ladder.CtrlRot(-0.05f);
        for (int i = 0; i < 30; i++)
        {
            ladder.AddStickLength(1 / 60f, true, true);
            host.Step();
        }
        Assert.InRange(ladder.wheelR.localPosition.x, 2, 2.9f);
        ladder.RemoveStackHeight(1, true, true);
        // Together these take the whole ladder away; its length has to end at 0 and not below.
        ladder.RemoveStackHeight(3, false, false);
        Near(0, ladder.totalLength);
    }

    [Fact]
    public void Drawn_roads_are_the_same_each_time_and_never_repeat_themselves_soon()
    {
        var draw = ((StackRollerRoad)RoadCtrl.Instance.GetRoad(GameType.StackRoller)).randomLevel;
        for (int level = 22; level < 60; level++)
        {
            draw.RandomLevel(GameType.StackRoller, level);
            (List<string> road, List<ItemData> items) = (draw.roadList, draw.itemList);
            // Another level is drawn in between, so that the second draw of this one cannot lean
            // on what the first left behind.
            draw.RandomLevel(GameType.StackRoller, level + 1);
            draw.RandomLevel(GameType.StackRoller, level);
            Assert.Equal(road, draw.roadList);
            Assert.Equal(items.Select(i => i.name + i.distance), draw.itemList.Select(i => i.name + i.distance));

            Assert.Equal(["Road_1_line", "Road_1_line"], road.Take(2));
            Assert.InRange(road.Count(piece => piece.Contains("track")), 0, 3);
            string[] groups = [.. items.Select(i => i.name)];
            // Each group is held against the five after it: number 0 against 1 to 5, number 1
            // against 2 to 6. The three named here may come again sooner.
            for (int i = 0; i < groups.Length; i++)
                if (groups[i] is not ("ItemGroup_026" or "ItemGroup_027" or "ItemGroup_028")) Assert.DoesNotContain(groups[i], groups.Skip(i + 1).Take(5));
        }
    }

    [Fact]
    public void A_level_is_read_as_it_is_written()
    {
        // Blanks and line ends both part the pieces, and the line end at the close leaves an empty
        // last piece.
        Assert.Equal(["Road_1_line", "Road_8_track", "Road_2_left", ""], RoadLoadMgr.ReadRoad("Road_1_line Road_8_track\nRoad_2_left\n"));
        List<ItemData> items = RoadLoadMgr.ReadItems("ItemGroup_003 42.5 more\nItemGroup_004\nItemGroup_005 far");
        // Words after the distance are ignored, a line without a distance is left out, and a
        // distance that is no number becomes 0.
        Assert.Equal([("ItemGroup_003", 42.5f), ("ItemGroup_005", 0)], items.Select(i => (i.name, i.distance)));
        Assert.Equal("ItemGroup_003 42.5\nItemGroup_005 0", RoadLoadMgr.WriteItems(items));
    }

    [Fact]
    public void Stairs_multiply_the_coins_of_a_run()
    {
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        // Seven coins at three times their worth make the 21 below, and the win raises the grade
        // to 2.
        for (int i = 0; i < 7; i++) BattleCtrl.Instance.GetCoin();
        BattleCtrl.Instance.GameOver(true, 3);
        Assert.Equal(21, coins);
        Assert.Equal(2, GradeMgr.Instance.GetLv(GameType.StackRoller));
        // A new run hears nothing of the old one's end.
        scripts.Run("Native.Ostrel.Script.MiniGames.Reset(require('games').current)");
        // Two seconds, in which a report still under way from the old run would arrive.
        host.Step(120);
        Assert.Empty(told);
    }

    [Fact]
    public void The_games_own_card_tells_what_the_run_brought_and_leads_on()
    {
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        for (int i = 0; i < 4; i++) BattleCtrl.Instance.GetCoin();
        BattleCtrl.Instance.GameOver(true, 5);
        WindowMgr.Instance.OpenWindow<GameOverWindow>();
        // The card needs time to open: its button must have reached full size before it is
        // pressed.
        host.Step(50);
        var card = (End_StackRoller)GameOverWindow.Instance.curPanel;
        Assert.Equal(("Mission Complete", "5x", "20"), (card.txtTitle.text, card.txtRewardMul.text, card.txtCoin.text));
        Near(1, card.btnNext.transform.localScale.x);
        card.btnNext.onClick.Invoke();
        Assert.Equal(GameState.Main, GameStateMgr.Instance.curState);
        Assert.False(GameOverWindow.Instance.hasOpen);
    }

    [Theory, InlineData("Obstacle", "-½"), InlineData("Obstacle2", "-1"), InlineData("Add", "+1")]
    public void A_sign_tells_what_the_ladder_wins_or_loses(string tag, string text)
    {
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        var thing = new GameObject("thing") { tag = tag };
        // What adds to the ladder acts while it is touched, obstacles as the touch begins. The 61
        // calls come without a frame between them, and the sign for an obstacle still tells one
        // loss, not their sum.
        for (int i = 0; i <= 60; i++) player.HitAction(tag == "Add" ? TriggerState.Stay : TriggerState.Enter, "Wheel", thing);
        Assert.Equal(text, FindObject<LadderSign>().GetComponent<TextMesh>().text);
        DestroyNow(thing);
    }

    [Fact]
    public void The_winner_looks_at_the_player_until_the_next_run()
    {
        // No run has been rolled, so the place and distance at its end are filled in by hand
        // before the reward state begins.
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        (player.finalPos, player.curDis) = (player.transform.position, player.rewardDis);
        player.SwitchState(PlayerState.RewardTime);
        host.Step(60);
        Vector3 way = (Camera.main.transform.position - player.human.position) with { y = 0 };
        // Height is taken out above, so only the facing counts: 0.9 allows about 26 degrees to
        // either side, the 0.99 further down about 8.
        Assert.True(Vector3.Dot(player.human.forward, way.normalized) > 0.9f);
        BattleCtrl.Instance.Restart();
        host.Step(2);
        Assert.True(Vector3.Dot(player.human.forward, player.transform.forward) > 0.99f);
    }

    [Fact]
    public void A_chest_takes_a_key_and_its_gold_flies_to_the_counter()
    {
        Send.SendMsg(SendType.AddChestKey, false);
        WindowMgr.Instance.OpenWindow<ChestWindow>();
        host.Step(5);
        ChestItemView chest = ChestWindow.Instance.itemProxyList[4];
        Assert.Equal(9, ChestWindow.Instance.itemProxyList.Count);
        int gold = chest.goldNum;
        LevelRewardMgr.Instance.TryOpenChest(chest.ID, gold, chest.rt);
        host.Step(40);
        Assert.True(chest.imgGoldGO.activeInHierarchy);
        // One chest was opened and 2 keys are left, so there were 3 before.
        Assert.Equal(2, LevelRewardMgr.Instance.m_keyCount);
        Until("the gold", () => coins > 0, frames: 300);
        // The wait ends as soon as the counter moves; two more seconds let the whole sum arrive,
        // and show that no more comes.
        host.Step(120);
        Assert.Equal(gold, coins);
    }

    [Fact]
    public void A_gate_lights_up_when_the_ladder_rolls_through()
    {
        RoadCtrl.Instance.GetRoad(GameType.StackRoller).SpawnItem("Item_point01", 30);
        GameObject effect = FindObject<CheckPointProxy>().effect;
        Assert.False(effect.activeSelf);
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        Until("the light", () => effect.activeSelf, frames: 90);
    }

    [Fact]
    public void The_level_editor_writes_what_it_has_read()
    {
        var editor = new GameObject("editor").AddComponent<RoadLoad>();
        editor.level = "7";
        editor.LoadRoad();
        Assert.Equal(editor.levelList.Count, editor.roadList.Count);
        editor.SaveRoad();
        foreach (string kind in new[] { "Level", "Item" })
        {
            string written = File.ReadAllText(Path.Combine(Folders.data, "Resources", kind, "StackRoller", "Level_7.txt"));
            // Compared as whole text, so a changed blank or line end fails too.
            Assert.Equal(Util.GetChildControl<DataProxy>(StackLadderEnter.StackLadderEnter.Instance.poolGO, kind + "/StackRoller/Level_7").textAsset.text, written);
        }
        float length = editor.totalLength;
        editor.AddRoadLine(ObjectPool.Instance.GetPrefab("StackRoller/Roads/Road_1_line"), false);
        Assert.True(editor.totalLength > length);
        editor.RemoveRoadLine();
        Near(length, editor.totalLength);
        editor.m_model = RoadLoadModel.Random;
        editor.level = "30";
        editor.LoadRoad();
        Assert.NotEmpty(editor.itemInfoList);
        Assert.Equal(editor.levelList.Count, editor.roadList.Count);
        editor.Reset();
        DestroyNow(editor.gameObject);
    }

    [Fact]
    public void Coins_buy_blocks_and_wheels_with_their_riders()
    {
        StackRollerMgr.Instance.Upgrade(StackRollerUpgrade.Stick, true);
        Assert.Equal(3, ladder.stickCubeList.Count);
        // The purse is still empty, so the upgrade above took no coins; 3000 is asked for the next
        // one.
        Assert.Equal(3000, StackRollerMgr.Instance.GetCost(StackRollerUpgrade.Stick).Number);

        CurrencyMgr.Instance.AddCoin(GameType.StackRoller, 1999);
        SkinGroup skins = SkinMgr.Instance.GetSkinGroup(GameType.StackRoller, SkinType.Item);
        Assert.False(skins.CanBuy(SkinType.Item));
        // The last coin makes 2000, the price of the first draw. Buying leaves 0, and the next
        // draw costs 4000.
        CurrencyMgr.Instance.AddCoin(GameType.StackRoller, 1);
        MainPanel.Instance.OnBtnSkinClick();
        SkinPanel page = SkinWindow.Instance.panelDic[SkinType.Item];
        page.OnBuyClick();
        Assert.Equal(0, coins);
        // Three seconds let the draw run out; the page must stop on the very skin that was chosen.
        host.Step(60 * 3);
        Assert.False(page.inRandom);
        Assert.Equal(page.randomSkinID, page.curRandomID);
        Assert.Equal(page.randomSkinID, skins.GetUseSkin(SkinType.Item));
        Assert.Equal("StackRoller/RollerStick" + page.randomSkinID, ladder.name);
        Assert.Equal(4000, skins.GetCost(SkinType.Item));
        // After wheels that ride alone he is back. And the table may lose one that somebody wears.
        skins.SetUseSkin(SkinType.Item, StackLadderEnter.StackRollerPlayer.LonelyWheels);
        // No skin has the number -1, so the choice falls back to 3001.
        skins.SetUseSkin(SkinType.Item, -1);
        Assert.Equal(3001, skins.GetUseSkin(SkinType.Item));
        // The first step back still finds something open to leave; the second finds nothing and
        // says so.
        Assert.True(StackLadderEnter.StackLadderEnter.Instance.GoBack());
        Assert.False(StackLadderEnter.StackLadderEnter.Instance.GoBack());
    }

    [Fact]
    public void There_is_no_road_below_the_first()
    {
        // The constructor has already opened a level. It is left and its reports are cleared, so
        // that the single entry below can only come from level 0.
        Leave();
        told.Clear();
        scripts.Run("require('hub').play('stackladder', 0)");
        Until("the loss", () => told.Count > 0);
        Expect("There is no level 0");
        Assert.Equal(["False False 0"], told);
    }
}
