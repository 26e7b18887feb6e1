/*
 * Callers register a followed object with an interface element and get a number back. Each
 * LateUpdate passes the entries to Utility.SyncPosUI, and an entry stays until RemoveId names it
 * or that call returns false.
 */
namespace Ostrel.Script;

/// <summary>Keeps interface elements over moving objects.</summary>
[ScriptSlots]
public class PosASyn : Component
{
    sealed record Entry(int id, Transform followed, Camera camera, Canvas canvas, Rectangle element, Vector2 offset);

    public static PosASyn instance;

    readonly List<Entry> updates = new();
    int lastId;

    public override void Awake()
    {
        if (instance == null) instance = this;
        else Log.Warning("More than one PosAsyn:" + name + ":" + instance.name);
    }

    /// <returns>The number by which <see cref="RemoveId"/> ends it; it also ends with what it joins.</returns>
    public int SyncPosUI(Transform followed, Camera camera, Canvas canvas, Rectangle element) => SyncPosUI(followed, camera, canvas, element, Vector2.zero);

    public int SyncPosUI(Transform followed, Camera camera, Canvas canvas, Rectangle element, Vector2 offset)
    {
        // Raised before use, so the first number is 1. Each component counts for itself, so a
        // number must go back to the one that gave it.
        updates.Add(new Entry(++lastId, followed, camera, canvas, element, offset));
        return lastId;
    }

    public void RemoveId(int id) => updates.RemoveAll(entry => entry.id == id);

    public override void LateUpdate()
    {
        // Runs backwards because RemoveAt shifts only entries that were already visited.
        for (int i = updates.Count - 1; i >= 0; i--)
        {
            Entry entry = updates[i];
            if (!Utility.SyncPosUI(entry.followed, entry.camera, entry.canvas, entry.element, entry.offset)) updates.RemoveAt(i);
        }
    }
}
