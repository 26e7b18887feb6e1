namespace vusk.MiniGameBase;

/// <summary>Tells callbacks of one kind of contact of its object, so that no component has to be written for it.</summary>
public abstract class PhysicsListener<TSelf, T> : PhysicsBase where TSelf : PhysicsListener<TSelf, T>
{
    protected PhysicsEvent<T> mEvents;

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static TSelf Get(GameObject go) => go.TryGetComponent(out TSelf found) ? found : go.AddComponent<TSelf>();

    public void Register(Action<T> action) => (mEvents ??= new()).AddListener(action);
    public void UnRegister(Action<T> action) => mEvents?.RemoveListener(action);
    protected void Tell(T contact) => mEvents?.Invoke(contact);

    public override void OnDestroy() => mEvents?.RemoveAllListeners();
}
