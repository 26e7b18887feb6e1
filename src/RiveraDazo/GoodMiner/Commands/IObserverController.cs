/*
 * Keeps the listeners outside the chains and passes commands to them.
 */
namespace Quenmoor;

public interface IObserverController
{
    void Add(SceneObject obj);
    void Remove(SceneObject obj);
    void ObserverNotify(ICommand command);
}
