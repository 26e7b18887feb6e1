using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

namespace Games.Tests;

public class RovoviZuzeTests : ClientTest
{
    const string Game = "rovovizuze";

    static readonly Vector2 thumb = new(540, 420);

    static PlayerHeroComponent player => GameObject.FindWithTag("MainPlayer").GetComponent<PlayerHeroComponent>();
    static PlayerHeroComponent[] rivals => [.. FindObjects<PlayerAIComponent>()];

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    void Begin(int level)
    {
        Open(Game, level);
        Tap(thumb, after: 30);
    }

    /// <summary>Some bumps are bad luck, so there are three tries.</summary>
    [Theory, MemberData(nameof(Levels), 20)]
    public void Whoever_carries_and_builds_wins(int level)
    {
        string record = level == 1 ? Game + "-win" : null;
        Assert.Contains(Enumerable.Range(1, 3), seed => Play(Game, level, new BridgeRunner(seed).Touch, seed == 1 ? record : null, luck: seed) == true);
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 0, 1)]
    [InlineData(3, -1, 1)]
    [InlineData(6, 0, 1)]
    [InlineData(10, 1, 1)]
    [InlineData(15, 0, 1)]
    [InlineData(18, -1, 1)]
    public void Neither_idle_hands_nor_one_way_win(int level, int x, int y) =>
        Assert.False(Play(Game, level, frame => frame < 8 ? thumb : x == 0 && y == 0 ? null : thumb + new Vector2(x, y) * 100, level == 1 ? Game + "-loss" : null));
}
