using Ostrel.Base;

namespace Ostrel.Script;

// Calls into the phone's side of the client by name.
public partial class Utility
{
    const string ClipboardClass = "com.korvath.androidtools.AndroidUtils";
    const int Found = 0, NoSuchField = 2, Failed = 3;

    static PhoneClass GetPluginInstance() => new("com.korvath.sdk.KorvathPlatformSDK");
    static PhoneObject GetActivity() => new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity");

    /// <summary>Scripts have one kind of number; the phone's methods tell whole ones from others.</summary>
    static object Value(object a) => a is not double d ? a : d == (int)d ? (int)d : d == (long)d ? (long)d : a;
    static object[] Values(object[] args) => args?.Select(Value).ToArray() ?? [];

    /// <summary>Calls a method of the platform's service.</summary>
    [ScriptForms(typeof(object))]
    public static T CallSDKFunc<T>(string method, params object[] args) => GetPluginInstance().CallStatic<T>(method, Values(args));
    public static void CallSDKFunc_void(string method, params object[] args) => GetPluginInstance().CallStatic(method, Values(args));

    /// <summary>Calls a method of the phone's activity; a failure is only logged.</summary>
    public static void CallVelderFunc(string method, params object[] args)
    {
        try { GetActivity()?.Call(method, Values(args)); }
        catch (Exception e) { GameObjectPool.PrintError(e.ToString()); }
    }

    public static bool checkFacebookExist(string pageName)
    {
        PhoneObject packages = GetActivity().Call<PhoneObject>("getPackageManager").Call<PhoneObject>("getInstalledPackages", 0);
        for (int i = 0, count = packages.Call<int>("size"); i < count; i++)
            if (packages.Call<PhoneObject>("get", i).Get<string>("packageName") == pageName) return true;
        return false;
    }

    /// <param name="url1">For the installed program.</param>
    /// <param name="url2">For the browser.</param>
    public void OpenFacebook(string url1, string url2) => Application.OpenAddress(checkFacebookExist("com.facebook.katana") ? url1 : url2);

    /// <summary>A value of the package; the kind of the default says which kind is wanted.</summary>
    /// <param name="filedName">Kept unused, as the last one.</param>
    public static object GetAppProperty(string key, object defaultValue, string filedName, int propertyType)
    {
        var values = new PhoneClass("com.korvath.common.util.MetaUtils");
        return Value(defaultValue) switch
        {
            int n => values.CallStatic<int>("getInt", key, n),
            bool b => values.CallStatic<bool>("getBoolean", key, b),
            string s => values.CallStatic<string>("getString", key, s),
            long n => values.CallStatic<long>("getLong", key, n),
            _ => Unsupported(defaultValue),
        };
    }

    static object Unsupported(object defaultValue)
    {
        Log.Error("不支持获取此数据类型");
        return defaultValue;
    }

    public static object GetAppIntProperty(string key, int defaultValue, string filedName, int propertyType) => GetAppProperty(key, defaultValue, filedName, propertyType);

    /// <param name="bundleName">The field of the package's information that holds the values.</param>
    /// <param name="propertyType">Tells the phone which information to collect.</param>
    /// <returns>0 with the value; with the default 2 when there is no such field, 3 after an error.</returns>
    public static int GetApplicationProperty(string key, object defaultValue, string bundleName, int propertyType, out object value)
    {
        value = defaultValue;
        try
        {
            PhoneObject activity = GetActivity();
            PhoneObject information = activity.Call<PhoneObject>("getPackageManager").Call<PhoneObject>("getApplicationInfo", activity.Call<string>("getPackageName"), propertyType);
            if (information.Get<PhoneObject>(bundleName) is not { } values) return NoSuchField;
            value = defaultValue switch
            {
                int n => values.Call<int>("getInt", key, n),
                bool b => values.Call<bool>("getBoolean", key, b),
                string s => values.Call<string>("getString", key, s),
                long n => values.Call<long>("getLong", key, n),
                double n => values.Call<double>("getDouble", key, n),
                _ => Unsupported(defaultValue),
            };
            return Found;
        }
        catch (Exception e)
        {
            Log.Error(e.ToString());
            return Failed;
        }
    }

    public static object GetApplicationIntProperty(string key, int defaultValue, string bundleName, int propertyType, out object value) =>
        GetApplicationProperty(key, defaultValue, bundleName, propertyType, out value);
}
