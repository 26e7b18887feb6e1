using BokraXueRen;

namespace Games.Tests;

/// <summary>The snowman who bowls with his enemies.</summary>
public class BokraXueRenTests : ClientTest
{
    const string Game = "bokraxueren";

    [Theory, MemberData(nameof(Levels), 16)]
    public void Who_shoots_and_kicks_wins(int level)
    {
        // Nobody needs to win the late ones at once.
        const int tries = 8;
        Assert.True(level == 1 ? Play(Game, level, new SnowBowler().Touch, "bokraxueren-win") : Enumerable.Range(1, tries).Any(seed => Play(Game, level, new SnowBowler(seed).Touch) == true));
    }

    static readonly Vector2 right = new(400, 150), jump = new(680, 150), shoot = new(930, 150);

    [Theory, MemberData(nameof(Levels), 16)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        if (level == 1) Assert.False(Play(Game, level, _ => null, "bokraxueren-loss"));
        Assert.NotEqual(true, Play(Game, level, _ => null, seconds: 90));
        Assert.NotEqual(true, Play(Game, level, _ => new Fingers(shoot), seconds: 90));
        Assert.NotEqual(true, Play(Game, level, _ => new Fingers(right, shoot), seconds: 90));
        Assert.NotEqual(true, Play(Game, level, frame => new Fingers(shoot, frame % 50 < 10 ? jump : null), seconds: 90));
    }
}
