/*
 * Checks the coloured tiles shown in place of pictures that can't be had. The first test asks
 * StandIn directly, the second loads a prefab whose references lead to one missing and one damaged
 * picture.
 */
namespace Engine.Tests.Shapes;

public class StandInTests : Testing.EngineTest
{
    [Fact]
    public void A_missing_picture_is_a_tile_of_its_own_with_one_warning()
    {
        // Asking twice for one path must give the same sprite and no second warning.
        Sprite boss = StandIn.Sprite("game/boss.png"), again = StandIn.Sprite("game/boss.png"), hero = StandIn.Sprite("game/hero.png");
        Assert.Same(boss, again);
        Assert.Equal(["There is no picture 'game/boss.png'; a coloured tile stands in for it", "There is no picture 'game/hero.png'; a coloured tile stands in for it"], warnings);
        var tile = (Picture)boss.texture;
        // The tile is clear at its corner and solid further in.
        Assert.Equal((0, 1), (tile.GetPixel(0, 0).a, tile.GetPixel(20, 64).a));
        // The tile's colour depends on the path, so two missing pictures can be told apart.
        Assert.NotEqual(tile.GetPixel(20, 64), ((Picture)hero.texture).GetPixel(20, 64));
    }

    [Fact]
    public void References_to_missing_and_damaged_pictures_show_tiles_too()
    {
        var component = new ContentNode();
        component.Add("type", new ContentNode { text = "SpriteRenderer" });
        component.Add("sprite", new ContentNode { text = "game/none.png" });
        var damaged = new ContentNode();
        damaged.Add("type", new ContentNode { text = "SpriteRenderer" });
        // The part behind the $ names a sprite within the picture.
        damaged.Add("sprite", new ContentNode { text = "game/cut.png$eye" });
        var components = new ContentNode();
        components.Add(null, component);
        components.Add(null, damaged);
        var tree = new ContentNode();
        tree.Add("components", components);
        // cut.png is in the bundle, but its three bytes are no picture; none.png is not packed at
        // all.
        Bundle bundle = Bundle.Open(BundleFormat.Write([new PackedAsset { path = "game/a.prefab", name = "a", node = tree }, new PackedAsset { path = "game/cut.png", name = "cut", bytes = [1, 2, 3] }]));
        var shown = bundle.Load<GameObject>("a").GetComponents<SpriteRenderer>();
        Assert.Equal(["none", "eye"], System.Linq.Enumerable.Select(shown, s => s.sprite.name));
        // Only the missing picture may appear among the warnings; the damaged one is reported
        // apart from them.
        Assert.Equal("game/a.prefab: there is no picture 'game/none.png'; a coloured tile stands in for it", Assert.Single(warnings));
        Expect("game/cut.png: the picture is damaged");
    }
}
