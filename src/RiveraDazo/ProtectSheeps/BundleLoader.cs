namespace ProtectSheeps;

/// <summary>What the client's loader has handed over, by path. Look-ups answer null for what is not there or is of another kind.</summary>
public static class BundleLoader
{
    public static string mProName = "protectsheeps";

    public static readonly Dictionary<string, EngineObject> LoadedObject = new();

    public static string FullPath(string name) => "riveradazo/" + mProName + "/" + name.ToLowerInvariant();
    public static string PrefabPath(string name) => "Prefab/" + name + ".prefab";
    public static string ScriptableObjectPath(string name) => "data/static/" + name + ".asset";
    public static string MaterialPath(string name) => "Art/Material/" + name + ".mat";
    public static string SubBattlePath(string name) => "assetbundle/" + name + ".prefab";

    /// <summary>The first object of a name stays.</summary>
    public static void AddLoadedObject(string name, EngineObject obj) => LoadedObject.TryAdd(FullPath(name), obj);

    public static void Clear() => LoadedObject.Clear();

    /// <param name="prefab">The full path.</param>
    public static EngineObject LoadObject(string prefab)
    {
        if (LoadedObject.TryGetValue(prefab, out EngineObject found)) return found;
        Log.Info("not use cache " + prefab);
        return null;
    }

    /// <summary>A new copy of a template.</summary>
    /// <param name="needParentPath">The name is that of a template in the folder for them, not a path below the game's folder.</param>
    public static GameObject LoadPrefab(string name, bool needParentPath = true)
    {
        if (LoadObject(FullPath(needParentPath ? PrefabPath(name) : name)) is GameObject template) return Copy(template);
        Log.Error("LoadPrefab " + name + " failed");
        return null;
    }

    public static GameObject Load(string prefab) => LoadObject(prefab.ToLowerInvariant()) as GameObject;
    public static Shader LoadShader(string shaderName) => LoadObject(FullPath(shaderName)) as Shader;
    public static TextAsset LoadTextAsset(string path) => LoadObject(path) as TextAsset;
    public static DataAsset LoadScriptableObject(string name) => LoadObject(FullPath(ScriptableObjectPath(name))) as DataAsset;
    public static Material LoadMaterial(string name, bool needParentPath = true) => LoadObject(FullPath(needParentPath ? MaterialPath(name) : name)) as Material;

    // Kept: this one looks below no game's folder.
    public static GameObject LoadBattle(string name) => Load(SubBattlePath(name));

    public static GameObject LoadBattleAndInstantiate(string name)
    {
        if (LoadObject(FullPath(SubBattlePath(name))) is GameObject template) return Copy(template);
        Log.Info("LoadBattleAndInstantiate " + name);
        return null;
    }

    public static SoundClip LoadAudioClip(string name) =>
        LoadObject(FullPath("assetbundle/" + name + (name.Contains("bgm", StringComparison.Ordinal) ? ".mp3" : ".wav"))) as SoundClip;
}
