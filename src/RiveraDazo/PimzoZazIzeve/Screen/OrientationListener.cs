/*
 * Compares height divided by width in each frame and raises a static event when it differs from
 * the last frame's. Any change of shape counts, not just a turn.
 */
namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Tells when the screen is turned.</summary>
public class OrientationListener : Component
{
    public float previousAspect;
    public static ScreenOrientation previousOrientation;
    public static event Action<ScreenOrientation> OnOrientationChanged;

    public override void Update()
    {
        // The cast keeps the fraction, which whole-number division would drop: 1920 / 1080 gives
        // about 1.78, not 1.
        float aspect = (float)Engine.Screen.height / Engine.Screen.width;
        if (aspect == previousAspect) return;
        previousAspect = aspect;
        previousOrientation = Engine.Screen.orientation;
        OnOrientationChanged?.Invoke(previousOrientation);
    }
}
