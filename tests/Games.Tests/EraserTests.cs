/*
 * Opens a riddle of crazyeraser and rubs over its pictures to see which answer each stroke brings.
 * The constructor starts the level and finds its objects once it is playing; Rub then sends one
 * whole stroke and lets some frames pass before the answer is read.
 */
using CrazyEraser;
using vusk;

namespace Games.Tests;

public class EraserTests : ClientTest
{
    readonly StrokeAnswer answer;
    readonly VirtoryFlag flag;

    public EraserTests()
    {
        scripts.Run("require('hub').play('crazyeraser', 2)");
        Until("the riddle", () => CrazyEraserEnter.Instance.State() == GAME_STATE.PLAYING);
        host.Step(5);
        (answer, flag) = (FindObject<StrokeAnswer>(), FindObject<VirtoryFlag>());
    }

    /// <summary>Rubs over a picture, from its top down to a share of its height.</summary>
    void Rub(GameObject picture, float share)
    {
        var place = (Rectangle)picture.transform;
        // Takes x as a share from the middle and y as a share from the top: for a height of 200, y
        // = 0.05 lies 90 above the middle.
        Vector2 At(float x, float y) => Camera.main.WorldToScreenPoint(place.TransformPoint(new Vector2(x * place.rect.width, (0.5f - y) * place.rect.height)));
        Input.Inject(new InputEvent(InputEvent.Kind.Press, At(-0.4f, 0.05f)));
        host.Step();
        for (float y = 0.05f; y <= share; y += 0.06f)
            for (float x = -0.4f; x <= 0.4f; x += 0.1f)
            {
                Input.Inject(new InputEvent(InputEvent.Kind.Move, At(x, y)));
                host.Step();
            }
        Input.Inject(new InputEvent(InputEvent.Kind.Release, At(0.4f, share)));
        host.Step(20);
    }

    [Fact]
    public void Every_stroke_that_does_not_solve_the_riddle_is_answered()
    {
        (bool cross, bool word, bool help) Shown() => (answer.cross.activeSelf, answer.word.activeSelf, answer.help.activeSelf);
        // The order counts: the wrong picture brings the cross alone at first, and the cross with
        // help when it is rubbed again.
        Rub(flag.otherImages[0], 0.9f);
        Assert.Equal((true, false, false), Shown());
        Rub(flag.winImage, 0.2f);
        Assert.Equal((false, true, false), Shown());
        Rub(flag.otherImages[0], 0.2f);
        Assert.Equal((true, false, true), Shown());

        Rub(flag.winImage, 0.8f);
        Assert.True(flag.win);
        Assert.Equal((false, false, false), Shown());
    }
}
