using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>
/// This part loads them: from bundles, or from an authoring project (<see cref="AssetEditorManager"/>). Names in bundles have no
/// ending, so <c>ext</c> is for the project only.
/// </summary>
public static partial class ResourceLoad
{
    /// <summary>Whether resources come from bundles.</summary>
    public static bool EnableAssetBundle;

    /// <summary>The bundle stays open until <see cref="UnloadResource"/> was called as often.</summary>
    public static T LoadResource<T>(string name) where T : EngineObject =>
        EnableAssetBundle ? AssetBundleManager.Lend<T>(name) : AssetEditorManager.LoadResource<T>(name);

    static T LoadResource<T>(string name, string ext) where T : EngineObject => LoadResource<T>(EnableAssetBundle ? name : name + ext);

    /// <summary>The bundle stays open for as long as the object lives.</summary>
    public static T LoadResourceWithBinding<T>(GameObject bindObj, string name) where T : EngineObject =>
        EnableAssetBundle ? AssetBundleManager.LendTo<T>(bindObj, name) : AssetEditorManager.LoadResource<T>(name);

    public static T[] LoadAllAssetInDir<T>(string dirName) where T : EngineObject =>
        EnableAssetBundle ? [.. AssetBundleManager.GetAllFileInDir(dirName).Select(LoadResource<T>).Where(asset => asset != null)] : AssetEditorManager.LoadAll<T>(dirName);

    /// <returns>A copy, if possible one that was used before.</returns>
    public static GameObject LoadPrefab(string name)
    {
        try
        {
            GameObject copy = PrefabPoolManager.Instance.Get(name);
            if (copy != null) return copy;
            if (!EnableAssetBundle) copy = AssetEditorManager.LoadGameObject(name + ".prefab");
            else if (AssetBundleManager.FindFullName(name) is { } full) copy = AssetBundleManager.LoadGameObject(full);
            else return null;
            if (copy != null)
            {
                copy.AddCompIfNull<PrefabInfo>().prefabName = name;
                return copy;
            }
        }
        catch (Exception e) { Log.Exception(e); }
        Log.Error("LoadPrefab error ! name = " + name + "，资源不存在或者有问题");
        return null;
    }

    public static GameObject LoadPrefabWithTime(string name, float delayTime) => null;

    public static Material LoadMaterial(string name) => LoadResource<Material>(name, ".mat");
    public static Shader LoadShader(string name) => LoadResource<Shader>(name, ".shader");
    public static SoundClip LoadAudioClip(string resName, string ext = ".wav") => LoadResource<SoundClip>(resName, ext);
    public static Texture LoadTexture(string resName, string ext = ".png") => LoadResource<Texture>(resName, ext);
    public static Sprite LoadSprite(string resName, string ext = ".png") => LoadResource<Sprite>(resName, ext);
    public static Sprite LoadSpriteAtlasForUiKit(string name) => EnableAssetBundle ? LoadResource<Sprite>(name) : null;

    /// <param name="bAfterRemove">Lets go of the bundle at once.</param>
    public static TextAsset LoadTextAsset(string name, bool bAfterRemove = true, string ext = ".json") => LoadData<TextAsset>(name, bAfterRemove, ext);

    /// <inheritdoc cref="LoadTextAsset"/>
    public static DataAsset LoadScriptableObject(string name, bool bAfterRemove = true, string ext = ".asset") => LoadData<DataAsset>(name, bAfterRemove, ext);

    /// <summary>Shaders that are made ready ahead. Their bundle stays open.</summary>
    public static EngineObject LoadSVC(string name) => LoadData<EngineObject>(name, false, ".shadervariants");

    static T LoadData<T>(string name, bool bAfterRemove, string ext) where T : EngineObject =>
        EnableAssetBundle ? AssetBundleManager.Read<T>(name, bAfterRemove) : AssetEditorManager.LoadResource<T>(name + ext);

    /// <summary>Takes back one <see cref="LoadResource{T}(string)"/>; other assets are passed over.</summary>
    public static void UnloadResource(EngineObject asset)
    {
        if (EnableAssetBundle) AssetBundleManager.TakeBack(asset);
    }

    public static void UnloadAllAsset<T>(T[] assets) where T : EngineObject
    {
        foreach (T asset in assets) UnloadResource(asset);
    }

    /// <param name="bAllInAB">Loads all that is in their bundles.</param>
    /// <param name="name">For <see cref="StopPreloadByName"/>.</param>
    /// <param name="doneCall">Kept: without bundles it never comes.</param>
    public static void PreloadResource(List<string> nameList, bool bAllInAB, string name, Action doneCall)
    {
        if (EnableAssetBundle) AssetBundleManager.PreloadByName(nameList, bAllInAB, name, doneCall);
    }

    public static void StopPreloadByName(string name)
    {
        if (EnableAssetBundle) AssetBundleManager.StopPreloadTaskByName(name);
        else ResourceManager.StopPreloadTaskByName(name);
    }

    /// <summary>Keeps a bundle open, whoever lets go of it.</summary>
    public static void AddDontUnload(string abName)
    {
        if (EnableAssetBundle) AssetBundleManager.AddDontUnloadBundleName(abName);
    }

    public static void CheckAllAssetBundle() => AssetBundleManager.CheckAllUnused();

    /// <summary>After an update: from now on the new files are found.</summary>
    public static void UnloadAllResource()
    {
        if (EnableAssetBundle) AssetBundleManager.ResetAll();
        FileUtils.Instance.PurgeCachedEntries();
    }

    public static void ShowAssetBundleLoadCount() { }
}
