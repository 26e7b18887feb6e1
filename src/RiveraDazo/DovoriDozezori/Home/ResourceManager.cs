/*
 * Reports half of the base class's load progress, so 1 comes out as 0.5.
 */
namespace DovoriDozezoriEnter;

public class ResourceManager : RiveraDazo.Kits.BundleAssets<ResourceManager>
{
    public override float GetAssetLoadProgress(string assetInfo) => base.GetAssetLoadProgress(assetInfo) / 2;
}
