/*
 * Tells scripts about the device and lets them use its services. Plain facts come from Device and
 * Application, while the rest goes by method name to the phone's activity, which GetActivity
 * fetches anew for each call. Apart from QuitGame, the calls to the activity catch no exceptions,
 * so a failure reaches the caller.
 */
using System.Globalization;
using System.Reflection;

namespace Ostrel.Script;

public partial class Utility
{
    /// <summary>
    /// The activity is asked to quit first; Application.Quit runs only when that call throws.
    /// </summary>
    public static void QuitGame()
    {
        try
        {
            Log.Warning("QuitGame Android Platform");
            GetActivity().Call("QuitGame");
        }
        catch (Exception e)
        {
            Log.Warning("QuitGame:" + e);
            Application.Quit();
        }
    }

    public static bool IsInEditor() => false;
    public static string GetMacAddress() => "nomacaddress";
    public static int GetCPUCount() => Device.processorCount;
    public static string GetCPUType() => Device.processorType;

    /// <summary>In megabytes.</summary>
    public static int GetSystemMemory() => Device.totalMemory;
    public static string GetDeviceModel() => Device.model;
    public static string GetOperatingSystem() => Device.operatingSystem;

    /// <summary>0 to 1, negative when unknown.</summary>
    public static double GetBatteryLevel() => Device.batteryLevel;
    /// <summary>
    /// The state is an enum, turned into its number because scripts have one kind of number.
    /// </summary>
    public static double GetBatteryStatus() => (double)Device.batteryState;
    public static bool IsSystemLanguage(Language language) => language == Application.systemLanguage;
    public static string GetSystemLanguage_Android() => GetActivity().Call<string>("getLocalLanguage");
    public static string GetTimezoneStr() => GetActivity().Call<string>("getTimezoneStr");

    public static void CopyTextToClipboard(string text) => new PhoneObject(ClipboardClass).Call("copyTextToClipboard", GetActivity(), text);
    public static string GetTextFromClipboard() => new PhoneObject(ClipboardClass).Call<string>("getTextFromClipboard");
    public static void Toast(string toastStr) => GetActivity().Call("toastMessage", toastStr);
    public static void GotoAppSetting(string packageName) => GetActivity().CallStatic("gotoAppSetting", packageName);

    /// <summary>The version of the phone's system, like 29; 0 elsewhere.</summary>
    public static int getSystemVersion() => ApiLevel(Device.operatingSystem);

    /// <summary>
    /// Takes the two characters behind "API-": "Android OS 10 / API-29" gives 29, and "API-9 "
    /// gives 9, since a trailing space is allowed. Text that is no number gives 0.
    /// </summary>
    internal static int ApiLevel(string system)
    {
        const string Before = "API-";
        int at = system.IndexOf(Before, StringComparison.Ordinal);
        if (at < 0 || !system.Contains("Android", StringComparison.Ordinal)) return 0;
        return int.TryParse(system.AsSpan(at + Before.Length, 2), NumberStyles.Integer, CultureInfo.InvariantCulture, out int level) ? level : 0;
    }

    /// <summary>How many pixels of the screen's height are covered.</summary>
    public static int GetKeyboardHeight()
    {
        // The phone fills the rectangle with the part of the window still visible, so it must be
        // read after that call. With a screen 2400 high and 1500 visible, the result is 900.
        PhoneObject view = GetActivity().Get<PhoneObject>("player").Call<PhoneObject>("getView");
        var visible = new PhoneObject("android.graphics.Rect");
        view.Call("getWindowVisibleDisplayFrame", visible);
        return Screen.height - visible.Call<int>("height");
    }

    /// <summary>Tells everyone to give back what can be loaded again, as if the system had asked.</summary>
    public static void CallLowMemory() => typeof(Application).GetMethod("CallLowMemory", BindingFlags.NonPublic | BindingFlags.Static)?.Invoke(null, null);
}
