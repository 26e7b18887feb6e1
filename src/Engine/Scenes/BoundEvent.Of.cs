namespace Engine;

/// <summary>A <see cref="BoundEvent"/> with a value, which bound calls may pass on.</summary>
[Serializable]
public class BoundEvent<T>
{
    public List<BoundCall> calls = new();
    Action<T> handlers;

    public void AddListener(Action<T> handler) => handlers += handler;
    public void RemoveListener(Action<T> handler) => handlers -= handler;

    /// <summary>Leaves the calls that the template binds.</summary>
    public void RemoveAllListeners() => handlers = null;

    public void Invoke(T value)
    {
        BoundCall[] bound = calls.ToArray();
        Action<T> added = handlers;
        foreach (BoundCall call in bound) call.Run(value);
        foreach (Action<T> one in Delegate.EnumerateInvocationList(added)) Guard.Run(one, value);
    }
}
