/*
 * Looks up integer settings, first in a channel configuration and then in the package's ResKey.
 * LoadConfig makes the one ChannelCfg component at its first call and reuses it later; before
 * that, TryGetResKeyInt finds package values only.
 */
using Ostrel.Common;

namespace AssetLoadCfg;

[ScriptSlots]
public static class LoadChannelCfg
{
    static ChannelCfg channelCfg;

    public static void LoadConfig(Action<ChannelCfg> callback)
    {
        if (channelCfg == null)
        {
            channelCfg = new GameObject("LoadChannelGo").AddComponent<ChannelCfg>();
            // What it reads holds for the process.
            Persist(channelCfg.gameObject);
        }
        channelCfg.LoadChannelCfg(callback);
    }

    /// <summary>The channel's own value, else the package's.</summary>
    public static int TryGetResKeyInt(string key)
    {
        if (channelCfg != null && channelCfg.TryGetValue(key, out long value))
        {
            Log.Warning(string.Format("TryGetResKeyInt channelCfg key:{0}, valud:{1}", key, value));
            // Keeps the low 32 bits instead of throwing: 4294967297 becomes 1.
            return unchecked((int)value);
        }
        Log.Warning("TryGetResKeyInt ResKey key:" + key);
        return ResKey.Instance == null ? 0 : ResKey.Instance.GetInt(key);
    }
}
