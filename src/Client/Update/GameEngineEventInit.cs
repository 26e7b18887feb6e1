using System.Collections;
using Ostrel.Script;

/// <summary>Tells the scripts of each scene that is loaded, once they run.</summary>
public class GameEngineEventInit : Component
{
    Action<string> onSceneLoadStrArgs_luaFunc;
    object waitSecondsTimer;

    public override void Start()
    {
        waitSecondsTimer = Wait.Seconds(0.5f);
        StartTask(CheckLuaMgrInited());
    }

    IEnumerator CheckLuaMgrInited()
    {
        // The scripts have started when their function for physics steps is known.
        while (LuaManager.Instance == null || LuaManager.Instance.FixedUpdateFunc is null || !Find()) yield return waitSecondsTimer;
        Log.Info("CheckLuaMgrInited is end:" + false);
        Scenes.sceneLoaded += OnSceneLoaded;
    }

    bool Find() => (onSceneLoadStrArgs_luaFunc = LuaEnvironment.LuaEnv?.Global<Action<string>>("OnSceneLoadStrArgs")) is not null;

    void OnSceneLoaded(Scene scene, SceneMode mode) => onSceneLoadStrArgs_luaFunc?.Invoke(scene.name + "|" + mode);

    public override void OnDestroy()
    {
        Scenes.sceneLoaded -= OnSceneLoaded;
        onSceneLoadStrArgs_luaFunc = null;
        Log.Info("GameEngineEventInit.OnDestroy");
    }
}
