namespace TransRun;

/// <summary>Stays behind the player, and sees more on tall screens.</summary>
public class CameraManager : Component
{
    /// <summary>Of the screen that the view was made for.</summary>
    const float Width = 720, Height = 1280;

    Camera mCamera;
    Vector3 mInitPos, mFocusOffsetVec;
    Rotation mInitRot;

    public Camera CameraObj
    {
        get
        {
            if (mCamera == null) mCamera = GetComponent<Camera>();
            return mCamera;
        }
    }

    public override void Awake()
    {
        (mInitPos, mInitRot) = (transform.position, transform.rotation);
        CameraObj.fieldOfView *= ReferenceHeight(Screen.width, Screen.height) / Height;
    }

    /// <summary>Of a screen as wide as the one that the view was made for.</summary>
    public static float ReferenceHeight(float width, float height) => height / width > Height / Width ? MathF.Round(height * Width / width) : Height;

    public void ResetCamera() => transform.SetPose(mInitPos, mInitRot);

    public void CalcuOffsetVec(PlayerControl player) => mFocusOffsetVec = transform.position - player.transform.position;

    public void LateUpdatePos(PlayerControl player, float t) => transform.position = Vector3.Lerp(transform.position, player.transform.position + mFocusOffsetVec, t);

    public override void OnDestroy() => Tweens.Stop(mCamera);
}
