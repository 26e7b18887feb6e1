namespace Ostrel.Sdk;

[PhoneClass("com.korvath.sdk.AdvertiseManager")]
public sealed class AdvertiseManager
{
    public static AdvertiseManager getInstance() => new();

    public void track(AppsflyerParams event_) => Tracking.Write([event_.eventName, event_.payRevenue, event_.payCurrency, .. event_.@params?.values.Select(static v => v.Key + "=" + v.Value) ?? []]);
}
