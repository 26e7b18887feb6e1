namespace RiveraDazo.Kits.Pursuit;

/// <summary>Whatever stands on a point. The chases share it and the kinds of points: no template or script names copies of their own.</summary>
public abstract class BaseController : Component
{
    public const float StepTime = 0.5f;

    public MovePoint NowPoint;

    Tween step;

    /// <summary>Where it stands, as its parent counts.</summary>
    protected Vector3 place => transform.parent.InverseTransformPoint(NowPoint.transform.position);

    public override void Awake() => NowPoint.isEnpty = false;

    public abstract void move(MovePoint point);

    /// <summary>The board changes at once, the picture follows.</summary>
    protected void Step(MovePoint point)
    {
        step = transform.TweenPosition(point.transform.position, StepTime);
        NowPoint.isEnpty = true;
        NowPoint = point;
        point.isEnpty = false;
    }

    /// <summary>The picture has come to its point.</summary>
    internal bool isThere => Vector3.Distance(transform.localPosition, place) < 1;

    internal void Shake() => Shake(transform);

    /// <summary>Upright first: it may be shaking still.</summary>
    internal static void Shake(Transform what)
    {
        what.localEulerAngles = Vector3.zero;
        what.PunchRotation(new Vector3(0, 0, 14), 0.5f);
    }

    /// <summary>Ends the picture's way at once.</summary>
    protected void Arrive() => step?.Stop(jumpToEnd: true);
}
