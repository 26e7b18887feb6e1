/*
 * Maps each name to one event, which Make creates at the first Register. Dispatch looks the event
 * up and calls it, or does nothing for an unknown name. The dictionary hides the argument type, so
 * the generic methods cast back to it and throw an InvalidCastException if it differs from that of
 * the first registration.
 */
namespace vusk.MiniGameBase;

/// <summary>Keeps callbacks for the moments of an object by name. Each name is used with one kind of argument.</summary>
public abstract class NamedEvents<TName> : Component where TName : struct, Enum
{
    protected readonly Dictionary<TName, INamedEvent> mEvents = new();

    /// <summary>
    /// A subclass may return its own kind of event, as CollisionTriggerListener does.
    /// </summary>
    protected virtual NamedEvent<T> Make<T>() => new();

    protected static TListener On<TListener>(GameObject go) where TListener : Component =>
        go.TryGetComponent(out TListener found) ? found : go.AddComponent<TListener>();

    public void Register<T>(TName eventName, Action<T> action)
    {
        if (!mEvents.TryGetValue(eventName, out INamedEvent known)) mEvents[eventName] = known = Make<T>();
        ((NamedEvent<T>)known).AddListener(action);
    }

    public void UnRegister<T>(TName eventName, Action<T> action)
    {
        if (mEvents.TryGetValue(eventName, out INamedEvent known)) ((NamedEvent<T>)known).RemoveListener(action);
    }

    public void Dispatch<T>(TName eventName, T value)
    {
        if (mEvents.TryGetValue(eventName, out INamedEvent known)) ((NamedEvent<T>)known).Invoke(value);
    }

    public void RemoveAll()
    {
        // Emptied as well as forgotten, so that a reference held elsewhere keeps no callbacks.
        foreach (INamedEvent known in mEvents.Values) known.RemoveAllListeners();
        mEvents.Clear();
    }

    public override void OnDestroy() => RemoveAll();
}
