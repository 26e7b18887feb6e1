/*
 * Solves brain-teasers, opened by template number, with drags, rubs, cuts, typed text and buttons.
 * Several tests first give a wrong answer, wait for the ResultPanel and then solve the same puzzle
 * without opening it again, so what the first attempt left behind counts. Places are given in the
 * world, and errors has to be empty at the end.
 */
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>Brain-teasers in which one connects, rubs, cuts and types.</summary>
public class TeaserCutTests : TeaserTest
{
    [Fact]
    public void Lines_turn_to_their_answer_and_three_right_ones_solve()
    {
        Open(template: 1);
        Drag("Cloud", "Snowflake");
        Drag("Sun", "Rainbow");
        Drag("Snowman", "Umbrella");
        Assert.True(Waits("ResultPanel", 240));
        // The line of this pair joins the cloud and the snowflake: both come free.
        Drag("Umbrella", "Cloud");
        // Sun and Rainbow are still joined from the first attempt, so this line makes the third
        // right pair.
        Solve(() => Drag("Snowman", "Snowflake"));

        Open(template: 24);
        Drag("Elephant", "Mouse");
        Drag("Snowman", "Sun");
        Solve(() => Drag("Balloon", "Scissors"));
        Assert.Empty(errors);
    }

    [Fact]
    public void Layers_go_where_the_right_thing_rubs()
    {
        Open(template: 4);
        Rub("Hammer", 2, 1.4f, 2);
        Assert.True(Waits("ResultPanel", 240));
        Solve(() => Rub("Sheep", 2, 1.4f, 2));

        Open(template: 20);
        Drag("Sun", new Vector3(0, 0, 0));
        Assert.True(Waits("ResultPanel", 240));
        Solve(() => Rub("Sun", 3.3f, -1.7f, 4.8f));
        Assert.Empty(errors);
    }

    /// <summary>To and fro, from the top of a field to its bottom.</summary>
    void Rub(string brush, float right, float middle, float up)
    {
        // With middle 1.4 and up 2 the rows lie at 3.4, 2.7, 2.0, 1.3, 0.6 and -0.1; the next
        // would be below -0.6.
        for (float y = middle + up; y >= middle - up; y -= 0.7f)
        {
            Drag(brush, new Vector3(-right, y, 0));
            Drag(brush, new Vector3(right, y, 0));
        }
    }

    /// <summary>
    /// The share is the percentage left of the cut, over a width of 4 from x = -2: 45 cuts at -0.18
    /// and 56 at 0.26, which pass, while -0.22 and 0.3 do not.
    /// </summary>
    [Theory]
    [InlineData(44, false), InlineData(45, true), InlineData(56, true), InlineData(57, false)]
    public void A_cut_passes_when_the_shown_shares_are_close(int share, bool passes)
    {
        Open(template: 12);
        // Between two whole shares, so that no rounding decides.
        float x = -2 + 4 * (share + 0.5f) / 100;
        Cut(new Vector3(0, 1, 0), new Vector3(0, 3, 0));
        // A stroke that starts at y = 1 does not go right through and must not be judged as a cut.
        Assert.False(Level<DivideLevelBehavior0>().onUpdateText);
        Cut(new Vector3(x, 3, 0), new Vector3(x, -1, 0));
        Assert.Equal(!passes, Waits("ResultPanel", 300));
        Assert.True(vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI.UIManager.Instance.GetPanel<vuskVuduzUzizo.Scripts.UI.GamePanel>("GamePanel").enabled);
        Assert.Empty(errors);
    }

    /// <summary>
    /// Two frames after each event let the game see press, move and release one after the other.
    /// </summary>
    void Cut(Vector3 from, Vector3 to)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, PlaceOf(from)));
        host.Step(2);
        Input.Inject(new InputEvent(InputEvent.Kind.Move, PlaceOf(to)));
        host.Step(2);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, PlaceOf(to)));
        host.Step(2);
    }

    /// <summary>
    /// Fails when the puzzle is missing, and also when two of its kind are there.
    /// </summary>
    static T Level<T>() where T : Component => Assert.Single(FindObjects<T>());

    [Fact]
    public void Typed_answers_and_chosen_cards_are_judged_when_the_player_says_so()
    {
        Open(template: 8);
        var typed = Level<InputLevelBehavior>();
        InGame(() => typed.inputField.text = "3");
        Press("Btn_Submit");
        // A wrong answer empties the field, so the next one starts afresh.
        Assert.Equal("", typed.inputField.text);
        InGame(() => typed.inputField.text = "two");
        Solve(() => Press("Btn_Submit"));

        Open(template: 16);
        var deck = Level<MatchLevelBehavior0>();
        Press("Btn_Match");
        Assert.True(Waits("ResultPanel", 300));
        // Six presses bring the matching card to the top, which the next line confirms before the
        // answer is given.
        for (int i = 0; i < 6; i++) Press("Card1");
        Assert.Equal(deck.MatchIndex, deck.TopIndex);
        Solve(() => Press("Btn_Match"));
        Assert.Empty(errors);
    }
}
