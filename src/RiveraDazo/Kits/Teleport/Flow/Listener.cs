/*
 * Subclasses subscribe through Hear, which registers the callback with EventCenter and remembers
 * the pair, so that OnDestroy can remove exactly what was added.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>Hears of events from its start until it is destroyed.</summary>
public abstract class Listener : Component
{
    readonly List<(MyEventType eventType, Delegate callback)> heard = new();

    protected void Hear(MyEventType eventType, CallBack callback) => Hear(eventType, (Delegate)callback);
    protected void Hear(MyEventType eventType, CallBack<Vector2> callback) => Hear(eventType, (Delegate)callback);

    void Hear(MyEventType eventType, Delegate callback)
    {
        EventCenter.AddListener(eventType, callback);
        heard.Add((eventType, callback));
    }

    /// <summary>
    /// An override must call this base method, as PlayerController does, or its callbacks stay in
    /// the static table.
    /// </summary>
    public override void OnDestroy()
    {
        foreach ((MyEventType eventType, Delegate callback) in heard) EventCenter.RemoveListener(eventType, callback);
    }
}
