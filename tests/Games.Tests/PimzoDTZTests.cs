using vuskPimzoDTZEnter;

namespace Games.Tests;

/// <summary>The wall that monsters march on.</summary>
public class PimzoDTZTests : ClientTest
{
    const string Game = "pimzodtz";

    [Theory, MemberData(nameof(Levels), 12)]
    public void Who_hires_aims_and_throws_wins(int level) => Assert.True(Play(Game, level, new WallDefender(hand, host).Move, level == 2 ? "pimzodtz-win" : null, seconds: 300));

    [Theory, MemberData(nameof(Levels), 12)]
    public void Neither_idle_hands_nor_one_kind_of_move_win(int level)
    {
        Assert.NotEqual(true, Play(Game, level, _ => null, level == 2 ? "pimzodtz-loss" : null, seconds: 200));
        Assert.NotEqual(true, Play(Game, level, () => new WallDefender(hand, host).Throw(-2), seconds: 200));
        // The crossbow alone is too little, however well it is aimed, and so are archers alone.
        Assert.NotEqual(true, Play(Game, level, new WallDefender(hand, host) { hires = false, throws = false, boosts = false }.Move, seconds: 200));
        Assert.NotEqual(true, Play(Game, level, new WallDefender(hand, host) { aims = false, throws = false, boosts = false }.Move, seconds: 200));
    }
}
