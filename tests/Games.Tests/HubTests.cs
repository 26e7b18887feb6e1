using vusk;

namespace Games.Tests;

public class HubTests : ClientTest
{
    static T Shown<T>(string text) where T : Component => FindObjects<Label>().Single(label => label.text == text).GetComponentInParent<T>();

    void Touch(Component shown)
    {
        Vector2 at = shown.transform.position;
        Input.Inject(new InputEvent(InputEvent.Kind.Press, at));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, at));
        host.Step(2);
    }

    [Fact]
    public void Many_levels_scroll_from_the_next_one_to_win_and_the_wall_stays_in_its_place()
    {
        for (int level = 1; level <= 30; level++) Preferences.SetInt("won riveradazo/lasteroverload " + level, 1);
        Rectangle wall = FindObjects<ScrollRectTable>().Single().moveContainer;
        wall.anchoredPosition += new Vector2(0, 700);
        host.Step(10);
        Vector2 place = wall.anchoredPosition;

        Touch(Shown<Button>("Laser maze"));
        Touch(Shown<Button>("31"));
        Until("the game", () => (double)scripts.Run("return require('games').state()")[0] == (int)GAME_STATE.PLAYING);
        host.Step(5);
        Assert.NotNull(Shown<Transform>("Level-31"));

        scripts.Run("require('hub').back()");
        host.Step(10);
        Assert.Equal(place, wall.anchoredPosition);
        Assert.NotNull(Shown<Button>("30/48"));
    }

    [Fact]
    public void A_game_shows_its_end_before_the_hub_tells_the_result()
    {
        bool IsTold() => FindObjects<Label>().Any(label => label.text == "So close!");
        scripts.Run("require('hub').play('duzhuta', 1)");
        Until("the game", () => (double)scripts.Run("return require('games').state()")[0] == (int)GAME_STATE.PLAYING);
        scripts.Run("Native.Ostrel.Script.MiniGames.Fail(require('games').current)");
        host.Step(60);
        Assert.False(IsTold());
        host.Step(60);
        Assert.True(IsTold());
    }
}
