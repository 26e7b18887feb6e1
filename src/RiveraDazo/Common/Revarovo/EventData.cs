/*
 * Holds one event as serializable data; eventName starts empty, not null.
 */
namespace Revarovo;

[Serializable]
public class EventData
{
    public int index, eventId;
    public string eventName = "";
    public int param;
}
