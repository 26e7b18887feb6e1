namespace RiveraDazo.Kits.Gandry;

/// <summary>Lends copies of one template. Idle ones wait below it, switched off; the one that came back first goes first.</summary>
/// <typeparam name="TKey">What pools are known by.</typeparam>
public class GandryObjectPool<TKey> : Component
{
    // Out of sight, for those that stay switched on.
    static readonly Vector3 away = new(99999, 99999, 0);

    public TKey key;
    public GameObject Object;
    [NotStored] public List<GameObject> notInUseObjects = new(), inUseObjects = new();

    public void InstantiateObject()
    {
        GameObject made = Copy(Object, transform);
        notInUseObjects.Add(made);
        made.SetActive(false);
    }

    public GameObject Spawn()
    {
        if (notInUseObjects.Count == 0) InstantiateObject();
        GameObject lent = notInUseObjects[0];
        notInUseObjects.RemoveAt(0);
        inUseObjects.Add(lent);
        lent.SetActive(true);
        return lent;
    }

    /// <summary>One from elsewhere is put away too, but never lent.</summary>
    public void DeSpawn(GameObject target, bool isSetActiveFalse = true)
    {
        if (inUseObjects.Remove(target)) notInUseObjects.Add(target);
        target.transform.SetParent(transform, true);
        if (isSetActiveFalse) target.SetActive(false);
        else target.transform.position = away;
    }
}
