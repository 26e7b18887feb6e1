/*
 * Logs a snapshot of the manager's shared collections: bundles loading, names due for callbacks,
 * waiting requests, and loaded bundles that are still referenced. For each valid one of the last
 * group it also checks the dependencies, to show which of them are not usable.
 */
using System.Text;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    readonly DebugSecret secret = new([1, 3, 1, 3, 2, 2, 3, 1]);

    /// <summary>Writes what is loaded, loading and waited for to the log.</summary>
    static void Dump()
    {
        Log.Info("******************m_BundleToLoading" + m_BundleToLoading.Count);
        foreach (LoadedAssetBundle record in m_BundleToLoading)
            Log.Info(string.Format("Loading-{0},IsResValid:{1},:rc:{2},IsIdle:{3}", record.Name, record.IsResValid(), record.m_ReferencedCount, record.IsIdle()));
        Log.Info("******************m_BundleToCallback" + m_BundleToCallback.Count);
        foreach (string name in m_BundleToCallback)
        {
            LoadedAssetBundle record = GetLoadState(name);
            // A name may have no record any more; its fields are then printed empty.
            Log.Info(string.Format("Callback-{0},IsResValid:{1},:rc:{2},IsIdle:{3}", name, record?.IsResValid(), record?.m_ReferencedCount, record?.IsIdle()));
        }
        foreach ((string name, List<LoadConfig> waiting) in m_abCallbackDic)
            if (waiting.Count > 0) Log.Info(string.Format("m_abCallbackDic:{0} cbs:{1}", name, waiting.Count));
        FSMgr.Instance.Print();
        var text = new StringBuilder();
        foreach (LoadedAssetBundle record in m_LoadedAssetBundles.Values)
        {
            // Bundles that nobody holds are left out, which keeps the list to those in use.
            if (record.m_ReferencedCount == 0) continue;
            text.AppendLine(string.Format("la:-{0},rc:{1},IsResValid:{2}", record.Name, record.m_ReferencedCount, record.IsResValid()));
            if (!record.IsResValid()) continue;
            foreach (string dependency in Needed(record.Name))
            {
                LoadedAssetBundle needed = GetLoadState(dependency);
                // A missing record gives null, not true, so it is reported like an invalid one.
                if (needed?.IsResValid() == true) continue;
                string line = string.Format("--{0},rc:{1},IsResValid:{2}", dependency, needed?.m_ReferencedCount, needed?.IsResValid());
                // Red marks a dependency that is missing or has no references. An invalid one with
                // a count of 2 is still held and stays plain.
                text.AppendLine(needed?.m_ReferencedCount > 0 ? line : "<color=#ff0000>" + line + "</color>");
            }
        }
        Log.Info(text);
        Log.Info(string.Format("GetAvailMemory:{0} -- {1}", GetAvailMemory(), m_BundleToUnLoad.Count));
        Log.Info("***** dump done ******");
    }
}
