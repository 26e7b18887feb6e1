/*
 * Loads the version file from the package folder, decrypts it if needed, and answers lookups by
 * key from the values it held. LoadChannelCfg decides by loadState whether to start the Load
 * coroutine, and callbacks gather in loadedCallback until the values are in. Both typed lookups
 * end in the generic TryGetValue, which checks the type and converts nothing.
 */
using System.Collections;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;

namespace AssetLoadCfg;

/// <summary>The top-level values of the version file that a channel's package carries.</summary>
[ScriptSlots]
public class ChannelCfg : Component
{
    public Dictionary<string, object> assetsUpdateInfo;
    public bool isGarbleUpdateJson;
    public Action<ChannelCfg> loadedCallback;
    public LoadState loadState;

    /// <summary>Starts the load, joins one, or answers at once.</summary>
    public void LoadChannelCfg(Action<ChannelCfg> callback)
    {
        switch (loadState)
        {
            // A request is already under way, so the callback only joins those that Load will
            // call.
            case LoadState.LOADING:
                loadedCallback += callback;
                break;
            case LoadState.LOADED:
                try { callback?.Invoke(this); }
                catch (Exception e) { Log.Error(e.ToString()); }
                break;
            default:
                // LOADFAILED ends up here too, so a later call tries again. Without an ABPathKey
                // the flag keeps the value it has.
                if (ABPathKey.Instance == null) Log.Info("ChannelCfg  not use GarbleAb");
                else isGarbleUpdateJson = !string.IsNullOrEmpty(ABPathKey.Instance.Get("update.json"));
                StartTask(Load(callback));
                break;
        }
    }

    public IEnumerator Load(Action<ChannelCfg> callback)
    {
        loadState = LoadState.LOADING;
        loadedCallback += callback;
        // Values of an earlier attempt must not remain. From here on the map is not null, so a
        // lookup during the load gives false without an error in the log.
        assetsUpdateInfo = new();
        string address = BaseLoader.GetStreamingAssetsPath() + AssetBundleManager.UPDATE_CONFIG;
        using Engine.WebRequest request = Engine.WebRequest.Get(address).Send();
        Log.Info("AssetLoadCfg Load finished");
        yield return request;
        if (request.error is not null)
        {
            loadState = LoadState.LOADFAILED;
            Log.Error("Load:" + address + ",error:" + request.error);
            yield break;
        }
        // Set before the callbacks run, so that one which calls LoadChannelCfg again is answered
        // at once instead of being queued.
        loadState = LoadState.LOADED;
        try
        {
            string text;
            if (isGarbleUpdateJson)
            {
                text = AssetBundleManager.DecryptUpdateConfig(request.bytes);
                // Which file it was, not what it says: it was stored encrypted for a reason.
                Log.Info("AssetsUpdator.Load update.json decryptor done. " + text.Length + " characters");
            }
            else text = Encoding.UTF8.GetString(request.bytes);
            // The top level has to be a JSON object; anything else throws here and is logged
            // below, before a callback runs.
            foreach ((string key, object value) in (Dictionary<string, object>)Json.Read(text)) assetsUpdateInfo[key] = value;
            loadedCallback?.Invoke(this);
            loadedCallback = null;
        }
        catch (Exception e) { Log.Error(e.ToString()); }
    }

    public bool TryGetValue(string key, out object value)
    {
        value = null;
        if (assetsUpdateInfo is not null) return assetsUpdateInfo.TryGetValue(key, out value);
        Log.Error("ChannelCfg, update.json 未加载");
        return false;
    }

    public bool TryGetValue(string key, out long value) => TryGetValue<long>(key, out value);

    public bool TryGetValue<T>(string key, out T value)
    {
        value = default;
        if (assetsUpdateInfo is null)
        {
            Log.Error("ChannelCfg, map 为空");
            return false;
        }
        if (!assetsUpdateInfo.TryGetValue(key, out object found)) return false;
        // A stored null counts as found only where T can be null. For string this gives true and
        // null; for long the default is 0, so it goes on to the error below.
        if (found is null && value is null) return true;
        // The type has to fit exactly: a boxed int 5 asked for as long fails, though the number
        // would fit.
        if (found is T typed)
        {
            value = typed;
            return true;
        }
        Log.Error(string.Format("将 {0} 属性转换为 {1} 类型失败\n{2}", key, typeof(T).Name, "it is " + (found?.GetType().Name ?? "null")));
        return false;
    }
}
