namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Fetches everything from the client by short names: "UI/MainUI" as an object is "riveradazo/vuduzuzizo/res/ui/mainui.prefab".</summary>
public class ResMgr : BaseManager<ResMgr>
{
    const string Game = "riveradazo/vuduzuzizo/";

    Action<string, Action<EngineObject>> mLoader;

    public void SetLoadFun(Action<string, Action<EngineObject>> loader)
    {
        Log.Info("111111111111");
        mLoader = loader;
    }

    static string PathOf(Type type, string path) => (Game + (type == typeof(TextAsset) ? "RunResource/Release/DB/" : "res/") + path
        + (type == typeof(Texture) ? ".png" : type == typeof(SoundClip) ? ".mp3" : type == typeof(TextAsset) ? ".csv" : ".prefab")).ToLowerInvariant();

    /// <param name="callBack">Gets null when there is no such thing.</param>
    /// <param name="process">Never called.</param>
    public void LoadAsync<T>(string path, Action<T> callBack, Action<float> process = null) where T : EngineObject
    {
        string full = PathOf(typeof(T), path);
        Log.Info(path);
        Log.Info(full);
        mLoader(full, asset => callBack?.Invoke(asset as T));
    }
}
