/*
 * Carries out commands at once or from a queue, and keeps who hears them.
 */
namespace Quenmoor;

public interface INotifyController
{
    void InitChainPoints(List<string> names);
    void Add(SceneObject obj);
    void Remove(SceneObject obj);
    void SendCmd(ICommand command);
    void PostCmd(ICommand command);
    void DispatchCmd();
}
