namespace Engine;

/// <summary>The turning of a phone in the hand. On a desktop, dragging with Ctrl and the right button turns it.</summary>
public static class Gyroscope
{
    const float RadiansPerPixel = 0.01f;

    static bool _enabled;

    public static bool enabled
    {
        get => _enabled;
        set { if (PlayScope.MayWrite) _enabled = value; }
    }

    /// <summary>Radians a second about x, y and z; zero at rest and while it is off.</summary>
    public static Vector3 rotationRate { get; private set; }

    internal static void Turn(Vector2 pixels)
    {
        float seconds = Clock.unscaledDeltaTime;
        rotationRate = _enabled && seconds > 0 ? new Vector3(pixels.y, pixels.x, 0) * (RadiansPerPixel / seconds) : Vector3.zero;
    }

    internal static void Reset()
    {
        _enabled = false;
        rotationRate = Vector3.zero;
    }
}
