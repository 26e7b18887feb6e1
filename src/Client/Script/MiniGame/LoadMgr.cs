using System.Text;

namespace vusk.MiniGameBase;

/// <summary>Hands the loader that a mini-game was opened with to all of its code.</summary>
public class LoadMgr
{
    static LoadMgr instance;
    Action<string, Action<EngineObject>> loadFunc;

    public static LoadMgr Instance => instance ??= new LoadMgr();

    public void Create(Action<string, Action<EngineObject>> loader) => loadFunc = loader;

    /// <summary>Has the shape of a loader and never answers.</summary>
    public void TestLoader(string path, Action<EngineObject> handler) { }

    public void LoadAsset(string path, Action<EngineObject> handler) => loadFunc(path, handler);

    /// <summary>Makes a scene object of a template, also when nobody takes it.</summary>
    public void LoadPrefab(string path, Action<GameObject> handler) => loadFunc(path, asset =>
    {
        GameObject made = Copy(Expect<GameObject>(asset, path));
        handler?.Invoke(made);
    });

    /// <summary>Other kinds of textures, and sprites, count as nothing.</summary>
    public void LoadTexture2D(string path, Action<Picture> handler) => loadFunc(path, asset => handler?.Invoke(asset as Picture));

    public void LoadText(string path, Action<string> handler) => loadFunc(path, asset =>
    {
        // From the bytes, so that a leading mark stays: the games' tables are cut with it.
        if (handler is not null) handler(Encoding.UTF8.GetString(Expect<TextAsset>(asset, path).bytes));
    });

    static T Expect<T>(EngineObject asset, string path) where T : EngineObject
    {
        if (asset is T expected) return expected;
        throw new InvalidCastException("'" + path + "' is " + (asset == null ? "missing" : "a " + asset.GetType().Name) + ", not a " + typeof(T).Name);
    }
}
