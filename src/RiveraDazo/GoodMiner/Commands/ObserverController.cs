/*
 * Passes commands to objects that NotifyController adds when their m_chainpoint is null; it has
 * checked that they are INotify.
 */
namespace Quenmoor;

/// <summary>Tells commands to all who listen outside the chains.</summary>
public class ObserverController : IObserverController
{
    readonly ObserverContainer observerContainer = new();

    public void Add(SceneObject obj) => observerContainer.Add(obj);

    public void Remove(SceneObject obj)
    {
        observerContainer.Remove(obj);
        // NotifyController.Remove takes -1 to mean that the object is not listed here.
        obj.m_innerObserverIndex = -1;
    }

    public void ObserverNotify(ICommand command)
    {
        foreach (SceneObject observer in observerContainer) ((INotify)observer).OnNotify(command);
    }
}
