using vusk;

namespace Games.Tests;

public class ArmyShooterTests : ClientTest
{
    double fallen => (double)scripts.Run("return require('games').current.reached")[0];

    [Fact]
    public void Archers_shoot_only_at_whom_they_are_led_to()
    {
        scripts.Run("require('hub').play('armyshooter', 1)");
        Until("the clearing", () => (GAME_STATE)(double)scripts.Run("return require('games').state()")[0] == GAME_STATE.PLAYING, frameSeconds: 0);
        host.Step(200);
        Assert.Equal(0, fallen);
        Input.Inject(new InputEvent(InputEvent.Kind.Press, new Vector2(540, 500)));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Move, new Vector2(780, 500)));
        host.Step(90);
        Assert.NotEqual(0, fallen);
    }
}
