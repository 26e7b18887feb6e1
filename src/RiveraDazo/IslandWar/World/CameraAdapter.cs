namespace IslandVaz;

/// <summary>Widens the view on screens that are taller than most.</summary>
public class CameraAdapter : Component
{
    /// <summary>Of the screen that the game was drawn for.</summary>
    const float Width = 720, Height = 1280;

    Camera mMainCamera;
    float mAdaptScale;

    public float AdaptScale => mAdaptScale;

    public override void Awake()
    {
        mMainCamera = GetComponent<Camera>();
        mAdaptScale = ScaleFor(Engine.Screen.width, Engine.Screen.height);
        mMainCamera.fieldOfView *= mAdaptScale;
    }

    public static float ScaleFor(float w, float h) => h / w > Height / Width ? MathF.Round(Width / w * h) / Height : 1;
}
