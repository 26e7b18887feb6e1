/*
 * Loads the bundles named in a manifest and files their assets by class and name for GetResource.
 * Start reads the manifest if it is there, and LoadAll starts a LoadAssetBundle task for each
 * bundle and its dependencies; these tasks share the lists of loading and loaded names. Sprites
 * fetched by URL go into the same table, with the URL as name. Apart from that, small files can be
 * saved, and read back from the persistent folder or else from the package.
 */
using System.Collections;
using System.IO;

namespace RiveraDazo.Kits;

/// <summary>Assets by class and name, from bundles of the game's own that lie in the client's package. It may come without any.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
public abstract class BundleAssets<TSelf> : NewestSingleton<TSelf> where TSelf : Component
{
    /// <summary>Assets that are taken in within a frame.</summary>
    const int AssetsPerFrame = 10;

    [NotStored] public Dictionary<Type, Dictionary<string, EngineObject>> resourceDic = new();
    public float loadPercent;
    public List<string> loadedAssetBundles = new(), loadingAssetBundles = new();

    /// <summary>By bundle, up to 2.</summary>
    [NotStored] public Dictionary<string, float> loadProgresses = new();

    public override void Start()
    {
        if (File.Exists(Folders.package + "/Android.u")) StartTask(GetRequestData<byte[]>(GetStreamUrl("Android.u"), LoadAll));
    }

    void LoadAll(byte[] bytes)
    {
        // XOR with the same byte undoes itself, so the call that scrambles also restores: with 5,
        // 12 becomes 9 and 9 becomes 12 again.
        ScrambledFile.Encypt(ref bytes);
        var manifest = Bundle.Open(bytes).Load<BundleManifest>("AssetBundleManifest");
        foreach (string name in manifest.GetAllAssetBundles())
        {
            // A bundle that several others need is named here repeatedly; LoadAssetBundle turns
            // away a name that is loading or loaded.
            foreach (string needed in manifest.GetAllDependencies(name)) StartTask(LoadAssetBundle(needed));
            StartTask(LoadAssetBundle(name));
        }
    }

    public T GetResource<T>(string name) where T : EngineObject => resourceDic.GetValueOrDefault(typeof(T))?.GetValueOrDefault(name) as T;

    /// <summary>
    /// Filed under the object's own class, so GetResource finds it by exactly that class and not by
    /// a base class. A later object with the same class and name takes its place.
    /// </summary>
    public void ParseObj(EngineObject obj) => Named(obj.GetType())[obj.name] = obj;

    Dictionary<string, EngineObject> Named(Type type) => resourceDic.TryGetValue(type, out var found) ? found : resourceDic[type] = new();

    public IEnumerator LoadAssetBundle(string name)
    {
        if (loadedAssetBundles.Contains(name) || loadingAssetBundles.Contains(name)) yield break;
        loadProgresses.TryAdd(name, 0);
        loadingAssetBundles.Add(name);
        byte[] bytes = null;
        yield return StartTask(GetRequestData<byte[]>(GetStreamUrl(name + ".u"), b => bytes = b));
        // Kept: a bundle that does not come is waited for, and not asked for again.
        while (bytes is null) yield return null;
        ScrambledFile.Encypt(ref bytes);
        BundleRequest opening = Bundle.OpenLater(bytes);
        yield return opening;
        UpdateProgress();
        IReadOnlyList<string> paths = opening.bundle == null ? [] : opening.bundle.assetNames;
        // Others need these; nobody asks for them by name.
        if (!name.Contains("dependent"))
            for (int i = 0; i < paths.Count; i++)
            {
                ParseObj(opening.bundle.Load(paths[i]));
                // With 25 assets each adds 0.04, and the task pauses after the 10th and the 20th.
                loadProgresses[name] += 1f / paths.Count;
                if ((i + 1) % AssetsPerFrame != 0) continue;
                UpdateProgress();
                yield return null;
            }
        yield return null;
        loadedAssetBundles.Add(name);
        loadingAssetBundles.Remove(name);
        // The steps above add up to about 1, so 2 tells a finished bundle from one whose assets
        // have just been read.
        loadProgresses[name] = 2;
        UpdateProgress();
        yield return null;
    }

    /// <summary>
    /// The bundle must have been asked for before; an unknown name throws.
    /// </summary>
    public virtual float GetAssetLoadProgress(string assetInfo) => loadProgresses[assetInfo];
    public void UpdateProgress() { }

    /// <typeparam name="T">Bytes, a picture or a text.</typeparam>
    public IEnumerator GetRequestData<T>(string url, Action<T> callback)
    {
        using WebRequest request = WebRequest.Get(url).Send();
        yield return request;
        // After a network error the callback is not called at all.
        if (request.isNetworkError || callback is null) yield break;
        callback((T)(typeof(T) == typeof(string) ? request.text : typeof(T) == typeof(Picture) ? Picture.FromFile(request.bytes) : (object)request.bytes));
    }

    public string GetStreamUrl(string path) => "file://" + Folders.package + "/" + path;

    public void LoadSprite(string url, Action<Sprite> callback)
    {
        if (!Named(typeof(Sprite)).TryGetValue(url, out EngineObject known)) StartTask(DownloaderImage(url, callback));
        else callback?.Invoke(known as Sprite);
    }

    public IEnumerator DownloaderImage(string url, Action<Sprite> callback) => SpriteDownload.Load(url, sprite =>
    {
        // A failed download is not stored, so the next LoadSprite tries again; the callback still
        // gets its null.
        if (sprite != null) Named(typeof(Sprite))[url] = sprite;
        callback?.Invoke(sprite);
    });

    static string Kept(string file) => Folders.Below(Folders.persistent, file);

    public void SaveDataToPersistent(string file, string data) => SaveDataToPersistent(file, System.Text.Encoding.UTF8.GetBytes(data));
    public void SaveDataToPersistent(string file, byte[] data) => SafeFile.Write(Kept(file), data);

    public void GetDataFromPersistentOrStream(string file, Action<byte[]> callback)
    {
        // A saved file goes before the one in the package, and its callback runs before this
        // method returns; otherwise it comes later, from the task.
        if (File.Exists(Kept(file))) callback(File.ReadAllBytes(Kept(file)));
        else StartTask(GetRequestData(GetStreamUrl(file), callback));
    }

    public void GetDataFromPersistentOrStream(string file, Action<string> callback)
    {
        if (File.Exists(Kept(file))) callback(File.ReadAllText(Kept(file)));
        else StartTask(GetRequestData(GetStreamUrl(file), callback));
    }
}
