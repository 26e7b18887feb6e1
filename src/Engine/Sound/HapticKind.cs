namespace Engine;

public enum HapticKind
{
    /// <summary>A pattern of the device, such as "success".</summary>
    Preset,
    /// <summary>The same strength for some time.</summary>
    Constant,
    /// <summary>One short tap.</summary>
    Emphasis,
    /// <summary>The plain buzz of the device.</summary>
    Vibration,
}
