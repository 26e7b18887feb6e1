/*
 * Checks what MiniGames.GoBack answers: true when it found something to end inside the game, false
 * when nothing there was left for it. Both tests open a game and click its pause or settings
 * button by an event sent straight to the object, without a touch on the screen.
 */
using Ostrel.Script;

namespace Games.Tests;

public class BackKeyTests : ClientTest
{
    [Theory]
    [InlineData("dadorevuvuraz", "Pause")]
    [InlineData("dovoridozezori", "StopBtn")]
    [InlineData("goodminer", "Settings")]
    [InlineData("pimzodtz", "Pause")]
    [InlineData("pimzozuma", "pause")]
    [InlineData("zoravurezororu", "Pause")]
    public void It_ends_a_pause_before_it_leaves_the_game(string game, string button)
    {
        Open(game, level: 3);
        Button pause = null;
        Until("the button", () => (pause = FindObjects<Button>().FirstOrDefault(one => one.name == button)) != null);
        host.Step(60);
        EventSystem.Send(pause.gameObject, Callback.OnPointerClick, new PointerEvent());
        host.Step(60);
        Assert.True(MiniGames.GoBack());
        host.Step(120);
        // Time runs again, and a second call finds nothing more to end.
        Assert.Equal((1f, false), (Clock.timeScale, MiniGames.GoBack()));
    }

    [Fact]
    public void It_leaves_what_the_card_covers()
    {
        Open("goodminer", level: 3);
        EventSystem.Send(FindObjects<Button>().First(one => one.name == "Settings").gameObject, Callback.OnPointerClick, new PointerEvent());
        host.Step(30);
        // The settings are still open here, yet the failure comes first and GoBack answers false.
        MiniGames.Fail(MiniGames.current);
        Assert.False(MiniGames.GoBack());
    }
}
