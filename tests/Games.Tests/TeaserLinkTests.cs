/*
 * Leads one game through six puzzles that are solved by cutting, leafing through cards, typing and
 * linking. Most get a wrong answer first, which must leave the puzzle open, and then the right one
 * inside Solve. Next closes the result panel that Solve leaves behind and opens the following
 * puzzle, so the order of the steps matters.
 */
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>More brain-teasers in which one connects, cuts, types and leafs through cards.</summary>
public class TeaserLinkTests : TeaserTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        Open(template: 28);
        Cut(0.65f, 3.8f, 0.6f);   // between the noughts: still too dear
        Assert.True(Waits("ResultPanel", 250));
        Solve(() => Cut(-0.6f, 3.8f, 0.8f));

        Next(template: 32);
        Press("Btn_Match");
        Assert.True(Waits("ResultPanel", 300));
        // The match was refused with the cards as dealt; three presses leaf Card1 on to the one
        // that fits.
        for (int i = 0; i < 3; i++) Press("Card1");
        Solve(() => Press("Btn_Match"));

        Next(template: 36);
        InputLevelBehavior typed = Assert.Single(FindObjects<InputLevelBehavior>());
        InGame(() => typed.inputField.text = "1234");
        Press("Btn_Submit");
        InGame(() => typed.inputField.text = "incorrect");
        Solve(() => Press("Btn_Submit"));

        Next(template: 44);
        for (int i = 0; i < 2; i++) Press("Card1");
        Solve(() => Press("Btn_Match"));

        Next(template: 48);
        typed = Assert.Single(FindObjects<InputLevelBehavior>());
        InGame(() => typed.inputField.text = "5");
        Press("Btn_Submit");
        InGame(() => typed.inputField.text = "once");
        Solve(() => Press("Btn_Submit"));

        Next(template: 40);
        Drag("Cat", "Ball");
        Drag("Baby", "Phone");
        // The cat's second link takes the place of its first, which leaves the ball free for
        // Grandpa.
        Drag("Cat", "Box");
        Solve(() => Drag("Grandpa", "Ball"));
        Assert.Empty(errors);
    }

    void Next(int template)
    {
        InGame(() => vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI.UIManager.Instance.Close("ResultPanel", null));
        Open(template);
    }

    /// <summary>
    /// Draws a straight cut downwards at one x, in world units that PlaceOf turns into input
    /// positions. Two frames pass after each event, so that press, move and release are not handled
    /// as one.
    /// </summary>
    void Cut(float x, float top, float bottom)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, PlaceOf(new Vector3(x, top, 0))));
        host.Step(2);
        Input.Inject(new InputEvent(InputEvent.Kind.Move, PlaceOf(new Vector3(x, bottom, 0))));
        host.Step(2);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, PlaceOf(new Vector3(x, bottom, 0))));
        host.Step(2);
    }
}
