/*
 * Presses the back key, begins anew and pauses at awkward moments of several games. The tests act
 * mostly through the client's scripts, as its own buttons would, and then look at the game's
 * state, at the labels shown and at the results in told. Where a game must be reached after it was
 * closed or has ended, the script variable held keeps it, and Call works on that.
 */
using Ostrel.Script;
using RiveraDazo.Kits;
using vusk;

namespace Games.Tests;

/// <summary>The back key, "begin anew" and pauses, when they come at a moment that a game did not wait for.</summary>
public class OddMomentTests : ClientTest
{
    /// <summary>
    /// The variable held must have been set by an earlier script, while the game was still the
    /// current one.
    /// </summary>
    void Call(string operation) => scripts.Run("Native.Ostrel.Script.MiniGames." + operation + "(held)");
    bool Shows(string text) => FindObjects<Label>().Any(label => label.text == text);

    [Theory]
    [InlineData("buildingblocks", "BuildingBlocks.TipPanel.Instance.gameObject:SetActive(true)")]
    [InlineData("lasteroverload", "RiveraDazo.LasterOverload.LasterOverloadGame.Game.ui:ShowTip()")]
    public void The_back_key_closes_an_open_hint_first(string game, string showHint)
    {
        Open(game);
        host.Step(5);
        scripts.Run("Native." + showHint);
        host.Step(2);
        scripts.Run("ClickBackBtn(false)");
        host.Step(2);
        // The first press may close only the hint; the second leaves the game.
        Assert.Equal(GAME_STATE.PLAYING, state);
        scripts.Run("ClickBackBtn(false)");
        Assert.Equal(GAME_STATE.NONE, state);
    }

    [Fact]
    public void The_back_key_leaves_the_card_of_a_game_that_has_closed_by_itself()
    {
        Open("dovoridozezori", 3);
        Input.Play(PlayFile("dovoridozezori-win"));
        Until("its closing", () => told.Contains("closed"), frames: 3600);
        Assert.True(Shows("Next"));
        scripts.Run("ClickBackBtn(false)");
        host.Step(2);
        // The game is gone already, so the key has only the card left to close.
        Assert.False(Shows("Next"));
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_end_the_client_from_the_wall_alone()
    {
        Open("sample");
        // Both presses fall into one script run with no frame between them. The first leaves the
        // game, and the second must not count as a press on the wall.
        scripts.Run("ClickBackBtn(false) ClickBackBtn(true)");
        Assert.False(Application.quitAsked);
        scripts.Run("ClickBackBtn(true)");
        Assert.True(Application.quitAsked);
    }

    [Fact]
    public void No_door_opens_over_a_game_that_is_on_its_way()
    {
        host.Step(10);
        Button door = FindObjects<Label>().First(label => label.text == "World map").GetComponentInParent<Button>();
        // The door is found beforehand and pressed right after play, before another frame can
        // pass.
        scripts.Run("require('hub').play('sample', 1)");
        door.onClick.Invoke();
        Assert.Null(GameObject.Find("Map veil"));
    }

    [Theory]
    [InlineData("harnqshuiguannew")]
    [InlineData("findtoilet")]
    [InlineData("lasteroverload")]
    public void A_closed_game_does_not_begin_anew(string game)
    {
        Open(game);
        // Kept before Leave, since the games module has another current game, or none, afterwards.
        scripts.Run("held = require('games').current");
        Leave();
        Call("Reset");
        host.Step(5);
        // Rounding down makes the text "0" even where the number would be written as "0.0".
        Assert.Equal("0", scripts.Run("return tostring(math.floor(Native.Ostrel.Script.MiniGames.State(held)))")[0]);
    }

    [Theory]
    [InlineData("echo")]
    [InlineData("kelbrin")]
    [InlineData("slidepool")]
    public void Who_begins_anew_while_the_win_is_celebrated_keeps_it(string game)
    {
        Open(game);
        Input.Play(PlayFile(game + "-win"));
        Until("the win", () => MiniGames.isWon, frames: 3600);
        // The win is certain here but not told yet, and the press below falls into that gap.
        Assert.Empty(told);
        FindObject<AgainButton>().GetComponent<Button>().onClick.Invoke();
        Until("the result", () => told.Count > 0, frames: 600);
        Assert.StartsWith("True", told[0]);
    }

    [Theory]
    [InlineData("chores")]
    [InlineData("pinball")]
    public void A_pause_after_the_result_stops_nothing(string game)
    {
        Open(game);
        scripts.Run("held = require('games').current");
        Call("Fail");
        Call("Pause");
        // A pause that took hold would leave the time scale at 0, with nobody left to resume a
        // game that is over.
        Assert.Equal((GAME_STATE.FINISH, 1f), (state, Clock.timeScale));
    }
}
