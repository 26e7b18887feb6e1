namespace Engine.Tests.Shapes;

public class StandInTests : Testing.EngineTest
{
    [Fact]
    public void A_missing_picture_is_a_tile_of_its_own_with_one_warning()
    {
        Sprite boss = StandIn.Sprite("game/boss.png"), again = StandIn.Sprite("game/boss.png"), hero = StandIn.Sprite("game/hero.png");
        Assert.Same(boss, again);
        Assert.Equal(["there is no picture 'game/boss.png'; a coloured tile stands in for it", "there is no picture 'game/hero.png'; a coloured tile stands in for it"], warnings);
        var tile = (Picture)boss.texture;
        Assert.Equal((0, 1), (tile.GetPixel(0, 0).a, tile.GetPixel(20, 64).a));
        Assert.NotEqual(tile.GetPixel(20, 64), ((Picture)hero.texture).GetPixel(20, 64));
    }
}
