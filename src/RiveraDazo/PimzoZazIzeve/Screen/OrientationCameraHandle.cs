/*
 * Records the screen's shape and resets the camera's zoom whenever OrientationListener reports a
 * change. It listens only while enabled.
 */
namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Fits a camera to a screen that was turned.</summary>
public class OrientationCameraHandle : Component
{
    public Camera mainCamera;
    public Transform objectTransform;

    /// <summary>As two whole numbers.</summary>
    public Vector2 currentAspectRatio;
    public Rect currentCameraRect;

    /// <summary>
    /// The event is static, so the handler must be taken off again in OnDisable, or it would
    /// outlive this component.
    /// </summary>
    public override void OnEnable() => OrientationListener.OnOrientationChanged += Fit;
    public override void OnDisable() => OrientationListener.OnOrientationChanged -= Fit;

    void Fit(ScreenOrientation orientation)
    {
        currentAspectRatio = GetAspectRatio(Engine.Screen.width, Engine.Screen.height);
        currentCameraRect = mainCamera.rect;
        // Half the visible height in world units: 10.6 units are shown from top to bottom.
        mainCamera.orthographicSize = 5.3f;
    }

    /// <summary>16 and 9 for 1920 and 1080.</summary>
    public static Vector2 GetAspectRatio(int width, int height)
    {
        // Tries heights 1, 2, 3 and so on until the width comes out whole at two decimals. 1920 by
        // 1080 gives 1.78 for 1 and 3.56 for 2, and first fits at 9 with 16.
        for (int n = 1;; n++)
        {
            double times = Math.Round((double)width / height * n, 2);
            if (times == Math.Round(times)) return new Vector2((float)times, n);
        }
    }
}
