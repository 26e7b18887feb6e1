namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>The objects of one name that wait for their next use, the oldest first.</summary>
public class PoolData(GameObject parentObj)
{
    public readonly GameObject parentObj = parentObj;
    public readonly List<GameObject> onePool = new();

    public void Push(GameObject obj)
    {
        if (obj == null || onePool.Contains(obj)) return;
        onePool.Add(obj);
        obj.transform.SetParent(parentObj.transform, keepWorldPose: false);
        obj.SetActive(false);
    }

    public GameObject Get(Transform parent)
    {
        // Whoever held a copy may have destroyed it since.
        onePool.RemoveAll(waiting => waiting == null);
        if (onePool.Count == 0) return null;
        GameObject first = onePool[0];
        onePool.RemoveAt(0);
        first.transform.SetParent(parent, keepWorldPose: false);
        first.SetActive(true);
        return first;
    }
}
