namespace ZoraVurEzororu;

public class DeviceInfo
{
    /// <summary>The screen's shape, from 0 for a tablet to 4 for the longest phones. Kept: its first border is not that of the toolkit.</summary>
    public static int CurrentDeviceDpi => Shape(Screen.height / (float)Screen.width);

    public static bool IsEditor => false;

    public static int Shape(float ratio) => ratio switch
    {
        > 1.3f and <= 1.5f => 0,
        > 1.8f and < 2.1f => 2,
        > 2.1f and < 2.2f => 3,
        > 2.2f => 4,
        _ => 1,
    };
}
