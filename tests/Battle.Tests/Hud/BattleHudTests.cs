/*
 * Tests the bar of a single actor: hit points with a trailing loss bar, shield, energy, the
 * low-health blinking and buff icons. A test builds its bar through Hud, steps a frame so that the
 * components have started, and calls InitializeAfterLoad on the manager before it changes values.
 * Changes go in as differences through the Animate methods, and the fill, size or material of the
 * images is read back. Time is counted in frames, 60 to the second.
 */
using Ostrel.Battle;
using Ostrel.UI;

namespace Battle.Tests;

public class BattleHudTests : HudTest
{
    /// <summary>The trailing bar waits half a second, then it follows.</summary>
    [Fact]
    public void A_blow_shows_at_once_and_its_loss_later_also_after_a_revival()
    {
        var hud = Hud<BattleHud>(Values(1000));
        host.Step(1);
        manager.InitializeAfterLoad();
        hud.AnimateHp(-400, 0, 0, 400);
        // 20 frames are a third of a second, less than the wait, so only the front bar has moved.
        host.Step(20);
        Assert.Equal((0.6f, 1f), (hud.hp_bar.fillAmount, hud.hp_di.fillAmount));

        // Dead while the loss still waits to be shown.
        var role = new Role(null) { node = new GameObject("Node").AddComponent<BattleActorNode>() };
        // The notifications are given the role, not the bar; this link leads from one to the
        // other.
        role.node.Hud = hud;
        manager.NotifyDead(role);
        host.Step(60);
        manager.NotifyRevive(role);
        // The wait of 0.5 s and a fall of 0.4 at one length a second take 54 frames, so 120 are
        // ample.
        host.Step(120);
        Assert.Equal(0.6f, hud.hp_di.fillAmount);

        // Replayed while the loss waits: the next one waits as long.
        hud.AnimateHp(-100, 0, 0, 100);
        host.Step(20);
        // Between the first blow and the check lie 40 frames, more than the wait. The bar is still
        // full only if Reset also restarts the waiting time.
        manager.Reset();
        hud.AnimateHp(-100, 0, 0, 100);
        host.Step(20);
        Assert.Equal(1f, hud.hp_di.fillAmount);
    }

    /// <summary>
    /// 4 of 1000 would be 0.004 but is raised to 0.01, while an actor with nothing left shows 0.
    /// With isLargeHp the change counts in thousandths: 100 - 12.345 = 87.655, a share of 0.87655.
    /// A maximum of zero must give 0 and not a failed division.
    /// </summary>
    [Theory]
    [InlineData(1000, false, -996, 0.01f)] // Alive: something shows.
    [InlineData(1000, false, -1000, 0f)]
    [InlineData(100, true, -12345, 0.87655f)]
    [InlineData(0, false, -5, 0f)] // Nobody told its values.
    public void The_bar_shows_the_share_that_is_left(double max, bool isLargeHp, long delta, float share)
    {
        BattleHudData data = Values(max, max);
        data.isLargeHp = isLargeHp;
        var hud = Hud<BattleHud>(data);
        host.Step(1);
        manager.InitializeAfterLoad();
        hud.AnimateHp(delta, 0, 0, 0);
        Assert.Equal(share, hud.hp_bar.fillAmount, 5);
    }

    [Fact]
    public void Sized_bars_move_a_full_length_at_their_speed()
    {
        // In this direction the bars change their width instead of their fill. The trailing bar
        // starts without the half-second wait: 15 frames at one length a second take 25 off its
        // 100.
        manager.style.direction = BattleHudStyle.Direction.Horizontal;
        var hud = Hud<BattleHud>(Values(1000));
        host.Step(1);
        manager.InitializeAfterLoad();
        hud.AnimateHp(-500, 0, 0, 500);
        host.Step(15);
        Assert.Equal(50, hud.hp_bar.rectangle.rect.width);
        Assert.Equal(75, hud.hp_di.rectangle.rect.width, 0);
    }

    [Fact]
    public void A_shield_that_does_not_fit_lies_over_the_hit_points()
    {
        var hud = Hud<BattleHud>(Values(900));
        hud.sp_bar = Bar(hud, "shield");
        hud.sp_bar.fillAmount = 0;
        host.Step(1);
        manager.InitializeAfterLoad();
        Assert.False(hud.sp_bar.gameObject.activeSelf);
        hud.AnimateSp(300);
        host.Step(120);
        // 900 hit points and a shield of 300 exceed the maximum of 1000. The shield then fills
        // from the opposite end and becomes the last sibling, which is drawn on top.
        Assert.Equal((1, hud.transform.childCount - 1), (hud.sp_bar.fillOrigin, hud.sp_bar.transform.siblingIndex));
        Assert.Equal(0.3f, hud.sp_bar.fillAmount, 5);
    }

    [Fact]
    public void Full_energy_is_told_once_until_it_was_spent()
    {
        manager.style.mpEffect = new GameObject("Full");
        int told = 0;
        BattleEvent.OnBattleMpMaxCallback = _ => told++;
        try
        {
            var hud = Hud<BattleHud>(Values(1000));
            host.Step(1);
            manager.InitializeAfterLoad();
            // Starting at 20 of 100, the values reach 100 (told), stay full (not told), drop to
            // 50, and fill up again (told).
            foreach (int change in new[] { 80, 10, -50, 60 }) hud.AnimateMp(change);
            Assert.Equal(2, told);
            GameObject shown = hud.effect;
            hud.Clear();
            host.Step(1);
            // The effect object must be destroyed as well as forgotten; the step before allows for
            // destruction at the end of the frame.
            Assert.True(shown == null && hud.effect == null);
        }
        finally { BattleEvent.OnBattleMpMaxCallback = null; }
    }

    [Fact]
    public void Blinking_leaves_materials_of_the_template_alone()
    {
        manager.style.enableHpWarningBlink = true;
        var warning = new Material("Interface");
        var hud = Hud<BattleHud>(Values(1000));
        Material before = hud.hp_bar.material;
        // The first entry brings its own material, which is used as it is. The second has none, so
        // it blinks with a copy that the bar owns and has to destroy.
        hud.hpBlinkGraphics.Add(new() { showModel = BattleHud.ShowModel.Always, graphic = hud.hp_bar, material = warning });
        hud.hpBlinkGraphics.Add(new() { showModel = BattleHud.ShowModel.Trigger, graphic = hud.mp_bg });
        host.Step(1);
        manager.InitializeAfterLoad();
        hud.AnimateHp(-800, 0, 0, 0);
        Assert.True(hud.hp_bar.material == warning && warning.IsKeywordEnabled("UI_BLINK"));
        Material copy = hud.mp_bg.material;
        Assert.True(copy != before);
        hud.AnimateHp(800, 0, 0, 0);
        // Back at full health the Always graphic gets its former material again, and the Trigger
        // graphic is hidden altogether.
        Assert.True(hud.hp_bar.material == before && !hud.mp_bg.gameObject.activeSelf);
        hud.AnimateHp(-800, 0, 0, 0);
        hud.Clear();
        host.Step(1);
        Assert.True(warning != null && copy == null && hud.hp_bar.material == before);
    }

    [Fact]
    public void One_icon_counts_a_buff_that_came_again()
    {
        manager.style.buffIcons = new SpriteAssets();
        manager.style.buffIcons.OnEnable();
        manager.style.buffTemplate = new GameObject("Icon", typeof(Image), typeof(Label));
        var hud = Hud<BattleHud>(Values(1000));
        host.Step(1);
        var role = new Role(null) { id = 3, position = 4 };
        for (int i = 0; i < 3; i++) hud.AddBuff(role, 7, "burn");
        (GameObject icon, int count) = hud.buffs[3][7];
        Assert.Equal((3, "3", true), (count, icon.GetComponent<Label>().text, icon.GetComponent<Label>().enabled));
        hud.RemoveBuff(3, 7);
        hud.RemoveBuff(3, 7);
        Assert.False(icon.GetComponent<Label>().enabled);
        hud.RemoveBuff(3, 7);
        // A fourth removal after three additions finds nothing left and must do no harm.
        hud.RemoveBuff(3, 7);
        Assert.Empty(hud.buffs[3]);

        hud.AddBuffArray(role, 7, "burn");
        hud.AddBuffArray(role, 7, "stun");
        hud.RemoveBuffArray(3, 7, "burn");
        // buffsArray is keyed by buff id and then by icon name, so icons of the same buff are
        // removed one by one.
        Assert.Equal(["stun"], hud.buffsArray[7].Keys);

        // A stage may have rows of its own for icons, by position.
        Transform row = new GameObject("row_4").transform;
        manager.buffListDict = new() { [4] = row };
        hud.AddBuff(role, 8, "burn");
        Assert.Equal(row, hud.buffs[3][8].icon.transform.parent);
    }
}
