namespace DiceMan;

/// <summary>A simple pool for one kind of object, below a holder of its name. Kept; nothing uses it.</summary>
public class PoolData
{
    readonly Transform holder;
    readonly List<GameObject> idle = new();

    public PoolData(GameObject first, Transform parent)
    {
        holder = new GameObject(first.name).transform;
        holder.SetParent(parent);
        Push(first);
    }

    public void Push(GameObject go)
    {
        idle.Add(go);
        go.transform.SetParent(holder);
        go.SetActive(false);
    }

    /// <summary>The first idle one, at a place; null when all are out.</summary>
    public GameObject Get(Vector3 position)
    {
        if (idle.Count == 0) return null;
        GameObject go = idle[0];
        idle.RemoveAt(0);
        go.transform.SetParent(null);
        go.transform.position = position;
        go.SetActive(true);
        return go;
    }

    public void Clear()
    {
        foreach (GameObject go in idle) Destroy(go);
        idle.Clear();
    }
}
