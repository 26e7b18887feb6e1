using Ostrel.Base;

/// <summary>Names the parts of an object for scripts. Each tile of a <see cref="ScrollRectTable"/> has one.</summary>
[ScriptSlots]
public class ScrollRectItem : Component
{
    public List<string> names = new();
    public Rectangle rectTransform;
    public GameObject[] refers;

    /// <summary>Takes what <see cref="Deliver"/> reports: the event's name and this item.</summary>
    public Action<string, object> InvokeFunc;

    /// <summary>The parts, in the order of <see cref="names"/>.</summary>
    public EngineObject[] monos;

    /// <summary>For scripts to keep what they like.</summary>
    public object data;
    public float fdata;

    public int Length => monos?.Length ?? 0;

    // Already here, not at the start: a tile is filled in the frame in which it is made.
    public override void Awake()
    {
        if (rectTransform == null) rectTransform = transform as Rectangle;
    }

    public EngineObject Get(string name)
    {
        int place = names.IndexOf(name);
        if (place >= 0) return Get(place + 1);
        WarnOfMissing(name);
        return null;
    }

    /// <param name="index">Counted from 1.</param>
    public EngineObject Get(int index)
    {
        if (index >= 1 && index <= Length) return monos[index - 1];
        WarnOfMissing(index);
        return null;
    }

    void WarnOfMissing(object key)
    {
        if (Application.isEditor) GameObjectPool.PrintWarning(name + "ScrollRectItem : not found the key [" + key + "]");
    }

    /// <summary>Buttons of the tile are bound to this, each with the name of its event.</summary>
    public void Deliver(string eventName) => InvokeFunc?.Invoke(eventName, this);

    public override void OnDestroy() => InvokeFunc = null;
}
