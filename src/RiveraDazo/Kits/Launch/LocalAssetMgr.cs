/*
 * Fetches a game's assets from the pool object by path, or through Outside from the built-in
 * resources or the game's loader. Loaders that return an asset pass it through Found, which logs
 * the fault and hands back null, so callers must expect null. Parts of the pool are the templates
 * themselves, not copies: changing one changes what the next call gets. Tables come by callback
 * instead.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>
/// A game's templates, pictures and texts. Most are parts of its main template, below its pool object. What is missing is told
/// in the log and comes as null.
/// </summary>
public partial class LocalAssetMgr<TCopy> : LazySingleton<LocalAssetMgr<TCopy>> where TCopy : ILaunchCopy
{
    public const string basic_ui = "UI/", basic_refdata = "refdata/", basic_music = "Sound/", basic_path = "Prefab/";

    /// <summary>
    /// Running it again changes nothing, since no slash is left to replace, or the separator is the
    /// slash itself.
    /// </summary>
    public void Init() => EditorFilePath = EditorFilePath.Replace('/', System.IO.Path.DirectorySeparatorChar);

    public void Clear() { }

    static T Found<T>(T asset, string fault) where T : EngineObject
    {
        if (asset != null) return asset;
        Log.Error(fault);
        return null;
    }

    static GameObject Part(string path, string fault)
    {
        // The null test before gameObject lets a missing part reach Found and be logged, rather
        // than throw here.
        var found = Util.GetChildControl<Transform>(TCopy.pool, path);
        return Found(found == null ? null : found.gameObject, fault);
    }

    /// <summary>A window's template.</summary>
    public GameObject Load_UI(string name) => Part(basic_ui + "Win_" + name, "Failed UIPrb_Local from " + name);

    public GameObject Load_Prefab(string name) => Part(basic_path + name, "Failed Load_Prefab from " + name);

    /// <summary>What windows are made of.</summary>
    public GameObject Load_UIPrefab(string name) => Part(TCopy.windowParts + name, "Failed Load_UIPrefab from " + basic_ui + name);

    public Sprite Load_UISprite(string pack, string name)
    {
        // Pictures hang on sprite renderers in the pool: pack "Icons" and name "Coin" are looked
        // for at "Art/Icons/Coin". Only the log message is in lower case.
        var holder = Util.GetChildControl<SpriteRenderer>(TCopy.pool, "Art/" + pack + "/" + name);
        return Found(holder == null ? null : holder.sprite, "Load_UISprite: sprite = " + name.ToLowerInvariant() + ", failed!");
    }

    public Material Load_Material(string name)
    {
        var holder = Util.GetChildControl<Renderer>(TCopy.pool, TCopy.materials + name);
        return Found(holder == null ? null : holder.sharedMaterial, "Failed Load_Material from " + name);
    }

    /// <summary>
    /// The game's own sounds come first, even when hasSounds is false. Without them, hasSounds
    /// false skips the search, yet the null is still logged as a failure.
    /// </summary>
    public SoundClip Load_Music(string name) => Found(TCopy.sounds is { } own ? own(name) : TCopy.hasSounds ? Outside<SoundClip>(basic_music + name) : null, "Failed Load_Music from " + basic_music + name);

    public GameObject Load_Avatar(string name) => Found(Outside<GameObject>("Atlas/Avatar/" + name), "Failed Load_Avatar from Atlas/Avatar/" + name);

    public GameObject Load_Anim(string name) => Found(Outside<GameObject>("Atlas/Anim/" + name), "Failed Load_Anim from Atlas/Anim/" + name);

    static T Outside<T>(string path) where T : EngineObject
    {
        if (!TCopy.asksLoader) return Resources.Load<T>(path);
        // A loader that answers later comes too late.
        T found = null;
        // An asset of another type becomes null through the cast. For a sound "click" the loader
        // is asked for "Prefab//Sound/click".
        TCopy.loader("Prefab//" + path, asset => found = asset as T);
        return found;
    }

    /// <summary>Calls back with the text of a table, or with null.</summary>
    public void Load_RefData(string name, Action<TextAsset> callback)
    {
        // The single table answers for any name. Otherwise folder, name and ending are joined
        // without a separator, so the folder must bring its own closing slash.
        if (TCopy.onlyTable != null) callback(TCopy.onlyTable);
        else if (TCopy.tables is { } folder) TCopy.loader(folder + name + ".txt", asset => callback(asset as TextAsset));
        else
        {
            Log.Error("Failed Load_RefData from " + basic_refdata + name);
            callback(null);
        }
    }

    /// <summary>
    /// Goes to the built-in resources even when asksLoader is set.
    /// </summary>
    public T Load_Asset<T>(string path, string name) where T : EngineObject => Found(Resources.Load<T>(path + "/" + name), "Failed Load_Asset from " + path + "/" + name);

    public void Load_Scene(string name)
    {
        Log.Warning("Load_Scene : " + name);
        Scenes.Load(name);
    }
}
