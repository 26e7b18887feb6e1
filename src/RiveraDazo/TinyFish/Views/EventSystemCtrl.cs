namespace RiveraDazo.TinyFish;

/// <summary>Switches dragging on the screen off and on.</summary>
public class EventSystemCtrl : Component
{
    public static EventSystemCtrl Instance;

    public EventSystem mEventSystem;

    /// <summary>Pixels, as they were at the start.</summary>
    public int defaultDragThreshold;
    public bool bEnable = true;

    static void Forget() => Instance = null;

    public override void Start()
    {
        Host.ended += Forget;
        Instance = this;
        mEventSystem = EventSystem.current;
        defaultDragThreshold = mEventSystem.dragThreshold;
    }

    public void SetDragEnable(bool on)
    {
        if (bEnable == on) return;
        bEnable = on;
        mEventSystem.dragThreshold = on ? defaultDragThreshold : int.MaxValue;
    }
}
