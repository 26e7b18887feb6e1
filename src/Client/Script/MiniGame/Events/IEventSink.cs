/*
 * Receives events by number once registered with EventMessager.
 */
namespace vusk.MiniGameBase;

public interface IEventSink
{
    void OnExcute(int key, object param);
}
