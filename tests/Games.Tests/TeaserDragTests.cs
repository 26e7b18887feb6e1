/*
 * Plays drag puzzles through the helpers inherited from TeaserTest: Open starts a puzzle by its
 * template number, Drag moves a named thing to another thing or to a point, and Solve wraps the
 * moves that must win. Each test first makes a move that must not win, waits to see that nothing
 * comes of it, and then gives the answer in the same running puzzle. What a wrong move has shifted
 * therefore still lies there when the answer begins. The list of errors is looked at last, so it
 * covers all that went before.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Common;

namespace Games.Tests;

/// <summary>Puzzles in which one drags, judges and weighs.</summary>
public class TeaserDragTests : TeaserTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        (int Template, string Decoy, string DecoyGoesTo, (string Thing, Vector3 To)[] Answer)[] puzzles =
        [
            (2, "Plank", "Hole", [("Hole", new(1, 1.5f))]),
            (7, "Carrot", "Snail", [("Finish", new(-0.8f, -3.2f))]),
            (11, "Bulb", "Lamp", [("Moon", new(-1.8f, -1))]),
            (15, "Umbrella", "Boy", [("Cloud", new(1.7f, 1))]),
            (23, "Thief", "Seat", [("Guard", new(1.7f, 0.1f))]),
            (31, "Pig", "Right", [("Red", new(-2, -1)), ("Yellow", new(-2, -1)), ("Blue", new(-2, -1))]),
            (35, "Cry", "Girl", [("Cry", new(2, -2)), ("Laugh", new(-2, -1.8f)), ("Asleep", new(0.1f, -4.2f))]),
            (39, "Star3", "Frame", [("Sun", new(0.3f, -3.5f))]),
            (43, "Guard", "Thief", [("Hole", new(1.7f, -3.9f))]),
            (47, "Chair", "Boy", [("Moon", new(-1.2f, -1))]),
            (55, "Mouse", "Inside", [("Door", new(-1.8f, -1.2f)), ("Elephant", new(0.5f, -1.5f))]),
            (59, "Candle", "Sheep", [("Cloud", new(0.3f, -2.2f))]),
            (63, "Snowman", "Fridge", [("Sun", new(2, -2.2f))]),
            (71, "Ghost", "Seat", [("Rock", new(0.2f, -0.4f))]),
            (75, "Chick", "Pig", [("Wings", new(-1.5f, -2.9f))]),
            (79, "Bread", "Bomb", [("Spark", new(1.3f, -0.5f))]),
            (51, "Milk", "Bear", [("Sun", new(-1.5f, -2))]),
        ];
        // The puzzles follow one another in one game, so the result panel has to be closed at the
        // end of each round before the next Open.
        foreach (var puzzle in puzzles)
        {
            Open(puzzle.Template);
            Drag(puzzle.Decoy, puzzle.DecoyGoesTo);
            // The message speaks of a decoy that solves the puzzle, so Waits is true when 260
            // frames pass without the result panel.
            Assert.True(Waits("ResultPanel", 260), puzzle.Decoy + " solves " + puzzle.Template);
            // The decoy move took the pig to Right; here it is moved out of the way before the
            // three colours go, all to one point.
            if (puzzle.Template == 31) Drag("Pig", new Vector3(0.9f, -4.7f));
            Solve(() =>
            {
                foreach ((string thing, Vector3 to) in puzzle.Answer)
                {
                    Drag(thing, to);
                    // The 60 frames let one move take effect before the next, so the order within
                    // an answer counts: in 55 the door goes before the elephant.
                    host.Step(60);
                }
            });
            InGame(() => UIManager.Instance.Close(UIDefine.ResultPanel, null));
        }
        Assert.Empty(errors);
    }

    [Fact]
    public void A_slot_holds_one_piece_until_it_is_lifted()
    {
        Open(template: 19);
        Drag("Egg", "First");
        host.Step(30);
        Drag("Chicken", "First");
        host.Step(30);
        // The egg already has First, so the chicken must not come to rest there. Only after the
        // egg has gone to Third can the last drag put the chicken in that same slot and win.
        Assert.NotEqual(Thing("First").position, Thing("Chicken").position);
        Drag("Egg", "Third");
        host.Step(30);
        Drag("Breakfast", "Second");
        host.Step(30);
        Solve(() => Drag("Chicken", "First"));
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(27, "Milk", "Lap")]
    [InlineData(67, "Monkey", "Below")]
    public void The_phone_has_to_be_shaken_when_the_sand_runs_out(int template, string thing, string target)
    {
        Open(template);
        Drag(thing, target);
        // A single shake straight after the drag is too early and must not win within 420 frames.
        Input.Inject(new InputEvent(InputEvent.Kind.Shake, new Vector2(3, 0)));
        Assert.True(Waits("ResultPanel", 420));
        Solve(() =>
        {
            Drag(thing, target);
            // The shakes fall 15 frames apart, from frame 15 to frame 210 after the drag, so one
            // of them can meet the right moment without the test knowing its exact frame.
            for (int i = 0; i < 14; i++)
            {
                host.Step(15);
                Input.Inject(new InputEvent(InputEvent.Kind.Shake, new Vector2(3, 0)));
            }
        });
        Assert.Empty(errors);
    }
}
