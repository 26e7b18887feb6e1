namespace DiceMan;

public static class DeviceInfo
{
    public enum DeviceType { iPad, Normal, AndroidNarrow, iPhoneX, SuperNarrow, _720_1080 }

    public static DeviceType CurrentDevice
    {
        get
        {
            (DeviceType kind, string name) = Of(Screen.height / (float)Screen.width);
            if (name is not null) Log.Info(name);
            return kind;
        }
    }

    /// <summary>The kind of a screen by its height for each width, with what the log calls it.</summary>
    public static (DeviceType kind, string name) Of(float ratio) => ratio switch
    {
        > 1.3f and < 1.4f => (DeviceType.iPad, "iPad"),
        > 1.7f and < 1.8f => (DeviceType.Normal, "iPhone6/7/8"),
        > 1.8f and < 2.1f => (DeviceType.AndroidNarrow, "AndroidNarrow"),
        > 2.1f and < 2.2f => (DeviceType.iPhoneX, "iPhoneX"),
        > 2.2f => (DeviceType.SuperNarrow, "SuperNarrow"),
        > 1.4f and <= 1.5f => (DeviceType._720_1080, null),
        _ => (DeviceType.Normal, null),
    };

    /// <summary>Degrees for the cameras; null where they keep their own.</summary>
    public static float? fieldOfView => CurrentDevice switch
    {
        DeviceType.Normal => 63,
        DeviceType.AndroidNarrow => 70,
        DeviceType.iPhoneX => 73,
        DeviceType.SuperNarrow => 75,
        _ => null,
    };
}
