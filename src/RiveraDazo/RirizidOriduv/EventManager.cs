namespace RirizidOriduv;

/// <summary>
/// Events by number. It outlives the levels, so whoever listens stops when it is destroyed. All listeners of an event take
/// the same arguments; others are refused by an error.
/// </summary>
public class EventManager : Singleton<EventManager>
{
    readonly Dictionary<int, Delegate> _eventDic = new();

    void Add(int id, Delegate callback) => _eventDic[id] = Delegate.Combine(_eventDic.GetValueOrDefault(id), callback);

    void Remove(int id, Delegate callback)
    {
        if (!_eventDic.TryGetValue(id, out Delegate held)) return;
        if (Delegate.Remove(held, callback) is { } left) _eventDic[id] = left;
        else _eventDic.Remove(id);
    }

    public void AddListener(int id, CallBack callback) => Add(id, callback);
    public void AddListener<T>(int id, CallBack<T> callback) => Add(id, callback);
    public void AddListener<T1, T2>(int id, CallBack<T1, T2> callback) => Add(id, callback);
    public void AddListener<T1, T2, T3>(int id, CallBack<T1, T2, T3> callback) => Add(id, callback);
    public void AddListener<T1, T2, T3, T4>(int id, CallBack<T1, T2, T3, T4> callback) => Add(id, callback);
    public void AddListener<T1, T2, T3, T4, T5>(int id, CallBack<T1, T2, T3, T4, T5> callback) => Add(id, callback);

    public void RemoveListener(int id, CallBack callback) => Remove(id, callback);
    public void RemoveListener<T>(int id, CallBack<T> callback) => Remove(id, callback);
    public void RemoveListener<T1, T2>(int id, CallBack<T1, T2> callback) => Remove(id, callback);
    public void RemoveListener<T1, T2, T3>(int id, CallBack<T1, T2, T3> callback) => Remove(id, callback);
    public void RemoveListener<T1, T2, T3, T4>(int id, CallBack<T1, T2, T3, T4> callback) => Remove(id, callback);
    public void RemoveListener<T1, T2, T3, T4, T5>(int id, CallBack<T1, T2, T3, T4, T5> callback) => Remove(id, callback);

    // Casting refuses wrong arguments.
    public void Broadcast(int id) => ((CallBack)_eventDic.GetValueOrDefault(id))?.Invoke();
    public void Broadcast<T>(int id, T a) => ((CallBack<T>)_eventDic.GetValueOrDefault(id))?.Invoke(a);
    public void Broadcast<T1, T2>(int id, T1 a, T2 b) => ((CallBack<T1, T2>)_eventDic.GetValueOrDefault(id))?.Invoke(a, b);
    public void Broadcast<T1, T2, T3>(int id, T1 a, T2 b, T3 c) => ((CallBack<T1, T2, T3>)_eventDic.GetValueOrDefault(id))?.Invoke(a, b, c);
    public void Broadcast<T1, T2, T3, T4>(int id, T1 a, T2 b, T3 c, T4 d) => ((CallBack<T1, T2, T3, T4>)_eventDic.GetValueOrDefault(id))?.Invoke(a, b, c, d);
    public void Broadcast<T1, T2, T3, T4, T5>(int id, T1 a, T2 b, T3 c, T4 d, T5 e) => ((CallBack<T1, T2, T3, T4, T5>)_eventDic.GetValueOrDefault(id))?.Invoke(a, b, c, d, e);
}
