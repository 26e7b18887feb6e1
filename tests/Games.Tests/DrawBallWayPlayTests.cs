using DrawBallWay;

namespace Games.Tests;

/// <summary>Obstacles stand where chance puts them: a player with foresight still gets through every level.</summary>
public class DrawBallWayPlayTests : ClientTest
{
    const int Tries = 3;

    [Theory]
    [MemberData(nameof(Levels), 16)]
    public void A_level_can_be_won(int level)
    {
        int tries = 1;
        while (!IsWon(level, luck: tries)) Assert.True(++tries <= Tries, "lost every time");
    }

    bool IsWon(int level, int luck)
    {
        const int start = 6;
        RoadBot bot = null;
        // The first stroke begins under the ball.
        Vector2 Begin()
        {
            bot = new RoadBot(warned: 14);
            return Camera.main.WorldToScreenPoint(LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>(true).transform.position + 2.5f * Vector3.down);
        }
        return Play("drawballway", level, frame => frame < start ? null : frame == start ? Begin() : bot.Next(), luck: luck, seconds: 90) == true;
    }
}
