namespace Ostrel.Sdk;

/// <summary>Stands in for the maker's SDK on a desktop. Methods and arguments are named and ordered as the phone's.</summary>
[PhoneClass("com.korvath.support.KorvathSDKWrapper")]
public static partial class KorvathWrapper
{
    // Seconds that a service over the net takes.
    const double Delay = 0.3;

    // Public static fields of phone classes are put back when the client ends.
    public static UserAccount user;
    public static PhoneCallback channelCallback, reviewListener;

    public static bool init(object activity) => true;
    public static void setLogcat(bool on) { }
    public static void onPause() { }
    public static void onResume() { }
    public static void enterGameMain() { }
    public static void clearCache() => user = null;

    /// <summary>No parameters from outside.</summary>
    public static string extParams() => "not support";

    public static string uuid() => Device.id;
    public static string imeiMD5() => Identity.Make("imei");
    public static string radid() => Identity.Make("radid");
    public static string rsid() => Identity.Make("rsid");

    public static void setRegion(int regionCode) { }
    public static void isChannel(bool value) { }
    public static void initSDKCallback(PhoneCallback callback) => channelCallback = callback;
}
