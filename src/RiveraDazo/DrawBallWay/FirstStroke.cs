namespace DrawBallWay;

/// <summary>
/// Lies over the drawing frame until the ball rolls, and hands the finger on once it draws where the ball can land. The frame
/// itself starts the ball at any touch, also at one that makes no road. To all else the hint answers.
/// </summary>
public class FirstStroke : Component
{
    /// <summary>Metres before the ball within which its first leap ends, and how far below its middle a road carries it.</summary>
    const float Leap = 9, Below = 0.4f;

    [Stored("frame")] DrawingFrame frame;
    [Stored("ball")] Transform ball;
    [Stored("hint")] Transform hint;
    bool isDrawing;

    public override void OnPointerDown(PointerEvent e)
    {
        isDrawing = false;
        ShowHint();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isDrawing)
        {
            Vector3 finger = Camera.main.ScreenToWorldPoint(e.position);
            if (finger.x > ball.position.x + Leap || finger.y > ball.position.y - Below) return;
            isDrawing = true;
            frame.OnPointerDown(e);
        }
        frame.OnDrag(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isDrawing) frame.OnPointerUp(e);
        else ShowHint();
    }

    void ShowHint()
    {
        Tweens.Stop(hint);
        hint.localScale = Vector3.one;
        hint.PunchScale(Vector3.one * 0.2f, 0.4f);
    }
}
