using RiveraDazo.Kits.Teleport;

namespace Games.Tests;

/// <summary>Both games whose hero follows his weapon: the sunny town and the woods at dusk.</summary>
public class TeleportTests : ClientTest
{
    const string Town = "duziravodidedi", Dusk = "vuskshadowpuncture";

    /// <summary>Nobody loses level 1.</summary>
    const int Recorded = 3;

    bool Wins(string game, int level) =>
        Enumerable.Range(2, 3).Any(luck => Play(game, level, new KnifeJumper(luck).Touch, record: level == Recorded && luck == 2 ? game + "-win" : null, seconds: 90) == true);

    [Theory]
    [MemberData(nameof(Levels), 15)]
    public void Who_throws_and_follows_wins_the_town_within_three_tries(int level) => Assert.True(Wins(Town, level));

    [Theory]
    [MemberData(nameof(Levels), 12)]
    public void Who_throws_and_follows_wins_the_woods_within_three_tries(int level) => Assert.True(Wins(Dusk, level));

    /// <summary>The same throw again and again, in each of eight directions.</summary>
    static Func<int, Fingers> Always(int eighth) => frame =>
    {
        (float sin, float cos) = MathF.SinCos(eighth * MathF.PI / 4);
        return frame % 55 < 45 || frame < 30 ? null : new Vector2(540, 900) + new Vector2(sin, cos) * (frame % 55 - 45) * 32;
    };

    [Theory]
    [InlineData(Town, 1)]
    [InlineData(Town, 2)]
    [InlineData(Town, 4)]
    [InlineData(Town, 9)]
    [InlineData(Town, 14)]
    [InlineData(Dusk, 1)]
    [InlineData(Dusk, 3)]
    [InlineData(Dusk, 6)]
    [InlineData(Dusk, 8)]
    public void Neither_idle_hands_nor_one_throw_again_and_again_win(string game, int level)
    {
        Assert.NotEqual(true, Play(game, level, _ => null, seconds: 20));
        Assert.DoesNotContain(Enumerable.Range(0, 8), eighth => Play(game, level, Always(eighth), seconds: 25) == true);
    }

    [Theory]
    [InlineData(Town, 130, 260)]
    [InlineData(Dusk, -70, 170)]
    public void Who_hangs_about_before_throwers_loses(string game, int right, int up) => Assert.False(Play(game, Recorded, frame => frame switch
    {
        < 30 or > 40 and < 80 => null,
        <= 40 => new Vector2(540, 900) + new Vector2(right, up) * ((frame - 30) / 10f),
        _ => new Vector2(540, 900),
    }, record: game + "-loss"));
}
