using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Loads through a function of the host's scripts.</summary>
public class VorqLoadMgr : VorqMonoSingleton<VorqLoadMgr>
{
    /// <summary>Takes a path, the name of what is wanted there, and who gets it.</summary>
    [NotStored] public Action<string, string, Action<EngineObject>> loadFunc;

    public void Create(Action<string, string, Action<EngineObject>> loadFunc) => this.loadFunc = loadFunc;
    public void LoadAsset(string path, string referName, Action<EngineObject> handler) => loadFunc(path, referName, handler);

    public void LoadPrefab(string path, string referName, Action<GameObject> handler) => loadFunc(path, referName, found =>
    {
        GameObject copy = Copy((GameObject)found);
        handler?.Invoke(copy);
    });

    public void LoadTexture2D(string path, string referName, Action<Texture> handler) => loadFunc(path, referName, found => handler?.Invoke(found as Texture));

    public void LoadText(string path, string referName, Action<string> handler) =>
        loadFunc(path, referName, found => handler?.Invoke(System.Text.Encoding.UTF8.GetString(((TextAsset)found).bytes)));

    // Kept for the scripts that call it.
    public void TestLoader(string path, string referName, Action<EngineObject> handler) { }
}
