/*
 * Solves riddles by moving a finger over their pictures, then checks whether the riddle is won and
 * which signs answer the stroke. Begin waits for a level and fetches its StrokeAnswer and
 * VirtoryFlag, which the tests and Solve work on, so it has to run again whenever the level
 * changes. Touch draws the path and leaves the finger down, Rub also lifts it, and Solve rubs each
 * picture of the answer. The constructor opens level 2, so a test that wants another calls Leave
 * and Open first.
 */
using CrazyEraser;
using vusk;

namespace Games.Tests;

/// <summary>Riddles that are solved by rubbing.</summary>
public class CrazyEraserTests : ClientTest
{
    StrokeAnswer answer;
    VirtoryFlag flag;

    public CrazyEraserTests() => Open(2);

    void Open(int level)
    {
        // Asks the hub directly, so unlike the base's Open this neither leaves an open level nor
        // seeds chance.
        scripts.Run("require('hub').play('crazyeraser', " + level + ")");
        Begin(level);
    }

    void Begin(int level)
    {
        // The level is compared too, because the riddle before may still report PLAYING while the
        // next is on its way.
        Until("the riddle", () => CrazyEraserEnter.Instance.State() == GAME_STATE.PLAYING && CrazyEraserEnter.Instance.levelId == level);
        host.Step(5);
        (answer, flag) = (FindObject<StrokeAnswer>(), FindObject<VirtoryFlag>());
    }

    /// <summary>Rubs over a picture, from its top down to a share of its height.</summary>
    void Rub(GameObject picture, float share)
    {
        Touch(picture, share);
        hand.Lift(after: 20);
    }

    void Touch(GameObject picture, float share)
    {
        var place = (Rectangle)picture.transform;
        // Shares of the picture become a screen point: x counts from the middle, y from the top.
        // With the pivot in the middle, y = 0.05 lies 0.45 of the height above it, and y = 1.1
        // lies 0.6 below, past the lower edge.
        Vector2 At(float x, float y) => Camera.main.WorldToScreenPoint(place.TransformPoint(new Vector2(x * place.rect.width, (0.5f - y) * place.rect.height)));
        hand.Press(At(-0.4f, 0.05f), after: 1);
        // Rows are 0.06 of the height apart: a share of 0.2 gives three (0.05, 0.11, 0.17), 0.8
        // gives thirteen. The finger stays down between rows, so its way back to the left rubs as
        // well.
        for (float y = 0.05f; y <= share; y += 0.06f)
            for (float x = -0.4f; x <= 0.4f; x += 0.1f) hand.Move(At(x, y), after: 1);
    }

    /// <summary>
    /// Each picture gets a stroke of its own, winImage first.
    /// </summary>
    void Solve() { foreach (GameObject piece in flag.more.Prepend(flag.winImage)) Rub(piece, 0.8f); }

    [Fact]
    public void Every_stroke_that_does_not_solve_the_riddle_is_answered()
    {
        (bool cross, bool word, bool help) Shown() => (answer.cross.activeSelf, answer.word.activeSelf, answer.help.activeSelf);
        // The rubber on the table may be touched.
        Tap(Camera.main.WorldToScreenPoint(answer.resting.transform.position));
        Assert.Equal((false, false, false), Shown());
        // A wrong picture brings the cross, too little of the right one the word. The help joins
        // the cross only at the second wrong stroke.
        Rub(flag.otherImages[0], 0.9f);
        Assert.Equal((true, false, false), Shown());
        Rub(flag.winImage, 0.2f);
        Assert.Equal((false, true, false), Shown());
        Rub(flag.otherImages[0], 0.2f);
        Assert.Equal((true, false, true), Shown());

        // One leg a stroke, in either order.
        Rub(flag.more[0], 0.8f);
        // One part of the answer is rubbed but winImage still stands, so the stroke counts as
        // unfinished, not wrong. The wrong stroke after it doesn't undo that part, since winImage
        // alone then wins.
        Assert.False(flag.win);
        Assert.Equal((false, true, false), Shown());
        Rub(flag.otherImages[0], 0.9f);
        Rub(flag.winImage, 0.8f);
        Assert.True(flag.win);
        Assert.Equal((false, false, false), Shown());
    }

    [Fact]
    public void A_solved_riddle_is_won_under_the_finger_which_can_spoil_nothing_more()
    {
        Leave();
        Open(7);
        // Touch instead of Rub: the finger is still down when it moves on to a wrong picture, so
        // the win has to come without a lift.
        Touch(flag.winImage, 0.8f);
        hand.Move(Camera.main.WorldToScreenPoint(flag.otherImages[0].transform.position), after: 30);
        Assert.True(flag.win);
    }

    [Fact]
    public void Who_rubs_the_whole_picture_away_wins_nothing_but_may_slip_over_the_edge_of_the_answer()
    {
        foreach (int level in new[] { 12, 14, 15 })
        {
            Leave();
            Open(level);
            // This stroke passes over the answer as well, yet must not win. The level isn't opened
            // again, so the riddle has to remain solvable after it.
            Rub(answer.scene, 1);
            Assert.False(flag.win, "level " + level);
            Rub(flag.winImage, 1.1f);
            Assert.True(flag.win, "level " + level);
        }
    }

    [Fact]
    public void Every_riddle_is_solved_by_rubbing_its_answer_away_and_a_tap_on_it_is_no_mistake()
    {
        for (int level = 1; level <= 16; level++)
        {
            Leave();
            Open(level);
            // Also where the hand points, a tap is too little, not wrong.
            Tap(Camera.main.WorldToScreenPoint(answer.help.transform.position));
            Assert.Equal((true, false), (answer.word.activeSelf, answer.cross.activeSelf));
            Solve();
            Assert.True(flag.win, "level " + level);
        }
    }

    [Fact]
    public void A_cover_goes_in_one_stroke_or_comes_back()
    {
        var picture = new Picture(300, 300);
        picture.SetPixels(Enumerable.Repeat((Color32)Color.white, 300 * 300).ToArray());
        var cover = new GameObject("cover", typeof(RawImage));
        cover.transform.SetParent(answer.transform, false);
        ((Rectangle)cover.transform).sizeDelta = new Vector2(300, 300);
        cover.GetComponent<RawImage>().texture = picture;
        var eraser = cover.AddComponent<FirstEraser>();
        (eraser.mainCamera, eraser.eraserImg, eraser.second, eraser.background) = (Camera.main, new GameObject("rubber"), new GameObject("riddle"), new GameObject("background"));
        // Switched off beforehand, so that finding it active later shows that the eraser has
        // uncovered it.
        eraser.second.SetActive(false);
        host.Step();
        // Two strokes of five rows, each down to 0.29, don't add up. A single one of eight rows,
        // down to 0.47, removes the cover, shows the second object and hides the background.
        Rub(cover, 0.3f);
        Assert.Equal((true, false), (cover.activeSelf, eraser.second.activeSelf));
        Rub(cover, 0.3f);
        Assert.True(cover.activeSelf);
        Rub(cover, 0.5f);
        Assert.Equal((false, true, false), (cover.activeSelf, eraser.second.activeSelf, eraser.background.activeSelf));
    }

    /// <summary>Touches a button by its text.</summary>
    void Tap(string text)
    {
        Label label = FindObjects<Label>().First(l => l.text == text);
        Camera camera = label.GetComponentInParent<Canvas>().worldCamera;
        // Without a camera on its canvas, the label's position is already a screen point.
        Tap(camera == null ? label.transform.position : camera.WorldToScreenPoint(label.transform.position), held: 3);
    }

    [Fact]
    public void The_touch_that_opens_the_next_riddle_is_no_mistake_in_it()
    {
        Solve();
        Until("the card", () => FindObjects<Label>().Any(l => l.text == "Next"));
        host.Step(60);
        Tap("Next");
        // The button itself leads on to level 3, so only Begin is needed here: it fetches the new
        // riddle's objects, and the cross checked below is the new one.
        Begin(3);
        Assert.False(answer.cross.activeSelf);
    }
}
