namespace Ostrel.Sdk;

/// <summary>Knows no packages but the client's own.</summary>
[PhoneClass("android.content.pm.PackageManager")]
public sealed class PackageManager
{
    public PackageInformation getApplicationInfo(string packageName, int flags) => new();
    public PackageList getInstalledPackages(int flags) => new();
    public bool hasSystemFeature(string name) => false;
}
