/*
 * Adds a list of ads, empty at first, to the shared SDK settings.
 */
namespace RiveraDazo.Kits.Sdk;

[Serializable]
public class AdConfig : BaseSDKConfig
{
    public List<AdInfo> adInfos = new();
}
