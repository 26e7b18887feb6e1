namespace PinBall;

/// <summary>The client's loader for all code of the game.</summary>
public class ResMgr : Singleton<ResMgr>
{
    Action<string, Action<EngineObject>> mLoader;

    public Action<string, Action<EngineObject>> Loader => mLoader;

    public void SetLoadFun(Action<string, Action<EngineObject>> loader) => mLoader = loader;

    /// <param name="progress">Kept for callers: nothing tells of progress.</param>
    public void LoadAsync<T>(string path, Action<T> callback, Action<float> progress = null) where T : EngineObject
    {
        Log.Info(path);
        mLoader(path, loaded => callback(loaded as T));
    }
}
