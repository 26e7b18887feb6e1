namespace ZizedOzoziru.QoppCore;

public static class CoreDLLName
{
    /// <summary>A library that phones bring; see <see cref="DevicePlugin"/> for what answers here.</summary>
    public const string Name = "device";
}
