namespace Engine;

/// <summary>
/// Tells interface elements what the pointer does on them, once a frame before game code. A scene needs one; without it,
/// or with it switched off, nothing is sent. Of several the first one enabled works.
/// </summary>
public sealed partial class EventSystem : Component
{
    static readonly List<EventSystem> all = new();
    static readonly List<PointerHit> hits = new();

    /// <summary>The one that works now, or null.</summary>
    public static EventSystem current => all.Count > 0 ? all[0] : null;

    /// <summary>Pixels that a pressed pointer may move before it drags.</summary>
    public int dragThreshold = 10;

    /// <summary>Clicks on one object closer together than this, in real seconds, count up.</summary>
    public float multiClickTime = 0.3f;

    GameObject _selected;
    bool selecting;

    /// <summary>The object that keys go to.</summary>
    public GameObject selected => _selected != null ? _selected : null;

    public override void OnEnable() => all.Add(this);
    public override void OnDisable() => all.Remove(this);

    /// <summary>Moves the selection, or clears it with null.</summary>
    public void Select(GameObject to)
    {
        if (selecting || to == _selected) return;
        selecting = true;
        try
        {
            var e = new InterfaceEvent();
            Send(_selected, Callback.OnDeselect, e);
            _selected = to;
            Send(_selected, Callback.OnSelect, e);
        }
        finally { selecting = false; }
    }

    /// <summary>Everything under the event's position, through all raycasters, the top one first.</summary>
    public void RaycastAll(PointerEvent e, List<PointerHit> into)
    {
        into.Clear();
        for (int i = 0; i < Raycaster.all.Count; i++)
        {
            Raycaster raycaster = Raycaster.all[i];
            try { raycaster.Raycast(e, into); }
            catch (System.Exception error) { Log.Exception(error, raycaster); }
        }
        // A sort wraps what failed in it.
        try { into.Sort(static (a, b) => Compare(a, b)); }
        catch (System.InvalidOperationException error) { Log.Exception(error.InnerException, this); }
    }

    static int Compare(in PointerHit a, in PointerHit b)
    {
        if ((object)a.raycaster != b.raycaster)
        {
            bool behindA = a.raycaster is ColliderRaycaster, behindB = b.raycaster is ColliderRaycaster;
            if (behindA != behindB) return behindA ? 1 : -1;
            if (a.raycaster.sortOrderPriority != b.raycaster.sortOrderPriority) return b.raycaster.sortOrderPriority.CompareTo(a.raycaster.sortOrderPriority);
            if (a.raycaster.renderOrderPriority != b.raycaster.renderOrderPriority) return b.raycaster.renderOrderPriority.CompareTo(a.raycaster.renderOrderPriority);
            int cameras = CanvasView.Depth(b.raycaster.eventCamera).CompareTo(CanvasView.Depth(a.raycaster.eventCamera));
            if (cameras != 0) return cameras;
        }
        if (a.sortingLayer != b.sortingLayer) return b.sortingLayer.CompareTo(a.sortingLayer);
        if (a.sortingOrder != b.sortingOrder) return b.sortingOrder.CompareTo(a.sortingOrder);
        if (a.depth != b.depth) return b.depth.CompareTo(a.depth);
        return a.distance != b.distance ? a.distance.CompareTo(b.distance) : a.index.CompareTo(b.index);
    }

    /// <summary>Whether the left button or first finger is over a canvas element.</summary>
    public bool IsPointerOver() => IsPointerOver(0);

    /// <summary>The same for one pointer. Colliders do not count.</summary>
    public bool IsPointerOver(int id)
    {
        if (!live) return false;
        foreach (PointerEvent pointer in pointers)
            if (pointer.id == id) return IsElement(pointer.hit);
        // Further fingers may have no event that would tell.
        foreach (Touch touch in Input.touches)
            if (touch.fingerId == id) return IsElement(Under(new PointerEvent { position = touch.position }));
        return false;
    }

    static bool IsElement(PointerHit hit) => hit.isValid && hit.raycaster is not ColliderRaycaster;

    internal static void Reset()
    {
        all.Clear();
        hits.Clear();
        Raycaster.all.Clear();
    }
}
