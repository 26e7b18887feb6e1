namespace ZizedOzoziru.QoppCore;

/// <summary>Facts about the machine and the client.</summary>
public class Device
{
    // Kept on every system: the game knows no other.
    public DeviceType GetDeviceType() => DeviceType.Android;
    public string GetDeviceModel() => Engine.Device.model;
    public string GetDeviceSystem() => Engine.Device.operatingSystem;

    /// <summary>In megabytes.</summary>
    public int GetDeviceRam() => Engine.Device.totalMemory;
    public string GetIP() => DeviceUtil.IpAddress;

    public bool HasNotchInScreen() => DevicePlugin.CDeviceHasNotchInScreen() != 0;

    // In pixels.
    public int GetNotchWidth() => DevicePlugin.CDeviceGetNotchWidth();
    public int GetNotchHeight() => DevicePlugin.CDeviceGetNotchHeight();

    public string GetAppVersion() => DevicePlugin.CDeviceGetAppVersion();
    public string GetAppBuild() => DevicePlugin.CDeviceGetAppBuild();
    public string GetObbPath() => DevicePlugin.CDeviceGetObbPath();

    public static bool IsAndroid64bit() => IntPtr.Size == 8;
    public static void SetDeviceVibrate(int type) { }
}
