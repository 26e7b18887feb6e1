/*
 * Lends assets by name from lists in which the oldest goes out first. GetObj takes from the list
 * or loads on a miss, and RecycleObj appends what comes back.
 */
namespace RiveraDazo.Kits.Launch;

// Assets of other kinds.
public partial class ObjectPool<TSelf, TCopy>
{
    readonly Dictionary<string, List<EngineObject>> allPoolDic = new();

    /// <summary>Kept: an asset that was just loaded is lent once more before it is loaded again.</summary>
    public T GetObj<T>(string path, object key) where T : EngineObject
    {
        string name = key.ToString(), filed = Filed(name);
        if (!allPoolDic.TryGetValue(filed, out List<EngineObject> assets)) allPoolDic[filed] = assets = new();
        T asset;
        if (assets.Count > 0)
        {
            // The list is found by name alone, without the path or T, so a name must stand for one
            // type, or this cast throws.
            asset = (T)assets[0];
            assets.RemoveAt(0);
        }
        else
        {
            asset = LocalAssetMgr<TCopy>.Instance.Load_Asset<T>(path, name);
            if (asset == null) return null;
            assets.Add(asset);
        }
        asset.name = filed;
        return asset;
    }

    public void RecycleObj<T>(T t) where T : EngineObject
    {
        // Filed under its present name, so GetObj finds it again only if that name was left alone.
        if (!allPoolDic.TryGetValue(t.name, out List<EngineObject> assets)) allPoolDic[t.name] = assets = new();
        assets.Add(t);
    }
}
