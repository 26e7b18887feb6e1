/*
 * Reads each value through MetaUtils.Get, which converts the setting's text to the type of the
 * default. The bundle holds no values itself, so all instances answer alike.
 */
namespace Ostrel.Sdk;

/// <summary>Values of the settings file by key, or the given default.</summary>
[PhoneClass("android.os.Bundle")]
public sealed class SettingsBundle
{
    public int getInt(string key, int otherwise) => MetaUtils.Get(key, otherwise);
    public long getLong(string key, long otherwise) => MetaUtils.Get(key, otherwise);
    public double getDouble(string key, double otherwise) => MetaUtils.Get(key, otherwise);
    /// <summary>
    /// Accepts "true" and "false" in any case; "1" is no bool text and gives the default.
    /// </summary>
    public bool getBoolean(string key, bool otherwise) => MetaUtils.Get(key, otherwise);
    public string getString(string key, string otherwise) => MetaUtils.Get(key, otherwise);
}
