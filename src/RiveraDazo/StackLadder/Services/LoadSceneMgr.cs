/*
 * Starts scene loads, either plainly or as a coroutine that reports progress.
 */
using System.Collections;

namespace StackLadderEnter;

/// <summary>Loads scenes. Kept: this game has none of its own.</summary>
public class LoadSceneMgr : Singleton<LoadSceneMgr>
{
    public void LoadScene(string name) => Scenes.Load(name);

    /// <summary>
    /// Each step sends the progress once; the state changes on the first step that finds the
    /// request done.
    /// </summary>
    public IEnumerator LoadSceneLater(string name, GameState next)
    {
        SceneRequest request = Scenes.Load(name);
        while (!request.isDone)
        {
            Send.SendMsg(SendType.LoadingProgress, request.progress);
            yield return null;
        }
        GameStateMgr.Instance.SwitchState(next);
    }
}
