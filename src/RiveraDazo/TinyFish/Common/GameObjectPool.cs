/*
 * Keeps idle copies of one template in a queue. Lending takes the one that has waited longest, or
 * copies the template when none waits; returning hides the object under the pool's own parent. The
 * template must be set before a copy is needed, and one lock guards both it and the queue.
 */
namespace RiveraDazo.TinyFish;

/// <summary>Lends copies of a template; those that come back wait in a row.</summary>
public class GameObjectPool(Transform parent)
{
    readonly object Lock = new();

    /// <summary>Where they wait.</summary>
    readonly Transform _parent = parent;
    GameObject target;
    readonly Queue<GameObject> _inactiveInstances = new();

    public void SetTarget(GameObject template)
    {
        // Copies of an earlier template stay in the row and are lent before any new copy is made,
        // unless Clear comes first.
        lock (Lock) target = template;
    }

    public GameObject GetObject(Transform parent)
    {
        lock (Lock)
        {
            GameObject lent = _inactiveInstances.Count > 0 ? _inactiveInstances.Dequeue() : Copy(target);
            Place(lent, parent, true);
            return lent;
        }
    }

    public void ReturnObject(GameObject lent)
    {
        lock (Lock)
        {
            // Queued twice, one object would be lent to two borrowers at once.
            if (_inactiveInstances.Contains(lent)) return;
            Place(lent, _parent, false);
            _inactiveInstances.Enqueue(lent);
        }
    }

    internal static void Place(GameObject moved, Transform parent, bool active)
    {
        moved.transform.SetParent(parent, false);
        moved.transform.SetAsLastSibling();
        moved.SetActive(active);
    }

    public void Clear()
    {
        // Only those that wait are destroyed; lent ones live on and may still come back.
        lock (Lock)
            while (_inactiveInstances.Count > 0) Destroy(_inactiveInstances.Dequeue());
    }

    public int GetCount()
    {
        lock (Lock) return _inactiveInstances.Count;
    }
}
