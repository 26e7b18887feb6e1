namespace RiveraDazo.Kits.Vorrik;

/// <summary>The base of the library's components; their subscriptions end with them.</summary>
public abstract class VorqMono<C> : Component, IEventSuber where C : ICopy
{
    public bool _eventSuber;

    public bool isEventSuber { get => _eventSuber; set => _eventSuber = value; }
    public int GetSuberId() => instanceId;

    /// <summary>Names the object after this component's class.</summary>
    public virtual void SyncName() => gameObject.name = GetType().Name;

    protected void LeaveBus()
    {
        DelegateMgr<C> bus = VorqGame<C>.GetMgr<DelegateMgr<C>>();
        if (bus != null) bus.UnSubAll(this);
    }

    public override void OnDestroy() { if (_eventSuber) LeaveBus(); }
}
