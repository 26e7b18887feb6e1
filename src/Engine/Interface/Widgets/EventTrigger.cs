/*
 * Keeps a list of entries, each pairing one kind of event with a callback, and routes events to
 * them. Each handler override passes its own kind and the event to Run, which invokes the matching
 * entries in list order. Listens looks through the same list without invoking anything. Entries
 * come from Add or are put into the public list directly, so the list can hold several for one
 * kind.
 */
namespace Engine;

/// <summary>Calls handlers for the pointer events that templates or code list. Events without an entry go on upward.</summary>
public class EventTrigger : Component
{
    [Serializable]
    public class Entry
    {
        public Callback kind;
        public BoundEvent<InterfaceEvent> callback = new();
    }

    /// <summary>
    /// Order matters: entries of the same kind run from first to last.
    /// </summary>
    public List<Entry> triggers = new();

    /// <summary>Adds a handler for one kind of event.</summary>
    public void Add(Callback kind, Action<InterfaceEvent> handler)
    {
        // A new entry is made even when the kind is already listed, so two calls for OnDrag give
        // two entries, run in the order they were added.
        var entry = new Entry { kind = kind };
        entry.callback.AddListener(handler);
        triggers.Add(entry);
    }

    /// <summary>
    /// The entry alone counts: one whose callback has no listener still gives true.
    /// </summary>
    internal bool Listens(Callback kind)
    {
        foreach (Entry entry in triggers)
            if (entry.kind == kind) return true;
        return false;
    }

    /// <summary>
    /// The count is read anew on each turn, so an entry of the same kind that a handler appends
    /// still runs for the same event.
    /// </summary>
    void Run(Callback kind, InterfaceEvent e)
    {
        // By index: a handler may add or remove entries.
        for (int i = 0; i < triggers.Count; i++)
            if (triggers[i].kind == kind) triggers[i].callback.Invoke(e);
    }

    public override void OnPointerEnter(PointerEvent e) => Run(Callback.OnPointerEnter, e);
    public override void OnPointerExit(PointerEvent e) => Run(Callback.OnPointerExit, e);
    public override void OnPointerDown(PointerEvent e) => Run(Callback.OnPointerDown, e);
    public override void OnPointerUp(PointerEvent e) => Run(Callback.OnPointerUp, e);
    public override void OnPointerClick(PointerEvent e) => Run(Callback.OnPointerClick, e);
    public override void OnInitializePotentialDrag(PointerEvent e) => Run(Callback.OnInitializePotentialDrag, e);
    public override void OnBeginDrag(PointerEvent e) => Run(Callback.OnBeginDrag, e);
    public override void OnDrag(PointerEvent e) => Run(Callback.OnDrag, e);
    public override void OnEndDrag(PointerEvent e) => Run(Callback.OnEndDrag, e);
    public override void OnDrop(PointerEvent e) => Run(Callback.OnDrop, e);
    public override void OnScroll(PointerEvent e) => Run(Callback.OnScroll, e);
    public override void OnSelect(InterfaceEvent e) => Run(Callback.OnSelect, e);
    public override void OnDeselect(InterfaceEvent e) => Run(Callback.OnDeselect, e);
    public override void OnUpdateSelected(InterfaceEvent e) => Run(Callback.OnUpdateSelected, e);
    public override void OnSubmit(InterfaceEvent e) => Run(Callback.OnSubmit, e);
}
