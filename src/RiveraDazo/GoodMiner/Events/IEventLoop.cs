/*
 * Describes event delivery by class: SendEvent calls handlers at once, while PostEvent only queues
 * for GetEvent.
 */
namespace Quenmoor;

public interface IEventLoop
{
    void AddEvent(Type type, Action<BaseEvent> handler);
    void RemoveEvent(Type type, Action<BaseEvent> handler);
    void PostEvent(BaseEvent evt);
    BaseEvent GetEvent();
    void SendEvent(BaseEvent evt);
}
