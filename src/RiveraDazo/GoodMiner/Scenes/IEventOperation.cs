namespace Quenmoor;

public interface IEventOperation
{
    void AddEvent(Type type, Action<BaseEvent> handler);
    void RemoveEvent(Type type, Action<BaseEvent> handler);

    /// <summary>Calls the handlers at once.</summary>
    void SendEvent(BaseEvent evt);

    /// <summary>Calls them in the scene's next update. May be called on any thread.</summary>
    void PostEvent(BaseEvent evt);
}
