namespace ThePuppyDeteclive;

public interface IUseEvents
{
    void RegisterAllEvents();

    /// <summary>Most have nothing to do here: what they heard of ends with their object.</summary>
    void UnRegisterAllEvents() { }
}
