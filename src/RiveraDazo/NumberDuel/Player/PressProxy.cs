namespace NumberDuelEnter;

/// <summary>On the surface that takes swipes: each becomes a move.</summary>
public class PressProxy : Component
{
    /// <summary>Pixels; whoever moves less has only touched.</summary>
    const float Least = 50;

    Vector2 mousePressPos, mouseMoveVec;

    static bool isBusy => LevelInfo.Instance.IsClear || PlayerMgr.Instance is { IsMoving: true } or { IsPiling: true } or { IsFirstRun: true } or { IsJumping: true } or { IsRotating: true } or { IsSprint: true };

    public override void OnPointerDown(PointerEvent e) => mousePressPos = e.position;

    public override void OnDrag(PointerEvent e) => PlayerMgr.Instance.Aim(Direction(e));

    public override void OnPointerUp(PointerEvent e)
    {
        PlayerMgr.Instance.Aim(null);
        if (Direction(e) is { } direction) Send.SendMsg(SendType.PlayerMove, direction);
    }

    /// <returns>Null where it is no swipe, or he has no time for one.</returns>
    string Direction(PointerEvent e)
    {
        mouseMoveVec = e.position - mousePressPos;
        if (isBusy || mouseMoveVec.magnitude < Least) return null;
        (float x, float y) = (mouseMoveVec.x, mouseMoveVec.y);
        return MathF.Abs(y) >= MathF.Abs(x) ? y > 0 ? "Forward" : "Back" : x > 0 ? "Right" : "Left";
    }
}
