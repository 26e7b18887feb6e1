/*
 * Opens bundles from the package folder and keeps them by name in abDic, so a second request gets
 * the same one. LoadAssetBundle does the work, and the typed getters go through it, so they open a
 * bundle when needed. A bundle that can't be opened ends in an exception, not in null.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>Bundles that came with the client, each opened once, with all that it needs.</summary>
public class AssetsManager : LazySingleton<AssetsManager>, IAssetsManager
{
    const string Folder = "AssetBundles";

    readonly Dictionary<string, Bundle> abDic = new();
    BundleManifest manifest;

    public Bundle LoadAssetBundle(string abName)
    {
        if (abDic.TryGetValue(abName, out Bundle bundle)) return bundle;
        string path = PathOf(abName);
        // Entered before its dependencies are loaded, so bundles that need each other find this
        // entry and the recursion ends.
        abDic[abName] = bundle = Open(path);
        Engine.Log.Info("Load AssetBundle succeed : " + path);
        // Read once, at the first load, and held outside abDic, so removing bundles leaves it in
        // place.
        if (manifest == null) manifest = Open(PathOf(Folder)).Load<BundleManifest>("AssetBundleManifest");
        if (manifest == null) throw new Exception();
        foreach (string needed in manifest.GetAllDependencies(abName)) LoadAssetBundle(needed);
        return bundle;
    }

    public Bundle GetAssetBundle(string abName) => LoadAssetBundle(abName);

    static string PathOf(string abName) => Utility.String.Format("{0}/{1}/{2}", Folders.package, Folder, abName);

    static Bundle Open(string path)
    {
        Bundle bundle = Bundle.Open(path);
        return bundle != null ? bundle : throw new Exception();
    }

    /// <summary>
    /// Takes away just this bundle; those opened because it needed them stay.
    /// </summary>
    public void RemoveAssetBundle(string abName)
    {
        if (abDic.Remove(abName, out Bundle bundle)) bundle.Unload(true);
        else Engine.Log.Warning("Not find this AssetBundle : " + abName);
    }

    public void RemoveAllAssetBundle()
    {
        foreach (Bundle bundle in abDic.Values) bundle.Unload(true);
        abDic.Clear();
    }

    public TextAsset GetTextAsset(string abName, string path) => LoadAssetBundle(abName).Load<TextAsset>(path);
    public SoundClip GetAudioClip(string abName, string path) => LoadAssetBundle(abName).Load<SoundClip>(path);
    public EngineObject GetItem(string abName, string path) => LoadAssetBundle(abName).Load<EngineObject>(path);
}
