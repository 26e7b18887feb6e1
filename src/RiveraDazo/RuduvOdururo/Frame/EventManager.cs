/*
 * Keeps one combined delegate for each key in a dictionary. AddEvent and DelEvent go through
 * Change, which stores the combined or reduced delegate; TriggerEvent goes through Find and
 * invokes the result before it returns. Adding, removing and triggering a key must agree on the
 * argument types, otherwise the mismatch is logged and nothing is changed or called.
 */
namespace RuduvOdururoEnter;

public delegate void CallBack();
public delegate void CallBack<T>(T a);
public delegate void CallBack<T, U>(T a, U b);
public delegate void CallBack<T, U, V>(T a, U b, V c);

/// <summary>Calls by key; one key holds calls of one kind. Who triggers a key does not know who listens.</summary>
public class EventManager : MonoSingleton<EventManager>
{
    public Dictionary<EventKey, Delegate> eventDic = new();

    public void AddEvent(EventKey key, CallBack callBack) => Change(key, callBack, Delegate.Combine);
    public void AddEvent<T>(EventKey key, CallBack<T> callBack) => Change(key, callBack, Delegate.Combine);
    public void AddEvent<T, U>(EventKey key, CallBack<T, U> callBack) => Change(key, callBack, Delegate.Combine);
    public void AddEvent<T, U, V>(EventKey key, CallBack<T, U, V> callBack) => Change(key, callBack, Delegate.Combine);

    public void DelEvent(EventKey key, CallBack callBack) => Change(key, callBack, Delegate.Remove);
    public void DelEvent<T>(EventKey key, CallBack<T> callBack) => Change(key, callBack, Delegate.Remove);
    public void DelEvent<T, U>(EventKey key, CallBack<T, U> callBack) => Change(key, callBack, Delegate.Remove);
    public void DelEvent<T, U, V>(EventKey key, CallBack<T, U, V> callBack) => Change(key, callBack, Delegate.Remove);

    void Change(EventKey key, Delegate callBack, Func<Delegate, Delegate, Delegate> change)
    {
        Delegate held = eventDic.GetValueOrDefault(key);
        // The first call fixes the key's type: after a plain CallBack, one with an int is refused.
        // Once the last call is removed, null is held and another type may follow.
        if (held is not null && held.GetType() != callBack.GetType()) Log.Error("callBack type is error: type must" + held.GetType().Name);
        else eventDic[key] = change(held, callBack);
    }

    /// <summary>
    /// Delegates are immutable, so a listener that adds or removes calls meanwhile affects only
    /// later triggers.
    /// </summary>
    public void TriggerEvent(EventKey key) => Find<CallBack>(key)?.Invoke();
    public void TriggerEvent<T>(EventKey key, T a) => Find<CallBack<T>>(key)?.Invoke(a);
    public void TriggerEvent<T, U>(EventKey key, T a, U b) => Find<CallBack<T, U>>(key)?.Invoke(a, b);
    public void TriggerEvent<T, U, V>(EventKey key, T a, U b, V c) => Find<CallBack<T, U, V>>(key)?.Invoke(a, b, c);

    T Find<T>(EventKey key) where T : Delegate
    {
        if (!eventDic.TryGetValue(key, out Delegate held)) return null;
        // A key that was never used returns null silently above; one emptied by DelEvent still
        // holds null, which fails this test and is logged.
        if (held is not T) Log.Error("this event list is null:" + key);
        return held as T;
    }
}
