/*
 * Releases references to bundles and unloads them later, in passes. A release that brings a count
 * to zero puts the record at the front of m_BundleToUnLoad, where the newest stand first.
 * CheckRemoveBundle looks at that queue at intervals, unloads a share when memory is low and trims
 * repeated entries when it grows long. An unloaded bundle also takes along its unreferenced
 * dependencies, and its owners are then examined in a second round through secondUnloadList.
 */
namespace Ostrel.Base;

public partial class AssetBundleManager
{
    /// <summary>Devices with more memory than this never unload.</summary>
    const int PlentyOfMemory = 4499;

    /// <summary>Released bundles; one may stand here more than once.</summary>
    static readonly LinkedList<LoadedAssetBundle> m_BundleToUnLoad = new();

    /// <summary>
    /// With MAJOR_UNLOAD_TYPE only bundles released by name are queued, not dependencies, and
    /// owners are respected. REVISE_AB_REF raises a count that fell to zero to the number of owners
    /// still holding references. Without UNLOAD_CHECK_REF any known owner keeps a bundle,
    /// referenced or not.
    /// </summary>
    public static bool MAJOR_UNLOAD_TYPE = true, REVISE_AB_REF = true, UNLOAD_CHECK_REF = true;
    public static int MEM_UNLOAD_SIZE = 500, MEM_UNLOAD_COUNT = 10, DEFAULT_UNLOAD_PERCENT = 50, TRIM_UNLOAD_COUNT_MIN = 50, TRIM_UNLOAD_COUNT = 200;
    static readonly Dictionary<string, bool> markContainDic = new();
    /// <summary>
    /// Admits each owner to secondUnloadList once per pass, so bundles that lead back to each other
    /// cannot keep the second round going.
    /// </summary>
    static readonly HashSet<string> secondUnloadSet = new();

    /// <summary>The same in order; it grows while it is worked off.</summary>
    static readonly List<string> secondUnloadList = new();

    /// <summary>
    /// In seconds.
    /// </summary>
    readonly int IntervalTime = 2;
    float lastTime;

    /// <summary>Owners that hold a reference themselves.</summary>
    static int HeldOwners(string name) => m_DependencyToOwnerDic.GetValueOrDefault(name)?.Count(o => GetLoadState(o)?.m_ReferencedCount > 0) ?? 0;

    static string[] Needed(string name) => m_Dependencies.GetValueOrDefault(name) ?? [];

    /// <summary>Gives back one reference on a bundle and on each of its dependencies.</summary>
    public static void UnloadAssetBundle(string name, bool unloadAllLoadedObjects)
    {
        if (string.IsNullOrEmpty(name))
        {
            GameObjectPool.PrintError("UnloadAssetBundle null assetBundleName");
            return;
        }
        string[] dependencies = m_Dependencies.GetValueOrDefault(name);
        // Read before the release, which changes the count. If nothing was held, the dependencies
        // are left alone, or they would lose references that belong to others.
        int before = GetLoadState(name)?.m_ReferencedCount ?? 0;
        UnloadAssetBundleInternal(name, unloadAllLoadedObjects, true);
        if (before < 1) Log.Error("主资源引用数无效 abReferencedCount == 0 无法执行卸载其引用资源: " + name);
        else UnloadDependencies(dependencies, unloadAllLoadedObjects);
    }

    public static void UnloadAssetBundleInternal(string name, bool unloadAllLoadedObjects, bool isMajor)
    {
        if (GetLoadState(name) is not { } record) return;
        record.m_ReferencedCount--;
        if (record.m_ReferencedCount > 0) return;
        if (record.m_ReferencedCount < 0)
        {
            GameObjectPool.PrintError("Error-m_ReferencedCount:" + name);
            record.m_ReferencedCount = 0;
        }
        // With a count of 1 and two owners holding references, the release gives 0, then 2, and
        // the bundle is not queued.
        if (REVISE_AB_REF && isMajor && HeldOwners(name) is > 0 and var held)
        {
            record.m_ReferencedCount = held;
            return;
        }
        if (inMemDic.ContainsKey(name)) inMemDic[name] = false;
        // A dependency is not queued in the major mode; it goes when a bundle that needs it is
        // unloaded.
        if (!MAJOR_UNLOAD_TYPE || isMajor) m_BundleToUnLoad.AddFirst(record);
    }

    public static void UnloadDependencies(string[] dependencies, bool unloadAllLoadedObjects)
    {
        if (dependencies is null) return;
        foreach (string dependency in dependencies) UnloadAssetBundleInternal(dependency, unloadAllLoadedObjects, false);
        if (!REVISE_AB_REF) return;
        // A second loop, because a dependency may own another in the same list, and its own
        // release must be counted before owners are.
        foreach (string dependency in dependencies)
            if (GetLoadState(dependency) is { m_ReferencedCount: < 1 } record && HeldOwners(dependency) is > 0 and var held) record.m_ReferencedCount = held;
    }

    public void CheckRemoveBundle()
    {
        if (Clock.realtimeSinceStartup - lastTime <= IntervalTime) return;
        lastTime = Clock.realtimeSinceStartup;
        if (m_BundleToUnLoad.Count == 0) return;
        // Unloading comes first, as it may shorten the queue enough to make the trim needless.
        if (IsLowMem()) UnloadAllUnusedBundle(DEFAULT_UNLOAD_PERCENT);
        if (m_BundleToUnLoad.Count > TRIM_UNLOAD_COUNT) TrimBundleToUnLoad();
    }

    /// <summary>
    /// The total is tested first, so devices with plenty of memory never ask for the available
    /// amount.
    /// </summary>
    public static bool IsLowMem() => Device.totalMemory <= PlentyOfMemory && GetAvailMemory() < MEM_UNLOAD_SIZE;

    /// <summary>In MB. Only Linux says what is free at this moment; elsewhere it is what the last garbage collection saw.</summary>
    public static long GetAvailMemory() => meminfo.getMemInfo(false) ? meminfo.getAvailableMem() : Device.availableMemory;

    /// <summary>
    /// Such a bundle must not be disposed while its file is opening or an asset is still being read
    /// from it.
    /// </summary>
    static bool Busy(LoadedAssetBundle record) => record.State == BundleState.Opening || record.m_LoadAssetRequest is { isDone: false };

    /// <summary>Whether bundles that need this one keep it.</summary>
    static bool KeptByOwners(string name) => m_DependencyToOwnerDic.GetValueOrDefault(name) is { Count: > 0 } && (!UNLOAD_CHECK_REF || HeldOwners(name) > 0);

    /// <summary>Unloads released bundles until about this share of the queue is gone.</summary>
    public static void UnloadAllUnusedBundle(int percent)
    {
        // Here dependencies were queued too, so the count alone decides; percent and owners play
        // no part. Records in use again are dropped from the queue and return with their next
        // release to zero.
        if (!MAJOR_UNLOAD_TYPE)
        {
            foreach (LoadedAssetBundle record in m_BundleToUnLoad)
            {
                if (record.m_ReferencedCount > 0 || string.IsNullOrEmpty(record.Name)) continue;
                m_LoadedAssetBundles.Remove(record.Name);
                inMemAssetDic.Remove(record.Name);
                record.Dispose();
                TriggerUnLoaded(record.Name);
            }
            m_BundleToUnLoad.Clear();
            return;
        }
        int length = m_BundleToUnLoad.Count, step = 0;
        float removed = 0;
        secondUnloadSet.Clear();
        secondUnloadList.Clear();
        LinkedListNode<LoadedAssetBundle> node = m_BundleToUnLoad.First;
        // The share must be exceeded: with 10 entries and 50 percent, the fifth removal gives 0.5
        // and the loop goes on, the sixth ends it. Bundles that have to stay use up steps but do
        // not add to the share.
        for (; step < length && node is not null && (length - m_BundleToUnLoad.Count) / (float)length <= percent / 100f; step++)
        {
            // Taken beforehand, because a removed node loses its link to the next.
            LinkedListNode<LoadedAssetBundle> next = node.Next;
            LoadedAssetBundle record = node.Value;
            // In use again, nameless or without a valid resource: the entry leaves the queue with
            // nothing unloaded, yet counts towards the share.
            bool nothing = record.m_ReferencedCount >= 1 || string.IsNullOrEmpty(record.Name) || !record.IsResValid();
            if (nothing || !(KeptByOwners(record.Name) || Busy(record)))
            {
                if (!nothing) UnloadWithFreeNeeds(record);
                m_BundleToUnLoad.Remove(node);
                removed++;
            }
            node = next;
        }
        // Goes by index because unloading an owner appends that owner's owners to the list, which
        // a foreach would not survive.
        for (int i = 0; i < secondUnloadList.Count; i++)
        {
            string name = secondUnloadList[i];
            if (name is null) Log.Warning("Unload Error!! abn is nil");
            else if (GetLoadState(name) is { } record)
            {
                /// <summary>
                /// A busy owner may not be in the queue, so it is put there for a later pass; the
                /// trim below removes any double.
                /// </summary>
                if (Busy(record)) m_BundleToUnLoad.AddFirst(record);
                else UnloadMainBundle(record);
            }
        }
        Log.Info(string.Format("Major1,{0},{1} {2}", removed, step, secondUnloadSet.Count));
        TrimBundleToUnLoad();
    }

    public static void UnloadOneBundle(LoadedAssetBundle record)
    {
        if (string.IsNullOrEmpty(record.Name)) return;
        inMemAssetDic.Remove(record.Name);
        m_abCallbackDic.Remove(record.Name);
        record.Dispose();
        TriggerUnLoaded(record.Name);
    }

    /// <summary>Unloads a bundle and what only it needed. The assets of their other owners refer to theirs, so those have to go as well.</summary>
    static void UnloadWithFreeNeeds(LoadedAssetBundle record)
    {
        UnloadOneBundle(record);
        AddNextUnloadOp(record.Name);
        foreach (string dependency in Needed(record.Name))
            if (GetLoadState(dependency) is { m_ReferencedCount: <= 0 } free)
            {
                UnloadOneBundle(free);
                AddNextUnloadOp(dependency);
            }
    }

    /// <summary>
    /// Call it after unloading the named bundle, so that its owners get their turn in the second
    /// round.
    /// </summary>
    public static void AddNextUnloadOp(string name)
    {
        foreach (string owner in m_DependencyToOwnerDic.GetValueOrDefault(name) ?? [])
            if (secondUnloadSet.Add(owner)) secondUnloadList.Add(owner);
    }

    public static void UnloadMainBundle(LoadedAssetBundle record)
    {
        // The tests of the first round apply again, as an owner may be referenced, already
        // unloaded or needed by a bundle in use.
        if (record is null || record.m_ReferencedCount > 0 || string.IsNullOrEmpty(record.Name) || !record.IsResValid() || KeptByOwners(record.Name)) return;
        UnloadWithFreeNeeds(record);
    }

    /// <summary>Leaves each bundle once in the queue, at its oldest place.</summary>
    public static void TrimBundleToUnLoad()
    {
        if (m_BundleToUnLoad.Count == 0) return;
        int total = m_BundleToUnLoad.Count, deal = 0;
        markContainDic.Clear();
        // Goes from the oldest entry to the newest, so the later finds are the ones removed: A, B,
        // A from the front becomes B, A.
        for (LinkedListNode<LoadedAssetBundle> node = m_BundleToUnLoad.Last, before; node is not null; node = before)
        {
            before = node.Previous;
            if (markContainDic.TryAdd(node.Value.Name, true)) continue;
            m_BundleToUnLoad.Remove(node);
            deal++;
        }
        // The limit follows what is left: 200 entries give 300, while 10 count as 50 and give 75.
        // A queue of bundles that cannot go yet is thus not trimmed at each check.
        TRIM_UNLOAD_COUNT = (int)(Math.Max(m_BundleToUnLoad.Count, TRIM_UNLOAD_COUNT_MIN) * TRIM_UNLOAD_COUNT_SCALE);
        Log.Info(string.Format("TrimBundleToUnLoad-total:{0} deal:{1} now:{2} TRIM_UNLOAD_COUNT:{3}", total, deal, m_BundleToUnLoad.Count, TRIM_UNLOAD_COUNT));
    }
}
