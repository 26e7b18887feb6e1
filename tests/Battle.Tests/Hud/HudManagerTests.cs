/*
 * Tests what the manager does for its bars as a group: fitting them to tall screens, resetting
 * them for a replay, and finding the rows for buff icons. Bars hang below the manager and get
 * their values from SetData; InitializeAfterLoad then shows or hides them, and Reset returns them
 * to the values they began with.
 */
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.UI;

namespace Battle.Tests;

public class HudManagerTests : HudTest
{
    [Theory]
    [InlineData(false, 200)]
    [InlineData(true, 150)]
    public void On_high_screens_bars_move_outward_but_not_under_a_notch(bool notch, float upper)
    {
        manager.GetComponent<Canvas>().mode = CanvasMode.World;
        manager.GetComponent<CanvasScaler>().referenceSize = new Vector2(720, 1280);
        ((Rectangle)manager.transform).sizeDelta = new Vector2(720, 1480);
        BattleHud[] huds = [Hud<BattleHud>(Values(1)), Hud<BattleHud>(Values(1))];
        host.Step(1); // The stage has moved them once by itself.
        huds[0].transform.localPosition = new Vector3(0, 100);
        huds[1].transform.localPosition = Vector3.zero;
        // The hook is static, so it is cleared in the finally block to keep the setting from other
        // tests.
        UtilityTool.HasNotchScreen = () => notch;
        try { Assert.Equal(100, manager.MatchingScreen(), 3); }
        finally { UtilityTool.HasNotchScreen = null; }
        // The canvas is 1480 high against a reference of 1280, so half the difference, 100, is the
        // shift. The upper bar goes from 100 to 200, or with a notch only half as far, to 150. The
        // bar at 0 counts as a lower one and moves down by the full 100.
        Assert.Equal((upper, -100f), (huds[0].transform.localPosition.y, huds[1].transform.localPosition.y));
    }

    [Fact]
    public void A_replay_shows_bars_with_actors_and_leaves_those_that_are_told_to_stay()
    {
        // The bar without data stands for a place without an actor and is hidden on
        // initialization.
        BattleHud used = Hud<BattleHud>(Values(1000)), free = Hud<BattleHud>(null), kept = Hud<BattleHud>(Values(1000));
        host.Step(1);
        manager.InitializeAfterLoad();
        Assert.Equal((true, false), (used.gameObject.activeSelf, free.gameObject.activeSelf));
        used.AnimateHp(-300, 0, 0, 0);
        kept.AnimateHp(-300, 0, 0, 0);
        kept.SetIsSkipResetHud(true);
        free.SetIsSkipResetHud(true); // Its actor has left since.
        manager.Reset();
        Assert.Equal((1f, 0.7f), (used.hp_bar.fillAmount, kept.hp_bar.fillAmount));
    }

    [Fact]
    public void A_replay_begins_with_the_first_hit_points_and_without_buffs()
    {
        manager.style.buffIcons = new SpriteAssets();
        manager.style.buffIcons.OnEnable();
        manager.style.buffTemplate = new GameObject("Icon", typeof(Image));
        BattleHud hud = Hud<BattleHud>(Values(800));
        host.Step(1);
        manager.InitializeAfterLoad();
        // The second round shows that Reset does not work from values changed in the first: the
        // buff count must start at 1 again, and the maximum must be 1000 and not 2000.
        for (int showing = 0; showing < 2; showing++)
        {
            hud.AddBuff(new Role(null) { id = 3 }, 7, "burn");
            Assert.Equal(1, hud.buffs[3][7].count);
            hud.ModifyMaxHp(3, 2000);
            hud.ModifyHp(3, 500);
            // Both calls set the value rather than add to it: 500 / 2000 = 0.25.
            Assert.Equal(0.25f, hud.hp_bar.fillAmount);
            manager.Reset();
            Assert.Equal((0.8f, 1000d), (hud.hp_bar.fillAmount, hud.data.hp_max));
        }
    }

    [Fact]
    public void Icons_go_to_the_row_of_the_actors_position()
    {
        Transform rows = new GameObject("CanvasBuff").transform;
        foreach (string name in new[] { "row_3", "title", "row_11" }) new GameObject(name).transform.SetParent(rows, false);
        rows.SetParent(manager.transform.parent, false);
        var later = new GameObject("Later", typeof(Rectangle));
        later.transform.SetParent(manager.transform.parent, false);
        // The rows did not exist when the first manager woke, so a second one is added. It
        // collects them on waking, takes the key from the number in the name, and passes over
        // "title".
        Assert.Equal([3u, 11u], later.AddComponent<BattleHudManager>().buffListDict.Keys);
    }
}
