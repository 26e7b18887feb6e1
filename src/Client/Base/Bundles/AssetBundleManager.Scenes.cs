/*
 * Begins scene loads from bundles, and keeps reference counts for bundles that are only simulated.
 */
namespace Ostrel.Base;

public partial class AssetBundleManager
{
    public static AssetBundleLoadOperation LoadLevelAsync(string bundle, string levelName, bool isAdditive)
    {
        WaitingFor(bundle);
        // The bundle is requested before the operation that depends on it joins
        // m_InProgressOperations.
        LoadAssetBundle(bundle, false);
        var operation = new AssetBundleLoadLevelOperation(bundle, levelName, isAdditive);
        m_InProgressOperations.Add(operation);
        return operation;
    }

    /// <summary>Counts a reference without a bundle.</summary>
    public static void SimulateLoadBundle(string name)
    {
        if (GetLoadState(name) is { } record) record.m_ReferencedCount++;
        else m_LoadedAssetBundles[name] = new LoadedAssetBundle(new CachedAssetBundle(name, default), false);
    }

    public static void SimulateUnloadBundle(string name)
    {
        // With no records at all the release is ignored silently; otherwise an unknown name is
        // reported as released too often.
        if (string.IsNullOrEmpty(name) || m_LoadedAssetBundles.Count == 0) return;
        // The comparison sees the count before the decrement: 2 becomes 1 and the record stays, 1
        // becomes 0 and it goes.
        if (GetLoadState(name) is not { } record) GameObjectPool.PrintError("存在多次释放的隐患：" + name);
        else if (record.m_ReferencedCount-- == 1) m_LoadedAssetBundles.Remove(name);
    }
}
