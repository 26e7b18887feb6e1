/*
 * Adds a list of adverts, empty at first, to BaseSDKConfig.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class AdConfig : BaseSDKConfig
{
    public List<AdInfo> adInfos = new();
}
