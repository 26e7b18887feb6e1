/*
 * Places the camera from the ball's x and zooms out while the ball is high. Awake records the
 * starting size that all later zoom is measured against; LateUpdate then derives size and position
 * anew each frame, as long as following is enabled.
 */
namespace DrawBallWay;

/// <summary>Keeps the ball at one distance from the left edge, and shows more while it is high.</summary>
public class CameraFollow : Component
{
    [Stored("mTargetTrans")] Transform mTargetTrans;

    /// <summary>From this height on the view grows by the factor for each metre.</summary>
    [Stored("mMinYForDezoom")] float mMinYForDezoom;
    [Stored("mDezoomFactor")] float mDezoomFactor;
    [Stored("mGameLeftBorderOffset")] float mGameLeftBorderOffset;

    Camera mCamera;
    float mCameraDefaultSize, mCameraHalfWidth, mLeftBorderOffset;
    Vector3 mCurPosition;
    bool mEnableFollow;

    public Camera Camera => mCamera;
    public bool EnableFollow { set => mEnableFollow = value; }
    /// <summary>
    /// The camera's middle, not its edge. With half width 10 and offset 3 it lies 7 m ahead of the
    /// ball; at double size, 14 m.
    /// </summary>
    public float CameraLeftPosition => mTargetTrans.position.x + mCamera.orthographicSize / mCameraDefaultSize * (mCameraHalfWidth - mLeftBorderOffset);

    public override void Awake()
    {
        mCamera = GetComponent<Camera>();
        mCameraDefaultSize = mCamera.orthographicSize;
        mCameraHalfWidth = mCameraDefaultSize / Screen.height * Screen.width;
        mLeftBorderOffset = mGameLeftBorderOffset;
        UpdateCameraPos(new Vector3(CameraLeftPosition, transform.position.y, transform.position.z));
    }

    public void UpdateCameraPos(Vector3 position) => transform.position = mCurPosition = position;

    public override void LateUpdate()
    {
        if (!mEnableFollow) return;
        float x = CameraLeftPosition, above = mTargetTrans.position.y - mMinYForDezoom;
        mCamera.orthographicSize = above <= 0 ? mCameraDefaultSize : mCameraDefaultSize + mDezoomFactor * above;
        // Scaling the stored height with the zoom keeps height 0 near its place on the screen.
        // Only UpdateCameraPos changes mCurPosition, so nothing adds up over frames.
        transform.position = new Vector3(x, mCurPosition.y / mCameraDefaultSize * mCamera.orthographicSize - 1, mCurPosition.z);
    }
}
