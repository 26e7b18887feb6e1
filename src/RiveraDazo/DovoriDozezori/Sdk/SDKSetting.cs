/*
 * Groups serializable settings: engine name, login switch, advert and statistic configurations.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class SDKSetting
{
    public string engine = "Ostrel";
    public bool isAutoLogin;
    public List<AdConfig> adConfigs = new();
    public List<StatisticConfig> statisticConfigs = new();
}
