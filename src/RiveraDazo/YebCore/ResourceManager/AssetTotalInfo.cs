namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>All bundles and what lies in them: <c>assetinfo.json</c>.</summary>
[Serializable]
public class AssetTotalInfo
{
    /// <summary>The only ones whose resources are found by name.</summary>
    public List<AssetInfo> allAssetBundles = new();
    public List<AssetInfo> allLuaAsset = new();
    public List<AssetInfo> needReleaseAsset = new();
}
