namespace Ostrel.Sdk;

/// <summary>Leads to the files that came with the client.</summary>
[PhoneClass("android.content.res.AssetManager")]
public sealed class PackageFiles
{
    public string getFolder() => Folders.package;
}
