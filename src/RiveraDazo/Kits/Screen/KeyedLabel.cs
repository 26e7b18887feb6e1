/*
 * Ties a subscription to the time the label is enabled: OnEnable adds RefreshText under the key
 * that the subclass names in change, and OnDisable removes it under that key, so change must give
 * the same value both times.
 */
namespace RiveraDazo.Kits;

/// <summary>A label that hears when the language changes.</summary>
public abstract class KeyedLabel<TEvents, TKey> : Label where TEvents : KeyedEvents<TEvents, TKey> where TKey : struct, Enum
{
    protected string keyStr;

    /// <summary>The event that tells of it.</summary>
    protected abstract TKey change { get; }

    static TEvents events => NewestSingleton<TEvents>.instance;

    public override void OnEnable()
    {
        if (events != null) events.AddEvent(change, new KeyedEvents<TEvents, TKey>.CallBack(RefreshText));
        base.OnEnable();
    }

    public override void OnDisable()
    {
        // This new delegate equals the one added in OnEnable, as both have the same target and
        // method.
        if (events != null) events.DelEvent(change, new KeyedEvents<TEvents, TKey>.CallBack(RefreshText));
        base.OnDisable();
    }

    public void SetText(string key) => keyStr = key;
    public void RefreshText() { }
}
