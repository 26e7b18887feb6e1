namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>This part lends assets by their short names. All answer null for a name that leads nowhere.</summary>
public abstract partial class AssetBundles<TCopy, TList>
{
    // By the asset's instanceId, for those that Lend gave out.
    static readonly Dictionary<int, string> m_refrencePathDic = new();
    static readonly Dictionary<int, int> m_refrenceCountDic = new();

    /// <summary>The bundle stays open until <see cref="TakeBack"/> was called as often.</summary>
    public static T Lend<T>(string name) where T : EngineObject
    {
        if (FindFullName(name) is not { } full) return null;
        T asset = LoadAssetAndRetainAB<T>(full);
        if (asset == null) return null;
        m_refrencePathDic.TryAdd(asset.instanceId, full);
        m_refrenceCountDic[asset.instanceId] = m_refrenceCountDic.GetValueOrDefault(asset.instanceId) + 1;
        return asset;
    }

    /// <summary>Takes back one <see cref="Lend{T}"/>; other assets are passed over.</summary>
    public static void TakeBack(EngineObject asset)
    {
        if (asset == null || !m_refrenceCountDic.TryGetValue(asset.instanceId, out int count)) return;
        if (FindFullName(m_refrencePathDic[asset.instanceId]) is not { } full) return;
        ReleaseAB(full);
        if (count > 1)
        {
            m_refrenceCountDic[asset.instanceId] = count - 1;
            return;
        }
        m_refrenceCountDic.Remove(asset.instanceId);
        m_refrencePathDic.Remove(asset.instanceId);
    }

    /// <summary>The bundle stays open for as long as the object lives.</summary>
    public static T LendTo<T>(GameObject bindObj, string name) where T : EngineObject =>
        FindFullName(name) is { } full ? LoadAssetWithBinding<T>(bindObj, full) : null;

    /// <summary>Something that is read once.</summary>
    /// <param name="name">A short name.</param>
    /// <param name="bAfterRemove">Lets go of the bundle at once.</param>
    public static T Read<T>(string name, bool bAfterRemove) where T : EngineObject
    {
        if (FindFullName(name) is not { } full) return null;
        T asset = LoadAssetAndRetainAB<T>(full);
        if (asset != null && bAfterRemove) ReleaseAB(full);
        return asset;
    }

    /// <inheritdoc cref="Preload"/>
    /// <param name="nameList">Short names.</param>
    /// <param name="doneCall">Called at once when none of them leads anywhere.</param>
    public static void PreloadByName(List<string> nameList, bool bAllInAB, string name, Action doneCall)
    {
        List<string> resolved = nameList.ConvertAll(FindFullName);
        resolved.RemoveAll(full => full is null);
        if (resolved.Count > 0) Preload(resolved, bAllInAB, name, doneCall);
        else doneCall?.Invoke();
    }
}
