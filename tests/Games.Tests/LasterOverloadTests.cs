/*
 * Opens levels of the mirror game and checks their answers, the help, the sparks at a divider and
 * how the game closes. The tests do not tap mirrors: they copy local rotations from a solved set
 * of nodes to the board, matched by child index, and let the host run until the game has noticed.
 * Each test ends with Leave, so that the next one starts without a game.
 */
using RiveraDazo.LasterOverload;
using vusk;

namespace Games.Tests;

/// <summary>Mirrors that lead light to the batteries.</summary>
public class LasterOverloadTests : ClientTest
{
    [Fact]
    public void The_answer_of_every_level_charges_all_its_batteries()
    {
        for (int level = 1; level <= 48; level++)
        {
            Open("lasteroverload", level);
            host.StepSeconds(2);
            LasterOverloadGame game = LasterOverloadGame.Game;
            // Two seconds are enough for the beams to charge batteries, so a level that needs no
            // turn would show here.
            Assert.False(game.gameData.pass, "level " + level + " is solved from the start");

            // The answer is a second scene with the same nodes in the same order; copying turn for
            // turn lays it on the board.
            Transform nodes = game.gameScene.transform.Find("Nodes"), solved = game.tipScene.transform.Find("Nodes");
            for (int i = 0; i < nodes.childCount; i++) nodes.GetChild(i).localRotation = solved.GetChild(i).localRotation;
            host.StepSeconds(5);
            Assert.True(state == GAME_STATE.FINISH, "the answer of level " + level + " is wrong");
            // The card of the result takes the rest.
            foreach (Battery battery in game.batteries.Where(b => b.transform.parent == nodes))
                Assert.InRange(game.gameData.gameCamera.WorldToScreenPoint(battery.transform.position).y / Screen.height, 0.29f, 0.9f);
            Leave();
        }
    }

    [Fact]
    public void The_help_leads_from_any_board_to_its_answer_one_turn_at_a_time()
    {
        Open("lasteroverload", 40);
        LasterOverloadGame game = LasterOverloadGame.Game;
        // The help has its own set of nodes, apart from the answer in tipScene, and shows on it
        // the board with the next turn made.
        Transform nodes = game.gameScene.transform.Find("Nodes"), shown = game.gameData.initGameCamera.transform.parent.Find("Nodes");
        // Somebody has played already.
        foreach (RotationNode node in nodes.GetComponentsInChildren<RotationNode>().Take(5)) node.DoRotate(ref game.gameData);

        int[] different;
        do
        {
            // Each pass shows the help, finds the one node that differs, turns the board's node
            // the same way and hides the help again. The loop ends when the help shows nothing
            // new, that is, when the board is the answer.
            game.ui.ShowTip();
            host.Step(20);
            // Two turns count as equal up to one degree, since rotations are rarely equal to the
            // last digit.
            different = [.. Enumerable.Range(0, nodes.childCount).Where(i => Rotation.Angle(nodes.GetChild(i).localRotation, shown.GetChild(i).localRotation) > 1)];
            // Two nodes at once would mean that the help skips a step.
            Assert.InRange(different.Length, 0, 1);
            foreach (int i in different) nodes.GetChild(i).localRotation = shown.GetChild(i).localRotation;
            game.ui.HideTip();
            host.Step();
        }
        while (different.Length > 0);
        // The board was turned from outside, so the game gets five seconds to charge the batteries
        // and finish.
        host.StepSeconds(5);
        Assert.Equal(GAME_STATE.FINISH, state);
        Leave();
    }

    /// <summary>
    /// At 90 degrees the beam meets the closed side, at 0 it does not.
    /// </summary>
    [Theory]
    [InlineData(90, true)]
    [InlineData(0, false)]
    public void A_beam_that_meets_the_closed_side_of_a_divider_ends_in_sparks(float turn, bool sparks)
    {
        Open("lasteroverload", 8);
        LasterOverloadGame game = LasterOverloadGame.Game;
        Transform nodes = game.gameScene.transform.Find("Nodes"), solved = game.tipScene.transform.Find("Nodes");
        // All stands as in the answer but the divider, so the level goes on.
        for (int i = 0; i < nodes.childCount; i++) nodes.GetChild(i).localRotation = solved.GetChild(i).localRotation;
        Transform divider = nodes.GetComponentInChildren<Divider>().transform;
        divider.localEulerAngles = new Vector3(0, 0, turn);
        host.StepSeconds(1);
        // Single also demands that exactly one beam ends at a divider; none or two would throw.
        LinkerRenderer beam = FindObjects<LinkerRenderer>().Single(b => b.CurLink.toNode is Divider);
        Assert.Equal(sparks, beam.toEffect.gameObject.activeSelf);
        Leave();
    }

    [Fact]
    public void A_running_game_stays_open_and_an_unknown_level_is_lost()
    {
        Open("lasteroverload");
        LasterOverloadEnter.Enter.Close();
        // Close on the entry must not end a game that is being played; Leave does.
        Assert.Equal(GAME_STATE.PLAYING, state);
        Leave();

        scripts.Run("require('hub').play('lasteroverload', 49)");
        // The state reaches FINISH although there is nothing to play, so whoever waits for a
        // result gets one.
        Until("the loss", () => state == GAME_STATE.FINISH);
        Expect("There is no level 49");
        Leave();
        Assert.Equal(GAME_STATE.NONE, state);
    }
}
