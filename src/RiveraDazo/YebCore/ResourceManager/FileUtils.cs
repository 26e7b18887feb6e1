using System.IO;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Finds the app's files: what an update brought comes before what the app came with.</summary>
public class FileUtils : SingletonBase<FileUtils>
{
    /// <summary>Where names led. It keeps an app on the same files while an update brings new ones.</summary>
    readonly Dictionary<string, string> m_cachedEntries = new();
    readonly List<string> m_searchPathArray = new();

    public IReadOnlyList<string> SearchPathArray => m_searchPathArray;

    /// <summary>Whether one of the folders came as an addition to the app's package.</summary>
    public bool IsUseObb { get; set; }

    /// <param name="front">It is searched before the others.</param>
    public void AddSearchPath(string path, bool front = true) => m_searchPathArray.Insert(front ? 0 : m_searchPathArray.Count, path);

    /// <param name="path">Whole, or below one of the folders.</param>
    /// <returns>Empty when there is no such file.</returns>
    public string FullPathForFilename(string path)
    {
        if (string.IsNullOrEmpty(path)) return "";
        path = path.Replace('\\', '/');
        if (m_cachedEntries.TryGetValue(path, out string known) && IsFileInSearchPath(known)) return known;
        IEnumerable<string> candidates = Path.IsPathRooted(path) ? [path] : m_searchPathArray.Select(folder => Folders.Below(folder, path));
        return candidates.FirstOrDefault(IsFileInSearchPath) is { } found ? m_cachedEntries[path] = found : "";
    }

    public bool IsFileInSearchPath(string fullPath) => File.Exists(fullPath);

    /// <summary>Whether the file is there. (The name is fixed.)</summary>
    public bool IsFileExit(string fileName) => FullPathForFilename(fileName).Length > 0;

    /// <summary>Whether the folder is there. (The name is fixed.)</summary>
    public bool IsDirectoryExit(string dirPath) => Directory.Exists(dirPath);

    /// <returns>Null when there is no such file.</returns>
    public byte[] GetDataFromFile(string path) => FullPathForFilename(path) is { Length: > 0 } found ? File.ReadAllBytes(found) : null;

    public void PurgeCachedEntries() => m_cachedEntries.Clear();

    /// <summary>What follows the package's folder.</summary>
    public string SubAndroidAssetsPath(string fullPath) => fullPath[Folders.package.Length..];

    /// <summary>Copies a file of the player's folder, or of the package, into the player's folder.</summary>
    public static void Copy(string srcPath, string destPath)
    {
        if (string.IsNullOrEmpty(srcPath) || string.IsNullOrEmpty(destPath)) Log.Info("Source path or destination path can not null when copy");
        else if (srcPath == destPath) Log.Info(string.Format("Source path and destination path can not same when copy : {0}", srcPath));
        else if (!srcPath.StartsWith(Folders.persistent, StringComparison.Ordinal)) ApkReader.Instance.CopyFile(srcPath, destPath);
        else if (!File.Exists(srcPath)) Log.Info(string.Format("Source file not exists persistentDataPath : {0}", srcPath));
        else ResourceLoad.SaveFile(File.ReadAllBytes(srcPath), InPlayersFolder(destPath));
    }

    internal static string InPlayersFolder(string path) => path.Contains(Folders.persistent, StringComparison.Ordinal) ? path : Folders.persistent + "/" + path;

    /// <summary>Deletes all that is in a folder, and leaves the folder.</summary>
    public void ClearFolder(string dirPath)
    {
        if (!Directory.Exists(dirPath)) return;
        try
        {
            foreach (FileSystemInfo entry in new DirectoryInfo(dirPath).EnumerateFileSystemInfos())
            {
                // What a link leads to belongs to somebody else.
                if (entry.LinkTarget is null)
                    if (entry is DirectoryInfo) ClearFolder(entry.FullName);
                    else entry.Attributes = FileAttributes.Normal;
                entry.Delete();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Info(dirPath + "  delete error  :" + e.Message); }
    }
}
