namespace com.bugly.sdk;

/// <summary>The ids of the crash-report service, a row for each channel.</summary>
[Serializable]
public class BuglyCfg
{
    [Serializable]
    public class BuglyChannelCfg
    {
        /// <summary>The package name under which the channel sells the game.</summary>
        public string channelTag;
        public string appID, appKey, debugAppID, debugAppKey;
        public Platform platform = Platform.Android;
    }

    public List<BuglyChannelCfg> channelCfgLst = new();

    public BuglyChannelCfg GetBuglyChannelCfg(string channelTag)
    {
        BuglyChannelCfg found = channelCfgLst.Find(row => row.channelTag == channelTag);
        if (found is null) Log.Error(channelCfgLst.Count == 0 ? "未配置 Bugly 渠道数据" : "BuglyCfg channelTag 配置错误:" + channelTag);
        return found;
    }
}
