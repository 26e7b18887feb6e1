using DrawBallWay;
using vusk;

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
        while (!Play(level, luck: tries)) Assert.True(++tries <= Tries, "lost every time");
    }

    bool Play(int level, int luck)
    {
        Chance.Seed(luck * 100 + level);
        scripts.Run("require('hub').play('drawballway', " + level + ")");
        Until("the level", () => LevelEnter.Instance != null && InGameUI.Instance != null && DrawBallWayEnter.Instance.State() == GAME_STATE.PLAYING);
        host.Step(5);
        var bot = new RoadBot(warned: 14);
        Transform ball = LevelEnter.Instance.GetComponentInChildren<DrawBallWay.Ball>(true).transform;
        // The first stroke begins under the ball.
        Input.Inject(new InputEvent(InputEvent.Kind.Press, Camera.main.WorldToScreenPoint(ball.position + 2.5f * Vector3.down)));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Move, bot.Next()));
        for (int frames = 0; frames < 60 * 90 && DrawBallWayEnter.Instance.State() == GAME_STATE.PLAYING; frames++)
        {
            host.Step();
            Input.Inject(new InputEvent(InputEvent.Kind.Move, bot.Next()));
        }
        bool isWon = LevelEnter.Instance.CheckIsFinish(ball.localPosition.x);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, Vector2.zero));
        scripts.Run("require('hub').back()");
        host.Step(3);
        return isWon;
    }
}
