/*
 * Solves puzzles by hand movements and by text, with attempts in between that have to be refused.
 * Open loads a template, Waits returns true when the named panel stays away for that many frames,
 * and Solve runs the action that has to bring the result. The groups run one after another in a
 * single test, so a failed assertion in one keeps the later ones from running.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Level;
using vuskVuduzUzizo.Scripts.UI;

namespace Games.Tests;

/// <summary>Brain-teasers in which one connects, rubs, cuts and types.</summary>
public class VuduzUzizoCutTests : VuduzUzizoTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        Connect();
        RubAway();
        foreach ((int share, bool passes) in new[] { (44, false), (45, true), (56, true), (57, false) }) CutAt(share, passes);
        TypeAndChoose();
        Assert.Empty(errors);
    }

    void Connect()
    {
        Open(template: 1);
        Drag("Cloud", "Snowflake");
        Drag("Sun", "Rainbow");
        Drag("Snowman", "Umbrella");
        Assert.True(Waits("ResultPanel", 170));
        // The line of this pair joins the cloud and the snowflake: both come free.
        Drag("Umbrella", "Cloud");
        Solve(() => Drag("Snowman", "Snowflake"));

        Open(template: 24);
        Drag("Elephant", "Mouse");
        Drag("Snowman", "Sun");
        Solve(() => Drag("Balloon", "Scissors"));
    }

    void RubAway()
    {
        Open(template: 4);
        Rub("Hammer", new Vector3(0, 1.4f), 2, 2);
        Assert.True(Waits("ResultPanel", 170));
        Solve(() => Rub("Sheep", new Vector3(0, 1.4f), 2, 2));

        Open(template: 20);
        Drag("Sun", new Vector3(0, 0, 0));
        Assert.True(Waits("ResultPanel", 170));
        Solve(() => Rub("Sun", new Vector3(0, -1.7f), 3.3f, 4.8f));
    }

    /// <summary>
    /// Cuts at a given share of a width of 4 metres that begins at x = -2. Share 44 gives x = -2 +
    /// 4 * 44.5 / 100 = -0.22 and has to fail, 45 gives -0.18 and has to pass; on the other side 56
    /// gives 0.26 and passes, 57 gives 0.30 and fails.
    /// </summary>
    void CutAt(int share, bool passes)
    {
        Open(template: 12);
        // Between two whole shares, so that no rounding decides.
        float x = -2 + 4 * (share + 0.5f) / 100;
        // This stroke spans y 1 to 3 and must not start the count; the next one runs from 3 down
        // to -1.
        Cut(new Vector3(0, 1, 0), new Vector3(0, 3, 0));
        Assert.False(Level<DivideLevelBehavior0>().onUpdateText);
        Cut(new Vector3(x, 3, 0), new Vector3(x, -1, 0));
        // A finger that comes down while the shares are counted cuts nothing, however long it stays.
        hand.Press(PlaceOf(new Vector3(0, 3, 0)));
        Assert.Equal(!passes, Waits("ResultPanel", 300));
        hand.Move(PlaceOf(new Vector3(0, -1, 0)), after: 2);
        hand.Lift(PlaceOf(new Vector3(0, -1, 0)), after: 2);
        if (!passes) Assert.False(Level<DivideLevelBehavior0>().onUpdateText);
        Assert.True(UIManager.Instance.GetPanel<GamePanel>("GamePanel").enabled);
    }

    static T Level<T>() where T : Component => Assert.Single(FindObjects<T>());

    void TypeAndChoose()
    {
        Open(template: 8);
        var typed = Level<InputLevelBehavior>();
        InGame(() => typed.inputField.text = "3");
        Press("Btn_Submit");
        Assert.Equal("", typed.inputField.text);
        // By finger alone.
        Press("Key3");
        Press("KeyErase");
        Press("Key2");
        Solve(() => Press("Btn_Submit"));

        Open(template: 16);
        var deck = Level<MatchLevelBehavior0>();
        Press("Btn_Match");
        Assert.True(Waits("ResultPanel", 300));
        // The cards have to be leafed on until the top one is the match, here six presses after
        // the first try was refused.
        for (int i = 0; i < 6; i++) Press("Card1");
        Assert.Equal(deck.MatchIndex, deck.TopIndex);
        Solve(() => Press("Btn_Match"));
    }
}
