using RiveraDazo.Kits;

namespace ZizedOzoziru.QoppCore;

/// <summary>
/// What the client's loader handed the game when it was opened, by path. All look-ups answer null for what is not there or is of
/// another kind. Small and capital letters count alike.
/// </summary>
public static class BundleLoader
{
    public static readonly Dictionary<string, EngineObject> LoadedObject = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The path of something below the game's folder.</summary>
    public static string FullPath(string name) => "riveradazo/zededevoruzid/prefab/" + name;

    /// <param name="name">Below the game's folder. The first object of a name stays.</param>
    /// <param name="obj">Null when the client has none: then the name is known to be empty.</param>
    public static void AddLoadedObject(string name, EngineObject obj) => LoadedObject.TryAdd(FullPath(name), obj);

    public static void Clear() => LoadedObject.Clear();

    public static EngineObject LoadObject(string prefab)
    {
        if (LoadedObject.TryGetValue(prefab, out EngineObject found)) return found;
        Log.Info("not use cache " + prefab);
        return null;
    }

    public static GameObject Load(string prefab) => LoadObject(prefab.ToLowerInvariant()) as GameObject;
    public static Shader LoadShader(string shaderName) => LoadObject(FullPath(shaderName.ToLowerInvariant())) as Shader;

    public static TextAsset LoadTextAsset(string path) => LoadObject(path) as TextAsset;
    /// <param name="file">One that was loaded. If it is damaged, that is told with its path.</param>
    public static void Read(TextAsset file, Action<string> read) => GameFile.Read(LoadedObject.First(loaded => loaded.Value == file).Key, () => read(file.text));

    public static TextAsset LoadStaticJson(string name) => LoadTextAsset(FullPath("release/json/" + name + ".json"));
    public static TextAsset LoadUIPackage() => LoadTextAsset(FullPath("config/json/ui_packagedata.json"));
    public static TextAsset LoadBattleConfig(string name) => LoadTextAsset(FullPath("config/battle/" + name));

    public static string SubBattlePath(string name) => "assetbundle/" + name + ".prefab";
    public static GameObject LoadBattle(string name) => Load(FullPath(SubBattlePath(name)));

    public static GameObject LoadBattleAndInstantiate(string name)
    {
        GameObject template = LoadBattle(name);
        if (template != null) return Copy(template);
        Log.Info("LoadBattleAndInstantiate " + name);
        return null;
    }

    /// <summary>A file of an interface package. "!a" marks a separate picture of opacities, which stands for the picture itself.</summary>
    public static EngineObject LoadUI(string name) => LoadObject(FullPath("assetbundle/ui/" + name).ToLowerInvariant().Replace("!a", ""));

    public static SoundClip LoadAudioClip(string name) =>
        LoadObject(FullPath("assetbundle/" + name + (name.Contains("bgm", StringComparison.Ordinal) ? ".mp3" : ".wav")).ToLowerInvariant()) as SoundClip;
}
