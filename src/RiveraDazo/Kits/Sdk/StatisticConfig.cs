/*
 * Gives statistics settings their own type, with only the inherited fields.
 */
namespace RiveraDazo.Kits.Sdk;

[Serializable]
public class StatisticConfig : BaseSDKConfig;
