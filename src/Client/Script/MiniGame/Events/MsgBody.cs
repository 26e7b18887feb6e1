namespace vusk.MiniGameBase;

/// <summary>A pooled message that mini-games send along with an event.</summary>
public class MsgBody : IPoolable
{
    Action giveBack;

    public virtual int EventID { get; set; }
    public bool Processed { get; set; }
    public bool ReuseAble { get; set; }

    public static T Allocate<T, TEvent>(TEvent eventId) where T : MsgBody, new() where TEvent : struct, Enum
    {
        T body = ObjectPool.Acquire<T>();
        // Each class of messages has a pool of its own.
        body.giveBack ??= () => ObjectPool.Release(body);
        body.EventID = Convert.ToInt32(eventId);
        body.ReuseAble = true;
        return body;
    }

    public virtual void Recycle()
    {
        if (giveBack is null) ObjectPool.Release(this);
        else giveBack();
    }

    public virtual void Init() => Processed = false;
    public virtual void Reset() => Processed = false;
}
