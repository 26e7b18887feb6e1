namespace Engine;

/// <summary>
/// An event that templates bind calls to and code adds handlers to. Bound calls run first, in order. Copies keep the
/// bound calls and lose the handlers.
/// </summary>
[Serializable]
public class BoundEvent
{
    public List<BoundCall> calls = new();
    Action handlers;

    public void AddListener(Action handler) => handlers += handler;
    public void RemoveListener(Action handler) => handlers -= handler;

    /// <summary>Leaves the calls that the template binds.</summary>
    public void RemoveAllListeners() => handlers = null;

    public void Invoke()
    {
        BoundCall[] bound = calls.ToArray();
        Action added = handlers;
        foreach (BoundCall call in bound) call.Run(null);
        foreach (Action one in Delegate.EnumerateInvocationList(added)) Guard.Run(one);
    }
}
