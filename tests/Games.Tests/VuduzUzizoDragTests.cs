/*
 * Drags things about in the puzzles and checks which drops solve them, where things come to rest
 * and what happens when one touch interrupts another. The table test plays a decoy and then the
 * answer for each template, whereas the other tests set up special cases: an occupied slot,
 * touches during a flight, hints that repeat, and shaking at the right time. Frames are stepped
 * between many of the drags, because things go on moving after they are let go.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts;
using vuskVuduzUzizo.Scripts.Common;
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>Puzzles in which one drags, judges and weighs.</summary>
public class VuduzUzizoDragTests : VuduzUzizoTest
{
    /// <summary>
    /// A row names the template, a drag that must not solve it, and the drags of the answer in
    /// their order. In row 55, for example, the mouse goes to Inside without a result, then the
    /// door is moved, and 60 frames later the elephant. In row 35 the decoy is itself part of the
    /// answer, but belongs somewhere else.
    /// </summary>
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
        foreach (var puzzle in puzzles)
        {
            Open(puzzle.Template);
            Drag(puzzle.Decoy, puzzle.DecoyGoesTo);
            Assert.True(Waits("ResultPanel", 260), puzzle.Decoy + " solves " + puzzle.Template);
            // The decoy left the pig at Right, so it is set aside before the other three are
            // weighed.
            if (puzzle.Template == 31) Drag("Pig", new Vector3(0.9f, -4.7f));
            Solve(() =>
            {
                foreach ((string thing, Vector3 to) in puzzle.Answer)
                {
                    Drag(thing, to);
                    host.Step(60);
                }
            });
            // An open panel would count against the next template, whose decoy has to leave it
            // absent.
            InGame(() => UIManager.Instance.Close(UIDefine.ResultPanel, null));
        }
        Assert.Empty(errors);
    }

    /// <summary>
    /// The egg takes First, so the chicken dropped there must end up elsewhere. Once the egg is
    /// moved to Third, First is free again, and the chicken completes the order chicken, breakfast,
    /// egg.
    /// </summary>
    [Fact]
    public void A_slot_holds_one_piece_until_it_is_lifted()
    {
        Open(template: 19);
        Drag("Egg", "First");
        host.Step(30);
        Drag("Chicken", "First");
        host.Step(30);
        Assert.NotEqual(Thing("First").position, Thing("Chicken").position);
        Drag("Egg", "Third");
        host.Step(30);
        Drag("Breakfast", "Second");
        host.Step(30);
        Solve(() => Drag("Chicken", "First"));
        Assert.Empty(errors);
    }

    /// <summary>A drag of two frames.</summary>
    void Flick(string name, Vector3 to) => Drag(PlaceOf(name), PlaceOf(to), frames: 1);

    [Fact]
    public void Quick_hands_mix_nothing_up()
    {
        Open(template: 31);
        int told = 0;
        // The counter replaces the callback of the elephant, so a press that was taken for a drag
        // would show up as 1.
        Thing("Elephant").GetComponent<DragBehavior>().OnMouseUpCallBack = () => told++;
        Press("Elephant", rest: 2);
        Assert.Equal(0, told);   // a click is no drag
        // Caught on its way to the balance, and put down beside it.
        Vector3 beside = new(0.9f, -4.7f);
        Drag("Pig", new Vector3(1.6f, -2.2f));
        Drag("Pig", beside);
        host.Step(60);
        Assert.True((Thing("Pig").position - beside).magnitude < 0.3f, "The pig lies at " + Thing("Pig").position);

        Open(template: 71);
        Drag("King", new Vector3(0, 3));
        host.Step(10);
        // Ten frames after the release the king is still on its way; a finger put on it there has
        // to hold it within 0.3 metres for 30 frames.
        Vector3 caught = Thing("King").position;
        hand.Press(PlaceOf("King"), after: 30);
        Assert.True((Thing("King").position - caught).magnitude < 0.3f, "The king flew on to " + Thing("King").position);
        hand.Lift();

        // The slot is taken as soon as somebody is on the way there.
        Open(template: 19);
        Vector3 slot = Thing("Second").position, near = slot + new Vector3(0.3f, 0);
        // The breakfast is let go at a distance and needs time to reach the slot. The chicken is
        // put down 0.3 beside the slot in the meantime and must stay there instead of being drawn
        // in.
        Drag("Breakfast", slot + new Vector3(0.9f, -1.1f));
        Flick("Chicken", near);
        host.Step(30);
        Assert.Equal(slot, Thing("Breakfast").position);
        Assert.True((Thing("Chicken").position - near).magnitude < 0.1f, "The chicken went to " + Thing("Chicken").position);

        Open(template: 87);
        Transform pot = Thing("Pot"), knight = Assert.Single(FindObjects<DragLevelBehavior4>()).DragBehaviors[1].transform;
        InGame(() => knight.gameObject.SetActive(true));
        Vector3 home = knight.position;
        Drag("Pot", Thing("Head").position + new Vector3(1.4f, 0));
        // While the pot still falls, somebody else is touched.
        Flick("Knight", home + new Vector3(0.2f, 0));
        host.Step(60);
        // Both drops have to finish on their own: the pot disappears, and the knight, moved by
        // 0.2, returns to its exact start.
        Assert.Equal((false, home), (pot.gameObject.activeSelf, knight.position));

        // Down on the answer, and up somewhere else within the next frame.
        Open(template: 58);
        hand.Press(PlaceOf("King"), after: 2);
        hand.Move(Vector2.zero);
        hand.Lift(Vector2.zero);
        // The press began on the right thing but was not released there, so no result may come.
        Assert.True(Waits("ResultPanel", 220));
        Assert.Empty(errors);
    }

    [Fact]
    public void Hints_go_on_until_the_press()
    {
        Open(template: 2);
        HandBehavior hand = null;
        GameObject tip = null;
        Vector3 start = new(-1, 2, 0), goal = new(1, 2, 0);
        InGame(() =>
        {
            Transform level = LevelMgr.Instance.curLevel.transform;
            var target = new GameObject("Goal") { transform = { parent = level, position = goal } };
            hand = new GameObject("Hand", typeof(SpriteRenderer)) { transform = { parent = level, position = start } }.AddComponent<HandBehavior>();
            (hand.targetPos, hand.isLoop, hand.isMoving) = (target.transform, true, true);
            GameObject hole = Thing("Hole").gameObject;
            hole.AddComponent<StopHandBehavior>().hand = hand.gameObject;
            tip = new GameObject("Tip") { transform = { parent = level } };
            // As in a template: the tip is known before the object wakes.
            hole.SetActive(false);
            hole.AddComponent<FindLevelTipBehavior0>().tip = tip;
            hole.SetActive(true);
        });
        float Alpha() => hand.GetComponent<SpriteRenderer>().color.a;
        // A single round would pass without the loop; the second shows that both hints repeat.
        for (int round = 0; round < 2; round++)
        {
            Until("the hand at its goal", () => hand.transform.position == goal);
            Until("the faded hand", () => Alpha() < 0.01f);
            Until("the hand at its start", () => hand.transform.position == start);
            Until("the next round", () => hand.isMoving && Alpha() >= 1);
            Until("the tip", () => tip.activeSelf);
            Until("the tip gone", () => !tip.activeSelf);
        }
        // The press hits the hole, which carries both hint components. The hundred frames after it
        // give hand and tip time to come back, which they must not.
        Press("Hole", rest: 100);
        Assert.False(hand.gameObject.activeSelf || tip.activeSelf);
        Assert.Empty(errors);
    }

    /// <summary>
    /// One shake at the start solves nothing within 420 frames. For the answer the shakes come 15
    /// frames apart, 14 times, which covers 210 frames, so that one falls into the right moment
    /// without the test knowing its frame.
    /// </summary>
    [Theory]
    [InlineData(27, "Milk", "Lap")]
    [InlineData(67, "Monkey", "Below")]
    public void The_phone_has_to_be_shaken_when_the_sand_runs_out(int template, string thing, string target)
    {
        Open(template);
        Drag(thing, target);
        Input.Inject(new InputEvent(InputEvent.Kind.Shake, new Vector2(3, 0)));
        Assert.True(Waits("ResultPanel", 420));
        Solve(() =>
        {
            Drag(thing, target);
            for (int i = 0; i < 14; i++)
            {
                host.Step(15);
                Input.Inject(new InputEvent(InputEvent.Kind.Shake, new Vector2(3, 0)));
            }
        });
        Assert.Empty(errors);
    }
}
