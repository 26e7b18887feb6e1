using System.Text;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Loads through a function that somebody gave it. Kept for code outside the games.</summary>
public abstract class VorqLoadMgr<C> : VorqMonoSingleton<C, VorqLoadMgr<C>> where C : ICopy
{
    /// <summary>Takes a path, a reference's name, and what to do with the loaded object.</summary>
    [NotStored] public Action<string, string, Action<EngineObject>> loadFunc;

    public void Create(Action<string, string, Action<EngineObject>> loadFunc) => this.loadFunc = loadFunc;

    public void LoadAsset(string path, string referName, Action<EngineObject> handler) => loadFunc(path, referName, handler);

    /// <summary>Hands over a new copy of the template.</summary>
    public void LoadPrefab(string path, string referName, Action<GameObject> handler) => LoadAsset(path, referName, found =>
    {
        GameObject copy = Copy((GameObject)found);
        handler?.Invoke(copy);
    });

    public void LoadTexture2D(string path, string referName, Action<Texture> handler) => LoadAsset(path, referName, found => handler?.Invoke(found as Texture));
    public void LoadText(string path, string referName, Action<string> handler) => LoadAsset(path, referName, found => handler?.Invoke(Encoding.UTF8.GetString(((TextAsset)found).bytes)));
    public void TestLoader(string path = null, string referName = null, Action<EngineObject> handler = null) { }
}
