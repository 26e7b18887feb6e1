namespace YebMultiMaze;

public class GameUtil : SingletonMonoBehaviorAutoCreateNoDestroy<GameUtil>
{
    Action m_loadSceneCallback;

    /// <summary>Loads a scene in place of the open ones and calls back once when it is there.</summary>
    public void LoadScene(string sceneName, Action callback)
    {
        m_loadSceneCallback = callback;
        Scenes.sceneLoaded += OnLoaded;
        Scenes.Load(sceneName);
    }

    void OnLoaded(Scene scene, SceneMode mode)
    {
        Scenes.sceneLoaded -= OnLoaded;
        m_loadSceneCallback?.Invoke();
    }
}
