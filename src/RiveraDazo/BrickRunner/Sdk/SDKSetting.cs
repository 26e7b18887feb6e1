/*
 * Plain data in public fields; the lists begin empty, not null, so they can be walked before
 * anything is added.
 */
using RiveraDazo.Kits.Sdk;

namespace BrickRunnerEnter.SDKs;

/// <summary>Keys of services; nothing reads it.</summary>
[Serializable]
public class SDKSetting
{
    public string engine = "Ostrel";
    public bool isAutoLogin;
    public List<AdConfig> adConfigs = new();
    public List<StatisticConfig> statisticConfigs = new();
    public List<PayConfig> payConfigs = new();
}
