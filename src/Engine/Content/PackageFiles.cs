using System.IO;

namespace Engine;

/// <summary>
/// The files that came with the client, by their names below the package folder. Every method may be called on any thread.
/// </summary>
public static class PackageFiles
{
    /// <summary>The folder of the bundles is named after the system; phones' names serve where there is no own one.</summary>
    public static string platformFolder => Application.platform switch { Platform.Windows => "Windows", Platform.MacOS => "OSX", _ => "Android" };

    internal static string Bundle(string name) => Folders.package + "/AssetBundles/" + platformFolder + "/" + name;

    /// <summary>The length of a file; -1 when there is none.</summary>
    public static long Length(string name) => new FileInfo(PathOf(name)) is { Exists: true } file ? file.Length : -1;

    public static byte[] Read(string name) => File.ReadAllBytes(PathOf(name));

    /// <summary>The names of all files below a folder, in order; none when there is no such folder.</summary>
    public static string[] Below(string folder) => PathOf(folder) is var path && Directory.Exists(path)
        ? [.. Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(Folders.package, file).Replace('\\', '/')).Order(StringComparer.Ordinal)]
        : [];

    static string PathOf(string name) => Folders.Below(Folders.package, name) ?? throw new ArgumentException("'" + name + "' leads out of the client's package");
}
