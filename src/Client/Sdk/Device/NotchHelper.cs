/*
 * Works out which part of the screen is free of a notch. GetSafeArea leads the way: Init fetches
 * the phone's activity, hasNotchScreen asks the system and then the makes of phone, and SetOffset
 * turns the answer and the orientation into safeArea. The answer stays in hasNotch until the host
 * ends. Questions that go through activity need Init first, since without it they fail and count
 * as "no".
 */
namespace com.notch;

/// <summary>Keeps the screens of scripts clear of a phone's notch. Decided once; a desktop has none.</summary>
[ScriptSlots]
public static class NotchHelper
{
    const int FirstWithCutouts = 28;

    /// <summary>
    /// Pixels kept free on the side of the notch. Scripts can change it; the handler in Init puts
    /// it back, so the 80 there has to match this one.
    /// </summary>
    public static int OFFSET = 80;
    public static bool isNotch;
    /// <summary>
    /// Null until the phone has been asked; after that hasNotchScreen repeats this answer.
    /// </summary>
    public static bool? hasNotch;
    public static int VIVO_NOTCH = 0x20, VIVO_FILLET = 0x08;
    public static int FLAG_FULLSCREEN = 0x400, LAYOUT_IN_DISPLAY_CUTOUT_MODE_SHORT_EDGES = 1;
    public static string WINDOW_SERVICE = "window";

    static PhoneObject activity;
    static Rect safeArea;

    public static void Init()
    {
        // Once activity is known, further calls add no handler. The handler clears what was
        // learnt, because static fields outlive the host.
        if (activity is null) Host.ended += static () => (activity, hasNotch, isNotch, OFFSET) = (null, null, false, 80);
        // If this fails, activity keeps the value it had.
        Try("", static () => activity = new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity"));
    }

    /// <summary>Hears what went wrong in here. Scripts put their own function in its place.</summary>
    public static void Log(string text) { }

    /// <summary>A failed question to the phone counts as "no".</summary>
    static T Try<T>(string what, Func<T> ask)
    {
        // The default is null for an object, false for a flag and 0 for a number, and the callers
        // take each of them as "no".
        try { return ask(); }
        catch (Exception e)
        {
            Log(what + e);
            return default;
        }
    }

    public static Rect GetSafeArea()
    {
        Init();
        // SetOffset has no case for a phone with a notch held upright, so this value is what
        // remains there.
        safeArea = Screen.safeArea;
        // Has to come before SetOffset, which reads isNotch.
        isNotch = hasNotchScreen();
        SetOffset(OFFSET);
        return safeArea;
    }

    /// <summary>
    /// Cuts the strip off the left or the right side, depending on how the phone is turned. With a
    /// screen of 2400 by 1080 and an offset of 80, LandscapeLeft gives x 80 and width 2320,
    /// LandscapeRight x 0 and width 2320.
    /// </summary>
    public static void SetOffset(int offset)
    {
        if (!isNotch) safeArea = Screen.safeArea;
        else if (Screen.orientation == ScreenOrientation.LandscapeLeft) safeArea = new Rect(offset, 0, Screen.width - offset, Screen.height);
        else if (Screen.orientation == ScreenOrientation.LandscapeRight) safeArea = new Rect(0, 0, Screen.width - offset, Screen.height);
    }

    public static bool hasNotchScreen()
    {
        if (hasNotch is { } known) return known;
        // Stops at the first "yes". The general question of newer systems comes first, then those
        // that one make alone understands.
        bool found = isAndroidP() is not null || getInt("ro.miui.notch") == 1 || hasNotchAtHuawei() || hasNotchAtOPPO() || hasNotchAtVivo();
        if (found)
        {
            ForceFullScreen();
            // A notch that the phone itself hides needs no room from the game, so it counts as
            // none.
            found = !IsNotchSwitchOpen();
        }
        // A "no" is kept as well, so the phone is not asked again.
        hasNotch = found;
        return found;
    }

    /// <summary>What is cut out of the display, on phones that tell.</summary>
    public static PhoneObject isAndroidP() => Try("", static () =>
    {
        PhoneObject view = activity.Call<PhoneObject>("getWindow").Call<PhoneObject>("getDecorView");
        // Older systems don't have getDisplayCutout, so they are turned away before the call.
        if (view is null || getSystemVersion() < FirstWithCutouts) return null;
        // The insets are null while the view is not attached to a window, and the cutout is null
        // on a display without one.
        PhoneObject cutout = view.Call<PhoneObject>("getRootWindowInsets")?.Call<PhoneObject>("getDisplayCutout");
        if (cutout is null) return null;
        ForceAndroidPFullScreen();
        SetOffset(cutout.Call<int>("getSafeInsetTop"));
        return cutout;
    });

    /// <summary>The phone's interface level; 0 on anything else.</summary>
    public static int getSystemVersion() => LevelIn(Device.operatingSystem);

    /// <summary>
    /// Reads at most two digits after "API-": "Android OS 9 / API-28" gives 28. A text without
    /// "API-" or "Android", or without a number there, gives 0. Math.Min keeps Substring within a
    /// text that ends early, such as "API-9".
    /// </summary>
    internal static int LevelIn(string system)
    {
        int at = system.IndexOf("API-", StringComparison.Ordinal);
        if (at < 0 || !system.Contains("Android", StringComparison.Ordinal)) return 0;
        string digits = system.Substring(at + 4, Math.Min(2, system.Length - at - 4));
        return int.TryParse(digits, out int level) ? level : 0;
    }

    /// <summary>A number of the phone's system, on the one make that has it.</summary>
    public static int getInt(string key) => !isXiaomi() ? 0 : Try("", () => new PhoneClass("android.os.SystemProperties").CallStatic<int>("getInt", key, 0));

    /// <summary>
    /// Rom looks the make up once and remembers it, so this is cheap to repeat.
    /// </summary>
    public static bool isXiaomi() => Utility.Rom.isMiui();

    /// <summary>
    /// Phones of other makes lack this class. The call then throws, Try passes the failure to Log,
    /// and the answer is false.
    /// </summary>
    public static bool hasNotchAtHuawei() => Make("hasNotchAtHuawei ClassNotFoundException ", static () => new PhoneClass("com.huawei.android.util.HwNotchSizeUtil").CallStatic<bool>("hasNotchInScreen"));
    /// <summary>
    /// Goes through the package manager, which every Android has, so another make answers false
    /// without an exception; it does need activity.
    /// </summary>
    public static bool hasNotchAtOPPO() => Make("", static () => activity.Call<PhoneObject>("getPackageManager").Call<bool>("hasSystemFeature", "com.oppo.feature.screen.heteromorphism"));
    public static bool hasNotchAtVivo() => Make("hasNotchAtVivo ClassNotFoundException:", static () => new PhoneClass("android.util.FtFeature").CallStatic<bool>("isFeatureSupport", VIVO_NOTCH));

    /// <summary>Asks one make of phone in its own way.</summary>
    static bool Make(string failure, Func<bool> ask) => Try(failure, () =>
    {
        if (!ask()) return false;
        SetOffset(OFFSET);
        return true;
    });

    public static void ForceFullScreen()
    {
        // The second argument is the mask: with the same value in both, this one flag is set and
        // the others stay as they are.
        try { activity.Call<PhoneObject>("getWindow").Call("setFlags", FLAG_FULLSCREEN, FLAG_FULLSCREEN); }
        // The picture is only a little smaller then.
        catch (Exception) { }
    }

    public static void ForceAndroidPFullScreen()
    {
        try
        {
            // The change counts only once the attributes are handed back with setAttributes.
            PhoneObject window = activity.Call<PhoneObject>("getWindow"), attributes = window.Call<PhoneObject>("getAttributes");
            attributes.Set("layoutInDisplayCutoutMode", LAYOUT_IN_DISPLAY_CUTOUT_MODE_SHORT_EDGES);
            window.Call("setAttributes", attributes);
        }
        catch (Exception e) { Engine.Log.Info("AndroidP Full screen failed: " + e); }
    }

    /// <summary>Whether the player had the phone hide its notch: then the picture is less high than the display.</summary>
    public static bool IsNotchSwitchOpen()
    {
        // Heights of 2260 and 2340 mean that the notch is hidden, two equal ones that it is not. A
        // height that could not be read is 0 and never leads to "hidden".
        int shown = Height("getDisplayHeight", "===measuredHeight:"), real = Height("getScreenHeight", "===realHeight:");
        return shown != 0 && real != 0 && shown != real;
    }

    static int Height(string method, string failure)
    {
        try { return activity.Call<int>(method); }
        catch (Exception e)
        {
            // Written in full, because Log alone means this class's own function.
            Engine.Log.Info(failure + e);
            return 0;
        }
    }

    public static int GetScreenHeight() => Ask<int>("getScreenHeight");
    public static int GetScreenWidth() => Ask<int>("getScreenWidth");
    public static int GetDisplayHeight() => Ask<int>("getDisplayHeight");
    public static int GetDisplayWidth() => Ask<int>("getDisplayWidth");
    public static int GetStatusbarHeight() => Ask<int>("getStatusbarHeight");
    /// <summary>
    /// Java tells capital from small letters, so these names must be spelled just as the activity
    /// has them.
    /// </summary>
    public static int GetKeyboardHeight() => Ask<int>("GetKeyboardHeight");
    public static int GetWindowVisibleBottom() => Ask<int>("GetWindowVisibleBottom");

    static T Ask<T>(string method)
    {
        // Unlike Try, this writes a failure to the engine's log as an error. The caller sees only
        // 0 or false and can't tell it from a real answer.
        try { return activity.Call<T>(method); }
        catch (Exception e)
        {
            Engine.Log.Error(e);
            return default;
        }
    }

    public static bool IsFoldable() => Ask<bool>("isFoldable");

    /// <summary>Width and height of the notch, on the one make that tells; elsewhere those of the screen.</summary>
    public static int[] getNotchSize_huawei()
    {
        // Callers are not told of a failure: the array then holds the size of the screen. Ask
        // hasNotchAtHuawei where the difference matters.
        try { return new PhoneClass("com.huawei.android.util.HwNotchSizeUtil").CallStatic<int[]>("getNotchSize"); }
        catch (Exception e)
        {
            Log("error getNotchSize ClassNotFoundException " + e);
            return [Screen.width, Screen.height];
        }
    }
}
