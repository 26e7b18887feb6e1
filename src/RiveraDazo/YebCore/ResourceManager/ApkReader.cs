using System.IO;
using ICSharpCode.SharpZipLib.Zip;
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>
/// Reads what came with the client. A phone keeps that in an archive, so callers know its files as entries; here they lie in a folder.
/// </summary>
public class ApkReader : LazySingleton<ApkReader>
{
    public string AssetsPath => Folders.package;

    /// <param name="pathOrName">Whole, or below the package's folder.</param>
    public bool Contains(string pathOrName) => NameOf(pathOrName) is not null;

    /// <returns>Null for an unknown name, as with all that follow.</returns>
    public ZipEntry GetEntry(string pathOrName) => NameOf(pathOrName) is { } name ? new ZipEntry(name) { Size = PackageFiles.Length(name) } : null;

    public Stream GetInputStream(string pathOrName) => ReadAll(pathOrName) is { } bytes ? new MemoryStream(bytes, false) : null;
    public byte[] ReadAll(string pathOrName) => NameOf(pathOrName) is { } name ? PackageFiles.Read(name) : null;

    /// <param name="dest">Below the player's folder.</param>
    public bool CopyFile(string srcName, string dest)
    {
        if (ReadAll(srcName) is not { } bytes) return false;
        ResourceLoad.SaveFile(bytes, FileUtils.InPlayersFolder(dest));
        return true;
    }

    /// <summary>Copies all files below a folder, each under its whole name.</summary>
    public bool CopyDirectory(string subPath, string dest)
    {
        if (string.IsNullOrEmpty(subPath) || Below(subPath) is not { } folder) return false;
        string[] names = PackageFiles.Below(folder);
        foreach (string name in names) CopyFile(name, dest + "/" + name);
        return names.Length > 0;
    }

    static string NameOf(string pathOrName) => Below(pathOrName) is { } name && PackageFiles.Length(name) >= 0 ? name : null;

    /// <returns>Null for what lies elsewhere.</returns>
    static string Below(string pathOrName) => Folders.Below(Folders.package, pathOrName)?[(Folders.package.Length + 1)..];
}
