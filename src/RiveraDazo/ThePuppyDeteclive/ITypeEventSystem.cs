/*
 * Contract for sending and hearing events by their type; Register hands back an IUnRegister.
 */
namespace ThePuppyDeteclive;

public interface ITypeEventSystem
{
    void Send<T>() where T : new();
    void Send<T>(T e);
    IUnRegister Register<T>(Action<T> onEvent);
    void UnRegister<T>(Action<T> onEvent);
}
