namespace ZizedOzoziru.QoppCore;

/// <summary>The place of a loader that reads an authoring project. The client has none, so it finds nothing.</summary>
public static class AssetEditorManager
{
    public static string FullPath(string resName) => PathConst.AB_DIR_WITH_ASSETS + "/" + resName;
    public static GameObject LoadGameObject(string resName) => null;
    public static GameObject CreatePrefabAtPath(GameObject go, string path) => null;
    public static T LoadResource<T>(string resName) where T : EngineObject => null;
    public static T[] LoadAll<T>(string dirName) where T : EngineObject => null;
}
