using System.IO;

namespace Engine;

/// <summary>
/// An opened bundle of packed content. Its assets are made when they are first asked for, and shared from then on.
/// Assets it refers to are found in the other open bundles, and in the client's own package.
/// </summary>
public sealed partial class Bundle : EngineObject
{
    readonly List<PackedAsset> packed;
    readonly Dictionary<string, PackedAsset> byPath;
    readonly Dictionary<string, LoadedAsset> loaded = new();
    readonly List<string> paths = new(), scenePaths = new();

    Bundle(string name, List<PackedAsset> packed)
    {
        this.name = name;
        this.packed = packed;
        byPath = packed.ToDictionary(p => p.path);
        foreach (PackedAsset asset in packed)
            if (asset.path.EndsWith(AssetMaker.Scene, StringComparison.Ordinal)) scenePaths.Add(asset.path);
            else paths.Add(asset.path);
    }

    /// <summary>Paths of its assets, the main one first.</summary>
    public IReadOnlyList<string> assetNames => paths;

    /// <summary>Paths of its scenes; <see cref="Scenes.Load(string, SceneMode)"/> finds them by name while the bundle is open.</summary>
    public IReadOnlyList<string> sceneNames => scenePaths;

    public EngineObject mainAsset => paths.Count == 0 ? null : Load(paths[0], typeof(EngineObject));

    public bool Contains(string asset) => Find(asset) is not null;

    /// <summary>An asset by path, file name, or name without ending, whatever the case. Null when there is none of this type.</summary>
    public T Load<T>(string asset) where T : EngineObject => (T)Load(asset, typeof(T));

    public EngineObject Load(string asset, Type type = null)
    {
        MainThread.Check();
        if (destroyed) { Log.Error("The bundle of '" + asset + "' was unloaded"); return null; }
        type ??= typeof(EngineObject);
        // Several files may share a name and differ in their ending.
        foreach (PackedAsset found in Named(asset))
            if (Make(found).Find("", type, found.path) is { } made) return made;
        Bundles.TellMissing(asset, "The bundle " + name + " has no " + type.Name + " '" + asset + "'" + Nearest.Hint(asset ?? "", paths));
        return null;
    }

    /// <summary>All assets of a type, in order, with the parts of their files.</summary>
    public T[] LoadAll<T>() where T : EngineObject => LoadAll(typeof(T)).Cast<T>().ToArray();

    public EngineObject[] LoadAll(Type type = null)
    {
        MainThread.Check();
        type ??= typeof(EngineObject);
        return packed.Where(p => !p.path.EndsWith(AssetMaker.Scene, StringComparison.Ordinal)).SelectMany(p => All(Make(p), type)).ToArray();
    }

    /// <summary>An asset with the parts of its file: the sprites of one picture.</summary>
    public EngineObject[] LoadWithParts(string asset, Type type = null) =>
        Find(asset) is { } found ? All(Make(found), type ?? typeof(EngineObject)).ToArray() : [];

    static IEnumerable<EngineObject> All(LoadedAsset asset, Type type)
    {
        if (type.IsInstanceOfType(asset.main)) yield return asset.main;
        // The objects of a template are no assets of their own.
        if (asset.main is GameObject) yield break;
        foreach ((_, EngineObject part) in asset.parts)
            if (part != asset.main && type.IsInstanceOfType(part)) yield return part;
    }

    /// <summary>The same as a request; it is done in a later frame.</summary>
    public AssetRequest LoadLater(string asset, Type type = null) => new(() => [Load(asset, type)]);
    public AssetRequest LoadAllLater(Type type = null) => new(() => LoadAll(type));

    PackedAsset Find(string asset) => Named(asset).FirstOrDefault();

    IEnumerable<PackedAsset> Named(string asset)
    {
        if (string.IsNullOrEmpty(asset)) return [];
        return Where(p => p.path).Concat(Where(p => Path.GetFileName(p.path))).Concat(Where(p => p.name));
        IEnumerable<PackedAsset> Where(Func<PackedAsset, string> name) => packed.Where(p => string.Equals(name(p), asset, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Of all its assets and scenes.</summary>
    internal IEnumerable<string> packedPaths => byPath.Keys;

    internal PackedAsset Packed(string path) => byPath.GetValueOrDefault(path);

    internal LoadedAsset Make(PackedAsset asset)
    {
        // One that somebody destroyed is made anew; one without a main asset is being made.
        if (loaded.TryGetValue(asset.path, out LoadedAsset made) && made.main is not { destroyed: true }) return made;
        loaded[asset.path] = made = new LoadedAsset();
        // Assets are shared by games that come and go, so none of them owns one.
        PlayScope.AsHost(() => Guard.Run(() => AssetMaker.Make(asset, new BundleReading(asset.path), made)));
        made.LiveWithParts();
        if (made.main is DataAsset data) Guard.Run(data.OnEnable, data);
        return made;
    }

    /// <summary>
    /// Closes the bundle. With its assets: templates and data assets end now; pictures, meshes, materials and sounds live
    /// on for those who use them.
    /// </summary>
    public void Unload(bool withAssets)
    {
        MainThread.Check();
        if (destroyed) return;
        Bundles.Closed(this);
        destroyed = true;
        if (withAssets)
            foreach (LoadedAsset asset in loaded.Values)
            {
                if (asset.main is GameObject or DataAsset) Life.EndNow(asset.main);
                // Whoever still holds the template shall not hold all that it was made of.
                if (asset.main is GameObject template) template.Empty();
                // Closed games hold many of them. One that somebody shows goes to the graphics card again.
                if (asset.main is Texture or Mesh) asset.main.Release();
            }
        foreach (PackedAsset asset in packed) asset.Forget();
        loaded.Clear();
        packed.Clear();
        byPath.Clear();
    }

    /// <summary>
    /// Lets go of what it made. The returned call takes back what is still in use by then: the rest is made anew when it is
    /// wanted again.
    /// </summary>
    internal Action LetGo()
    {
        var weak = loaded.Select(one => (one.Key, new WeakReference<LoadedAsset>(one.Value))).ToArray();
        loaded.Clear();
        return () =>
        {
            foreach ((string path, WeakReference<LoadedAsset> asset) in weak)
                if (asset.TryGetTarget(out LoadedAsset used)) loaded[path] = used;
        };
    }
}
