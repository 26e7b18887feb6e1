namespace Ostrel.Sdk;

public sealed partial class GameActivity
{
    const string Region = "sdk_region";

    internal PhoneCallback commonCallback;

    /// <summary>Nothing opens a desktop client by a link of its own, so this is never called back.</summary>
    public void RegisterDeepLink(PhoneCallback callback) { }

    public void RegisterCommonCallback(PhoneCallback callback) => commonCallback = callback;

    public string getAppName() => "Ostrel";

    /// <summary>A desktop program may use what its user may use.</summary>
    public bool checkDevicePermission(string name) => true;

    public int getSaveRegionID() => Preferences.GetInt(Region);
    public void saveLocalRegionID(int region) => Preferences.SetInt(Region, region);

    public void channelSDKReport(string name) => Tracking.Write([name]);
    public void channelFirebaseReport(string name, string properties) => Tracking.Write([name, properties]);
    public void channelAppsflyerReport(string name, string properties) => Tracking.Write([name, properties]);
}
