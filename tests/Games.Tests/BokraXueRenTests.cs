using BokraXueRen;

namespace Games.Tests;

/// <summary>The snowman who bowls with his enemies.</summary>
public class BokraXueRenTests : ClientTest
{
    const string Game = "bokraxueren";

    [Theory, MemberData(nameof(Levels), 16)]
    public void Who_shoots_and_kicks_wins(int level)
    {
        bool? isWon = Play(Game, level, new SnowBowler().Touch, level == 1 ? "bokraxueren-win" : null);
        Assert.True(isWon, (isWon is null ? "goes on" : "lost") + " after " + Clock.time + " s with " + BokraXueRenGame.Instance.m_enemys.Count + " left");
    }
}
