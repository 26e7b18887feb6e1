using System.IO;

namespace Engine;

/// <summary>All open bundles.</summary>
public static class Bundles
{
    // The newest last: it wins where two hold the same asset.
    static readonly List<Bundle> open = new();

    /// <summary>By path, the open bundles that hold this asset, in the same order.</summary>
    static readonly Dictionary<string, List<Bundle>> holders = new();

    /// <summary>Those that the engine opened itself from the package, because a reference or a scene led there.</summary>
    static readonly HashSet<Bundle> own = new();
    static readonly HashSet<string> missing = new();

    /// <summary>Those that were opened by code, the oldest first.</summary>
    public static IReadOnlyList<Bundle> all => open.Where(b => !own.Contains(b)).ToArray();

    /// <summary>Closes all; from a game only those that the game opened.</summary>
    public static void UnloadAll(bool withAssets)
    {
        foreach (Bundle bundle in all)
            if (PlayScope.current is null || bundle.owner == PlayScope.current) bundle.Unload(withAssets);
    }

    /// <summary>Forgets assets that nothing uses any more.</summary>
    public static EngineRequest FreeUnused()
    {
        var request = new EngineRequest();
        Dispatcher.Post(() =>
        {
            // One collection for all: it takes long.
            Action[] takeBack = [.. open.Select(bundle => bundle.LetGo())];
            GC.Collect();
            foreach (Action one in takeBack) one();
            request.Finish();
        });
        return request;
    }

    /// <summary>Once for each path: the checker cannot see names that code puts together.</summary>
    internal static void TellMissing(string path, string text)
    {
        if (missing.Add(path ?? "")) Log.Error(text);
    }

    internal static void Opened(Bundle bundle)
    {
        open.Add(bundle);
        foreach (string path in bundle.packedPaths)
        {
            if (!holders.TryGetValue(path, out List<Bundle> having)) holders[path] = having = new(1);
            having.Add(bundle);
        }
    }

    internal static void Closed(Bundle bundle)
    {
        open.Remove(bundle);
        own.Remove(bundle);
        foreach (string path in bundle.packedPaths)
            if (holders.TryGetValue(path, out List<Bundle> having) && having.Remove(bundle) && having.Count == 0) holders.Remove(path);
    }

    internal static LoadedAsset Find(string path) => Holder(path) is var (bundle, asset) && asset is not null ? bundle.Make(asset) : null;

    /// <summary>The packed file of a path: in the open bundles, or in one of the package that is opened for it.</summary>
    internal static (Bundle bundle, PackedAsset asset) Holder(string path)
    {
        if (holders.TryGetValue(path, out List<Bundle> having)) return (having[^1], having[^1].Packed(path));
        if (BundleManifest.package?.BundleOf(path) is not { } name) return default;
        Bundle bundle = null;
        PlayScope.AsHost(() => bundle = Bundle.Open(PackageFiles.Bundle(name)));
        if (bundle is null) return default;
        own.Add(bundle);
        return (bundle, bundle.Packed(path));
    }

    /// <summary>Tells what the package holds under a path from all that others hold there, without reading it. Null where an open bundle has the path.</summary>
    internal static string PackagedVersion(string path)
    {
        path = path.ToLowerInvariant();
        return !holders.ContainsKey(path) && BundleManifest.package is { } package && package.BundleOf(path) is { } bundle ? path + " " + package.GetAssetBundleHash(bundle) : null;
    }

    /// <summary>The bare objects of a scene, by its name or path; null when there is none.</summary>
    internal static List<GameObject> ReadScene(string name)
    {
        string path = open.SelectMany(b => b.sceneNames).LastOrDefault(Fits) ?? BundleManifest.package?.assets.FirstOrDefault(Fits);
        if (path is null || Holder(path).asset is not { } asset) return null;
        return AssetMaker.MakeScene(asset, new BundleReading(path));

        bool Fits(string scene) => scene.EndsWith(AssetMaker.Scene, StringComparison.Ordinal) &&
            (string.Equals(Path.GetFileNameWithoutExtension(scene), name, StringComparison.OrdinalIgnoreCase) || string.Equals(scene, name, StringComparison.OrdinalIgnoreCase));
    }

    internal static void Reset()
    {
        open.Clear();
        holders.Clear();
        own.Clear();
        missing.Clear();
    }
}
