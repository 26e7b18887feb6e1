using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;
using SharedFiles = vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.FileUtils;

namespace ZizedOzoziru.QoppCore;

/// <summary>
/// The game's files. Kept: none is ever found by its name, since the client's loader hands the game all that it needs
/// (<see cref="BundleLoader"/>).
/// </summary>
public class FileUtils : SingletonBase<FileUtils>
{
    readonly List<string> m_searchPathArray = new();

    public IReadOnlyList<string> SearchPathArray => m_searchPathArray;
    public bool IsUseObb { get; set; }

    public void AddSearchPath(string path, bool front = true) => m_searchPathArray.Insert(front ? 0 : m_searchPathArray.Count, path);

    public string FullPathForFilename(string path) => "";
    public bool IsFileInSearchPath(string fullPath) => false;
    public bool IsFileExit(string fileName) => false;
    public byte[] GetDataFromFile(string path) => null;
    public void PurgeCachedEntries() { }

    public bool IsDirectoryExit(string dirPath) => SharedFiles.Instance.IsDirectoryExit(dirPath);
    public void ClearFolder(string dirPath) => SharedFiles.Instance.ClearFolder(dirPath);

    /// <summary>Copies a file within the player's folder; sources elsewhere are passed over.</summary>
    public static void Copy(string srcPath, string destPath)
    {
        if (string.IsNullOrEmpty(srcPath) || srcPath == destPath || srcPath.StartsWith(Folders.persistent, StringComparison.Ordinal)) SharedFiles.Copy(srcPath, destPath);
    }
}
