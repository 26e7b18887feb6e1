/*
 * Keeps one delegate for each event type in a dictionary keyed by typeof(T). Register makes the
 * entry when it is first needed and returns a token that undoes the registration; Send calls the
 * delegate, and UnRegister leaves an emptied entry in place.
 */
namespace ThePuppyDeteclive;

/// <summary>Tells each event to all who registered for exactly its type, at once and in their order.</summary>
public class TypeEventSystem : ITypeEventSystem
{
    public interface IRegisterations;

    public class Registerations<T> : IRegisterations
    {
        /// <summary>
        /// The empty handler keeps this from being null, so Send can call it after the last
        /// listener has gone.
        /// </summary>
        public Action<T> OnEvent = _ => { };
    }

    readonly Dictionary<Type, IRegisterations> mEventRegisterarion = new();

    public void Send<T>() where T : new() => Send(new T());

    public void Send<T>(T e)
    {
        if (mEventRegisterarion.TryGetValue(typeof(T), out IRegisterations found)) ((Registerations<T>)found).OnEvent(e);
        else Log.Info("未查找到当前Send的事件，事件类型为：" + typeof(T).Name);
    }

    public IUnRegister Register<T>(Action<T> onEvent)
    {
        if (!mEventRegisterarion.TryGetValue(typeof(T), out IRegisterations found)) mEventRegisterarion.Add(typeof(T), found = new Registerations<T>());
        ((Registerations<T>)found).OnEvent += onEvent;
        return new TypeEventSystemUnRegister<T> { TypeEventSystem = this, OnEvent = onEvent };
    }

    public void UnRegister<T>(Action<T> onEvent)
    {
        if (mEventRegisterarion.TryGetValue(typeof(T), out IRegisterations found)) ((Registerations<T>)found).OnEvent -= onEvent;
    }
}
