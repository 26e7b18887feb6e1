namespace NumberDuelEnter;

/// <summary>On the surface that takes swipes: each becomes a move.</summary>
public class PressProxy : Component
{
    /// <summary>Pixels; whoever moves less has only touched.</summary>
    const float Least = 50;

    /// <summary>Shows whoever only touches how to swipe.</summary>
    public SwipeHint hint;

    Vector2 mousePressPos, mouseMoveVec;

    /// <summary>The last swipe that came while he was busy. It waits until he is free.</summary>
    string next;

    static bool isBusy => LevelInfo.Instance.IsClear || PlayerMgr.Instance.isBusy;

    /// <summary>The touch that began the board was a swipe: it counts, too.</summary>
    internal static string first;

    public override void OnEnable() => (next, first) = (first, null);

    public override void OnPointerDown(PointerEvent e) => mousePressPos = e.position;

    public override void OnDrag(PointerEvent e) => PlayerMgr.Instance.Aim(isBusy ? null : Direction(e));

    public override void OnPointerUp(PointerEvent e)
    {
        PlayerMgr.Instance.Aim(null);
        if (Direction(e) is not { } direction) hint.Show();
        else if (isBusy) next = direction;
        else Send.SendMsg(SendType.PlayerMove, direction);
    }

    public override void Update()
    {
        if (next is null || isBusy) return;
        // Whoever swipes again and again while nothing happens does not want to run into his ruin.
        if (PlayerMgr.Instance.IsRuin(next)) PlayerMgr.Instance.Refuse(next);
        else Send.SendMsg(SendType.PlayerMove, next);
        next = null;
    }

    /// <returns>Null where it is no swipe.</returns>
    string Direction(PointerEvent e)
    {
        mouseMoveVec = e.position - mousePressPos;
        return Direction(mouseMoveVec);
    }

    internal static string Direction(Vector2 way)
    {
        if (way.magnitude < Least) return null;
        (float x, float y) = (way.x, way.y);
        return MathF.Abs(y) >= MathF.Abs(x) ? y > 0 ? "Forward" : "Back" : x > 0 ? "Right" : "Left";
    }
}
