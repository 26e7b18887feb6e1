namespace DrawBallWay;

/// <summary>
/// Lies over the drawing frame until the ball rolls, and hands the finger on once it draws where the ball can land. The frame
/// itself starts the ball at any touch, also at one that makes no road. Any touch lets the hint answer.
/// </summary>
public class FirstStroke : Component
{
    /// <summary>Metres before the ball within which its first leap ends.</summary>
    const float Leap = 9;

    [Stored("frame")] DrawingFrame frame;
    [Stored("ball")] Transform ball;
    [Stored("hint")] Transform hint;
    bool isDrawing;

    public override void OnPointerDown(PointerEvent e)
    {
        isDrawing = false;
        Tweens.Stop(hint);
        hint.localScale = Vector3.one;
        hint.PunchScale(Vector3.one * 0.2f, 0.4f);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isDrawing)
        {
            Vector3 from = Camera.main.ScreenToWorldPoint(e.pressPosition);
            if (from.x > ball.position.x + Leap || from.y > ball.position.y) return;
            isDrawing = true;
            frame.OnPointerDown(e);
        }
        frame.OnDrag(e);
    }

    public override void OnPointerUp(PointerEvent e) => frame.OnPointerUp(e);
}
