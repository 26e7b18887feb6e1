namespace GoodMiner;

/// <summary>Kept: the game asks nothing of the device.</summary>
public class DeviceManager
{
    public void TryGetOSType() { }
    public void TryGetOSVersion() { }
    public void TryGetDeviceID() { }
    public void TryGetPhoneNumber() { }
    public void TryGetPhoneModel() { }
}
