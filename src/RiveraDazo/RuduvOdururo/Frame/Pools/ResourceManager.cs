using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Knows assets by kind and name, from bundles that lie beside the game. Within a client there are none, and all screens stand in the template.</summary>
public class ResourceManager : MonoSingleton<ResourceManager>
{
    [NotStored] public Dictionary<Type, Dictionary<string, EngineObject>> resourceDic = new();

    /// <summary>From 0 to 1.</summary>
    public float loadPercent;
    public float loadingCount, loadCount;

    /// <summary>Bundles that are read whole as soon as they are open. The others wait until all are, and then for some seconds.</summary>
    public List<string> syncLoadAssets = new();
    public float delayLoadTime = 1;
    readonly List<(string name, BundleRequest request)> assetBundleCreateRequests = new();

    public override void Start() => LoadResource();

    public void LoadResource()
    {
        string folder = Folders.package + "/";
        if (!System.IO.File.Exists(folder + "Android")) return;
        Bundle list = Bundle.Open(folder + "Android");
        if (list == null) return;
        string[] names = list.Load<BundleManifest>("AssetBundleManifest").GetAllAssetBundles();
        (loadPercent, loadCount) = (0, names.Length);
        foreach (string name in names) assetBundleCreateRequests.Add((name, Bundle.OpenLater(folder + name)));
    }

    public override void Update()
    {
        // One a frame, so that the game goes on meanwhile.
        int ready = assetBundleCreateRequests.FindIndex(r => !r.request.keepWaiting);
        if (ready < 0) return;
        (string name, BundleRequest request) = assetBundleCreateRequests[ready];
        assetBundleCreateRequests.RemoveAt(ready);
        if (request.bundle == null) Log.Error("The bundle '" + name + "' can't be opened");
        else if (syncLoadAssets.Contains(name))
        {
            foreach (string asset in request.bundle.assetNames) Register(request.bundle.Load(asset));
            request.bundle.Unload(withAssets: false);
        }
        else StartTask(LoadLater(request.bundle));
        loadPercent = ++loadingCount / loadCount;
    }

    IEnumerator LoadLater(Bundle bundle)
    {
        while (loadPercent < 1) yield return null;
        yield return Wait.Seconds(delayLoadTime);
        foreach (string asset in bundle.assetNames)
        {
            Register(bundle.Load(asset));
            yield return null;
        }
    }

    Dictionary<string, EngineObject> Named(Type type) => resourceDic.TryGetValue(type, out var found) ? found : resourceDic[type] = new();

    void Register(EngineObject asset) => Named(asset.GetType())[asset.name] = asset;

    public T GetResource<T>(string name) where T : EngineObject => resourceDic.GetValueOrDefault(typeof(T))?.GetValueOrDefault(name) as T;

    public void LoadSprite(string url, Action<Sprite> callback)
    {
        if (Named(typeof(Sprite)).TryGetValue(url, out EngineObject known)) callback?.Invoke(known as Sprite);
        else
            StartTask(RiveraDazo.Kits.SpriteDownload.Load(url, sprite =>
            {
                if (callback is null) return;
                if (sprite != null) Named(typeof(Sprite))[url] = sprite;
                callback(sprite);
            }));
    }
}
