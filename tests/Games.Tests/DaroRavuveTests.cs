using vuskDaroRavuve.Scripts;

namespace Games.Tests;

/// <summary>Farm race: all stalks must be cut before the time is up.</summary>
public class DaroRavuveTests : ClientTest
{
    const string Game = "daroravuve";

    static StepCtrl field => LevelManager.Instance.currentStep;

    [Theory, MemberData(nameof(Levels), 12)]
    public void Every_level_can_be_won(int level)
    {
        var farmer = new FarmHand();
        Assert.True(Play(Game, level, frame => farmer.Touch(frame), record: level == 1 ? "daroravuve-win" : null));
    }

    void Begin(int level)
    {
        Open(Game, level);
        Until("the race", () => field != null && field.isGameStart, frameSeconds: 1 / 60.0);
    }

    [Fact]
    public void A_fever_begins_anew_and_a_stone_ends_it()
    {
        Begin(1);
        Player player = field.player;
        Transform bar = player.myScissorShelf.transform;
        float wide = bar.localScale.x;
        player.ToSpeedUp();
        host.Step(30);
        Assert.Equal((true, wide * 1.8f), (player.isSpeedUp, bar.localScale.x));
        host.Step(14 * 60);
        player.ToSpeedUp();
        host.Step(14 * 60);
        Assert.True(player.isSpeedUp);

        // Two stones stop the machine, and do not drive it backwards.
        player.OnSpeedDownBuff(0.7f, 1);
        player.OnSpeedDownBuff(0.7f, 1);
        Assert.Equal((0f, 1.4f), (player.speedUpBuff, player.speedDownBuff));
        player.moveCtrl.Move(Vector3.forward);
        Assert.Equal(0, player.moveCtrl.myRigidbody.velocity.magnitude);
        host.Step(70);
        Assert.Equal((false, 0f, wide), (player.isSpeedUp, player.speedDownBuff, bar.localScale.x));
    }
}
