/*
 * Extends the shared class by a list that starts empty, not null.
 */
namespace ZizedOzoziru.QoppCore;

[Serializable]
public class AssetTotalInfo : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AssetTotalInfo
{
    /// <summary>Nothing reads it.</summary>
    public List<AssetInfo> configAsset = new();
}
