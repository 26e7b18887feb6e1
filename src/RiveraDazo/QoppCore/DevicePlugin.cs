namespace ZizedOzoziru.QoppCore;

/// <summary>What a phone answers by a library of its own (<see cref="CoreDLLName"/>). A desktop has no notch, and nothing beside its package.</summary>
static class DevicePlugin
{
    public static int CDeviceHasNotchInScreen() => 0;
    public static int CDeviceGetNotchWidth() => 0;
    public static int CDeviceGetNotchHeight() => 0;
    public static string CDeviceGetAppVersion() => Application.version;
    public static string CDeviceGetAppBuild() => Application.version;
    public static string CDeviceGetObbPath() => "";
}
