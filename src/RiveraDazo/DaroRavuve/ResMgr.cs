namespace vuskDaroRavuve.Scripts;

/// <summary>The client's loader for all code of the game. It keeps nothing.</summary>
public class ResMgr : Singleton<ResMgr>
{
    public Action<string, Action<EngineObject>> mLoader;

    public void SetLoadFun(Action<string, Action<EngineObject>> loader) => mLoader = loader;

    /// <param name="callBack">Gets null when something of another kind lies there.</param>
    /// <param name="process">Kept for callers: nothing tells of progress.</param>
    public void LoadAsync<T>(string path, Action<T> callBack, Action<float> process = null) where T : EngineObject
    {
        Log.Info(path);
        mLoader(path, loaded => callBack?.Invoke(loaded as T));
    }
}
