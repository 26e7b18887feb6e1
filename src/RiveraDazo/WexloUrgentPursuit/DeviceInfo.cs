namespace WexloUrgentPursuit;

/// <summary>How long the screen is.</summary>
public static class DeviceInfo
{
    public enum DeviceType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow }

    public static DeviceType CurrentDevice => Of((float)Screen.height / Screen.width);

    public static bool IsEditor => Application.isEditor;

    /// <param name="ratio">Height by width. The limits themselves count as normal.</param>
    public static DeviceType Of(float ratio) => ratio switch
    {
        > 1.3f and < 1.4f => DeviceType.iPad,
        > 1.7f and < 1.8f => DeviceType.Normal,
        > 1.8f and < 2.1f => DeviceType.AndroidNarrow,
        > 2.1f and < 2.2f => DeviceType.iPhoneX,
        > 2.2f => DeviceType.SuperNarrow,
        _ => DeviceType.Normal,
    };
}
