/*
 * Carries the serialized settings that the ad, pay and statistic configs inherit.
 */
namespace RiveraDazo.Kits.Sdk;

[Serializable]
public class BaseSDKConfig
{
    public string name, appId, appKey;
    public bool enable;
    public string className, version, dependency;
}
