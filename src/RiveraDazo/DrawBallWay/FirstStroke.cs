namespace DrawBallWay;

/// <summary>
/// Lies over the drawing frame until the ball rolls, and hands the finger on once it draws where the ball can get. The frame
/// itself starts the ball at any touch, also at one that makes no road. To all else the hint answers.
/// </summary>
public class FirstStroke : Component
{
    /// <summary>Metres above the ball's middle where a road may still begin, and from a road to the middle of the ball on it.</summary>
    const float Above = 4, Resting = 1.3f;

    [Stored("frame")] DrawingFrame frame;
    [Stored("ball")] Transform ball;
    [Stored("hint")] ClipPlayer hint;

    /// <summary>Of the finger trail, which has nothing to do yet.</summary>
    [Stored("glitter")] ParticleSystem glitter;
    Vector3 begun;
    bool isDrawing;

    public override void OnPointerDown(PointerEvent e)
    {
        isDrawing = false;
        begun = Place(e);
        Answer(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!isDrawing)
        {
            // A finger that went down too high may still come near.
            if (IsTooHigh(begun)) begun = Place(e);
            if (IsTooHigh(begun))
            {
                Glitter(e, 1);
                return;
            }
            isDrawing = true;
            BeginRoad();
            frame.OnPointerDown(e);
        }
        frame.OnDrag(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isDrawing) frame.OnPointerUp(e);
        else Answer(e);
    }

    /// <summary>Many begin at the ball itself, or ahead of it: their road reaches back under the ball, which hops onto it.</summary>
    void BeginRoad()
    {
        LinePainter road = LevelEnter.Instance.LineMgr.GetComponentInChildren<LinePainter>();
        Vector3 at = ball.position;
        ball.position = new Vector3(at.x, Math.Max(at.y, begun.y + Resting), at.z);
        road.AddTouchPos(new Vector3(Math.Min(begun.x, at.x - Resting), begun.y, 0));
        road.AddTouchPos(begun);
    }

    static Vector3 Place(PointerEvent e)
    {
        Vector3 at = Camera.main.ScreenToWorldPoint(e.position);
        return new Vector3(at.x, at.y, 0);
    }

    bool IsTooHigh(Vector3 road) => road.y > ball.position.y + Above;

    /// <summary>The finger glitters, and the hint shows at once where to begin: under the ball.</summary>
    void Answer(PointerEvent e)
    {
        Glitter(e, 12);
        hint.Rewind();
        Tweens.Stop(hint.transform);
        hint.transform.localScale = Vector3.one;
        hint.transform.PunchScale(Vector3.one * 0.2f, 0.4f);
    }

    void Glitter(PointerEvent e, int stars)
    {
        Transform finger = glitter.transform.parent;
        Vector3 at = frame.UICamera.ScreenToWorldPoint(e.position);
        finger.position = new Vector3(at.x, at.y, finger.position.z);
        glitter.Emit(stars);
    }
}
