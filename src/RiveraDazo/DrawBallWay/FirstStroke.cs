namespace DrawBallWay;

/// <summary>
/// Lies over the drawing frame until the ball rolls, and hands the finger on once it draws where the ball can land. The frame
/// itself starts the ball at any touch, also at one that makes no road. To all else the hint answers.
/// </summary>
public class FirstStroke : Component
{
    /// <summary>Metres before the ball within which its first leap ends, and how far above its middle a road may begin.</summary>
    const float Leap = 9, Above = 4;

    /// <summary>From a road to the middle of the ball on it.</summary>
    const float Resting = 1.3f;

    [Stored("frame")] DrawingFrame frame;
    [Stored("ball")] Transform ball;
    [Stored("hint")] Transform hint;
    Vector3 begun;
    bool isDrawing;

    public override void OnPointerDown(PointerEvent e)
    {
        isDrawing = false;
        begun = Place(e);
        ShowHint();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isDrawing)
        {
            // A finger that went down out of reach may still come near.
            if (!Carries(begun)) begun = Place(e);
            if (!Carries(begun)) return;
            isDrawing = true;
            // Many begin at the ball itself: it hops onto their road.
            ball.position = new Vector3(ball.position.x, Math.Max(ball.position.y, begun.y + Resting), ball.position.z);
            LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>().AddTouchPos(begun);
            frame.OnPointerDown(e);
        }
        frame.OnDrag(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isDrawing) frame.OnPointerUp(e);
        else ShowHint();
    }

    static Vector3 Place(PointerEvent e)
    {
        Vector3 at = Camera.main.ScreenToWorldPoint(e.position);
        return new Vector3(at.x, at.y, 0);
    }

    bool Carries(Vector3 road) => road.x <= ball.position.x + Leap && road.y <= ball.position.y + Above;

    void ShowHint()
    {
        Tweens.Stop(hint);
        hint.localScale = Vector3.one;
        hint.PunchScale(Vector3.one * 0.2f, 0.4f);
    }
}
