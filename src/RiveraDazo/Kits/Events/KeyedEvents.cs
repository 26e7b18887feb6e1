/*
 * Keeps one chain of delegates for each key. AddEvent and DelEvent both go through Change, which
 * guards the kind of the chain; the TriggerEvent methods go through Find, which returns the chain
 * only if it has the kind that the caller's type arguments name. Those must therefore match the
 * registered delegate exactly in number, types and answer.
 */
namespace RiveraDazo.Kits;

/// <summary>Calls by key; one key holds calls of one kind. They end with the component, which stands in the game's template.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
/// <typeparam name="TKey">Its list of events.</typeparam>
public abstract class KeyedEvents<TSelf, TKey> : NewestSingleton<TSelf> where TSelf : Component where TKey : struct, Enum
{
    /// <summary>
    /// Nested in a generic class, these are types of their own for each game, and not the CallBack
    /// types of the namespace.
    /// </summary>
    public delegate void CallBack();
    public delegate void CallBack<T>(T a);
    public delegate void CallBack<T, X>(T a, X b);
    public delegate void CallBack<T, X, Y>(T a, X b, Y c);
    public delegate R CallBackR<R>();
    public delegate R CallBackR<T, R>(T a);
    public delegate R CallBackR<T, X, R>(T a, X b);
    public delegate R CallBackR<T, X, Y, R>(T a, X b, Y c);

    [NotStored] public Dictionary<TKey, Delegate> eventDic = new();

    public void AddEvent(TKey key, Delegate callBack) => Change(key, callBack, Delegate.Combine);
    public virtual void DelEvent(TKey key, Delegate callBack) => Change(key, callBack, Delegate.Remove);

    /// <summary>
    /// The first call under a key sets its kind; one of another kind is logged and not stored.
    /// Taking away the last call leaves the key with null, after which any kind may be added.
    /// </summary>
    void Change(TKey key, Delegate callBack, Func<Delegate, Delegate, Delegate> change)
    {
        Delegate chain = eventDic.GetValueOrDefault(key);
        if (chain is not null && chain.GetType() != callBack.GetType()) Log.Error("callBack type is error: type must" + chain.GetType().FullName);
        else eventDic[key] = change(chain, callBack);
    }

    public void TriggerEvent(TKey key) => Find<CallBack>(key)?.Invoke();
    public void TriggerEvent<T>(TKey key, T a) => Find<CallBack<T>>(key)?.Invoke(a);
    public void TriggerEvent<T, X>(TKey key, T a, X b) => Find<CallBack<T, X>>(key)?.Invoke(a, b);
    public void TriggerEvent<T, X, Y>(TKey key, T a, X b, Y c) => Find<CallBack<T, X, Y>>(key)?.Invoke(a, b, c);
    /// <summary>
    /// With several calls in the chain all run and the last one's answer counts; with none the
    /// answer is the default, such as 0 or null.
    /// </summary>
    public R TriggerEventR<R>(TKey key) => Find<CallBackR<R>>(key) is { } call ? call() : default;
    public R TriggerEventR<T, R>(TKey key, T a) => Find<CallBackR<T, R>>(key) is { } call ? call(a) : default;
    public R TriggerEventR<T, X, R>(TKey key, T a, X b) => Find<CallBackR<T, X, R>>(key) is { } call ? call(a, b) : default;
    public R TriggerEventR<T, X, Y, R>(TKey key, T a, X b, Y c) => Find<CallBackR<T, X, Y, R>>(key) is { } call ? call(a, b, c) : default;

    T Find<T>(TKey key) where T : Delegate
    {
        if (!eventDic.TryGetValue(key, out Delegate chain)) return null;
        // A key that was never used returns above without a word. One left with null, or holding
        // another kind, is logged, and nothing is called.
        if (chain is not T) Log.Error("this event list is null:" + key);
        return chain as T;
    }
}
