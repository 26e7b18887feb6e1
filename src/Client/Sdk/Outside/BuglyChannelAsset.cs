/*
 * Wraps the channel table as a data asset and passes lookups on to it.
 */
namespace com.bugly.sdk;

public class BuglyChannelAsset : DataAsset
{
    public BuglyCfg buglyCfg = new();

    public BuglyCfg.BuglyChannelCfg GetBuglyChannelCfg(string channelTag) => buglyCfg.GetBuglyChannelCfg(channelTag);
}
