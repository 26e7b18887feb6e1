namespace DovoriDozezoriEnter;

/// <summary>Calls by key; one key holds calls of one kind.</summary>
public class EventManager : MonoSingleton<EventManager>
{
    public delegate void CallBack();
    public delegate void CallBack<T>(T a);
    public delegate void CallBack<T, X>(T a, X b);
    public delegate void CallBack<T, X, Y>(T a, X b, Y c);
    public delegate R CallBackR<R>();
    public delegate R CallBackR<T, R>(T a);
    public delegate R CallBackR<T, X, R>(T a, X b);
    public delegate R CallBackR<T, X, Y, R>(T a, X b, Y c);

    public Dictionary<EventKey, Delegate> eventDic = new();

    public void AddEvent(EventKey key, Delegate callBack)
    {
        Delegate chain = eventDic.GetValueOrDefault(key);
        eventDic[key] = IsOther(chain, callBack) ? chain : Delegate.Combine(chain, callBack);
    }

    public void DelEvent(EventKey key, Delegate callBack)
    {
        if (!eventDic.TryGetValue(key, out Delegate chain)) Log.Error("not find this type:" + key);
        else if (chain is null) Log.Error("this event list is null:" + key);
        else if (!IsOther(chain, callBack)) eventDic[key] = Delegate.Remove(chain, callBack);
    }

    static bool IsOther(Delegate chain, Delegate callBack)
    {
        if (chain is null || chain.GetType() == callBack.GetType()) return false;
        Log.Error("callBack type is error: type must" + chain.GetType().FullName);
        return true;
    }

    public void TriggerEvent(EventKey key) => Find<CallBack>(key)?.Invoke();
    public void TriggerEvent<T>(EventKey key, T a) => Find<CallBack<T>>(key)?.Invoke(a);
    public void TriggerEvent<T, X>(EventKey key, T a, X b) => Find<CallBack<T, X>>(key)?.Invoke(a, b);
    public void TriggerEvent<T, X, Y>(EventKey key, T a, X b, Y c) => Find<CallBack<T, X, Y>>(key)?.Invoke(a, b, c);
    public R TriggerEventR<R>(EventKey key) => Find<CallBackR<R>>(key) is { } call ? call() : default;
    public R TriggerEventR<T, R>(EventKey key, T a) => Find<CallBackR<T, R>>(key) is { } call ? call(a) : default;
    public R TriggerEventR<T, X, R>(EventKey key, T a, X b) => Find<CallBackR<T, X, R>>(key) is { } call ? call(a, b) : default;
    public R TriggerEventR<T, X, Y, R>(EventKey key, T a, X b, Y c) => Find<CallBackR<T, X, Y, R>>(key) is { } call ? call(a, b, c) : default;

    T Find<T>(EventKey key) where T : Delegate
    {
        if (!eventDic.TryGetValue(key, out Delegate chain)) return null;
        if (chain is not T) Log.Error("this event list is null:" + key);
        return chain as T;
    }
}
