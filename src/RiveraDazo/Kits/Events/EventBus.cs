namespace RiveraDazo.Kits;

/// <summary>
/// Events by number, with up to five typed values. All listeners of an event take the same ones. The bus outlives the levels, so
/// whoever listens stops when it is destroyed.
/// </summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
/// <param name="refusesUnknown">Whether taking away a listener of an event that has none is an error.</param>
public abstract class EventBus<TSelf>(bool refusesUnknown = false) : LazySingleton<TSelf> where TSelf : class, new()
{
    readonly EventTable<int> table = new(refusesUnknown);

    public void AddListener(int code, CallBack callback) => table.Add(code, callback);
    public void AddListener<A>(int code, CallBack<A> callback) => table.Add(code, callback);
    public void AddListener<A, B>(int code, CallBack<A, B> callback) => table.Add(code, callback);
    public void AddListener<A, B, C>(int code, CallBack<A, B, C> callback) => table.Add(code, callback);
    public void AddListener<A, B, C, D>(int code, CallBack<A, B, C, D> callback) => table.Add(code, callback);
    public void AddListener<A, B, C, D, E>(int code, CallBack<A, B, C, D, E> callback) => table.Add(code, callback);

    public void RemoveListener(int code, CallBack callback) => table.Remove(code, callback);
    public void RemoveListener<A>(int code, CallBack<A> callback) => table.Remove(code, callback);
    public void RemoveListener<A, B>(int code, CallBack<A, B> callback) => table.Remove(code, callback);
    public void RemoveListener<A, B, C>(int code, CallBack<A, B, C> callback) => table.Remove(code, callback);
    public void RemoveListener<A, B, C, D>(int code, CallBack<A, B, C, D> callback) => table.Remove(code, callback);
    public void RemoveListener<A, B, C, D, E>(int code, CallBack<A, B, C, D, E> callback) => table.Remove(code, callback);

    public void Broadcast(int code) => table.Find<CallBack>(code)?.Invoke();
    public void Broadcast<A>(int code, A a) => table.Find<CallBack<A>>(code)?.Invoke(a);
    public void Broadcast<A, B>(int code, A a, B b) => table.Find<CallBack<A, B>>(code)?.Invoke(a, b);
    public void Broadcast<A, B, C>(int code, A a, B b, C c) => table.Find<CallBack<A, B, C>>(code)?.Invoke(a, b, c);
    public void Broadcast<A, B, C, D>(int code, A a, B b, C c, D d) => table.Find<CallBack<A, B, C, D>>(code)?.Invoke(a, b, c, d);
    public void Broadcast<A, B, C, D, E>(int code, A a, B b, C c, D d, E e) => table.Find<CallBack<A, B, C, D, E>>(code)?.Invoke(a, b, c, d, e);
}
