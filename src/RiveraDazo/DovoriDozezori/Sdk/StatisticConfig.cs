/*
 * Gives BaseSDKConfig a serializable type of its own, adding no members.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class StatisticConfig : BaseSDKConfig;
