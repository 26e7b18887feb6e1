/*
 * Gives the current scene and replaces it, alone through AttachScene or together with the engine's
 * scene through the load methods.
 */
using Quenmoor;

namespace GoodMiner;

public interface ISceneController
{
    IBaseScene CurScene { get; }
    T GetScene<T>() where T : class, IBaseScene;
    void AttachScene(Type sceneType);
    void LoadScene(string sceneName);
    void LoadScene(Type sceneType);
    SceneRequest LoadSceneAsync(Type sceneType);
}
