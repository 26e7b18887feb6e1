namespace Ostrel.Sdk;

/// <summary>The client's package. Its values are those of the settings file.</summary>
[PhoneClass("android.content.pm.ApplicationInfo")]
public sealed class PackageInformation
{
    public SettingsBundle metaData = new();
    public string packageName = new GameActivity().getPackageName();
}
