/*
 * Solves puzzles by stretching things with one finger or with two, and checks how far is far
 * enough. Pull drags one finger up or down, Pinch moves two fingers symmetrically about a point,
 * and both take their distances in pixels. Pull can leave the finger down, so that a half-done
 * stretch can be measured before Lift ends it.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts;
using vuskVuduzUzizo.Scripts.Common;

namespace Games.Tests;

/// <summary>Puzzles in which one pinches and stretches.</summary>
public class VuduzUzizoPinchTests : VuduzUzizoTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        (int Template, string Decoy, string DecoyGoesTo, Action Answer)[] puzzles =
        [
            (45, "Hammer", "Middle", () => Pull("Head", 330)),
            (49, "Ship", "Bottle", () => Pinch(100, 350)),
            (53, "Spade", "Hill", () => Pinch(100, 400)),
            (57, "Bucket", "Pot", () => Pull("Bloom", 330)),
            (61, "Rocket", "Mars", () => Pinch(100, 450)),
            (65, "Phone", "Middle", () => Pinch(400, 100)),
            (69, "Finder", "Band", () => Pinch(100, 400)),
            // Down is as good as up.
            (73, "Candle", "Woman", () => Pull("Mercury", -310)),
            (77, "Chair", "Baby", () => Pinch(400, 100)),
            (85, "Gift", "King", () => Pull("Mood", 250)),
        ];
        foreach (var puzzle in puzzles)
        {
            Open(puzzle.Template);
            Drag(puzzle.Decoy, puzzle.DecoyGoesTo);
            Assert.True(Waits("ResultPanel", 200), puzzle.Decoy + " solves " + puzzle.Template);
            Solve(puzzle.Answer);
            InGame(() => UIManager.Instance.Close(UIDefine.ResultPanel, null));
        }
        Assert.Empty(errors);
    }

    [Fact]
    public void Almost_is_not_enough()
    {
        Open(template: 45);
        Transform cat = Thing("Cat");
        var picture = cat.GetComponent<SpriteRenderer>();
        (float y, float height) = (cat.position.y, picture.size.y);
        // The lower edge, since the picture is centred on its position; stretching has to leave it
        // in place.
        float Foot() => cat.position.y - picture.size.y / 2;
        float foot = Foot();
        Pull("Head", 200, lift: false);
        // Two hundred pixels make two metres, so the picture grows by 2.
        Assert.Equal(height + 2, picture.size.y, 0.001f);
        Assert.Equal(foot, Foot(), 0.001f);
        Lift();
        Assert.True(Waits("ResultPanel", 200));
        // Let go too early, the cat returns to its first height and place.
        Assert.Equal((y, height), (cat.position.y, picture.size.y));

        Open(template: 53);
        Transform hill = Thing("Hill");
        float most = hill.GetComponent<TouchToScale>().MaxScale.x;
        // At 0.009 for each pixel, 200 pixels bring the scale from 1 to 2.8.
        Pinch(100, 100 + 200);
        Assert.Equal(1 + 200 * 0.009f, hill.localScale.x, 0.001f);
        // What matters is how far the fingers go, not how far apart they come down.
        Pinch(400, 400);
        Assert.Equal(1 + 200 * 0.009f, hill.localScale.x, 0.001f);
        // The scale is kept between pinches, so at the same rate 66 more pixels give 2.8 + 0.594 =
        // 3.394, still short of the largest; the single pixel in Solve then completes it.
        Pinch(100, 100 + 66);
        Assert.True(hill.localScale.x < most);
        Assert.True(Waits("ResultPanel", 200));
        Solve(() => Pinch(100, 101));
        Assert.Empty(errors);
    }

    void Pull(string name, float pixels, bool lift = true)
    {
        Vector2 from = PlaceOf(name);
        hand.Press(from, after: 2);
        // The drag begins after some pixels, and is measured from there.
        from.y += MathF.CopySign(20, pixels);
        hand.Move(from, after: 1);
        for (int i = 1; i <= 4; i++)
        {
            hand.Move(from + new Vector2(0, pixels * i / 4), after: 1);
        }
        if (lift) Lift();
    }

    void Lift()
    {
        hand.Lift(Input.mousePosition, after: 2);
    }

    /// <summary>Two fingers, so many pixels apart, above everything that can be dragged.</summary>
    void Pinch(float from, float to)
    {
        Vector2 middle = PlaceOf(new Vector3(0, 3.9f));
        Vector2 Half(float apart) => new(apart / 2, 0);
        hand.Press(middle - Half(from));
        // The second finger is injected under the id 1, beside the one that the hand moves. With
        // 100 apart, each starts 50 pixels from the middle.
        Input.Inject(new InputEvent(InputEvent.Kind.FingerDown, middle + Half(from), 1));
        host.Step(2);
        hand.Move(middle - Half(to));
        Input.Inject(new InputEvent(InputEvent.Kind.FingerMove, middle + Half(to), 1));
        host.Step(2);
        hand.Lift(middle - Half(to));
        Input.Inject(new InputEvent(InputEvent.Kind.FingerUp, middle + Half(to), 1));
        host.Step(2);
    }
}
