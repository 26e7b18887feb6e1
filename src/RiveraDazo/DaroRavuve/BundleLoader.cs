namespace vuskDaroRavuve.Scripts;

/// <summary>What the client's loader has handed over, by path. Look-ups answer null for what is not there or is of another kind.</summary>
public static class BundleLoader
{
    public static readonly Dictionary<string, EngineObject> LoadedObject = new();

    /// <summary>The first object of a path stays.</summary>
    public static void AddLoadedObject(string path, EngineObject asset)
    {
        Host.ended += Clear;
        LoadedObject.TryAdd(path, asset);
    }

    public static void Clear() => LoadedObject.Clear();

    public static EngineObject LoadObject(string path) => Find(path, "not use cache ");

    public static GameObject Load(string path) => LoadObject(path.ToLowerInvariant()) as GameObject;
    public static Sheet LoadEEData(string path) => Find(path, "The sheet is not in the cache: ") as Sheet;
    public static SheetSettings LoadAsset(string path) => Find(path, "The settings of the sheets are not in the cache: ") as SheetSettings;
    public static Texture LoadTexture(string path) => Find(path, "Texture not use cache ") as Texture;
    public static TextAsset LoadTextAsset(string path) => LoadObject(path) as TextAsset;

    static EngineObject Find(string path, string otherwise)
    {
        if (LoadedObject.TryGetValue(path, out EngineObject found) && found != null) return found;
        Log.Info(otherwise + path);
        return null;
    }

    // Kept: all below looks into another game's folder, and this game calls none of it.
    public static string FullPath(string name) => "riveradazo/zededevoruzid/runresource/" + name;
    public static TextAsset LoadStaticJson(string name) => LoadTextAsset(FullPath("release/json/" + name + ".json"));
    public static TextAsset LoadUIPackage() => LoadTextAsset(FullPath("config/json/ui_packagedata.json"));
    public static TextAsset LoadBattleConfig(string name) => LoadTextAsset(FullPath("config/battle/" + name));
    public static GameObject LoadBattle(string name) => Load("assetbundle/" + name + ".prefab");

    public static GameObject LoadBattleAndInstantiate(string name)
    {
        if (LoadObject(FullPath("assetbundle/" + name + ".prefab")) is GameObject template) return Copy(template);
        Log.Info("LoadBattleAndInstantiate " + name);
        return null;
    }

    /// <summary>"!a" marks a separate picture of opacities, which stands for the picture itself.</summary>
    public static EngineObject LoadUI(string name) => LoadObject(FullPath("assetbundle/ui/" + name).ToLowerInvariant().Replace("!a", ""));
    public static SoundClip LoadAudioClip(string name) => LoadObject(FullPath("assetbundle/" + name + ".wav").ToLowerInvariant()) as SoundClip;
}
