/*
 * Keeps switched-off objects below a holder named after the first of them, and hands them out in
 * the order they came. PoolManager keeps one for each pool name.
 */
namespace CRCommon;

/// <summary>Objects that wait below a holder, the oldest first.</summary>
public class PoolData
{
    public GameObject fatherobj;
    public List<GameObject> poollist = new();

    public PoolData(GameObject obj, GameObject root)
    {
        fatherobj = new GameObject(obj.name);
        fatherobj.transform.SetParent(root.transform);
        // Comes last because PushObj needs the holder as parent.
        PushObj(obj);
    }

    public void PushObj(GameObject obj)
    {
        obj.SetActive(false);
        poollist.Add(obj);
        obj.transform.SetParent(fatherobj.transform);
    }

    public GameObject GetObj()
    {
        // Some may have been destroyed while they waited.
        poollist.RemoveAll(waiting => waiting == null);
        // Null makes PoolManager.GetPool copy the model instead.
        if (poollist.Count == 0) return null;
        GameObject oldest = poollist[0];
        poollist.RemoveAt(0);
        oldest.SetActive(true);
        oldest.transform.SetParent(null);
        return oldest;
    }

    public void Clean()
    {
        // Objects already handed out have left the list and live on.
        foreach (GameObject waiting in poollist) Destroy(waiting);
        poollist.Clear();
    }
}
