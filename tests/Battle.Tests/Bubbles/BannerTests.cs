/*
 * Tests the banners that name a skill when an actor uses it. The constructor gives the manager its
 * prefabs and ribbons and stores skill details with the player, under the caster's id.
 * ShowSkillInfo looks those details up and builds a banner, which removes itself after a while.
 * Tests step the host to see it appear, be replaced or vanish.
 */
using Engine;
using Ostrel.Battle;
using Ostrel.UI;

namespace Battle.Tests.Bubbles;

public class BannerTests : StageTest
{
    readonly BattleOutsideSkillManager manager;

    public BannerTests()
    {
        var screen = new GameObject("Banners", typeof(Canvas));
        screen.transform.SetParent(hub.transform, false);
        manager = hub.outsideManager = screen.AddComponent<BattleOutsideSkillManager>();
        manager.hub = hub;
        manager.skillNamePrefabs = Load<PrefabAssets>("art/battle/banners/banners.asset");
        manager.backgrounds = Load<SpriteAssets>("art/battle/banners/ribbons.asset");
        Color[] colors = [Color.black, Color.white, Color.red];
        player.InsertSkillDetail(1, "Storm", colors, "ribbon");
        // Caster 1 has two entries, and the banner test expects the first, "Storm". The order of
        // insertion therefore matters.
        player.InsertSkillDetail(1, "Other", colors, "");
        player.InsertSkillDetail(2, "Quake", colors, "");
    }

    /// <summary>
    /// Looks the banners up anew each time and skips those on inactive objects.
    /// </summary>
    BattleSkillName[] Shown => manager.GetComponentsInChildren<BattleSkillName>();

    [Fact]
    public void ABannerNamesTheSkillAndGoes()
    {
        manager.ShowSkillInfo(1, "");
        // After 20 frames the banner has faded in, and after 80 more it must be gone. The
        // tolerance allows for an animation that has not quite settled.
        host.Step(20);
        BattleSkillName banner = Assert.Single(Shown);
        Assert.Equal("Storm", banner.text_NameTmp.text);
        Assert.Equal("ribbon", banner.img_Background.sprite.name);
        Assert.Equal(1, banner.bg_Alpha.alpha, 0.05);
        host.Step(80);
        Assert.Empty(Shown);
    }

    [Fact]
    public void OrdinaryCastersOfTheUpperSideGetTheirOwnKind()
    {
        manager.ShowSkillInfo(2, "skillinfo_boss");
        // Actor 2 stands on the upper side and is no boss, so the requested boss banner is
        // exchanged for the follower kind.
        Assert.StartsWith("skillinfo_follow", Assert.Single(Shown).name);
        // As a boss the same actor now gets the kind that was asked for.
        player.GetRole(2, true).isBoss = true;
        manager.ShowSkillInfo(2, "skillinfo_boss");
        host.Step(1);
        Assert.StartsWith("skillinfo_boss", Assert.Single(Shown).name); // The first one is not left behind.
    }

    [Fact]
    public void ABannerUnderHiddenBarsHoldsNobodyUp()
    {
        manager.smallSkillConnect2RoleHud = true;
        Node(1).Hud = new GameObject("Bars", typeof(Rectangle)).AddComponent<BattleHud>();
        Node(1).Hud.enabled = false; // It has no bars here.
        Node(1).Hud.transform.SetParent(manager.transform, false);
        manager.ShowSkillInfo(1, "");
        host.Step(5);
        BattleSkillName banner = Assert.Single(Shown);
        // With the switch on, the banner hangs under the caster's bars instead of the manager and
        // so shares their fate.
        Assert.Equal(Node(1).Hud.transform, banner.transform.parent);
        Node(1).Hud.gameObject.SetActive(false); // The caster falls.
        host.Step(2);
        Assert.True(banner == null);
        manager.ShowSkillInfo(1, "");
        host.Step(1);
        // Passing true includes inactive objects, so a banner created invisibly under the hidden
        // bars would be found.
        Assert.Empty(manager.GetComponentsInChildren<BattleSkillName>(true));
    }

    [Fact]
    public void WithoutDataThereIsAnError()
    {
        manager.ShowSkillInfo(2, "");
        // Clearing the cache also takes away the banner requested a moment ago.
        manager.ClearAllSkillInfoCache();
        host.Step(1);
        Assert.Empty(Shown);
        player.RegisterActor(3, 1, "model");
        manager.ShowSkillInfo(3, "");
        player.hub = null; // Put away while its stage is still loading.
        player.ClearBattle();
        // Actor 1 is registered afresh after the battle was cleared. The error for it shows that
        // its old skills were dropped even without a hub.
        player.RegisterActor(1, 1, "model");
        manager.ShowSkillInfo(1, "");
        // The errors must come in this order, 3 before 1, and none for actor 2, which had its
        // data.
        Assert.Equal(new[] { 3, 1 }.Select(id => "[SkillNameInfo] Can't find id=" + id + " cache SkillInfo, skill name showen failed!"), errors);
        errors.Clear();
    }
}
