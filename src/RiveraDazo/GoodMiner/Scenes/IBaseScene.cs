/*
 * Joins what a scene offers its objects, from events, commands and coroutines to the update and
 * notify lists, with its own Init, Update and Destroy.
 */
namespace Quenmoor;

public interface IBaseScene : IEventOperation, ICommandOperation, IChainOperation, ICoroutineManager, IMemoryDetector
{
    string SceneName { get; }
    SceneCoroutineMono SceneCoroutine { set; }
    void Init();
    void Destroy();
    void Update();
    void AddToUpdateController(SceneObject obj);
    void RemoveFromUpdateController(SceneObject obj);
    void AddToNotifyController(SceneObject obj);
    void RemoveFromNotifyController(SceneObject obj);
}
