namespace DrawBallWay;

/// <summary>Where the finger draws: knows whether one is there, and which place of the world it means.</summary>
public class DrawingFrame : Component
{
    public const int INVALID_POINTER_ID = -999;

    [Stored("touchTrans")] Rectangle touchTrans;

    /// <summary>The whole touch area stands for this one.</summary>
    [Stored("paintTrans")] Rectangle paintTrans;
    Camera mUICamera;
    int mPointerID = INVALID_POINTER_ID;
    Vector2 mScreenPointerPos;
    Vector3[] mPaintCorners;

    public Camera UICamera => mUICamera != null ? mUICamera : mUICamera = GetComponentInParent<Canvas>().rootCanvas.worldCamera;

    public override void OnPointerDown(PointerEvent e)
    {
        if (mPointerID != INVALID_POINTER_ID) return;
        mPointerID = e.id;
        mScreenPointerPos = e.position;
    }

    /// <summary>Only of the finger that draws: a second one would tear the road away.</summary>
    public override void OnDrag(PointerEvent e) { if (e.id == mPointerID) mScreenPointerPos = e.position; }
    public override void OnPointerUp(PointerEvent e) { if (e.id == mPointerID) mPointerID = INVALID_POINTER_ID; }
    public override void OnDisable() => mPointerID = INVALID_POINTER_ID;

    public bool IsTouchOverFrame => mPointerID != INVALID_POINTER_ID && touchTrans.Contains(mScreenPointerPos, UICamera);

    /// <summary>Shares of the touch area, from its lower left.</summary>
    public Vector2 GetOffsetRatio()
    {
        touchTrans.ScreenToLocal(mScreenPointerPos, UICamera, out Vector2 local);
        Rect area = touchTrans.rect;
        return new Vector2((local.x - area.xMin) / area.width, (local.y - area.yMin) / area.height);
    }

    public Vector3 GetWorldPosForPaint(Camera targetCamera)
    {
        if (mPaintCorners is null) paintTrans.GetWorldCorners(mPaintCorners = new Vector3[4]);
        Vector2 ratio = GetOffsetRatio();
        Vector3 low = mPaintCorners[0], high = mPaintCorners[2];
        var painted = new Vector3(low.x + (high.x - low.x) * Math.Clamp(ratio.x, 0, 1), low.y + (high.y - low.y) * Math.Clamp(ratio.y, 0, 1), low.z);
        Vector3 screen = UICamera.WorldToScreenPoint(painted), world = targetCamera.ScreenToWorldPoint(new Vector3(screen.x, screen.y, 0));
        return new Vector3(world.x, world.y, 0);
    }

    public Vector3 GetWorldPosForTouch() =>
        touchTrans.Contains(mScreenPointerPos, UICamera) ? UICamera.ScreenToWorldPoint(new Vector3(mScreenPointerPos.x, mScreenPointerPos.y, 0)) : Vector3.zero;
}
