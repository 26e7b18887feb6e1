namespace RiveraDazo.Kits.Vorrik;

/// <summary>Takes events from the bus.</summary>
public interface IEventSuber
{
    /// <summary>It has subscribed at least once.</summary>
    bool isEventSuber { get; set; }
    int GetSuberId();
}
