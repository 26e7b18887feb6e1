/*
 * Tests the boss bar, which spreads hit points over several layers or, with segments, counts the
 * damage done. Boss builds a bar with four layers but only three pairs of images, so the images
 * are shared among the layers. The target fields hold where the bar has to end, and the current
 * fields follow them frame by frame.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public class BossHudTests : HudTest
{
    BattleHudBoss Boss(BattleHudData data)
    {
        data.layerCount = 4;
        var hud = Hud<BattleHudBoss>(data);
        for (int i = 0; i < 3; i++)
        {
            hud.bar.Add(Bar(hud, "hp" + i));
            hud.bar_di.Add(Bar(hud, "lost" + i));
        }
        hud.layerText = new GameObject("layers", typeof(Rectangle)).AddComponent<Label>();
        hud.layerText.transform.SetParent(hud.transform, false);
        // The label sits inside a plate, so the tests ask for activeInHierarchy, which also
        // notices a hidden parent.
        hud.level = Bar(Bar(hud, "plate")).gameObject.AddComponent<Label>();
        hud.layerText.transform.SetAsLastSibling();
        host.Step(1);
        manager.InitializeAfterLoad();
        return hud;
    }

    /// <summary>
    /// Each layer holds 1000 / 4 = 250. With 510 left, two layers are full and 10 / 250 = 0.04
    /// remains in layer 2; the label counts from one, hence x3.
    /// </summary>
    [Theory]
    [InlineData(500, 1, 1f, "x2")] // An empty layer shows as the full one below.
    [InlineData(510, 2, 0.04f, "x3")]
    [InlineData(0, 0, 0f, "x1")]
    public void Layers_empty_one_after_the_other(double hp, int layer, float percent, string label)
    {
        BattleHudBoss hud = Boss(Values(hp));
        Assert.Equal((layer, label), (hud.targetLayer, hud.layerText.text));
        Assert.Equal(percent, hud.targetPercent, 5);
    }

    [Fact]
    public void The_loss_runs_down_through_the_layers_in_bounded_time()
    {
        BattleHudBoss hud = Boss(Values(1000));
        hud.AnimateHp(-300, 0, 0, 300);
        // 700 left is 2.8 layers: layer 2 at 0.8. The loss of 1.2 layers is done after 62 frames,
        // where one layer a second would need 72.
        Assert.Equal((2, 3), (hud.targetLayer, hud.currentLayer));
        host.Step(30);
        Assert.Equal(3, hud.currentLayer);
        host.Step(32);
        Assert.Equal((2, hud.targetPercent), (hud.currentLayer, hud.currentPercent));
        // Later siblings cover earlier ones: the current layer must lie over the one below it,
        // each front bar over its loss bar, and the label over all of them.
        Assert.Equal(["lost1", "hp1", "lost2", "hp2", "layers"], Enumerable.Range(hud.transform.childCount - 5, 5).Select(i => hud.transform.GetChild(i).name));
        hud.AnimateHp(0, 0, 0, 0);
        hud.AnimateMp(0);
        host.Step(5);
        Assert.Equal(0.8f, hud.currentPercent, 5);
        Assert.Equal(0.2f, hud.mp_bar.fillAmount, 5);
    }

    /// <summary>
    /// Damage of 150 lies in the segment from 100 to 300, so (150 - 100) / 200 = 0.25. In the last
    /// segment the bar stays full.
    /// </summary>
    [Theory]
    [InlineData(50, 0, 0.5f, "")]
    [InlineData(150, 1, 0.25f, "x1")]
    [InlineData(400, 2, 1f, "x2")]
    public void With_segments_the_damage_is_counted(long damage, int layer, float percent, string label)
    {
        BattleHudData data = Values(1000);
        data.bossHpData.isBoss = true;
        foreach ((int from, int to) in new[] { (0, 100), (100, 300), (300, 600) }) data.bossHpData.AddData(new BossHpData(from, to));
        double told = 0;
        BattleEvent.OnBattleBossHpChange = (_, hp, _) => told = hp;
        try
        {
            BattleHudBoss hud = Boss(data);
            hud.AnimateHp(-damage, 0, 0, damage);
            Assert.Equal((layer, percent, label, damage), (hud.targetLayer, hud.targetPercent, hud.layerText.text, told));

            // The stage's next boss has no segments.
            Assert.False(hud.level.gameObject.activeInHierarchy);
            hud.SetData(Values(1000));
            // Values leaves layerCount unset, so the new data needs it before Reset lays out the
            // layers.
            hud.data.layerCount = 4;
            manager.Reset();
            Assert.True(hud.level.gameObject.activeInHierarchy);
        }
        finally { BattleEvent.OnBattleBossHpChange = null; }
    }
}
