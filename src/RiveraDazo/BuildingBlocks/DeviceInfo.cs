namespace BuildingBlocks;

public static class DeviceInfo
{
    public enum DeviceType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow }

    public static DeviceType CurrentDevice => Of(Screen.height / (float)Screen.width);

    /// <summary>A computer. (The name is fixed.)</summary>
    public static bool IsEditor => OperatingSystem.IsWindows() || OperatingSystem.IsMacOS() || OperatingSystem.IsLinux();

    /// <summary>The kind of a screen by its height for each width.</summary>
    public static DeviceType Of(float ratio) => ratio switch
    {
        > 1.3f and < 1.4f => DeviceType.iPad,
        > 1.8f and < 2.1f => DeviceType.AndroidNarrow,
        > 2.1f and < 2.2f => DeviceType.iPhoneX,
        > 2.2f => DeviceType.SuperNarrow,
        _ => DeviceType.Normal,
    };
}
