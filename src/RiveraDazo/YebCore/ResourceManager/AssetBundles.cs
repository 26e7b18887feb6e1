using System.Text;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>
/// An app's bundles. This part knows which of them holds a resource: names are listed in <c>assetinfo.json</c>, and code may ask
/// for them in short.
/// </summary>
/// <typeparam name="TCopy">The framework's copy that they belong to; each has bundles of its own.</typeparam>
/// <typeparam name="TList">What it reads the list as.</typeparam>
public abstract partial class AssetBundles<TCopy, TList> where TCopy : IBundleCopy where TList : AssetTotalInfo, new()
{
    sealed record FileItem(string path, string assetBundleName);

    static Dictionary<string, AssetInfo> m_assetInfoDic;

    /// <summary>By name; null until the list was read.</summary>
    static Dictionary<string, FileItem> m_fileDic;
    static Dictionary<string, List<string>> m_dirDic;

    /// <summary>How a short name may go on. A question mark stands for it.</summary>
    static readonly List<string> fullPaths = new();

    /// <summary>Reads the list, unless that was done.</summary>
    public static void InitConfig()
    {
        if (m_fileDic is not null) return;
        (m_fileDic, m_assetInfoDic, m_dirDic) = (new(), new(), new());
        foreach (AssetInfo info in GetLocalAssetInfo().allAssetBundles)
        {
            foreach (AssetResource resource in info.resources)
            {
                string name = resource.ResourceName.EndsWith(".lua", StringComparison.Ordinal) ? resource.ResourceName[..^4] : resource.ResourceName;
                if (!m_fileDic.TryAdd(name, new FileItem(resource.ResourcePath, info.bundleName))) Log.Info("repeat filename " + name);
                string path = resource.ResourcePath.Replace('\\', '/'), folder = path[..Math.Max(path.LastIndexOf('/'), 0)];
                if (!m_dirDic.TryGetValue(folder, out List<string> names)) m_dirDic[folder] = names = new();
                names.Add(name);
            }
            m_assetInfoDic.Add(info.bundleName, info);
        }
    }

    public static TList GetLocalAssetInfo() =>
        TCopy.GetDataFromFile(PathConst.ASSET_INFO_FILE_NAME) is { } data ? RecordJson.Read<TList>(Encoding.UTF8.GetString(data)) : new TList();

    /// <param name="path">With a question mark for the name.</param>
    /// <param name="front">It is tried before the others.</param>
    public static bool AddFullPath(string path, bool front = false)
    {
        path = path.ToLowerInvariant();
        if (fullPaths.Contains(path)) return false;
        fullPaths.Insert(front ? 0 : fullPaths.Count, path);
        return true;
    }

    public static string PathNormalize(string path) => path.ToLowerInvariant().Replace('\\', '/');

    /// <returns>The name in the list, or null. One that begins with "assets/" counts as whole and comes back as it is.</returns>
    public static string FindFullName(string fileName)
    {
        InitConfig();
        if (string.IsNullOrEmpty(fileName)) return null;
        return fileName.StartsWith("assets/", StringComparison.Ordinal) ? fileName : WholeNames(PathNormalize(fileName)).FirstOrDefault(IsExistResource);
    }

    static IEnumerable<string> WholeNames(string name) => fullPaths.Select(pattern => pattern.Replace("?", name));

    public static bool IsExistResource(string resName) => m_fileDic?.ContainsKey(resName) == true;

    /// <returns>The names of a folder's resources, as the list itself keeps them.</returns>
    public static List<string> GetAllFileInDir(string dirName)
    {
        InitConfig();
        return WholeNames(dirName.ToLowerInvariant()).Select(m_dirDic.GetValueOrDefault).FirstOrDefault(names => names is not null) ?? new();
    }

    static FileItem Find(string resName) => m_fileDic?.GetValueOrDefault(resName);
}
