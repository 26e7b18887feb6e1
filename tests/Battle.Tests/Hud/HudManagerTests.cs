using Ostrel.Base;
using Ostrel.Battle;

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
        UtilityTool.HasNotchScreen = () => notch;
        try { Assert.Equal(100, manager.MatchingScreen(), 3); }
        finally { UtilityTool.HasNotchScreen = null; }
        Assert.Equal((upper, -100f), (huds[0].transform.localPosition.y, huds[1].transform.localPosition.y));
    }

    [Fact]
    public void A_replay_shows_bars_with_actors_and_leaves_those_that_are_told_to_stay()
    {
        BattleHud used = Hud<BattleHud>(Values(1000)), free = Hud<BattleHud>(null), kept = Hud<BattleHud>(Values(1000));
        host.Step(1);
        manager.InitializeAfterLoad();
        Assert.Equal((true, false), (used.gameObject.activeSelf, free.gameObject.activeSelf));
        used.AnimateHp(-300, 0, 0, 0);
        kept.AnimateHp(-300, 0, 0, 0);
        kept.SetIsSkipResetHud(true);
        manager.Reset();
        Assert.Equal((1f, 0.7f), (used.hp_bar.fillAmount, kept.hp_bar.fillAmount));
    }

    [Fact]
    public void Icons_go_to_the_row_of_the_actors_position()
    {
        Transform rows = new GameObject("CanvasBuff").transform;
        foreach (string name in new[] { "row_3", "title", "row_11" }) new GameObject(name).transform.SetParent(rows, false);
        rows.SetParent(manager.transform.parent, false);
        var later = new GameObject("Later", typeof(Rectangle));
        later.transform.SetParent(manager.transform.parent, false);
        Assert.Equal([3u, 11u], later.AddComponent<BattleHudManager>().buffListDict.Keys);
    }
}
