/*
 * Lets NamedEvents empty an event without knowing its argument type.
 */
namespace vusk.MiniGameBase;

public interface INamedEvent
{
    void RemoveAllListeners();
}
