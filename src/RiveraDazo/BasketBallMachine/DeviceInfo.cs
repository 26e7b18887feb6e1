/*
 * Sorts the screen by its height divided by its width, worked out anew at each call.
 */
namespace BasketBallMachine;

/// <summary>Screens by their shape.</summary>
public static class DeviceInfo
{
    public enum DeviceType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow }

    /// <summary>
    /// A screen of 1170 by 2532 gives 2.16, thus iPhoneX; 1080 by 1920 gives 1.78, which fits no
    /// range, thus Normal.
    /// </summary>
    public static DeviceType CurrentDevice => (Screen.height / (float)Screen.width) switch
    {
        > 1.3f and < 1.4f => DeviceType.iPad,
        > 1.8f and < 2.1f => DeviceType.AndroidNarrow,
        > 2.1f and < 2.2f => DeviceType.iPhoneX,
        > 2.2f => DeviceType.SuperNarrow,
        _ => DeviceType.Normal,
    };

    public static bool IsEditor => Application.isEditor;
}
