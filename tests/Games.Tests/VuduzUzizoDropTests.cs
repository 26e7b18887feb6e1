/*
 * Solves puzzles by presses and by taps at the right moment, each after one wrong attempt. The
 * first table is played with Press; for the second, LetGo watches the distance between item and
 * goal and taps when it fits. Both go through Try, which collects failures in a list, so that one
 * broken template does not hide the others. A separate test builds two boxes by hand and checks at
 * which gap they count as meeting.
 */
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts;
using vuskVuduzUzizo.Scripts.Common;
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>Puzzles in which things fall, are eaten, or need the right moment.</summary>
public class VuduzUzizoDropTests : VuduzUzizoTest
{
    /// <summary>Template, a wrong press, whether the level begins anew after it, and the presses that solve it.</summary>
    static readonly (int template, string wrong, bool restarts, string[] right)[] answers =
    [
        (5, "Stalk", true, ["Tree"]),
        (9, "Pot", false, ["Moon", "Moon", "Moon", "Moon", "Moon"]),
        (13, "Cookies", true, ["Fire", "Cookies"]),
        (21, "Pan", false, ["Egg", "Egg", "Egg"]),
        (29, "Button", false, ["Duck", "Trapdoor"]),
        (37, "Boat", false, ["River", "River", "River", "River"]),
    ];

    /// <summary>Template, what is let go, what it has to meet, where the latter counts (up and down, or sideways), and the metres that it goes on until they meet.</summary>
    static readonly (int template, string item, string goal, bool upright, float ahead)[] moments =
    [
        (17, "Kiss", "Frog", true, 0.4f),
        (25, "Cow", "Ufo", false, 1.65f),
        (33, "Crown", "Lion", false, 0),
        (41, "Elephant", "Seat", false, 0),
    ];

    static GameObject Level => LevelMgr.Instance.curLevel;

    /// <summary>Fails once, sees that the level comes back with its title, and then solves it.</summary>
    void Try(List<string> faults, int template, bool restarts, Action wrong, Action right)
    {
        Open(template);
        if (Record.Exception(() =>
        {
            // A restart replaces the level object, so the old one is kept for comparison; the
            // title must be there too before the answer is played.
            GameObject first = Level;
            wrong();
            if (restarts) Until("the next try", () => Level != first && GameMgr.I.Title != null);
            Assert.Null(GameObject.Find("ResultPanel"));
            right();
            Until("the result", () => GameObject.Find("ResultPanel") != null);
        }) is { } fault) faults.Add(template + ": " + fault.Message);
        // Runs after a fault as well, so that a panel left open cannot reach the next template.
        InGame(() => UIManager.Instance.Hide(UIDefine.ResultPanel));
    }

    void Tap()
    {
        Vector2 at = PlaceOf(new Vector3(3.6f, 4.2f, 0));
        Tap(at, held: 2, after: 2);
    }

    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        var faults = new List<string>();
        foreach ((int template, string wrong, bool restarts, string[] right) in answers)
            Try(faults, template, restarts, () => Press(wrong), () => Array.ForEach(right, Press));
        foreach ((int template, string item, string goal, bool upright, float ahead) in moments)
        {
            float Apart()
            {
                Vector3 way = Thing(goal).position - Thing(item).position;
                return upright ? way.y : way.x;
            }
            void LetGo(Func<float, bool> isNow)
            {
                host.Step(10);
                // The direction stays 0 until the distance has changed once, because before that
                // nobody knows whether the bodies approach or part.
                float last = Apart(), direction = 0;
                Until("the moment", () =>
                {
                    float now = Apart();
                    // Bodies rest in frames without a physics step.
                    if (now != last) direction = Math.Sign(now - last);
                    last = now;
                    // The distance is shifted by what the item still travels after the tap. For
                    // the cow, with 1.65 ahead, a distance of -1.6 that rises gives |-1.6 + 1.65|
                    // = 0.05, which is the moment; the same distance while falling gives 3.25,
                    // which is not.
                    return direction != 0 && isNow(Math.Abs(now + direction * ahead));
                });
                Tap();
            }
            // The wrong tap comes at 1.4 to 1.7 from the meeting, the right one below 0.2.
            Try(faults, template, true, () => LetGo(apart => apart is > 1.4f and < 1.7f), () => LetGo(apart => apart < 0.2f));
        }
        Assert.Empty(faults);
        Assert.Empty(errors);
    }

    /// <summary>
    /// Measured from edge to edge: the boxes are 3 high, so 3.1 between the centres leaves 0.1 and
    /// they meet, while 3.2 leaves 0.2 and they do not. Sideways they are 2 wide, so 2.1 and 2.2
    /// leave the same gaps.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 3.1f, true)]
    [InlineData(true, 0, 3.2f, false)]
    [InlineData(false, 2.1f, 0, true)]
    [InlineData(false, 2.2f, 0, false)]
    public void Two_things_meet_when_no_more_than_the_threshold_is_between_them(bool vertical, float x, float y, bool meet)
    {
        Open(template: 5);
        GameObject level = null;
        MoveBothPoint item = null;
        InGame(() =>
        {
            // Each is 2 metres wide and 3 high.
            MoveBothPoint Box(Vector3 at)
            {
                var box = new GameObject("Box", typeof(SpriteRenderer), typeof(Body2D)) { transform = { parent = level.transform, position = at } };
                box.GetComponent<SpriteRenderer>().sprite = new Sprite(new Picture(200, 300), new Rect(0, 0, 200, 300), new Vector2(0.5f, 0.5f));
                box.GetComponent<Body2D>().kind = BodyKind.Static;
                var mover = box.AddComponent<MoveBothPoint>();
                mover.rb2 = box.GetComponent<Body2D>();
                return mover;
            }
            level = new GameObject("Level");
            level.transform.SetParent(Level.transform);
            var rule = level.AddComponent<ItemMoveLevelBehavior>();
            (rule.Item1, rule.Item2, rule.vertical, rule.winHide1) = (item = Box(new Vector3(x, y, 0)), Box(Vector3.zero), vertical, true);
        });
        host.Step(2);
        InGame(item.CollisionCallBack);
        // The rule hides the first item on a win, so an inactive item shows that the two have met.
        Assert.Equal(meet, item != null && !item.gameObject.activeSelf);
    }
}
