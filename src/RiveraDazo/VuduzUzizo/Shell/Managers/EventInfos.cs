/*
 * Boxes one event's delegate so that EventManager can file both kinds together.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

public class EventInfos : IEventInfos
{
    public Action action;
}

public class EventInfos<T> : IEventInfos
{
    public Action<T> action;
}
