/*
 * Starts additive scene loads and keeps the latest request in async, so a second AddLevel replaces
 * the handle of the first.
 */
namespace ZizedOzoziru.QoppCore;

/// <summary>Loads further scenes.</summary>
public class LevelManager : BaseManager
{
    public int currentMapID;
    public bool m_bInTransition;
    public SceneRequest async;
    public bool haveLoad;

    /// <param name="sceneIndex">Its place in <see cref="Scenes.numbered"/>.</param>
    public void AddLevel(int sceneIndex) => async = Scenes.Load(sceneIndex, SceneMode.Additive);

    public string GetSceneName() => Scenes.active.name;

    /// <summary>
    /// During a transition haveLoad lasts only until the next Update; outside one it stays as it
    /// is.
    /// </summary>
    public override void Update()
    {
        if (m_bInTransition && haveLoad) haveLoad = false;
    }

    public void RemoveLuaCall() { }
    public void OnLoadSuccess() { }
    public void OnUpdatePro(float percent) { }
}
