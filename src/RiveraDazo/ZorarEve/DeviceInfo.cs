namespace ZorarEve;

/// <summary>The shape of the screen.</summary>
public static class DeviceInfo
{
    public enum DeviceDPIType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow }

    public static DeviceDPIType CurrentDeviceDpi => (DeviceDPIType)GandryToolKit.Instance.CurrentDeviceDpi;

    /// <summary>Nobody builds the game while it runs.</summary>
    public static bool IsEditor => false;

    /// <summary>How far markers stay from the edges.</summary>
    internal static Vector2 Margins => CurrentDeviceDpi switch
    {
        DeviceDPIType.iPad => Share(6, 2.5f),
        DeviceDPIType.Normal => Share(6.8f, 3.73f),
        DeviceDPIType.AndroidNarrow => Share(6.51f, 3.56f),
        _ => Share(6.5f, 3.89f),
    };

    static Vector2 Share(float wide, float high) => new(Screen.width / wide, Screen.height / high);
}
