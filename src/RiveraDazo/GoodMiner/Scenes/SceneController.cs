using GoodMiner;

namespace Quenmoor;

/// <summary>Knows the current scene of the framework, and changes it together with the engine's.</summary>
public class SceneController : ISceneController
{
    public static readonly SceneController Instance = new();

    /// <summary>Made once the engine has ended its old scene.</summary>
    Type loadSceneType;

    public SceneController()
    {
        Scenes.sceneUnloaded += _ => SceneUnloaded();
        Scenes.sceneLoaded += (_, _) => SceneLoaded();
    }

    public IBaseScene CurScene { get; set; }

    /// <summary>The game is not there: scenes that the client loads are not its own.</summary>
    internal bool isClosed;

    /// <returns>Null when the current scene has another name.</returns>
    public T GetScene<T>() where T : class, IBaseScene => CurScene?.SceneName == typeof(T).Name ? (T)CurScene : null;

    /// <summary>Makes a new scene the current one; the old one is not told.</summary>
    public void AttachScene(Type sceneType)
    {
        if (IsScene(sceneType)) CurScene = (IBaseScene)Activator.CreateInstance(sceneType);
        else Engine.Log.Error("附加场景失败");
    }

    /// <summary>Loads an engine's scene and the class of the same full name, or else a <see cref="UniformScene"/>.</summary>
    public void LoadScene(string sceneName) => Load(SceneClass(sceneName), sceneName);

    public void LoadScene(Type sceneType) => Load(sceneType, sceneType.Name);
    public SceneRequest LoadSceneAsync(Type sceneType) => Load(sceneType, sceneType.Name);

    internal static Type SceneClass(string fullName) =>
        typeof(SceneController).Assembly.GetTypes().FirstOrDefault(type => type.FullName == fullName && IsScene(type)) ?? typeof(UniformScene);

    static bool IsScene(Type type) => type is not null && type.IsSubclassOf(typeof(BaseScene));

    SceneRequest Load(Type sceneType, string engineScene)
    {
        loadSceneType = sceneType;
        CurScene?.Destroy();
        return Scenes.Load(engineScene);
    }

    void SceneUnloaded()
    {
        if (loadSceneType is null) return;
        CurScene = Activator.CreateInstance(loadSceneType) as BaseScene;
        // The engine ends each of its scenes; only the first end makes a new one here.
        loadSceneType = null;
    }

    void SceneLoaded()
    {
        if (isClosed) return;
        Bundles.FreeUnused();
        CurScene?.Init();
    }
}
