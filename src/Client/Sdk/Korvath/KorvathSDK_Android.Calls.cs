/*
 * Carries operations to the phone through class proxies that are opened on first use, and through
 * the current activity. Tell and Ask reach the wrapper class, TellActivity and AskActivity reach
 * the activity, and all four end in Guarded, which logs a failure and returns a fallback.
 * PluginInstCallStatic and PluginLogInstCallStatic report a failure through TrackEvent instead.
 * CallStatic serves a class named by its caller and converts the arguments first.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Korvath;

// The ways by which every operation reaches the phone.
public partial class KorvathSDK_Android
{
    PhoneClass pluginClass, pluginClass2, pluginOpenApiClass;
    PhoneObject activity;
    /// <summary>
    /// Keyed by the full class path. Only classes that opened are kept, so a failed one is tried
    /// again on the next request.
    /// </summary>
    readonly Dictionary<string, PhoneClass> pluginClassSet = new();

    public PhoneObject CurrrentActivity => activity ??= FetchActivity();

    static PhoneObject FetchActivity() => new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity");

    PhoneClass GetPluginInstance() => pluginClass ??= Open("com.korvath.support.KorvathSDKWrapper");
    PhoneClass GetPluginLogInstance() => pluginClass2 ??= Open("com.korvath.Facebook.FacebookLogger");
    PhoneClass GetPluginOpenApiInstance() => pluginOpenApiClass ??= Open("com.korvath.sdk.KorvathSdkOpenApi");

    /// <summary>
    /// Fetches the activity anew before the class is opened, so calls that pass the activity field
    /// find it filled once the class getter has run. If this throws, ??= in the getter stores
    /// nothing and the next call tries again.
    /// </summary>
    PhoneClass Open(string name)
    {
        activity = FetchActivity();
        return new PhoneClass(name);
    }

    /// <summary>What most operations log when their call fails; {0} becomes the message.</summary>
    static string Common([CallerMemberName] string operation = null) => "A call into the phone failed: " + operation + "() error: {0}";

    void Tell(string failure, string method, params object[] arguments) => Ask<object>(failure, null, method, arguments);
    void TellActivity(string failure, string method, params object[] arguments) => AskActivity<object>(failure, null, method, arguments);

    /// <summary>
    /// The class is fetched inside the lambda, so a failure to open it is caught by Guarded just
    /// like a failure of the call.
    /// </summary>
    T Ask<T>(string failure, T otherwise, string method, params object[] arguments) =>
        Guarded(failure, otherwise, () => GetPluginInstance().CallStatic<T>(method, arguments));

    T AskActivity<T>(string failure, T otherwise, string method, params object[] arguments) =>
        Guarded(failure, otherwise, () => CurrrentActivity.Call<T>(method, arguments));

    /// <param name="failure">{0} becomes the message, {1} all that is known.</param>
    static T Guarded<T>(string failure, T otherwise, Func<T> call)
    {
        try { return call(); }
        catch (Exception e)
        {
            // The failure text is a format string, so a literal brace in it has to be doubled.
            // Braces inside the exception's message do not matter, because the message is only an
            // argument.
            Log.Error(string.Format(failure, e.Message, e));
            return otherwise;
        }
    }

    public void PluginInstCallStatic(string methodName, params object[] args)
    {
        try { GetPluginInstance().CallStatic(methodName, args); }
        catch (Exception e) { TrackEvent("PluginInstCallStatic", Message(e)); }
    }

    public void PluginLogInstCallStatic(string methodName, params object[] args)
    {
        try { GetPluginLogInstance().CallStatic(methodName, args); }
        catch (Exception e) { TrackEvent("PluginLogInstCallStatic", Message(e)); }
    }

    public void RunOnUIThread(PhoneRunnable runnable) => TellActivity(Common(), "runOnUiThread", runnable);

    public PhoneClass GetPluginClassInstance(string packagePath)
    {
        if (string.IsNullOrEmpty(packagePath))
        {
            Log.Error("pachagePath 不能为空");
            return null;
        }
        if (pluginClassSet.TryGetValue(packagePath, out PhoneClass known)) return known;
        // The indexer stores the class only after the constructor has returned, and the
        // assignment's value is the class itself.
        try { return pluginClassSet[packagePath] = new PhoneClass(packagePath); }
        catch (Exception e)
        {
            Log.Error(e);
            return null;
        }
    }

    /// <summary>Calls any static method of the phone, for scripts, whose numbers have no exact type.</summary>
    /// <param name="argTypes">One letter an argument, as in the phone's own signatures; empty leaves the argument as it is.</param>
    /// <param name="arg">Converted in place.</param>
    public void CallStatic(string classPath, string methodName, string[] argTypes, object[] arg)
    {
        if (string.IsNullOrEmpty(classPath))
        {
            Log.Error("CallStatic classPath is null, name:" + classPath);
            return;
        }
        PhoneClass javaClass = GetPluginClassInstance(classPath);
        if (javaClass is null)
        {
            Log.Error("CallStatic javaClass is null, name:" + classPath);
            return;
        }
        try
        {
            // The length of argTypes sets how many arguments are looked at, and those beyond it go
            // out unconverted. A type without a matching argument throws here, which is logged
            // below, and the phone is not called.
            for (int i = 0; i < argTypes.Length; i++)
                if (!string.IsNullOrEmpty(argTypes[i])) arg[i] = Converted(arg[i], argTypes[i]);
            javaClass.CallStatic(methodName, arg);
        }
        catch (Exception e) { Log.Error(methodName + " exception:" + e); }
    }

    static object Converted(object value, string type)
    {
        CultureInfo culture = CultureInfo.InvariantCulture;
        switch (type)
        {
            case "D": return Convert.ToDouble(value, culture);
            case "F": return Convert.ToSingle(value, culture);
            // A string must hold exactly one character. A number is taken as a character code, so
            // 65.0 becomes 65 and then 'A'; it goes through UInt16 because Convert.ToChar refuses
            // a double.
            case "C": return value is string ? Convert.ToChar(value, culture) : (char)Convert.ToUInt16(value, culture);
            case "B": return Convert.ToByte(value, culture);
            // Convert rounds to the nearest whole number, and halves go to the even one: 2.5 gives
            // 2 and 3.5 gives 4. A value out of range throws and stops the call.
            case "I": return Convert.ToInt32(value, culture);
            case "J": return Convert.ToInt64(value, culture);
            case "S": return Convert.ToInt16(value, culture);
            case "Z": return Convert.ToBoolean(value, culture);
        }
        // An unknown letter does not stop the call; the value goes on with the type it came with.
        Log.Error("不支持的格式");
        return value;
    }
}
