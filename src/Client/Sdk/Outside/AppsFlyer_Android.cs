/// <summary>
/// Packs an event into the phone's parameter object and has the advertise manager track it. The
/// manager is fetched with the first event and kept in a static field for later ones. StringToMap
/// turns the extra values into a Java map.
/// </summary>
public class AppsFlyer_Android : IAppsFlyer
{
    static PhoneObject javaObjectAdvertiseManager;

    public void SendEvent(string eventName, double payRevenue, string payCurrency, string dictionary)
    {
        javaObjectAdvertiseManager ??= new PhoneClass("com.korvath.sdk.AdvertiseManager").CallStatic<PhoneObject>("getInstance");
        var parameters = new PhoneObject("com.korvath.sdk.abroad.ad.entity.BaseParams$AppsflyerParams");
        parameters.Set("eventName", eventName);
        // Revenue and currency are set together or not at all; a revenue of 0 still counts.
        if (payRevenue >= 0 && payCurrency is not null)
        {
            parameters.Set("payRevenue", payRevenue);
            parameters.Set("payCurrency", payCurrency);
        }
        if (dictionary is not null) parameters.Set("params", StringToMap(dictionary));
        javaObjectAdvertiseManager.Call("track", parameters);
    }

    static PhoneObject StringToMap(string dictionary)
    {
        var map = new PhoneObject("java.util.HashMap");
        // From "a:1,b,c:2:3" the map gets a=1 and c=2: b has no colon and is skipped, and the text
        // after a second colon is dropped.
        foreach (string pair in dictionary.Split(','))
            if (pair.Split(':') is [var key, var value, ..]) map.Call("put", key, value);
        return map;
    }
}
