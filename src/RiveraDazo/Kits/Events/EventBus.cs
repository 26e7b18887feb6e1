namespace RiveraDazo.Kits;

/// <summary>
/// Events by number, with up to five typed values. All listeners of an event take the same ones. The bus outlives the levels, so
/// whoever listens stops when it is destroyed.
/// </summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
/// <param name="refusesUnknown">Whether taking away a listener of an event that has none is an error.</param>
public abstract class EventBus<TSelf>(bool refusesUnknown = false) : LazySingleton<TSelf> where TSelf : class, new()
{
    // Delegates never change, so a listener that comes or goes during a broadcast counts from the next one.
    readonly Dictionary<int, Delegate> _eventDic = new();

    void Add(int code, Delegate callback)
    {
        Delegate held = _eventDic.GetValueOrDefault(code);
        if (held is not null && held.GetType() != callback.GetType())
            throw new InvalidOperationException($"尝试为事件{code}添加不同类型的委托，当前事件所对应的委托是{held.GetType()}，要添加的委托类型为{callback.GetType()}");
        _eventDic[code] = Delegate.Combine(held, callback);
    }

    void Remove(int code, Delegate callback)
    {
        if (!_eventDic.TryGetValue(code, out Delegate held))
        {
            if (refusesUnknown) throw new InvalidOperationException($"移除监听错误：没有事件码{code}");
            return;
        }
        if (held.GetType() != callback.GetType())
            throw new InvalidOperationException($"移除监听错误：尝试为事件{code}移除不同类型的委托，当前委托类型为{held.GetType()}，要移除的委托类型为{callback.GetType()}");
        if (Delegate.Remove(held, callback) is { } left) _eventDic[code] = left;
        else _eventDic.Remove(code);
    }

    TCall Find<TCall>(int code) where TCall : Delegate
    {
        if (!_eventDic.TryGetValue(code, out Delegate held)) return null;
        return held as TCall ?? throw new InvalidOperationException($"广播事件错误：事件{code}对应委托具有不同的类型");
    }

    public void AddListener(int code, CallBack callback) => Add(code, callback);
    public void AddListener<A>(int code, CallBack<A> callback) => Add(code, callback);
    public void AddListener<A, B>(int code, CallBack<A, B> callback) => Add(code, callback);
    public void AddListener<A, B, C>(int code, CallBack<A, B, C> callback) => Add(code, callback);
    public void AddListener<A, B, C, D>(int code, CallBack<A, B, C, D> callback) => Add(code, callback);
    public void AddListener<A, B, C, D, E>(int code, CallBack<A, B, C, D, E> callback) => Add(code, callback);

    public void RemoveListener(int code, CallBack callback) => Remove(code, callback);
    public void RemoveListener<A>(int code, CallBack<A> callback) => Remove(code, callback);
    public void RemoveListener<A, B>(int code, CallBack<A, B> callback) => Remove(code, callback);
    public void RemoveListener<A, B, C>(int code, CallBack<A, B, C> callback) => Remove(code, callback);
    public void RemoveListener<A, B, C, D>(int code, CallBack<A, B, C, D> callback) => Remove(code, callback);
    public void RemoveListener<A, B, C, D, E>(int code, CallBack<A, B, C, D, E> callback) => Remove(code, callback);

    public void Broadcast(int code) => Find<CallBack>(code)?.Invoke();
    public void Broadcast<A>(int code, A a) => Find<CallBack<A>>(code)?.Invoke(a);
    public void Broadcast<A, B>(int code, A a, B b) => Find<CallBack<A, B>>(code)?.Invoke(a, b);
    public void Broadcast<A, B, C>(int code, A a, B b, C c) => Find<CallBack<A, B, C>>(code)?.Invoke(a, b, c);
    public void Broadcast<A, B, C, D>(int code, A a, B b, C c, D d) => Find<CallBack<A, B, C, D>>(code)?.Invoke(a, b, c, d);
    public void Broadcast<A, B, C, D, E>(int code, A a, B b, C c, D d, E e) => Find<CallBack<A, B, C, D, E>>(code)?.Invoke(a, b, c, d, e);
}
