using System.Collections;

namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Changes scenes when its user allows it.</summary>
public class SceneMgr : BaseManager<SceneMgr>
{
    /// <summary>Until this is set the old scene stays.</summary>
    public bool OpenNewScene;

    public void LoadScene(string path, string name) => MonoMgr.Instance.StartCoroutine(Load(path, name));

    IEnumerator Load(string path, string name)
    {
        // A scene that is asked for is there two frames later, so it is asked for when it may come.
        SceneRequest request = null;
        while (request is not { isDone: true })
        {
            EventManager.Instance.TriggerEvent("UpdateProcess", request?.progress ?? 0);
            if (OpenNewScene)
            {
                request ??= Scenes.Load(path + name);
                EventManager.Instance.TriggerEvent<object>("ChangeScene", name);
            }
            yield return null;
        }
    }
}
