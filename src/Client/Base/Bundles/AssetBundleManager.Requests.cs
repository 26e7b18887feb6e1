using System.Globalization;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    /// <summary>Who waits for a bundle, in order.</summary>
    static readonly Dictionary<string, List<LoadConfig>> m_abCallbackDic = new();
    static readonly LinkedList<CallBackConfig> m_ListToCallback = new();

    /// <summary>Loaded main assets, or all assets as an array, by bundle.</summary>
    static readonly Dictionary<string, object> inMemAssetDic = new(512);
    static readonly Dictionary<string, bool> m_AssetBundleNameCall = new();

    public static void LoadAssetAsync(string bundle, string assetName, Type type, Action<object> callback) => LoadAssetAsync(bundle, assetName, type, callback, false);

    /// <summary>Asks for a bundle's main asset. The answer comes in a later pass, never inside this call.</summary>
    public static void LoadAssetAsync(string bundle, string assetName, Type type, Action<object> callback, bool isManifest)
    {
        bool complete = LoadAssetBundle(bundle, isManifest);
        object stored = GetAssets(bundle, null, null);
        if (stored is EngineObject asset && asset != null) m_ListToCallback.AddLast(new CallBackConfig { callback = callback, obj = asset });
        else
        {
            // All assets, or one that was destroyed, are no answer to this question.
            if (stored is not null) ForgetAssets(bundle);
            WaitingFor(bundle).Add(new LoadConfig { callback = callback, loadType = LoadConfig.SINGLE });
            if (complete) m_BundleToCallback.Add(bundle);
        }
        m_AssetBundleNameCall[bundle] = true;
    }

    static List<LoadConfig> WaitingFor(string bundle)
    {
        if (!m_abCallbackDic.TryGetValue(bundle, out List<LoadConfig> waiting)) m_abCallbackDic[bundle] = waiting = new();
        return waiting;
    }

    /// <summary>Asks for all assets of a bundle, as an array.</summary>
    public static void LoadAssetBundleLoadAllAssetsAsync(string bundle, Action<object> callback)
    {
        WaitingFor(bundle).Add(new LoadConfig { callback = callback, loadType = LoadConfig.ALL });
        if (LoadAssetBundle(bundle, false))
        {
            // What was loaded before may have been the main asset alone.
            ForgetAssets(bundle);
            m_BundleToCallback.Add(bundle);
        }
        else if (GetLoadState(bundle) is { } record)
        {
            if (!m_BundleToLoading.Contains(record)) m_BundleToLoading.AddFirst(record);
        }
        else Log.Error("LoadAssetBundleLoadAllAssetsAsync error no GetLoadState:" + bundle);
    }

    /// <summary>The next answer is loaded anew.</summary>
    static void ForgetAssets(string bundle)
    {
        inMemAssetDic.Remove(bundle);
        if (GetLoadState(bundle) is { } record) record.m_LoadAssetRequest = null;
    }

    /// <summary>Stores an asset when one is given, and returns what is stored.</summary>
    public static object GetAssets(string bundle, object asset, string assetName)
    {
        string key = string.IsNullOrEmpty(assetName) ? bundle : bundle + "|" + assetName;
        if (asset is not null) inMemAssetDic[key] = asset;
        return inMemAssetDic.GetValueOrDefault(key);
    }

    /// <summary>Loads the assets of bundles that are there, and answers who waits for them.</summary>
    public void CheckBundleToCallBack()
    {
        for (int i = m_BundleToCallback.Count - 1; i >= 0; i--)
        {
            if (i >= m_BundleToCallback.Count) continue;
            string name = m_BundleToCallback[i];
            bool isSettled = true;
            Guard.Run(() => isSettled = Answer(name));
            // A callback may have emptied the list, or run this pass itself.
            if (isSettled && i < m_BundleToCallback.Count && m_BundleToCallback[i] == name) m_BundleToCallback.RemoveAt(i);
        }
    }

    /// <returns>Whether the entry is settled; otherwise it is looked at again in the next pass.</returns>
    static bool Answer(string name)
    {
        if (!m_abCallbackDic.TryGetValue(name, out List<LoadConfig> waiting) || waiting.Count == 0 || waiting[0].loadType == LoadConfig.LEVEL) return true;
        LoadedAssetBundle record = GetLoadState(name);
        object asset = GetAssets(name, null, null);
        if (asset is null)
        {
            if (m_Dependencies.GetValueOrDefault(name) is { Length: > 0 } needed && m_abDependenciesStateDic.TryGetValue(name, out CountDictionary<string> state) && state.initCount < needed.Length) return true;
            if (record is null || !record.LoadAsset(waiting[0].callback, waiting[0].loadType)) return false;
            asset = GetAssets(name, waiting[0].GetAsset(record.m_LoadAssetRequest), null);
            if (asset is null)
            {
                Log.Error(Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture) + "trigger loaded error:" + name);
                return true;
            }
        }
        if (record is null) return false;
        // Taken out first: a callback may ask for the same bundle again, and that request must neither be lost nor break the walk.
        m_abCallbackDic.Remove(name);
        if (record.m_ReferencedCount < 1) return true;
        foreach (LoadConfig one in waiting)
        {
            try { one.Call(asset); }
            catch (Exception e)
            {
                string text = GameObjectPool.PrintError(name + "|" + e);
                TrackEvent("asset_callback_error", new() { ["asset_name"] = name, ["err"] = text }, JsonModule.Indented);
            }
        }
        return !m_abCallbackDic.ContainsKey(name);
    }

    /// <summary>Answers requests whose asset was there already.</summary>
    public void CheckListToCallBack()
    {
        while (m_ListToCallback.First is { } first)
        {
            m_ListToCallback.RemoveFirst();
            try { first.Value.callback?.Invoke(first.Value.obj); }
            catch (Exception e) { Log.Error(e.ToString()); }
        }
    }
}
