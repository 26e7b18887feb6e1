using System.Text;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

public static class AssetBundleManager
{
    public static AssetTotalInfo GetLocalAssetInfo() =>
        FileUtils.Instance.GetDataFromFile(ResourceLoad.GetUpdateResPath() + "/assetinfo.json") is { } data ? RecordJson.Read<AssetTotalInfo>(Encoding.UTF8.GetString(data)) : new AssetTotalInfo();
}
