namespace Ostrel.Sdk;

/// <summary>Facts of the phone's system by name, from the settings file. A desktop has none of its own.</summary>
[PhoneClass("android.os.SystemProperties")]
public static class SystemProperties
{
    public static int getInt(string name, int otherwise) => MetaUtils.Get(name, otherwise);
    public static string get(string name) => Settings.Get(name) ?? "";
}
