/*
 * Starts and closes the mirror game through the hub's script calls and checks that each level's
 * answer wins, that a running game refuses to close, and that an unknown level ends as a loss.
 * Open only asks for a level, so the tests wait until isPlaying holds before they touch the game.
 */
using RiveraDazo.LasterOverload;
using vusk;

namespace Games.Tests;

public class LaserTests : ClientTest
{
    void Open(int level) => scripts.Run("require('hub').play('lasteroverload', " + level + ")");
    void Close() => scripts.Run("require('hub').back()");

    /// <summary>The entry outlives a client, and another test may have left it playing; its level is gone then.</summary>
    static bool isPlaying => LasterOverloadGame.Game != null && state == GAME_STATE.PLAYING;

    /// <summary>
    /// NONE while there is no entry, so it can be read before the first game and after the last.
    /// </summary>
    static GAME_STATE state => LasterOverloadEnter.Enter == null ? GAME_STATE.NONE : LasterOverloadEnter.Enter.state;

    [Fact]
    public void The_answer_of_every_level_charges_all_its_batteries()
    {
        for (int level = 1; level <= 48; level++)
        {
            Open(level);
            Until("level " + level, () => isPlaying);
            host.StepSeconds(2);
            LasterOverloadGame game = LasterOverloadGame.Game;
            // Checked before the answer is laid, or a level that needs no move would pass as well.
            Assert.False(game.gameData.pass, "level " + level + " is solved from the start");

            Transform nodes = game.gameScene.transform.Find("Nodes"), solved = game.tipScene.transform.Find("Nodes");
            // Child i of the board takes the turn of child i of the answer, so both scenes must
            // list their nodes in the same order.
            for (int i = 0; i < nodes.childCount; i++) nodes.GetChild(i).localRotation = solved.GetChild(i).localRotation;
            host.StepSeconds(5);
            Assert.True(state == GAME_STATE.FINISH, "the answer of level " + level + " is wrong");
            Close();
        }
    }

    [Fact]
    public void A_running_game_stays_open_and_an_unknown_level_is_lost()
    {
        Open(1);
        Until("level 1", () => isPlaying);
        LasterOverloadEnter.Enter.Close();
        Assert.Equal(GAME_STATE.PLAYING, state);
        Close();

        // One past the 48 levels of the test above.
        Open(49);
        Until("the loss", () => state == GAME_STATE.FINISH);
        Expect("There is no level 49");
        Close();
        Assert.Equal(GAME_STATE.NONE, state);
    }
}
