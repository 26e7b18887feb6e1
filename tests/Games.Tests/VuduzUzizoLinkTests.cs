/*
 * Plays cutting, card, typing and connecting puzzles one after another in a single test. Wrong
 * attempts come before the answers in several of them, and Solve runs the final step that has to
 * bring the result. The first failed assertion ends the test.
 */
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>More brain-teasers in which one connects, cuts, types and leafs through cards.</summary>
public class VuduzUzizoLinkTests : VuduzUzizoTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        Open(template: 28);
        Cut(new Vector3(0.65f, 3.8f), new Vector3(0.65f, 0.6f));   // between the noughts: still too dear
        Assert.True(Waits("ResultPanel", 250));
        Solve(() => Cut(new Vector3(-0.6f, 3.8f), new Vector3(-0.6f, 0.8f)));

        Open(template: 32);
        Press("Btn_Match");
        Assert.True(Waits("ResultPanel", 300));
        for (int i = 0; i < 3; i++) Press("Card1");
        Solve(() => Press("Btn_Match"));

        Open(template: 36);
        InputLevelBehavior typed = Assert.Single(FindObjects<InputLevelBehavior>());
        InGame(() => typed.inputField.text = "1234");
        Press("Btn_Submit");
        InGame(() => typed.inputField.text = "incorrect");
        Solve(() => Press("Btn_Submit"));

        Open(template: 44);
        for (int i = 0; i < 2; i++) Press("Card1");
        Solve(() => Press("Btn_Match"));

        Open(template: 48);
        // The field is looked up again, because the one found before belongs to the level of
        // template 36.
        typed = Assert.Single(FindObjects<InputLevelBehavior>());
        InGame(() => typed.inputField.text = "5");
        Press("Btn_Submit");
        InGame(() => typed.inputField.text = "once");
        Solve(() => Press("Btn_Submit"));

        Open(template: 40);
        Drag("Cat", "Ball");
        Drag("Baby", "Phone");
        // The cat was joined to the ball first; joining it to the box frees the ball for the
        // grandpa.
        Drag("Cat", "Box");
        Solve(() => Drag("Grandpa", "Ball"));
        Assert.Empty(errors);
    }
}
